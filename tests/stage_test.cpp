/*
 * Pins down how the stage behaves, in groups for frames and labels, pointer, time, texts and
 * painting. Clips come from put() or keep(), time moves on when a test calls advance() or tap(),
 * and fingers arrive through tap() or the single pointer calls. Handlers write to a list or a
 * counter, and comparing it afterwards shows what ran and, for a list, in which order. The
 * painting tests read pixels, changed areas and raster sizes from painters of their own.
 */
#include "platform/debug_log.h"
#include "stage/offscreen.h"
#include "tests/stage_fixture.h"

#include <random>

namespace quellmoor {

using stage::Clip;
using stage::Pointer;
using Steps = std::vector<std::string>;

// ---- frames and labels

TEST_F(StageTest, ClipsPlayStopAndJumpByLabelAndNumber) {
    const Clip drawer = put("drawer");
    EXPECT_EQ(drawer.labels(), (Steps{"a1", "a2", "a3"}));
    EXPECT_FALSE(drawer.playing());
    drawer.play();
    stage.advance(100);
    EXPECT_EQ(drawer.frame(), 4);
    // A label holds until the next one begins: frame 4 still belongs to a1, as a2 begins at frame
    // 5.
    EXPECT_EQ(drawer.label(), "a1");
    drawer.gotoAndStop("a2");
    stage.advance(1000);
    EXPECT_EQ(drawer.frame(), 5);
    drawer.gotoAndPlay(8);
    stage.advance(1000);
    EXPECT_EQ(drawer.frame(), 9) << "a clip that does not loop rests on its last frame";
    platform::DebugCapture lines;
    // An unknown label leaves the clip where it was and is named in the debug output.
    drawer.gotoAndStop("a7");
    EXPECT_EQ(drawer.frame(), 9);
    EXPECT_TRUE(lines.mentions("a7"));
}

TEST_F(StageTest, FrameMethodsRunOnArrivalAndNest) {
    const Clip drawer = put("drawer");
    Steps steps;
    drawer.onFrame("a1", [&] { steps.push_back("never"); });
    // Takes the place of the method set just before for the same label, so "never" must not turn
    // up in the steps.
    drawer.onFrame("a1", [&] {
        steps.push_back("a1");
        // A jump inside a method runs the method of the new label at once, before the jump
        // returns. Hence "a2 at 5" stands between "a1" and "back in a1".
        drawer.gotoAndStop("a2");
        steps.push_back("back in a1");
    });
    drawer.onFrame("a2", [&] {
        steps.push_back("a2 at " + std::to_string(drawer.frame()));
        // Jumping to the label the clip already rests on does not run its method again; otherwise
        // this line would call itself without end.
        drawer.gotoAndStop("a2");
    });
    EXPECT_TRUE(steps.empty()) << "the first frame waits for the handler that made the clip";
    stage.advance(0);
    EXPECT_EQ(steps, (Steps{"a1", "a2 at 5", "back in a1"}));
    steps.clear();
    stage.advance(500);
    drawer.onFrame("a3", [&] { steps.push_back("a3"); drawer.remove(); });
    drawer.play(); // from a2, whose method must not run again
    // Gives up the test's ownership while the clip is still on the stage. From here only the stage
    // holds it, so remove() in the method of a3 really ends it.
    kept.clear();
    stage.advance(500);
    EXPECT_EQ(steps, Steps{"a3"}) << "a clip may be removed by its own method";
    EXPECT_FALSE(drawer.exists());
}

TEST_F(StageTest, ChildrenLiveOnTheirFramesAndComeBackFresh) {
    const Clip scene = put("scene");
    scene.gotoAndStop("room");
    // A handle stays with the clip it was taken from, not with the name: after the jump to desk,
    // spot is gone while scene["spot"] finds the other clip of that name.
    const Clip spot = scene["spot"], hud = scene["hud"];
    spot.setVisible(false);
    hud.add(keep("drawer"));
    scene["holder"].add(keep("drawer"));
    scene.gotoAndStop("desk");
    EXPECT_FALSE(spot.exists());
    EXPECT_EQ(scene["spot"].position().x, 900) << "one name, another thing on another frame";
    EXPECT_EQ(hud.added().size(), 1u) << "what spans both labels keeps what it holds";
    // Coming back makes the clips of this view anew, so the spot hidden above is visible again.
    scene.gotoAndStop("room");
    EXPECT_TRUE(scene["spot"].visible());
    EXPECT_TRUE(scene["holder"].added().empty()) << "leaving a view empties its holders";
    EXPECT_TRUE(scene.hasLabel("game page"));
}

// ---- pointer

TEST_F(StageTest, ATapReachesWhatIsSeenAndBubbles) {
    const Clip scene = put("scene");
    scene.gotoAndStop("room");
    Steps heard;
    const auto hear = [&](const char* who) {
        // The target remains the clip that was hit while the event climbs to its parents, so the
        // scene hears "scene:spot" for a tap on the spot.
        return [&heard, who](const stage::PointerEvent& e) { heard.push_back(who + (":" + e.target.name())); };
    };
    scene["spot"].onClick(hear("twice"));
    // A second click method replaces the first, so "twice" is never heard.
    scene["spot"].onClick(hear("spot"));
    scene.setName("scene");
    scene.onClick(hear("scene"));
    tap({200, 200});
    EXPECT_EQ(heard, (Steps{"spot:spot", "scene:spot"}));
    heard.clear();
    tap({262, 200}); // right beside a button, with a fingertip
    tap({500, 300});
    EXPECT_EQ(heard, (Steps{"scene:scene", "scene:scene"})) << "a large button needs no help";

    heard.clear();
    scene["spot"].setInput(false);
    tap({200, 200});
    EXPECT_EQ(heard, Steps{"scene:scene"}) << "what takes no input lets the finger through";
    // With both the spot and the scene taking no input, the next tap is heard by nobody and adds
    // nothing to the list.
    scene.setInput(false);
    tap({200, 200});
    scene.setInput(false);
    scene.setInput(true); // a switch, not a counter
    // Taking off a method that is no longer there does nothing. The spot still counts as the
    // target afterwards, and the click climbs to the scene as "scene:spot".
    scene["spot"].off(Pointer::Click);
    scene["spot"].off(Pointer::Click);
    scene["spot"].setInput(true);
    tap({200, 200});
    EXPECT_EQ(heard, (Steps{"scene:scene", "scene:spot"}));
}

TEST_F(StageTest, APressThatChangesTheViewClicksNothingBelow) {
    const Clip scene = put("scene");
    scene.gotoAndStop("room");
    const Clip panel = stage.root().add(keep("drawer"));
    panel.setPosition({200, 200});
    int clicks = 0;
    scene.onClick([&](const auto&) { ++clicks; });
    // The panel is gone when the finger lifts, so the release lands on the scene. A click needs
    // press and release on the same thing, and the scene must not get one.
    panel.onPress([&](const auto& e) { e.current.remove(); });
    tap({200, 200});
    EXPECT_EQ(clicks, 0);
}

TEST_F(StageTest, AButtonWhosePartsMoveIsStillTapped) {
    const Clip scene = put("scene");
    scene.gotoAndStop("room");
    int clicks = 0;
    scene["spot"].onClick([&](const auto&) { ++clicks; });
    stage.pointerDown({200, 200});
    // The drawer becomes part of the button between press and release. What counts is that both
    // belong to the spot, not which of its parts lies under the finger.
    scene["spot"].add(keep("drawer"));
    stage.pointerUp({200, 200});
    EXPECT_EQ(clicks, 1);
}

TEST_F(StageTest, OneTapIsOneStep) {
    const Clip scene = put("scene");
    scene.gotoAndStop("room");
    const Clip spot = scene["spot"];
    int steps = 0;
    const auto next = [&](const auto&) { ++steps; };
    spot.onClick([&](const auto&) {
        // Replaces the method that is running at this moment. The new one, and the one for the
        // scene, wait for the second tap, which then counts 2.
        spot.onClick(next);
        scene.onClick(next);
    });
    tap({200, 200});
    EXPECT_EQ(steps, 0) << "what a click arms waits for the next one";
    tap({200, 200});
    EXPECT_EQ(steps, 2);

    steps = 0;
    spot.onPress([&](const auto&) {
        // Release methods are the exception to waiting: one set during the press hears the release
        // of the same finger. The click method set beside it does not, and the spot has lost its
        // own, so the tap counts 1 and not 2.
        scene.on(Pointer::Release, "drop", next); // a drag ends with the finger that began it
        scene.onClick(next);
        spot.off(Pointer::Click);
    });
    tap({200, 200});
    EXPECT_EQ(steps, 1);
}

TEST_F(StageTest, ADoubleTapDoesntFallThrough) {
    const Clip scene = put("scene");
    scene.gotoAndStop("room");
    int opened = 0;
    scene["spot"].onClick([&](const auto&) { ++opened; });
    const Clip cover = stage.root().add(keep("drawer"));
    cover.setPosition(scene["spot"].bounds().centre());
    cover.onClick([&](const auto&) { cover.remove(); });
    // Copied now, because the cover is removed by the first tap and the later ones must hit the
    // same place.
    const stage::Point place = cover.position();
    const auto quickTap = [&](double later) {
        stage.advance(later);
        stage.pointerDown(place);
        stage.pointerUp(place);
    };
    quickTap(500);
    // Comes 100 ms after the cover went away, so it reaches the spot but is not counted. The tap
    // 300 ms later opens it, and so does the one 100 ms after that, as the spot was there for
    // both.
    quickTap(100);
    EXPECT_FALSE(cover.onStage());
    EXPECT_EQ(opened, 0) << "nobody had seen it yet";
    quickTap(300);
    quickTap(100);
    EXPECT_EQ(opened, 2) << "the same thing may be tapped as fast as one likes";
}

TEST_F(StageTest, DraggingFollowsThePointerThroughItsParents) {
    const Clip scene = put("scene");
    scene.gotoAndStop("room");
    const Clip hud = scene["hud"];
    // At twice the size, a pointer that travels 200 by 160 on the stage must move the drawer only
    // 100 by 80 inside the hud. Without that conversion it would run ahead of the finger.
    hud.setPlace({100, 100, 2, 2, 0});
    const Clip drawer = hud.add(keep("drawer"));
    int left = 0;
    // Methods set under different owner names stand side by side for the same event, where a
    // second click method would replace the first.
    for (const char* owner : {"hand", "bag"})
        drawer.on(Pointer::Leave, owner, [&](const auto&) { ++left; });
    stage.pointerDown({100, 100});
    drawer.startDrag();
    stage.pointerMove({300, 260});
    EXPECT_EQ(drawer.bounds().centre().x, 300);
    EXPECT_TRUE(drawer.overlaps(scene["spot"]));
    drawer.stopDrag();
    stage.pointerMove({900, 700});
    EXPECT_EQ(drawer.bounds().centre().x, 300);
    stage.pointerLeave();
    EXPECT_EQ(left, 2) << "each of them hears it once";
}

// ---- time

TEST_F(StageTest, TimersAndTweensEndWithTheirOwner) {
    const Clip drawer = put("drawer");
    Steps steps;
    {
        // The view ends at 320 ms with the block. By then the timer has run at 100, the ticks at
        // 150 and 300 and the tween's end at 200; what was due at 900 dies with the view.
        stage::Scope view(stage);
        view.after(100, [&] { steps.push_back("timer"); });
        view.after(900, [&] { steps.push_back("too late"); });
        view.tween(drawer, {.x = 100, .opacity = 0}, 200, [&] { steps.push_back("tween"); });
        // A second movement of the same clip does not end the first when it changes something
        // else: x reaches 100 and scaleX reaches 3.
        view.tween(drawer, {.scaleX = 3}, 200);
        view.every(150, [&] { steps.push_back("tick"); });
        stage.advance(320);
    }
    stage.advance(60'000);
    EXPECT_EQ(steps, (Steps{"timer", "tick", "tween", "tick"}));
    EXPECT_EQ(drawer.position().x, 100);
    EXPECT_EQ(drawer.place().scaleX, 3);
    EXPECT_EQ(drawer.opacity(), 0);
    EXPECT_FALSE(stage.busy()) << "nothing moves, so nothing is painted again";
}

TEST_F(StageTest, AHeldBranchGoesOnWhereItWas) {
    const Clip drawer = put("drawer"), free = put("drawer");
    bool held = false;
    const stage::Branch branch(stage, [&] { return held; });
    branch.take(drawer);
    // The first scope runs on the time of the branch and stops while held is true; the second runs
    // on the time of the stage and goes on.
    stage::Scope scope(branch), others(stage);
    int ticks = 0, frames = 0;
    scope.every(100, [&] { ++ticks; });
    scope.eachFrame([&] { ++frames; });
    // Linear, so that half the time is half the way: 200 of 400 ms give x = 50 and, after the
    // hold, 300 ms give 75.
    scope.tween(drawer, {.x = 100}, 400, {}, stage::Ease::Linear);
    others.tween(free, {.x = 100}, 400);
    stage.advance(200);
    const int before = frames;
    held = true;
    // A minute passes for the stage and none for the branch. The waiting tick and the tween must
    // not catch up afterwards: the next 100 ms bring exactly one tick, the third.
    stage.advance(60'000);
    EXPECT_EQ(ticks, 2);
    EXPECT_EQ(frames, before);
    EXPECT_NEAR(drawer.position().x, 50, 10);
    EXPECT_EQ(free.position().x, 100);
    held = false;
    stage.advance(100);
    EXPECT_EQ(ticks, 3);
    EXPECT_NEAR(drawer.position().x, 75, 10);
}

TEST_F(StageTest, AnOwnerThatEndsHearsNothingMore) {
    const Clip drawer = put("drawer");
    auto view = std::make_unique<stage::Scope>(stage);
    int heard = 0;
    for (int i = 0; i < 2; ++i)
        view->tween(drawer, {.x = 100}, 200, [&] {
            ++heard;
            view.reset();
        });
    stage.advance(1000);
    EXPECT_EQ(heard, 1) << "both movements were done at the same moment";
}

TEST_F(StageTest, ThingsMoveWithTheirParentsFrames) {
    const Clip scene = put("scene");
    scene.gotoAndStop(3);
    // Place and opacity come from the scene's frame until the game sets the position itself; after
    // that a new frame of the scene leaves x at 5.
    EXPECT_NEAR(scene["walker"].position().x, 300, 1);
    EXPECT_NEAR(scene["walker"].opacity(), 0.75, 0.01);
    scene["walker"].setPosition({5, 5}); // from now on the game moves it
    scene.gotoAndStop(4);
    EXPECT_EQ(scene["walker"].position().x, 5);
}

// ---- texts and faults

TEST_F(StageTest, TextsFollowTheLanguage) {
    const Clip words = put("scene")["words"];
    EXPECT_EQ(words.text(), "Welcome");
    stage.setLanguage("german");
    EXPECT_EQ(words.text(), "Willkommen");
    // A text's own frame also picks its language, here against the german of the stage. The next
    // setLanguage() takes it over again, or the Arabic would remain.
    words.gotoAndStop("arabic");
    EXPECT_EQ(words.text(), "مرحبا");
    stage.setLanguage("thai");
    EXPECT_EQ(words.text(), "Welcome") << "untranslated texts fall back to English";
}

// Compares sizes rather than lines: a text left to break by itself must be as wide and as high as
// the same text broken by hand. A break in another place would change the width, and another
// number of lines the height.
TEST(Text, EndsLinesWhereAReaderWould) {
    const struct {
        const char *language, *text, *lines;
    } cases[] = {
        {"english", "The lodge is yours now, little one.", "The lodge is yours\nnow, little one."},
        {"korean", "오토를 깨우고 황야로 나가는 문을 여세요.", "오토를 깨우고 황야로\n나가는 문을 여세요."},
        {"japanese", "オットーを起こして、荒野への扉を開けよう。", "オットーを起こして、\n荒野への扉を開けよう。"},
        {"chineses", "这一关尚未解锁，请先完成上一关。", "这一关尚未解锁，\n请先完成上一关。"},
        {"chineseT", "電子記事本上寫著怎樣修好她。裡面還有我沒讀過的頁。",
         "電子記事本上寫著怎樣修好她。\n裡面還有我沒讀過的頁。"},
        {"thai", "นกกระสาบนแผนที่ดาวคือรหัสผ่าน พิมพ์ตัวอักษรใต้ภาพ",
         "นกกระสาบนแผนที่ดาวคือรหัสผ่าน\nพิมพ์ตัวอักษรใต้ภาพ"},
    };
    for (const auto& [language, text, lines] : cases) {
        const stage::TextStyle style{.anchor = stage::TextStyle::Anchor::Middle, .width = 370, .height = 90};
        const stage::Rect shown = stage::TextPicture(text, style, language).bounds();
        const stage::Rect wanted = stage::TextPicture(lines, style, language).bounds();
        EXPECT_NEAR(shown.width, wanted.width, 1) << language;
        EXPECT_NEAR(shown.height, wanted.height, 1) << language;
    }
}

// End means the right edge for Arabic as well; the anchor is not mirrored with the direction of
// the writing.
TEST(Text, StandsAtItsAnchorInEveryDirection) {
    for (const char* name : {"Screwdriver", "مفك"}) {
        const stage::TextStyle style{
            .anchor = stage::TextStyle::Anchor::End, .at = {500, 100}, .width = 300, .height = 40};
        const stage::Rect shown = stage::TextPicture(name, style).bounds();
        EXPECT_NEAR(shown.x + shown.width, 500, 5) << name;
    }
}

TEST_F(StageTest, BrokenAndMissingArtIsNamedAndHarmless) {
    platform::DebugCapture lines;
    // A clip that cannot be made comes back empty, and adding it to the root is allowed.
    EXPECT_FALSE(put("broken").exists());
    EXPECT_FALSE(put("nowhere").exists());
    EXPECT_TRUE(lines.mentions("broken.svg"));
    EXPECT_TRUE(lines.mentions("nowhere"));
    // A part of an empty clip is empty too, and calls on it do nothing, so such a chain needs no
    // check at each step.
    Clip()["a"]["b"].play();
}

// ---- painting

TEST_F(StageTest, PaintsWhatTheFrameShows) {
    const Clip drawer = put("drawer");
    drawer.setPosition({640, 384});
    stage::Offscreen screen;
    screen.paint(stage);
    const auto brown = screen.pixel(560, 384);
    drawer.gotoAndStop("a2");
    drawer["key"].setGlow({.colour = "#00ff00", .blur = 6});
    screen.paint(stage);
    EXPECT_EQ(brown, 0x805020u);
    EXPECT_EQ(screen.pixel(560, 384), 0x402010u);
    EXPECT_EQ(screen.pixel(640, 384), 0xffd040u);
    // 14 pixels below the middle of the key, on the drawer. The shift and mask pick the green of
    // 0xRRGGBB, and 0x20 is the green of the unlit drawer in 0x402010, so more than that must come
    // from the glow.
    const auto beside = screen.pixel(640, 398);
    EXPECT_GT(beside >> 8 & 255, 0x20u) << "the glow lights what is around the key";
}

TEST_F(StageTest, AThingIsAsLargeAsItsPaint) {
    const Clip ink = put("ink");
    // Three different ways of drawing must all report the area their paint covers, about 100 by 20
    // at (300, 200).
    for (const char* part : {"stroke", "faint", "cut"}) {
        const stage::Rect bounds = ink[part].bounds();
        EXPECT_NEAR(bounds.x, 300, 2) << part;
        EXPECT_NEAR(bounds.y, 200, 2) << part;
        EXPECT_NEAR(bounds.width, 100, 4) << part;
        EXPECT_NEAR(bounds.height, 20, 4) << part;
    }
}

// Makes random changes and compares two painters after each frame: one keeps its picture and
// repaints only what changed, the other starts afresh. Any pixel that differs means the first
// overlooked a change.
TEST_F(StageTest, PaintingOnlyChangesGivesTheSamePicture) {
    const Clip room = put("scene");
    std::vector<Clip> things{room["walker"], room["words"]};
    for (int i = 0; i < 12; ++i) things.push_back(put("drawer"));
    stage::Painter partly(1000, 610), wholly(1000, 610); // so that nothing lies pixel on pixel
    // The fixed seed repeats the same changes on each run, so a frame number in a failure can be
    // reached again. A plain remainder is used for the dice because the standard distributions may
    // differ between libraries.
    std::mt19937 dice(7);
    const auto roll = [&](int sides) { return int(dice() % unsigned(sides)); };
    for (int frame = 0; frame < 400; ++frame) {
        // From none to three changes, so frames in which nothing changes are compared as well.
        for (int change = roll(4); change > 0; --change) {
            const Clip thing = things[std::size_t(roll(int(things.size())))];
            switch (roll(9)) {
            case 0: thing.setPosition({roll(12800) / 10.0, roll(7680) / 10.0}); break;
            case 1: thing.setPlace({roll(1280) * 1.0, roll(768) * 1.0, 1.5, 0.7, roll(360) * 1.0}); break;
            case 2: thing.setScale(0.2 + roll(20) / 10.0); break;
            case 3: thing.setOpacity(roll(5) / 4.0); break;
            case 4: thing.setVisible(!thing.visible()); break;
            case 5: thing.raise(); break;
            case 6: thing.gotoAndStop(1 + roll(9)); break;
            case 7: thing.setGlow({.colour = "#00ff00", .blur = 6}); break;
            case 8: room.gotoAndStop(1 + roll(8)); break;
            }
        }
        partly.paint(stage);
        // Throws the kept picture away, even though the size stays the same, so that the paint
        // below covers everything.
        wholly.resize(1000, 610);
        wholly.paint(stage);
        const auto a = partly.pixels(), b = wholly.pixels();
        // The stride is in bytes and a pixel takes four of them, so a quarter of it is the length
        // of a row.
        ASSERT_TRUE(std::equal(a.data, a.data + a.stride / 4 * a.height, b.data)) << "frame " << frame;
    }
}

int pixelsIn(const std::vector<platform::PixelArea>& areas) {
    int pixels = 0;
    // Each area counts in full, so pixels shared by two areas are counted twice.
    for (const auto& area : areas) pixels += area.width * area.height;
    return pixels;
}

TEST_F(StageTest, PaintsNoMoreThanWhatChanges) {
    put("scene");
    const Clip below = put("drawer"), drawer = put("drawer");
    below.setPosition({640, 384});
    // Half as large and behind the drawer, so it stays covered even after moving 10 pixels to the
    // side.
    below.setScale(0.5);
    drawer.setPosition({640, 384});
    stage::Painter painter(1280, 768);
    // paint() returns false while it still has work left, so this goes on until the picture is
    // settled and later calls show only the test's own changes.
    while (!painter.paint(stage)) {}
    painter.paint(stage);
    EXPECT_TRUE(painter.changed().empty());
    below.setPosition({650, 384});
    painter.paint(stage);
    EXPECT_TRUE(painter.changed().empty()) << "it is hidden";
    drawer.setPosition({642, 384});
    painter.paint(stage);
    // A drawer of 200 by 100 that moves 2 pixels touches 202 by 100, counting its old and new
    // place. The upper limit leaves less than 20 pixels of margin on each side.
    EXPECT_GE(pixelsIn(painter.changed()), 202 * 100);
    EXPECT_LE(pixelsIn(painter.changed()), 240 * 132);
}

TEST_F(StageTest, DustCostsNoMoreThanItsGrains) {
    const Clip dust = put("dust");
    stage::Painter painter(1280, 768);
    while (!painter.paint(stage)) {}
    // Three grains of at most 10 by 10 pixels at four bytes each make 1200 bytes; a raster for the
    // whole clip, with the empty space between them, would need more.
    EXPECT_LE(painter.rasterBytes(), 3u * 10 * 10 * 4);
    dust.setOpacity(0.5);
    painter.paint(stage);
    EXPECT_GE(pixelsIn(painter.changed()), 3 * 6 * 6);
    // The same holds for repainting: three small areas, not one that spans all the grains.
    EXPECT_LE(pixelsIn(painter.changed()), 3 * 32 * 32);
}

TEST_F(StageTest, WhatSlowlyGrowsIsMadeIntoPixelsOnceItRests) {
    const Clip drawer = put("drawer");
    stage::Painter painter(1280, 768);
    while (!painter.paint(stage)) {}
    const std::size_t once = painter.rasterBytes();
    for (int frame = 1; frame <= 100; ++frame) {
        // Grows by 0.03 percent a frame, up to 1.03. Meanwhile the pixels made at the first size
        // are reused, so the raster bytes must not change.
        drawer.setScale(1 + frame * 0.0003);
        painter.paint(stage);
    }
    EXPECT_EQ(painter.rasterBytes(), once);
    // The drawer rests now, and painting until all is settled makes new pixels at the larger size,
    // which take more bytes.
    while (!painter.paint(stage)) {}
    EXPECT_GT(painter.rasterBytes(), once);
}

} // namespace quellmoor

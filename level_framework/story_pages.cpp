/*
 * Shows the design's stories: a picture or film, then pages of text, then the next view. Reaching
 * a story's label calls open, which clears the stage and hands over to play for a film or straight
 * to tell for pages. Both lead to end, which records the story's flag and moves on after its
 * delay. The handlers keep references to the stories, so the design's list must stay in place
 * while they can run.
 */
#include "level_framework/story_pages.h"

#include "level_framework/frame_name.h"
#include "level_framework/level.h"

namespace quellmoor::level {

using stage::Clip;

StoryPages::StoryPages(Level& level) : level_(level), time_(level.stage()) {}

void StoryPages::bind() {
    for (const Story& story : level_.design().stories)
        level_.gameMc().onFrame(story.label, [this, &story] { open(story); });
}

void StoryPages::open(const Story& story) {
    if (story.resumes) level_.views().saveLabel(story.label);
    level_.views().rest();
    level_.enabletrue();
    level_.holder("zoomUI").empty(); // nothing behind the picture leads away
    const Clip holder = level_.holder("story");
    holder.empty();
    const Clip picture = holder.add(level_.assets().create(story.art));
    if (const Clip place = picture.find("place")) level_.views().paintPlace(place);
    if (!story.plays) return tell(story);
    play(story, picture);
}

void StoryPages::play(const Story& story, const Clip& film) {
    for (const FrameSound& sound : story.sounds)
        atFrame(film, sound.at, [this, name = sound.sound] { level_.playsound(name); });
    film.onFrame(film.frames(), [this, &story, film] {
        film.stop();
        // Not from within the frame: the next view takes the picture away.
        time_.after(0, [this, &story] { story.pages.empty() ? end(story) : tell(story); });
    });
    film.on(stage::Pointer::Press, "skip", [this, &story, film](const stage::PointerEvent& tap) {
        // Once the film has stopped, its last frame has already arranged what follows, so a late
        // tap must not end the story a second time.
        if (!film.playing() || tap.target.name() != "skipbtn") return;
        film.stop();
        level_.playsound("clicknew1");
        end(story);
    });
    // Started last, when the sounds and the final frame already have their handlers.
    film.gotoAndPlay(2);
}

void StoryPages::tell(const Story& story) {
    const Clip holder = level_.holder("story");
    pages_ = holder.add(level_.host().getClass(story.plays ? "storyCaption" : "storyPage"));
    pages_["nxtbtn"].onPress([this, &story](const auto&) {
        level_.playsound("clicknew1");
        // Pages count from 1: with three pages, Next on page 3 ends the story.
        if (page_ < int(story.pages.size()))
            turn(story, page_ + 1);
        else
            end(story);
    });
    pages_["prevbtn"].onPress([this, &story](const auto&) {
        level_.playsound("clicknew1");
        if (page_ <= story.backFrom) turn(story, std::max(1, page_ - 1));
    });
    pages_["skipbtn"].setVisible(story.skips);
    pages_["skipbtn"].onPress([this, &story](const auto&) {
        level_.playsound("clicknew1");
        end(story);
    });
    // Reads pages[0], so a story that comes here needs at least one page.
    turn(story, 1);
}

void StoryPages::turn(const Story& story, int page) {
    page_ = page;
    pages_["txt"].setText(level_.assets().text(story.pages[page - 1]));
    // With backFrom at 3, pages 2 and 3 offer the way back, pages 1 and 4 don't.
    pages_["prevbtn"].setVisible(page > 1 && page <= story.backFrom);
    // The picture behind the words may follow them.
    const auto shown = level_.holder("story").added();
    if (!story.plays && !shown.empty() && shown.front().frames() > 1) shown.front().gotoAndStop(page);
}

void StoryPages::end(const Story& story) {
    level_.progress().set(story.flag, true);
    level_.enablefalse();
    // The flag is already set; if another view has come up during the delay, the story leaves it
    // alone.
    time_.after(story.delay, [this, &story] {
        level_.enabletrue();
        if (level_.viewLabel() == story.label) level_.show(story.next);
    });
}

} // namespace quellmoor::level

/*
 * Plays a film clip in the story holder and leaves it by one of two ways, the skip button or the
 * last frame. Either way the film is stopped before `end` sets the flag and shows the next view.
 */
#include "levels/level_01/cut_scene.h"

#include "level_framework/level.h"

namespace quellmoor::level_01 {

using stage::Clip;

namespace {

constexpr int skippableFrom = 36, doorSlams = 236;

void end(level::Level& level) {
    level.enabletrue();
    level.progress().set("puzzlesolved3", true);
    level.show("zoom52");
}

} // namespace

void playCutScene(level::Level& level) {
    level.enabletrue();
    const Clip film = level.holder("story").show(level.assets().create("cut_mc"))["mc51"];
    // The press handler is attached only once the film reaches frame 36.
    film.onFrame(skippableFrom, [&level, film] {
        film["skipbtn"].onPress([&level, film](const auto&) {
            film.stop();
            level.playsound("clicknew1");
            end(level);
        });
    });
    film.onFrame(doorSlams, [&level] { level.playsound("door"); });
    film.onFrame(film.frames(), [&level, film] {
        film.stop();
        end(level);
    });
    // The film starts after its frame handlers are in place.
    film.gotoAndPlay(2);
}

} // namespace quellmoor::level_01

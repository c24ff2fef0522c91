#include "level_framework/level.h"
#include "level_framework/wheel_lock.h"
#include "levels/level_14/codes.h"
#include "levels/level_14/design_parts.h"

namespace quellmoor::level_14 {

using namespace level;

namespace {

// Spots of the room, in the order in which hints lead to them
enum SpotNumber { Photographs = 1, Case, Slides, FilmCupboard, GreatCamera, Enlarger };

const Test always;
const Test photosUnseen = "puzzle1"_at < 1, remoteNotFound = "puzzle2"_at < 3,
           cameraNotFound = "puzzle2a"_at < 1, pictureUnseen = "ipuzzle1"_at < 2,
           slidesUnseen = "puzzle3"_at < 3, batteryNotFound = "puzzle4"_at < 3,
           cupboardLocked = "puzzle4"_at < 2;

const HintStep photos{photosUnseen, GoTo{Photographs, 21}}, remote{remoteNotFound, GoTo{Case, 22}},
    camera{cameraNotFound, GoTo{Case, 22}}, look{pictureUnseen, UseItem{Camera, 12}},
    slides{slidesUnseen, GoTo{Slides, 23}}, battery{batteryNotFound, GoTo{FilmCupboard, 24}};

const Test signsRight = [](const Level& level) { return wheelsShow(level, signsInOrder()); };

std::vector<HintRule> firstFinds() {
    return joined({{
        {"main1", "", pictureUnseen && !cameraNotFound, UseItem{Camera, 4}},
        {"zoom1", "", "puzzle2"_at < 2, GoTo{Case, 22}},
        {"zoom1", "", always, NoHint{}},
        {"zoom2", "a1", always, PointAt{"mc2"}},
        {"zoom2", "a2", photosUnseen, GoTo{Photographs, 21}},
        {"zoom2", "a2", always, Tell{"hintKeypad", 44}},
        {"zoom2", "a3", remoteNotFound, PointAt{"obj1"}},
        {"zoom2", "a3", cameraNotFound, PointAt{"obj2"}},
    }, hintsIn("zoom3", "a1", {photos, remote, {always, UseItem{Remote, 11}}}), {
        {"zoom3", "a2", always, PointAt{"click1"}},
        {"zoom3", "a3", cupboardLocked && !pictureUnseen, GoTo{FilmCupboard, 42}},
        {"iner1", "a1", always, PointAt{"imc1"}},
        {"iner1", "a2", openedFrom("zoom4"), GlowBack{}},
        {"iner1", "a2", cupboardLocked && !slidesUnseen, GoTo{FilmCupboard, 42}},
        {"iner1", "a2", always, GlowBack{}},
    }});
}

std::vector<HintRule> lastPicture() {
    return joined({
        {{"zoom4", "a1", always, PointAt{"mc4"}}},
        hintsIn("zoom4", "a2", {photos, remote, camera, look,
                                {kitesKnown && signsRight, PointAt{"lock1"}}, slides,
                                {always, Tell{"hintDials", 45}}}),
        {{"zoom4", "a3", batteryNotFound, PointAt{"obj3"}},
         {"zoom5", "a1", always, PointAt{"mc5"}},
         {"zoom5", "a2", always, PointAt{"mc5"}},
         {"zoom5", "a3", always, Tell{"hintTiles", 46}}},
        hintsIn("zoom5", "a4", {photos, remote, camera, look, slides, battery,
                                {always, UseItem{Battery, 13}}}),
        {{"zoom5", "a5", always, PointAt{"zoom41"}},
         {"zoom5", "a6", "puzzle5"_at < 6, PointAt{"obj4"}},
         {"zoom41", "", always, Tell{"hintWheels", 46}},
         {"zoom6", "a1", always, PointAt{"mc6"}}},
        hintsIn("zoom6", "a2", {photos, remote, camera, look, slides, battery,
                                {"puzzle5"_at < 6, GoTo{GreatCamera, 25}},
                                {always, UseItem{Chip, 14}}}),
    });
}

/// Where nothing is left to do, the way out is lit.
std::vector<HintRule> waysOut() {
    std::vector<HintRule> rules;
    for (int i = 2; i <= 6; ++i)
        rules.push_back({"zoom" + std::to_string(i), "", always, GlowBack{}});
    return rules;
}

} // namespace

std::vector<Spot> spots() {
    return {{"zoom1", !photosUnseen}, {"zoom2"}, {"zoom3", !slidesUnseen},
            {"zoom4"},                {"zoom5"}, {"zoom6"}};
}

std::vector<HintRule> hints() { return joined({firstFinds(), lastPicture(), waysOut()}); }

} // namespace quellmoor::level_14

/*
 * Builds the hint rules of the houseboat from tests for what is still missing and steps that pair
 * such a test with an action. The first group covers the photographs, the case, the slides and the
 * camera, the second the film cupboard, the great camera and the enlarger. Lists of steps run from
 * the earliest find to the latest and end with what to do when nothing is missing.
 */
#include "levels/level_14/design_parts.h"

namespace quellmoor::level_14 {

using namespace level;

namespace {

// Spots of the room, in the order in which hints lead to them
enum SpotNumber { Photographs = 1, Case, Slides, FilmCupboard, GreatCamera, Enlarger };

const Test always;
// The limits tell open from emptied: with puzzle4 at 2 the cupboard is no longer locked, but the
// battery is not found until 3.
const Test photosUnseen = "puzzle1"_at < 1, remoteNotFound = "puzzle2"_at < 3,
           cameraNotFound = "puzzle2a"_at < 1, pictureUnseen = "ipuzzle1"_at < 2,
           slidesUnseen = "puzzle3"_at < 3, batteryNotFound = "puzzle4"_at < 3,
           cupboardLocked = "puzzle4"_at < 2;

// The remote and the camera lie in the same case but are taken one by one, so each has its own
// test and both lead to the same spot.
const HintStep photos{photosUnseen, GoTo{Photographs, 21}}, remote{remoteNotFound, GoTo{Case, 22}},
    camera{cameraNotFound, GoTo{Case, 22}}, look{pictureUnseen, UseItem{Camera, 12}},
    slides{slidesUnseen, GoTo{Slides, 23}}, battery{batteryNotFound, GoTo{FilmCupboard, 24}};

// The cupboard needs the slide and the camera's picture, which can be seen in either order. Each
// of the two views therefore points to the cupboard only if the other has been seen and the lock
// is still closed.
std::vector<HintRule> firstFinds() {
    return joined({{
        {"main1", "", pictureUnseen && !cameraNotFound, UseItem{Camera, 4}},
        {"zoom1", "", "puzzle2"_at < 2, GoTo{Case, 22}},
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
    }});
}

// The enlarger comes last, so its list holds all the steps before it, then the great camera until
// puzzle5 is 6, and then the chip.
std::vector<HintRule> lastPicture() {
    return joined({
        {{"zoom4", "a1", always, PointAt{"mc4"}}},
        hintsIn("zoom4", "a2", {photos, remote, camera, look,
                                {puzzleRight, PointAt{"lock1"}}, slides,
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

} // namespace

// The order matches SpotNumber, from Photographs, 1, at zoom1 to Enlarger, 6, at zoom6.
std::vector<Spot> spots() {
    return {{"zoom1", !photosUnseen}, {"zoom2"}, {"zoom3", !slidesUnseen},
            {"zoom4"},                {"zoom5"}, {"zoom6"}};
}

std::vector<HintRule> hints() { return joined({firstFinds(), lastPicture()}); }

} // namespace quellmoor::level_14

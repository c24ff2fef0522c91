#include "level_framework/scene.h"

#include <algorithm>
#include <set>

namespace quellmoor::level {

namespace {

std::vector<std::string> playLabels(const Design& design) {
    std::vector<std::string> labels;
    for (const Room& room : design.rooms) labels.push_back(room.label);
    for (const View& view : design.views) labels.push_back(view.label);
    if (design.largePuzzle) labels.push_back("zoom41");
    for (const std::string& label : design.moreLabels) labels.push_back(label);
    return labels;
}

} // namespace

std::shared_ptr<const stage::ClipArt> makeScene(const Design& design) {
    auto scene = std::make_shared<stage::ClipArt>();
    scene->name = "gameMc";
    std::vector<std::string> stories;
    for (const Story& story : design.stories) stories.push_back(story.label);
    const std::vector<std::string> play = playLabels(design);

    // The first frame belongs to nobody, so that showing any label is an arrival.
    int frame = 1;
    const auto label = [&](const std::string& name) { scene->labels.emplace_back(name, ++frame); };
    label("start");
    label("game");
    for (const std::string& name : play) label(name);
    for (const std::string& name : stories) label(name);
    for (const char* name : {"zoom55", "cong", "empty"}) label(name);
    scene->frames = frame;

    const auto framesOf = [&](const std::vector<std::string>& names) {
        stage::FrameSet frames;
        for (const std::string& name : names)
            frames.add(scene->frameOf(name), scene->frameOf(name));
        return frames;
    };
    const auto holder = [&](const char* name, const stage::FrameSet& frames, bool input = true) {
        auto empty = std::make_shared<stage::ClipArt>();
        empty->name = name;
        if (!input) empty->input = stage::ClipArt::Input::Off;
        stage::ClipElement element{
            .kind = stage::ClipElement::Kind::Clip, .on = frames, .name = name};
        element.clip = empty;
        scene->elements.push_back(std::move(element));
    };

    std::vector<std::string> windows{"game"};
    std::copy_if(play.begin(), play.end(), std::back_inserter(windows), isWindow);
    std::vector<std::string> playing{"game"};
    playing.insert(playing.end(), play.begin(), play.end());
    const std::vector<std::string> guided = playing;
    playing.insert(playing.end(), stories.begin(), stories.end());
    std::vector<std::string> films = stories; // a level may tell its story by pictures, too
    films.insert(films.end(), design.moreLabels.begin(), design.moreLabels.end());
    std::vector<std::string> withEnd = playing;
    withEnd.push_back("zoom55");

    // From the back to the front
    holder("TMC1", framesOf({"start"}));
    holder("TMC", framesOf({"start"}));
    holder("popup", framesOf({"start"}));
    std::vector<std::string> withResult = withEnd; // the place stays behind the result
    withResult.push_back("cong");
    holder("view", framesOf(withResult));
    holder("zoomUI", framesOf(playing));
    holder("InvBg", framesOf(windows));
    holder("window", framesOf(windows));
    holder("mcGamePlayUiContainer", framesOf(playing));
    holder("mcContent", framesOf(playing));
    holder("scont", framesOf({"zoom41"}));
    holder("hintGlows", framesOf(playing), false);
    holder("guide", framesOf(guided)); // help for beginners, over the views
    holder("ObjectBg", framesOf(playing));
    holder("Obmc", framesOf(playing));
    holder("story", framesOf(films));
    holder("Mtxt", framesOf(playing), false);
    holder("hand", framesOf(playing), false); // what is dragged or flies to the bag
    holder("Obmc1", framesOf(playing), false);
    holder("Hmc", framesOf(playing));
    holder("Smc", framesOf(playing));
    holder("Lmc", framesOf({"zoom55"}));
    holder("congUI", framesOf({"cong"}));
    return scene;
}

} // namespace quellmoor::level

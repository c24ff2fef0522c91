#include "level_framework/scene.h"

namespace quellmoor::level {

namespace {

using Labels = std::vector<std::string>;

template <typename Rows>
Labels labelsOf(const Rows& rows) {
    Labels labels;
    for (const auto& row : rows) labels.push_back(row.label);
    return labels;
}

/// Builds the clip's timeline, and holders that exist on some of its labels only.
class SceneArt {
public:
    /// The first frame belongs to nobody, so that showing any label is an arrival.
    explicit SceneArt(const Labels& labels) {
        art_->name = "gameMc";
        for (const std::string& label : labels) art_->labels.emplace_back(label, ++art_->frames);
    }

    void holder(const char* name, const Labels& labels, bool input = true) {
        auto empty = std::make_shared<stage::ClipArt>();
        empty->name = name;
        if (!input) empty->input = stage::ClipArt::Input::Off;
        stage::FrameSet frames;
        for (const std::string& label : labels)
            frames.add(art_->frameOf(label), art_->frameOf(label));
        stage::ClipElement element{
            .kind = stage::ClipElement::Kind::Clip, .on = frames, .name = name};
        element.clip = empty;
        art_->elements.push_back(std::move(element));
    }

    std::shared_ptr<const stage::ClipArt> finished() const { return art_; }

private:
    std::shared_ptr<stage::ClipArt> art_ = std::make_shared<stage::ClipArt>();
};

} // namespace

std::shared_ptr<const stage::ClipArt> makeScene(const Design& design) {
    const Labels own = labelsOf(design.ownViews), stories = labelsOf(design.stories);
    const Labels play = joined({{"game"}, labelsOf(design.rooms), labelsOf(design.views),
                                design.largePuzzle ? Labels{"zoom41"} : Labels{}, own});
    const Labels told = joined({play, stories});
    Labels windows = play;
    std::erase_if(windows, [](const auto& label) { return !isWindow(label) && label != "game"; });

    SceneArt scene(joined({{"start"}, told, {"zoom55", "cong", "empty"}}));
    // From the back to the front
    scene.holder("TMC1", {"start"});
    scene.holder("TMC", {"start"});
    scene.holder("popup", {"start"});
    scene.holder("view", joined({told, {"zoom55", "cong"}})); // the place stays behind the result
    scene.holder("zoomUI", told);
    scene.holder("InvBg", windows);
    scene.holder("window", windows);
    scene.holder("mcGamePlayUiContainer", told);
    scene.holder("mcContent", told);
    scene.holder("scont", {"zoom41"});
    scene.holder("hintGlows", told, false);
    scene.holder("guide", play); // help for beginners, over the views
    scene.holder("Hmc", told);
    scene.holder("ObjectBg", told);
    scene.holder("Obmc", told);
    scene.holder("story", joined({stories, own})); // a level may tell its story by pictures, too
    scene.holder("Mtxt", told, false); // short, so it may cover a hint's text
    scene.holder("hand", told, false); // what is dragged or flies to the bag
    scene.holder("Obmc1", told, false);
    scene.holder("Smc", told);
    scene.holder("Lmc", {"zoom55"});
    scene.holder("congUI", {"cong"});
    return scene.finished();
}

} // namespace quellmoor::level

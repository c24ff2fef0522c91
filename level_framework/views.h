#pragma once

#include "level_framework/design.h"
#include "stage/scope.h"

#include <memory>
#include <string>
#include <vector>

namespace quellmoor::level {

class Level;

/// The rooms, close-ups and windows of a level: it builds them from the design as far as the player
/// has come, arms what can be done there, and leads from one to the other.
class Views {
public:
    explicit Views(Level& level);

    /// Attaches the design's views to the labels of the scene.
    void bind();
    /// Forgets where the player came from.
    void forget() { lastFrame_.clear(); }

    /// Follows a tap by the name of what was tapped: the way back, a spot, a close button.
    void zoomFun(const stage::PointerEvent& click);
    /// Opens a bag item's window over the view that shows now.
    void openWindow(const std::string& label);

    /// Where a saved game continues.
    std::string currentlabel() const;
    void saveLabel(const std::string& label);
    /// The view from which the open window was opened.
    const std::string& lastFrame() const { return lastFrame_; }

    /// The clip that shows the present view, and its state clip where it has one.
    stage::Clip instance() const { return instance_; }
    stage::Clip stateClip() const { return stateClip_; }
    std::string state() const { return stateClip_.label(); }
    /// A part of the present view, by name or path ("mc5.obj5"), from the state clip or the view.
    stage::Clip part(const std::string& path) const;

    /// Starts a puzzle that ends with the present view.
    void run(const Run& run);
    /// Ends what the present view was doing by itself; its picture stays.
    void rest();

    /// Shows a state of the present view, or lets its clip play on into the next one.
    void moveOn(const std::string& label = "");
    /// Puts art into the place of the view, for views that the level builds by its own code.
    stage::Clip showArt(const std::string& art, const std::string& name);

    /// Rooms, close-ups, windows and the large puzzle; not story texts and the end.
    bool inPlay() const;
    /// Whether a room still shows this spot.
    bool spotOpen(const std::string& spot) const;

private:
    void enterRoom(const Room& room);
    void enterView(const View& view);
    void dress(const Room& room);
    void arrive(const View& view, std::size_t state);
    void offer(const Offer& offer, const State& state);
    void listen(const stage::Clip& clip, stage::Pointer event, stage::PointerHandler handler);
    void disarm();
    void arm(const Open& open, const State& state);
    void arm(const Press& press);
    void arm(const Cover& cover);
    void playOn(const std::string& from);
    void runOut();
    void leaveCloseUp();
    void closeWindow();
    void enterSpot(const std::string& name);

    Level& level_;
    std::string lastFrame_;
    stage::OwnedClip frame_;    // the back button around a close-up
    stage::OwnedClip backdrop_; // behind a window
    stage::Clip instance_;
    stage::Clip stateClip_;
    std::vector<stage::Clip> armed_; // by the present state
    std::vector<std::shared_ptr<Puzzle>> puzzles_;
    stage::Scope viewTime_; // what ends with the present view
};

} // namespace quellmoor::level

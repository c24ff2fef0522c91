#pragma once

#include "level_framework/offers.h"
#include "level_framework/room_view.h"

#include <memory>
#include <string>
#include <vector>

namespace quellmoor::level {

class Level;

/// The rooms, close-ups and windows of a level: it builds them from the design as far as the player
/// has come, and leads from one to the other.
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
    /// The same without a word, for asking whether it is there.
    stage::Clip find(const std::string& path) const;
    /// One of a row of parts, such as a1, a2, a3.
    stage::Clip part(const std::string& name, int number) const {
        return part(name + std::to_string(number));
    }
    /// The button that leads out of a close-up, a window or the large puzzle.
    stage::Clip wayBack() const;

    bool puzzleRight() const;
    /// Starts a puzzle that ends with the present view.
    void run(const Run& run);
    /// Happens after so many milliseconds, unless the state that shows now has been left by then.
    void later(double delay, std::function<void()> step) { offers_.later(delay, std::move(step)); }
    /// Ends what the present view was doing by itself; its picture stays.
    void rest();

    /// Something was taken or used here: the state's looks show it, and if the state is done now, the
    /// view moves on. Tells whether it did.
    bool lookAgain();
    /// Shows a state of the present view, or lets its clip play on into the next one. A room is dressed
    /// again instead.
    void moveOn(const std::string& label = "");
    /// Lets the state clip play, from this label where it has it.
    void playOn(const std::string& from);
    /// Puts art into the place of the view, for views that the level builds by its own code.
    stage::Clip showArt(const std::string& art, const std::string& name);

    /// Shows the level's first room as the player leaves it, with nothing to do in it.
    void showPlace();
    /// The same for a picture of this room elsewhere.
    void paintPlace(const stage::Clip& picture);

    /// Rooms, close-ups, windows and the large puzzle; not story texts and the end.
    bool inPlay() const;
    bool inPlay(const std::string& label) const;
    /// Whether a room still shows this spot.
    bool spotOpen(const std::string& spot) const { return room_.spotOpen(spot); }

private:
    void enterRoom(const Room& room);
    void enterView(const View& view);
    void arrive(const View& view, std::size_t state);
    void goOn(const View& view, std::size_t state);
    void drawAhead(const std::string& from);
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
    Offers offers_; // of the present state
    RoomView room_;
    const View* view_ = nullptr; // the close-up or window that shows
    std::size_t state_ = 0;      // its state, once it has arrived there
    std::vector<std::shared_ptr<Puzzle>> puzzles_;
};

} // namespace quellmoor::level

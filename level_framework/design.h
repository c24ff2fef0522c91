#pragma once

#include "level_framework/test.h"

#include <functional>
#include <memory>
#include <optional>
#include <string>
#include <variant>
#include <vector>

namespace quellmoor::level {

// The design of a level: tables that say what is where, what it needs and what it changes.
// Progress counters are named by their keys; clips by their names inside the view that shows them
// ("mc5.obj5" is obj5 in mc5). Texts are keys of the level's texts.json.

// ---- what a state of a view offers -----------------------------------------------------------

/// A tap anywhere on the state's clip raises `key` by one and lets the clip play on.
struct Open {
    std::string key;
    std::string sound = "";
    std::string clip = "";     // tapped instead of the whole state clip
    std::string playFrom = ""; // label to play on from; the state's own when empty
};

/// Something to take. The counter stands at `taken` once it is in the bag.
struct Take {
    std::string clip;
    int item;
    std::string key;
    int taken;
    bool silent = false;
};

/// A press on a clip sets a counter and leads to another state.
struct Press {
    std::string clip;
    std::string key;
    int value;
    std::string sound = "clicknew1";
    std::string show = "";  // label of the state clip; it plays on when empty
    bool onClick = false;   // acts when the finger leaves, not when it comes
};

/// Tells the player what is missing, at once and at every press on the cover, until `ready`.
struct Cover {
    std::string clip;
    Test ready;
    int message;
};

/// Being seen is progress.
struct Seen {
    std::string key;
    int value;
};

/// Something that happens by itself. With a delay, the player waits for it, and it does not happen
/// once the view has been left.
struct Do {
    std::function<void(Level&)> happen;
    double delay = 0;
};

/// A puzzle of the level's own. It lives as long as its view.
class Puzzle {
public:
    virtual ~Puzzle() = default;
};
struct Run {
    std::function<std::unique_ptr<Puzzle>(Level&)> start;
};
/// A puzzle class that needs nothing but its level.
template <typename Kind>
Run puzzle() {
    return {[](Level& level) { return std::make_unique<Kind>(level); }};
}

using Offer = std::variant<Open, Take, Press, Cover, Seen, Do, Run>;

// ---- views -----------------------------------------------------------------------------------

struct State {
    std::string label;         // of the view's state clip; empty in a view without states
    Test done;                 // then the next state is shown at once; never when left out
    std::vector<Offer> offers; // what is seen counts even when the state is done
    std::string next = "";     // the state after this one; the next row when empty
};

struct FrameSound {
    int frame;
    std::string sound;
};

struct View {
    std::string label;     // "zoom2", "iner1", ...
    std::string art;       // asset class
    std::string stateClip; // "" for a view without states
    std::vector<State> states;
    std::vector<FrameSound> sounds = {};
    std::string back = "main1"; // the room that a close-up belongs to
};

/// What a main view looks like once something has happened. All rows that hold apply, in order.
struct RoomRule {
    Test when;
    std::vector<std::pair<std::string, std::string>> show = {}; // clip -> label or frame number
    std::vector<std::string> hide = {};                         // objects and spots
};

struct Room {
    std::string label; // "main1"
    std::string art;
    std::vector<RoomRule> rules;
    std::function<void(Level&)> entered = {}; // after the rules
};

// ---- the bag ---------------------------------------------------------------------------------

/// Items that open in a window of their own when they are pressed; all others are dragged.
struct Inspect {
    int item;
    std::string view;
};

struct Drop {
    std::string view;
    std::string state; // of the view's state clip, "" for any
    int item;
    Test when;
    std::string target; // the clip to drop it on
    std::string key;
    int value;
    std::string sound = "";
    int soundDelay = 0;
    std::string show = "";     // label of the state clip; it plays on when empty
    bool keepsItem = false;
    int message = 0;           // a row that only says why not: nothing is used up or reached
    /// Happens instead of the clip playing on; the player may go on at once.
    std::function<void(Level&)> then = {};
};

/// Said whenever the player takes this item in hand.
struct Remark {
    int item;
    int message;
    Test when = {};
};

struct UsedUp {
    Test when;
    int item;
};

/// Moments at which used-up items leave the bag.
struct Sweeps {
    bool atStart = true;
    bool afterTake = false;
    bool closingWindow = true;
    bool enteringRoom = false;
};

// ---- hints -----------------------------------------------------------------------------------

/// A close-up's button in the room, in the order in which hints lead to them.
struct Spot {
    std::string view;      // "zoom3": the close-up, and the button's name
    Test noMoreHints = [](const Level&) { return false; };
};

struct PointAt { std::string clip; };            // free: a glow on something in the view
struct GlowBack {};                              // free: a glow on the way out
struct UseItem { int item; int id; };            // the item in the bag, and the way to its target
struct GoTo { int spot; int id; };               // back to the room, where the spot glows
struct Tell { std::string text; int id; };       // a text
struct Later { std::string flag; };              // the item hint waits until the window is closed
struct NoHint {};
using Hint = std::variant<PointAt, GlowBack, UseItem, GoTo, Tell, Later, NoHint>;

struct HintRule {
    std::string view;
    std::string state; // "" for any
    Test when;
    Hint hint;
};

struct LaterHint {
    std::string flag;
    int item;
    int id;
    Test when = {};
    bool saved = false; // the flag survives leaving the level
};

// ---- beginning, goal and end -----------------------------------------------------------------

/// Where play begins or goes on; the first rule that holds counts. "zoom45" tells the goal.
struct Resume {
    Test when;
    std::string label;
};

/// Pages of text over a picture, read once.
struct Story {
    std::string label;
    std::string art;                // asset class with frames for its pages
    std::vector<std::string> pages; // text keys
    std::string flag;               // set when read
    std::string next;               // label shown then
    bool resumes = false;           // a game that is left here continues here
    int backFrom = 2;               // highest page on which Back works
    int delay = 0;                  // before the next label
    bool skips = true;              // Skip leads past all pages
};

struct Objective {
    Test done;
    std::string closedFlag;      // set when the panel is closed after the goal was met
    std::string next = "zoom55"; // label shown then; "" stays
    bool opensInRoom = true;     // on the first visit of the room
    bool reopensWhenDone = true; // on entering the room with the goal met
    bool marksDone = true;       // `puzzle45` becomes 2
    std::string sound = "Objective_snd";
};

/// Stars and score by play time.
struct Rating {
    int threeStars, twoStars, oneStar; // seconds, each limit included
    int scores[4];                     // by stars
    bool hidesStarsWhenNone = true;
};
inline constexpr Rating schemeA{480, 720, 900, {100, 250, 500, 1000}, true};
inline constexpr Rating schemeB{600, 1200, 1500, {1000, 2500, 5000, 10000}, true};
inline constexpr Rating schemeC{480, 720, 900, {1000, 2500, 5000, 10000}, true};

/// The one large puzzle of a level, in a view of its own with a side panel.
struct LargePuzzle {
    std::string art = "puz41_mc";
    std::string key;
    int solved;                        // its value once the puzzle is behind the player
    std::string next;                  // label shown then
    std::vector<int> celebrates = {};  // values of the counter that play the success animation
    std::string helpText;              // what the free hint says
    std::string helpSound = "";
    std::string sound = "";            // on finishing
    std::string enteredKey = "";       // set to 1 on the first visit
    std::function<std::unique_ptr<Puzzle>(Level&)> start;
};

/// A puzzle in a close-up that can be skipped for coins.
struct PaidSkip {
    int id;
    std::function<void(Level&)> skip;
    Test open; // while it is worth paying for
};

struct Design {
    int number;
    int startItem = 0;
    int bagSize = 30;
    int stackItem = 0; // all of this item lie in one slot, which tells how many there are

    std::vector<Room> rooms;
    std::vector<View> views; // close-ups and inspect windows
    std::vector<Spot> spots;

    std::vector<Inspect> inspect;
    std::vector<Remark> remarks;
    std::vector<Drop> drops;
    std::vector<UsedUp> usedUp;
    Sweeps sweeps = {};

    std::vector<HintRule> hints;
    std::vector<LaterHint> laterHints;

    std::vector<Resume> resume;
    bool savedLabelFirst = false; // the saved view is built before a resume rule covers it
    std::vector<Story> stories;
    Objective objective;
    std::vector<Test> milestones;
    Test finished = {}; // all is done and the progress bar full; the objective's test when left out
    double step;
    Rating rating;
    std::optional<LargePuzzle> largePuzzle;
    std::vector<PaidSkip> skips;
    bool messageSound = false;
    bool skipLevelSound = true;

    // For help that goes with the player: an item is being taken, opened or used, and input rests;
    // a view waits for the player again.
    std::function<void(Level&)> acting = {};
    std::function<void(Level&)> settled = {};

    std::function<void(Level&)> afterTake = {};
    std::function<void(Level&)> playStarted = {};
    std::vector<std::string> moreLabels = {}; // views that the level builds by its own code
    std::function<void(Level&, const std::string&)> showMore = {};
};

} // namespace quellmoor::level

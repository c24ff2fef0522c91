#pragma once

#include "level_framework/test.h"

#include <functional>
#include <memory>
#include <optional>
#include <string>
#include <string_view>
#include <type_traits>
#include <variant>
#include <vector>

namespace quellmoor::level {

/// # How a level is made
///
/// A level is a `Design`: tables that say what is where, what it needs and what it changes. The
/// framework shows, takes, drags, saves and hints by them; only true puzzles are classes of the
/// level's own. `tests/shed_level.h` is a whole small level to copy from.
///
/// **Counters** hold all that the player has reached ("puzzle1", "ipuzzle3"...). They begin at 0,
/// only grow and are saved by themselves. Tables ask for them by tests: `"puzzle2"_at >= 1`.
///
/// **Views** are the places to be. Their labels say what they are:
///
///     main1, main2 ...   rooms; main1 is where a level begins and where hints lead back to
///     zoom1, zoom2 ...   close-ups, drawn in zm<n>_mc.svg
///     iner1, iner2 ...   windows on items of the bag, drawn in zmInv_<n>.svg
///     zoom41             the large puzzle, drawn in puz41_mc.svg
///     zoom45             the goal, told over the room
///     zoom50 ... zoom54  stories
///     zoom55, cong       the celebration, and the result
///
/// **States.** What changes in a view is its state clip, with a label for each state and animation
/// between them. Entering a view runs through the states that are done to the first that isn't.
/// It offers something to do, which raises a counter and plays the clip on into the next state:
///
///     {"zoom4", "zm4_mc", "mc4",                                   // a chest with a key in it
///      {{"a1", "puzzle4"_at >= 1, {Open{"puzzle4", "boxopen"}}},   // shut: a tap opens it
///       {"a2", {}, {Take{"obj4", Key, "puzzle4", 2}}}}}            // open: the key can be taken
///
/// After each take, and each drop that `stays`, the state is looked at again: done, the view moves on.
///
/// **Clips** are named as in the drawing, looked for in the state clip and then in the whole view;
/// "mc5.obj5" is obj5 in mc5. A tap on a clip named like a room or a close-up leads there: all that
/// a room needs is a clip "zoom4" over the chest.
///
/// **Rooms** look as far as the player has come: by `Look`s, and by `Film`s, which play once before
/// his eyes. What can be done in the room itself are its `Chance`s.
///
/// **Clues** are drawn from the constant that the lock checks: `Clue{"egg", eggs}`.
///
/// **Items** look in the bag as they do in their window, by the design's `itemLooks`. Those that have
/// served leave it by themselves as soon as their `UsedUp` row holds, and the goal tells itself once it
/// is reached. Nobody has to think of either.
///
/// **Puzzles** of the usual kinds are there: wheel_lock.h, keypad.h, button_code.h, face_board.h,
/// piece_board.h and line_board.h.
///
/// **Art and texts.** Besides its views a level draws `Title_mc` and `items`, with a frame for each
/// item. Texts are keys of its texts.json; "item<n>", "message<n>", "objective" and "objectiveDone"
/// are found by these names. Its music is sounds/soundBg.ogg.

/// Something that the level does by its own code.
using Action = std::function<void(Level&)>;
inline void nothing(Level&) {}

/// One table out of several: `joined({closeUps(), windows()})`.
template <typename Row>
std::vector<Row> joined(std::initializer_list<std::vector<Row>> parts) {
    std::vector<Row> all;
    for (const auto& part : parts) all.insert(all.end(), part.begin(), part.end());
    return all;
}

// ---- what a state of a view offers -----------------------------------------------------------

/// A tap anywhere on the state clip raises `key` by one and lets the clip play on.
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

/// A press on a clip raises `key`, if there is one, to `value` and leads to another state or view.
struct Press {
    std::string clip;
    std::string key = "";
    int value = 0;
    std::string sound = "clicknew1";
    std::string show = "";    // label of the state clip; it plays on when empty
    bool onClick = false;     // acts when the finger leaves, not when it comes
    double delay = 0;         // milliseconds that the player waits first
    std::string leadsTo = ""; // a view instead of a state
};

/// Opens without a tap as soon as `ready`: raises `key` by one and lets the state clip play on.
struct Unfold {
    std::string key;
    Test ready;
    std::string sound = "";
    double delay = 0; // milliseconds that the player waits first
};

/// Leads on to another view by itself.
struct Lead {
    std::string view;
    double delay = 0; // milliseconds that the player waits first
    Test when = {};
};

/// Lies over what can't be used yet and tells what is missing, at once and at every press, until
/// `ready`.
struct Cover {
    std::string clip;
    Test ready;
    int message;
};

/// Tells what is missing, on arrival and again at every tap; nothing is covered.
struct Say {
    int message;
    Test when = {};
    std::string clip = "";  // where it is told again; the whole view when empty
    bool onArrival = true;
    int milliseconds = 2000;
};

/// Gives an answer away: `parts`1, `parts`2, ... show it piece by piece. A list of numbers sets their
/// frames, a word writes a sign into each.
class Answer {
public:
    template <typename Numbers>
        requires std::is_convertible_v<typename Numbers::value_type, int> &&
                 (!std::is_convertible_v<Numbers, std::string_view>)
    Answer(const Numbers& numbers) : frames_(numbers.begin(), numbers.end()) {}
    template <typename Word>
        requires std::is_convertible_v<Word, std::string_view>
    Answer(const Word& signs) : signs_(std::string_view(signs)) {}

    const std::vector<int>& frames() const { return frames_; }
    const std::string& signs() const { return signs_; }

private:
    std::vector<int> frames_;
    std::string signs_;
};
struct Clue {
    std::string parts;
    Answer answer;
};

/// What the view looks like once something has happened. All that hold apply, in order.
struct Look {
    Test when;
    std::vector<std::pair<std::string, std::string>> show = {}; // clip -> label or frame number
    std::vector<std::string> hide = {};                         // objects and spots
};

/// Being seen is progress: it raises `key` to `value`, even where the state is done.
struct Seen {
    std::string key;
    int value;
};

/// Something that happens by itself, such as filling a clue's picture. With a delay (milliseconds),
/// the player waits for it, and it does not happen once the state has been left.
struct Do {
    Action happen;
    double delay = 0;
};

/// A puzzle of the level's own. It is made when its state is reached and ends with the view. To be
/// solved, it raises a counter and calls `Views::moveOn`.
class Puzzle {
public:
    virtual ~Puzzle() = default;
    /// It stands right, and at most its button has yet to be pressed: then hints light that.
    virtual bool right() const { return false; }
};

/// Starts a puzzle: `puzzle<DialLock>()` for a class that needs nothing but its level, or one of the
/// usual kinds with its parameters, such as `keypad({...})`.
struct Run {
    std::function<std::unique_ptr<Puzzle>(Level&)> start; // may return none
};
template <typename Kind>
Run puzzle() {
    return {[](Level& level) { return std::make_unique<Kind>(level); }};
}

using Offer =
    std::variant<Open, Take, Press, Unfold, Lead, Cover, Say, Clue, Look, Seen, Do, Run>;

// ---- views -----------------------------------------------------------------------------------

struct State {
    std::string label;         // of the view's state clip; empty in a view without states
    Test done;                 // then the next state is shown at once; never when left out
    std::vector<Offer> offers; // none when the state waits for an item of the bag
    std::string next = "";     // the state after this one; the next row when empty
    /// The end of the level plays from here to the next state. A game that is left meanwhile plays it
    /// again.
    bool finale = false;
};

/// A label that is a state of its own does not count here: use the frame before it.
struct FrameSound {
    std::string at; // label or frame number
    std::string sound;
};

/// A close-up or a window.
struct View {
    std::string label;     // "zoom2", "iner1", ...
    std::string art;       // asset class
    std::string stateClip; // "" for a view that always looks the same
    std::vector<State> states;
    std::vector<FrameSound> sounds = {}; // heard while the state clip plays
    std::string back = "main1";          // the room that a close-up belongs to
};

/// Something in the room moves before the player's eyes, once: it plays from where it stands to `to`
/// and stands there from then on. Left half-way, it plays again. What it leads to comes at every later
/// visit, too.
struct Film {
    std::string clip;
    Test when;
    std::string key; // raised to `value` when it has been seen
    int value = 1;
    std::string sound = "";
    double delay = 0;         // milliseconds before it begins
    std::string to = "a2";    // label
    std::string leadsTo = ""; // view shown afterwards
    double pause = 200;       // milliseconds before that
};

/// What can be done in the room itself while `when` holds.
struct Chance {
    Test when;
    std::vector<Offer> offers;
};

struct Room {
    std::string label; // "main1"
    std::string art;
    std::vector<Look> looks;
    std::vector<Film> films = {};
    std::vector<Chance> chances = {};
    Action drawn = nothing;   // draws what the tables can't
    Action entered = nothing; // after all of these
};

/// A view that the level shows by its own code, such as a film in the holder "story".
struct OwnView {
    std::string label;
    Action show;
};

// ---- the bag ---------------------------------------------------------------------------------

/// Items that open in a window when they are pressed; all others are used on something.
struct Inspect {
    int item;
    std::string view;
};

/// Where the player can drag an item. The first row that holds counts. He may let go anywhere over the
/// target; the hint's hand leads to its clip "aim", or to its middle.
struct Drop {
    std::string view;
    std::string state; // of the view's state clip, "" for any
    int item;
    Test when;
    std::string target; // the clip to use it on
    std::string key;    // raised to `value`
    int value;
    std::string sound = "";
    int soundDelay = 0;     // milliseconds
    std::string show = "";  // label of the state clip; it plays on when empty
    bool keepsItem = false; // it will be needed again
    int message = 0;        // a row that only says why not: nothing is used up or reached
    bool stays = false;     // more is wanted here: the clip moves on only if the state is done now
    std::string aim = "aim"; // another name where the target has several such places
};

/// Said whenever the player takes this item in hand. One that opens in a window is only taken in
/// hand while a window is open already.
struct Remark {
    int item;
    int message;
    Test when = {};
};

/// Items that leave the bag by themselves once they have served, such as a box that has been emptied.
struct UsedUp {
    Test when;
    int item;
};

// ---- hints -----------------------------------------------------------------------------------

/// A close-up's button in the room. Where no rule fits in the room, hints lead to the first spot
/// that is still shown there.
struct Spot {
    std::string view;      // "zoom3": the close-up, and the button's name
    Test noMoreHints = [](const Level&) { return false; };
};

// What a hint shows. Those with an `id` cost coins; hints of one id are paid once, for all times.
// A spot has a price of its own, too, which the player saves by going there himself.
struct PointAt { std::string clip; };            // a light on something in the view
struct GlowBack {};                              // a light on the way out
struct UseItem { int item; int id; };            // the item in the bag, and the way to its target
struct GoTo { int spot; int id = 0; };           // back to the room, where spot 1, 2, ... is lit
struct Tell { std::string text; int id; };       // a text
struct Later { std::string flag; };              // the `LaterHint`, once the window is closed
using Hint = std::variant<PointAt, GlowBack, UseItem, GoTo, Tell, Later>;

/// What the hint button shows. The first row counts that holds and has something to show: an item
/// that isn't in the bag is passed over, and so is a spot that the room no longer has. Without any,
/// the way out of the view is lit.
struct HintRule {
    std::string view;
    std::string state; // "" for any
    Test when;
    Hint hint;
};

/// One way to go, such as "first the key, then the box": the first step not done yet is hinted at.
struct HintStep {
    Test when; // it is still to be done
    Hint hint;
};
/// The same way for several views: `hintsIn("zoom4", "a2", toTheBook)`.
inline std::vector<HintRule> hintsIn(const std::string& view, const std::string& state,
                                     const std::vector<HintStep>& steps) {
    std::vector<HintRule> rules;
    for (const HintStep& step : steps) rules.push_back({view, state, step.when, step.hint});
    return rules;
}

/// The hint at an item that opens in a window of its own, asked for while another window is open.
struct LaterHint {
    std::string flag;
    int item;
    int id;
    Test when = {};
    bool saved = false; // the flag survives leaving the level
};

// ---- beginning, goal and end -----------------------------------------------------------------

/// Where play begins or goes on; the first row that holds counts, else the view that was left.
struct Resume {
    Test when;
    std::string label;
};

/// Pages of text over a picture, read once.
/// With `plays` the picture is a film first: the pages come below its last frame, and without pages
/// it leads on by itself.
/// A clip "place" in the picture is the first room's drawing, and looks as the player leaves it.
struct Story {
    std::string label;
    std::string art;                // asset class; its frames, if it has more, follow the pages
    std::vector<std::string> pages; // text keys
    std::string flag;               // set when read
    std::string next;               // label shown then
    bool resumes = false;           // a game that is left here continues here
    int backFrom = 2;               // highest page on which Back works
    int delay = 0;                  // milliseconds before the next label
    bool skips = true;              // Skip leads past all pages
    bool plays = false;             // a part "skipbtn" of the film ends it
    std::vector<FrameSound> sounds = {};
};

/// What the level is about. A panel tells it at the beginning, when asked, and once it is reached.
struct Objective {
    Test done;
    std::string closedFlag;      // set when the panel is closed after the goal was met
    std::string next = "zoom55"; // label shown then; "" stays
    bool opensInRoom = true;     // on the first visit of the room
    /// Milliseconds after the goal was reached, by whatever take, drop or state, the panel tells it,
    /// as soon as the view waits for the player.
    int opensAfter = 300;
    bool marksDone = true; // `puzzle45` becomes 2
    std::string sound = "Objective_snd";
};

/// Stars and score by play time.
struct Rating {
    int threeStars, twoStars, oneStar; // seconds, each limit included
    int scores[4];                     // by stars, from none
};
inline constexpr Rating schemeA{480, 720, 900, {100, 250, 500, 1000}};
inline constexpr Rating schemeB{600, 1200, 1500, {1000, 2500, 5000, 10000}};
inline constexpr Rating schemeC{480, 720, 900, {1000, 2500, 5000, 10000}};

// ---- paid solutions --------------------------------------------------------------------------

/// The one large puzzle of a level, in a view of its own with a side panel that offers help, a new
/// start and, for coins, the solution. The puzzle calls `PuzzleView::solved` when it is right.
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
    Run puzzle;
};

/// A puzzle in a close-up that can be skipped for coins.
struct PaidSkip {
    int id;
    std::string view, state; // where the puzzle is, and its button
    std::string key;
    int solved;              // its value once the puzzle is behind the player
    Test offered = {};       // once he knows what it is about
    std::string sound = "";
    std::string button = "skip_btn";
};

// ---- the whole -------------------------------------------------------------------------------

/// All of a level. `QUELLMOOR_LEVEL(design())` at the end of its main file makes it one.
struct Design {
    int number;
    int startItem = 0;
    int bagSize = 30;
    int stackItem = 0; // all of this item lie in one slot, which tells how many there are

    std::vector<Room> rooms;
    std::vector<View> views;
    std::vector<OwnView> ownViews;

    std::vector<Inspect> inspect;
    std::vector<Look> itemLooks; // parts of the drawings in `items`, such as a lamp that is lit now
    std::vector<Remark> remarks;
    std::vector<Drop> drops;
    std::vector<UsedUp> usedUp;

    std::vector<Spot> spots; // in the order in which hints lead to them
    std::vector<HintRule> hints;
    std::vector<LaterHint> laterHints;

    std::vector<Resume> resume;
    bool savedLabelFirst = false; // the view that was left is built before a resume row covers it
    std::vector<Story> stories;
    Objective objective;
    std::vector<Test> milestones; // the progress bar grows by `step` percent with each
    double step;
    Test finished = {}; // all is done and the bar full; the objective's test when left out
    Rating rating;

    std::optional<LargePuzzle> largePuzzle;
    std::vector<PaidSkip> skips;

    bool messageSound = false;
    bool skipLevelSound = true;

    // Moments that no table covers
    Action playStarted = nothing; // begun or continued; no view is shown yet
    Action afterTake = nothing;   // an object has landed in the bag
    // ... and for help that goes with the player
    Action acting = nothing;  // something is being taken, opened or used, and input rests
    Action settled = nothing; // a view waits for the player again
};

} // namespace quellmoor::level

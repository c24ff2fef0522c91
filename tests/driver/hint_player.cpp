/*
 * Replays a level by its hints after a script has played it. The constructor hooks into the script
 * twice: as its watcher, which notes moves by the place where they were made, and as the order
 * "follow", which starts play(). That wipes the device and then takes turns between settle() and
 * follow() until the level is finished; the noted moves are used only for locks. The script keeps
 * callbacks that point to this object, so it must not run once the object is gone.
 */
#include "tests/driver/hint_player.h"

#include <stdexcept>

namespace quellmoor {

using stage::Clip;
using stage::Point;

namespace {

constexpr double step = 50;
constexpr int fullPurse = 1000, mostHints = 200;

bool leadsAway(const std::string& clip) {
    return clip == "item" || clip == "downbtn" || clip == "closeBtn" || clip.starts_with("zoom");
}

[[noreturn]] void fail(const std::string& problem) { throw std::runtime_error(problem); }

} // namespace

HintPlayer::HintPlayer(TestMachine& machine, PlayScript& script)
    : machine_(machine), script_(script) {
    script_.watcher = [this](const Words& line) { watch(line); };
    script_.orders["follow"] = [this](const Words& line) { play(std::stoi(line.at(2))); };
}

void HintPlayer::watch(const Words& line) {
    const bool waits = line[0] == "wait" || line[0] == "expect";
    // Without a level there is no place to note anything under, and a wait only matters after a
    // move that was noted.
    if (!level() || (waits && watched_.empty())) return;
    // A new place starts with an empty list. After moves in A, then B, then A again, only those of
    // the second stay in A are left.
    if (!waits && place() != watched_) moves_[watched_ = place()].clear();
    // Forgetting the place makes the next move start a fresh list, even if it happens in the same
    // place.
    if (!waits && line.size() > 1 && leadsAway(line[1])) return watched_.clear();
    moves_[watched_].push_back(line);
}

/// The level once more, on a new device.
void HintPlayer::play(int number) {
    // The replay sends its own taps through the same script; if they were still watched, they
    // would overwrite the moves noted before.
    script_.watcher = [](const Words&) {};
    machine_.wipe();
    machine_.unlock(number);
    machine_.game().shell().state.totalCoins = fullPurse;
    for (const std::string& button :
         {std::string("start_mc"), "levelpanel.a" + std::to_string(number), std::string("btnPlay")})
        script_.run({"tap", button});
    std::map<std::string, int> visits;
    for (int i = 0; i < mostHints; ++i) {
        settle();
        if (finished()) return;
        // The same moment may come up twice; the third time counts as going round in a circle.
        if (++visits[moment()] > 2) fail("hints go round in " + place());
        follow();
    }
    fail("hints lead nowhere");
}

// ---- where he stands

level::Level* HintPlayer::level() const {
    auto& running = machine_.game().shell().level;
    return running ? dynamic_cast<level::Level*>(running.operator->()) : nullptr;
}

std::string HintPlayer::place() const {
    return level()->viewLabel() + " " + level()->views().state();
}

/// All that a hint can change.
std::string HintPlayer::moment() const {
    platform::Value reached = level()->levelState().copy();
    // Moments are compared to see whether a hint had an effect, and a change in these two alone
    // doesn't count as one.
    for (const char* aside : {"timeCount", "arrShownHint"}) reached.erase(aside);
    return place() + std::to_string(level()->views().stateClip().frame()) +
           std::to_string(level()->bag().slotBounds(1).y) + reached.toJson().value_or("");
}

/// Reads on until the view waits for him.
void HintPlayer::settle() {
    for (int i = 0; i < 1200 && !finished(); ++i) {
        const auto finder = machine_.finder();
        std::optional<Point> button;
        for (const char* name : {"nxtbtn", "downbtn1", "Tut_confirm.no"})
            if (!button) button = finder.tapPlace(finder.find(name));
        if (button)
            tap(*button);
        else if (level()->views().inPlay() && level()->gameMc().takesInput())
            return;
        machine_.wait(step);
    }
}

// ---- what he does

void HintPlayer::tap(Point at) {
    // Waiting first keeps two taps in a row on one spot from counting as a double tap.
    machine_.wait(stage::Stage::doubleTapTime);
    machine_.stage().pointerDown(at);
    machine_.wait(step);
    machine_.stage().pointerUp(at);
    machine_.wait(step);
}

void HintPlayer::follow() {
    script_.run({"tap", "Bg_hint"});
    machine_.wait(250); // the way back to the room takes a moment
    // Here the lights are not followed; the moves that the script made in this place are repeated
    // instead.
    if (!level()->holder("Hmc").added().empty()) return openLock();
    const std::vector<Clip> lights = level()->holder("hintGlows").added();
    const std::string here = place(), before = moment();
    if (lights.empty()) fail("the hint button is silent in " + here);
    const Point light = lights[0].position();
    if (lights.size() == 1) {
        tap(light);
    } else { // a hand leads from the item to where it belongs
        machine_.wait(900);
        const Point end = lights[1].position();
        machine_.stage().pointerDown(light);
        machine_.stage().pointerMove(end);
        machine_.wait(step);
        machine_.stage().pointerUp(end);
    }
    settle();
    if (moment() == before) fail("nothing happens where the hint points in " + here);
}

void HintPlayer::openLock() {
    const std::string here = place();
    // The place is checked before each move, because the view may change before the list is
    // through and the remaining moves belong to the old place.
    for (const Words& move : moves_[here])
        if (place() == here) script_.run(move);
    for (int i = 0; i < 100 && place() == here; ++i) machine_.wait(step);
}

} // namespace quellmoor

/*
 * Turns a press on the hint button into one hint and passes the kinds that must be bought through
 * the shell before showing them. BghintFun lets choose pick the hint and give act on it; request
 * hands the shell a callback that records the hint and then shows it. Hints granted since the last
 * step are remembered in granted_, and HID_ carries the last spot into the progress record. A
 * Later hint merely raises a flag, which giveLater turns into an item hint once its condition
 * holds.
 */
#include "level_framework/hints.h"

#include "level_framework/level.h"
#include "level_framework/scene.h"

#include <algorithm>
#include <variant>

namespace quellmoor::level {

using stage::Clip;

namespace {

enum Kind { spotHint = 0, itemHint = 1, goToHint = 2, textHint = 4 };

/// Whether both show the same, whatever they cost.
bool same(const Hint& a, const Hint& b) {
    // std::get throws when the variant holds another kind, so the kinds must agree before the
    // lines below.
    if (a.index() != b.index()) return false;
    if (const auto* item = std::get_if<UseItem>(&b)) return std::get<UseItem>(a).item == item->item;
    if (const auto* go = std::get_if<GoTo>(&b)) return std::get<GoTo>(a).spot == go->spot;
    if (const auto* tell = std::get_if<Tell>(&b)) return std::get<Tell>(a).text == tell->text;
    // Other kinds count as equal by kind alone. Items, spots and texts are what request() is
    // called with, so a bought hint is compared by its content above.
    return true;
}

} // namespace

Hints::Hints(Level& level) : level_(level), glows_(level) {}

void Hints::build() {
    glows_.build();
    granted_.clear();
    text_ = level_.host().getClass("Hint_mc");
    text_.onPress([this](const auto&) {
        level_.playsound("clicknew1");
        text_.remove();
    });
}

void Hints::BghintFun() {
    // While the hand travels a press does nothing, not even a sound, so the running hint is not
    // cut short.
    if (glows_.handMoving()) return;
    level_.playsound("hintsnd");
    glows_.clear();
    if (const auto hint = choose()) give(*hint);
}

// ---- choosing

std::optional<Hint> Hints::choose() const {
    // Rules are tried in the order of the design, and one with an empty state fits every state of
    // its view. A rule that fits but cannot be shown is passed over, so a later one may still
    // answer.
    const std::string view = level_.viewLabel(), state = level_.views().state();
    for (const HintRule& rule : level_.design().hints)
        if (rule.view == view && (rule.state.empty() || rule.state == state) &&
            rule.when.holds(level_) && canShow(rule.hint))
            return rule.hint;
    if (view == home) return chooseSpot();
    if (level_.views().inPlay()) return GlowBack{}; // nothing is left to do here
    return std::nullopt;
}

/// An item hint must have an item to show, a spot hint a spot.
bool Hints::canShow(const Hint& hint) const {
    if (const auto* item = std::get_if<UseItem>(&hint)) return level_.bag().has(item->item);
    if (const auto* go = std::get_if<GoTo>(&hint))
        return level_.views().spotOpen(level_.design().spots[go->spot - 1].view);
    if (const auto* later = std::get_if<Later>(&hint))
        return level_.bag().has(laterHint(*later).item);
    return true;
}

/// A design that forgot the row gets one without an item, which is never shown.
const LaterHint& Hints::laterHint(const Later& later) const {
    static const LaterHint none{};
    const auto& all = level_.design().laterHints;
    const auto found = std::ranges::find(all, later.flag, &LaterHint::flag);
    return found == all.end() ? none : *found;
}

// Takes the first open spot whose noMoreHints condition does not hold yet. Spot numbers start at
// 1, so index 0 becomes GoTo spot 1. With no such spot the way back is lit.
Hint Hints::chooseSpot() const {
    const auto& spots = level_.design().spots;
    for (std::size_t i = 0; i < spots.size(); ++i)
        if (level_.views().spotOpen(spots[i].view) && !spots[i].noMoreHints.holds(level_))
            return GoTo{int(i) + 1};
    return GlowBack{};
}

// ---- buying

void Hints::request(const Hint& hint, int id, int kind, std::function<void()> show,
                    shell::StillWanted wanted) {
    shell::LevelHost& host = level_.host();
    // The level may be gone when the answer comes.
    const std::weak_ptr<const void> level = level_.scope().life();
    // The level is tested first because wanted() reaches into it; && stops before that call when
    // the level is gone.
    const auto stillWanted = [level, wanted = std::move(wanted)] {
        return !level.expired() && wanted();
    };
    // Runs when the shell answers. HID_ is read only then, so a spot visited in the meantime is
    // the one written down. The list is copied, extended and set again, and a record that holds no
    // list yet starts an empty one. Repeats are added too.
    const auto result = [this, hint, level, show = std::move(show)](bool granted) {
        if (!granted || level.expired()) return;
        granted_.push_back(hint);
        auto shown = level_.progress().value("arrShownHint").copy();
        if (!shown.isList()) shown = platform::Value::list();
        shown.push(HID_);
        level_.progress().set("arrShownHint", shown);
        level_.updateCoins();
        show();
    };
    // A hint granted since the last step, or one the shell already knows as bought, goes to
    // reduceHint; any other goes to deductHintPuzzleCoins, which alone is given stillWanted.
    const bool again =
        std::ranges::any_of(granted_, [&](const Hint& each) { return same(each, hint); });
    if (again || host.hintBought(level_.hintKey(id), kind))
        host.reduceHint(result, host.walkNO(), id, kind);
    else
        host.deductHintPuzzleCoins(result, host.walkNO(), id, kind, stillWanted);
}

void Hints::give(const Hint& hint) {
    // Chooses afresh whenever it is asked: a GoTo for spot 2 is no longer wanted once choose()
    // names spot 3.
    const auto wanted = [this, hint] {
        const auto now = choose();
        return now && same(*now, hint);
    };
    if (const auto* point = std::get_if<PointAt>(&hint)) {
        // Shown at once without request(), so neither this kind nor GlowBack enters granted_ or
        // the list of shown hints.
        glows_.pointAt(level_.views().part(point->clip));
    } else if (std::holds_alternative<GlowBack>(hint)) {
        glows_.back();
    } else if (const auto* item = std::get_if<UseItem>(&hint)) {
        request(hint, item->id, itemHint, [this, item = item->item] { glows_.item(item); }, wanted);
    } else if (const auto* go = std::get_if<GoTo>(&hint)) {
        // Tells where the player stood at the press, not when the answer comes. Without an id the
        // spot number serves: spot 3 with id 0 is requested as id 3 of kind 0, with id 12 as id 12
        // of kind 2.
        const bool inRoom = level_.viewLabel() == home;
        HID_ = go->spot;
        request(
            hint, go->id ? go->id : go->spot, go->id ? goToHint : spotHint,
            [this, inRoom, spot = go->spot] { inRoom ? glows_.spot(spot) : goTo(spot); }, wanted);
    } else if (const auto* words = std::get_if<Tell>(&hint)) {
        // The panel already shows this very text, so it is not requested a second time.
        if (text_.onStage() && told_.text == words->text) return;
        request(hint, words->id, textHint, [this, text = words->text] { tell(text); }, wanted);
    } else if (const auto* later = std::get_if<Later>(&hint)) {
        // The flag marks the item hint as waiting for giveLater(); until then only the way back is
        // lit.
        if (laterHint(*later).saved)
            level_.progress().set(later->flag, 1);
        else
            level_.progress().setUnsaved(later->flag, 1);
        glows_.back();
    }
}

void Hints::goTo(int spot) {
    level_.enablefalse(); // nothing else may begin before the player stands in the room
    level_.scope().after(100, [this, spot] {
        level_.enabletrue();
        // Play may have stopped during the wait. Input is given back before this test, so that
        // returning here does not leave the scene without it.
        if (!level_.views().inPlay()) return;
        level_.messages().hide();
        level_.show(home);
        glows_.spot(spot);
    });
}

/// Only a moment later: the view behind the window has yet to reach its present state, on which the
/// way of the hand depends.
void Hints::windowClosed() {
    level_.scope().after(0, [this] { giveLater(); });
}

/// Of several items that have waited only the last would stay lit, so only that one is paid for.
void Hints::giveLater() {
    Progress& progress = level_.progress();
    const LaterHint* due = nullptr;
    for (const LaterHint& later : level_.design().laterHints) {
        if (!progress.flag(later.flag) || !later.when.holds(level_)) continue;
        // The flag comes down as soon as the condition holds, even when the item has left the bag,
        // so the hint does not come up again.
        progress.forget(later.flag);
        if (later.saved) progress.set(later.flag, 0);
        if (level_.bag().has(later.item)) due = &later;
    }
    if (!due) return;
    const int item = due->item;
    // No press led here, so choose() is not asked again; it is enough that play goes on and the
    // item is still in the bag.
    request(UseItem{item, due->id}, due->id, itemHint, [this, item] { glows_.item(item); },
            [this, item] { return level_.views().inPlay() && level_.bag().has(item); });
}

void Hints::stepTaken() {
    // Level calls this on each step of the progress. A repeated hint then depends on hintBought()
    // alone.
    granted_.clear();
    if (textServed()) text_.remove();
}

bool Hints::textServed() const {
    const Design& design = level_.design();
    // This view is judged by the number stored for the large puzzle, not by the done condition of
    // a state.
    if (told_.view == "zoom41")
        return level_.progress().number(design.largePuzzle->key) >= design.largePuzzle->solved;
    // Looks up the state in which the text was asked for, not the present one. A state without a
    // done condition, or one not listed, leaves the text up until the player closes it.
    for (const View& view : design.views)
        for (const State& state : view.states)
            if (view.label == told_.view && state.label == told_.state)
                return state.done && state.done.holds(level_);
    return false;
}

void Hints::tell(const std::string& text) {
    // Kept for give(), which compares the key, and for textServed(), which needs the view and
    // state of this moment after the player has moved on.
    told_ = {text, level_.viewLabel(), level_.views().state()};
    text_["txt"].setText(level_.assets().text(text));
    level_.holder("Hmc").show(text_);
}

} // namespace quellmoor::level

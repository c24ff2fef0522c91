/*
 * Shows the level's goal in a panel and, when the goal is met, leads on from it. The panel opens
 * from the button, on entering the room or by goalReached, and all three end in open. The progress
 * number "puzzle45" remembers what the player has been shown: below 1 nothing yet, 1 the goal, and
 * 2 its completion if the design marks that.
 */
#include "level_framework/objective_panel.h"

#include "level_framework/level.h"

#include <algorithm>

namespace quellmoor::level {

using stage::Clip;

ObjectivePanel::ObjectivePanel(Level& level) : level_(level) {}

void ObjectivePanel::levelobjfun() {
    if (!level_.views().inPlay()) return;
    level_.hints().GlowVisFalseFun();
    level_.playsound("clicknew1");
    // Raised before open reads it, so the panel's button stands on frame 2 here, but on frame 1
    // when the room opens the panel for the first time.
    level_.progress().raise("puzzle45", 1);
    open();
}

void ObjectivePanel::roomEntered() {
    if (level_.progress().number("puzzle45") < 1 && level_.design().objective.opensInRoom) open();
}

void ObjectivePanel::goalReached() {
    // Where something still moves by itself, its end brings the next chance.
    if (!level_.endIsDue() || isOpen() || !level_.gameMc().takesInput()) return;
    // Input stays off during the wait, so the player can't start something else meanwhile. With
    // opensAfter at 500 and 1200 milliseconds of reading left, the panel comes after 1200.
    level_.enablefalse();
    // What is being said is read first.
    const double wait = std::max<double>(level_.design().objective.opensAfter,
                                         level_.messages().timeLeft());
    level_.views().later(wait, [this] {
        level_.messages().hide();
        level_.enabletrue();
        // The view may have changed during the wait; input has been given back by then, even if no
        // panel opens.
        if (!level_.views().inPlay()) return;
        level_.playsound(level_.design().objective.sound);
        open();
    });
}

void ObjectivePanel::open() {
    const Objective& objective = level_.design().objective;
    Progress& progress = level_.progress();
    // again must be read before the raise at the end of this method, or a first showing would look
    // like a repeated one.
    const bool done = objective.done.holds(level_), again = progress.number("puzzle45") >= 1;
    const Clip backdrop = level_.holder("ObjectBg"), holder = level_.holder("Obmc");
    if (!holder) return; // the end has no panel any more
    level_.enablefalse(); // whatever the player holds goes back to the bag
    backdrop.show(level_.host().getClass("ObjBg_mc"));
    panel_ = level_.host().getClass("Objective_mc");
    holder.show(panel_);
    level_.enabletrue();
    panel_["objective"].setText(level_.assets().text(done ? "objectiveDone" : "objective"));
    panel_.find("obj1e").gotoAndStop(done ? 2 : 1);
    panel_["downbtn1"].gotoAndStop(again ? 2 : 1);
    panel_["downbtn1"].onPress([this](const auto&) { close(); });
    progress.set("labelname", level_.views().currentlabel());
    progress.set("saved", "saved");
    progress.raise("puzzle45", done && objective.marksDone ? 2 : 1);
}

void ObjectivePanel::close() {
    const Objective& objective = level_.design().objective;
    level_.playsound("clicknew1");
    level_.hints().GlowVisFalseFun();
    level_.holder("ObjectBg").empty();
    level_.holder("Obmc").empty();
    // Before the end is due, closing just clears the panel away. Otherwise the flag is set before
    // the next view is shown, so that view already finds it.
    if (!level_.endIsDue()) return;
    level_.progress().set(objective.closedFlag, true);
    if (!objective.next.empty()) level_.show(objective.next);
}

} // namespace quellmoor::level

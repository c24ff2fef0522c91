/*
 * Lets the player pick an object out of a view and carries its picture to the bag. A click hides
 * the object and starts a chain of tweens and timers on the level's scope: straight to the slot
 * for an item that stacks, or by way of the naming panel for a new one. Both ways end in landed,
 * which records the taking. Scene input stays off in between, as the one flying_ picture serves
 * one taking at a time. build must come first, since the panel is made there.
 */
#include "level_framework/object_taking.h"

#include "level_framework/level.h"

namespace quellmoor::level {

using stage::Clip;

namespace {
constexpr stage::Point showPlace{570, 360};
constexpr double growTime = 800, panelTime = 1500, flyTime = 300, stackTime = 500;
} // namespace

ObjectTaking::ObjectTaking(Level& level) : level_(level) {}

void ObjectTaking::build() { panel_ = level_.host().getClass("ObjPanel_Mc"); }

void ObjectTaking::object_takenfun(const Take& take) {
    const Clip object = level_.views().part(take.clip);
    // With taken at 1, a number of 0 arms the object and 1 hides it. The number is raised in
    // landed, so an object still in flight counts as not taken.
    if (level_.progress().number(take.key) >= take.taken) return object.setVisible(false);
    object.setButton(true);
    object.on(stage::Pointer::Click, "take", [this, take, object](const auto&) {
        if (!take.silent) level_.playsound("collect");
        object.setVisible(false);
        object.off(stage::Pointer::Click, "take");
        level_.hints().GlowVisFalseFun();
        level_.design().acting(level_);
        clickFunction(take);
    });
}

void ObjectTaking::clickFunction(const Take& take) {
    level_.enablefalse();
    flying_ = level_.bag().picture(take.item);
    flying_.setPosition(showPlace);
    level_.holder("hand").add(flying_);
    if (level_.bag().stacks(take.item)) return stack(take);
    level_.bag().Goreverse();
    level_.scope().tween(flying_, {.scaleX = 4, .scaleY = 4}, growTime,
                         [this, take] { showPanel(take); });
}

/// The player knows what it is: it joins the others at once.
void ObjectTaking::stack(const Take& take) {
    Bag& bag = level_.bag();
    // The slot's place is read once and fixes where the flight ends, so the bag scrolls first.
    bag.scrollHome();
    const stage::Point slot = bag.slotBounds(bag.slotOf(take.item)).centre();
    level_.scope().tween(flying_, {.x = slot.x, .y = slot.y}, stackTime,
                         [this, take] { landed(take); });
}

void ObjectTaking::showPanel(const Take& take) {
    // The large picture is hidden, not discarded, because fly shows it again at this size and
    // shrinks it on the way.
    flying_.setVisible(false);
    const Clip picture = panel_["Invbox"];
    picture.show(level_.bag().picture(take.item));
    panel_["Txt"].setText(level_.itemName(take.item));
    level_.holder("Obmc1").show(panel_);
    level_.scope().after(panelTime, [this, take] { fly(take); });
}

void ObjectTaking::fly(const Take& take) {
    panel_.remove();
    flying_.setVisible(true);
    level_.playsound("objmove");
    const stage::Point slot = level_.bag().slotBounds(1).centre();
    level_.scope().tween(flying_, {.x = slot.x, .y = slot.y, .scaleX = 1, .scaleY = 1}, flyTime,
                         [this, take] { landed(take); });
}

void ObjectTaking::landed(const Take& take) {
    flying_.discard();
    // Progress is raised before the bag, the design's afterTake and the view are called, so that
    // they find the new number.
    level_.progress().raise(take.key, take.taken);
    level_.progress().set("saved", "saved");
    level_.bag().land(take.item);
    level_.enabletrue();
    level_.design().afterTake(level_);
    if (!level_.views().lookAgain()) level_.settled();
}

} // namespace quellmoor::level

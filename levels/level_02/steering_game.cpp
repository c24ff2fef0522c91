/*
 * Flies a light to the right at a steady pace while two buttons shift it up and down. Each frame
 * of a run and each tap moves the light and then calls checky(), which leads to crash(), to win()
 * or to nothing. A crash goes back through nninit1() to the waiting start button, and a win raises
 * puzzle4 and moves the view on.
 */
#include "levels/level_02/steering_game.h"

#include "level_framework/level.h"

#include <algorithm>

namespace quellmoor::level_02 {

using stage::Clip;

namespace {
constexpr double speed = 2;  // per frame
constexpr double shift = 12; // per tap
constexpr double flareTime = 600;
const stage::Glow touched{.colour = "#ff5a3c", .blur = 14};
} // namespace

SteeringGame::SteeringGame(level::Level& level)
    : level_(level), run_(level.stage()), flare_(level.stage()) {
    const auto& views = level_.views();
    runner_ = views.part("r");
    startButton_ = views.part("startgame");
    crash_ = views.part("crash");
    goal_ = views.part("movei.righthit");
    for (const char* wall : {"uphit", "downhit", "hitt1", "hitt2", "hitt3", "hitt4", "hitt5",
                             "hitt6", "hitt7", "hitt8"})
        walls_.push_back(views.part(std::string("movei.") + wall));
    // Read before nninit1(), which puts the light back here.
    home_ = runner_.position();
    startButton_.onClick([this](const auto&) { start(); });
    views.part("q1").onClick([this](const auto&) { steer(-shift); });
    views.part("q2").onClick([this](const auto&) { steer(shift); });
    nninit1();
}

/// The wall flares up where it was touched, while the light is at its start again.
void SteeringGame::crash(const Clip& wall) {
    // The light's position is needed for the crash picture, so nninit1() comes last.
    level_.playsound("boxhit");
    crash_.setPosition(runner_.position());
    crash_.gotoAndPlay(2);
    // Ends the timer of an earlier touch. Otherwise a second touch within 600 ms would lose its
    // glow too soon. The timer has a scope of its own because nninit1() ends run_.
    flare_.end();
    for (const Clip& each : walls_) each.clearGlow();
    wall.setGlow(touched);
    flare_.after(flareTime, [wall] { wall.clearGlow(); });
    nninit1();
}

/// Also what a touch leads back to.
void SteeringGame::nninit1() {
    run_.end();
    runner_.setPosition(home_);
    startButton_.setVisible(true);
}

void SteeringGame::start() {
    level_.hints().GlowVisFalseFun();
    startButton_.setVisible(false);
    run_.eachFrame([this] {
        runner_.setPosition(runner_.position() + stage::Point{speed, 0});
        checky();
    });
}

void SteeringGame::steer(double distance) {
    runner_.setPosition(runner_.position() + stage::Point{0, distance});
    // A tap shifts the light by 12 at once, so it is checked here without waiting for the next
    // frame.
    checky();
}

void SteeringGame::checky() {
    // Walls are asked before the goal: a light that overlaps both has crashed.
    const auto wall = std::ranges::find_if(
        walls_, [this](const Clip& each) { return runner_.overlaps(each); });
    if (wall != walls_.end())
        crash(*wall);
    else if (runner_.overlaps(goal_))
        win();
}

void SteeringGame::win() {
    run_.end();
    level_.progress().raise("puzzle4", 6);
    level_.views().moveOn("a8");
}

} // namespace quellmoor::level_02

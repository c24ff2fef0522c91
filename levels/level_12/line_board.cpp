#include "levels/level_12/line_board.h"

#include "level_framework/level.h"
#include "levels/level_12/codes.h"

namespace quellmoor::level_12 {

using stage::Clip;

namespace {
constexpr int pegs = 16;
constexpr double lookTime = 200; // the player sees the last stroke before it is judged
constexpr double doneTime = 100;
} // namespace

LineBoard::LineBoard(level::Level& level) : level_(level), time_(level.stage()) {
    for (int i = 1; i <= pegs; ++i) {
        const Clip peg = part("q" + std::to_string(i));
        peg.setButton(true);
        peg.onClick([this, i](const auto&) { q_fun(i); });
    }
    const Clip reset = part("reset_btn");
    reset.setButton(true);
    reset.onClick([this](const auto&) {
        level_.playsound("numcick");
        if (!solved_) puz_z31fun();
    });
    show();
}

Clip LineBoard::part(const std::string& name) const { return level_.views().part("puz." + name); }

/// Wipes the board.
void LineBoard::puz_z31fun() {
    drawing_.clear();
    show();
}

void LineBoard::q_fun(int peg) {
    if (solved_) return;
    level_.playsound("numcick");
    if (drawing_.tap(peg)) time_.after(lookTime, [this] { final_check(); });
    show();
}

/// Quick taps may have drawn more by now, and several checks may be on their way.
void LineBoard::final_check() {
    if (solved_) return;
    if (drawing_.strokes() > LineDrawing::longest) return puz_z31fun();
    if (!drawing_.shows(doorLine) || level_.progress().number("puzzle6") < 4) return;
    solved_ = true;
    // Saved at once: a player who leaves before the board lights up finds the door opening.
    level_.progress().raise("puzzle7", 2);
    time_.after(doneTime, [this] { level_.views().moveOn("a3"); });
}

void LineBoard::show() {
    for (int i = 1; i <= pegs; ++i)
        part("q" + std::to_string(i)).gotoAndStop(drawing_.pegLit(i) ? 2 : 1);
    for (int i = 1; i <= int(wires.size()); ++i)
        part("l" + std::to_string(i)).gotoAndStop(drawing_.wireLit(i) ? 2 : 1);
    // The counter's first frame stands for none and for one stroke; a lamp tells them apart.
    part("progbar.first").setVisible(drawing_.strokes() > 0);
    part("progbar").gotoAndStop(std::clamp(drawing_.strokes(), 1, LineDrawing::longest));
}

} // namespace quellmoor::level_12

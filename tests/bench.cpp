// How fast the game is on one core with the software renderer at 1280x768. ./bench runs it.

#include "game/places.h"
#include "stage/offscreen.h"
#include "tests/driver/test_machine.h"

#include <benchmark/benchmark.h>
#include <fstream>
#include <sstream>

namespace quellmoor {
namespace {

// Empties the folder at both ends, so a run starts from nothing even when an earlier one was cut
// off. It has to be declared before the machine that uses the folder: locals die in reverse order,
// so the machine is gone before its files are.
struct Scratch {
    std::filesystem::path folder = std::filesystem::temp_directory_path() / "quellmoor-bench";
    Scratch() { std::filesystem::remove_all(folder); }
    ~Scratch() { std::filesystem::remove_all(folder); }
};

// Linux gives VmRSS in kB, so 204800 become 200. Where the file can't be read the loop never runs
// and the answer is 0.
double residentMegabytes() {
    std::ifstream status("/proc/self/status");
    for (std::string line; std::getline(status, line);)
        if (line.starts_with("VmRSS:")) return std::stod(line.substr(6)) / 1024;
    return 0;
}

// Gives up after 2000 waits of 50 ms, that is 100 seconds of game time, and returns without a
// word; the caller can't tell from this call whether the screen came.
void untilScreen(TestMachine& machine, shell::State state) {
    for (int i = 0; i < 2000 && !machine.game().shell().states.at(state); ++i) machine.wait(50);
}

// A clip may not be ready for a tap yet, so this looks up to 200 times, 50 ms of game time apart.
// After those ten seconds it throws, which ends the benchmark instead of measuring the wrong
// screen.
void tap(TestMachine& machine, const char* name) {
    for (int i = 0; i < 200; ++i) {
        if (const auto place = machine.finder().tapPlace(machine.finder().find(name))) {
            machine.stage().pointerDown(*place);
            machine.stage().pointerUp(*place);
            return;
        }
        machine.wait(50);
    }
    throw std::runtime_error(std::string("can't tap ") + name);
}

/// A player on the level map with every level open.
void toMap(TestMachine& machine) {
    machine.unlock(20);
    untilScreen(machine, shell::State::Title);
    tap(machine, "start_mc");
    untilScreen(machine, shell::State::gameselection);
}

// Waits up to 20 seconds of game time for the level to exist, then 100 ms more. The callers use
// shell().level right after this.
void enterLevel(TestMachine& machine, int level) {
    tap(machine, ("a" + std::to_string(level)).c_str());
    for (int i = 0; i < 400 && !machine.game().shell().level; ++i) machine.wait(50);
    machine.wait(100);
}

// The timed part is the whole life of a machine: its start, the first picture, and also its end
// and the emptying of the folder, since all these locals die inside the loop.
void StartToFirstPicture(benchmark::State& state) {
    for (auto _ : state) {
        const Scratch scratch;
        TestMachine machine(scratch.folder);
        stage::Offscreen screen;
        machine.wait(1);
        screen.paint(machine.stage());
    }
}

/// Asks for a view and waits for its picture: the first time, or once it has been shown before.
void ShowView(benchmark::State& state) {
    const Scratch scratch;
    TestMachine machine(scratch.folder);
    toMap(machine);
    enterLevel(machine, 9);
    // With 0 a new Offscreen is made before each picture, so nothing painted earlier can be reused
    // from it. With 1 the same screen stays, and the shows before the loop have already painted
    // both views on it.
    const bool seen = state.range(0);
    auto screen = std::make_unique<stage::Offscreen>();
    const auto show = [&](const char* label) {
        machine.game().shell().level->show(label);
        machine.stage().advance(0);
        screen->paint(machine.stage());
    };
    show("game");
    show("main1");
    show("zoom6");
    for (auto _ : state) {
        state.PauseTiming();
        if (!seen) screen = std::make_unique<stage::Offscreen>();
        // Leaves main1 while the clock stands still. Without this, from the second round on the
        // timed call would ask for the view that is already shown.
        show("zoom6");
        if (!seen) screen = std::make_unique<stage::Offscreen>();
        state.ResumeTiming();
        show("main1");
    }
}

/// From the press on Play, a moment after the level's title has come up, to the picture of the room.
void PlayToFirstRoom(benchmark::State& state) {
    for (auto _ : state) {
        state.PauseTiming();
        const Scratch scratch;
        // Lives on the heap so that reset() can end it while the clock is stopped; a plain local
        // would be torn down within the timed part.
        auto machine = std::make_unique<TestMachine>(scratch.folder);
        toMap(*machine);
        enterLevel(*machine, 9);
        stage::Offscreen screen;
        for (int i = 0; i < 60; ++i) { // two seconds of title
            machine->wait(33);
            screen.paintFrame(machine->stage());
        }
        state.ResumeTiming();
        machine->game().shell().level->show("game");
        machine->game().shell().level->show("main1");
        machine->stage().advance(0);
        screen.paintFrame(machine->stage());
        state.PauseTiming();
        machine.reset();
        state.ResumeTiming();
    }
}

void PaintBusyView(benchmark::State& state) {
    const Scratch scratch;
    TestMachine machine(scratch.folder);
    toMap(machine);
    enterLevel(machine, 9);
    machine.game().shell().level->show("game");
    machine.game().shell().level->show("main1");
    tap(machine, "downbtn1"); // of the objective panel
    machine.stage().advance(500);
    stage::Offscreen screen;
    screen.paint(machine.stage());
    for (auto _ : state) screen.paintFrame(machine.stage());
    // Dividing by 1 << 20 turns bytes into MB: 10485760 bytes show as 10.
    state.counters["picture MB"] = double(screen.painter().rasterBytes()) / (1 << 20);
}

/// One second in which the player does nothing. 10 ms are one percent of a core.
void aSecondAlone(benchmark::State& state, TestMachine& machine) {
    stage::Offscreen screen;
    // Sixty frames of 1000/60 ms make one second of game time, but they run as fast as the
    // computer can. What is measured is therefore the work in that second and not its length.
    const auto second = [&] {
        for (int i = 0; i < 60; ++i) {
            machine.wait(1000.0 / 60);
            screen.paintFrame(machine.stage());
        }
    };
    // Five seconds pass unmeasured, so that work done only on arrival doesn't count as idling.
    for (int i = 0; i < 5; ++i) second();
    for (auto _ : state) second();
}

void LanguagesLeftAlone(benchmark::State& state) {
    const Scratch scratch;
    TestMachine machine(scratch.folder);
    machine.wait(3000);
    aSecondAlone(state, machine);
}

void TitleLeftAlone(benchmark::State& state) {
    const Scratch scratch;
    TestMachine machine(scratch.folder);
    machine.unlock(20);
    untilScreen(machine, shell::State::Title);
    aSecondAlone(state, machine);
}

// The arguments are level and room: 9 and 2 enter level 9 and show "main2".
void RoomLeftAlone(benchmark::State& state) {
    const Scratch scratch;
    TestMachine machine(scratch.folder);
    toMap(machine);
    enterLevel(machine, int(state.range(0)));
    machine.game().shell().level->show("game");
    machine.game().shell().level->show("main" + std::to_string(state.range(1)));
    aSecondAlone(state, machine);
}

void EnterAndLeaveALevel(benchmark::State& state) {
    const Scratch scratch;
    TestMachine machine(scratch.folder);
    toMap(machine);
    stage::Offscreen screen;
    const auto visit = [&] {
        enterLevel(machine, 9);
        machine.game().shell().level->show("game");
        machine.game().shell().level->show("main1");
        machine.stage().advance(100);
        screen.paint(machine.stage());
        // Read while the level is still loaded; the growth below is read after leaving it, so the
        // two counters describe different moments.
        const double loaded = residentMegabytes();
        machine.game().GotoLevels();
        machine.wait(200);
        return loaded;
    };
    for (int i = 0; i < 5; ++i) visit(); // until the caches are warm
    // The starting point for "MB grown": with 120 MB here and 123 after the last visit the counter
    // says 3.
    const double before = residentMegabytes();
    double loaded = 0;
    for (auto _ : state) loaded = visit();
    state.counters["MB with a level"] = loaded;
    state.counters["MB grown"] = residentMegabytes() - before;
}

BENCHMARK(StartToFirstPicture)->Unit(benchmark::kMillisecond);
BENCHMARK(ShowView)->Arg(0)->Arg(1)->ArgName("seen")->Unit(benchmark::kMillisecond);
// The number of rounds is fixed because the library otherwise repeats until the timed part adds
// up, however long the untimed way to the level takes.
BENCHMARK(PlayToFirstRoom)->Unit(benchmark::kMillisecond)->Iterations(8);
BENCHMARK(PaintBusyView)->Unit(benchmark::kMillisecond);
BENCHMARK(LanguagesLeftAlone)->Unit(benchmark::kMillisecond);
BENCHMARK(TitleLeftAlone)->Unit(benchmark::kMillisecond);
// ArgsProduct pairs each level with each room, which makes eight runs.
BENCHMARK(RoomLeftAlone)->ArgNames({"level", "room"})->Unit(benchmark::kMillisecond)
    ->ArgsProduct({{1, 2, 9, 12}, {1, 2}});
// A fixed number of rounds makes "MB grown" stand for the same 50 visits in each run.
BENCHMARK(EnterAndLeaveALevel)->Iterations(50)->Unit(benchmark::kMillisecond);

} // namespace
} // namespace quellmoor

BENCHMARK_MAIN();

/*
 * Runs the whole game on a test device and keeps two things from one run to the next: the storage
 * folder and the date. Restarting, wiping and unlocking each end the running game before they
 * touch the folder, then start a new one on what the folder holds.
 */
#include "tests/driver/test_machine.h"

#include "game/places.h"

namespace quellmoor {

TestMachine::Run::Run(TestMachine& machine) {
    settings.storePage = "https://store.example/quellmoor";
    settings.supportMail = "help@quellmoor.example";
    const Places places = findPlaces();
    // The clock reads the machine's date at each call, so a game that is already running notices
    // the days that pass.
    device.emplace(TestDevice<>::Setup{machine.folder_, machine.folder_ / "game-services",
                                       places.assets, places.levels, settings, nullptr,
                                       QUELLMOOR_VERSION, [&machine] { return machine.date_; }});
    game = makeGame(device->device);
}

TestMachine::TestMachine(std::filesystem::path storageFolder) : folder_(std::move(storageFolder)) {
    restart();
}

TestMachine::~TestMachine() = default;

void TestMachine::restart() {
    // The old run ends before the new one is built; otherwise two games would use one folder for a
    // moment.
    run_.reset();
    run_ = std::make_unique<Run>(*this);
    run_->game->start();
}

void TestMachine::wipe() {
    run_.reset();
    std::filesystem::remove_all(folder_);
    restart();
}

void TestMachine::unlock(int level) {
    run_.reset();
    platform::Storage storage(folder_);
    auto state = storage.read("Quellmoor.conf").value_or(platform::Value::record());
    auto open = platform::Value::list();
    // Level 3 stores the list 1, 2, 3.
    for (int i = 1; i <= level; ++i) open.push(i);
    state.set("arrWaitingRemove", open);
    for (const char* flag : {"IEntered", "LangPanelSaw"}) state.set(flag, true);
    if (!state.has("tcoin")) state.set("tcoin", 50);
    storage.write("Quellmoor.conf", state);
    restart();
}

void TestMachine::wait(double milliseconds) {
    date_ += milliseconds;
    run_->device->http.poll();
    run_->device->stage.advance(milliseconds);
}

platform::Value TestMachine::stored(const std::string& file) const {
    return run_->device->storage.read(file).value_or(platform::Value());
}

} // namespace quellmoor

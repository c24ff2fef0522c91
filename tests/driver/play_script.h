#pragma once

#include "tests/driver/test_machine.h"

#include <filesystem>
#include <functional>
#include <map>
#include <string>
#include <vector>

namespace quellmoor {

/// Plays a script of plain lines (tests/README.md) on a test machine with real pointer events.
class PlayScript {
public:
    using Words = std::vector<std::string>;
    using Order = std::function<void(const Words&)>;

    PlayScript(TestMachine& machine, std::filesystem::path pictures)
        : machine_(machine), pictures_(std::move(pictures)) {}

    /// Plays until the end or the first line that fails. The answer is empty, or says what and why.
    std::string play(const std::filesystem::path& file);
    /// One line. What can't be done is thrown.
    void run(const Words& words);

    /// Orders that others carry out, by their first word.
    std::map<std::string, Order> orders;
    /// Told of each line that plays or waits, in the moment in which it can be done.
    Order watcher = [](const Words&) {};

private:
    void pointer(const Words& words);
    void drag(const Words& words);
    void advert(const std::string& order);
    void expect(const Words& words);
    void picture(const std::string& name);

    void until(const std::function<std::string()>& problem);
    stage::Point reach(const std::string& clip);
    std::string slotOf(const std::string& item);
    stage::Point middleOf(const std::string& clip);
    std::string problemWith(const Words& expectation);

    TestMachine& machine_;
    std::filesystem::path pictures_;
    std::string tapped_;
    double lastTap_ = -1000;
};

} // namespace quellmoor

/*
 * Sends a table of requests to a small server in the same thread and compares what comes back. The
 * loop gives client and server their turns, since neither could go on while the other blocked.
 * Answers are collected by address, so each case needs an address of its own.
 */
#include "platform/http.h"
#include "tests/little_server.h"

#include <gtest/gtest.h>

#include <chrono>
#include <cstdlib>
#include <map>
#include <unistd.h>

namespace quellmoor::platform {
namespace {

TEST(PlatformHttp, FetchesWithinItsLimits) {
    ::setenv("no_proxy", "*", 1);
    LittleServer server;
    server.pages = {
        {"GET /Comingsoon.xml?17", page("200 OK", "<a/>")},
        {"GET /missing", page("404 Not Found", "sorry")},
        {"GET /large", page("200 OK", std::string(5000, 'x'))},
        {"GET /moved",
         page("302 Found", "", "Location: " + server.root + "/Comingsoon.xml?17\r\n")},
        {"GET /trap", page("302 Found", "", "Location: file:///etc/passwd\r\n")},
    };
    const struct {
        std::string address;
        bool ok;
        std::string body;
    } cases[] = {
        {server.root + "/Comingsoon.xml?17", true, "<a/>"},
        {server.root + "/moved", true, "<a/>"},
        {server.root + "/missing", false, ""},
        {server.root + "/large", false, ""},
        {server.root + "/trap", false, ""},
        {server.root + "/silent", false, ""},
        {"file:///etc/passwd", false, ""},
        {"", false, ""},
    };

    const auto http = makeHttp();
    // Must live until the loop is over, because answers for an ended owner are dropped.
    const Lifetime owner = newLifetime();
    std::map<std::string, HttpAnswer> answers;
    for (const auto& fetch : cases) {
        // 1000 bytes are too few for the 5000 of /large, and the 300 milliseconds end the wait for
        // /silent, which has no page.
        http->get(owner, {.address = fetch.address, .maxBytes = 1000, .maxMilliseconds = 300},
                  [&answers, address = fetch.address](const HttpAnswer& answer) {
                      EXPECT_TRUE(answers.emplace(address, answer).second) << "answered twice";
                  });
    }
    Lifetime gone = newLifetime();
    http->get(gone, {.address = server.root + "/Comingsoon.xml?17"},
              [](const HttpAnswer&) { FAIL() << "the owner has ended"; });
    EXPECT_TRUE(answers.empty()) << "answered from within get";
    // Ended after the request was made but before the first poll, so an answer would have to be
    // held back.
    gone.reset();

    // A request that never ends makes the test fail after ten seconds and not hang.
    const auto end = std::chrono::steady_clock::now() + std::chrono::seconds(10);
    while (http->busy() && std::chrono::steady_clock::now() < end) {
        http->poll();
        server.step();
        ::usleep(500);
    }
    for (const auto& [address, ok, body] : cases) {
        ASSERT_TRUE(answers.contains(address)) << address;
        EXPECT_EQ(answers[address].ok, ok) << address << ": " << answers[address].problem;
        // A failure carries no body, even where the server sent one, such as "sorry" with the 404.
        EXPECT_EQ(answers[address].body, body) << address;
    }
}

} // namespace
} // namespace quellmoor::platform

#include "platform/http.h"

#include <gtest/gtest.h>

#include <arpa/inet.h>
#include <chrono>
#include <cstdlib>
#include <map>
#include <netinet/in.h>
#include <sys/socket.h>
#include <unistd.h>
#include <vector>

namespace quellmoor::platform {
namespace {

/// A web server on this machine, moved on by the test itself. Pages it doesn't know get no answer.
class LittleServer {
public:
    LittleServer() : socket_(::socket(AF_INET, SOCK_STREAM | SOCK_NONBLOCK, 0)) {
        sockaddr_in address{.sin_family = AF_INET};
        address.sin_addr.s_addr = htonl(INADDR_LOOPBACK);
        socklen_t size = sizeof address;
        ::bind(socket_, reinterpret_cast<sockaddr*>(&address), size);
        ::listen(socket_, 10);
        ::getsockname(socket_, reinterpret_cast<sockaddr*>(&address), &size);
        root = "http://127.0.0.1:" + std::to_string(ntohs(address.sin_port));
    }

    ~LittleServer() {
        for (const int client : clients_) {
            ::close(client);
        }
        ::close(socket_);
    }

    void step() {
        if (const int client = ::accept4(socket_, nullptr, nullptr, SOCK_NONBLOCK); client >= 0) {
            clients_.push_back(client);
        }
        for (const int client : clients_) {
            char request[2000];
            const auto size = ::recv(client, request, sizeof request, 0);
            const std::string text(request, size > 0 ? static_cast<std::size_t>(size) : 0);
            const auto page = pages.find(text.substr(0, text.find(" HTTP")));
            if (page != pages.end()) {
                ::send(client, page->second.data(), page->second.size(), MSG_NOSIGNAL);
            }
        }
    }

    std::string root;
    std::map<std::string, std::string> pages; // by request line, whole answers

private:
    int socket_;
    std::vector<int> clients_;
};

std::string page(const std::string& status, const std::string& body,
                 const std::string& header = "") {
    return "HTTP/1.1 " + status + "\r\n" + header +
           "Content-Length: " + std::to_string(body.size()) + "\r\n\r\n" + body;
}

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
    const Lifetime owner = newLifetime();
    std::map<std::string, HttpAnswer> answers;
    for (const auto& fetch : cases) {
        http->get(owner, {.address = fetch.address, .maxBytes = 1000, .maxMilliseconds = 300},
                  [&answers, address = fetch.address](const HttpAnswer& answer) {
                      EXPECT_TRUE(answers.emplace(address, answer).second) << "answered twice";
                  });
    }
    Lifetime gone = newLifetime();
    http->get(gone, {.address = server.root + "/Comingsoon.xml?17"},
              [](const HttpAnswer&) { FAIL() << "the owner has ended"; });
    EXPECT_TRUE(answers.empty()) << "answered from within get";
    gone.reset();

    const auto end = std::chrono::steady_clock::now() + std::chrono::seconds(10);
    while (http->busy() && std::chrono::steady_clock::now() < end) {
        http->poll();
        server.step();
        ::usleep(500);
    }
    for (const auto& [address, ok, body] : cases) {
        ASSERT_TRUE(answers.contains(address)) << address;
        EXPECT_EQ(answers[address].ok, ok) << address << ": " << answers[address].problem;
        EXPECT_EQ(answers[address].body, body) << address;
    }
}

} // namespace
} // namespace quellmoor::platform

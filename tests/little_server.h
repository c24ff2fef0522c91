/*
 * Serves canned HTTP answers without a thread of its own: connections are accepted, read and
 * answered only inside step(). A test fills pages, gives root to the code it tests, calls step()
 * until the answer has arrived and can then look into asked. page() builds the whole answers that
 * pages holds.
 */
#pragma once

#include <arpa/inet.h>
#include <map>
#include <netinet/in.h>
#include <string>
#include <sys/socket.h>
#include <unistd.h>
#include <vector>

namespace quellmoor {

/// A web server on this machine, moved on by the test itself. Pages it doesn't know get no answer.
/// A page listed without a question mark answers whatever follows one.
class LittleServer {
public:
    LittleServer() : socket_(::socket(AF_INET, SOCK_STREAM | SOCK_NONBLOCK, 0)) {
        // The port stays 0, so the system picks a free one and getsockname() below reads it back
        // for root.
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
        // Takes in at most one new connection per call; with none waiting, the non-blocking
        // accept4() returns -1 at once.
        if (const int client = ::accept4(socket_, nullptr, nullptr, SOCK_NONBLOCK); client >= 0) {
            clients_.push_back(client);
        }
        for (const int client : clients_) {
            char request[2000];
            const auto size = ::recv(client, request, sizeof request, 0);
            const std::string text(request, size > 0 ? static_cast<std::size_t>(size) : 0);
            // Covers a client with nothing to read, where recv() gives -1, and one that has
            // closed, where it gives 0.
            if (text.empty()) {
                continue;
            }
            const std::string line = text.substr(0, text.find(" HTTP"));
            asked.push_back(line.substr(0, line.find('?')));
            // An entry with the query wins: for "GET /a?b=1" that key is tried first, then "GET
            // /a".
            auto page = pages.find(line);
            if (page == pages.end()) {
                page = pages.find(asked.back());
            }
            if (page != pages.end()) {
                ::send(client, page->second.data(), page->second.size(), MSG_NOSIGNAL);
            }
        }
    }

    std::string root;
    std::map<std::string, std::string> pages; // by request line, whole answers
    std::vector<std::string> asked;           // request lines without their question marks

private:
    int socket_;
    std::vector<int> clients_;
};

inline std::string page(const std::string& status, const std::string& body,
                        const std::string& header = "") {
    return "HTTP/1.1 " + status + "\r\n" + header +
           "Content-Length: " + std::to_string(body.size()) + "\r\n\r\n" + body;
}

} // namespace quellmoor

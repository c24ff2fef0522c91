/*
 * Runs requests side by side on one libcurl multi handle, without blocking. A call to get sets up
 * a transfer and stores it in transfers_; poll then drops those whose owner has ended, lets curl
 * move data, reports progress and hands out the answers. A null handle marks a transfer as
 * finished, whether curl completed it or it was refused before going out, so both kinds are
 * answered by the same path in the next poll. Data moves only inside poll, so it has to be called
 * again and again.
 */
#include "platform/http.h"
#include "platform/debug_log.h"

#include <curl/curl.h>

#include <algorithm>
#include <vector>

namespace quellmoor::platform {
namespace {

// Curl keeps raw pointers to this for its callbacks, so each one lives in its own allocation and
// stays put when transfers_ grows or is reordered.
struct Transfer {
    std::weak_ptr<const void> owner;
    HttpRequest request;
    Http::Handler onAnswer;
    HttpAnswer answer;
    std::size_t expected = 0;
    std::size_t reported = 0;
    CURL* handle = nullptr; // null for a request that never goes out
};

std::size_t receive(char* data, std::size_t, std::size_t size, void* user) {
    auto& transfer = *static_cast<Transfer*>(user);
    // Subtracting avoids a sum that could overflow, and the body never exceeds maxBytes. With a
    // limit of 100 and 80 stored, 20 more bytes fit and 21 do not.
    if (size > transfer.request.maxBytes - transfer.answer.body.size()) {
        return 0; // ends the transfer
    }
    transfer.answer.body.append(data, size);
    return size;
}

int noteExpected(void* user, curl_off_t expected, curl_off_t, curl_off_t, curl_off_t) {
    static_cast<Transfer*>(user)->expected = static_cast<std::size_t>(expected);
    return 0;
}

class CurlHttp : public Http {
public:
    explicit CurlHttp(LocalFiles files) : files_(files) {
        curl_global_init(CURL_GLOBAL_DEFAULT);
        multi_ = curl_multi_init();
    }

    ~CurlHttp() override {
        // Easy handles must leave the multi handle before it is cleaned up; requests still waiting
        // get no answer.
        for (auto& transfer : transfers_) {
            release(*transfer);
        }
        curl_multi_cleanup(multi_);
        curl_global_cleanup();
    }

    CurlHttp(const CurlHttp&) = delete;
    CurlHttp& operator=(const CurlHttp&) = delete;

    void get(const Lifetime& owner, HttpRequest request, Handler onAnswer) override {
        auto transfer = std::make_unique<Transfer>(owner, std::move(request), std::move(onAnswer));
        if (transfer->request.address.empty()) {
            transfer->answer.problem = "no address is set";
        } else if (const char* protocols = protocolsFor(transfer->request.address)) {
            start(*transfer, protocols);
        } else {
            transfer->answer.problem = "this kind of address is not allowed";
        }
        transfers_.push_back(std::move(transfer));
    }

    void poll() override {
        dropOrphans();
        int running = 0;
        curl_multi_perform(multi_, &running);
        // Progress goes out before the finished transfers are taken, so the last bytes are
        // reported ahead of the answer.
        reportProgress();
        // These have already left transfers_, so a handler may call get without disturbing this
        // loop.
        for (auto& transfer : takeFinished()) {
            if (!transfer->answer.ok) {
                debugLine("http: \"" + transfer->request.address +
                          "\": " + transfer->answer.problem);
            }
            // An earlier answer may have ended this one's owner.
            if (const auto owner = transfer->owner.lock()) {
                transfer->onAnswer(transfer->answer);
            }
        }
    }

    bool busy() const override { return !transfers_.empty(); }

private:
    using Transfers = std::vector<std::unique_ptr<Transfer>>;

    /// The protocols a transfer may use, redirects included; null when the address is refused.
    const char* protocolsFor(const std::string& address) const {
        const auto starts = [&address](std::string_view scheme) {
            return curl_strnequal(address.c_str(), scheme.data(), scheme.size()) != 0;
        };
        if (starts("https://")) {
            return "https"; // a redirect must not strip the encryption
        }
        if (starts("http://")) {
            return "http,https";
        }
        return starts("file://") && files_ == LocalFiles::allowed ? "file" : nullptr;
    }

    void start(Transfer& transfer, const char* protocols) {
        CURL* handle = curl_easy_init();
        const auto set = [handle](CURLoption option, auto value) {
            return curl_easy_setopt(handle, option, value) == CURLE_OK;
        };
        // Curl reads its timeouts as long through variable arguments, so an int must not be
        // passed. A limit of 30000 allows 15000 for connecting, one of 5000 allows 5000.
        const long limit = transfer.request.maxMilliseconds;
        // Stops at the first step that fails. Adding to the multi handle comes last, so a handle
        // that fails here was never added and needs only its own cleanup. FAILONERROR turns an
        // HTTP status of 400 or above into a failed transfer.
        const bool ready =
            handle && set(CURLOPT_URL, transfer.request.address.c_str()) &&
            set(CURLOPT_PROTOCOLS_STR, protocols) && set(CURLOPT_REDIR_PROTOCOLS_STR, protocols) &&
            set(CURLOPT_FOLLOWLOCATION, 1L) && set(CURLOPT_MAXREDIRS, 5L) &&
            set(CURLOPT_FAILONERROR, 1L) && set(CURLOPT_NOSIGNAL, 1L) &&
            set(CURLOPT_NOBODY, transfer.request.onlyHeaders ? 1L : 0L) &&
            set(CURLOPT_TIMEOUT_MS, limit) &&
            set(CURLOPT_CONNECTTIMEOUT_MS, std::min(limit, 15'000L)) &&
            set(CURLOPT_USERAGENT, "Quellmoor") && set(CURLOPT_PRIVATE, &transfer) &&
            set(CURLOPT_WRITEFUNCTION, &receive) && set(CURLOPT_WRITEDATA, &transfer) &&
            set(CURLOPT_XFERINFOFUNCTION, &noteExpected) && set(CURLOPT_XFERINFODATA, &transfer) &&
            set(CURLOPT_NOPROGRESS, 0L) && curl_multi_add_handle(multi_, handle) == CURLM_OK;
        if (ready) {
            transfer.handle = handle;
        } else {
            curl_easy_cleanup(handle);
            transfer.answer.problem = "the request could not be set up";
        }
    }

    void release(Transfer& transfer) {
        if (transfer.handle) {
            curl_multi_remove_handle(multi_, transfer.handle);
            curl_easy_cleanup(transfer.handle);
            transfer.handle = nullptr;
        }
    }

    void dropOrphans() {
        std::erase_if(transfers_, [this](const auto& transfer) {
            const bool orphan = transfer->owner.expired();
            if (orphan) {
                release(*transfer);
            }
            return orphan;
        });
    }

    void reportProgress() {
        struct Report {
            std::weak_ptr<const void> owner;
            std::function<void(std::size_t, std::size_t)> handler;
            std::size_t arrived, expected;
        };
        // Collected first: a handler may start or drop transfers.
        std::vector<Report> reports;
        for (auto& transfer : transfers_) {
            const auto arrived = transfer->answer.body.size();
            // Only growth is reported: with 300 bytes, then 800, then still 800, the handler hears
            // 300 and 800.
            if (transfer->request.onProgress && arrived > transfer->reported) {
                transfer->reported = arrived;
                reports.push_back(
                    {transfer->owner, transfer->request.onProgress, arrived, transfer->expected});
            }
        }
        for (auto& report : reports) {
            if (const auto owner = report.owner.lock()) {
                report.handler(report.arrived, report.expected);
            }
        }
    }

    Transfers takeFinished() {
        int left = 0;
        while (const CURLMsg* message = curl_multi_info_read(multi_, &left)) {
            // Read before release, because removing the handle invalidates the message.
            const CURLcode result = message->data.result;
            Transfer* transfer = nullptr;
            curl_easy_getinfo(message->easy_handle, CURLINFO_PRIVATE, &transfer);
            transfer->answer.ok = result == CURLE_OK;
            if (!transfer->answer.ok) {
                transfer->answer.problem = curl_easy_strerror(result);
                // A failed transfer hands out no partial body.
                transfer->answer.body.clear();
            }
            release(*transfer);
        }
        // Moves the transfers without a handle to the end and keeps their order, so the answers of
        // one poll arrive in the order of the get calls.
        const auto firstFinished =
            std::stable_partition(transfers_.begin(), transfers_.end(),
                                  [](const auto& transfer) { return transfer->handle != nullptr; });
        Transfers finished(std::make_move_iterator(firstFinished),
                           std::make_move_iterator(transfers_.end()));
        transfers_.erase(firstFinished, transfers_.end());
        return finished;
    }

    LocalFiles files_;
    CURLM* multi_;
    Transfers transfers_;
};

} // namespace

std::unique_ptr<Http> makeHttp(LocalFiles files) {
    return std::make_unique<CurlHttp>(files);
}

} // namespace quellmoor::platform

/*
 * Carries out requests with libcurl on one background thread. `Http::Send` wraps a request in a
 * shared `Transfer` and hands it to the `Wire`, whose loop moves it from `_new` over `_waiting` to
 * `_active`. Curl fills the response through the two callbacks, `Conclude` sets its state, and a
 * posted task completes it for the caller. Callers touch only `_new`, under the mutex; the other
 * lists belong to the thread. A caller that goes away sets `IsUnwanted` and wakes the loop, which
 * then drops the transfer.
 */
#include "game/Network/Http.h"

#include <algorithm>
#include <arpa/inet.h>
#include <atomic>
#include <cmath>
#include <curl/curl.h>
#include <fmt/format.h>
#include <list>
#include <memory>
#include <mutex>
#include <thread>

namespace {

/// More requests to the same server wait for their turn; their time-outs begin only then.
constexpr int TransfersPerServer = 6;

struct Address {
    std::string Url;
    std::string Server;
    bool IsEncrypted;
};

/// Escapes characters that an address can't contain, like "%7C".
std::string Encode(std::string_view text) {
    std::string url;
    for (const unsigned char letter : text) {
        // "%" counts as plain, so text that is already escaped isn't escaped twice. Bytes of UTF-8
        // letters are above 127 and become escapes: "é" turns into "%C3%A9".
        const bool isPlain =
            letter > ' ' && letter < 127 && std::string_view("\"<>\\^`{|}").find(letter) == std::string::npos;
        url += isPlain ? std::string(1, static_cast<char>(letter)) : fmt::format("%{:02X}", letter);
    }
    return url;
}

bool IsThisMachine(const std::string& host) {
    in_addr address{};
    // The whole range 127.x.x.x is this machine. The address arrives in network order, so it is
    // converted before its first byte is compared.
    if (inet_pton(AF_INET, host.c_str(), &address) == 1) return ntohl(address.s_addr) >> 24 == 127;
    return host == "localhost" || host == "[::1]";
}

Address Parse(const std::string& text) {
    const std::unique_ptr<CURLU, decltype(&curl_url_cleanup)> url(curl_url(), curl_url_cleanup);
    if (curl_url_set(url.get(), CURLUPART_URL, Encode(text).c_str(), 0) != CURLUE_OK)
        throw Error(fmt::format("\"{}\" isn't the address of a server", text));
    const auto get = [&](CURLUPart part) {
        char* value = nullptr;
        // A part that is absent leaves `value` null and becomes "". The flag fills in the scheme's
        // usual port when the address names none.
        curl_url_get(url.get(), part, &value, CURLU_DEFAULT_PORT);
        const std::string copy = value ? value : "";
        curl_free(value);
        return copy;
    };
    const std::string scheme = get(CURLUPART_SCHEME), host = get(CURLUPART_HOST);
    const bool isEncrypted = scheme == "https";
    // Plain http needs both the switch and a host on this machine. Other schemes are refused.
    if (!isEncrypted && !(scheme == "http" && Http::AllowsPlainHttp && IsThisMachine(host)))
        throw Error(fmt::format("{} can only be asked with https", host));
    // The second value is the key for counting transfers per server. With the port filled in, an
    // https address gets the same key with or without ":443".
    return {get(CURLUPART_URL), scheme + host + get(CURLUPART_PORT), isEncrypted};
}

/// One running request. The thread of the wire only writes the response.
struct Transfer {
    // `To` is declared before `Request`, so the address is parsed before the request is moved
    // away. Swapping the members would parse an emptied address.
    explicit Transfer(HttpRequest request) : To(Parse(request.Url)), Request(std::move(request)) {}
    // The form must outlive the handle that uses it. Both calls accept null, for a transfer that
    // was never prepared.
    ~Transfer() {
        curl_easy_cleanup(Easy);
        curl_mime_free(Form);
    }

    const Address To;
    const HttpRequest Request;
    Completion<HttpResponse> Done;  // the main thread's
    // Set by the caller's side and read by the wire's thread, so it is atomic.
    std::atomic<bool> IsUnwanted = false;

    CURL* Easy = nullptr;
    curl_mime* Form = nullptr;
    char Problem[CURL_ERROR_SIZE] = "";
    bool IsTooLong = false;
    HttpResponse Response;
};

// Curl calls this for each header line, but only status lines matter: "HTTP/1.1 404 Not Found"
// gives "Not Found". A line without a reason gives "". Returning the full size tells curl to go
// on.
std::size_t TakeHeader(const char* bytes, std::size_t size, std::size_t count, Transfer* transfer) {
    const std::string_view line(bytes, size * count);
    if (!line.starts_with("HTTP/")) return size * count;
    const std::size_t status = line.find(' ');
    const std::size_t reason = status == line.npos ? line.npos : line.find(' ', status + 1);
    transfer->Response.Reason =
        reason == line.npos ? "" : line.substr(reason + 1, line.find_first_of("\r\n") - reason - 1);
    return size * count;
}

std::size_t TakeBody(const char* bytes, std::size_t size, std::size_t count, Transfer* transfer) {
    std::string& body = transfer->Response.Body;
    curl_off_t length = 0;
    // The body is empty only before the first piece, so length and status are looked up once.
    // Later pieces leave `length` at 0 and don't reserve again.
    if (body.empty()) {
        curl_easy_getinfo(transfer->Easy, CURLINFO_CONTENT_LENGTH_DOWNLOAD_T, &length);
        // A server can also ignore what was asked, and send everything.
        constexpr long onlyTheRest = 206;
        long status = 0;
        curl_easy_getinfo(transfer->Easy, CURLINFO_RESPONSE_CODE, &status);
        // Putting the known bytes in front makes the body whole again. With another status, it is
        // built from what the server sends.
        if (status == onlyTheRest) body = transfer->Request.Beginning;
    }
    // The announced length lets a too long answer fail at its first piece. With 1000 known bytes,
    // 500 announced and a first piece of 100, this is 1500. An unknown length is -1 and counts as
    // 0.
    const std::size_t atLeast = body.size() + std::max<std::size_t>(std::max<curl_off_t>(length, 0), size * count);
    if (atLeast > transfer->Request.LongestBody) {
        transfer->IsTooLong = true;
        // Taking fewer bytes than offered makes curl end the transfer with an error, which
        // `Conclude` recognises by the flag.
        return 0;
    }
    if (length > 0) body.reserve(body.size() + length);
    body.append(bytes, size * count);
    transfer->Response.Received += size * count;
    return size * count;
}

void Prepare(Transfer& transfer) {
    CURL* easy = transfer.Easy = curl_easy_init();
    if (!easy) throw std::bad_alloc();
    curl_easy_setopt(easy, CURLOPT_PRIVATE, &transfer);
    // Keeps curl from using signals for time-outs, which doesn't work well with several threads.
    curl_easy_setopt(easy, CURLOPT_NOSIGNAL, 1L);
    curl_easy_setopt(easy, CURLOPT_URL, transfer.To.Url.c_str());
    curl_easy_setopt(easy, CURLOPT_PROTOCOLS_STR, "http,https");
    if (!transfer.To.IsEncrypted) curl_easy_setopt(easy, CURLOPT_PROXY, "");  // no proxy for this machine
    curl_easy_setopt(easy, CURLOPT_CONNECTTIMEOUT_MS, std::lround(transfer.Request.ConnectTimeout * 1000));
    curl_easy_setopt(easy, CURLOPT_TIMEOUT_MS, std::lround(transfer.Request.Timeout * 1000));
    curl_easy_setopt(easy, CURLOPT_ERRORBUFFER, transfer.Problem);
    curl_easy_setopt(easy, CURLOPT_HEADERFUNCTION, TakeHeader);
    curl_easy_setopt(easy, CURLOPT_HEADERDATA, &transfer);
    curl_easy_setopt(easy, CURLOPT_WRITEFUNCTION, TakeBody);
    curl_easy_setopt(easy, CURLOPT_WRITEDATA, &transfer);
    // Offsets begin at 0, so "1000-" asks for what follows the first 1000 bytes.
    if (const std::size_t known = transfer.Request.Beginning.size())
        curl_easy_setopt(easy, CURLOPT_RANGE, fmt::format("{}-", known).c_str());
    if (transfer.Request.Form.empty()) return;

    transfer.Form = curl_mime_init(easy);
    for (const FormPart& part : transfer.Request.Form) {
        curl_mimepart* mime = curl_mime_addpart(transfer.Form);
        curl_mime_name(mime, part.Name.c_str());
        // The explicit size allows zero bytes in the content.
        curl_mime_data(mime, part.Content.data(), part.Content.size());
        curl_mime_type(mime, part.Type.c_str());
        if (!part.FileName.empty()) curl_mime_filename(mime, part.FileName.c_str());
    }
    curl_easy_setopt(easy, CURLOPT_MIMEPOST, transfer.Form);
    // Otherwise the library first asks the server whether it may send a large form, and waits.
    static curl_slist* const headers = curl_slist_append(nullptr, "Expect:");
    // Curl doesn't copy this list, so all requests share one that is never freed. A name with
    // nothing after its colon removes the header.
    curl_easy_setopt(easy, CURLOPT_HTTPHEADER, headers);
}

void Conclude(Transfer& transfer, CURLcode result) {
    HttpResponse& response = transfer.Response;
    long status = 0;
    curl_off_t connected = 0;
    curl_easy_getinfo(transfer.Easy, CURLINFO_RESPONSE_CODE, &status);
    curl_easy_getinfo(transfer.Easy, CURLINFO_PRETRANSFER_TIME_T, &connected);
    response.Status = static_cast<int>(status);
    if (result == CURLE_OK) {
        response.State = HttpState::Finished;
    } else if (transfer.IsTooLong) {
        // Clearing everything also removes the status and the partial body, so `Client` doesn't
        // keep them as a beginning.
        response = {};
        response.State = HttpState::Failed;
        response.Problem = "the answer is too long";
    } else if (result == CURLE_OPERATION_TIMEDOUT) {
        // The time stays 0 until the connection is ready to carry a request, which tells the two
        // time-outs apart. What arrived of the body is left in the response, and a later download
        // can build on it.
        response.State = connected == 0 ? HttpState::ConnectionTimedOut : HttpState::TimedOut;
    } else {
        response.State = HttpState::Failed;
        response.Problem = *transfer.Problem ? transfer.Problem : curl_easy_strerror(result);
    }
}

/// The thread that carries out all requests.
class Wire {
public:
    static Wire& Instance() {
        static Wire wire;
        return wire;
    }
    ~Wire() {
        // The order matters: the flag, then the wake-up that ends the poll, then the join. Only
        // after that may this thread touch the lists, and handles must leave `_multi` before their
        // transfers are destroyed.
        _isEnding = true;
        Wake();
        _thread.join();
        for (const Travelling& one : _active)
            curl_multi_remove_handle(_multi, one.What->Easy);
        _active.clear();
        curl_multi_cleanup(_multi);
    }

    void Add(std::shared_ptr<Transfer> transfer) {
        {
            std::lock_guard lock(_mutex);
            _new.push_back({std::move(transfer)});
        }
        Wake();
    }
    // Curl allows this call from other threads. A wake-up that comes before the poll isn't lost,
    // because it ends the next one at once.
    void Wake() { curl_multi_wakeup(_multi); }

private:
    struct Travelling {
        std::shared_ptr<Transfer> What;
        std::shared_ptr<Tasks::OutsideWork> Work = std::make_shared<Tasks::OutsideWork>();
    };

    Wire() {
        curl_global_init(CURL_GLOBAL_DEFAULT);
        _multi = curl_multi_init();
        // The thread starts last, since `Run` uses `_multi` immediately.
        _thread = std::thread([this] { Run(); });
    }

    void Run() {
        while (!_isEnding) {
            {
                std::lock_guard lock(_mutex);
                _waiting.splice(_waiting.end(), _new);
            }
            // Dropping comes before starting, so that a freed place is filled in the same round.
            DropUnwanted();
            StartWaiting();
            int running = 0;
            curl_multi_perform(_multi, &running);
            // After a request has ended, the loop runs again at once to start one that waits.
            // Otherwise it sleeps until there is traffic, a wake-up or a minute has passed.
            if (!FinishSome()) curl_multi_poll(_multi, nullptr, 0, 60'000, nullptr);
        }
    }

    void DropUnwanted() {
        _waiting.remove_if([](const Travelling& one) { return one.What->IsUnwanted.load(); });
        // An active transfer must leave `_multi` before its destructor frees the handle. A waiting
        // one has no handle yet.
        _active.remove_if([this](const Travelling& one) {
            if (!one.What->IsUnwanted) return false;
            curl_multi_remove_handle(_multi, one.What->Easy);
            return true;
        });
    }

    void StartWaiting() {
        for (auto next = _waiting.begin(); next != _waiting.end();) {
            // `next` moves on first, because the splice takes this node into the other list.
            const auto one = next++;
            const auto isSameServer = [&](const Travelling& other) {
                return other.What->To.Server == one->What->To.Server;
            };
            // A busy server doesn't hold up the others: with six active there, its seventh request
            // stays, but a later one for another server starts.
            if (std::ranges::count_if(_active, isSameServer) >= TransfersPerServer) continue;
            Prepare(*one->What);
            curl_multi_add_handle(_multi, one->What->Easy);
            _active.splice(_active.end(), _waiting, one);
        }
    }

    /// True when a request has ended, so that another one can begin.
    bool FinishSome() {
        bool isAny = false;
        int left = 0;
        while (const CURLMsg* message = curl_multi_info_read(_multi, &left)) {
            if (message->msg != CURLMSG_DONE) continue;
            // Copied now, because the message is no longer valid once its handle is removed.
            const CURLcode result = message->data.result;
            const auto one =
                std::ranges::find(_active, message->easy_handle, [](const Travelling& x) { return x.What->Easy; });
            Conclude(*one->What, result);
            curl_multi_remove_handle(_multi, one->What->Easy);
            // The posted function holds the transfer, so it survives being erased from the list
            // below.
            Tasks::Post(
                [transfer = one->What, work = one->Work] { transfer->Done.Complete(std::move(transfer->Response)); });
            _active.erase(one);
            isAny = true;
        }
        return isAny;
    }

    CURLM* _multi = nullptr;
    std::mutex _mutex;
    std::list<Travelling> _new;  // guarded by the mutex
    std::list<Travelling> _waiting;
    std::list<Travelling> _active;
    std::atomic<bool> _isEnding = false;
    std::thread _thread;
};

/// Belongs to the caller of a request, and cancels it when the caller is destroyed or its token is cancelled.
class Asker {
public:
    Asker(std::shared_ptr<Transfer> transfer, CancellationToken token)
        : _transfer(std::move(transfer)), _token(std::move(token)) {
        _number = _token.OnCancel([done = _transfer->Done]() mutable { done.Complete(); });
    }
    // A copy would cancel the request as soon as it was destroyed.
    Asker(const Asker&) = delete;
    // This also runs after a normal end. The transfer has left the lists by then, so the flag
    // changes nothing.
    ~Asker() {
        _token.Remove(_number);
        _transfer->IsUnwanted = true;
        // Without this, the thread could sleep for up to a minute before it drops the transfer.
        Wire::Instance().Wake();
    }

private:
    std::shared_ptr<Transfer> _transfer;
    CancellationToken _token;
    int _number;
};

}  // namespace

Task<HttpResponse> Http::Send(HttpRequest request, CancellationToken token) {
    const auto transfer = std::make_shared<Transfer>(std::move(request));
    // It lives in the coroutine's frame, so destroying the unfinished task also cancels the
    // request.
    const Asker asker(transfer, std::move(token));
    Wire::Instance().Add(transfer);
    co_return co_await transfer->Done.GetTask();
}

std::string Http::Join(const std::string& root, const std::string& path) {
    int length = 0;
    char* decoded = curl_easy_unescape(nullptr, path.c_str(), static_cast<int>(path.size()), &length);
    // The check uses the decoded path, so "%2E%2E" is recognised as "..". The added slashes let
    // "/../" match at either end too.
    const std::string plain = "/" + std::string(decoded, length) + "/";
    curl_free(decoded);
    for (const char* bad : {"/../", "/./", "://", "\\"})
        if (plain.find(bad) != plain.npos) throw Error(fmt::format("\"{}\" leads out of its root", path));
    return root + "/" + path;
}

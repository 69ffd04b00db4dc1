/*
 * Answers a game's HTTP requests on this machine and lets tools disturb those answers on purpose.
 * `Listen` passes GET and POST requests to `Serve`, which looks up the troubles for the path, gets
 * a reply from `Answer`, logs it and lets `Send` deliver or damage it. Paths under `studio/` go to
 * `Tool`, which changes settings, accounts, the store and the troubles. `_accountsMutex` guards
 * the accounts and the store, `_mutex` the log, the hidden bundles and the settings; where both
 * are needed, `_accountsMutex` comes first.
 */
#include "studio/Server/Studio.h"

#include "engine/Core/Ascii.h"
#include "engine/Core/Clock.h"
#include "engine/Core/Digest.h"
#include "engine/Core/Files.h"
#include "engine/Core/Log.h"
#include "engine/Core/RecordJson.h"
#include "studio/Server/Calendar.h"
#include "studio/Server/GrowingPool.h"
#include "studio/Server/Secrets.h"

#include <arpa/inet.h>
#include <chrono>
#include <sys/socket.h>

namespace fs = std::filesystem;
using Kind = Troubles::Kind;

namespace {

constexpr std::size_t LongestRequest = 32 << 20;
// Counted in requests, not in bytes; `Record` drops the oldest one beyond this.
constexpr std::size_t LongestLog = 2000;
/// A caller on a busy machine may take a while to send the first bytes, too.
constexpr int SecondsOfPatience = 10;

// The comparison gives 1 or 0, so just one leading slash is removed, and a path without one stays
// whole.
std::string PathOf(const httplib::Request& request) {
    return request.path.substr(request.path.starts_with('/'));
}

// Empty parts in the middle are kept, a trailing slash adds none: `a//b` gives `a`, an empty part
// and `b`, while `a/` gives only `a`.
std::vector<std::string> Split(std::string_view path) {
    std::vector<std::string> parts;
    while (!path.empty()) {
        const auto end = std::min(path.find('/'), path.size());
        parts.emplace_back(path.substr(0, end));
        path.remove_prefix(std::min(end + 1, path.size()));
    }
    return parts;
}

// Bytes that aren't valid UTF-8 are replaced, because the default handler would throw, and
// requests can bring such bytes into the log and the replies.
std::string Dump(const Json& json) {
    return json.dump(-1, ' ', false, Json::error_handler_t::replace);
}

std::string Explain(const std::string& code, const std::string& reason) {
    return Dump({{"code", code}, {"substatus", reason}});
}

double NumberOf(const httplib::Request& request, const char* name, double otherwise) {
    if (!request.has_param(name)) return otherwise;
    const auto number = Ascii::ReadNumber<double>(request.get_param_value(name));
    // The comparison is negated so that NaN is refused too. The limit also keeps seconds turned
    // into milliseconds below 1e13, which fits 64 bits.
    if (!number || !(std::abs(*number) < 1e10)) throw BadRequest(std::string(name) + " is no number");
    return *number;
}

/// Closes connections without an answer. The library has no function for that, so the sockets are found by the port at
/// one of their ends.
void HangUp(decltype(getpeername)* askForEnd, int port, int how) {
    // Descriptors 0 to 2 are the standard streams. Those that are no connected or bound socket
    // fail the query and are skipped. `shutdown` leaves the descriptor open, so the library still
    // closes it itself.
    for (int socket = 3; socket < 4096; ++socket) {
        sockaddr_in end{};
        socklen_t size = sizeof end;
        if (askForEnd(socket, reinterpret_cast<sockaddr*>(&end), &size) != 0) continue;
        if (end.sin_family == AF_INET && ntohs(end.sin_port) == port) shutdown(socket, how);
    }
}

void HangUp(const httplib::Request& request) {
    HangUp(getpeername, request.remote_port, SHUT_RDWR);
}

/// Reads the fields of a form; another body becomes one field without a name. The whole body is read, even when it is
/// too long, so that the connection stays usable.
Form ReadForm(const httplib::Request& request, const httplib::ContentReader& content) {
    Form form;
    if (!request.has_header("Content-Length") && !request.has_header("Transfer-Encoding")) return form;
    std::size_t length = 0;
    const auto take = [&](const char* bytes, std::size_t count) {
        length += count;
        // `back()` needs a part. For a multipart body `begin` has added it, otherwise the line
        // before the reading does. Once the length is over the limit it stays so, hence text never
        // lands in the part before a skipped one.
        if (length <= LongestRequest) form.Parts.back().Text.append(bytes, count);
        return true;
    };
    const auto begin = [&](const httplib::MultipartFormData& part) {
        // A part costs something even when it is empty, so a body of countless tiny parts reaches
        // the limit as well.
        length += sizeof(Form::Part) + part.name.size();
        if (length <= LongestRequest) form.Parts.push_back({part.name, ""});
        return true;
    };
    bool isRead;
    if (request.is_multipart_form_data()) {
        isRead = content(begin, take);
    } else {
        form.Parts.emplace_back();
        isRead = content(take);
    }
    // The announced length counts too, because the library may stop early at a body over its own
    // limit and deliver few bytes or none. This check comes before `isRead`, or such a request
    // would be reported as broken instead of too long.
    if (std::max(length, request.get_header_value<std::uint64_t>("Content-Length")) > LongestRequest)
        throw Refusal(413, "TOO_LONG", "the request is too long");
    if (!isRead) throw BadRequest("the body is broken");
    return form;
}

}  // namespace

// The comma expression creates the data folder before the database opens a file in it. It uses
// `_folders`, since the parameter has been moved from by then.
Studio::Studio(Folders folders, int port, bool doEventsRun)
    : _folders(std::move(folders)),
      _database((fs::create_directories(_folders.Data), _folders.Data / "studio.db")),
      _accounts(_database),
      _bank(_database, _folders.Configuration / "bank_products_config.json"),
      _publication(_folders.Content),
      _settings{{"syncApiServerPeriodSec", "10"},
                {"switchAltTimeoutSec", "20"},
                {"countryCode", "US"},
                {"doEventsRun", "0"},
                {"calendarBegins", "0"},
                {"passed", "0"},
                {"heldAt", "0"}} {
    _database.Run("CREATE TABLE IF NOT EXISTS settings (name TEXT PRIMARY KEY, value TEXT NOT NULL)");
    // Stored values replace the defaults of the initializer list, so settings outlast a restart.
    // The defaults make sure that each name which `Number` asks for exists.
    for (const auto& row : _database.Run("SELECT name, value FROM settings"))
        _settings[row.Text(0)] = row.Text(1);
    // False doesn't turn events off; it leaves what an earlier run has stored.
    if (doEventsRun) SetSetting("doEventsRun", "1");
    Listen(port);
}

Studio::~Studio() {
    {
        // The flag is set under the lock that `Wait` checks it with, so no waiting answer can miss
        // the signal. Delayed and throttled answers end early instead of holding up the shutdown.
        std::scoped_lock lock(_mutex);
        _isEnding = true;
    }
    _ending.notify_all();
    _server.stop();
    // Running requests are still answered; new ones aren't accepted.
    HangUp(getsockname, _port, SHUT_RD);
    _listener.join();
    std::error_code ignored;
    fs::remove(_folders.Data / "port", ignored);
}

void Studio::Listen(int port) {
    fs::remove(_folders.Data / "port");  // of a run that ended unexpectedly
    using Handled = httplib::Server::HandlerResponse;
    // A connection keeps its thread while it is open, and the game opens many.
    _server.new_task_queue = [] { return new GrowingPool(64); };
    _server.set_payload_max_length(LongestRequest);
    _server.set_keep_alive_max_count(1000);
    _server.set_keep_alive_timeout(SecondsOfPatience);
    _server.set_tcp_nodelay(true);
    _server.set_pre_routing_handler([this](const httplib::Request& request, httplib::Response& response) {
        // GET requests are finished here, before the library looks for a route. The others go on,
        // and POST requests reach the handler below, which can read their body.
        if (request.method != "GET") return Handled::Unhandled;
        Serve(request, response, {});
        return Handled::Handled;
    });
    // The pattern matches line breaks in a path as well, which a plain dot wouldn't.
    _server.Post(R"([\s\S]*)", [this](const httplib::Request& request, httplib::Response& response,
                                      const httplib::ContentReader& content) {
        // `Serve` turns refusals of its own into replies, so this catches those of `ReadForm`.
        // Such a request never gets to `Serve`: it meets no trouble and isn't logged.
        try {
            Serve(request, response, ReadForm(request, content));
        } catch (const Refusal& refusal) {
            response.status = refusal.Status;
            response.set_content(Explain(refusal.Code, refusal.what()), "application/json");
        }
    });
    _server.set_error_handler([](const httplib::Request&, httplib::Response& response) {
        // The library also calls this for error replies that `Send` has filled. These have a
        // content type and must keep their body.
        if (!response.has_header("Content-Type"))
            response.set_content(Explain("BAD_REQUEST", "this is no request that the studio knows"),
                                 "application/json");
    });

    // The library's own options would let two studios share a port, and its queue of connections is short.
    int socket = -1;
    // The callback holds a reference to the local `socket`. It runs while the port is being bound,
    // which has to happen before this method returns.
    _server.set_socket_options([&socket](socket_t opened) {
        const int yes = 1;
        setsockopt(opened, SOL_SOCKET, SO_REUSEADDR, &yes, sizeof yes);
        socket = opened;
    });
    // Port 0 lets the system choose a free one; either way `_port` ends up as the real port or as
    // negative.
    _port = port ? (_server.bind_to_port("127.0.0.1", port) ? port : -1) : _server.bind_to_any_port("127.0.0.1");
    if (_port < 0) throw Error(fmt::format("port {} is taken", port));
    // The socket listens already; a second call only sets a longer queue.
    listen(socket, SOMAXCONN);
    // The stream is a temporary, so the file is written and closed at the end of this statement.
    // The rename then makes it appear under its final name in one step, and a tool that waits for
    // `port` never reads half a number.
    std::ofstream(_folders.Data / "port.new") << _port << '\n';
    fs::rename(_folders.Data / "port.new", _folders.Data / "port");
    _listener = std::thread([this] { _server.listen_after_bind(); });
    // It can't be stopped before it runs.
    while (!_server.is_running())
        std::this_thread::yield();
}

// The order decides what a trouble means. Down acts before `Answer`, so the request has no effect.
// Fail replaces `Answer` with a refusal. Slow and drop act after it, so the request has done its
// work although the caller hears late or never.
void Studio::Serve(const httplib::Request& request, httplib::Response& response, const Form& form) {
    const double start = Clock::SinceStart();
    const std::string path = PathOf(request);
    const bool isTool = path.starts_with("studio/");
    // Tools meet no troubles, otherwise a server that is down could not be told to come up again.
    // The list is fetched once and used for the whole request, also by `Send`.
    const auto troubles = isTool ? std::vector<Troubles::Trouble>{} : _troubles.Meet(path);
    const auto find = [&](Kind kind) {
        return std::find_if(troubles.begin(), troubles.end(), [&](const auto& one) { return one.What == kind; });
    };
    if (find(Kind::Down) != troubles.end()) {
        // Status 0 in the log means that the caller got no answer.
        Record(request, form, 0, 0);
        return HangUp(request);
    }

    Reply reply;
    try {
        if (const auto fail = find(Kind::Fail); fail != troubles.end())
            throw Refusal(fail->Status, fail->Code, "as a switch has asked");
        reply = Answer(request, form);
    } catch (const Refusal& refusal) {
        reply = {refusal.Status, Explain(refusal.Code, refusal.what())};
    } catch (const std::exception&) {
        Log::Error("Studio", "{} failed: {}", request.path, Describe(std::current_exception()));
        reply = {500, Explain("INTERNAL_ERROR", "the studio's own fault; its log has more")};
    }

    if (const auto slow = find(Kind::Slow); slow != troubles.end()) {
        ++_heldAnswers;
        // The result is ignored: when the studio ends, the answer goes out early.
        Wait(slow->Seconds);
        --_heldAnswers;
    }
    const bool isDropped = find(Kind::Drop) != troubles.end();
    // The logged time includes the delay above, but not the sending. Requests of tools are left
    // out, so reading the log doesn't fill it.
    if (!isTool) Record(request, form, isDropped ? 0 : reply.Status, Clock::SinceStart() - start);
    if (isDropped) return HangUp(request);
    Send(request, response, reply, troubles);
}

void Studio::Send(const httplib::Request& request, httplib::Response& response, const Reply& reply,
                  const std::vector<Troubles::Trouble>& troubles) {
    if (reply.Status != 200) response.status = reply.Status;  // else the library chooses between 200 and 206
    if (!reply.Tag.empty()) response.set_header("ETag", reply.Tag);
    // The provider below runs after this method has returned, when the caller's reply may be gone.
    // The copy is shared with it and can be garbled without touching the reply.
    auto body = std::make_shared<std::string>(reply.Body);
    std::size_t end = body->size();
    int bytesPerSecond = 0;
    for (const auto& trouble : troubles) {
        if (trouble.What == Kind::Garble)
            for (std::size_t i = body->size() / 2; i < body->size(); ++i)
                (*body)[i] ^= 0x55;
        if (trouble.What == Kind::Cut) end = body->size() / 2;
        if (trouble.What == Kind::Limit) bytesPerSecond = trouble.BytesPerSecond;
    }
    // Without a cut or a limit the library sends the body by itself, and garbled bytes need
    // nothing more.
    if (end == body->size() && !bytesPerSecond) return response.set_content(*body, reply.Type);

    response.set_content_provider(
        body->size(), reply.Type, [=, this, request = request](std::size_t from, std::size_t, httplib::DataSink& sink) {
            constexpr int stepsPerSecond = 20;
            // A limit of 50000 bytes per second gives steps of 2501 bytes, 20 times a second. The
            // added 1 keeps a step above zero for limits below 20. Without a limit one step covers
            // all that is to be sent.
            const std::size_t step = bytesPerSecond ? bytesPerSecond / stepsPerSecond + 1 : end;
            if (from < end) sink.write(body->data() + from, std::min(step, end - from));
            // True asks the library to call again while bytes remain. A complete body ends there,
            // as the library stops at the announced size. A cut one is called once more with
            // `from` at `end` and hangs up, as does a limited one whose `Wait` reports the end of
            // the studio.
            if (from < end && (!bytesPerSecond || Wait(1. / stepsPerSecond))) return true;
            HangUp(request);
            return false;
        });
}

void Studio::Record(const httplib::Request& request, const Form& form, int status, double seconds) {
    Json parts = Json::array();
    // Only names and sizes are kept, not the contents, so large uploads don't pile up in memory.
    for (const Form::Part& part : form.Parts)
        parts.push_back({{"name", part.Name}, {"bytes", part.Text.size()}});
    std::scoped_lock lock(_mutex);
    _log.push_back({{"method", request.method},
                    {"path", request.path},
                    {"parts", std::move(parts)},
                    {"status", status},
                    {"milliseconds", std::round(seconds * 10'000) / 10}});
    if (_log.size() > LongestLog) _log.pop_front();
}

// The first part of the path names the service and the rest, slashes included, the method:
// `store/a/b` asks `store` for `a/b`. A GET that no other service takes ends in
// `ConfigurationServer`, which refuses unknown addresses.
Studio::Reply Studio::Answer(const httplib::Request& request, const Form& form) {
    const auto path = Split(PathOf(request));
    const std::string service = path.empty() ? "" : path[0];
    // The minimum covers a path that is only a service: `store` has 5 characters, and cutting at 6
    // would throw.
    const std::string method = PathOf(request).substr(std::min(service.size() + 1, PathOf(request).size()));
    if (service == "studio") return Tool(method, request, form);
    if (request.method == "GET") {
        if (service == "cdn" || service == "cdnalt") return Content(path);
        if (service == "remote-config" && path.size() == 1) return RemoteConfiguration(request);
        return ConfigurationServer(path);
    }
    if (service == "bma" && method == "public/getChangedPublishedBundles") return ChangedBundles(form);
    if (service == "store") {
        // Requests come on several threads, and the bank can't cope with that alone. The lock also
        // covers the settings that `Now` reads, since `Tool` changes them only while holding it.
        std::scoped_lock lock(_accountsMutex);
        return {200, Dump(_bank.Answer(method, form, Now()))};
    }
    if (service == "ssa") {
        std::scoped_lock lock(_accountsMutex);
        return {200, Dump(_accounts.Answer(method, form))};
    }
    throw Refusal(404, "UNKNOWN_METHOD", "there is no such method");
}

/// The same server has three addresses, `/a`, `/b` and `/c`, so that one can fail while the next answers.
Studio::Reply Studio::ConfigurationServer(const std::vector<std::string>& path) const {
    auto part = path.begin();
    if (part != path.end() && (*part == "a" || *part == "b" || *part == "c")) ++part;
    const std::vector<std::string> rest(part, path.end());
    if (rest == std::vector<std::string>{"tq", "ping"}) return {200, "{}"};

    static const std::set<std::string> environments{"DEV", "TEST", "RC", "PROD"};
    // The size is checked first, which makes the indexes after it valid.
    // `b/tq/conf/IOS/iOS|x/PROD` loses its `b` and passes; `ANDROID` with `iOS|x` doesn't.
    const bool isKnown = rest.size() == 5 && rest[0] == "tq" && rest[1] == "conf" && environments.contains(rest[4]) &&
                         ((rest[2] == "ANDROID" && rest[3].starts_with("Android|")) ||
                          (rest[2] == "IOS" && rest[3].starts_with("iOS|")));
    if (!isKnown) throw Refusal(404, "UNKNOWN_ADDRESS", "there is nothing at this address");

    const std::string here = fmt::format("http://127.0.0.1:{}/", _port);
    // `Number` and `Now` take no lock themselves, so this one has to cover the whole reply.
    std::scoped_lock lock(_mutex);
    return {200, Dump({{"bundleApiServer", here + "bma"},
                       {"bundleCloudRoot", here + "cdn"},
                       {"bundleCloudRootAlt", here + "cdnalt"},
                       {"promoApiServer", here + "promo"},
                       {"syncApiServer", here + "ssa"},
                       {"broApiServer", here + "bro"},
                       {"testerLogServer", here + "log"},
                       {"syncApiServerPeriodSec", Number("syncApiServerPeriodSec")},
                       {"timestamp", Now()},
                       {"messageToClient", {{"type", ""}, {"message", ""}}},
                       {"countryCode", _settings.at("countryCode")},
                       {"switchAltTimeoutSec", Number("switchAltTimeoutSec")}})};
}

// Lists each asked bundle that is published and not hidden, whatever hash the caller has;
// comparing is left to the caller. Unknown and hidden ones are left out without an error, and the
// platform is returned as it came.
Studio::Reply Studio::ChangedBundles(const Form& form) {
    const Json asked = form.NeedJson("clientBundles");
    if (!asked.is_object() || !asked.contains("bundles") || !asked["bundles"].is_array())
        throw BadRequest("clientBundles has no list of bundles");
    // This edition is kept for the whole reply, so all hashes and addresses come from one index
    // even if a new one is published meanwhile.
    const auto edition = _publication.Current();
    Json list = Json::array();
    std::scoped_lock lock(_mutex);
    for (const Json& one : asked["bundles"]) {
        if (!one.is_object()) throw BadRequest("clientBundles has a bundle without an id");
        const auto id = one.find("bundleId");
        const auto platform = one.find("platform");
        if (id == one.end() || !id->is_string() || platform == one.end() || !platform->is_string())
            throw BadRequest("clientBundles has a bundle without an id or a platform");
        const auto bundle = edition->find(id->get_ref<const std::string&>());
        if (bundle == edition->end() || _hiddenBundles.contains(bundle->first)) continue;
        list.push_back({{"bundle", {{"platform", *platform}, {"bundleId", *id}, {"hash", bundle->second.hash}}},
                        {"urlSuffix", bundle->second.urlSuffix}});
    }
    return {200, Dump({{"bundleList", std::move(list)}})};
}

// The platform must be one of the two but doesn't affect which file is found: `cdn/Android/x/y`
// and `cdnalt/iOS/x/y` both look up `x/y`. Hidden bundles are still served, as hiding only
// concerns `ChangedBundles`.
Studio::Reply Studio::Content(const std::vector<std::string>& path) {
    std::string suffix;
    for (std::size_t i = 2; i < path.size(); ++i)
        suffix += (i > 2 ? "/" : "") + path[i];
    const bool isPlatform = path.size() > 2 && (path[1] == "Android" || path[1] == "iOS");
    const auto file = isPlatform ? _publication.FileAt(suffix) : std::nullopt;
    auto bytes = file ? Files::Read(*file) : std::nullopt;
    if (!bytes) throw Refusal(404, "UNKNOWN_BUNDLE", "nothing is published at this address");
    return {200, std::move(*bytes), "application/octet-stream"};
}

Studio::Reply Studio::RemoteConfiguration(const httplib::Request& request) const {
    // Takes time and switches under one lock, so they belong together, and releases it before the
    // slow reading of files.
    const auto [now, doEventsRun, calendarBegins] = [this] {
        std::scoped_lock lock(_mutex);
        return std::tuple(Date::FromUnixMilliseconds(Now()).ToLocal(), Number("doEventsRun") != 0,
                          Date{Number("calendarBegins")});
    }();
    std::map<std::string, std::string> documents;
    std::error_code missing;
    // With the error code, a missing folder gives an empty loop and so an empty set of documents
    // instead of an exception.
    for (const auto& entry : fs::directory_iterator(_folders.Configuration, missing)) {
        if (entry.path().extension() != ".json") continue;
        try {
            Json document = ParseJson(Files::Read(entry.path()).value_or(""));
            Calendar::WriteEvents(document, now, doEventsRun, calendarBegins);
            // Each document is stored as text, so the reply is an object of strings that hold
            // JSON. The map sorts them by name, which keeps the tag below independent of the order
            // in the folder.
            documents[entry.path().stem()] = Dump(document);
        } catch (const std::exception& error) {
            Log::Error("Studio", "{} is left out: {}", entry.path().string(), error.what());
        }
    }
    Reply reply{200, Dump(ToJson(documents))};
    // The tag comes from the finished body, so it changes with the files and also when the
    // calendar writes other events. A caller that sends it back gets 304 without a body.
    reply.Tag = '"' + Sha256(reply.Body).substr(0, 16) + '"';
    if (request.get_header_value("If-None-Match") == reply.Tag) return {304, "", reply.Type, reply.Tag};
    return reply;
}

// Returns false when the name is no trouble, and `Tool` then goes on with its other switches. The
// parameters are checked for every kind, also for those that don't use them.
bool Studio::BeginTrouble(const std::string& name, const httplib::Request& request) {
    static const std::map<std::string, Kind> kinds{
        {"down", Kind::Down}, {"slow", Kind::Slow},   {"fail", Kind::Fail},    {"drop", Kind::Drop},
        {"cut", Kind::Cut},   {"limit", Kind::Limit}, {"garble", Kind::Garble}};
    const auto kind = kinds.find(name);
    if (kind == kinds.end()) return false;
    const bool isOnce = kind->second == Kind::Fail || kind->second == Kind::Drop;
    const double status = NumberOf(request, "status", 500);
    if (status < 300 || status > 599) throw BadRequest("status is none of an error");
    _troubles.Begin({.What = kind->second,
                     .At = request.get_param_value("at"),
                     .Times = static_cast<int>(NumberOf(request, "times", isOnce ? 1 : 0)),
                     .Seconds = NumberOf(request, "seconds", 3),
                     .Status = static_cast<int>(status),
                     .Code = request.has_param("code") ? request.get_param_value("code") : "INTERNAL_ERROR",
                     .BytesPerSecond = std::max(1, static_cast<int>(NumberOf(request, "bytes", 50'000)))});
    return true;
}

Studio::Reply Studio::Tool(const std::string& name, const httplib::Request& request, const Form& form) {
    // A page in a browser of this machine can send requests, too; it must not use the switches.
    if (request.has_header("Origin")) throw Refusal(403, "NO_TOOL", "the switches are for tools of this machine");
    const std::string device = request.get_param_value("device");
    if (request.method == "GET") {
        if (name == "devices") {
            std::scoped_lock lock(_accountsMutex);
            return {200, Dump(_accounts.Describe(device))};
        }
        if (name != "log") throw Refusal(404, "UNKNOWN_SWITCH", "there is no such switch");
        std::scoped_lock lock(_mutex);
        return {200, Dump(Json(_log))};
    }

    if (BeginTrouble(name, request)) return {200, "{}"};
    // Settings are written below while both locks are held, so a reader needs only one of them.
    // Requests to the store and the accounts wait until the switch is done.
    std::scoped_lock accountsLock(_accountsMutex);
    if (name == "up") {
        _troubles.End(request.get_param_value("at"));
        std::scoped_lock lock(_mutex);
        // With `at`, only troubles are ended; without it, hidden bundles come back too.
        if (!request.has_param("at")) _hiddenBundles.clear();
    } else if (name == "hide") {
        std::scoped_lock lock(_mutex);
        _hiddenBundles.insert(request.get_param_value("id"));
    } else if (name == "pass") {
        const double milliseconds = NumberOf(request, "seconds", 0) * 1000;
        // Adds to what has passed before: 60 seconds twice make 120000 milliseconds.
        SetSetting("passed", std::to_string(Number("passed") + static_cast<std::int64_t>(milliseconds)));
    } else if (name == "now") {
        const auto date = Date::Parse(request.get_param_value("date"));
        if (!date) throw BadRequest("date is none");
        // Stores the distance to the real clock rather than the date, so time runs on from there.
        SetSetting("passed", std::to_string(date->ToUnixMilliseconds() - Clock::UtcNow().ToUnixMilliseconds()));
    } else if (name == "hold") {
        // Time stands still at this moment; 0 or no `at` lets it run again.
        SetSetting("heldAt", std::to_string(static_cast<std::int64_t>(NumberOf(request, "at", 0) * 1000)));
    } else if (name == "set") {
        for (const char* number : {"syncApiServerPeriodSec", "switchAltTimeoutSec"}) {
            if (!request.has_param(number)) continue;
            const auto value = static_cast<std::int64_t>(NumberOf(request, number, 0));
            // Fractions are cut off before the check, so 0.5 becomes 0 and is refused.
            if (value < 1) throw BadRequest(std::string(number) + " is too small");
            SetSetting(number, std::to_string(value));
        }
        if (request.has_param("countryCode")) SetSetting("countryCode", request.get_param_value("countryCode"));
    } else if (name == "events") {
        SetSetting("doEventsRun", request.get_param_value("run") == "false" ? "0" : "1");
        // A start that is already set stays, so asking again doesn't move the calendar.
        if (request.has_param("soon") && Number("calendarBegins") == 0) {
            const Date today = Date::FromUnixMilliseconds(Now()).ToLocal().Midnight();
            SetSetting("calendarBegins", std::to_string((today + TimeSpan::Days(3)).Ticks));
        }
    } else if (name == "forget") {
        _accounts.ForgetEverything();
    } else if (name == "store") {
        _bank.Switch(request.get_param_value("do"), request.get_param_value("what"), request.get_param_value("domain"));
    } else if (name == "age") {
        _accounts.AgeToken(device);
    } else if (name == "conflict") {
        // `ReadForm` puts a body that is no form into one part without a name, hence the empty
        // name here. An empty body means that no state is given.
        const bool hasState = !form.Parts.empty() && !form.Parts[0].Text.empty();
        _accounts.SaveBehindItsBack(device, hasState ? std::optional(form.NeedJson("")) : std::nullopt);
    } else if (name == "knockout") {
        _accounts.KnockOut(device);
    } else if (name == "login") {
        const std::string token =
            _accounts.GiveAccess(request.get_param_value("network"), request.get_param_value("user"));
        return {200, Dump({{"accessToken", token}})};
    } else if (name == "signout") {
        _accounts.KeepSaveAtSignOut(request.get_param_value("keep") == "true");
    } else {
        throw Refusal(404, "UNKNOWN_SWITCH", "there is no such switch");
    }
    return {200, "{}"};
}

// The database comes first: if it throws, the value in memory stays as it was. This takes
// `_mutex`, so a caller must not hold it.
void Studio::SetSetting(const std::string& name, const std::string& value) {
    _database.Run("INSERT OR REPLACE INTO settings VALUES (?, ?)", name, value);
    std::scoped_lock lock(_mutex);
    _settings[name] = value;
}

// A held time wins over everything that has passed. The caller holds one of the two locks.
std::int64_t Studio::Now() const {
    const std::int64_t heldAt = Number("heldAt");
    return heldAt != 0 ? heldAt : Clock::UtcNow().ToUnixMilliseconds() + Number("passed");
}

std::int64_t Studio::Number(const char* setting) const {
    return std::stoll(_settings.at(setting));
}

// Returns false when the studio is ending. The lock is released during the sleep, so other
// requests go on, but a caller must not hold `_mutex` already.
bool Studio::Wait(double seconds) {
    std::unique_lock lock(_mutex);
    return !_ending.wait_for(lock, std::chrono::duration<double>(seconds), [this] { return _isEnding; });
}

#pragma once

#include "studio/Server/Accounts.h"
#include "studio/Server/PracticeBank.h"
#include "studio/Server/Publication.h"
#include "studio/Server/Troubles.h"

#include <atomic>
#include <condition_variable>
#include <deque>
#include <httplib.h>
#include <set>
#include <thread>

/// The whole studio on one port, which only this machine can reach: the configuration server, the backend, the
/// synchronisation, the content and the remote configuration. `README.md` beside this folder describes each request,
/// and the switches that cause trouble.
class Studio {
public:
    struct Folders {
        std::filesystem::path Data;           // saves and purchases
        std::filesystem::path Content;        // packed bundles
        std::filesystem::path Configuration;  // one document per key
    };

    /// Listens from now on, on any free port when none is named. The data folder's file `port` holds the number.
    /// Without `doEventsRun` the calendar has no events, until a switch starts it.
    explicit Studio(Folders folders, int port = 0, bool doEventsRun = false);
    ~Studio();

    int Port() const { return _port; }
    /// How many answers are delayed now, because the studio was told to be slow.
    int HeldAnswers() const { return _heldAnswers; }

private:
    struct Reply {
        int Status = 200;
        std::string Body;
        std::string Type = "application/json";
        std::string Tag = "";
    };

    void Listen(int port);
    void Serve(const httplib::Request& request, httplib::Response& response, const Form& form);
    void Send(const httplib::Request& request, httplib::Response& response, const Reply& reply,
              const std::vector<Troubles::Trouble>& troubles);
    void Record(const httplib::Request& request, const Form& form, int status, double seconds);

    Reply Answer(const httplib::Request& request, const Form& form);
    Reply ConfigurationServer(const std::vector<std::string>& path) const;
    Reply ChangedBundles(const Form& form);
    Reply Content(const std::vector<std::string>& path);
    Reply RemoteConfiguration(const httplib::Request& request) const;
    Reply Tool(const std::string& name, const httplib::Request& request, const Form& form);
    bool BeginTrouble(const std::string& name, const httplib::Request& request);

    /// Milliseconds since 1970, by the studio's own clock.
    std::int64_t Now() const;
    void SetSetting(const std::string& name, const std::string& value);
    std::int64_t Number(const char* setting) const;
    /// False when the studio ends in the meantime.
    bool Wait(double seconds);

    const Folders _folders;
    Database _database;
    Accounts _accounts;
    PracticeBank _bank;
    std::mutex _accountsMutex;  // guards the three above; locked before `_mutex` where both are needed
    Publication _publication;
    Troubles _troubles;

    mutable std::mutex _mutex;  // guards what follows
    std::condition_variable _ending;
    bool _isEnding = false;
    /// Changed only with both mutexes locked, so one of them is enough for reading.
    std::map<std::string, std::string> _settings;
    std::set<std::string> _hiddenBundles;
    std::deque<Json> _log;

    httplib::Server _server;
    int _port = 0;
    std::thread _listener;
    std::atomic<int> _heldAnswers = 0;
};

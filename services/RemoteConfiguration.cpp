/*
 * Keeps fetched texts, active texts and defaults apart. Fetch replaces the fetched set as a whole,
 * Activate copies it to the active set, and GetText looks there first and then in the defaults. A
 * new text is therefore visible only after Fetch and then Activate. The file holds the first two
 * sets; defaults have to be set again after each start.
 */
#include "services/RemoteConfiguration.h"

#include "engine/Core/Clock.h"
#include "engine/Core/Files.h"
#include "engine/Core/Log.h"
#include "engine/Core/RecordJson.h"

namespace fs = std::filesystem;

template <class V>
struct JsonForm<std::map<std::string, V, std::less<>>> : JsonMapForm<std::map<std::string, V, std::less<>>> {};

LocalRemoteConfiguration::Source LocalRemoteConfiguration::FromFolder(std::string folder) {
    return [folder] {
        return Tasks::OnWorker([folder] {
            Values texts;
            std::error_code none;
            // A missing folder ends the loop at once without an error, so the fetch succeeds with
            // an empty set.
            for (const auto& entry : fs::directory_iterator(folder, none))
                if (entry.path().extension() == ".json")
                    texts[entry.path().stem().string()] = Files::Read(entry.path()).value_or("");
            return texts;
        });
    };
}

LocalRemoteConfiguration::LocalRemoteConfiguration(std::string file, Source source)
    : _file(std::move(file)), _source(std::move(source)) {
    try {
        if (const auto text = Files::Read(_file)) ReadJson(*text, _memory);
    } catch (const Error& error) {
        // The next fetch gets everything again.
        Log::Warning("RemoteConfiguration", "{} is left out: {}", _file, error.what());
        // Drops anything that was read before the error.
        _memory = {};
    }
}

Task<> LocalRemoteConfiguration::SetFetchTimeout(TimeSpan timeout) {
    _timeout = timeout;
    co_return;
}

Task<> LocalRemoteConfiguration::SetDefaults(Values defaults) {
    _defaults = std::move(defaults);
    co_return;
}

Task<> LocalRemoteConfiguration::Fetch(TimeSpan cacheExpiration) {
    const TimeSpan age = Clock::UtcNow() - _memory.FetchedAt;
    // With an expiration of one hour, an age of 20 minutes returns here and 60 minutes asks again.
    // A negative age, after the clock was set back, asks again too, as does an expiration of zero.
    if (age >= TimeSpan{} && age < cacheExpiration) {
        _status = FetchStatus::Success;
        co_return;
    }
    _status = FetchStatus::Pending;
    if (_trouble != FetchStatus::Success) {
        _status = _trouble;
        throw Error("the studio gave no configuration");
    }
    try {
        // If Ask throws, the earlier texts and their time stay as they were.
        _memory.Fetched = co_await Ask();
    } catch (...) {
        _status = FetchStatus::Error;
        throw;
    }
    _memory.FetchedAt = Clock::UtcNow();
    _status = FetchStatus::Success;
    Save();
}

Task<RemoteConfiguration::Values> LocalRemoteConfiguration::Ask() const {
    // WhenAny gets a list of tasks without a result, so this wraps the answer; the value is read
    // from `answer` itself.
    const auto finish = [](Task<Values> task) -> Task<> { co_await task; };
    const Task<Values> answer = _source();
    CancellationSource waiting;
    std::vector<Task<>> either;
    either.push_back(finish(answer));
    either.push_back(Tasks::Delay(_timeout.TotalSeconds(), waiting.Token()));
    co_await Tasks::WhenAny(std::move(either));
    waiting.Cancel();
    // An answer that is there by now counts, even if the delay ended first.
    if (!answer.IsDone()) throw Error("the studio took too long");
    co_return answer.Get();
}

Task<> LocalRemoteConfiguration::Activate() {
    // Equal sets need no new write of the file.
    if (_memory.Active == _memory.Fetched) co_return;
    _memory.Active = _memory.Fetched;
    Save();
}

std::string LocalRemoteConfiguration::GetText(std::string_view key) const {
    // An active text wins even when it is empty: "" hides the default, while a missing key falls
    // through to it.
    for (const Values* texts : {&_memory.Active, &_defaults})
        if (const auto text = texts->find(key); text != texts->end()) return text->second;
    return "";
}

void LocalRemoteConfiguration::Save() const {
    Files::Write(_file, WriteJson(_memory));
}

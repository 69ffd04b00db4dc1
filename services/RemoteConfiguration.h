#pragma once

#include "engine/Core/Date.h"
#include "engine/Core/Record.h"
#include "engine/Core/Task.h"

#include <functional>
#include <map>
#include <string>
#include <string_view>

/// The texts by which the studio changes the game's settings: one JSON document for each key. The last ones received
/// are kept.
class RemoteConfiguration {
public:
    using Values = std::map<std::string, std::string, std::less<>>;
    enum class FetchStatus { None, Pending, Success, Throttled, Error, Unknown };

    virtual ~RemoteConfiguration() = default;
    virtual Task<> SetFetchTimeout(TimeSpan timeout) = 0;
    /// Used for keys for which the studio has no text.
    virtual Task<> SetDefaults(Values defaults) = 0;
    /// Asks the studio, unless its last answer is younger than this. Raises an error when that fails.
    virtual Task<> Fetch(TimeSpan cacheExpiration) = 0;
    virtual FetchStatus LastFetchStatus() const = 0;
    /// Makes the fetched texts valid.
    virtual Task<> Activate() = 0;
    /// "" when there is none.
    virtual std::string GetText(std::string_view key) const = 0;
};

/// Asks a source for all texts at once, and keeps the answer in a file.
class LocalRemoteConfiguration : public RemoteConfiguration {
public:
    /// Raises an error when there is no answer.
    using Source = std::function<Task<Values>()>;
    /// One document for each key, "<key>.json". Without the folder there are no texts.
    static Source FromFolder(std::string folder);

    LocalRemoteConfiguration(std::string file, Source source);
    /// The result of every fetch from now on; `Success` asks the source again.
    void SetTrouble(FetchStatus trouble) { _trouble = trouble; }

    Task<> SetFetchTimeout(TimeSpan timeout) override;
    Task<> SetDefaults(Values defaults) override;
    Task<> Fetch(TimeSpan cacheExpiration) override;
    FetchStatus LastFetchStatus() const override { return _status; }
    Task<> Activate() override;
    std::string GetText(std::string_view key) const override;

private:
    struct Memory {
        Date FetchedAt;
        Values Fetched;
        Values Active;
        RECORD(Memory, FetchedAt, Fetched, Active)
    };

    Task<Values> Ask() const;
    void Save() const;

    std::string _file;
    Source _source;
    TimeSpan _timeout = TimeSpan::Minutes(1);
    Values _defaults;
    Memory _memory;
    FetchStatus _status = FetchStatus::None;
    FetchStatus _trouble = FetchStatus::Success;
};

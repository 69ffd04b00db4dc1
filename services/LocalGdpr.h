#pragma once

#include "services/Gdpr.h"

#include <filesystem>

/// Stores the agreement in a file. To be asked again, delete it, or write a reason into it:
///
///     {"ask": "VersionUpdate"}
class LocalGdpr {
public:
    explicit LocalGdpr(std::string file) : _file(std::move(file)) {}

    KVODGDPRShowReason ReasonToAsk() const { return Read().ask; }
    void Accept(bool advertising);
    void Forget() { std::filesystem::remove(_file); }

private:
    struct Agreement {
        KVODGDPRShowReason ask = KVODGDPRShowReason::Initial;
        bool advertising = false;
        RECORD(Agreement, ask, advertising)
    };

    Agreement Read() const;

    std::string _file;
};

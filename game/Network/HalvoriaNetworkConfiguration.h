#pragma once

#include "engine/Core/Record.h"
#include "game/Protocol/INetworkConfiguration.h"

/// The addresses of this game's studio: those of "Settings/Network", or those of a local studio.
class HalvoriaNetworkConfiguration : public INetworkConfiguration {
public:
    /// Lives as long as the program.
    static HalvoriaNetworkConfiguration& Instance();

    std::string project() const override { return _settings.project; }
    std::vector<std::string> baseConfigServerUrls() const override { return _settings.baseConfigServerUrls; }

    /// A studio that runs on this machine: "http://127.0.0.1:8080".
    void UseLocalStudio(const std::string& address);
    /// "" when there is none.
    const std::string& LocalStudio() const { return _localStudio; }

private:
    struct Settings {
        std::string project;
        std::vector<std::string> baseConfigServerUrls;
        std::string platform;
        bool allowsPlainHttp = false;
        RECORD(Settings, project, baseConfigServerUrls, platform, allowsPlainHttp)
    };

    HalvoriaNetworkConfiguration();

    Settings _settings;
    std::string _localStudio;
};

/*
 * Stands in for the phone and gives the same answers on each run, so tests don't depend on the
 * machine. OpenUrl keeps the address in a list instead of opening anything, and a test sets
 * beforehand whether the attempt counts as a success.
 */
#pragma once

#include "services/Services.h"

#include <string>
#include <vector>

/// A phone that records what the game wants to open.
struct RecordingDevice : Device {
    std::string UniqueId() const override { return "phone-1"; }
    std::string SecretId() const override { return "secret-1"; }
    std::string Model() const override { return "Pear 7"; }
    std::string SystemName() const override { return "PearOS 3"; }
    std::string SystemLanguage() const override { return "German"; }
    std::string AppVersion() const override { return "1.2.3"; }
    std::string DataFolder() const override { return ""; }
    std::string LaunchReferrer() const override { return ""; }
    bool OpenUrl(const std::string& url) override {
        Opened.push_back(url);
        return CanOpen;
    }

    // OpenUrl records the address also when this is false, so a refused attempt can be checked
    // too.
    bool CanOpen = true;
    std::vector<std::string> Opened;
};

#pragma once

#include <string>

/// What was bought, where, and because of whom: for analytics.
struct PurchaseSourceInfo {
    std::string CharName;
    std::string CharId;
    std::string Source;
    std::string Type;
    std::string Id;
    std::string SexTag;
    float CharLevel = 0;
    bool IsLgbtCharacter = false;

    PurchaseSourceInfo() = default;
    explicit PurchaseSourceInfo(std::string source) : Source(std::move(source)) {}
};

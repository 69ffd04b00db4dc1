#pragma once

#include <string>
#include <utility>

class CharacterInfo;
class ISwipeableObject;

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
    PurchaseSourceInfo(std::string source, const ISwipeableObject& info);

    void CopyCharacterInfo(const CharacterInfo& info);
    PurchaseSourceInfo Clone() const { return *this; }
};

/// A screen that knows where purchases come from which begin above it.
struct IPurchaseSourceInfoScreen {
    virtual ~IPurchaseSourceInfoScreen() = default;
    virtual const PurchaseSourceInfo& SourceInfo() const = 0;
};

#pragma once

#include <string>
#include <utility>

class CharacterInfo;
class ISwipeableObject;

/// The context of a purchase for analytics: the screen, the kind of goods and the character.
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

/// A screen that gives its source to the purchases that start from it, for example in the store.
struct IPurchaseSourceInfoScreen {
    virtual ~IPurchaseSourceInfoScreen() = default;
    virtual const PurchaseSourceInfo& SourceInfo() const = 0;
};

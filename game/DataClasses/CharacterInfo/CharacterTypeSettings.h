#pragma once

#include "engine/Core/Record.h"
#include "engine/Draw/Texture.h"

#include <string>

class ISwipeableObject;

/// The round badges that mark special people, the same on every screen.
class CharacterTypeSettings {
public:
    static constexpr const char* LocalPath = "Settings/CharacterTypeSettings";

    /// Read when somebody asks for the first time.
    static const CharacterTypeSettings& Instance();

    /// Null for a common person, and for a card that is nobody.
    SpriteRef TryGetCharacterTypeIcon(const ISwipeableObject& card) const;

private:
    std::string _premiumIcon;
    std::string _epicIcon;
    std::string _ultimateIcon;
    RECORD(CharacterTypeSettings, _premiumIcon, _epicIcon, _ultimateIcon)
};

#pragma once

#include "engine/Core/Record.h"
#include "engine/Draw/Texture.h"

#include <string>

class ISwipeableObject;

/// The round badges that mark special characters on all screens.
class CharacterTypeSettings {
public:
    static constexpr const char* LocalPath = "Settings/CharacterTypeSettings";

    /// Loaded at the first call.
    static const CharacterTypeSettings& Instance();

    /// Null for common characters and for cards that aren't characters.
    SpriteRef TryGetCharacterTypeIcon(const ISwipeableObject& card) const;

private:
    std::string _premiumIcon;
    std::string _epicIcon;
    std::string _ultimateIcon;
    RECORD(CharacterTypeSettings, _premiumIcon, _epicIcon, _ultimateIcon)
};

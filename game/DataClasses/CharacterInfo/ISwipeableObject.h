#pragma once

#include "engine/Core/Event.h"
#include "engine/Core/Task.h"
#include "engine/Draw/Texture.h"
#include "game/Content/Model/Character/CharactersManifest.h"

/// A card of the deck: a character, or something else that can be swiped. Code that shows a card calls `Load` before
/// and `Unload` after. The pictures stay in memory while the card has users, and a little longer.
class ISwipeableObject : public Referable {
public:
    std::string Id;
    std::string GroupId;  ///< the story; empty when there is none
    ::CharacterType CharacterType = ::CharacterType::Common;
    /// In the player's language; empty until the texts are first loaded.
    std::string CharName;
    std::string DescShort;
    std::string DescLong;

    Event<> OnUpdated;  ///< texts or pictures have changed
    Event<> OnIconsUpdated;
    Event<> OnError;  ///< something couldn't be loaded

    virtual bool IsPlayable() const = 0;
    virtual bool IsLoaded() const = 0;
    /// True when texts and pictures are loaded. The caller counts as a user even if loading fails.
    virtual Task<bool> Load(const Referable& usageLink) = 0;
    virtual void Unload(const Referable& usageLink) = 0;
    /// Null until the pictures are loaded.
    virtual SpriteRef TryGetAvatar() = 0;
    virtual SpriteRef TryGetIcon() = 0;
};

#pragma once

#include "engine/Core/Event.h"
#include "engine/Core/Task.h"
#include "engine/Draw/Texture.h"
#include "game/Content/Model/Character/CharactersManifest.h"

/// A card of the deck: a person, or something else that can be swiped. Whoever shows one says so with `Load` and takes
/// it back with `Unload`; its pictures stay in memory as long as anybody shows it, and a little longer.
class ISwipeableObject : public Referable {
public:
    std::string Id;
    std::string GroupId;  ///< the story; "" when there is none
    ::CharacterType CharacterType = ::CharacterType::Common;
    /// In the player's language; empty until they were loaded for the first time.
    std::string CharName;
    std::string DescShort;
    std::string DescLong;

    Event<> OnUpdated;  ///< texts or pictures have changed
    Event<> OnIconsUpdated;
    Event<> OnError;  ///< something couldn't be loaded

    virtual bool IsPlayable() const = 0;
    virtual bool IsLoaded() const = 0;
    /// True when everything is there. The user counts from now on, also when this fails.
    virtual Task<bool> Load(const Referable& usageLink) = 0;
    virtual void Unload(const Referable& usageLink) = 0;
    /// Null until the pictures are loaded.
    virtual SpriteRef TryGetAvatar() = 0;
    virtual SpriteRef TryGetIcon() = 0;
};

#pragma once

#include "engine/Core/Event.h"
#include "game/Content/Model/Character/CharactersManifest.h"

#include <memory>

using CharactersManifestRef = std::shared_ptr<const CharactersManifest>;

/// The characters before this start, and the current ones. Null when they are unknown.
struct ManifestsLoadedEvent {
    CharactersManifestRef PreviousManifest;
    CharactersManifestRef CurrentManifest;
};

class ICharacterManifestProvider {
public:
    virtual ~ICharacterManifestProvider() = default;
    virtual const CharactersManifestRef& PreviousCharactersManifest() const = 0;
    virtual const CharactersManifestRef& CurrentCharactersManifest() const = 0;

    Event<const ManifestsLoadedEvent&> OnManifestsLoaded;
};

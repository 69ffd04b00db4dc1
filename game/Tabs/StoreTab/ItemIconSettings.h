#pragma once

#include "engine/Assets/Sprites.h"

/// The packaged pictures of the store's items, by name. Names come from configurations, so they are never used as
/// paths.
namespace ItemIconSettings {

/// Null when there is none.
SpriteRef GetSprite(std::string_view name);

}  // namespace ItemIconSettings

#pragma once

#include "engine/Assets/Sprites.h"

/// The packaged pictures of the store's things, by name. Names come from outside, so they are never taken for paths.
namespace ItemIconSettings {

/// Null when there is none.
SpriteRef GetSprite(std::string_view name);

}  // namespace ItemIconSettings

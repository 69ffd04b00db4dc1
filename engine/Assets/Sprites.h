#pragma once

#include "engine/Core/ClassInfo.h"
#include "engine/Draw/Texture.h"

#include <string_view>

/// Packaged pictures by their path, "Icons/gem". Each is read once and kept while it is in use; icons are kept for
/// good. A folder's Pictures.json gives the density of its pictures, and the borders that aren't stretched.
namespace Sprites {

/// A missing or broken picture is logged once and gives a visible stand-in, never null.
SpriteRef Find(std::string_view path);
bool Has(std::string_view path);
/// All pictures are read again from now on, for tests that change the resources.
void ForgetAll();
/// A sprite over a whole picture.
SpriteRef Make(std::string name, const Pixels& pixels, float density = 1, Wrap wrap = Wrap::Clamp);
SpriteRef Make(std::string name, std::shared_ptr<Texture> picture, float density = 1);

}  // namespace Sprites

template <>
struct FieldForm<SpriteRef> {
    static void Read(std::string_view text, SpriteRef& value, FieldContext&) {
        value = text.empty() ? nullptr : Sprites::Find(text);
    }
};

#pragma once

#include "engine/Core/Geometry.h"
#include "studio/Packer/Drawing.h"
#include "studio/Packer/Speech.h"

#include <string>
#include <variant>
#include <vector>

/// What goes into one bundle, before it is drawn and spoken.
struct Recipe {
    struct Icons {
        Drawing Icon;
        Drawing Avatar;
        Vec2 AvatarPivot;
    };
    struct Asset {
        std::string Name;
        std::variant<std::string, Drawing, Speech, Icons> What;
    };

    std::string Id;
    std::vector<Asset> Assets;

    /// The same one means the same bundle.
    std::string Fingerprint() const;
    std::string Bake() const;
};

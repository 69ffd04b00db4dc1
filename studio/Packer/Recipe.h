#pragma once

#include "engine/Core/Geometry.h"
#include "studio/Packer/Drawing.h"
#include "studio/Packer/Speech.h"

#include <string>
#include <variant>
#include <vector>

/// The content of one bundle, before pictures are drawn and voices are recorded.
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

    /// Equal fingerprints mean equal bundles.
    std::string Fingerprint() const;
    std::string Bake() const;
};

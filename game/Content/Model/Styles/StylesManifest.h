#pragma once

#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <string>
#include <vector>

/// Another look of the characters, used in some languages.
struct StyleConfigVO : IValidation {
    std::string styleId;
    std::vector<std::string> languages;  ///< lower case
    RECORD(StyleConfigVO, styleId, languages)

    bool IsValid() const override { return !styleId.empty() && !languages.empty(); }
};

struct StylesManifest : ConfigBase, IValidation {
    std::vector<StyleConfigVO> configurations;  ///< the preferred one first
    RECORD_OF(StylesManifest, ConfigBase, configurations)

    bool IsValid() const override { return !configurations.empty(); }
};

#pragma once

#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <string>
#include <string_view>
#include <vector>

/// The strength of the blur at one place of the game.
struct BlurPlacementConfig {
    std::string id;
    int sizeDivisor = 16;  ///< the factor by which the blurred copy is smaller
    int samples = 16;

    RECORD(BlurPlacementConfig, id, sizeDivisor, samples)
};

struct BlurConfigIds {
    static constexpr const char* Default = "default_blur_config";
    static constexpr const char* Photo = "photo_blur_config";
    static constexpr const char* Cutscene = "cutscene_blur_config";
};

struct BlurConfig : ConfigBase, IInitializable {
    static constexpr const char* LogChannel = "BlurConfig";

    BlurPlacementConfig defaultBlurPlacementConfig;
    std::vector<BlurPlacementConfig> blurPlacementConfigs;

    /// An unknown id gives the default, with a line in the log.
    const BlurPlacementConfig& GetConfig(std::string_view id) const;
    void Initialize() override;

    RECORD_OF(BlurConfig, ConfigBase, defaultBlurPlacementConfig, blurPlacementConfigs)
};

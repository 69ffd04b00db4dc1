#pragma once

#include "game/Currencies/Reward.h"
#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <vector>

struct AdsCarouselItemConfig {
    std::string title;  ///< shown as it is
    Reward reward;
    bool isFree = false;  ///< needs no advert

    RECORD(AdsCarouselItemConfig, title, reward, isFree)
};

struct AdsCarouselLootBoxItemConfig {
    Reward reward;
    float dropChance = 0.2f;

    RECORD(AdsCarouselLootBoxItemConfig, reward, dropChance)
};

/// The rewards of the loot box at the end of the carousel. If the chances add up to less than 1, the box can be empty.
struct AdsCarouselLootBoxConfig {
    std::vector<AdsCarouselLootBoxItemConfig> itemConfigs;

    /// The rarest item first.
    std::vector<AdsCarouselLootBoxItemConfig> Sorted() const;
    /// `fraction` is from 0 to 1, both included.
    Reward GetRewardAt(double fraction) const;

    RECORD(AdsCarouselLootBoxConfig, itemConfigs)
};

struct NonVipFinalAdsCarouselItemConfig {
    float durationInHours = 6;  ///< of silver VIP

    RECORD(NonVipFinalAdsCarouselItemConfig, durationInHours)
};

/// The items of the advert carousel.
struct AdCarouselConfig : ConfigBase, IValidation {
    static constexpr const char* Key = "ad_carousel_config";
    static constexpr const char* LogChannel = "AdCarouselConfig";

    bool isEnabled = true;
    bool isTitleDesignationEnabled = true;
    int appInstallLaunchDelayHours = 24;
    int delayBetweenAdViewsInSeconds = 60;
    NonVipFinalAdsCarouselItemConfig nonVipFinalAdsCarouselItemConfig;
    AdsCarouselLootBoxConfig adsCarouselLootBoxConfig;
    std::vector<AdsCarouselItemConfig> adsCarouselItemConfigs;

    bool IsValid() const override;

    RECORD_OF(AdCarouselConfig, ConfigBase, isEnabled, isTitleDesignationEnabled, appInstallLaunchDelayHours,
              delayBetweenAdViewsInSeconds, nonVipFinalAdsCarouselItemConfig, adsCarouselLootBoxConfig,
              adsCarouselItemConfigs)
};

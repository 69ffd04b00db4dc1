#pragma once

#include "game/Currencies/Reward.h"

#include <string>
#include <vector>

/// A small tile takes half a row, every other one a whole row.
enum class StoreItemBackroundSize { Small = 0, Big = 1, Medium = 2, Tiny = 3 };
DESCRIBE_ENUM(StoreItemBackroundSize, Small, Big, Medium, Tiny)

struct PlatformSpecificReward {
    int targetPlatform = 0;
    std::vector<Reward> rewards;

    RECORD(PlatformSpecificReward, targetPlatform, rewards)
};

/// One item of the store with its product, texts and rewards. A booster's amount is in hours.
struct StoreData {
    std::string Name;
    std::string Sku;
    float Discount = 0;  ///< percent
    StoreItemBackroundSize BackgroundSize = StoreItemBackroundSize::Small;
    std::string TagId;
    std::string SpecialText;  ///< the localization key of the title
    std::string DescriptionKey;
    std::string GradientColor;
    std::vector<Reward> Rewards;
    std::vector<PlatformSpecificReward> PlatformSpecificRewards;

    /// The rewards of the running platform.
    const std::vector<Reward>& ActualRewards() const;
    void SetActualRewards(std::vector<Reward> rewards);
    /// The rewards after conversion, as they would be added now.
    std::vector<Reward> ProcessedRewards() const;

    RECORD(StoreData, Name, Sku, Discount, BackgroundSize, TagId, SpecialText, DescriptionKey, GradientColor, Rewards,
           PlatformSpecificRewards)
};

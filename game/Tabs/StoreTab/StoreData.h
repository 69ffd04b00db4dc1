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

/// One thing of the store: what it is called, how it looks, and what the bank pays for it. A booster counts in hours.
struct StoreData {
    std::string Name;
    std::string Sku;
    float Discount = 0;  ///< percent
    StoreItemBackroundSize BackgroundSize = StoreItemBackroundSize::Small;
    std::string TagId;
    std::string SpecialText;  ///< the key of its title
    std::string DescriptionKey;
    std::string GradientColor;
    std::vector<Reward> Rewards;
    std::vector<PlatformSpecificReward> PlatformSpecificRewards;

    /// Those of the running platform.
    const std::vector<Reward>& ActualRewards() const;
    void SetActualRewards(std::vector<Reward> rewards);
    /// As they would be paid now.
    std::vector<Reward> ProcessedRewards() const;

    RECORD(StoreData, Name, Sku, Discount, BackgroundSize, TagId, SpecialText, DescriptionKey, GradientColor, Rewards,
           PlatformSpecificRewards)
};

#pragma once

#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <string>
#include <vector>

/// For how many gems and how long the silver VIP is sold, and what is said of it.
struct SilverVipMembershipConfig : ConfigBase, IValidation {
    static constexpr const char* Key = "silver_vip_membership_config";

    struct PurchaseConfig {
        int price = 0;
        int days = 0;
        std::string badgeType;
        std::string badgeText;  ///< a key, or the words themselves
        RECORD(PurchaseConfig, price, days, badgeType, badgeText)
    };

    std::vector<PurchaseConfig> purchaseConfigs;
    int selectedByDefaultIndex = 1;
    std::vector<std::string> benefits;  ///< keys
    float renewReminderHours = 2;       ///< 0 turns the reminder off

    bool IsValid() const override;

    RECORD_OF(SilverVipMembershipConfig, ConfigBase, purchaseConfigs, selectedByDefaultIndex, benefits,
              renewReminderHours)
};

#pragma once

#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <string>
#include <vector>

/// The options of the silver VIP with their prices, and the texts of its benefits.
struct SilverVipMembershipConfig : ConfigBase, IValidation {
    static constexpr const char* Key = "silver_vip_membership_config";

    struct PurchaseConfig {
        int price = 0;
        int days = 0;
        std::string badgeType;
        std::string badgeText;  ///< a localization key, or the text itself
        RECORD(PurchaseConfig, price, days, badgeType, badgeText)
    };

    std::vector<PurchaseConfig> purchaseConfigs;
    int selectedByDefaultIndex = 1;
    std::vector<std::string> benefits;  ///< localization keys
    float renewReminderHours = 2;       ///< 0 turns the reminder off

    bool IsValid() const override;

    RECORD_OF(SilverVipMembershipConfig, ConfigBase, purchaseConfigs, selectedByDefaultIndex, benefits,
              renewReminderHours)
};

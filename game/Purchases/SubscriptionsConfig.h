#pragma once

#include "engine/Core/Date.h"
#include "game/Managers/RemoteConfig/ConfigBase.h"
#include "game/Purchases/IBenefits.h"

enum class SubscriptionDurationType { Days = 0, Weeks = 1, Months = 2 };
DESCRIBE_ENUM(SubscriptionDurationType, Days, Weeks, Months)

/// One subscription product, with the length of its billing period.
struct SubscriptionData {
    std::string Sku;
    SubscriptionDurationType DurationType = SubscriptionDurationType::Days;
    SubscriptionBenefits Benefits = SubscriptionBenefits::VipPass;
    int Duration = 0;
    std::string TitleKey;
    std::string ShortTitleKey;
    std::string PerTimeKey;

    /// The date one billing period later.
    Date Extend(Date date) const;

    RECORD(SubscriptionData, Sku, DurationType, Benefits, Duration, TitleKey, ShortTitleKey, PerTimeKey)
};

struct SubscriptionsConfig : ConfigBase {
    static constexpr const char* LogChannel = "SubscriptionsConfig";

    std::vector<std::string> Availables{"com.brakvold.halvoria.vip_pass1"};  ///< on sale, in display order
    std::vector<SubscriptionData> Subscriptions{{.Sku = "com.brakvold.halvoria.vip_pass1", .Duration = 1}};
    std::string SelectedByDefaultSku;

    /// Null, with a line in the log, when there is none.
    const SubscriptionData* GetSubscription(const std::string& sku) const;
    /// The same without the log line.
    const SubscriptionData* Find(const std::string& sku) const;

    RECORD_OF(SubscriptionsConfig, ConfigBase, Availables, Subscriptions, SelectedByDefaultSku)
};

/// What players with the gold VIP get every day.
struct SubscriptionsBonusConfig : ConfigBase {
    int DailyBonusCoefficient = 10;
    int EverydayBoostHours = 12;

    RECORD_OF(SubscriptionsBonusConfig, ConfigBase, DailyBonusCoefficient, EverydayBoostHours)
};

/// The localization keys of the gold VIP's benefits.
struct SubscriptionBenefitsConfig : ConfigBase {
    std::vector<std::string> Benefits{"vip_benefit_exclusive_chars", "vip_pass_benefit01", "vip_pass_benefit02",
                                      "vip_benefit_goldev_avatars"};

    RECORD_OF(SubscriptionBenefitsConfig, ConfigBase, Benefits)
};

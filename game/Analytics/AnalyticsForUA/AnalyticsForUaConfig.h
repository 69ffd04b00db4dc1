#pragma once

#include "game/Currencies/CurrencyType.h"
#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <string>
#include <vector>

/// The ids of the milestone events. "{count}" is replaced with the number that was reached.
namespace AnalyticsForUaEvents {

inline constexpr const char* SessionTime = "qv_cumulative_session_time_{count}min";
inline constexpr const char* FirstSessionTime = "qv_first_session_time_{count}min";
inline constexpr const char* Matched = "character_matched_{count}";
inline constexpr const char* MatchedDaily = "character_matched_daily_{count}";
inline constexpr const char* LevelUp = "level_up_{count}";
inline constexpr const char* LevelUpCumulative = "level_up_cumulative_{count}";
inline constexpr const char* PhotoOpened = "photo_opened_{count}";
inline constexpr const char* ChatStarted = "chat_started_{count}";
inline constexpr const char* ChatStartedDaily = "chat_started_daily_{count}";
inline constexpr const char* AudioOpened = "audio_opened_{count}";

/// The event for spending on one kind of character: "currency_spent_male_lgbt_{count}" or, for the sum of all
/// purchases, "currency_spent_male_lgbt_cumulative_{count}".
std::string Spent(bool isMale, bool isLgbt, bool isCumulative);

}  // namespace AnalyticsForUaEvents

struct AnalyticsForUaEventConfig {
    struct EventConfig {
        int quantity = 0;
        bool needRepeat = false;  ///< each multiple is reported, too

        RECORD(EventConfig, quantity, needRepeat)
    };

    std::string eventId;
    std::vector<EventConfig> eventConfiguration;

    RECORD(AnalyticsForUaEventConfig, eventId, eventConfiguration)
};

struct AnalyticsForUaConfig : ConfigBase {
    static constexpr const char* Key = "session_time_analytics_config";

    std::vector<AnalyticsForUaEventConfig> sessionTimeEventDataList;
    std::vector<AnalyticsForUaEventConfig> playerEventDataList;
    std::vector<AnalyticsForUaEventConfig> characterSpendingEventsList;

    RECORD_OF(AnalyticsForUaConfig, ConfigBase, sessionTimeEventDataList, playerEventDataList,
              characterSpendingEventsList)
};

/// The values of the currencies, in cents.
struct AnalyticsForUaCurrencyConfig : ConfigBase {
    static constexpr const char* Key = "currency_analytics_config";

    struct CurrencyConfig {
        CurrencyType currencyType = CurrencyType::Gems;
        float amountPerUnit = 0;

        RECORD(CurrencyConfig, currencyType, amountPerUnit)
    };
    std::vector<CurrencyConfig> currencyConfig;

    RECORD_OF(AnalyticsForUaCurrencyConfig, ConfigBase, currencyConfig)
};

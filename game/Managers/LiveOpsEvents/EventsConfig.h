#pragma once

#include "engine/Core/Date.h"
#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <string>
#include <vector>

struct EventPeriodicityConfig {
    std::string StartDate;
    std::string EndDate;

    RECORD(EventPeriodicityConfig, StartDate, EndDate)
};

/// One event of the schedule. Its dates are texts like "25.12.2026 18:00", in local time.
struct EventConfig {
    /// Includes its start and its end.
    struct Period {
        Date Start;
        Date End;
        bool Contains(Date date) const { return Start <= date && date <= End; }
    };

    std::string EventName;
    std::string StartDate;  ///< must be valid even if the event has periods
    std::string EndDate;
    std::vector<std::string> Languages;  ///< codes in upper case; the event runs only in these languages
    std::vector<std::string> Characters;
    std::vector<std::string> NotificationTypes;
    float HoursOffsetBeforeStartDateToShowPopup = 0;
    float AppInstallLaunchDelayHours = -1;  ///< when negative, `generalAppInstallLaunchDelayHours` applies
    float Discount = 0;                     ///< 0.3 is 30 %
    std::vector<EventPeriodicityConfig> PeriodicityConfigs;

    /// Set by `Init` from the texts above.
    std::vector<Period> Periods;
    bool IsValid = false;

    void Init();
    /// The running period, else the next one, else the last one. Null when no date could be read.
    const Period* FindPeriod(Date now) const;

    RECORD(EventConfig, EventName, StartDate, EndDate, Languages, Characters, NotificationTypes,
           HoursOffsetBeforeStartDateToShowPopup, AppInstallLaunchDelayHours, Discount, PeriodicityConfigs)
};

/// The schedule of events. It comes only from the studio; without it no event runs.
struct EventsConfig : ConfigBase, IInitializable {
    float generalAppInstallLaunchDelayHours = 24;  ///< no delay when negative
    std::vector<EventConfig> Events;

    void Initialize() override;
    /// How long after the install the event may first run.
    float GetLaunchDelayHours(const EventConfig& event) const;

    RECORD_OF(EventsConfig, ConfigBase, generalAppInstallLaunchDelayHours, Events)
};

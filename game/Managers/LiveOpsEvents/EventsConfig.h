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

/// One event of the schedule. Its dates are texts like "25.12.2026 18:00", and mean the player's own clock.
struct EventConfig {
    /// Both ends belong to it.
    struct Period {
        Date Start;
        Date End;
        bool Contains(Date date) const { return Start <= date && date <= End; }
    };

    std::string EventName;
    std::string StartDate;  ///< must be a date also where the periods count
    std::string EndDate;
    std::vector<std::string> Languages;  ///< the codes of those who see it, in upper case; without any it never runs
    std::vector<std::string> Characters;
    std::vector<std::string> NotificationTypes;
    float HoursOffsetBeforeStartDateToShowPopup = 0;
    float AppInstallLaunchDelayHours = -1;  ///< below zero the schedule's own counts
    float Discount = 0;                     ///< 0.3 is 30 %
    std::vector<EventPeriodicityConfig> PeriodicityConfigs;

    /// Read from the texts above by `Init`.
    std::vector<Period> Periods;
    bool IsValid = false;

    void Init();
    /// The one that runs, else the next one, else the last; null when no date could be read.
    const Period* FindPeriod(Date now) const;

    RECORD(EventConfig, EventName, StartDate, EndDate, Languages, Characters, NotificationTypes,
           HoursOffsetBeforeStartDateToShowPopup, AppInstallLaunchDelayHours, Discount, PeriodicityConfigs)
};

/// The schedule of events. It comes from the studio alone: without one, nothing runs.
struct EventsConfig : ConfigBase, IInitializable {
    float generalAppInstallLaunchDelayHours = 24;  ///< below zero there is no delay
    std::vector<EventConfig> Events;

    void Initialize() override;
    /// How long a new player waits for it.
    float GetLaunchDelayHours(const EventConfig& event) const;

    RECORD_OF(EventsConfig, ConfigBase, generalAppInstallLaunchDelayHours, Events)
};

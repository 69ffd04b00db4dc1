#pragma once

#include "engine/Core/Date.h"
#include "game/UIElements/Currency/CurrencyItem.h"

enum class RewardDayState { Promised, Later, Claimed, Active, Inactive };
DESCRIBE_ENUM(RewardDayState, Promised, Later, Claimed, Active, Inactive)

/// A tile with the reward of one day. Each state has a template of its own.
class RewardDay : public CurrencyItem {
    COMPONENT(RewardDay, CurrencyItem, DayText)

public:
    Ref<Label> DayText;
};

/// A row of daily rewards. When there are too many, the first claimed ones are left out, then the last ones.
///
///     <RewardDays Row.spacing="12" Row.expands="true" most="6"/>
class RewardDays : public Component {
    COMPONENT(RewardDays, Component, _most)

public:
    struct Day {
        Reward What;
        std::string Name;
        RewardDayState State = RewardDayState::Promised;
    };

    void Show(std::vector<Day> days);
    /// A day of a pack that is already bought.
    static Day OfBought(Reward reward, Date day, bool isClaimed);
    /// For example "Today" or "Tue".
    static std::string NameOfDay(Date day);

private:
    int _most = 7;
    std::vector<Ref<RewardDay>> _tiles;
};

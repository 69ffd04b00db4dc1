/*
 * Builds a row of tiles, one per day, from a list that the popups prepare. `OfBought` turns a date
 * and a claimed flag into such a day, and `Show` shortens the list and replaces the old tiles with
 * new ones, since the state decides which prefab a tile is made from.
 */
#include "game/PopUps/Offers/RewardDays.h"

#include "engine/Scene/Template.h"
#include "engine/Ui/LayoutElement.h"
#include "game/Game.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/TimeManager.h"

#include <fmt/format.h>

REGISTER_COMPONENT(RewardDay)
REGISTER_COMPONENT(RewardDays)

static constexpr float SmallestText = 0.65f;
// Added to the scaled text width: a text 100 wide gives a least width of 0.65 * 100 + 28 = 93.
static constexpr float TextMargin = 28;

void RewardDays::Show(std::vector<Day> days) {
    // With room for 7 and 9 days of which only the first is claimed, day 1 goes first, then day 9,
    // which leaves days 2 to 8.
    while (std::ssize(days) > _most)
        days.erase(days.front().State == RewardDayState::Claimed ? days.begin() : days.end() - 1);
    for (const auto& tile : std::exchange(_tiles, {}))
        tile->GetObject().Destroy();
    for (const Day& day : days) {
        // The enumerator's name is part of the path, for example "Prefabs/Offers/DayActive", so
        // renaming a state means renaming its prefab.
        auto& tile = Template::Create<RewardDay>(fmt::format("Prefabs/Offers/Day{}", NameOf(day.State)), &GetObject());
        tile.SetReward(day.What, day.State != RewardDayState::Inactive);
        tile.DayText->SetText(day.Name);
        // In some languages "Today" is much longer than "Tue", and a smaller font isn't enough to make it fit.
        tile.Get<LayoutElement>()->SetLeast({SmallestText * tile.DayText->PreferredWidth() + TextMargin, -1});
        _tiles.emplace_back(&tile);
    }
}

RewardDays::Day RewardDays::OfBought(Reward reward, Date day, bool isClaimed) {
    // A reward is due from the exact moment of its date on; a claimed one stays `Claimed` whatever
    // the date.
    const bool isDue = day <= Game::TimeManager()->Now();
    return {reward, NameOfDay(day),
            isClaimed ? RewardDayState::Claimed
            : isDue   ? RewardDayState::Active
                      : RewardDayState::Inactive};
}

std::string RewardDays::NameOfDay(Date day) {
    // Starts with Sunday, because `DayOfWeek` is used as the index.
    static constexpr const char* names[] = {"day_sunday",   "day_monday", "day_tuesday", "day_wednesday",
                                            "day_thursday", "day_friday", "day_saturday"};
    const bool isToday = day.Midnight() == Game::TimeManager()->Now().Midnight();
    return Localize(isToday ? "reward_today" : names[day.DayOfWeek()]);
}

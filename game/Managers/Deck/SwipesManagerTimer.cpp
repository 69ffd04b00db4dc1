/*
 * Deals cards by a single due date, _data->addSwipeDate; without a date the timer is stopped.
 * TryShowNextCharacter starts it once the queue is empty, UpdateTimers deals a card whenever it
 * has passed, and a full deck clears it. The counter of free common cards moves the date to the
 * next midnight once it reaches the daily limit, and CheckNewDay sets it back to 0.
 */
#include "game/DataClasses/CharacterInfo/ISwipeableObjectExtension.h"
#include "game/Managers/BalanceGeneralVars.h"
#include "game/Managers/Deck/CharactersStoreData.h"
#include "game/Managers/Deck/SwipesConfig.h"

#include <cmath>

// Refills the deck, with free cards over time or with bought ones.

void SwipesManager::UpdateTimers() {
    ExpirePendingMatches();
    // Has to run before the limit is tested, or yesterday's full counter would put off the next
    // card by another day.
    CheckNewDay();
    std::optional<Date>& due = _data->addSwipeDate;
    if (WaitForTomorrowAtLimit() || !due) return;

    const Date now = _surroundings.Now();
    const auto period = [&] { return GetSwipeRestoreTime(_surroundings.HadBoosterAt(*due)); };
    const auto isFull = [&] { return GetCharactersInQueueCount() >= _config.MaxCharactersInStack; };
    // The wait is never longer than one period from now, even if the clock was set back or the
    // period became shorter.
    due = std::min(*due, now + period());
    // A long absence is caught up card by card.
    while (due && *due < now) {
        if (!isFull()) {
            const ISwipeableObject* card = AddCharacterToPool();
            if (ISwipeableObjectExtension::IsCommon(card)) ++_data->addedFreeSwipesTodayCounter;
            if (WaitForTomorrowAtLimit()) return;
            // With a period of 30 minutes, a due date of 10:00 and the time at 11:10, cards are
            // dealt for 10:00, 10:30 and 11:00, and the next is due at 11:30. If there was no card
            // to deal, counting from now ends the loop at once.
            due = (card ? *due : now) + period();
        }
        if (isFull()) due.reset();
    }
}

void SwipesManager::TryShowNextCharacter() {
    if (!_data->addSwipeDate && !IsAnyCharsInQueue())
        _data->addSwipeDate = _surroundings.Now() + GetSwipeRestoreTime(_surroundings.HasBooster());
}

void SwipesManager::CheckNewDay() {
    // A date in the future, saved while the phone's clock was ahead, would delay the next new day.
    _data->lastSwipeAddDate = std::min(_data->lastSwipeAddDate, _surroundings.UtcNow());
    // The saved date is in UTC but days are compared in local time: from 23:50 to 00:10 on the
    // player's clock is a new day.
    if (_surroundings.Now().Midnight() <= _data->lastSwipeAddDate.ToLocal().Midnight()) return;
    _data->addedFreeSwipesTodayCounter = 0;
    _data->lastSwipeAddDate = _surroundings.UtcNow();
}

bool SwipesManager::IsSwipeRestoreLimit() const {
    return _data->addedFreeSwipesTodayCounter >= _config.SwipeRestoreMaximum;
}

bool SwipesManager::WaitForTomorrowAtLimit() {
    if (!IsSwipeRestoreLimit()) return false;
    _data->addSwipeDate = _surroundings.Now().Midnight() + TimeSpan::Days(1);
    return true;
}

double SwipesManager::Acceleration() const {
    const float factor = _surroundings.NewSwipesAcceleration();
    return factor > 0 ? factor : 1;
}

/// Whole minutes, at least one: with a period of 0 the loop in UpdateTimers would never end.
TimeSpan SwipesManager::GetSwipeRestoreTime(bool isBoosted) const {
    // For example, 45 minutes at an acceleration of 2 give 22.5, cut to 22; an acceleration of 100
    // gives 0, raised to 1.
    return TimeSpan::Minutes(std::max(1., std::floor(_config.RestoreTimeMins / (isBoosted ? Acceleration() : 1))));
}

void SwipesManager::ScaleTimeLeft(double factor) {
    const TimeSpan left = GetTimeUntilNewSwipe();
    if (left.Ticks > 0) _data->addSwipeDate = _surroundings.Now() + TimeSpan::Seconds(left.TotalSeconds() * factor);
}

// Negative both when no timer runs and when the card is overdue, so ScaleTimeLeft changes nothing
// in either case.
TimeSpan SwipesManager::GetTimeUntilNewSwipe() const {
    return _data->addSwipeDate ? *_data->addSwipeDate - _surroundings.Now() : TimeSpan{-1};
}

std::optional<Date> SwipesManager::CalculateTimeTillFullSwipes() const {
    const int missing = _config.MaxCharactersInStack - GetCharactersInQueueCount();
    if (missing <= 0 || !_data->addSwipeDate) return std::nullopt;
    // The first missing card comes at the due date and the others one unboosted period apart: with
    // 3 missing, 30 minutes each and 10:00 due, the result is 11:00.
    return *_data->addSwipeDate + TimeSpan::Minutes((missing - 1.) * _config.RestoreTimeMins);
}

void SwipesManager::ResetFreeCardLimitAndTimer() {
    _data->addedFreeSwipesTodayCounter = 0;
    _data->addSwipeDate = _surroundings.Now();
}

void SwipesManager::PurchaseOneProfile() {
    AddCharacters(1);
    _surroundings.SendEvent("Swipe_after_adv", {{"cost", _surroundings.GeneralSettings().PurchaseOneProfileCost}});
}

/// A free card may have arrived during the rewarded video; the one for the video comes in addition.
void SwipesManager::AddProfileForAdVideo() {
    AddCharacters(GetCommonCharactersInQueueCount() + 1);
    _surroundings.SendEvent("Adv_swipe", {});
}

void SwipesManager::PurchaseFullPack() {
    const BalanceGeneralVars& general = _surroundings.GeneralSettings();
    _surroundings.SendEvent("More_swipe_buy",
                            {{"cost", general.PurchaseProfilesCost}, {"amount", general.ProfilesForPurchase}});
    AddCharacters(general.ProfilesForPurchase);
}

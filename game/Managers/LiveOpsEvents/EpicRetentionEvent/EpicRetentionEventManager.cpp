/*
 * Connects the state machine of the retention event with the rest of the game: purchases, popups,
 * analytics, notification times and the handing over of the prize. The machine decides about days
 * and states and is driven by an update each second; this class works on the same saved data and
 * passes the machine's events on to its own listeners. The constructor subscribes to the machine
 * before it calls `Init`, because that call can already switch states and raise events.
 */
#include "game/Managers/LiveOpsEvents/EpicRetentionEvent/EpicRetentionEventManager.h"

#include "game/Analytics/AnalyticsController.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Extensions/BankExtensions.h"
#include "game/Game.h"
#include "game/Helpers/Store.h"
#include "game/KVOD/Bank/BankController.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Managers/Deck/SwipesManager.h"
#include "game/Managers/EpicCharacters/EpicCharactersManager.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/LiveOpsEvents/GameEventIds.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Managers/TimeManager.h"
#include "game/Player/Player.h"
#include "game/PopUps/EpicRetentionEvent/EpicRetentionEventPopup.h"
#include "game/Quests/QuestsManager.h"
#include "game/Storage/Storage.h"

using StateId = EpicRetentionEventStateId;

/// Sent to the store with an order, because it may be paid days later, when the streak has been reset.
struct RestorePayload {
    std::string id;
    // The days completed when the order was made, without the missed one.
    int Streak = 0;
    RECORD(RestorePayload, id, Streak)
};

static Date Today() {
    return Game::TimeManager()->Now().Midnight();
}

Task<> EpicRetentionEventManager::Build(Game& game) {
    // The manager and its machine keep a reference to this object, not a copy, so it must outlive
    // both.
    const auto& config = *Game::GameBalance()->GetConfig<EpicRetentionEventConfig>(EpicRetentionEventConfig::Key);
    auto& event = game.Build<EpicRetentionEventManager>(config, *Game::Storage(), *Game::QuestsManager());
    game.CallEverySecond(SlowUpdateStep::RetentionEvent, event, &EpicRetentionEventManager::SlowUpdate);
    co_return;
}

EpicRetentionEventManager::EpicRetentionEventManager(const EpicRetentionEventConfig& config, Storage& storage,
                                                     QuestsManager& quests)
    : _config(config),
      _storage(storage),
      _data(storage.GetOrNew<EpicRetentionEventData>()),
      _machine(config, *_data, quests) {
    _data->questCompleteCount = std::max(_data->questCompleteCount, 0);  // quests are counted up one by one from here
    // The player's choice not to be reminded lasts for the day of the last view. The first start
    // on a later day turns the reminder on again.
    if (_data->popupLastViewedDate.Midnight() < Today()) _data->isNeedNotifyToday = true;
    Game::BankController()->OnPurchaseSuccessReceived.Add(this, &EpicRetentionEventManager::OnPurchase);
    _machine.OnStateChanged.Add(this, [this](StateId state) { OnStateChanged(state); });
    _machine.OnCharacterChanged.Add(this, [this] { OnCharacterChanged(); });
    _machine.OnStreakIncreased.Add(this, [this] { OnStreakIncreased(); });
    _machine.OnProgressRestored.Add(this, [this] { SendProgress(); });
    _machine.OnDailyProgressIncreased.Add(this, [this] {
        // Equality, not "at least", because the count grows by one at a time: with a target of 7
        // the seventh quest sends the event and an eighth doesn't.
        if (_data->questCompleteCount == _data->questTargetCountCached) SendProgress();
        OnDailyProgressIncreased();
    });
    _machine.Init();
}

bool EpicRetentionEventManager::IsActiveState() const {
    const StateId state = _machine.CurrentState();
    return state != StateId::None && state != StateId::Stopped && state != StateId::Paused;
}

// Returns a reference, so the empty result needs a string that outlives the call. The other
// reference points into the saved data and changes with it.
const std::string& EpicRetentionEventManager::CharacterId() const {
    static const std::string nobody;
    return IsActiveState() ? _data->characterId : nobody;
}

// Uses the saved id in any state, unlike `CharacterId`, so it can return a character while the
// event is paused or stopped.
CharacterInfo* EpicRetentionEventManager::GetCharacter() const {
    return ChatsManager::GetInfoById(_data->characterId);
}

// --- The prize -------------------------------------------------------------------------------------------------------

bool EpicRetentionEventManager::IsCharacterEligibleToClaim(std::string_view characterId) const {
    return _machine.CurrentState() == StateId::WaitForMatch && _data->characterId == characterId;
}

void EpicRetentionEventManager::TryClaimReward(const std::string& characterId) {
    if (!IsCharacterEligibleToClaim(characterId)) return;
    // A copy, because the argument may refer to the saved id, which can change below.
    const std::string id = characterId;
    _storage.SaveTogether([&] {
        // The match normally ends the event; when there is no match, it ends here.
        Game::EpicCharactersManager()->SetCharacterPurchased(id, false);
        if (IsCharacterEligibleToClaim(id)) _machine.SwitchState(StateId::Stopped);
    });
    Game::SwipesManager()->SendMatchCharacterEvent(id, {{"match_type", GameEventIds::EpicRetentionEvent}});
}

// --- The days --------------------------------------------------------------------------------------------------------

Date EpicRetentionEventManager::GetDayFinishTimeStamp() const {
    return Today() + TimeSpan::Days(1) - TimeSpan::Seconds(1);
}

// Today counts as one of the days left. With a target of 5 and a streak of 2 there are 3, so the
// result is the midnight three days after the one that began today.
Date EpicRetentionEventManager::GetEventFinishTimeStamp() const {
    return Today() + TimeSpan::Days(DaysLeft());
}

// The same sum that the machine's on-hold state compares with the clock, so the displayed end
// matches the real one. The duration is read anew each time, so a changed configuration also
// applies to a hold that has begun.
Date EpicRetentionEventManager::GetOnHoldStateFinishTimeStamp() const {
    return _data->holdStartTimeStamp + _config.Hours(_config.holdDurationHours);
}

void EpicRetentionEventManager::Reset() {
    if (_machine.CurrentState() == StateId::OnHold) _machine.Reset();
}

void EpicRetentionEventManager::PurchaseRestore() {
    const CharacterInfo* character = GetCharacter();
    if (!character) return;
    // The streak travels with the order, so that it can be taken up again from a save that has
    // lost it. The condition passed last holds only while the missed day is still waiting to be
    // bought back.
    Game::BankController()->PurchaseProduct(_config.sku,
                                            PurchaseSourceInfo(GameEventIds::EpicRetentionEvent, *character),
                                            WriteJson(RestorePayload{GameEventIds::EpicRetentionEvent, _data->streak}),
                                            [this] { return _machine.CurrentState() == StateId::OnHold; });
}

/// The payment may arrive days later, or on a phone whose save doesn't have the missed day.
void EpicRetentionEventManager::OnPurchase(const PurchaseData& purchase) {
    if (purchase.ProductID != _config.sku && !Store::IsFormerOrderFrom(GameEventIds::EpicRetentionEvent, purchase))
        return;
    // An order without a readable payload counts as a streak of zero. That leaves the saved streak
    // as it is, because `RestoreProgress` takes the larger of the two.
    const auto ordered = BankExtensions::TryParsePayload<RestorePayload>(purchase.Purchase);
    // The machine refuses when there is no day to restore, for example when the event is stopped
    // or the character is already won. The purchase then goes to the store's compensation instead.
    if (!_machine.RestoreProgress(ordered ? ordered->Streak : 0)) Store::MakeGood(purchase.ProductID);
}

std::vector<BankStoreItem> EpicRetentionEventManager::GetAllStoreItems() const {
    return {{_config.sku, ProductType::Consumable, {}}};
}

void EpicRetentionEventManager::SendProgress() const {
    // The day is the one in progress: a streak of 2 is reported as day 3. This also fits a day
    // that was bought back, because the machine raises `OnProgressRestored` before it increases
    // the streak.
    Game::AnalyticsController()->SendEvent("epic_char_for_retention_progress",
                                           {{"day", _data->streak + 1},
                                            {"days_needed", _config.streakTargetCount},
                                            {"quests_needed", _data->questTargetCountCached},
                                            {"character_id", _data->characterId}});
}

// --- The popup and the notification ----------------------------------------------------------------------------------

EpicRetentionEventPopup* EpicRetentionEventManager::OpenEventPopup(PopupShowSource source) {
    auto* popup = Game::ScreenManager()->CreateScreen<EpicRetentionEventPopup>();
    if (popup) popup->Init(source == PopupShowSource::Start);
    return popup;
}

BaseScreen* EpicRetentionEventManager::ShowInfoPopupIfNeeded() {
    if (Game::Player()->IsFirstSession() || !_data->isNeedNotifyToday || !IsActiveState()) return nullptr;
    return OpenEventPopup(PopupShowSource::Start);
}

void EpicRetentionEventManager::TrackPopupViewed() {
    // The constructor compares this date with today at the next start of the game to decide
    // whether the popup may come up again.
    _data->popupLastViewedDate = Game::TimeManager()->Now();
}

bool EpicRetentionEventManager::NeedToShowNotification() const {
    return _data->stateId == StateId::Running && !_data->IsTodayGoalAchieved();
}

Date EpicRetentionEventManager::GetNotificationFireTime() const {
    // Counted back from the coming midnight: 8 hours give 16:00 today. That moment may already
    // have passed when this is called.
    return Today() + TimeSpan::Days(1) - _config.Hours(_config.notifyBeforeDayEndsHours);
}

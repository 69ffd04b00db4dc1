/*
 * Decides when to advertise or hand out the sign-in reward, and keeps the progress of that in a
 * saved record. The synchronisation's event sets the claim flag, after which
 * ShowRewardPopupsIfNeed opens the claim popup; until then it opens the info popup when play and
 * waiting time suffice. ClaimReward pays, and SetInfoPopupSeen moves on to the next waiting time.
 * Changes to the record are saved in the storage first and then announced to the synchronisation.
 */
#include "game/Synchronization/BindRewardManager.h"

#include "game/Managers/Chat/ChatsManager.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/RemoteConfig/ConfigRecord.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Managers/TimeManager.h"
#include "game/Player/Player.h"
#include "game/PopUps/Synchronization/BindRewardClaimPopup.h"
#include "game/PopUps/Synchronization/BindRewardInfoPopup.h"
#include "game/Storage/Storage.h"
#include "game/Synchronization/BindRewardConfig.h"
#include "game/Synchronization/SynchronizationWrapper.h"

#include <limits>

static const ConfigRecord<BindRewardConfig> bindRewardRecord("bind_reward_config", "Settings/BalanceConfig",
                                                             "BindRewardConfig");

struct BindRewardManager::BindRewardData {
    bool HasReceivedBindReward = false;
    Date LastBindRewardPopup;
    int SeenPopupTimes = 0;
    bool BindRewardCanBeClaimed = false;

    RECORD(BindRewardData, HasReceivedBindReward, LastBindRewardPopup, SeenPopupTimes, BindRewardCanBeClaimed)
    SAVE_ITEM("BindRewardData")
};

BindRewardManager::BindRewardManager(Storage& storage, SynchronizationWrapper& synchronization,
                                     GameBalance& gameBalance)
    : _storage(storage),
      _synchronization(synchronization),
      _data(storage.GetOrNew<BindRewardData>()),
      _config(*gameBalance.BindRewardConfig()) {
    synchronization.onBindRewardCanBeClaimed.Add(this, &BindRewardManager::SetBindRewardCanBeClaimed);
}

int BindRewardManager::GetRewardAmount() const {
    // A negative setting counts as 0, and at 0 no popup is shown.
    return std::max(0, _config.Gems);
}

bool BindRewardManager::HasReceivedBindReward() const {
    return _data->HasReceivedBindReward;
}

bool BindRewardManager::CanClaimReward() const {
    // Paying doesn't clear the claim flag, so both have to be tested.
    return _data->BindRewardCanBeClaimed && !_data->HasReceivedBindReward;
}

void BindRewardManager::SetBindRewardCanBeClaimed() {
    // Signing in may have replaced the save.
    _data = _storage.GetOrNew<BindRewardData>();
    // The save just fetched may already contain the payment.
    if (_data->HasReceivedBindReward) return;
    _data->BindRewardCanBeClaimed = true;
    Save(true);
}

bool BindRewardManager::ClaimReward() {
    // The flag is set before the gems are added, so a second call ends here without paying.
    if (std::exchange(_data->HasReceivedBindReward, true)) return false;
    Game::Player()->AddGems(GetRewardAmount(), "bind_reward");
    Save(true);
    return true;
}

BaseScreen* BindRewardManager::ShowRewardPopupsIfNeed() {
    if (_data->HasReceivedBindReward || GetRewardAmount() == 0) return nullptr;
    if (CanClaimReward()) return Game::ScreenManager()->CreateScreen<BindRewardClaimPopup>();
    if (!HasReachedInfoPopupCondition() || !EnoughTimePassedForInfoPopup()) return nullptr;
    return Game::ScreenManager()->CreateScreen<BindRewardInfoPopup>();
}

bool BindRewardManager::HasReachedInfoPopupCondition() const {
    // A purchase replaces the finished sessions below, but not the welcome bonus.
    if (!Game::Player()->WelcomeBonusCollected()) return false;
    return Game::Player()->HasBoughtSomething() ||
           Game::ChatsManager()->GetTotalFinishedSessions() >= _config.SessionsBeforeFirstPopup;
}

bool BindRewardManager::EnoughTimePassedForInfoPopup() const {
    // Before the first popup there is no meaningful date to measure from; the count of 0 then lets
    // the popup through whatever this gives.
    const TimeSpan passed = Game::TimeManager()->UtcNow() - _data->LastBindRewardPopup;
    return _data->SeenPopupTimes <= 0 || passed.TotalDays() >= GetInfoPopupDelayDays();
}

float BindRewardManager::GetInfoPopupDelayDays() const {
    const std::vector<float>& delays = _config.PopupDelayDays;
    // Without configured delays the popup comes only once.
    if (delays.empty()) return std::numeric_limits<float>::infinity();
    // With delays of 7, 14 and 28 days, one popup seen gives index 0 and so 7 days, two give 14,
    // and three or more stay at 28. The lower bound keeps a count of 0 from giving index -1.
    return delays[std::clamp(_data->SeenPopupTimes, 1, static_cast<int>(delays.size())) - 1];
}

void BindRewardManager::SetInfoPopupSeen() {
    ++_data->SeenPopupTimes;
    _data->LastBindRewardPopup = Game::TimeManager()->UtcNow();
    Save(false);
}

void BindRewardManager::Save(bool isImportant) {
    _storage.Save();
    _synchronization.RequireSynchronization(isImportant, {});
}

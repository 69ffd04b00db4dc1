#pragma once

#include "engine/Core/Task.h"
#include "game/KVOD/Bank/IStoreItemsProvider.h"
#include "game/Managers/LiveOpsEvents/EpicRetentionEvent/EpicRetentionEventConfig.h"
#include "game/Managers/LiveOpsEvents/EpicRetentionEvent/EpicRetentionEventStateMachine.h"

class BaseScreen;
class EpicRetentionEventPopup;
class Game;
class Storage;
struct PurchaseData;

/// Somebody rare for nothing: who completes a few quests on each of several days wins an epic person. A missed day can
/// be bought back, or the days begin again. It has no dates of its own: some weeks after one has ended the next begins.
class EpicRetentionEventManager : public Referable, public IStoreItemsProvider {
public:
    static constexpr const char* LogChannel = "EpicRetentionEvent";
    enum class PopupShowSource { Start = 0, Widget = 1 };

    EpicRetentionEventManager(const EpicRetentionEventConfig& config, Storage& storage, QuestsManager& quests);
    /// The step of the game's start.
    static Task<> Build(Game& game);
    void SlowUpdate() { _machine.Tick(); }

    const EpicRetentionEventConfig& Config() const { return _config; }
    const EpicRetentionEventData& Data() const { return *_data; }

    /// There is something to see and to do.
    bool IsActiveState() const;
    /// Whom the player plays for, or has won; "" while there is no event. Others had better promise somebody else.
    const std::string& CharacterId() const;
    CharacterInfo* GetCharacter() const;
    /// She is won: from now on nobody may sell her or give her away.
    bool IsCharacterEligibleToClaim(std::string_view characterId) const;
    /// Gives her to the player if she is the prize that waits.
    void TryClaimReward(const std::string& characterId);

    bool IsLastDay() const { return _data->streak == _config.streakTargetCount - 1; }
    /// Who has won has done enough days, whatever the next event will ask for.
    int TargetStreak() const {
        return _data->stateId == EpicRetentionEventStateId::WaitForMatch ? _data->streak : _config.streakTargetCount;
    }
    int DaysLeft() const { return _config.streakTargetCount - _data->streak; }
    /// The last second of today.
    Date GetDayFinishTimeStamp() const;
    /// The midnight that ends the last day, if none is missed from now on.
    Date GetEventFinishTimeStamp() const;
    /// Until then the missed day can be bought back.
    Date GetOnHoldStateFinishTimeStamp() const;
    void PurchaseRestore();
    /// Only while it is on hold: the days begin again.
    void Reset();

    // The popup.
    /// Null when the topmost screen keeps it back.
    EpicRetentionEventPopup* OpenEventPopup(PopupShowSource source);
    /// For the greetings; null when there is nothing to tell, or the player has seen enough of it today.
    BaseScreen* ShowInfoPopupIfNeeded();
    void SetDontRemindToday(bool isEnough) { _data->isNeedNotifyToday = !isEnough; }
    void TrackPopupViewed();

    // The phone's reminder that today's quests still wait.
    bool NeedToShowNotification() const;
    Date GetNotificationFireTime() const;

    std::vector<BankStoreItem> GetAllStoreItems() const override;

    Event<EpicRetentionEventStateId> OnStateChanged;
    /// `CharacterId` is somebody else now.
    Event<> OnCharacterChanged;
    Event<> OnStreakIncreased;
    Event<> OnDailyProgressIncreased;

private:
    void OnPurchase(const PurchaseData& purchase);
    void SendProgress() const;

    const EpicRetentionEventConfig& _config;
    Storage& _storage;
    std::shared_ptr<EpicRetentionEventData> _data;
    EpicRetentionEventStateMachine _machine;
};

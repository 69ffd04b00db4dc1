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

/// The epic retention event: the player wins an epic character by completing some quests on each of several days. A
/// missed day can be bought back, or the streak begins again. The event isn't in the schedule: it starts again some
/// time after the last one has ended.
class EpicRetentionEventManager : public Referable, public IStoreItemsProvider {
public:
    static constexpr const char* LogChannel = "EpicRetentionEvent";
    enum class PopupShowSource { Start = 0, Widget = 1 };

    EpicRetentionEventManager(const EpicRetentionEventConfig& config, Storage& storage, QuestsManager& quests);
    /// A step of the game's start.
    static Task<> Build(Game& game);
    void SlowUpdate() { _machine.Tick(); }

    const EpicRetentionEventConfig& Config() const { return _config; }
    const EpicRetentionEventData& Data() const { return *_data; }

    /// Whether the event is shown to the player.
    bool IsActiveState() const;
    /// The character that can be won, or is won and not claimed; empty while there is no event. Other features should
    /// offer other characters.
    const std::string& CharacterId() const;
    CharacterInfo* GetCharacter() const;
    /// Whether the character is won and waits to be claimed. Other features must not sell or give it away then.
    bool IsCharacterEligibleToClaim(std::string_view characterId) const;
    /// Gives the character to the player if it waits to be claimed.
    void TryClaimReward(const std::string& characterId);

    bool IsLastDay() const { return _data->streak == _config.streakTargetCount - 1; }
    /// After the win it is the reached streak, which stays the same if the configuration changes.
    int TargetStreak() const {
        return _data->stateId == EpicRetentionEventStateId::WaitForMatch ? _data->streak : _config.streakTargetCount;
    }
    int DaysLeft() const { return _config.streakTargetCount - _data->streak; }
    /// The last second of today.
    Date GetDayFinishTimeStamp() const;
    /// The midnight after the last day, if no day is missed from now on.
    Date GetEventFinishTimeStamp() const;
    /// When the time to buy back the missed day ends.
    Date GetOnHoldStateFinishTimeStamp() const;
    void PurchaseRestore();
    /// Begins the streak again. Ignored unless the event is on hold.
    void Reset();

    // The popup.
    /// Null when the topmost screen doesn't allow it yet.
    EpicRetentionEventPopup* OpenEventPopup(PopupShowSource source);
    /// A step of the popups at the start of the game. Null when the popup isn't shown.
    BaseScreen* ShowInfoPopupIfNeeded();
    void SetDontRemindToday(bool isEnough) { _data->isNeedNotifyToday = !isEnough; }
    void TrackPopupViewed();

    // The notification about unfinished quests.
    bool NeedToShowNotification() const;
    Date GetNotificationFireTime() const;

    std::vector<BankStoreItem> GetAllStoreItems() const override;

    Event<EpicRetentionEventStateId> OnStateChanged;
    /// `CharacterId` has changed.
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

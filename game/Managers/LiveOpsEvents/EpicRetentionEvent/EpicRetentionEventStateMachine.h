#pragma once

#include "engine/Core/Event.h"
#include "game/Managers/LiveOpsEvents/EpicRetentionEvent/EpicRetentionEventData.h"

class CharacterInfo;
class QuestsManager;
struct EpicRetentionEventConfig;

/// The state machine of the epic retention event: counts the quests of each day and the days of the streak, and chooses
/// the character. The states are at the top of the source file.
class EpicRetentionEventStateMachine : public Referable {
public:
    using StateId = EpicRetentionEventStateId;

    EpicRetentionEventStateMachine(const EpicRetentionEventConfig& config, EpicRetentionEventData& data,
                                   QuestsManager& quests);
    /// Enters the saved state.
    void Init();
    void Tick();
    /// `None` before `Init`.
    StateId CurrentState() const { return _state; }
    void SwitchState(StateId id);
    /// A missed day was paid for. `orderedStreak` is the streak at the time of the order, which may be long ago. False
    /// when there is nothing to restore any more.
    bool RestoreProgress(int orderedStreak);
    /// Begins the streak again.
    void Reset();

    // When a listener is called, the event may already be in a later state.
    Event<StateId> OnStateChanged;
    Event<> OnCharacterChanged;
    Event<> OnStreakIncreased;
    Event<> OnDailyProgressIncreased;
    Event<> OnProgressRestored;

private:
    struct States;

    void TryLaunchNewEvent();
    CharacterInfo* SelectCharacterForEvent() const;
    bool IsPrizeSafe() const;
    bool TryFindNewCharacterForEvent();
    bool ChooseCharacter();
    void ValidateCharacter();
    void ValidateActiveState();

    void JudgeDay();
    void CountTodaysQuests();
    void IncreaseProgress();
    void IncreaseStreak();
    void CountRestoredDay();
    bool IsRewardReady() const;
    bool CheckRewardIsReady();

    const EpicRetentionEventConfig& _config;
    EpicRetentionEventData& _data;
    QuestsManager& _quests;
    StateId _state = StateId::None;
    bool _areQuestsDealt = false;
    Date _lastLook;  ///< the minute of the last search for a character
};

#pragma once

#include "engine/Core/Event.h"
#include "game/Managers/LiveOpsEvents/EpicRetentionEvent/EpicRetentionEventData.h"

class CharacterInfo;
class QuestsManager;
struct EpicRetentionEventConfig;

/// The course of the event: counts the quests of each day and the days in a row, and chooses who can be won. What
/// happens in which state stands at the top of the source file.
class EpicRetentionEventStateMachine : public Referable {
public:
    using StateId = EpicRetentionEventStateId;

    EpicRetentionEventStateMachine(const EpicRetentionEventConfig& config, EpicRetentionEventData& data,
                                   QuestsManager& quests);
    /// Goes on where the save has stopped.
    void Init();
    void Tick();
    /// `None` before the start.
    StateId CurrentState() const { return _state; }
    void SwitchState(StateId id);
    /// A missed day is paid for, maybe long ago, when there were so many days to keep. False when that is of no use any
    /// more.
    bool RestoreProgress(int orderedStreak);
    /// The days begin again.
    void Reset();

    // Whoever hears these may meet the event in a later state already.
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
    Date _lastLook;  ///< for somebody who can be won
};

#pragma once

#include "engine/Core/Ref.h"
#include "game/Currencies/Reward.h"

class QuestsManager;
struct QuestCondition;
struct QuestKind;

struct QuestData {
    std::string questTypeId;
    int counter = 0;
    bool isCompleted = false;
    bool isClaimed = false;

    RECORD(QuestData, questTypeId, counter, isCompleted, isClaimed)
};

/// A quest of the day. It counts the player's actions until it is completed; then its reward can be claimed once.
class Quest : public Referable {
public:
    Quest(QuestsManager& manager, const QuestKind& kind, const QuestCondition& condition);
    /// A quest that was completed stays completed, even if its target has changed.
    void Restore(const QuestData& saved);

    const std::string& Id() const { return _data.questTypeId; }
    const QuestData& Data() const { return _data; }
    int Counter() const { return _data.counter; }
    int TargetCount() const { return _targetCount; }
    bool IsCompleted() const { return _data.isCompleted; }
    bool IsClaimed() const { return _data.isClaimed; }
    bool IsReadyToClaim() const { return IsCompleted() && !IsClaimed(); }

    const Reward reward;
    const BoosterUnits boosterUnits;

    /// Does nothing for a completed quest.
    void Subscribe();
    void Unsubscribe() { _listener = {}; }
    /// Returns true when this call has claimed the quest. Only then may the reward be paid.
    bool Claim();

    /// Leads to the place where the quest can be done.
    bool IsGoToAvailable() const { return static_cast<bool>(_listener); }
    bool IsNeedToCloseDailyQuestsScreenOnGoTo() const;
    void GoTo() const;

private:
    std::string LogChannel() const { return Id() + "Quest"; }
    void IncreaseCounter();
    void OnQuestCompleted();

    QuestsManager& _manager;
    const QuestKind& _kind;
    QuestData _data;
    int _targetCount;
    Own<Referable> _listener;  ///< exists while the quest is subscribed
};

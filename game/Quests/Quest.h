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

/// One thing to do today. It counts what its kind listens to until it is completed, and is then claimed, once.
class Quest : public Referable {
public:
    Quest(QuestsManager& manager, const QuestKind& kind, const QuestCondition& condition);
    /// What was completed stays so, whatever the target is by now.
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

    /// A completed one listens to nothing.
    void Subscribe();
    void Unsubscribe() { _listener = {}; }
    /// Whether this call has claimed it; only then is the reward due.
    bool Claim();

    /// To where it can be done.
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
    Own<Referable> _listener;  ///< there while it is subscribed
};

#pragma once

#include "game/UIElements/Goals/GoalRow.h"

class Quest;
struct QuestSettingsData;

/// One quest of the day. A tap on one that is running leads to where it can be done.
class DailyQuestUIElement : public GoalRow, public ClickListener {
    COMPONENT(DailyQuestUIElement, GoalRow)

public:
    static State StateOf(const Quest& quest);

    void Init(const QuestSettingsData& settings, const std::string& title, Quest& quest);
    void OnPointerClick(PointerEvent&) override { GoTo(); }

protected:
    void Claim() override;

private:
    void GoTo();

    Ref<Quest> _handledQuest;
};

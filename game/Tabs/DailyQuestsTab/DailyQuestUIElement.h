#pragma once

#include "game/UIElements/Goals/GoalRow.h"

class Quest;
struct QuestSettingsData;

/// The row of one quest. Tapping a quest in progress leads to the place where it can be done.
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

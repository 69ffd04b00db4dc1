#pragma once

#include "game/Tabs/BaseTab.h"
#include "game/Tabs/DailyQuestsTab/DailyQuestUIElement.h"
#include "game/Tabs/DailyQuestsTab/QuestsProgressBanner.h"

/// The list of the day's quests below their banner. Quests that can be claimed come first, claimed ones last.
class DailyQuestsTab : public BaseTab {
    COMPONENT(DailyQuestsTab, BaseTab, _questsContainer, _questsProgressBanner, _rowTemplate)

public:
    static constexpr const char* LogChannel = "DailyQuestsTab";

protected:
    void OnStart() override;
    void OnEnable() override;
    void OnDisable() override;

private:
    void Refresh();
    void RefreshQuests();

    Ref<Object> _questsContainer;
    Ref<QuestsProgressBanner> _questsProgressBanner;
    std::string _rowTemplate;
    std::vector<Ref<DailyQuestUIElement>> _uiQuestInstancesList;  ///< from the top; unused rows are hidden
};

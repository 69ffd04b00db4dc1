#pragma once

#include "game/Tabs/BaseTab.h"
#include "game/Tabs/DailyQuestsTab/DailyQuestUIElement.h"
#include "game/Tabs/DailyQuestsTab/QuestsProgressBanner.h"

/// The quests of the day under their banner: those that can be claimed on top, the claimed ones at the foot.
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
    std::vector<Ref<DailyQuestUIElement>> _uiQuestInstancesList;  ///< from the top; those left over are hidden
};

#pragma once

#include "game/Tabs/AchievementsTab/AchievementUIElement.h"
#include "game/Tabs/AchievementsTab/AchievementsProgressBanner.h"
#include "game/Tabs/BaseTab.h"

/// The list of achievements below their banner: first those that can be claimed, then by progress, completed ones last.
class AchievementsTab : public BaseTab {
    COMPONENT(AchievementsTab, BaseTab, _achievementsProgressBanner, _achievementsContainer, _cardTemplate)

protected:
    void OnEnable() override;
    void OnDisable() override;

private:
    void Refresh();
    void RefreshCards(const std::vector<Achievement*>& sorted);

    Ref<AchievementsProgressBanner> _achievementsProgressBanner;
    Ref<Object> _achievementsContainer;
    std::string _cardTemplate;
    std::vector<Ref<AchievementUIElement>> _cards;  ///< from the top
};

/*
 * Connects the popup's only button, which does no more than close it.
 */
#include "game/PopUps/Gifts/DailyQuestRewardPopup.h"

REGISTER_COMPONENT(DailyQuestRewardPopup)

void DailyQuestRewardPopup::OnCreate() {
    Super::OnCreate();
    _goButton->OnClick.Add(this, &DailyQuestRewardPopup::GoToRewardList);
}

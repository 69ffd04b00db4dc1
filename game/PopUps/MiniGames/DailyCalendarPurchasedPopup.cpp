/*
 * Closes the popup from its single button, which OnCreate binds after the base setup.
 */
#include "game/PopUps/MiniGames/DailyCalendarPurchasedPopup.h"

REGISTER_COMPONENT(DailyCalendarPurchasedPopup)

void DailyCalendarPurchasedPopup::OnCreate() {
    Super::OnCreate();
    _okButton->OnClick.Add(this, &DailyCalendarPurchasedPopup::CloseScreen);
}

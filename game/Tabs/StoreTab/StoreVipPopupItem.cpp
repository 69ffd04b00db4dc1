/*
 * Opens the subscription screen from either of two buttons and passes two source strings to it.
 * The strings are read at the click, so SetSource also works after the buttons have been
 * connected.
 */
#include "game/Tabs/StoreTab/StoreVipPopupItem.h"

#include "game/Screens/SubscriptionScreen/SubscriptionScreen.h"

REGISTER_COMPONENT(StoreVipPopupItem)

void StoreVipPopupItem::OnCreate() {
    _button->OnClick.Add(this, &StoreVipPopupItem::OpenSubscriptionScreen);
    _infoButton->OnClick.Add(this, &StoreVipPopupItem::OpenSubscriptionScreen);
}

void StoreVipPopupItem::SetSource(std::string buyingSource, std::string analyticsSource) {
    _buyingSource = std::move(buyingSource);
    _analyticsSource = std::move(analyticsSource);
}

void StoreVipPopupItem::OpenSubscriptionScreen() {
    SubscriptionScreen::Open(_buyingSource, _analyticsSource);
}

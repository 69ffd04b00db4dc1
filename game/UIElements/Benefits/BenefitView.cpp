/*
 * Uses one localization key for both the text and the icon, and measures the row for the page that
 * places it.
 */
#include "game/UIElements/Benefits/BenefitView.h"

#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Tabs/StoreTab/ItemIconSettings.h"

REGISTER_COMPONENT(BenefitView)

void BenefitView::SetText(const std::string& key, const std::vector<LocPair>& formatValues) {
    _text->SetText(Localize(key, formatValues));
    const SpriteRef sign = ItemIconSettings::GetSprite(key);
    // Keys without a sprite get the check mark.
    _sign->SetIcon(sign ? sign : Sprites::Find("Icons/check"));
}

float BenefitView::GetHeight(float width) const {
    return Layout::PreferredHeight(GetObject(), width);
}

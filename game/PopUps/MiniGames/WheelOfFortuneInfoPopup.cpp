/*
 * Describes one currency with the picture, name and wheel text from its settings; OnCreate binds
 * the button, and Init fills in the content.
 */
#include "game/PopUps/MiniGames/WheelOfFortuneInfoPopup.h"

#include "game/Currencies/CurrenciesSettings.h"

REGISTER_COMPONENT(WheelOfFortuneInfoPopup)

void WheelOfFortuneInfoPopup::OnCreate() {
    Super::OnCreate();
    _ok->OnClick.Add(this, &WheelOfFortuneInfoPopup::CloseScreen);
}

void WheelOfFortuneInfoPopup::Init(CurrencyType currencyType) {
    const CurrencySettings& settings = CurrenciesSettings::Get(currencyType);
    _image->SetSprite(Sprites::Find(settings.defaultSprite));
    _headerText->Localize(settings.nameKey);
    _body->Localize(settings.wheelOfFortuneDescriprionKey);
}

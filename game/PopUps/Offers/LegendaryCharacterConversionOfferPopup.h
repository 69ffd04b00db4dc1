#pragma once

#include "engine/Ui/Label.h"
#include "game/Screens/PopupScreen.h"

class CurrencyItem;
class LocalizedTimer;

/// Sells an epic character together with some gems. It changes with the character that the offer has chosen.
class LegendaryCharacterConversionOfferPopup : public PopupScreen {
    COMPONENT(LegendaryCharacterConversionOfferPopup, PopupScreen, _cardTemplate, _cardPlace, _timer, _titleText,
              _descriptionText, _gems, _buyButton, _usualPriceText)

protected:
    void OnStart() override;

private:
    void ShowCharacter();
    void ShowTexts();

    std::string _cardTemplate;
    Ref<Object> _cardPlace;
    Ref<LocalizedTimer> _timer;
    Ref<Label> _titleText;
    Ref<Label> _descriptionText;
    Ref<CurrencyItem> _gems;
    Ref<Button> _buyButton;
    Ref<Label> _usualPriceText;
};

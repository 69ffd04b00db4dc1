/*
 * Declares a popup that does not know its currency when it is created, so whoever opens it has to
 * call Init to give it a picture and texts.
 */
#pragma once

#include "engine/Ui/Image.h"
#include "game/Currencies/CurrencyType.h"
#include "game/Screens/PopupScreen.h"
#include "game/UIElements/TextLocalizer.h"

/// Explains the currency of a wheel's sector.
class WheelOfFortuneInfoPopup : public PopupScreen {
    COMPONENT(WheelOfFortuneInfoPopup, PopupScreen, _ok, _image, _headerText, _body)

public:
    void Init(CurrencyType currencyType);

protected:
    void OnCreate() override;

private:
    Ref<Button> _ok;
    Ref<Image> _image;
    Ref<TextLocalizer> _headerText;
    Ref<TextLocalizer> _body;
};

/*
 * Declares a character screen with two offers, whose buttons are connected in OnCreate, whose
 * texts are filled in OnInfoUpdated and which waits for an unlock from OnStart on.
 */
#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/Label.h"
#include "game/Managers/People/PremiumCharactersManager.h"
#include "game/Screens/People/BaseCharacterScreen.h"
#include "game/UIElements/Animations/UITransitionCircle.h"
#include "game/UIElements/CharacterIcons/LoadableIcon.h"

/// Offers access to a locked premium character: VIP, or a pass for this character. It closes as soon as the character
/// is open.
class PremiumCharacterAccessScreen : public BaseCharacterScreen {
    COMPONENT(PremiumCharacterAccessScreen, BaseCharacterScreen, _characterIcon, _title, _text, _subscribeButton,
              _unlockButton, _closeButton, _overlayAnimation, _overlayFadeTime, _ui, _uiFadeDelay, _uiFadeTime)

public:
    // Must be called before the screen starts, because OnStart listens for the unlock only if
    // there is a character.
    void Init(CharacterInfo& character, PremiumCharacterMatchSource matchSource);

protected:
    void OnCreate() override;
    void OnStart() override;
    void OnInfoUpdated() override;
    void Appear() override;

private:
    // Does nothing while the character is still locked.
    void CloseIfOpen();

    Ref<LoadableIcon> _characterIcon;
    Ref<Label> _title;
    Ref<Label> _text;
    Ref<Button> _subscribeButton;
    Ref<Button> _unlockButton;
    Ref<Button> _closeButton;
    Ref<UITransitionCircle> _overlayAnimation;
    double _overlayFadeTime = 0.5;
    Ref<CanvasGroup> _ui;
    double _uiFadeDelay = 0.5;
    double _uiFadeTime = 1;

    // Decides the price shown and is passed on with the purchase.
    PremiumCharacterMatchSource _source = PremiumCharacterMatchSource::CHAT_SCREEN;
};

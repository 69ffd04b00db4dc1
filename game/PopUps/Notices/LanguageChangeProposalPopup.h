#pragma once

#include "engine/Ui/Toggle.h"
#include "game/Screens/PopupScreen.h"
#include "game/UIElements/TextLocalizer.h"

/// Proposes to change the language to English, and opens the page of languages.
class LanguageChangeProposalPopup : public PopupScreen {
    COMPONENT(LanguageChangeProposalPopup, PopupScreen, _yesButton, _noButton, _closeButton, _switchText, _swipesArt,
              _storyArt, _dontShowAgainContainer, _dontShowAgainToggle)

public:
    /// The reason: the deck is empty, or a story continues only in English.
    enum class PopupType { Swipes = 0, Story = 1 };

    void SetType(PopupType type);

protected:
    void OnStart() override;

private:
    void OnYesButtonClicked();
    void OnDontShowAgainChanged(bool isOn);

    Ref<Button> _yesButton;
    Ref<Button> _noButton;
    Ref<Button> _closeButton;
    Ref<TextLocalizer> _switchText;
    Ref<Object> _swipesArt;
    Ref<Object> _storyArt;
    Ref<Object> _dontShowAgainContainer;
    Ref<Toggle> _dontShowAgainToggle;
};

#pragma once

#include "engine/Ui/TextInput.h"
#include "game/Screens/StartGame/StartGameScreen.h"

/// Asks for the player's name. When the onboarding is skipped, `StartGameScreen` sets a default name.
class OnboardingInputName : public Component {
    COMPONENT(OnboardingInputName, Component, _startGameScreen, _nameInputField, _localizedPhraseKeyMale,
              _localizedPhraseKeyFemale, _continueButton)

protected:
    void OnCreate() override;
    void OnEnable() override;
    void OnUpdate() override;
    void OnDisable() override;

private:
    void RefreshContinueButton(const std::string& text);
    void TrimInput(const std::string& text);
    void Continue();
    Routine FocusInput();

    Ref<StartGameScreen> _startGameScreen;
    Ref<TextInput> _nameInputField;
    std::string _localizedPhraseKeyMale;
    std::string _localizedPhraseKeyFemale;
    Ref<Button> _continueButton;

    float _buttonY = 0;  ///< the position without the keyboard
};

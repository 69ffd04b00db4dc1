#pragma once

#include "game/Screens/StartGame/StartGameScreen.h"

/// One question of the onboarding. It has a default answer for players who skip it.
class OnboardingSelector : public Component {
    COMPONENT(OnboardingSelector, Component, _startGameScreen, _gridContainer, _localizedPhraseKeyMale,
              _localizedPhraseKeyFemale)

public:
    virtual void ApplySkipParameters() = 0;

protected:
    void OnCreate() override { Init(); }
    void OnEnable() override { _startGameScreen->UpdateMascotLozalizedPhrase(GetPhraseKey()); }

    virtual void Init() = 0;
    /// The key of Vori's phrase, which depends on the player's preferred gender.
    const std::string& GetPhraseKey() const;

    StartGameScreen& Screen() const { return *_startGameScreen; }
    /// The parent of the answers.
    Object* Container() const { return _gridContainer.Get(); }

private:
    Ref<StartGameScreen> _startGameScreen;
    Ref<Object> _gridContainer;
    std::string _localizedPhraseKeyMale;
    std::string _localizedPhraseKeyFemale;
};

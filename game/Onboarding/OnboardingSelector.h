#pragma once

#include "game/Screens/StartGame/StartGameScreen.h"

/// One question of the onboarding. It knows an answer of its own, for a player who doesn't want to be asked.
class OnboardingSelector : public Component {
    COMPONENT(OnboardingSelector, Component, _startGameScreen, _gridContainer, _localizedPhraseKeyMale,
              _localizedPhraseKeyFemale)

public:
    virtual void ApplySkipParameters() = 0;

protected:
    void OnCreate() override { Init(); }
    void OnEnable() override { _startGameScreen->UpdateMascotLozalizedPhrase(GetPhraseKey()); }

    virtual void Init() = 0;
    /// What Vori says here, depending on whom the player wants to meet.
    const std::string& GetPhraseKey() const;

    StartGameScreen& Screen() const { return *_startGameScreen; }
    /// Where the answers stand.
    Object* Container() const { return _gridContainer.Get(); }

private:
    Ref<StartGameScreen> _startGameScreen;
    Ref<Object> _gridContainer;
    std::string _localizedPhraseKeyMale;
    std::string _localizedPhraseKeyFemale;
};

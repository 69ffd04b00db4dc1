#pragma once

#include "game/Screens/BaseScreen.h"

class Button;
class CharacterInfo;
class LoadableIcon;
class UITransitionCircle;

/// A page that opens onto one person, and from which the talk with her begins. Its template may leave out any part.
///
///     if (auto* match = Game::ScreenManager()->CreateScreen<MatchScreen>()) match->SetupCharacterInfo(character);
class BaseMatchScreen : public BaseScreen {
    COMPONENT(BaseMatchScreen, BaseScreen, _closeButtons, _startButton, _characterIcon, _overlayAnimation,
              _overlayFadeTime, _ui, _uiFadeDelay, _uiFadeTime, isMatchSoundAllowed, isOverlayAnimationAllowed)

public:
    bool isMatchSoundAllowed = true;
    bool isOverlayAnimationAllowed = true;

    /// Right after it was created.
    virtual void SetupCharacterInfo(CharacterInfo& info);
    /// Completes the match, and gives way to her chat as soon as that is loaded.
    virtual void StartConversation();

    /// Loads the chat of a completed match, closes this screen and opens the chat, or the list of chats when loading
    /// has failed. `beforeOpening` may be empty.
    static void OpenFirstChat(BaseScreen& from, CharacterInfo& character, std::function<void()> beforeOpening = {});

protected:
    void OnCreate() override;
    void OnStart() override;
    void Appear() override {}

    /// The very first match of a game has only one way on.
    virtual bool IsCloseButtonActive() const;
    /// Everything has come in, and can be touched.
    virtual void FadeComplete() {}

    Ref<CharacterInfo> _info;

private:
    void PlayAnimation();

    std::vector<Ref<Button>> _closeButtons;
    Ref<Button> _startButton;
    Ref<LoadableIcon> _characterIcon;
    Ref<UITransitionCircle> _overlayAnimation;
    double _overlayFadeTime = 0.5;
    Ref<CanvasGroup> _ui;
    double _uiFadeDelay = 0.5;
    double _uiFadeTime = 1;
};

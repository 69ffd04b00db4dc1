#pragma once

#include "game/Screens/BaseScreen.h"

class Button;
class CharacterInfo;
class LoadableIcon;
class UITransitionCircle;

/// The base of the screens that show one character and start the chat. Their templates may leave out any part.
///
///     if (auto* match = Game::ScreenManager()->CreateScreen<MatchScreen>()) match->SetupCharacterInfo(character);
class BaseMatchScreen : public BaseScreen {
    COMPONENT(BaseMatchScreen, BaseScreen, _closeButtons, _startButton, _characterIcon, _overlayAnimation,
              _overlayFadeTime, _ui, _uiFadeDelay, _uiFadeTime, isMatchSoundAllowed, isOverlayAnimationAllowed)

public:
    bool isMatchSoundAllowed = true;
    bool isOverlayAnimationAllowed = true;

    /// Called right after creation.
    virtual void SetupCharacterInfo(CharacterInfo& info);
    /// Completes the match, and opens the chat once that is loaded.
    virtual void StartConversation();

    /// Loads the chat of a completed match, closes this screen and opens the chat, or the list of chats when loading
    /// has failed. `beforeOpening` may be empty.
    static void OpenFirstChat(BaseScreen& from, CharacterInfo& character, std::function<void()> beforeOpening = {});

protected:
    void OnCreate() override;
    void OnStart() override;
    void Appear() override {}

    /// False for the very first match, which can't be put off.
    virtual bool IsCloseButtonActive() const;
    /// All parts have faded in, and take touches.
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

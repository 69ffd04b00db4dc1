#pragma once

#include "engine/Core/Task.h"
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

    /// For other screens that open a first chat. Closes `from`; when the chat can't be loaded, the list of chats opens
    /// instead. True when the chat opened.
    static Task<bool> OpenFirstChat(BaseScreen& from, CharacterInfo& character);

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
    Task<> RunConversationStart();

    std::vector<Ref<Button>> _closeButtons;
    Ref<Button> _startButton;
    Ref<LoadableIcon> _characterIcon;
    Ref<UITransitionCircle> _overlayAnimation;
    double _overlayFadeTime = 0.5;
    Ref<CanvasGroup> _ui;
    double _uiFadeDelay = 0.5;
    double _uiFadeTime = 1;

    Task<> _conversationStart;
};

#pragma once

#include "engine/Core/Task.h"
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

    /// For other screens that lead into a first chat. Closes that screen; when the chat can't be had, the player comes
    /// to the list of chats. True when it opened.
    static Task<bool> OpenFirstChat(BaseScreen& from, CharacterInfo& character);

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

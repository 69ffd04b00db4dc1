#pragma once

#include "engine/Core/Task.h"
#include "engine/Motion/Tween.h"
#include "engine/Ui/Button.h"
#include "game/Screens/BaseScreen.h"

/// A screen that opens over the others with an animation and dims them.
///
///     auto* popup = Game::ScreenManager()->CreateScreen<RateUsPopup>();
///     const bool isClosed = co_await popup->ClosedAsync();     // the popup itself is gone by then
///
/// The template fills its parent and holds a card: `<RateUsPopup stretch="all" baseCloseButton="#Close">`.
class PopupScreen : public BaseScreen {
    COMPONENT(PopupScreen, BaseScreen, _isNeedDisableAppearSound, _isNeedDisableCloseSound, _dims, _baseCloseButton)

public:
    static constexpr float ShowPopupDuration = 0.4f;
    static constexpr float HidePopupDuration = 0.2f;

    /// The name of the sound effect to play: "PopupAppear" or "PopupClose".
    static inline Event<std::string_view> OnSound;
    /// The closing animation has ended.
    Event<> OnHide;
    /// The popup is closed, with or without an animation.
    Event<> OnPopupClose;

    /// True when the popup was closed, false when it was destroyed without being closed.
    Task<bool> ClosedAsync();
    /// Closes with an animation. Further calls do nothing.
    void CloseScreen() override;
    /// Closes without a sound or an animation.
    void CloseImmediately();
    /// The popup's sub type in analytics.
    void SetSubType(std::string_view subType) { _subType = subType; }

    bool IsFullscreenOpaqueInitialValue() const override { return false; }
    /// How much it darkens the screen behind it, from 0 to 1 of the full dimming.
    float Dimming() const { return _dims ? _dimming : 0; }

protected:
    void OnEnable() override;
    void OnDisable() override;
    void OnStart() override;
    void SendOpenEvent() override;
    void SendFocusEnterEvent() override {}
    void Appear() override;

    /// The opening animation has ended.
    virtual void OnScreenShowed() {}
    virtual TweenRef StartShowTween();
    virtual TweenRef StartHideTween();

private:
    void Discard() override;
    void AddRaycastBlocker();
    void ShowWindowSmoothly();
    void HideWindowSmoothly();
    void FadeDim(float to);
    void Animate(TweenRef (PopupScreen::*start)(), std::function<void()> onEnd);
    void End(bool isHidden);

    bool _isNeedDisableAppearSound = false;
    bool _isNeedDisableCloseSound = false;
    bool _dims = true;  ///< whether it darkens the screen behind it
    Ref<Button> _baseCloseButton;

    std::string _subType;
    Completion<bool> _onCloseSource;
    TweenRef _tween;
    float _dimming = 0;
    bool _hideInvoked = false;
    bool _isEnding = false;
};

#pragma once

#include "engine/Core/Task.h"
#include "engine/Motion/Tween.h"
#include "engine/Ui/Button.h"
#include "game/Screens/BaseScreen.h"

/// A screen that springs open over the others, dims them, and folds away.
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

    /// The name of the effect that is due, "PopupAppear" or "PopupClose". Whoever makes the sounds listens.
    static inline Event<std::string_view> OnSound;
    /// It has folded away.
    Event<> OnHide;
    /// It is closed, with or without an animation.
    Event<> OnPopupClose;

    /// True when it is closed, false when it goes without being closed.
    Task<bool> ClosedAsync();
    /// Folds away; once, however often it is asked.
    void CloseScreen() override;
    /// Without a sound or an animation.
    void CloseImmediately();
    /// For analytics.
    void SetSubType(std::string_view subType) { _subType = subType; }

    bool IsFullscreenOpaqueInitialValue() const override { return false; }
    /// How dark it makes what is behind it, 0 to 1 of the whole dim.
    float Dimming() const { return _dims ? _dimming : 0; }

protected:
    void OnEnable() override;
    void OnDisable() override;
    void OnStart() override;
    void SendOpenEvent() override;
    void SendFocusEnterEvent() override {}
    void Appear() override;

    /// It stands still now.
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
    bool _dims = true;  ///< whether it darkens what is behind it
    Ref<Button> _baseCloseButton;

    std::string _subType;
    Completion<bool> _onCloseSource;
    TweenRef _tween;
    float _dimming = 0;
    bool _hideInvoked = false;
    bool _isEnding = false;
};

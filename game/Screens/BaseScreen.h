#pragma once

#include "engine/Core/Event.h"
#include "engine/Ui/CanvasGroup.h"

#include <optional>

/// The base of all screens. The screen manager opens and closes them, and puts them to sleep below others.
///
///     class StoreScreen : public BaseScreen {
///         COMPONENT(StoreScreen, BaseScreen, _tabs)
///
/// The template's path stands in the registry. It fills its parent: `<StoreScreen stretch="all" …>`. An overridden hook
/// must call that of `Super`.
class BaseScreen : public Component {
    COMPONENT(BaseScreen, Component)

public:
    static constexpr const char* LogChannel = "GUI";

    /// The screen has left the stack and will be destroyed.
    Event<> OnClose;

    const std::string& Id() const { return _id; }
    /// A screen that is awake is on top and takes touches.
    bool IsSleeping() const { return _isSleeping; }
    bool IsVisible() const { return _isVisible; }
    /// Whether it covers everything below it.
    bool IsFullscreenOpaque() const { return _isFullscreenOpaqueValue.value_or(IsFullscreenOpaqueInitialValue()); }
    void SetFullscreenOpaque(bool isOpaque);

    /// Whether it uses several fingers.
    virtual bool IsMultiTouch() const { return false; }
    /// False keeps the object active while the screen is hidden, so that it goes on working.
    virtual bool DeactivateOnSleep() const { return true; }
    /// Whether the screen directly below stays awake, too.
    virtual bool KeepScreenBelowInteractable() const { return false; }
    virtual bool IsFullscreenOpaqueInitialValue() const { return true; }
    /// What reminder plates may do above this screen: open their target, only be shown, or not appear.
    enum class Reminders { Lead, Show, None };
    virtual Reminders AllowedReminders() const { return Reminders::Lead; }

    virtual void CloseScreen();

    /// Called by the screen manager when another screen has opened above, and when this one is on top again.
    virtual void OnScreenFocusEnter() { SendFocusEnterEvent(); }
    virtual void OnScreenFocusLeave() {}
    virtual void Sleep(bool stayVisible);
    virtual void WakeUp();

protected:
    void OnStart() override;
    virtual void SendOpenEvent();
    virtual void SendFocusEnterEvent();
    /// The opening animation.
    virtual void Appear();

    CanvasGroup& Group() const;

private:
    friend class ScreenManager;
    /// The last step of closing.
    virtual void Discard() { GetObject().Destroy(); }

    std::string _id;
    std::optional<bool> _isFullscreenOpaqueValue;
    bool _isVisible = true;
    bool _isSleeping = false;
};

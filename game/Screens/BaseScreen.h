#pragma once

#include "engine/Core/Event.h"
#include "engine/Ui/CanvasGroup.h"

#include <optional>

/// A page of the game. The screen manager opens it, puts it to sleep below others, wakes and closes it.
///
///     class StoreScreen : public BaseScreen {
///         COMPONENT(StoreScreen, BaseScreen, _tabs)
///
/// The template stands where the registry says and fills its parent: `<StoreScreen stretch="all" …>`. A hook that a
/// subclass overrides calls that of `Super`.
class BaseScreen : public Component {
    COMPONENT(BaseScreen, Component)

public:
    static constexpr const char* LogChannel = "GUI";

    /// It has left the stack, and is about to go.
    Event<> OnClose;

    const std::string& Id() const { return _id; }
    /// Awake ones are on top and answer to fingers.
    bool IsSleeping() const { return _isSleeping; }
    bool IsVisible() const { return _isVisible; }
    /// Whether nothing below it can be seen.
    bool IsFullscreenOpaque() const { return _isFullscreenOpaqueValue.value_or(IsFullscreenOpaqueInitialValue()); }
    void SetFullscreenOpaque(bool isOpaque);

    /// Whether it heeds more than one finger.
    virtual bool IsMultiTouch() const { return false; }
    /// Off: it only fades when it is hidden, and its object goes on working.
    virtual bool DeactivateOnSleep() const { return true; }
    /// Whether the one directly below stays awake with it.
    virtual bool KeepScreenBelowInteractable() const { return false; }
    virtual bool IsFullscreenOpaqueInitialValue() const { return true; }
    /// What reminder plates may do above it: lead elsewhere, only be read, or not come at all.
    enum class Reminders { Lead, Show, None };
    virtual Reminders AllowedReminders() const { return Reminders::Lead; }

    virtual void CloseScreen();

    /// The screen manager's part: another one came on top, it is on top again.
    virtual void OnScreenFocusEnter() { SendFocusEnterEvent(); }
    virtual void OnScreenFocusLeave() {}
    virtual void Sleep(bool stayVisible);
    virtual void WakeUp();

protected:
    void OnStart() override;
    virtual void SendOpenEvent();
    virtual void SendFocusEnterEvent();
    /// How it comes over the one below.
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

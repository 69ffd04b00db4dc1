#pragma once

#include "engine/Ui/Button.h"
#include "game/DataClasses/Reminders/ReminderData.h"

class DragHandler;
class FadeAnimator;

/// The base of all reminder plates. It slides in from the left and closes by itself after some seconds, but not while
/// it is held; a drag to the left closes it at once. Each plate is inactive in its template and is reused.
///
/// It mostly lies below the tabs, and leaves the right margin free, where pages and popups have their close buttons.
///
///     <ChatReminderPlate style="Reminder" …>
class ReminderPlate : public Component {
    COMPONENT(ReminderPlate, Component)

public:
    static constexpr const char* LogChannel = "ReminderPlate";

    void Show(const ReminderData& reminder);
    void Close();
    bool IsClosing() const { return _isClosing; }

protected:
    void OnCreate() override;

    /// Fills the plate. False when the subject no longer exists: then the plate isn't shown.
    virtual bool InitControls() { return true; }
    /// Called for a tap on the plate itself, not on its buttons.
    virtual void OnButtonClicked() {}

    const ReminderData& Reminder() const { return _reminder; }
    /// Closes the plate and runs the action, unless an open screen forbids to leave it.
    void Lead(const std::function<void()>& away);

private:
    void SlideIn();
    Routine CloseAfterAWhile();

    Ref<Button> _button;
    Ref<DragHandler> _dragHandler;
    Ref<FadeAnimator> _animator;
    ReminderData _reminder;
    bool _dragged = false;
    bool _isClosing = false;
};

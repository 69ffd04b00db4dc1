#pragma once

#include "engine/Ui/Button.h"
#include "game/DataClasses/Reminders/ReminderData.h"

class DragHandler;
class FadeAnimator;

/// A plate that slides in from the left, can be read, tapped or pushed back, and goes by itself. While a finger holds
/// it, it stays. Its template begins switched off, and is used again and again.
///
/// It stands below the top row and leaves the right margin free, where pages and popups have their way out.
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

    /// Fills it with what is reminded of. False when that has gone: then nothing is shown.
    virtual bool InitControls() { return true; }
    /// A tap beside its other buttons.
    virtual void OnButtonClicked() {}

    const ReminderData& Reminder() const { return _reminder; }
    /// Closes it and goes where it leads; only the first where the player must not be called away.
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

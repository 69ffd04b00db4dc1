#pragma once

#include "engine/Core/Date.h"
#include "game/Screens/PopupScreen.h"

class LocalizedTimer;
class TextLocalizer;
class Toggle;

/// The popup of an event. It greets the player while the event runs, or shortly before; then it may be switched off for
/// the day. Whoever wants to read it again opens it without that switch.
///
/// A subclass names its event and overrides `ShowAsRunning`, and with it what differs in the other two cases. It needs
/// no `OnEnable` for that: all of them run again whenever the popup comes back from below a whole page.
class BaseEventPopup : public PopupScreen {
    COMPONENT(BaseEventPopup, PopupScreen, _okButton, _timer, _timerPrefixTextLocalizer, _dontRemindToggle)

public:
    /// One of `GameEventIds`.
    virtual std::string EventId() const = 0;
    /// For who has asked for it.
    virtual void HideRemindToggle();
    /// It counts down to the start of the event instead of its end, and has only its OK button.
    virtual void ShowAsUpcoming();

protected:
    void OnEnable() override;
    void OnDisable() override;

    /// Everything as it looks to who is greeted during the event.
    virtual void ShowAsRunning();
    /// Hides what the other two cases lack.
    virtual void HideDefaultElements();
    virtual void SetTimerAsUpcoming();
    virtual void OnDontRemindValueChanged(bool isEnough);
    /// The clock stands at zero.
    virtual void OnTimeIsUp() { CloseScreen(); }
    /// Asked once, when it opens.
    virtual Date FindEnd() const;
    virtual void RememberView(Date lastViewedDate) const;

    bool IsUpcoming() const { return _occasion == Occasion::Upcoming; }

    Ref<Button> _okButton;  ///< closes it; hidden while the event runs, unless a subclass shows it
    Ref<LocalizedTimer> _timer;
    Ref<TextLocalizer> _timerPrefixTextLocalizer;  ///< "Ends in" or "Starts in"
    Ref<Toggle> _dontRemindToggle;

private:
    enum class Occasion { Greeting, Request, Upcoming };

    void CountDown(std::string_view prefixKey);

    Occasion _occasion = Occasion::Greeting;
    Date _until;  ///< found out once: afterwards the schedule speaks of the event's next time
    Date _lastViewedDate;
};

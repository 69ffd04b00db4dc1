#pragma once

#include "engine/Core/Date.h"
#include "game/Screens/PopupScreen.h"

class LocalizedTimer;
class TextLocalizer;
class Toggle;

/// The popup of an event. It opens at the start of the game while the event runs or shortly before; in the first case
/// it has a switch that keeps it away for the day. When the player opens it, it has no such switch.
///
/// A subclass returns its event in `EventId`, and overrides `ShowAsRunning` and, where they differ, the two other
/// cases. These functions run again whenever the popup is enabled, so a subclass needs no `OnEnable` of its own.
class BaseEventPopup : public PopupScreen {
    COMPONENT(BaseEventPopup, PopupScreen, _okButton, _timer, _timerPrefixTextLocalizer, _dontRemindToggle)

public:
    /// One of `GameEventIds`.
    virtual std::string EventId() const = 0;
    /// Called when the player has opened the popup.
    virtual void HideRemindToggle();
    /// Announces the event: counts down to its start, and has only the OK button.
    virtual void ShowAsUpcoming();

protected:
    void OnEnable() override;
    void OnDisable() override;

    /// Shows the popup as it opens at a start of the game while the event runs.
    virtual void ShowAsRunning();
    /// Hides the elements that the two other cases don't have.
    virtual void HideDefaultElements();
    virtual void SetTimerAsUpcoming();
    virtual void OnDontRemindValueChanged(bool isEnough);
    /// Called when the countdown reaches zero.
    virtual void OnTimeIsUp() { CloseScreen(); }
    /// The end of the countdown; read once, when the popup opens.
    virtual Date FindEnd() const;
    virtual void RememberView(Date lastViewedDate) const;

    bool IsUpcoming() const { return _occasion == Occasion::Upcoming; }

    Ref<Button> _okButton;  ///< hidden while the event runs, unless a subclass shows it
    Ref<LocalizedTimer> _timer;
    Ref<TextLocalizer> _timerPrefixTextLocalizer;  ///< "Ends in" or "Starts in"
    Ref<Toggle> _dontRemindToggle;

private:
    enum class Occasion { Greeting, Request, Upcoming };

    void CountDown(std::string_view prefixKey);

    Occasion _occasion = Occasion::Greeting;
    Date _until;  ///< kept, because after the end the schedule returns the dates of the next period
    Date _lastViewedDate;
};

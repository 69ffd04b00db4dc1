#pragma once

#include "engine/Ui/Button.h"

class Label;
class LocalizedTimer;

/// The badge with the discount on a character's picture while a sale runs. A tap opens the popup of the sale.
class LiveOpsSaleBadgeBase : public Component {
    COMPONENT(LiveOpsSaleBadgeBase, Component, _discountText, _timerBadge, _localizedTimerText, _actionButton)

public:
    /// Shows or hides the badge. The owner calls this from time to time.
    void Refresh();
    void LaunchTimer();
    void SetVisibleTimer(bool isVisible);

protected:
    void OnCreate() override;
    void OnEnable() override { SetDiscount(); }

    virtual std::string EventId() const = 0;
    virtual int Discount() const = 0;

private:
    void SetDiscount();

    Ref<Label> _discountText;
    Ref<Object> _timerBadge;
    Ref<LocalizedTimer> _localizedTimerText;
    Ref<Button> _actionButton;
};

class LiveOpsSaleBadge : public LiveOpsSaleBadgeBase {
    COMPONENT(LiveOpsSaleBadge, LiveOpsSaleBadgeBase)

protected:
    std::string EventId() const override;
    int Discount() const override;
};

class UltimateCharactersLiveOpsSaleBadge : public LiveOpsSaleBadgeBase {
    COMPONENT(UltimateCharactersLiveOpsSaleBadge, LiveOpsSaleBadgeBase)

public:
    /// The discount on ultimate characters in percent. A VIP player may have another one than other players.
    static int GetPlayersDiscount();

protected:
    std::string EventId() const override;
    int Discount() const override { return GetPlayersDiscount(); }
};

#pragma once

#include "engine/Ui/Label.h"

#include <optional>

struct PurchasedSubscription;

/// Shows which gold VIP the player has, and when its paid time ends.
class SubscriptionActive : public Component {
    COMPONENT(SubscriptionActive, Component, _title, _expirationText)

public:
    static constexpr const char* LogChannel = "SubscriptionActive";

    void SetSubscription(const std::optional<PurchasedSubscription>& subscription);
    void ShowAsNonExpiring();

private:
    void Show(std::string_view titleKey, const std::optional<std::string>& expiration);

    Ref<Label> _title;
    Ref<Label> _expirationText;
};

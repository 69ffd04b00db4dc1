#pragma once

#include "engine/Ui/Label.h"

#include <optional>

struct PurchasedSubscription;

/// Which pass the player has, and until when it is paid.
class SubscriptionActive : public Component {
    COMPONENT(SubscriptionActive, Component, _title, _expirationText)

public:
    void SetSubscription(const std::optional<PurchasedSubscription>& subscription);
    void ShowAsNonExpiring();

private:
    void Show(std::string_view titleKey, const std::optional<std::string>& expiration);

    Ref<Label> _title;
    Ref<Label> _expirationText;
};

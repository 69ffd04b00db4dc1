#pragma once

#include "engine/Core/Date.h"
#include "game/Tabs/StoreTab/StoreItem.h"

class ButtonWithCooldown;
class CurrencyItem;

/// Turns the tile on its object into gems for a rewarded video, with a limit for each day and a cooldown.
class StoreFreeGemsItem : public Component {
    COMPONENT(StoreFreeGemsItem, Component, _gemsAmount, _cooldownButton, _watchCounterText)

public:
    static constexpr const char* AdPlacementName = "Store";

protected:
    void OnStart() override;

private:
    static TimeSpan GetCooldown();
    static void Pay(int gems);
    void Refresh();
    void Watch();

    Ref<CurrencyItem> _gemsAmount;
    Ref<ButtonWithCooldown> _cooldownButton;
    Ref<Label> _watchCounterText;
    bool _isButtonAlreadyPressed = false;
};

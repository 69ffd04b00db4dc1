#pragma once

#include "game/Screens/EpicCharacter/DiscountSwitcher.h"
#include "game/UIElements/LocalizedTimer.h"

class CharacterInfo;
class PopupScreen;

/// Shows the VIP discount of an epic or ultimate character as a switch, or the time left during a sale.
///
///     <Include name="Discount" path="UIElements/EpicCharacter/DiscountView"/>
class EpicCharacterDiscountView : public Component {
    COMPONENT(EpicCharacterDiscountView, Component, _discountSwitcher, _liveOpsDiscountRow, _liveOpsSaleBadge,
              _liveOpsLocalizedTimer, _slidesBack)

public:
    Event<> OnLiveOpsTimerIsOver;
    /// Raised with the popup that explains the VIP discount.
    Event<PopupScreen&> OnExplained;

    void Init(CharacterInfo& character);
    void RefreshDiscount();

protected:
    void OnCreate() override;
    void OnEnable() override { RefreshDiscount(); }

private:
    int Discount(bool isSale) const;
    void StartCountdown();
    void Explain();

    Ref<DiscountSwitcher> _discountSwitcher;
    Ref<Object> _liveOpsDiscountRow;
    Ref<Label> _liveOpsSaleBadge;
    Ref<LocalizedTimer> _liveOpsLocalizedTimer;
    bool _slidesBack = false;  ///< whether the switch slides back when its popup closes, or jumps

    Ref<CharacterInfo> _characterInfo;
};

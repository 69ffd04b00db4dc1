#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/Toggle.h"
#include "game/Screens/EpicCharacter/EpicPriceLabel.h"
#include "game/UIElements/CharacterIcons/LoadableIcon.h"

/// The two packs of an epic character, alone or with gems, and the button that buys the chosen one.
class EpicCharacterOfferPanel : public Component {
    COMPONENT(EpicCharacterOfferPanel, Component, _toggle, _onlyCharacterToggle, _fullTitle, _onlyCharacterTitle,
              _fullPrice, _onlyCharacterPrice, _face, _buyButton)

public:
    /// True for the pack with gems.
    Event<bool> OnPurchaseRequested;

    void Init(CharacterInfo& character);
    void Refresh();
    bool WithDiamonds() const { return _toggle->IsOn(); }

protected:
    void OnCreate() override;
    void OnEnable() override { Refresh(); }

private:
    Ref<Toggle> _toggle;  ///< chosen: the pack with gems
    Ref<Toggle> _onlyCharacterToggle;
    Ref<Label> _fullTitle;
    Ref<Label> _onlyCharacterTitle;
    Ref<EpicPriceLabel> _fullPrice;
    Ref<EpicPriceLabel> _onlyCharacterPrice;
    Ref<LoadableIcon> _face;
    Ref<Button> _buyButton;

    Ref<CharacterInfo> _characterInfo;
};

/*
 * Declares the popup that explains a character's golden ticket and spends it.
 */
#pragma once

#include "engine/Ui/Label.h"
#include "game/Screens/PopupScreen.h"

class BenefitsWidget;
class CharacterInfo;
class Image;

/// Explains what a golden ticket opens for a character, and uses one.
class GoldenTicketInfoPopup : public PopupScreen {
    COMPONENT(GoldenTicketInfoPopup, PopupScreen, _topImage, _header, _description, _benefitsWidget, _okButton,
              _buyButton)

public:
    // Passed on when a ticket is activated from this popup.
    static constexpr const char* Source = "golden_ticket_banner";

    static void Open(CharacterInfo& info);
    // Called by Open right after creation; before it, Buy has no character to act on.
    void Init(CharacterInfo& characterInfo);

protected:
    void OnCreate() override;

private:
    void Buy();

    Ref<Image> _topImage;
    Ref<Label> _header;
    Ref<Label> _description;
    Ref<BenefitsWidget> _benefitsWidget;
    Ref<Button> _okButton;
    Ref<Button> _buyButton;
    Ref<CharacterInfo> _characterInfo;
};

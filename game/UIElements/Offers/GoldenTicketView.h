#pragma once

#include "engine/Ui/Button.h"
#include "game/UIElements/Animations/TurningImage.h"

class CharacterInfo;

/// Shows the golden ticket of a character, and opens its popup. It is updated when the ticket is used.
class GoldenTicketView : public Component {
    COMPONENT(GoldenTicketView, Component, _ticketImage, _button)

public:
    void SetCharacterInfo(CharacterInfo& info);
    void Refresh();

protected:
    void OnCreate() override;
    /// Updates the view and returns whether it is visible. The picture of the ticket is already set.
    virtual bool Show(const CharacterInfo& info, bool isUsed) = 0;

    CharacterInfo* Character() const { return _info.Get(); }

private:
    Ref<Image> _ticketImage;
    Ref<Button> _button;
    Ref<CharacterInfo> _info;
};

/// A banner that offers the golden ticket of a character until it is used.
class GoldenTicketBanner : public GoldenTicketView {
    COMPONENT(GoldenTicketBanner, GoldenTicketView, _buyButton)

protected:
    void OnCreate() override;
    bool Show(const CharacterInfo& info, bool isUsed) override;

private:
    Ref<Button> _buyButton;  ///< uses a ticket, or opens the mini store when the player has none
};

/// The golden ticket beside a character's name. It has turning rays once the ticket is used.
class GoldenTicketIcon : public GoldenTicketView {
    COMPONENT(GoldenTicketIcon, GoldenTicketView, _activeRays, _raysRotationSpeed)

protected:
    bool Show(const CharacterInfo& info, bool isUsed) override;

private:
    Ref<TurningImage> _activeRays;
    float _raysRotationSpeed = 20;  ///< degrees per second
};

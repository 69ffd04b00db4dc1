#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/Image.h"

class CharacterInfo;

/// What shows somebody's golden ticket, and leads to its page. It follows her chat.
class GoldenTicketView : public Component {
    COMPONENT(GoldenTicketView, Component, _ticketImage, _button)

public:
    void SetCharacterInfo(CharacterInfo& info);
    void Refresh();

protected:
    void OnCreate() override;
    /// Whether there is anything to see; the ticket of her story is shown already.
    virtual bool Show(const CharacterInfo& info, bool isUsed) = 0;

    CharacterInfo* Character() const { return _info.Get(); }

private:
    Ref<Image> _ticketImage;
    Ref<Button> _button;
    Ref<CharacterInfo> _info;
};

/// Offers the ticket, until it is used.
class GoldenTicketBanner : public GoldenTicketView {
    COMPONENT(GoldenTicketBanner, GoldenTicketView, _buyButton)

protected:
    void OnCreate() override;
    bool Show(const CharacterInfo& info, bool isUsed) override;

private:
    Ref<Button> _buyButton;  ///< spends a ticket; without one the mini store opens
};

/// The sign beside her name. Once the ticket is used it shines.
class GoldenTicketIcon : public GoldenTicketView {
    COMPONENT(GoldenTicketIcon, GoldenTicketView, _activeRays, _raysRotationSpeed)

protected:
    bool Show(const CharacterInfo& info, bool isUsed) override;

private:
    Ref<Image> _activeRays;
    float _raysRotationSpeed = 20;  ///< degrees in a second
};

#pragma once

#include "engine/Ui/Button.h"
#include "game/Chat/MediaPrice.h"

/// The buttons that open a photo or a voice message: for tickets or for gems, or a single one when it is free.
class MediaBuyButtons : public Component {
    COMPONENT(MediaBuyButtons, Component, _gemsButton, _ticketsButton, _freeButton)

public:
    Event<> OnGems, OnTickets, OnFree;

    void Show(const MediaPrice& price, bool hasGoldenTicket);

protected:
    void OnCreate() override;

private:
    Ref<Button> _gemsButton;
    Ref<Button> _ticketsButton;
    Ref<Button> _freeButton;
};

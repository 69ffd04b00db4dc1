#pragma once

#include "engine/Ui/Button.h"
#include "game/Chat/MediaPrice.h"

/// The ways to open a photo or a voice message: for tickets or for gems, or one button when it costs nothing.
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

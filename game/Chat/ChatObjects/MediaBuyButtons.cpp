/*
 * Turns the taps on three buttons into events, and shows either the two paid buttons or the free
 * one. A golden ticket counts as free at any price: with 30 gems to pay and a ticket held, only
 * the free button shows, with the ticket's sign.
 */
#include "game/Chat/ChatObjects/MediaBuyButtons.h"

#include "game/Currencies/Amounts.h"
#include "game/Currencies/CurrenciesSettings.h"
#include "game/Extensions/ComponentExtensions.h"

REGISTER_COMPONENT(MediaBuyButtons)

static SpriteRef SignOf(CurrencyType currency) {
    return Sprites::Find(CurrenciesSettings::Get(currency).defaultSprite);
}

void MediaBuyButtons::OnCreate() {
    for (const auto& button : {_gemsButton, _ticketsButton})
        button->SetMustBeRead(true);
    _gemsButton->OnClick.Add(this, [this] { OnGems(); });
    _ticketsButton->OnClick.Add(this, [this] { OnTickets(); });
    _freeButton->OnClick.Add(this, [this] { OnFree(); });
}

void MediaBuyButtons::Show(const MediaPrice& price, bool hasGoldenTicket) {
    const bool isFree = price.IsFree() || hasGoldenTicket;
    SetActive(_gemsButton, !isFree);
    SetActive(_ticketsButton, !isFree);
    SetActive(_freeButton, isFree);
    _gemsButton->SetText(Amounts::Write(price.Gems));
    _ticketsButton->SetText(Amounts::Write(price.Tickets));
    _ticketsButton->SetIcon(SignOf(price.TicketsType));
    // Cleared without a ticket, so that no sign stays from an earlier call.
    _freeButton->SetIcon(hasGoldenTicket ? SignOf(CurrencyType::GoldenTicketTier1) : nullptr);
}

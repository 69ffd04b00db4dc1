/*
 * Shows a character's golden ticket in two forms that share one refresh. `SetCharacterInfo` stores
 * the character and subscribes to ticket changes. `Refresh` then sets the sprite for the ticket's
 * tier and lets the subclass decide, through `Show`, whether the object stays visible.
 */
#include "game/UIElements/Offers/GoldenTicketView.h"

#include "engine/Ui/Arrival.h"
#include "game/Currencies/CurrenciesManager.h"
#include "game/Currencies/CurrenciesSettings.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Managers/Offers/GoldenTicketsManager.h"
#include "game/PopUps/Offers/GoldenTicketInfoPopup.h"

REGISTER_COMPONENT(GoldenTicketView)
REGISTER_COMPONENT(GoldenTicketBanner)
REGISTER_COMPONENT(GoldenTicketIcon)

void GoldenTicketView::OnCreate() {
    _button->OnClick.Add(this, [this] {
        if (_info) GoldenTicketInfoPopup::Open(*_info);
    });
}

void GoldenTicketView::SetCharacterInfo(CharacterInfo& info) {
    _info = &info;
    // The view may be given another character later. Without the removal, each call would add one
    // more refresh per event.
    Game::ChatsManager()->OnGoldenTicketChanged.RemoveAllOf(this);
    Game::ChatsManager()->OnGoldenTicketChanged.Add(this, [this](const std::string&) { Refresh(); });
    Refresh();
}

void GoldenTicketView::Refresh() {
    if (!_info) return;
    const auto currency = GoldenTicketsManager::TryGetCurrencyType(Game::GoldenTicketsManager()->GetTicketTier(*_info));
    if (currency)
        _ticketImage->SetSprite(Sprites::Find(CurrenciesManager::GetCurrencySettings(*currency).defaultSprite));
    // `Show` runs only if the tier has a currency. Without one the object is hidden and the parts
    // of the subclass stay as they were.
    GetObject().SetActive(currency && Show(*_info, Game::ChatsManager()->IsGoldenTicketPurchased(*_info)));
}

// ---------------------------------------------------------------------------------------------------------------------

void GoldenTicketBanner::OnCreate() {
    // The base class connects the button that opens the popup; without this call only the buy
    // button would work.
    Super::OnCreate();
    _buyButton->OnClick.Add(this, [this] {
        if (Character())
            Game::GoldenTicketsManager()->TryActivateGoldenTicket(*Character(), GoldenTicketInfoPopup::Source);
    });
}

bool GoldenTicketBanner::Show(const CharacterInfo&, bool isUsed) {
    // It can lie where a locked photo has just been tapped, and a tap uses the ticket.
    Arrival::Begin(_buyButton->GetObject(), Arrival::SecondsToRead);
    return !isUsed;
}

// ---------------------------------------------------------------------------------------------------------------------

bool GoldenTicketIcon::Show(const CharacterInfo&, bool isUsed) {
    _activeRays->SetSpeed(_raysRotationSpeed);
    _activeRays->GetObject().SetActive(isUsed);
    // The icon stays visible in both cases, and only the rays tell a used ticket from an unused
    // one.
    return true;
}

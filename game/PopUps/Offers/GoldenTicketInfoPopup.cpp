/*
 * Shows what a golden ticket gives for one character and lets the player spend one. Open creates
 * the popup, whose OnCreate hooks up the buttons, and then Init fills it for the character. Init
 * decides between two looks: a ticket already used shows an OK button, an unused one a buy button
 * with a price of one ticket. Buy works on the character that Init stored.
 */
#include "game/PopUps/Offers/GoldenTicketInfoPopup.h"

#include "engine/Ui/Caption.h"
#include "game/Currencies/CountersManager.h"
#include "game/Currencies/CurrenciesManager.h"
#include "game/Currencies/CurrenciesSettings.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/Offers/GoldenTicketsManager.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/UIElements/Benefits/BenefitsWidget.h"
#include "game/Utils/Tirvo.h"

REGISTER_COMPONENT(GoldenTicketInfoPopup)

void GoldenTicketInfoPopup::Open(CharacterInfo& info) {
    if (auto* popup = Game::ScreenManager()->CreateScreen<GoldenTicketInfoPopup>()) popup->Init(info);
}

void GoldenTicketInfoPopup::OnCreate() {
    Super::OnCreate();
    _okButton->OnClick.Add(this, &GoldenTicketInfoPopup::CloseScreen);
    _buyButton->OnClick.Add(this, &GoldenTicketInfoPopup::Buy);
}

void GoldenTicketInfoPopup::Init(CharacterInfo& characterInfo) {
    _characterInfo = &characterInfo;
    const bool isUsed = Game::ChatsManager()->IsGoldenTicketPurchased(characterInfo);
    // A tier without a currency falls back to GoldenTicketTier2, so the counter, the picture and
    // the name below still agree with each other.
    const auto currency =
        GoldenTicketsManager::TryGetCurrencyType(Game::GoldenTicketsManager()->GetTicketTier(characterInfo))
            .value_or(CurrencyType::GoldenTicketTier2);
    // The ticket counter is asked for only while a ticket can still be spent.
    if (!isUsed) {
        Game::CountersManager()->RequestGlobalCounter(currency, *this, true);
        Game::CountersManager()->RequestInteractivityForAllCurrencies(*this, CounterInteractivity::BlockScreenChanges);
    }
    const SpriteRef ticket = Sprites::Find(CurrenciesManager::GetCurrencySettings(currency).defaultSprite);
    _topImage->SetSprite(ticket);
    _buyButton->SetPrice("1");
    // The button needs a child called "Price" with a Caption, which gets the same sprite as the
    // top image.
    _buyButton->GetObject().FindChild("Price")->Get<Caption>()->SetIcon(ticket);
    _header->SetText(Localize(isUsed ? "gticket_banner_title2" : "gticket_banner_title1"));
    const std::string ticketName =
        Localize(currency == CurrencyType::GoldenTicketTier2 ? "gticket_grand" : "gticket_golden");
    _description->SetText(
        Localize(isUsed ? "gticket_banner_subtitle2" : "gticket_banner_subtitle1", {{"ticket", ticketName}}));
    _benefitsWidget->SetBenefits(
        {"gticket_banner_list1", "gticket_banner_list2", "gticket_banner_list3", "gticket_banner_list4"});
    _okButton->GetObject().SetActive(isUsed);
    _buyButton->GetObject().SetActive(!isUsed);
}

void GoldenTicketInfoPopup::Buy() {
    // Buy can only act after Init has stored a character; without one it logs an error and closes.
    if (!_characterInfo) {
        Tirvo::LogError("Character info is null in GoldenTicketInfoPopup");
        return CloseScreen();
    }
    // The popup stays open when the ticket isn't activated, so the player can tap again.
    if (Game::GoldenTicketsManager()->TryActivateGoldenTicket(*_characterInfo, Source)) CloseScreen();
}

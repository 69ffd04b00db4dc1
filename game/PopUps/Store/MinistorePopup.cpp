/*
 * Sells a currency that the player has run short of. Open creates the popup and fills it at once:
 * the currency gives the name of a list, the base class turns the list into items, and the balance
 * config supplies the button's title and the store page. A currency without a list closes the
 * popup again.
 */
#include "game/PopUps/Store/MinistorePopup.h"

#include "game/Currencies/CountersManager.h"
#include "game/Game.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Tabs/StoreTab/StorePopupItemsConfig.h"
#include "game/UIElements/Currency/CurrencyItem.h"
#include "game/UIElements/TextLocalizer.h"
#include "game/Utils/Tirvo.h"

REGISTER_COMPONENT(MinistorePopup)

void MinistorePopup::Open(CurrencyType currency, int amount, const PurchaseSourceInfo& info) {
    if (auto* popup = Game::ScreenManager()->CreateScreen<MinistorePopup>())
        popup->SetNotEnoughCurrency(currency, amount, info);
}

std::optional<std::string> MinistorePopup::GetConfigId(CurrencyType currency) {
    switch (currency) {
        case CurrencyType::Gems:
        case CurrencyType::BlowAKissTickets:
        case CurrencyType::PhotoTickets:
        case CurrencyType::HotPhotoTickets:
        case CurrencyType::VoiceTickets:
        case CurrencyType::HotVoiceTickets:
            // Ties the configured list names to the enum's names: Gems gives NotEnoughGems, so
            // renaming a value changes the list that is looked up.
            return std::string("NotEnough") + NameOf(currency);
        // The golden tickets' lists say Tickets in the plural, so their names can't be built from
        // the currency's name.
        case CurrencyType::GoldenTicketTier1:
            return "NotEnoughGoldenTicketsTier1";
        case CurrencyType::GoldenTicketTier2:
            return "NotEnoughGoldenTicketsTier2";
        default:
            break;
    }
    Tirvo::LogError(fmt::format("Currency type {} is not supported by MinistorePopup", NameOf(currency)));
    return {};
}

void MinistorePopup::SetNotEnoughCurrency(CurrencyType currency, int amount, const PurchaseSourceInfo& info) {
    const auto popupName = GetConfigId(currency);
    if (!popupName) {
        Tirvo::LogError(fmt::format("Couldn't find runout window id for currency type {}", NameOf(currency)));
        return CloseImmediately();
    }
    Game::CountersManager()->RequestGlobalCounter(currency, *this, true);
    _notEnoughAmount->SetCurrency(currency, amount);
    Fill(*popupName, info);
    const auto way = Game::GameBalance()->StorePopupConfig()->GetPopupSettings(currency);
    _buttonTitle->Localize(way.LocalizationKey);
    // GoToStore opens this page; without the call it would be the page of gems.
    SetStoreTab(way.Tab);
}

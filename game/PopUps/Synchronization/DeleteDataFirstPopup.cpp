#include "game/PopUps/Synchronization/DeleteDataFirstPopup.h"

#include "game/Currencies/Amounts.h"
#include "game/Currencies/CurrenciesManager.h"
#include "game/Game.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/PopUps/Synchronization/DeleteDataSecondPopup.h"

REGISTER_COMPONENT(DeleteDataFirstPopup)

void DeleteDataFirstPopup::OnStart() {
    Super::OnStart();
    _proceedButton->OnClick.Add(this, &DeleteDataFirstPopup::OnProceedClick);
    _confirmationToggle->OnChanged.Add(this, &DeleteDataFirstPopup::SetProceedButtonActive);
    SetProceedButtonActive(false);
    ShowBelongings();
}

void DeleteDataFirstPopup::ShowBelongings() {
    using enum CurrencyType;
    const CurrenciesManager& wallet = *Game::CurrenciesManager();
    std::int64_t tickets = 0;
    for (const CurrencyType kind : {BlowAKissTickets, PhotoTickets, HotPhotoTickets, VoiceTickets, HotVoiceTickets,
                                    GoldenTicketTier1, GoldenTicketTier2})
        tickets += wallet.GetAmount(kind);
    _storiesText->SetText(LocalizePlural("delete_acc_stories_1", "delete_acc_stories_2", "delete_acc_stories_5",
                                         Game::ChatsManager()->ChatsCount()));
    _gemsText->SetText(Amounts::WriteGems(wallet.GetAmount(Gems)));
    _ticketsText->SetText(LocalizePlural("delete_acc_tickets_1", "delete_acc_tickets_2", "delete_acc_tickets_5",
                                         Amounts::Clamp(tickets)));
}

void DeleteDataFirstPopup::SetProceedButtonActive(bool value) {
    _proceedButtonCanvasGroup->SetCatchesTouches(value);
    _proceedButtonCanvasGroup->SetAlpha(value ? 1 : 0.5f);
}

void DeleteDataFirstPopup::OnProceedClick() {
    CloseScreen();
    Game::ScreenManager()->CreateScreen<DeleteDataSecondPopup>();
}

/*
 * Runs the cashback offer's popup in two modes. As an offer, OnStart fills the packs, shows the
 * first one's plan of repayment, starts the timer and waits for a purchase. As an explanation,
 * ShowCashbackInfo shows the plan of a given pack and hides the parts that sell. ShowPlan serves
 * both, and _isExplanation, which has to be set before OnStart runs, keeps the modes apart.
 */
#include "game/PopUps/Offers/GuaranteedCashbackOfferPopup.h"

#include "game/Currencies/Amounts.h"
#include "game/Currencies/RewardExtensions.h"
#include "game/Game.h"
#include "game/KVOD/Bank/BankController.h"
#include "game/Managers/CashbackOffer/CashbackOfferManager.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Managers/TimeManager.h"
#include "game/PopUps/Offers/RewardDays.h"
#include "game/PopUps/Offers/ShopWithCashbackOfferPopup.h"
#include "game/Tabs/StoreTab/ItemIconSettings.h"
#include "game/Tabs/StoreTab/StorePurchaseItem.h"
#include "game/UIElements/LocalizedTimer.h"

REGISTER_COMPONENT(GuaranteedCashbackOfferPopup)

void GuaranteedCashbackOfferPopup::OnCreate() {
    Super::OnCreate();
    _okButton->OnClick.Add(this, &GuaranteedCashbackOfferPopup::CloseScreen);
    // The selling mode is the default. ShowCashbackInfo shows this button again and replaces the
    // text below, so it has to run after OnCreate.
    _okButton->GetObject().SetActive(false);
    _bodyText->SetText(Localize("cashback_offer_subtitle2"));
}

void GuaranteedCashbackOfferPopup::OnStart() {
    Super::OnStart();
    // Skips the packs, the timer and the purchase event, so the end of the offer doesn't close an
    // explanation.
    if (_isExplanation) return;
    CashbackOfferManager& offer = *Game::CashbackOfferManager();
    const std::vector<StoreData> packs = SetupOffer(offer, PurchaseSourceInfo("store_cashback"));
    for (StorePurchaseItem* pack : _offersContainer->FindAllBelow<StorePurchaseItem>())
        pack->PlayStoreCashbackOfferIconAnimation();
    if (!packs.empty()) {
        const StoreData& first = packs.front();
        _packPicture->SetSprite(ItemIconSettings::GetSprite(first.Name));
        // The first pack serves as the example for the plan. If it has no gems, the plan is made
        // for 0.
        ShowPlan(RewardExtensions::TryGetRewardAmount(first.ProcessedRewards(), CurrencyType::Gems).value_or(0),
                 offer.GetCashbackDaysAmountBySku(first.Sku));
    }
    _localizedTimer->Launch([&offer] { return offer.GetCashbackOfferTimer(); }, [this] { CloseScreen(); });
    Game::BankController()->OnPurchaseSuccessPopupClosed.Add(
        this, &GuaranteedCashbackOfferPopup::OnPurchaseSuccessPopupClosed);
}

void GuaranteedCashbackOfferPopup::ShowCashbackInfo(int gemsAmount, int totalDays) {
    _isExplanation = true;
    _bodyText->SetText(
        Localize("cashback_offer_subtitle3", {{"gemsAmount", Amounts::Write(gemsAmount)}, {"daysAmount", totalDays}}));
    _okButton->GetObject().SetActive(true);
    _storeButton->GetObject().SetActive(false);
    _localizedTimerRoot->SetActive(false);
    _offersContainer->SetActive(false);
    ShowPlan(gemsAmount, totalDays);
}

void GuaranteedCashbackOfferPopup::ShowPlan(int gems, int days) {
    _packAmount->SetText(Amounts::Write(gems));
    std::vector<RewardDays::Day> plan;
    const Date now = Game::TimeManager()->Now();
    // Each part becomes one day of the plan, with its reward and the name of its date. The whole
    // plan is counted from the same moment.
    for (const DailyCashbackData& day : CashbackOfferManager::DivideByDays(gems, days, now))
        plan.push_back({day.reward, RewardDays::NameOfDay(day.availabilityDate)});
    _plan->Show(std::move(plan));
}

void GuaranteedCashbackOfferPopup::OnPurchaseSuccessPopupClosed(const PurchaseData& purchase) {
    // A purchase of a product outside this offer leaves the popup as it is; one of its own
    // products replaces it with the shop with cashback.
    if (!Game::CashbackOfferManager()->IsResponsible(purchase.ProductID)) return;
    CloseImmediately();
    Game::ScreenManager()->CreateScreen<ShopWithCashbackOfferPopup>();
}

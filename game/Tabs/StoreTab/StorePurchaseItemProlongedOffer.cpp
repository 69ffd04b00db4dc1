#include "game/Tabs/StoreTab/StorePurchaseItemProlongedOffer.h"

#include "game/Game.h"
#include "game/Managers/ProlongedOffer/ProlongedOfferManager.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/UIElements/Currency/CurrenciesContainer.h"
#include "game/UIElements/LocalizedTimer.h"

REGISTER_COMPONENT(StorePurchaseItemProlongedOffer)

static void ShowWait(LocalizedTimer& timer, TimeSpan left) {
    timer.GetObject().SetActive(left > TimeSpan());
    timer.SetTimer(left);
}

void StorePurchaseItemProlongedOffer::OnStart() {
    for (const Ref<Button>& button : {_learnMoreButton, _claimButton})
        button->OnClick.Add(this, [] { Game::ProlongedOfferManager()->ShowPopup(); });
    Game::Instance()->OnSlowUpdate.Add(this, &StorePurchaseItemProlongedOffer::RefreshOffer);
    Game::ScreenManager()->OnScreensStackChanged.Add(this, &StorePurchaseItemProlongedOffer::RefreshOffer);
    RefreshOffer();
}

void StorePurchaseItemProlongedOffer::RefreshOffer() {
    const ProlongedOfferManager& offer = *Game::ProlongedOfferManager();
    const bool isBought = offer.IsOfferBought();
    const std::vector<Reward> rewards = isBought ? offer.GetRewardsAvailableToClaim() : offer.GetActualOfferRewards();
    const bool isClaimable = isBought && !rewards.empty();

    _badgeRoot->SetActive(!isBought);
    _learnMoreButton->GetObject().SetActive(!isClaimable);
    _claimButton->GetObject().SetActive(isClaimable);
    ShowWait(*_getRewardLocalizedTimer, offer.GetNextClaimTimer());
    ShowWait(*_localizedTimer, offer.GetAvailableToClaimTimer());
    _prolongedOfferCurrenciesContainer->GetObject().SetActive(!rewards.empty());
    if (std::exchange(_rewards, rewards) != rewards) _prolongedOfferCurrenciesContainer->SetUp(rewards);
}

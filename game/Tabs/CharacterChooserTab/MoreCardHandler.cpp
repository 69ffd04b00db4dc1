/*
 * Runs the panel that offers more cards when the deck is empty. Enabling it starts a fade, during
 * which taps are locked out, and the KeepFresh routine, which sets up the store offer once and
 * then updates the countdown and the buttons twice a second. The gem purchases share Buy, while
 * swipes and rewarded videos have paths of their own. Since the buttons may show a state that is
 * half a second old, the handlers check their conditions again before they act.
 */
#include "game/Tabs/CharacterChooserTab/MoreCardHandler.h"

#include "engine/Ui/Arrival.h"
#include "engine/Ui/Button.h"
#include "engine/Ui/CanvasGroup.h"
#include "engine/Ui/Fade.h"
#include "engine/Ui/Label.h"
#include "game/Ads/AdManager.h"
#include "game/Currencies/Amounts.h"
#include "game/Game.h"
#include "game/Managers/BalanceGeneralVars.h"
#include "game/Managers/Deck/SwipesCurrencyManager.h"
#include "game/Managers/Deck/SwipesManager.h"
#include "game/Managers/Deck/UnlimitedSwipesManager.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/Gifts/BoosterManager.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Player/Player.h"
#include "game/Screens/BaseScreen.h"
#include "game/Storage/Storage.h"
#include "game/Tabs/StoreTab/StoreItemsConfig.h"
#include "game/Tabs/StoreTab/StorePurchaseItem.h"

#include <fmt/format.h>

REGISTER_COMPONENT(MoreCardHandler)

static const BalanceGeneralVars& Prices() {
    return *Game::GameBalance()->GeneralSettings();
}

static bool IsVideoReady() {
    return Game::AdManager()->IsPlacementReadyAndAvailable(AdPlacements::AdditionalSwipe);
}

void MoreCardHandler::OnCreate() {
    _buyOneButton->OnClick.Add(this, &MoreCardHandler::BuyOne);
    _buyManyButton->OnClick.Add(this, &MoreCardHandler::BuyMany);
    _buyForSwipes->OnClick.Add(this, &MoreCardHandler::BuyForSwipe);
    _watchAdsButton->OnClick.Add(this, &MoreCardHandler::WatchAd);
}

void MoreCardHandler::OnEnable() {
    // The panel appears where the like button was: the second of two quick taps must not buy anything.
    CanvasGroup& group = GetObject().GetOrAdd<CanvasGroup>();
    // A fade left over from an earlier opening would go on changing the alpha, and its completion
    // would unlock the panel too early.
    Tweens::KillOf(group);
    group.SetAlpha(0);
    group.SetInteractable(false);
    Fade(group, 1, _fadeDuration)->OnComplete([&group] { group.SetInteractable(true); });
    Run(KeepFresh());
}

Routine MoreCardHandler::KeepFresh() {
    // The panel's children are enabled after it.
    co_await Wait::Frame();
    RefreshOffer();
    for (;;) {
        RefreshTimer();
        RefreshButtons();
        co_await Wait::Seconds(0.5);
    }
}

void MoreCardHandler::RefreshTimer() {
    const SwipesManager& deck = *Game::SwipesManager();
    // Either source of cards is enough to keep the countdown visible.
    const bool isAnybodyLeft = deck.CanDealCommonCards(1) || deck.IsNumbersOfCharactersAvailable(1);
    const bool isBoosted = isAnybodyLeft && Game::BoosterManager()->HasBooster() && !deck.IsSwipeRestoreLimit();
    _meetTimer->SetActive(isAnybodyLeft);
    _meetTimerBooster->SetActive(isBoosted);
    _timerDescription->GetObject().SetActive(isAnybodyLeft);
    _timerDescription->SetText(
        Localize(deck.IsSwipeRestoreLimit() ? "out_of_profiles_tomorrow" : "out_of_profiles_text"));

    // Rounded up, so that the display reaches zero only when the wait is over: 0.2 seconds left
    // still shows 00:00:01. A time already past counts as zero.
    const auto seconds = static_cast<long>(std::max(0., std::ceil(deck.GetTimeUntilNewSwipe().TotalSeconds())));
    // 3725 seconds become 1, 2 and 5, shown as 01:02:05. The hours don't wrap at 24, so 90000
    // seconds show 25 hours.
    const long numbers[] = {seconds / 3600, seconds / 60 % 60, seconds % 60};
    for (std::size_t i = 0; i < std::size(numbers); ++i) {
        // `at` throws if fewer than three labels are assigned.
        _digits.at(i)->SetText(fmt::format("{:02}", numbers[i]));
        _digits.at(i)->SetColor(isBoosted ? _boosterActiveTimerColor : _defaultTimerColor);
    }
}

void MoreCardHandler::RefreshButtons() {
    const SwipesManager& deck = *Game::SwipesManager();
    const bool isVideoReady = IsVideoReady();
    const int swipes = Game::SwipesCurrencyManager()->SwipesCount();
    // It comes where the player may just have tapped for a free film.
    if (!isVideoReady && _watchAdsButton->GetObject().IsActive())
        Arrival::Begin(_buyOneButton->GetObject(), Arrival::SecondsToRead);
    // Has to follow the check above, which reads the button's old state to catch the moment when
    // the video button gives way to the purchase button.
    _watchAdsButton->GetObject().SetActive(isVideoReady);
    _buyOneButton->GetObject().SetActive(!isVideoReady);
    _buyOneButton->SetPrice(Amounts::Write(Prices().PurchaseOneProfileCost));
    _buyForSwipes->GetObject().SetActive(swipes > 0);
    _buyForSwipes->SetText(Localize("out_of_profiles_swipe", {{"count", swipes}}));
    // A pack size of zero in the balance hides the pack.
    _buyManyButton->GetObject().SetActive(Prices().ProfilesForPurchase > 0);
    _buyManyButton->SetText(Localize("out_of_profiles_many", {{"profiles_count", Prices().ProfilesForPurchase}}));
    _buyManyButton->SetPrice(Amounts::Write(Prices().PurchaseProfilesCost));

    for (Button* button : {_watchAdsButton.Get(), _buyOneButton.Get(), _buyForSwipes.Get()})
        button->SetInteractable(deck.CanDealCommonCards(1));
    // The pack needs its full number of cards. If the deck can deal four and the pack holds five,
    // the buttons for a single card work and this one doesn't.
    _buyManyButton->SetInteractable(deck.IsNumbersOfCharactersAvailable(Prices().ProfilesForPurchase) &&
                                    deck.CanDealCommonCards(Prices().ProfilesForPurchase));
}

void MoreCardHandler::RefreshOffer() {
    const UnlimitedSwipesManager& unlimited = *Game::UnlimitedSwipesManager();
    const StoreData* item = Game::StoreConfig()->TryGetItem(unlimited.GetStoreItemName());
    // Also guards the Setup call below: `item` is dereferenced only if it was found in the store
    // config.
    const bool isForSale = item && !item->Sku.empty() && unlimited.AreUnlimitedSwipesAvailableForPurchase();
    _purchaseItem->GetObject().SetActive(isForSale);
    if (isForSale) _purchaseItem->Setup(*item, _sourceInfo);
}

// `deal` is the deck method that hands out the cards. It is called only if the gems were paid, and
// the deck is asked beforehand, so that no gems go for cards it can't deal.
void MoreCardHandler::Buy(int cards, int price, GemsSpentReason reason, void (SwipesManager::*deal)()) {
    SwipesManager& deck = *Game::SwipesManager();
    if (!deck.CanDealCommonCards(cards)) return;
    // The payment and the cards it buys stay in one callback, so that they are saved together.
    Game::Storage()->SaveTogether([&] {
        if (Game::Player()->TryPurchaseWithGems(price, reason, _sourceInfo, FindAbove<BaseScreen>())) (deck.*deal)();
    });
}

void MoreCardHandler::BuyOne() {
    Buy(1, Prices().PurchaseOneProfileCost, GemsSpentReason::MoreCardOne, &SwipesManager::PurchaseOneProfile);
}

void MoreCardHandler::BuyMany() {
    Buy(Prices().ProfilesForPurchase, Prices().PurchaseProfilesCost, GemsSpentReason::MoreCardPack,
        &SwipesManager::PurchaseFullPack);
}

void MoreCardHandler::BuyForSwipe() {
    // Asked before the swipe is spent, which would otherwise be lost when no card can be dealt.
    if (!Game::SwipesManager()->CanDealCommonCards(1)) return;
    if (!Game::SwipesCurrencyManager()->TrySpendSwipes(1, _sourceInfo.Source)) return;
    Game::SwipesManager()->PurchaseOneProfileForSwipes();
}

/// The card is added even if the panel has closed by the end of the rewarded video. There is no deck while the game is
/// reloading.
void MoreCardHandler::WatchAd() {
    // The video may have become unavailable since the last update. The refresh then swaps in the
    // purchase button at once.
    if (!IsVideoReady()) return RefreshButtons();
    // The callback captures nothing, so it doesn't depend on the panel still being there.
    Game::AdManager()->ShowRewardedVideo(AdPlacements::AdditionalSwipe, [](AdvertisementResult result) {
        if (result != AdvertisementResult::Success || !Game::SwipesManager()) return;
        Game::SwipesManager()->AddProfileForAdVideo();
        Game::AdManager()->SendRewardedAd(AdPlacements::AdditionalSwipe, 0);
    });
}

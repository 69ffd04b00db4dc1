/*
 * Runs the popup in which packs are taken one after another and a gift follows the last. The
 * plates and the gift are filled once on creation, while `Refresh` redraws the progress from the
 * manager whenever the popup gains focus and after a free pack or the gift is taken. Rewards that
 * cost nothing fly to their counters through `Fly`; paid packs go through the purchase of the base
 * class.
 */
#include "game/PopUps/Offers/ReconversionOfferPopup.h"

#include "game/Currencies/CountersManager.h"
#include "game/Game.h"
#include "game/Managers/SegmentsOffers/SegmentOfferManagers.h"
#include "game/PopUps/Offers/ReconversionOfferPackPlate.h"
#include "game/UIElements/Currency/CurrenciesContainer.h"

#include <fmt/format.h>

REGISTER_COMPONENT(ReconversionOfferPopup)

ReconversionOfferManager& ReconversionOfferPopup::FindOffer() {
    return Game::SegmentOfferManagers()->ReconversionOfferManager;
}

void ReconversionOfferPopup::OnCreate() {
    Super::OnCreate();
    const ReconversionOfferContent* content = Offer().GetActiveContent();
    // Without active content the plates stay unfilled and no button gets a handler.
    if (!content) return;
    for (std::size_t i = 0; i < _packPlates.size(); ++i) {
        _packPlates[i]->SetPack(content->packs[i]);
        // The handler isn't told which plate was clicked. It needs no index, because `Refresh`
        // makes just the plate of the current pack available.
        _packPlates[i]->OnTake.Add(this, &ReconversionOfferPopup::TakePack);
    }
    const ReconversionOfferSpecialGift gift = Offer().SpecialGift();
    _specialGift->SetUp({{CurrencyType::Gems, gift.gems}, {CurrencyType::Booster, gift.boosterTimeHours}},
                        BoosterUnits::Hours);
    _specialOfferCollectButton->OnClick.Add(this, &ReconversionOfferPopup::CollectGift);
}

void ReconversionOfferPopup::OnScreenFocusEnter() {
    Super::OnScreenFocusEnter();
    Refresh();
}

void ReconversionOfferPopup::Refresh() {
    using State = ReconversionOfferPackPlate::State;
    const ReconversionOfferManager& offer = Offer();
    // The index of the available pack is also the number of packs taken. With 1, plate 0 is
    // received, plate 1 is available and plate 2 is locked.
    const int taken = offer.AvailablePackIndex();
    for (int i = 0; i < std::ssize(_packPlates); ++i)
        _packPlates[static_cast<std::size_t>(i)]->SetState(i < taken    ? State::Received
                                                           : i == taken ? State::Available
                                                                        : State::Locked);
    constexpr int all = ReconversionOfferManager::TotalPacksAvailable;
    _specialGiftProgressText->SetText(fmt::format("{}/{}", taken, all));
    // The cast prevents an integer division, which would give 0 until all packs are taken.
    _specialGiftProgressBar->SetValue(static_cast<float>(taken) / all);
    _specialGiftProgressBar->GetObject().SetActive(!offer.AllPacksHasColleted());
    _specialOfferCollectButton->GetObject().SetActive(offer.AllPacksHasColleted() && !offer.SpecialGiftCollected());
    _specialOfferCollectedCheckmark->SetActive(offer.SpecialGiftCollected());
}

void ReconversionOfferPopup::TakePack() {
    // A pack with an SKU must be bought; one without is paid out at once.
    if (!Offer().Sku().empty()) return PurchaseOffer();
    Fly(Offer().TakeFreePack());
    Refresh();
}

// The callback holds the offer and not the popup, and checks it, because it runs later, when the
// rewards have landed.
void ReconversionOfferPopup::CollectGift() {
    // The offer ends only after the flying rewards have landed, because that closes the popup.
    Fly(Offer().CollectSpecialGift(), [offer = Ref(&Offer())] {
        if (offer) offer->DeactivateByPurchase();
    });
    Refresh();
}

void ReconversionOfferPopup::Fly(const std::vector<Reward>& rewards, std::function<void()> onLanded) {
    for (const Reward& reward : rewards) {
        // Compares addresses, not values, so that an equal reward earlier in the list isn't taken
        // for the last one.
        const bool isLast = &reward == &rewards.back();
        const bool flies =
            Game::CountersManager()->AnimateTrail(reward, isLast ? onLanded : nullptr, BoosterUnits::Hours);
        // If the last reward doesn't fly, no landing will report back, so the callback is called
        // here.
        if (isLast && !flies && onLanded) onLanded();
    }
}

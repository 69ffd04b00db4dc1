/*
 * Builds the plate's words from the current state of the advert carousel and opens the carousel's
 * screen on a press. The button depends only on whether the selected item is ready, while the text
 * goes through a longer chain of cases.
 */
#include "game/UI/Showcase/AdCarouselShowcasePlate.h"

#include "game/Currencies/Amounts.h"
#include "game/Currencies/CurrenciesSettings.h"
#include "game/Game.h"
#include "game/Managers/AdCarousel/AdCarouselManager.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Screens/Ads/AdCarouselScreen.h"

REGISTER_COMPONENT(AdCarouselShowcasePlate)

ShowcasePlate::Words AdCarouselShowcasePlate::GetWords() const {
    const bool isReady = Game::AdCarouselManager()->IsSelectedItemReady();
    return {.Title = Localize("carousel_title"),
            .Text = WriteState(),
            .Button = Localize(isReady ? "carousel_plate_take" : "carousel_plate_look")};
}

// The first case that fits wins: nothing left to claim, still waiting, a final item, gems, then
// any other currency. The selected item is read only once it is known to be ready.
std::string AdCarouselShowcasePlate::WriteState() {
    const AdCarouselManager& carousel = *Game::AdCarouselManager();
    if (!carousel.IsAnyCarouselItemUnclaimed()) return Localize("carousel_plate_tomorrow");
    if (!carousel.IsSelectedItemReady())
        return Localize("carousel_plate_wait", {{"time", WriteTime(carousel.GetWait())}});
    const AdCarouselItemData& item = carousel.GetSelectedCarouselItem();
    if (item.IsFinal())
        return Localize(item.finalItemType == AdCarouselFinalItemType::ForVip ? "carousel_plate_box"
                                                                              : "carousel_plate_silver");
    // The currency is compared after the conversion, so a reward that turns into gems gets the
    // gems text.
    const Reward reward = item.reward.ConvertIfNeeded();
    if (reward.currency == CurrencyType::Gems) return Amounts::WriteGems(reward.amount);
    return Localize("carousel_plate_next", {{"what", Localize(CurrenciesSettings::Get(reward.currency).nameKey)},
                                            {"num", reward.GetFormattedReward()}});
}

void AdCarouselShowcasePlate::OnButtonClick() {
    Game::ScreenManager()->CreateScreen<AdCarouselScreen>();
}

/*
 * Offers a reward for watching an advert. The reward is chosen once, when the popup is created,
 * and is paid only if the video ends with success. Either button can lead to `CloseScreen`, which
 * also tells `TicketsForAdManager` about the closing.
 */
#include "game/PopUps/Ads/TicketsForAdPopup.h"

#include "game/Ads/AdManager.h"
#include "game/Ads/TicketsForAdManager.h"
#include "game/Currencies/CountersManager.h"
#include "game/Currencies/CurrenciesManager.h"
#include "game/Currencies/CurrenciesSettings.h"
#include "game/Storage/Storage.h"
#include "game/UIElements/Currency/CurrencyItem.h"
#include "game/Utils/Tirvo.h"

REGISTER_COMPONENT(TicketsForAdPopup)

void TicketsForAdPopup::OnCreate() {
    Super::OnCreate();
    _watchAdButton->OnClick.Add(this, &TicketsForAdPopup::Watch);
    _notNowButton->OnClick.Add(this, &TicketsForAdPopup::CloseScreen);
    _reward = Game::TicketsForAdManager()->GetActualReward();
    _rewardItem->SetReward(_reward);
    for (const auto& image : _rewardIconImages)
        image->SetSprite(Sprites::Find(CurrenciesSettings::Get(_reward.currency).defaultSprite));
}

void TicketsForAdPopup::CloseScreen() {
    // `exchange` returns the old flag, so a second call, for example from `onEnd` after the player
    // has already closed the popup, doesn't notify again.
    if (!std::exchange(_isClosed, true)) Game::TicketsForAdManager()->NotifyTicketsForAdPopupClosed();
    Super::CloseScreen();
}

/// Pays the reward that was shown when the advert started, also when the popup has closed.
void TicketsForAdPopup::Watch() {
    if (_placementId.empty())
        return Tirvo::LogError("Can't show rewarded video. Field: _placementId is null or empty!", LogChannel);
    // Holds a copy of the reward and a `Ref` that is tested before use, since the popup may be
    // destroyed while the video plays. `Pay` is static for the same reason.
    const auto onEnd = [self = Ref(this), reward = _reward](AdvertisementResult result) {
        if (result != AdvertisementResult::Success) return;
        Pay(reward);
        if (self) self->CloseScreen();
    };
    Game::AdManager()->ShowRewardedVideo(_placementId, onEnd);
}

void TicketsForAdPopup::Pay(Reward reward) {
    Game::Storage()->SaveTogether([=] { Game::CurrenciesManager()->AddCurrency(reward, "tickets_for_ad_popup"); });
    Game::CountersManager()->AnimateTrail(reward);
}

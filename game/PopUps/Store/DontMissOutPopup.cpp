/*
 * Offers gems for a rewarded video. TryShow checks the advert and the time since the last offer,
 * WacthAd starts the video, and its callback closes the popup and pays after a success.
 * _isCanRequestAd turns false on the first request or on closing, and isn't set again.
 */
#include "game/PopUps/Store/DontMissOutPopup.h"

#include "game/Ads/AdManager.h"
#include "game/Currencies/Amounts.h"
#include "game/Currencies/CountersManager.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Managers/TimeManager.h"
#include "game/Player/Player.h"
#include "game/Utils/Tirvo.h"

REGISTER_COMPONENT(DontMissOutPopup)

void DontMissOutPopup::TryShow() {
    if (!Game::AdManager()->IsPlacementReadyAndAvailable(AdPlacements::StoreExit)) return;
    const Date now = Game::TimeManager()->UtcNow();
    const TimeSpan since = now - Game::Player()->LastViewedExitStorePopup();
    const int pause = Game::GameBalance()->AdsConfig()->ExitStorePopupCooldownMinutes;
    // With a pause of 30 minutes, 20 minutes return here and 31 go on. A negative span, as after
    // the clock was set back, doesn't block the popup.
    if (since >= TimeSpan() && since.TotalMinutes() <= pause) return;
    Game::Player()->SetLastViewedExitStorePopupDate(now);
    Game::ScreenManager()->CreateScreen<DontMissOutPopup>();
}

void DontMissOutPopup::OnCreate() {
    Super::OnCreate();
    _watchButton->SetText(Localize("watch_capital"));
    _watchButton->SetPrice("+" + Amounts::Write(Game::AdManager()->GetReward(AdPlacements::StoreExit)));
    _watchButton->OnClick.Add(this, &DontMissOutPopup::WacthAd);
    _notNowButton->OnClick.Add(this, &DontMissOutPopup::CloseScreen);
}

void DontMissOutPopup::CloseScreen() {
    // A tap that still arrives during closing can't start a video.
    _isCanRequestAd = false;
    Super::CloseScreen();
}

void DontMissOutPopup::WacthAd() {
    // Reads and clears the permission in one step, so a second tap does nothing.
    if (!std::exchange(_isCanRequestAd, false)) return;
    const int gems = Game::AdManager()->GetReward(AdPlacements::StoreExit);
    if (gems < 1) {
        Tirvo::LogError("wrong config setup for placement StoreExit reward is 0, can't show rewarded video",
                        LogChannel);
        return CloseScreen();
    }
    // The amount is fixed before the video starts, and a success is paid even if the popup is gone
    // by then.
    const auto onEnd = [self = Ref(this), gems](AdvertisementResult result) {
        if (self) self->CloseScreen();
        if (result != AdvertisementResult::Success) return;
        Game::Player()->AddGems(gems, "dont_miss_out_popup");
        Game::CountersManager()->AnimateTrail(CurrencyType::Gems, gems);
        Game::AdManager()->SendRewardedAd(AdPlacements::StoreExit, gems);
    };
    Game::AdManager()->ShowRewardedVideo(AdPlacements::StoreExit, onEnd, false);
}

/*
 * Runs a store tile that pays gems for watching a rewarded advert. On start it hooks the tile's
 * click and the game's slow update, which redraws the amount, the counter and the button. A click
 * shows the advert; success pays the gems and can start a pause timer, and the tile is then
 * redrawn if it still exists.
 */
#include "game/Tabs/StoreTab/StoreFreeGemsItem.h"

#include "game/Ads/AdManager.h"
#include "game/Ads/AdPlacement.h"
#include "game/Currencies/CountersManager.h"
#include "game/Game.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/TimeManager.h"
#include "game/Managers/TimersManager.h"
#include "game/Player/Player.h"
#include "game/Quests/QuestsManager.h"
#include "game/UIElements/ButtonWithCooldown.h"
#include "game/UIElements/Currency/CurrencyItem.h"

REGISTER_COMPONENT(StoreFreeGemsItem)

void StoreFreeGemsItem::OnStart() {
    StoreItem& view = *Get<StoreItem>();
    view.SetIcon("FreeGems");
    view.OnClick.Add(this, &StoreFreeGemsItem::Watch);
    Game::Instance()->OnSlowUpdate.Add(this, &StoreFreeGemsItem::Refresh);
    Refresh();
}

TimeSpan StoreFreeGemsItem::GetCooldown() {
    // Two waits apply: the advert manager's own, and the timer that Pay stores under the
    // placement's name. The longer one counts, so 20 seconds against 45 gives 45. A missing timer
    // counts as zero.
    const std::optional<Date> pauseEnd = Game::TimersManager()->TryGetTimer(AdPlacementName);
    return std::max(Game::AdManager()->GetCooldownTimeLeft(AdPlacementName),
                    pauseEnd ? *pauseEnd - Game::TimeManager()->UtcNow() : TimeSpan());
}

void StoreFreeGemsItem::Refresh() {
    if (!IsWorking()) return;
    AdManager& ads = *Game::AdManager();
    AdPlacement* placement = ads.GetPlacement(AdPlacementName);
    // Only a limit of exactly zero, or a missing placement, makes the tile unavailable. A negative
    // limit passes and merely hides the counter below.
    if (!placement || placement->MaxPerDay() == 0) {
        _watchCounterText->SetText(Localize("store_film_none"));
        _gemsAmount->SetCurrency(CurrencyType::Gems, 0);
        return _cooldownButton->SetUnavailable(true);
    }
    _gemsAmount->SetCurrency(CurrencyType::Gems, ads.GetReward(AdPlacementName));
    placement->RefreshViewed();
    _watchCounterText->GetObject().SetActive(placement->MaxPerDay() > 0);
    _watchCounterText->SetText(Localize(
        "store_film_count", {{"count", fmt::format("{}/{}", placement->ViewsToday(), placement->MaxPerDay())}}));

    const TimeSpan left = GetCooldown();
    if (left > TimeSpan())
        _cooldownButton->SetTimeLeft(left, ads.GetCooldownTime(AdPlacementName));
    else
        _cooldownButton->SetActive();
}

void StoreFreeGemsItem::Watch() {
    // The exchange sets the flag and returns its old value, so further clicks do nothing until the
    // advert's callback clears it.
    if (std::exchange(_isButtonAlreadyPressed, true)) return;
    // Read the reward before the advert. Afterwards it is that of the next one.
    const int gems = Game::AdManager()->GetReward(AdPlacementName);
    // The callback holds a Ref because the tile may be gone when the advert ends. Pay is static
    // and runs before that check, so the player gets the gems anyway.
    Game::AdManager()->ShowRewardedVideo(AdPlacementName, [item = Ref(this), gems](AdvertisementResult result) {
        if (result == AdvertisementResult::Success) Pay(gems);
        if (!item) return;
        item->_isButtonAlreadyPressed = false;
        item->Refresh();
    });
}

void StoreFreeGemsItem::Pay(int gems) {
    Game::Player()->AddGems(gems, "store_free_gems");
    Game::CountersManager()->AnimateTrail(CurrencyType::Gems, gems);
    Game::QuestsManager()->NotifyOnFreeGemsCollected();
    Game::AdManager()->SendRewardedAd(AdPlacementName, gems);
    // Without an adverts configuration no pause timer starts, and only the advert manager's
    // cooldown holds the button back.
    if (const auto* config = Game::GameBalance()->AdsConfig())
        Game::TimersManager()->AddTimer(
            AdPlacementName, Game::TimeManager()->UtcNow() + TimeSpan::Seconds(config->CooldownInSecondsBetweenViews));
}

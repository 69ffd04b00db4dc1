/*
 * Shows the items of the day and claims the selected one, either for free or after a rewarded
 * advert. Refresh redraws the whole page from the manager: the row, the buttons, the prompt, the
 * countdown and the scroll position. The claiming methods don't redraw after a claim but rely on
 * the manager's event, to which Refresh is subscribed. A refresh that comes while the page isn't
 * working is only noted in _isOutdated and made up for at the next focus.
 */
#include "game/Screens/Ads/AdCarouselScreen.h"

#include "game/Ads/AdManager.h"
#include "game/Currencies/CountersManager.h"
#include "game/Extensions/ScrollRectExtensions.h"
#include "game/Extensions/TransformExtensions.h"
#include "game/Managers/Localization/LocalizationManager.h"
#include "game/Managers/TimeManager.h"
#include "game/Purchases/BenefitsManager.h"
#include "game/UIElements/AdCarouselUIElements/AdCarouselFinalItem.h"
#include "game/UIElements/AdCarouselUIElements/AdCarouselItem.h"
#include "game/UIElements/AdCarouselUIElements/AdCarouselPrompt.h"
#include "game/UIElements/ButtonWithCooldown.h"
#include "game/UIElements/SoundPlayer.h"

REGISTER_COMPONENT(AdCarouselScreen)

void AdCarouselScreen::OnCreate() {
    Super::OnCreate();
    _manager = Game::AdCarouselManager().Get();
    _closeButton->OnClick.Add(this, &AdCarouselScreen::CloseScreen);
    _claimButton->OnClick.Add(this, &AdCarouselScreen::ClaimFree);
    _activateButton->OnClick.Add(this, &AdCarouselScreen::ClaimFree);
    _adClaimButton->Button().OnClick.Add(this, &AdCarouselScreen::Watch);
    Game::CountersManager()->RequestInteractivityForAllCurrencies(*this, CounterInteractivity::BlockScreenChanges);
}

void AdCarouselScreen::OnStart() {
    Super::OnStart();
    // The base OnStart has already called OnScreenFocusEnter, but _isOutdated was still false
    // then, so the first drawing has to be asked for here.
    Refresh();
    _manager->OnAnyItemClaimed.Add(this, &AdCarouselScreen::Refresh);
    Game::BenefitsManager()->OnBenefitsChanged.Add(this, &AdCarouselScreen::Refresh);
    LocalizationManager::OnLocalized.Add(this, &AdCarouselScreen::Refresh);
}

void AdCarouselScreen::OnScreenFocusEnter() {
    Super::OnScreenFocusEnter();
    if (_isOutdated) Refresh();
}

void AdCarouselScreen::Refresh() {
    // While another page covers this one, the refresh waits.
    _isOutdated = !IsWorking();
    if (_isOutdated) return;
    using enum AdCarouselPrompt::PromptTextType;
    const AdCarouselItemData selected = _manager->GetSelectedCarouselItem();
    const bool isAnyLeft = _manager->IsAnyCarouselItemUnclaimed();
    const Object& card = RefreshRow();
    RefreshButtons();
    _allRewardsClaimedRoot->SetActive(!isAnyLeft);
    _adCarouselPrompt->SetPromptText(!isAnyLeft ? None : selected.IsFinal() ? Final : Default);

    // One second later, because at midnight exactly the old items are still there.
    const Date end = Game::TimeManager()->Now() + _manager->GetTimeToReset() + TimeSpan::Seconds(1);
    // The time left is computed from a fixed end at each call and never falls below zero. With 10
    // seconds to the reset, the end lies 11 seconds ahead; the refresh that follows starts the
    // next countdown.
    _resetLocalizedTimer->Launch([end] { return std::max(TimeSpan(), end - Game::TimeManager()->Now()); },
                                 [this] { Refresh(); });

    // The cards may have just been added or shown, so the layout must be settled before their
    // positions are used. The old tween and the scrolling are stopped, since they would pull
    // against the new target.
    Layout::RebuildNow(GetObject());
    Tweens::KillOf(*_scrollRect);
    _scrollRect->Stop();
    // The first drawing jumps straight to the selected card, and later ones glide there.
    if (std::exchange(_isShown, true)) {
        SmoothFocusOnItem(*_scrollRect, card);
    } else {
        _scrollRect->SetNormalizedPosition(_scrollRect->PositionOf(card));
    }
    _adCarouselPrompt->FollowScroll();
}

// The last item of the row gets one of the two final cards, and the others get cards made from the
// template. With five items, indexes 0 to 3 fill template cards and index 4 the final one. The row
// must not be empty, because its last item is read without a check.
Object& AdCarouselScreen::RefreshRow() {
    const AdCarouselManager::Items& row = _manager->GetCarouselItems();
    Object* selected = nullptr;
    int index = 0;
    for (AdCarouselItem* card :
         EnsureEnoughItems<AdCarouselItem>(*_adCarouselItemsRoot, static_cast<int>(row.size()) - 1, ItemTemplate)) {
        const AdCarouselItemData& item = row[static_cast<std::size_t>(index)];
        card->GetObject().SetActive(true);
        card->SetTitle(_manager->GetItemTitle(index++));
        card->Init(item);
        if (item.isSelected) selected = &card->GetObject();
    }
    const bool isForVip = row.back().finalItemType == AdCarouselFinalItemType::ForVip;
    AdCarouselItemBase& last =
        isForVip ? static_cast<AdCarouselItemBase&>(*_adCarouselForVipFinalItem) : *_adCarouselForNonVipFinalItem;
    // Template cards may have been added since the last refresh, so the final card is moved behind
    // its siblings again.
    last.GetObject().MoveToEnd();
    last.GetObject().SetActive(true);
    last.Init(row.back());
    // No template card was selected, so the final card is the one to scroll to.
    return selected ? *selected : last.GetObject();
}

// A claimed item hides all three buttons. Otherwise a free item shows the claim button, or the
// activate button if it is the final item for non-VIP players, and an item that isn't free shows
// the advert button.
void AdCarouselScreen::RefreshButtons() {
    const AdCarouselItemData& item = _manager->GetSelectedCarouselItem();
    const bool isSilver = item.finalItemType == AdCarouselFinalItemType::ForNonVip;
    _claimButton->GetObject().SetActive(!item.isClaimed && item.isFree && !isSilver);
    _activateButton->GetObject().SetActive(!item.isClaimed && isSilver);
    _adClaimButton->GetObject().SetActive(!item.isClaimed && !item.isFree);
    if (item.isClaimed || item.isFree) return;
    const TimeSpan wait = _manager->GetWait();
    // While the pause between adverts lasts, the button gets both the remaining time and the full
    // length of the pause.
    if (wait > TimeSpan()) return _adClaimButton->SetTimeLeft(wait, _manager->DelayBetweenAdViews());
    _adClaimButton->SetActive();
}

/// A new day may have started since the last refresh, and its first item may need an advert.
void AdCarouselScreen::ClaimFree() {
    if (!_manager->GetSelectedCarouselItem().isFree) return Refresh();
    _claimSound->PlaySound();
    _manager->ClaimSelectedItem();
}

/// Pays also when the page has closed during the advert.
void AdCarouselScreen::Watch() {
    // The item is copied at the start of the advert, so the reward belongs to the item selected
    // then, even if the selection moves on meanwhile. The page is needed only for the sound, so
    // the claim goes through the global manager.
    const auto onEnd = [page = Ref(this), item = _manager->GetSelectedCarouselItem()](AdvertisementResult result) {
        if (result != AdvertisementResult::Success) return;
        if (page) page->_claimSound->PlaySound();
        Game::AdCarouselManager()->ClaimWatchedItem(item);
    };
    Game::AdManager()->ShowRewardedVideo(AdPlacements::AdCarousel, onEnd);
}

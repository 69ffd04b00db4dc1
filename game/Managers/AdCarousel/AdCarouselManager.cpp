/*
 * Runs a daily row of rewards that are claimed one after another, with a wait before those that
 * need an advert, and a final reward that depends on the VIP pass. `_row` is the whole row in
 * memory, built on demand from the saved items and the configuration; `_data` keeps only the part
 * up to the selected item. The getters go through GetCarouselItems, which first drops yesterday's
 * row, so even a const call may change both. A claim moves the selection, saves and pays in one
 * step, and only then shows the reward.
 */
#include "game/Managers/AdCarousel/AdCarouselManager.h"

#include "game/Currencies/CountersManager.h"
#include "game/Currencies/CurrenciesManager.h"
#include "game/Extensions/DateExtensions.h"
#include "game/Game.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/Offers/ShowcaseManager.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Managers/TimeManager.h"
#include "game/Player/Player.h"
#include "game/PopUps/Ads/AdCarouselForNonVipRewardReceivedPopup.h"
#include "game/PopUps/Ads/AdCarouselIntroductoryPopup.h"
#include "game/PopUps/Ads/AdCarouselTutorialForVipFinalRewardPopup.h"
#include "game/PopUps/Gifts/AnimatedRewardPopup.h"
#include "game/PopUps/Vip/VipWithBenefitsPopup.h"
#include "game/Purchases/BenefitsManager.h"
#include "game/Purchases/SilverVipMembershipManager.h"
#include "game/Storage/Storage.h"
#include "game/Utils/Dice.h"
#include "game/Utils/Tirvo.h"

#include <fmt/format.h>

using enum AdCarouselFinalItemType;

struct AdCarouselManager::AdCarouselData {
    int introductoryPopupViewedCount = 0;
    Date nextResetDate;     ///< midnight in local time
    Items adCarouselItems;  ///< up to the selected one; empty until the first is claimed

    RECORD(AdCarouselData, introductoryPopupViewedCount, nextResetDate, adCarouselItems)
    SAVE_ITEM("AdCarouselData")
};

static void ReviewShowcase() {
    Game::ShowcaseManager()->RequestReviewForShowcaseNewContent();
}

Task<> AdCarouselManager::Build(Game& game) {
    // The constructor may already ask the ShowcaseManager for a review, so that manager has to
    // exist before this one, like the objects passed in here.
    auto& manager =
        game.Build<AdCarouselManager>(*Game::GameBalance()->GetConfig<AdCarouselConfig>(AdCarouselConfig::Key),
                                      *Game::Storage(), *Game::TimeManager(), *Game::Player());
    Game::ShowcaseManager()->AddTimer(manager);
    co_return;
}

AdCarouselManager::AdCarouselManager(const AdCarouselConfig& config, Storage& storage, const ITimeManager& time,
                                     const Player& player)
    : _config(config), _storage(storage), _time(time), _player(player), _data(storage.GetOrNew<AdCarouselData>()) {
    ResetIfNeed();
}

bool AdCarouselManager::IsAvailable() const {
    return _config.isEnabled && _player.GetTimeSinceInstall() >= TimeSpan::Hours(_config.appInstallLaunchDelayHours);
}

// Items ---------------------------------------------------------------------------------------------------------------

void AdCarouselManager::ResetIfNeed() const {
    // At midnight exactly the old items are still there.
    if (!IsDayOver(_data->nextResetDate - TimeSpan::Days(1), _time.Now() - TimeSpan{1})) return;
    // On 5 May at 15:00 this becomes 6 May, 0:00. Days on which the game wasn't opened are
    // skipped, not made up for.
    _data->nextResetDate = GetDayDate(_time.Now()) + TimeSpan::Days(1);
    _data->adCarouselItems.clear();
    // An empty row makes GetCarouselItems build a new one. References to the old items are invalid
    // from here on.
    _row.clear();
    ReviewShowcase();
}

AdCarouselFinalItemType AdCarouselManager::FinalItemType() const {
    return Game::BenefitsManager()->HasBenefits(SubscriptionBenefits::VipPass) ? ForVip : ForNonVip;
}

/// Keeps the claimed items, also when the published configuration has become longer or shorter. A finished row stays
/// finished.
void AdCarouselManager::BuildRow() const {
    const auto& wanted = _config.adsCarouselItemConfigs;
    const Items& saved = _data->adCarouselItems;
    // Needs an empty `_row`. Say two items are saved and three are configured: the row takes the
    // two, adds the third from the configuration and then the final one. If only one is configured
    // now, the second saved item is dropped.
    for (const AdCarouselItemData& item : saved)
        if (!item.IsFinal() && _row.size() < wanted.size()) _row.push_back(item);
    // The final item is saved as claimed only when the whole row is done. Then no configured items
    // are added, even if the list has grown, as they would stand unclaimed before a claimed end.
    const bool isFinished = !saved.empty() && saved.back().IsFinal() && saved.back().isClaimed;
    for (std::size_t i = _row.size(); i < wanted.size() && !isFinished; ++i)
        _row.push_back({.isFree = wanted[i].isFree, .reward = wanted[i].reward});
    // The type given here is provisional: GetCarouselItems sets the real one. The row thus has at
    // least this item, which Select and `back()` rely on.
    _row.push_back(isFinished ? saved.back() : AdCarouselItemData{.isFree = true, .finalItemType = ForNonVip});
    Select();
}

/// Items are claimed in order, so this is the first unclaimed one.
std::size_t AdCarouselManager::Select() const {
    std::size_t selected = 0;
    // Stops at the last item even if that is claimed, so a finished row still has a selected item.
    // With the first two of four items claimed, the result is 2.
    while (selected + 1 < _row.size() && _row[selected].isClaimed)
        ++selected;
    for (AdCarouselItemData& item : _row)
        item.isSelected = &item == &_row[selected];
    return selected;
}

const AdCarouselManager::Items& AdCarouselManager::GetCarouselItems() const {
    ResetIfNeed();
    if (_row.empty()) BuildRow();
    // The player may gain or lose the VIP pass during the day, so the type is determined anew on
    // each call. Once claimed, the item keeps the type it was paid as.
    if (!_row.back().isClaimed) _row.back().finalItemType = FinalItemType();
    return _row;
}

int AdCarouselManager::GetSelectedItemIndex() const {
    const Items& row = GetCarouselItems();
    // The search can't fail, because Select marks exactly one item.
    return static_cast<int>(std::ranges::find(row, true, &AdCarouselItemData::isSelected) - row.begin());
}

const AdCarouselItemData& AdCarouselManager::GetSelectedCarouselItem() const {
    return GetCarouselItems()[static_cast<std::size_t>(GetSelectedItemIndex())];
}

std::string AdCarouselManager::GetItemTitle(int itemIndex) const {
    const auto& items = _config.adsCarouselItemConfigs;
    // Titles aren't saved but taken from the configuration by position. The final item of a full
    // row lies just behind that list and so has none.
    const bool hasTitle = _config.isTitleDesignationEnabled && itemIndex >= 0 && itemIndex < std::ssize(items);
    return hasTitle ? items[static_cast<std::size_t>(itemIndex)].title : "";
}

// Times ---------------------------------------------------------------------------------------------------------------

TimeSpan AdCarouselManager::GetWait() const {
    const TimeSpan left = GetSelectedCarouselItem().availabilityDate - _time.Now();
    // After a change of the time zone, the date may lie hours ahead. The wait counts as over then. A clock that was
    // corrected by a few seconds doesn't end it.
    const TimeSpan usual = DelayBetweenAdViews();
    // With a usual delay of 60 seconds, 45 seconds left stay 45, 90 are cut to 60, and two hours
    // count as no wait.
    return left > TimeSpan() && left <= usual + TimeSpan::Minutes(1) ? std::min(left, usual) : TimeSpan();
}

TimeSpan AdCarouselManager::GetTimeToReset() const {
    // Without the reset, a date that has already passed would give a negative time.
    ResetIfNeed();
    return _data->nextResetDate - _time.Now();
}

// Zero before the carousel is available. After that, the wait for the next advert comes before the
// time to midnight.
TimeSpan AdCarouselManager::GetTimer() const {
    if (!IsAvailable()) return {};
    const TimeSpan wait = GetWait();
    return wait > TimeSpan() ? wait : GetTimeToReset();
}

// Claiming ------------------------------------------------------------------------------------------------------------

void AdCarouselManager::ClaimSelectedItem() {
    // This call also resets and builds the row if needed, so `_row` may only be used after it.
    const auto index = static_cast<std::size_t>(GetSelectedItemIndex());
    // Happens when the row is finished, as its claimed final item stays selected.
    if (_row[index].isClaimed)
        return Tirvo::LogError(fmt::format("Carousel item with index {} is already claimed!", index), LogChannel);

    // A copy, because the entry in the row changes below while payment and popup need the item as
    // it was.
    const AdCarouselItemData item = _row[index];
    // The loot box is drawn once, here, so that the player is shown the same reward that is paid.
    const Reward reward =
        (item.finalItemType == ForVip ? _config.adsCarouselLootBoxConfig.GetRewardAt(Dice::Fraction()) : item.reward)
            .ConvertIfNeeded();
    // Progress and payment belong in one save. If only one of them were kept, the player could
    // claim the item twice or lose its reward.
    _storage.SaveTogether([&] {
        _row[index].isClaimed = true;
        _row[index].availabilityDate = {};
        // Must follow the marking above, since Select looks for the first unclaimed item. After
        // the final item it returns the same index again; that item is free, so no new wait
        // begins.
        const std::size_t next = Select();
        if (!_row[next].isFree) _row[next].availabilityDate = _time.Now() + DelayBetweenAdViews();
        // After the first of four items is claimed, `next` is 1 and two items are saved: the
        // claimed one and the selected one with its date. So a restart doesn't shorten the wait.
        _data->adCarouselItems.assign(_row.begin(), std::next(_row.begin(), static_cast<std::ptrdiff_t>(next) + 1));
        Pay(item, reward);
        OnAnyItemClaimed();
    });
    Celebrate(item, reward);
}

// Takes the item whose advert has been watched. It has to be the caller's own copy, not a
// reference into the row, because the first call here may reset that row.
void AdCarouselManager::ClaimWatchedItem(const AdCarouselItemData& item) {
    if (!GetSelectedCarouselItem().isFree) return ClaimSelectedItem();
    // The advert went on over midnight. Pay the item of yesterday: today's first item is free and must stay unclaimed.
    const Reward reward = item.reward.ConvertIfNeeded();
    // Pays without touching the row or its saved part.
    _storage.SaveTogether([&] {
        Pay(item, reward);
        OnAnyItemClaimed();
    });
    Celebrate(item, reward);
}

// The final item without VIP brings hours of silver VIP, and `reward` is ignored for it. An empty
// loot box comes with amount 0: it adds nothing and leaves a line in the log.
void AdCarouselManager::Pay(const AdCarouselItemData& item, Reward reward) const {
    if (item.finalItemType == ForNonVip) {
        const float hours = _config.nonVipFinalAdsCarouselItemConfig.durationInHours;
        Game::SilverVipMembershipManager()->AddOrRefresh(hours, false);
    } else if (reward.amount > 0) {
        Game::CurrenciesManager()->AddCurrency(reward, item.IsFinal() ? "ad_carousel_lootbox" : "AdCarousel");
    } else {
        Tirvo::LogError("Incorrect reward", LogChannel);
    }
}

void AdCarouselManager::Celebrate(const AdCarouselItemData& item, Reward reward) const {
    ScreenManager& screens = *Game::ScreenManager();
    if (item.finalItemType == ForNonVip) {
        if (auto* popup = screens.CreateScreen<AdCarouselForNonVipRewardReceivedPopup>())
            popup->Setup(WriteSilverHours("carousel_vip_subtitle"));
        return;
    }
    // An empty loot box is passed over without a popup.
    if (reward.amount < 1) return;
    const auto fly = [reward] { Game::CountersManager()->AnimateTrail(reward); };
    auto* popup = item.IsFinal() ? screens.CreateScreen<AnimatedRewardPopup>() : nullptr;
    // If there is no popup, for a usual item or because the screen wasn't created, the trail flies
    // at once. Otherwise it waits until the popup is completed.
    if (!popup) return fly();
    popup->Init(reward, Localize("carousel_final"));
    popup->onCompleted = fly;
}

// Popups --------------------------------------------------------------------------------------------------------------

std::string AdCarouselManager::WriteSilverHours(std::string_view key) const {
    // The format drops needless zeros: 6 hours are written as "6", one and a half as "1.5".
    return Localize(key, {{"num", fmt::format("{:g}", _config.nonVipFinalAdsCarouselItemConfig.durationInHours)}});
}

// Returns null when there is nothing to show: the popup has been seen before or the carousel isn't
// available yet. The count is part of the saved data, and the daily reset leaves it alone.
BaseScreen* AdCarouselManager::ShowIntroductoryPopupIfNeed() {
    if (_data->introductoryPopupViewedCount > 0 || !IsAvailable()) return nullptr;
    ReviewShowcase();
    ++_data->introductoryPopupViewedCount;
    return Game::ScreenManager()->CreateScreen<AdCarouselIntroductoryPopup>();
}

void AdCarouselManager::ShowTutorialForNonVipFinalReward() const {
    if (auto* popup = Game::ScreenManager()->CreateScreen<SilverVipWithBenefitsPopup>())
        popup->Setup(WriteSilverHours("carousel_popup_vip2"));
}

void AdCarouselManager::ShowTutorialForVipFinalReward() const {
    Game::ScreenManager()->CreateScreen<AdCarouselTutorialForVipFinalRewardPopup>();
}

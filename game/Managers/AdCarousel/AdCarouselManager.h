#pragma once

#include "engine/Core/Event.h"
#include "engine/Core/Task.h"
#include "game/Managers/AdCarousel/AdCarouselConfig.h"
#include "game/Managers/Offers/ITimerHandler.h"

#include <memory>

class BaseScreen;
class Game;
class ITimeManager;
class Player;
class Storage;

enum class AdCarouselFinalItemType { None = 0, ForNonVip = 1, ForVip = 2 };
DESCRIBE_ENUM(AdCarouselFinalItemType, None, ForNonVip, ForVip)

/// One reward of the carousel.
struct AdCarouselItemData {
    bool isFree = false;
    bool isClaimed = false;
    bool isSelected = false;  ///< the next one to claim
    Reward reward;            ///< empty for the final item
    Date availabilityDate;    ///< when its advert can be watched, in local time
    AdCarouselFinalItemType finalItemType = AdCarouselFinalItemType::None;

    bool IsFinal() const { return finalItemType != AdCarouselFinalItemType::None; }

    RECORD(AdCarouselItemData, isFree, isClaimed, isSelected, reward, availabilityDate, finalItemType)
};

/// The advert carousel: each day a row of rewards that are claimed one after the other, most of them for a rewarded
/// video. The final item is some hours of silver VIP, or a loot box for players with gold VIP. Unclaimed rewards expire
/// at midnight.
class AdCarouselManager : public Referable, public ITimerHandler {
public:
    static constexpr const char* LogChannel = "AdCarouselManager";
    using Items = std::vector<AdCarouselItemData>;

    AdCarouselManager(const AdCarouselConfig& config, Storage& storage, const ITimeManager& time, const Player& player);
    /// A step of the start.
    static Task<> Build(Game& game);

    /// True some time after the installation.
    bool IsAvailable() const;

    /// Today's items; the last one is always the final item.
    const Items& GetCarouselItems() const;
    int GetSelectedItemIndex() const;
    const AdCarouselItemData& GetSelectedCarouselItem() const;
    bool IsAnyCarouselItemUnclaimed() const { return !GetCarouselItems().back().isClaimed; }
    /// The item can be claimed, or its advert watched, now.
    bool IsSelectedItemReady() const { return IsAnyCarouselItemUnclaimed() && GetWait() == TimeSpan(); }
    /// "" without a title.
    std::string GetItemTitle(int itemIndex) const;
    std::vector<AdsCarouselLootBoxItemConfig> GetLootBoxItems() const {
        return _config.adsCarouselLootBoxConfig.Sorted();
    }

    /// The time until the selected item's advert can be watched.
    TimeSpan GetWait() const;
    TimeSpan DelayBetweenAdViews() const { return TimeSpan::Seconds(_config.delayBetweenAdViewsInSeconds); }
    /// The time until tomorrow's items.
    TimeSpan GetTimeToReset() const;
    TimeSpan GetTimer() const override;

    /// Pays the selected item. The caller has already checked its advert and its wait.
    void ClaimSelectedItem();
    /// Pays for an advert that was started for this item.
    void ClaimWatchedItem(const AdCarouselItemData& item);
    Event<> OnAnyItemClaimed;

    /// For the queue of greetings: shows the popup once.
    BaseScreen* ShowIntroductoryPopupIfNeed();
    void ShowTutorialForNonVipFinalReward() const;
    void ShowTutorialForVipFinalReward() const;

private:
    struct AdCarouselData;

    void ResetIfNeed() const;
    void BuildRow() const;
    std::size_t Select() const;
    AdCarouselFinalItemType FinalItemType() const;
    void Pay(const AdCarouselItemData& item, Reward reward) const;
    void Celebrate(const AdCarouselItemData& item, Reward reward) const;
    std::string WriteSilverHours(std::string_view key) const;

    const AdCarouselConfig& _config;
    Storage& _storage;
    const ITimeManager& _time;
    const Player& _player;
    const std::shared_ptr<AdCarouselData> _data;
    mutable Items _row;  ///< created when first needed, and again each day
};

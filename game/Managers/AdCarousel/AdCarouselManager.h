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

/// One present of the row.
struct AdCarouselItemData {
    bool isFree = false;
    bool isClaimed = false;
    bool isSelected = false;  ///< the one whose turn it is
    Reward reward;            ///< nothing for the last one
    Date availabilityDate;    ///< when its advert may be watched; the player's own time
    AdCarouselFinalItemType finalItemType = AdCarouselFinalItemType::None;

    bool IsFinal() const { return finalItemType != AdCarouselFinalItemType::None; }

    RECORD(AdCarouselItemData, isFree, isClaimed, isSelected, reward, availabilityDate, finalItemType)
};

/// Each day a short row of presents, one after the other, most of them for an advert. At its end waits an evening of
/// silver VIP, or a box for who has the gold one. What isn't taken by midnight is gone.
class AdCarouselManager : public Referable, public ITimerHandler {
public:
    static constexpr const char* LogChannel = "AdCarouselManager";
    using Items = std::vector<AdCarouselItemData>;

    AdCarouselManager(const AdCarouselConfig& config, Storage& storage, const ITimeManager& time, const Player& player);
    /// A step of the start.
    static Task<> Build(Game& game);

    /// Some time after the first start of all.
    bool IsAvailable() const;

    /// Today's row; the last one is always the final item.
    const Items& GetCarouselItems() const;
    int GetSelectedItemIndex() const;
    const AdCarouselItemData& GetSelectedCarouselItem() const;
    bool IsAnyCarouselItemUnclaimed() const { return !GetCarouselItems().back().isClaimed; }
    /// It can be taken now, or its advert watched.
    bool IsSelectedItemReady() const { return IsAnyCarouselItemUnclaimed() && GetWait() == TimeSpan(); }
    /// "" without one.
    std::string GetItemTitle(int itemIndex) const;
    std::vector<AdsCarouselLootBoxItemConfig> GetLootBoxItems() const {
        return _config.adsCarouselLootBoxConfig.Sorted();
    }

    /// Until the selected item's advert may be watched.
    TimeSpan GetWait() const;
    TimeSpan DelayBetweenAdViews() const { return TimeSpan::Seconds(_config.delayBetweenAdViewsInSeconds); }
    /// Until tomorrow's row.
    TimeSpan GetTimeToReset() const;
    TimeSpan GetTimer() const override;

    /// Pays the selected item. Who calls has seen to its advert and its wait.
    void ClaimSelectedItem();
    /// Pays for an advert that was begun for this item.
    void ClaimWatchedItem(const AdCarouselItemData& item);
    Event<> OnAnyItemClaimed;

    /// For the greetings: once.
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
    mutable Items _row;  ///< made when somebody asks, and anew each day
};

#pragma once

#include "engine/Core/Event.h"
#include "engine/Core/Task.h"
#include "game/Currencies/Reward.h"
#include "game/Managers/LoyaltySystem/LoyaltySystemConfig.h"
#include "game/Storage/IStorage.h"

class Game;
class Storage;
struct PurchaseData;

/// Trust grows with the gems that the player buys, and with it what Vori adds to each purchase. That bonus comes after
/// the purchase: it waits until a counter has shown what was bought, and Vori has hugged it.
class LoyaltySystemManager : public Referable {
public:
    static constexpr const char* LogChannel = "LoyaltySystemManager";

    /// Pays at once what an earlier run has left.
    LoyaltySystemManager(const LoyaltySystemConfig& config, Storage& storage);
    static Task<> Build(Game& game);
    /// What is claimed from the prolonged offer counts like a purchase; it is built later.
    void InitSubscriptions();

    /// False without levels; then there are no bonuses.
    bool IsInitialized() const { return !Levels().empty(); }
    const std::vector<LoyaltySystemLevel>& Levels() const { return _config.levels; }
    int LoyaltyLevelIndex() const { return _data->loyaltyLevel; }
    int GemsInCurrentLevelReceived() const { return _data->gemsInCurrentLevelReceived; }
    int GemsToNextLevelRequired() const { return Level().gemsRequired; }
    bool IsNextLevelAvailable() const { return static_cast<std::size_t>(LoyaltyLevelIndex()) + 1 < Levels().size(); }

    /// What would come on top of these rewards now, in their order.
    std::vector<Reward> GetBonusesByOriginalRewards(const std::vector<Reward>& originalRewards) const;
    /// Not written by itself: it belongs into the save of what was bought.
    void SaveLoyaltyBonusIfNeed(const std::vector<Reward>& rewards);

    /// For a counter that has just shown what came in: whether Vori should hug it now.
    bool IsNeedLoyaltyAnimation(CurrencyType currency) const;
    void SetLoyaltyAnimationStarted() { _isLoyaltyAnimationInProgress = true; }
    /// Pays all that waits, whatever counter it was.
    void SetLoyaltyAnimationFinished();

    Event<> OnLoyaltyProgressChanged;

private:
    struct LoyaltySystemData {
        int loyaltyLevel = 0;
        int gemsTotalReceived = 0;
        int gemsInCurrentLevelReceived = 0;
        std::vector<Reward> payedLoyaltyBonus;  ///< still to be paid, in spite of its name

        RECORD(LoyaltySystemData, loyaltyLevel, gemsTotalReceived, gemsInCurrentLevelReceived, payedLoyaltyBonus)
        SAVE_ITEM("LoyaltySystemData")
    };

    /// Only with levels.
    const LoyaltySystemLevel& Level() const { return Levels()[static_cast<std::size_t>(LoyaltyLevelIndex())]; }
    void InitLoyaltyLevel();
    void SelectNextLevelIfNeed();
    void UpdateLoyaltyLevel(const std::vector<Reward>& rewards);
    void SaveBonusAndUpdateLoyaltyLevel(const PurchaseData& purchase);
    void Count(const std::vector<Reward>& rewards);
    void CollectLoyaltyBonuses(bool isAnimate);

    const LoyaltySystemConfig& _config;
    Storage& _storage;
    const std::shared_ptr<LoyaltySystemData> _data;
    bool _isLoyaltyAnimationInProgress = false;
};

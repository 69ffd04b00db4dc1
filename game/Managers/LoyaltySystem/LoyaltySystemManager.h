#pragma once

#include "engine/Core/Event.h"
#include "engine/Core/Task.h"
#include "game/Currencies/Reward.h"
#include "game/Managers/LoyaltySystem/LoyaltySystemConfig.h"
#include "game/Storage/IStorage.h"

class Game;
class Storage;
struct PurchaseData;

/// The loyalty system: the level of trust grows with the gems that the player buys, and each level adds a larger bonus
/// to every purchase. The bonus is paid after a counter has shown the purchase and Vori's hug has been played.
class LoyaltySystemManager : public Referable {
public:
    static constexpr const char* LogChannel = "LoyaltySystemManager";

    /// Pays bonuses that an earlier run has saved and not paid.
    LoyaltySystemManager(const LoyaltySystemConfig& config, Storage& storage);
    static Task<> Build(Game& game);
    /// Called once the prolonged offer is built: its claimed rewards count like a purchase.
    void InitSubscriptions();

    /// False when the configuration has no levels; then there are no bonuses.
    bool IsInitialized() const { return !Levels().empty(); }
    const std::vector<LoyaltySystemLevel>& Levels() const { return _config.levels; }
    /// The last one when the saved level is higher, for example because another phone already knows more levels.
    int LoyaltyLevelIndex() const { return std::min(_data->loyaltyLevel, std::max(LastLevelIndex(), 0)); }
    int GemsInCurrentLevelReceived() const { return _data->gemsInCurrentLevelReceived; }
    int GemsToNextLevelRequired() const { return Level().gemsRequired; }
    bool IsNextLevelAvailable() const { return static_cast<std::size_t>(LoyaltyLevelIndex()) + 1 < Levels().size(); }

    /// The bonus for each of these rewards on the current level.
    std::vector<Reward> GetBonusesByOriginalRewards(const std::vector<Reward>& originalRewards) const;
    /// Doesn't write the save: the caller saves the bonus together with the purchase.
    void SaveLoyaltyBonusIfNeed(const std::vector<Reward>& rewards);

    /// Asked by a counter that has just shown new gems or tickets: whether Vori's hug should be played on it.
    bool IsNeedLoyaltyAnimation(CurrencyType currency) const;
    void SetLoyaltyAnimationStarted() { _isLoyaltyAnimationInProgress = true; }
    /// Pays all bonuses that wait.
    void SetLoyaltyAnimationFinished();

    Event<> OnLoyaltyProgressChanged;

private:
    struct LoyaltySystemData {
        int loyaltyLevel = 0;
        int gemsTotalReceived = 0;
        int gemsInCurrentLevelReceived = 0;
        std::vector<Reward> payedLoyaltyBonus;  ///< despite its name, not paid yet

        RECORD(LoyaltySystemData, loyaltyLevel, gemsTotalReceived, gemsInCurrentLevelReceived, payedLoyaltyBonus)
        SAVE_ITEM("LoyaltySystemData")
    };

    int LastLevelIndex() const { return static_cast<int>(Levels().size()) - 1; }
    /// Needs at least one configured level.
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

#pragma once

#include "engine/Core/Date.h"
#include "engine/Core/Task.h"
#include "game/KVOD/Bank/IStoreItemsProvider.h"
#include "game/Managers/DatingPass/DatingPassConfig.h"
#include "game/Managers/Offers/IGetUpdaterForShowcase.h"
#include "game/Managers/Offers/ITimerHandler.h"

#include <array>

class BankController;
class BaseScreen;
class CharacterInfo;
class Game;
class ITimeManager;
class Storage;
struct BankPurchaseResult;
struct PurchaseData;

/// The two dating passes, Crush and Love. Each runs in periods of its own length. Every completed quest gives both a
/// point, points open levels, and each level has a reward. Once a pass is bought, all reached rewards can be claimed,
/// also those from before the purchase; buying it doesn't move the end of the period. At that end a bought pass grants
/// what is reached and not claimed. The end is delayed while a payment is pending.
///
/// The index of a reward is always its level, counted from 0.
class DatingPassManager : public Referable,
                          public IStoreItemsProvider,
                          public ITimerHandler,
                          public IGetUpdaterForShowcase {
public:
    static constexpr const char* LogChannel = "DatingPassManager";
    static constexpr const char* Source = "dating_pass";

    enum class PassType { CrushPass = 0, LovePass = 1 };
    DESCRIBE_NESTED_ENUM(PassType, CrushPass, LovePass)
    enum class RewardState { Locked = 0, Available = 1, Claimed = 2 };
    static constexpr std::array PassTypes{PassType::CrushPass, PassType::LovePass};

    /// The reached level, and the points towards the next one. After the last level both numbers are equal.
    struct Level {
        int Index = -1;
        int Progress = 0;
        int ToNext = 0;
    };

    DatingPassManager(const DatingPassConfig& config, Storage& storage, BankController& bank, const ITimeManager& time);
    /// A step of the start.
    static Task<> Build(Game& game);

    /// False when the pass has no valid configuration; then no screen shows it.
    bool IsRunning(PassType passType) const { return GetRewardsCount(passType) > 0; }
    bool AreRunning() const { return IsRunning(PassType::CrushPass) && IsRunning(PassType::LovePass); }
    bool IsPurchased(PassType passType) const;
    int GetRewardsCount(PassType passType) const;
    Level GetCurrentAvailableLevel(PassType passType) const;
    /// The points of that one level.
    int GetTotalProgressRequirementForLevel(PassType passType, int index) const;
    /// Whether it is reached, bought or not.
    RewardState GetRewardState(PassType passType, int rewardIndex) const;
    /// The reward as it will be granted: with gems in place of a missing character, or of swipes when they are
    /// unlimited.
    DatingPassReward GetRewardOrReplacement(PassType passType, int rewardIndex) const;
    /// The character of a reward. Null for other rewards, and when the character can no longer be won.
    CharacterInfo* GetCharacterInfo(PassType passType, int rewardIndex) const;
    /// The highest level that is reached and not claimed. Doesn't depend on whether the pass is bought.
    std::optional<int> FindLastAvailableReward(PassType passType) const;
    int CountRewardsThatCanBeClaimed(PassType passType) const;
    /// At least a second while the pass runs: a countdown that reaches zero would stop, but the next period begins at
    /// once.
    TimeSpan GetTimeLeft(PassType passType) const;
    const std::string& GetSku(PassType passType) const;

    /// Ignored unless the pass is bought and the reward is reached and unclaimed. The last reward begins a new period.
    void ClaimReward(PassType passType, int rewardIndex, bool showClaimedReward = true);
    void PurchaseDatingPass(PassType passType);
    /// A step of the popups at the start of the game. Null in the first session, and once the popup has been shown.
    BaseScreen* ShowInfoPopupIfNeeded();
    void SlowUpdate();

    std::vector<BankStoreItem> GetAllStoreItems() const override;
    TimeSpan GetTimer() const override;
    const char* StoreAndShowcaseItemName() const override { return "DatingPassShowcasePlate"; }
    int GetUpdater() const override;
    std::vector<Event<>*> UpdateEvents() override { return {&_updaterForShowcaseEvent}; }

    /// The reward was reached or claimed.
    Event<PassType, int> OnRewardStateChanged;
    Event<PassType> OnPassProgressChanged;
    Event<PassType> OnPassPurchased;
    /// A new period has begun.
    Event<PassType> OnPassReset;
    /// Unclaimed rewards may have changed, because other characters can be met now.
    Event<> OnRewardsChosen;

private:
    struct SingleDatingPassData;
    struct DatingPassData;
    struct Claimed {
        CharacterInfo* Character = nullptr;
        ::Reward Reward;
    };

    std::optional<SingleDatingPassData>& Stored(PassType passType) const;
    const SingleDatingPassData& Get(PassType passType) const;
    const DatingPassConfig::Pass& ConfigOf(PassType passType) const;

    bool IsOver(PassType passType) const;
    void MendDamage(PassType passType);
    void ResetIfNeeded(PassType passType);
    void ResetPassData(PassType passType, bool isPurchased = false);
    void OnDailyQuestCompleted();
    void AddPassProgress(PassType passType);
    std::optional<Claimed> TakeReward(PassType passType, int rewardIndex);
    void ClaimUnclaimedRewards(PassType passType);
    void NoteOrder(const std::string& sku, bool isOpen, bool isUnconfirmed = false);
    void OnFailedPurchase(const BankPurchaseResult& order);
    void OnPurchase(const PurchaseData& purchase);

    void FollowPeople();
    void OnCharactersChanged();
    void TrySettingCharactersToIdsAtPurchase(PassType passType);
    void UpdateCurrentCharacters(PassType passType);

    const DatingPassConfig& _config;
    Storage& _storage;
    BankController& _bank;
    const ITimeManager& _time;
    const std::shared_ptr<DatingPassData> _data;
    const bool _isConfigValid;
    Event<> _updaterForShowcaseEvent;
};

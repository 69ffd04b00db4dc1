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
struct PurchaseData;

/// Two passes run side by side, each in periods of its own: Crush for a week, Love for two. Every quest is a point for
/// both, points open levels, and each level holds a reward. They can be taken once the pass is bought, also those that
/// were reached before; buying it doesn't move the end of the period. What is reached and not taken is granted when the
/// period ends, which waits for a payment that is on its way.
///
/// An index of a reward always means its level, counted from 0.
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

    /// The level that is reached, and how far it is to the next one. Behind the last one the bar is full.
    struct Level {
        int Index = -1;
        int Progress = 0;
        int ToNext = 0;
    };

    DatingPassManager(const DatingPassConfig& config, Storage& storage, BankController& bank, const ITimeManager& time);
    /// A step of the start.
    static Task<> Build(Game& game);

    /// False for a pass that has nothing to give: then it has no rewards, and no place on any page.
    bool IsRunning(PassType passType) const { return GetRewardsCount(passType) > 0; }
    bool AreRunning() const { return IsRunning(PassType::CrushPass) && IsRunning(PassType::LovePass); }
    bool IsPurchased(PassType passType) const;
    int GetRewardsCount(PassType passType) const;
    Level GetCurrentAvailableLevel(PassType passType) const;
    /// The points of that one level.
    int GetTotalProgressRequirementForLevel(PassType passType, int index) const;
    /// Whether it is reached, bought or not.
    RewardState GetRewardState(PassType passType, int rewardIndex) const;
    /// As it will be given: gems in place of a person who can't be met, and of swipes that are worth nothing.
    DatingPassReward GetRewardOrReplacement(PassType passType, int rewardIndex) const;
    /// Null for anything but a person whom the player can get here, or has got here.
    CharacterInfo* GetCharacterInfo(PassType passType, int rewardIndex) const;
    /// The highest one that is reached and not taken, bought or not.
    std::optional<int> FindLastAvailableReward(PassType passType) const;
    int CountRewardsThatCanBeClaimed(PassType passType) const;
    /// Never zero while it runs: the next period begins at once, and a clock at zero would stop.
    TimeSpan GetTimeLeft(PassType passType) const;
    const std::string& GetSku(PassType passType) const;

    /// Nothing unless it is reached, not taken yet, and the pass is bought. The last one begins a new period.
    void ClaimReward(PassType passType, int rewardIndex, bool showClaimedReward = true);
    void PurchaseDatingPass(PassType passType);
    /// Once, and not in the first session.
    BaseScreen* ShowInfoPopupIfNeeded();
    void SlowUpdate();

    std::vector<BankStoreItem> GetAllStoreItems() const override;
    TimeSpan GetTimer() const override;
    const char* StoreAndShowcaseItemName() const override { return "DatingPassShowcasePlate"; }
    int GetUpdater() const override;
    std::vector<Event<>*> UpdateEvents() override { return {&_updaterForShowcaseEvent}; }

    /// It was reached or taken.
    Event<PassType, int> OnRewardStateChanged;
    Event<PassType> OnPassProgressChanged;
    Event<PassType> OnPassPurchased;
    /// A new period has begun.
    Event<PassType> OnPassReset;
    /// Rewards that are not taken yet may be others now: somebody can't be met any more, or somebody new can.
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
    void NoteOrder(const std::string& sku, bool isOpen);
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

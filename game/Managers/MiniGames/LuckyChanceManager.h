#pragma once

#include "engine/Core/Task.h"
#include "engine/Scene/Routine.h"
#include "game/KVOD/Bank/IStoreItemsProvider.h"
#include "game/Managers/MiniGames/LuckyChanceConfig.h"

#include <memory>

class BankController;
class BaseScreen;
class ChatsManager;
class Game;
class IStorage;
class ITimeManager;
class LuckyChanceScreen;
class ScreenManager;
enum class ChatState;
struct PurchaseData;

/// Decides when a spin of the lucky drum is offered, and grants its reward as soon as the purchase succeeds.
/// `LuckyChanceScreen` only shows the reward that was drawn.
class LuckyChanceManager : public Referable, public IStoreItemsProvider {
public:
    static constexpr const char* LogChannel = "Lucky chance";
    using SpinGroup = LuckyChanceConfig::SpinGroup;

    LuckyChanceManager(const LuckyChanceConfig& config, IStorage& storage, ChatsManager& chats, ScreenManager& screens,
                       BankController& bank, const ITimeManager& time);
    /// A step of the start.
    static Task<> Build(Game& game);

    void OnSecondPassed();

    /// False while the pause after the last offer runs, or when the product has no price.
    bool TryShowLuckyChance(bool isCheat);
    void ResetChapterCounters();

    /// The group that is offered now.
    const SpinGroup& GetActiveSpinGroup() const;
    /// Null for a product of no group.
    const SpinGroup* GetSpinGroup(const std::string& sku) const;
    static Reward GetRandomReward(const SpinGroup& spinGroup);
    /// Counted from 1; -1 for a product of no group.
    int GetSpinGroupNumberForAnalytics(const std::string& sku) const;
    void SetLastAttemptedPurchase(const SpinGroup& spinGroup);

    /// Spins the drum to the reward of the last purchase.
    void ShowRewardAnimation(const SpinGroup* group);
    /// A spin was paid while the game was starting.
    bool NeedsToShowScreenInQueue() const { return _needToShowRestorationInQueue; }
    BaseScreen* ShowScreenInQueue();

    std::vector<BankStoreItem> GetAllStoreItems() const override;

private:
    struct LuckyChanceManagerData;

    void OnChatReachedBlowAKiss(const std::string& characterId, ChatState state);
    bool IsOfferEarned(const std::string& characterId);
    Routine OfferOnceUncovered(const BaseScreen& chat);
    bool IsBelowPopup(const BaseScreen& chat) const;
    void OfferForTalks();
    void OnPurchaseSuccessReceived(const PurchaseData& data);
    void OnPurchaseSuccessPopupClosed(const PurchaseData& data);
    void OfferAgain();

    const LuckyChanceConfig& _config;
    ScreenManager& _screens;
    BankController& _bank;
    const ITimeManager& _time;
    const std::shared_ptr<LuckyChanceManagerData> _data;

    Reward _selectedReward;
    bool _isRewardUnseen = false;
    bool _needToShowRestorationInQueue = false;
    std::string _queuedRestorationSku;
};

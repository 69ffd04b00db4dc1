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

/// Decides when a turn of the lucky drum is offered, and pays it: as soon as the money is there, and whatever the
/// player looks at. `LuckyChanceScreen` only plays back what was drawn.
class LuckyChanceManager : public Referable, public IStoreItemsProvider {
public:
    static constexpr const char* LogChannel = "Lucky chance";
    using SpinGroup = LuckyChanceConfig::SpinGroup;

    LuckyChanceManager(const LuckyChanceConfig& config, IStorage& storage, ChatsManager& chats, ScreenManager& screens,
                       BankController& bank, const ITimeManager& time);
    /// A step of the start.
    static Task<> Build(Game& game);

    void OnSecondPassed();

    /// False when there was an offer a short while ago, or nothing can be sold.
    bool TryShowLuckyChance(bool isCheat);
    void ResetChapterCounters();

    /// What is offered now.
    const SpinGroup& GetActiveSpinGroup() const;
    /// Null when no group has this product.
    const SpinGroup* GetSpinGroup(const std::string& sku) const;
    static Reward GetRandomReward(const SpinGroup& spinGroup);
    /// From 1 on; -1 for a product of none.
    int GetSpinGroupNumberForAnalytics(const std::string& sku) const;
    void SetLastAttemptedPurchase(const SpinGroup& spinGroup);

    /// Plays the last turn that was bought.
    void ShowRewardAnimation(const SpinGroup* group);
    /// One arrived while the game was starting.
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

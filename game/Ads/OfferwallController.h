#pragma once

#include "game/Ads/IOfferwallProvider.h"

#include <optional>

/// Connects the game with the offerwall, and adds what the player earns there as gems, one for one. `AdManager` keeps
/// the single instance.
class OfferwallController : public Referable {
public:
    static constexpr const char* LogChannel = "OfferwallController";

    bool IsEnabled() const;
    /// Called in each scene once the player exists. `Reset` is called before a reload, and at the scene's end.
    void Init();
    void Reset();
    bool IsInitialized() const { return IsEnabled() && _offerwallProvider && _offerwallProvider->IsInitialized(); }
    bool IsAvailable() const { return _offerwallProvider && _offerwallProvider->IsAvailable(); }

    /// Null while there is no offerwall.
    IOfferwallPlacement* RequestOfferwallContent(const std::string& placementId);
    void ShowOfferwall(const std::string& placementId);
    /// Asks the service for earned currency and adds it as gems.
    void GetCurrency();
    void SpendCurrency(int amount);
    void AwardCurrency(int amount);
    /// The multiplier of the running promotion, or empty.
    std::optional<float> IsPromoActive() const;

    Event<bool> OnAvailabilityChanged;

private:
    void OnBalanceReceived(int balance);
    void SetSpending(int amount);
    void OnCurrencySpent(int amount);
    /// Adds the owed gems and saves them together with the amount of the open request.
    void Settle();

    Own<IOfferwallProvider> _offerwallProvider;
    std::vector<int> _owed;  ///< spent at the service while no player existed
    int _spending = 0;       ///< the amount of the request that hasn't been answered yet
    /// The answer to the last request was lost, because the game or the connection ended.
    bool _isSpendingInterrupted = false;
    bool _hasReadSave = false;
    bool _hasPlayer = false;
};

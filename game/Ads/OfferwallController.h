#pragma once

#include "game/Ads/IOfferwallProvider.h"

#include <optional>

/// The way to the offerwall. Whatever the player has earned there becomes gems, one for one. `AdManager` has the one
/// of the process.
class OfferwallController : public Referable {
public:
    static constexpr const char* LogChannel = "OfferwallController";

    bool IsEnabled() const;
    /// In each scene, once there is a player; and when it ends.
    void Init();
    void Reset();
    bool IsInitialized() const { return IsEnabled() && _offerwallProvider && _offerwallProvider->IsInitialized(); }
    bool IsAvailable() const { return _offerwallProvider && _offerwallProvider->IsAvailable(); }

    /// Null while there is no offerwall.
    IOfferwallPlacement* RequestOfferwallContent(const std::string& placementId);
    void ShowOfferwall(const std::string& placementId);
    /// Fetches what has been earned.
    void GetCurrency();
    void SpendCurrency(int amount);
    void AwardCurrency(int amount);
    /// The multiplier, while a promotion runs.
    std::optional<float> IsPromoActive() const;

    Event<bool> OnAvailabilityChanged;

private:
    void OnBalanceReceived(int balance);
    void SetSpending(int amount);
    void OnCurrencySpent(int amount);
    /// Pays what is owed, and saves that together with what is being spent.
    void Settle();

    Own<IOfferwallProvider> _offerwallProvider;
    std::vector<int> _owed;  ///< spent while there was no player to pay
    int _spending = 0;       ///< asked for, and not answered yet
    /// Its answer was lost: with an earlier run, or on a line that has failed.
    bool _isSpendingInterrupted = false;
    bool _hasReadSave = false;
    bool _hasPlayer = false;
};

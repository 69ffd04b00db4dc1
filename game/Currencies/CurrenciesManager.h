#pragma once

#include "engine/Core/Event.h"
#include "game/Analytics/AnalyticsController.h"
#include "game/Currencies/Reward.h"
#include "game/Purchases/PurchaseSourceInfo.h"

class BoosterManager;
class IStorage;
class SwipesCurrencyManager;
struct CurrencySettings;
struct SoftCurrenciesData;

/// Grants all currencies, and spends tickets, tokens and swipes; gems are spent through `Player`. Granting doesn't
/// change a counter, so a reward takes two calls:
///
///     Game::CurrenciesManager()->AddCurrency(reward, "daily_quest");
///     Game::CountersManager()->AnimateTrail(reward);
///
/// Only gems save the game at once. So mark a reward as taken before you grant it.
class CurrenciesManager : public Referable {
public:
    static constexpr const char* LogChannel = "CurrenciesManager";
    using Parameters = AnalyticsController::Parameters;

    CurrenciesManager(IStorage& storage, Player& player, BoosterManager& boosterManager,
                      SwipesCurrencyManager& swipesCurrencyManager);

    /// `source` is for analytics. An unknown currency is logged and ignored.
    void AddCurrency(CurrencyType currencyType, int amount, std::string_view source,
                     BoosterUnits boosterUnits = BoosterUnits::Minutes, const Parameters& additionalParameters = {});
    void AddCurrency(Reward reward, std::string_view source, BoosterUnits boosterUnits = BoosterUnits::Minutes,
                     const Parameters& additionalParameters = {});
    /// Grants several rewards. The gems come last, so the save that they cause contains all of them.
    void AddRewards(const std::vector<Reward>& rewards, std::string_view source,
                    BoosterUnits boosterUnits = BoosterUnits::Minutes, const Parameters& additionalParameters = {});
    /// Returns false when the balance is too low; a store then offers more.
    bool TrySpend(CurrencyType currencyType, int amount, std::string_view source,
                  const Parameters& additionalParameters = {}, bool animateSpend = true,
                  const PurchaseSourceInfo& sourceInfo = {});

    /// Not for the booster: ask `BoosterManager` for its time.
    int GetAmount(CurrencyType currencyType) const;
    static std::string GetFormattedCurrency(CurrencyType currencyType, int amount,
                                            BoosterUnits boosterUnits = BoosterUnits::Minutes);
    static const CurrencySettings& GetCurrencySettings(CurrencyType currencyType);

    /// For the booster it is raised only when it starts and when it ends.
    Event<CurrencyType> OnCurrencyAmountChanged;
    Event<CurrencyType, int, const PurchaseSourceInfo&> OnSpendCurrency;
    /// A purchase failed because so many tickets were missing. The mini store opens then.
    Event<CurrencyType, int, const PurchaseSourceInfo&> OnTicketsMissing;
    /// The same for tokens, which have their own stores.
    Event<CurrencyType> OnTokensMissing;

private:
    /// Empty for a currency that has no events here.
    static std::string GetEventName(CurrencyType currencyType, bool isSpent);
    std::optional<int> FindStored(CurrencyType currencyType) const;
    void Store(CurrencyType currencyType, std::int64_t amount);
    void AskForMore(CurrencyType currencyType, int missing);

    std::shared_ptr<SoftCurrenciesData> _data;
    Player& _player;
    BoosterManager& _boosterManager;
    SwipesCurrencyManager& _swipesCurrencyManager;
};

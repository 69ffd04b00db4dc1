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

/// Grants every currency, and spends tickets, tokens and swipes; gems are spent by the `Player`. Granting moves no
/// counter, so a reward is two calls:
///
///     Game::CurrenciesManager()->AddCurrency(reward, "daily_quest");
///     Game::CountersManager()->AnimateTrail(reward);
///
/// Gems write the save at once, and nothing else does: mark as taken what is paid for before you pay.
class CurrenciesManager : public Referable {
public:
    static constexpr const char* LogChannel = "CurrenciesManager";
    using Parameters = AnalyticsController::Parameters;

    CurrenciesManager(IStorage& storage, Player& player, BoosterManager& boosterManager,
                      SwipesCurrencyManager& swipesCurrencyManager);

    /// The source is for analytics. A currency that this version doesn't know is logged and passed over.
    void AddCurrency(CurrencyType currencyType, int amount, std::string_view source,
                     BoosterUnits boosterUnits = BoosterUnits::Minutes, const Parameters& additionalParameters = {});
    void AddCurrency(Reward reward, std::string_view source, BoosterUnits boosterUnits = BoosterUnits::Minutes,
                     const Parameters& additionalParameters = {});
    /// Several at once. The gems come last, so that the save which they cause holds all of it.
    void AddRewards(const std::vector<Reward>& rewards, std::string_view source,
                    BoosterUnits boosterUnits = BoosterUnits::Minutes, const Parameters& additionalParameters = {});
    /// False when there are too few: then a store is asked to offer more.
    bool TrySpend(CurrencyType currencyType, int amount, std::string_view source,
                  const Parameters& additionalParameters = {}, bool animateSpend = true,
                  const PurchaseSourceInfo& sourceInfo = {});

    /// Not for the booster, whose manager knows its time.
    int GetAmount(CurrencyType currencyType) const;
    static std::string GetFormattedCurrency(CurrencyType currencyType, int amount,
                                            BoosterUnits boosterUnits = BoosterUnits::Minutes);
    static const CurrencySettings& GetCurrencySettings(CurrencyType currencyType);

    /// Of the booster only when it begins and when it ends.
    Event<CurrencyType> OnCurrencyAmountChanged;
    Event<CurrencyType, int, const PurchaseSourceInfo&> OnSpendCurrency;
    /// A purchase needs that many more tickets. The mini store opens on it.
    Event<CurrencyType, int, const PurchaseSourceInfo&> OnTicketsMissing;
    /// The same of tokens, which have stores of their own.
    Event<CurrencyType> OnTokensMissing;

private:
    /// "" of what has no events here.
    static std::string GetEventName(CurrencyType currencyType, bool isSpent);
    std::optional<int> FindStored(CurrencyType currencyType) const;
    void Store(CurrencyType currencyType, std::int64_t amount);
    void AskForMore(CurrencyType currencyType, int missing);

    std::shared_ptr<SoftCurrenciesData> _data;
    Player& _player;
    BoosterManager& _boosterManager;
    SwipesCurrencyManager& _swipesCurrencyManager;
};

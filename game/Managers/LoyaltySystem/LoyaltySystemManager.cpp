/*
 * Counts the gems of purchases towards loyalty levels and pays a percentage of each purchase as a
 * bonus. Bank purchases and prolonged-offer rewards meet in Count, which saves the bonus at the
 * current level and then adds the gems, possibly raising the level. The bonus waits in the saved
 * data until CollectLoyaltyBonuses moves it into the currencies, at construction or when the
 * animation has finished.
 */
#include "game/Managers/LoyaltySystem/LoyaltySystemManager.h"

#include "game/Analytics/AnalyticsController.h"
#include "game/Currencies/Amounts.h"
#include "game/Currencies/CountersManager.h"
#include "game/Currencies/CurrenciesManager.h"
#include "game/Game.h"
#include "game/KVOD/Bank/BankController.h"
#include "game/Managers/CharactersCardsPackManager/CharactersPacksConfig.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/ProlongedOffer/ProlongedOfferManager.h"
#include "game/Managers/RemoteConfig/ConfigRecord.h"
#include "game/Storage/Storage.h"
#include "game/Utils/Tirvo.h"

static const ConfigRecord<LoyaltySystemConfig> loyaltyRecord(LoyaltySystemConfig::Key, "Settings/BalanceConfig",
                                                             "LoyaltySystemConfig");

Task<> LoyaltySystemManager::Build(Game& game) {
    auto& loyalty = game.Build<LoyaltySystemManager>(
        *Game::GameBalance()->GetConfig<LoyaltySystemConfig>(LoyaltySystemConfig::Key), *Game::Storage());
    // The source outlives this call, so it holds a Ref and reports no value once the manager is
    // gone. Levels are reported from 1: index 0 becomes 1.
    Game::AnalyticsController()->SetSource(StandardParameter::ShopLevel, [level = Ref(&loyalty)] {
        using Value = std::optional<EventParameter::Any>;
        return level ? Value(level->LoyaltyLevelIndex() + 1) : Value();
    });
    co_return;
}

LoyaltySystemManager::LoyaltySystemManager(const LoyaltySystemConfig& config, Storage& storage)
    : _config(config), _storage(storage), _data(storage.GetOrNew<LoyaltySystemData>()) {
    InitLoyaltyLevel();
    Game::BankController()->OnPurchaseSuccessReceived.Add(this, &LoyaltySystemManager::SaveBonusAndUpdateLoyaltyLevel);
    CollectLoyaltyBonuses(false);
}

void LoyaltySystemManager::InitSubscriptions() {
    Game::ProlongedOfferManager()->OnRewardsReceived.Add(this, &LoyaltySystemManager::Count);
}

// The level -----------------------------------------------------------------------------------------------------------

void LoyaltySystemManager::InitLoyaltyLevel() {
    if (!IsInitialized()) return;
    // A valid level may still be due for a raise, because the configuration can now require fewer
    // gems than when they were saved.
    if (_data->loyaltyLevel >= 0 && _data->loyaltyLevel <= LastLevelIndex()) return SelectNextLevelIfNeed();
    Tirvo::LogError("The loyalty level is incorrect or the configuration has been reset.", LogChannel);
    // A negative index would turn into a huge one in Level(). A level that is too high stays in
    // the save, and LoyaltyLevelIndex caps it.
    if (_data->loyaltyLevel < 0) _data->loyaltyLevel = LastLevelIndex();
}

/// A large purchase may raise several levels at once. A level that requires no gems ends with the next purchase.
void LoyaltySystemManager::SelectNextLevelIfNeed() {
    int& gems = _data->gemsInCurrentLevelReceived;
    // With 250 gems and levels that require 100, 120 and 0, the first pass leaves 150, the second
    // 30, and the last level is reached.
    while (gems > 0 && gems >= Level().gemsRequired && IsNextLevelAvailable()) {
        gems -= Level().gemsRequired;
        ++_data->loyaltyLevel;
        OnLoyaltyProgressChanged();
        // Any gems left would meet a requirement of 0, so without this return the loop would pass
        // such a level in the same call.
        if (Level().gemsRequired <= 0) return;
    }
}

void LoyaltySystemManager::UpdateLoyaltyLevel(const std::vector<Reward>& rewards) {
    for (const Reward& reward : rewards) {
        if (reward.currency != CurrencyType::Gems) continue;
        _data->gemsTotalReceived = Amounts::Clamp(std::int64_t{_data->gemsTotalReceived} + reward.amount);
        _data->gemsInCurrentLevelReceived =
            Amounts::Clamp(std::int64_t{_data->gemsInCurrentLevelReceived} + reward.amount);
        OnLoyaltyProgressChanged();
        if (IsInitialized()) {
            SelectNextLevelIfNeed();
        } else {
            // The gems stay counted without levels, so a later start with configured levels can
            // still turn them into progress.
            Tirvo::LogError("loyalty level config is null", LogChannel);
        }
    }
}

void LoyaltySystemManager::SaveBonusAndUpdateLoyaltyLevel(const PurchaseData& purchase) {
    if (!purchase.Rewards.empty()) return Count(purchase.Rewards);
    // A pack of characters counts by its additional gems.
    const auto* packs = Game::GameBalance()->GetConfig<CharactersPacksConfig>(CharactersPacksConfig::Key);
    if (!packs) return;
    const auto pack = std::ranges::find(packs->characterPackConfigs, purchase.ProductID, &CharacterPackConfig::sku);
    if (pack != packs->characterPackConfigs.end() && pack->additionalReward != Reward())
        Count({pack->additionalReward});
}

/// The bonus is that of the level before the purchase.
void LoyaltySystemManager::Count(const std::vector<Reward>& rewards) {
    SaveLoyaltyBonusIfNeed(rewards);
    UpdateLoyaltyLevel(rewards);
}

// The bonus -----------------------------------------------------------------------------------------------------------

std::vector<Reward> LoyaltySystemManager::GetBonusesByOriginalRewards(
    const std::vector<Reward>& originalRewards) const {
    std::vector<Reward> bonuses;
    if (!IsInitialized()) return bonuses;
    // Bound by position: reordering the fields of LoyaltySystemLevel would swap the percentages
    // here.
    const auto [required, gemsPercent, ticketsPercent] = Level();
    for (const auto [currency, amount] : originalRewards) {
        // Rounds down: 250 gems at 15 percent give 3750 / 100 = 37.
        const auto part = [amount](int percent) { return Amounts::Clamp(std::int64_t{amount} * percent / 100); };
        if (currency == CurrencyType::Gems && gemsPercent > 0) {
            bonuses.emplace_back(currency, part(gemsPercent));
        } else if (std::ranges::count(*_config.discountedTickets, currency) && part(ticketsPercent) > 0) {
            // A ticket bonus that rounds to 0 is left out: 3 tickets at 20 percent give 60 / 100 =
            // 0.
            bonuses.emplace_back(currency, part(ticketsPercent));
        }
    }
    return bonuses;
}

void LoyaltySystemManager::SaveLoyaltyBonusIfNeed(const std::vector<Reward>& rewards) {
    std::ranges::copy(GetBonusesByOriginalRewards(rewards), std::back_inserter(_data->payedLoyaltyBonus));
}

bool LoyaltySystemManager::IsNeedLoyaltyAnimation(CurrencyType currency) const {
    // While one animation runs, a second counter gets no for an answer; its bonus isn't lost,
    // because SetLoyaltyAnimationFinished pays the whole list.
    return !_isLoyaltyAnimationInProgress && std::ranges::count(_data->payedLoyaltyBonus, currency, &Reward::currency);
}

void LoyaltySystemManager::SetLoyaltyAnimationFinished() {
    _isLoyaltyAnimationInProgress = false;
    CollectLoyaltyBonuses(true);
}

void LoyaltySystemManager::CollectLoyaltyBonuses(bool isAnimate) {
    if (_data->payedLoyaltyBonus.empty()) return;
    std::vector<Reward> bonuses;
    _storage.SaveTogether([&] {
        // The list is emptied in the same save that adds the rewards, so a restart doesn't pay
        // them twice, and emptied first, so a nested call finds nothing to pay.
        bonuses = std::exchange(_data->payedLoyaltyBonus, {});
        Game::CurrenciesManager()->AddRewards(bonuses, "loyalty_system");
    });
    if (!isAnimate) return;
    for (const Reward& bonus : bonuses)
        Game::CountersManager()->AnimateTrail(bonus);
}

/*
 * Builds the store's managers in separate steps, which a caller runs one after another. Each step
 * fetches through Game what earlier ones have built, so a changed order would leave a needed
 * manager absent. The managers first attach themselves to the benefits manager and the bank; then
 * the bank starts with the list of item providers, and the restore brings the purchases to those
 * listeners. Apart from the two steps that pass on the bank's tasks, they finish without waiting.
 */
#include "game/Purchases/StoreStartup.h"

#include "game/Analytics/PlayerSegmentationManager.h"
#include "game/Currencies/CountersManager.h"
#include "game/Currencies/CurrenciesManager.h"
#include "game/Game.h"
#include "game/KVOD/Bank/BankController.h"
#include "game/KVOD/Bank/PracticeBankSheet.h"
#include "game/Managers/CharactersCardsPackManager/CharactersCardsPackManager.h"
#include "game/Managers/DatingPass/DatingPassManager.h"
#include "game/Managers/EpicCharacters/EpicCharactersManager.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/InstantOffer/InstantOfferManager.h"
#include "game/Managers/LegendaryCharacterConversionOffer/LegendaryCharacterConversionOfferManager.h"
#include "game/Managers/LiveOpsEvents/EpicRetentionEvent/EpicRetentionEventManager.h"
#include "game/Managers/LuckyHand/LuckyHandManager.h"
#include "game/Managers/LuckyHand/RiskFreeLuckyHandManager.h"
#include "game/Managers/MiniGames/LuckyChanceManager.h"
#include "game/Managers/Offers/ShowcaseManager.h"
#include "game/Managers/SegmentsOffers/SegmentOfferManagers.h"
#include "game/Managers/SuperSale/SuperSaleManager.h"
#include "game/Managers/TimeManager.h"
#include "game/Player/Player.h"
#include "game/PopUps/Store/MinistorePopup.h"
#include "game/Purchases/BenefitsManager.h"
#include "game/Purchases/DepositManager.h"
#include "game/Purchases/NoAdsManager.h"
#include "game/Purchases/PerpetualSubscriptionManager.h"
#include "game/Purchases/SilverVipMembershipManager.h"
#include "game/Purchases/StoreManager.h"
#include "game/Purchases/SubscriptionManager.h"
#include "game/Screens/LuckyHand/MetaGameStoreScreen.h"
#include "game/Storage/Storage.h"
#include "game/Tabs/StoreTab/StoreTagManager.h"

/// The features that sell products of their own. If two of them name the same product, the first one counts.
static std::vector<const IStoreItemsProvider*> StoreItemsProviders() {
    // Read at the moment the bank starts, so the list reflects the managers that exist by then.
    // The order of the entries sets their priority.
    return {Game::SegmentOfferManagers().Get(),       Game::EpicCharactersManager().Get(),
            Game::InstantOfferManager().Get(),        Game::LuckyChanceManager().Get(),
            Game::LuckyHandManager().Get(),           Game::LegendaryCharacterConversionOfferManager().Get(),
            Game::SuperSaleManager().Get(),           Game::RiskFreeLuckyHandManager().Get(),
            Game::CharactersCardsPackManager().Get(), Game::EpicRetentionEventManager().Get(),
            Game::DatingPassManager().Get()};
}

Task<> StoreStartup::BuildSegmentation(Game& game) {
    // Refreshed at once, so the steps that follow don't meet a segmentation that was never worked
    // out.
    game.Build<PlayerSegmentationManager>(*Game::Player(), *Game::GameBalance()).Refresh();
    co_return;
}

Task<> StoreStartup::BuildBenefits(Game& game) {
    // Comes first because the providers take it by reference and register with it.
    auto& benefits = game.Build<BenefitsManager>();
    game.Build<PerpetualSubscriptionManager>(benefits);
    co_return;
}

Task<> StoreStartup::BuildBank(Game& game) {
    PracticeBankSheet::LendToLocalBank();
    // Needs the manager from BuildBenefits. The bank gets plain pointers, so the handlers stay
    // owned elsewhere.
    const std::vector<INonConsumablePurchaseHandler*> handlers{&*Game::PerpetualSubscriptionManager()};
    game.Build<BankController>(*Game::TimeManager(), *Game::Storage(), *Game::UIBlocker(), handlers);
    co_return;
}

Task<> StoreStartup::BuildSubscriptions(Game& game) {
    // The constructor subscribes to the bank's restore events, so this must run before
    // RestorePurchases, or the restored subscriptions would go unnoticed.
    game.Build<SubscriptionManager>(*Game::BankController(), *Game::Storage(), *Game::TimeManager(),
                                    *Game::BenefitsManager());
    co_return;
}

Task<> StoreStartup::BuildSilverVip(Game& game) {
    const auto& config = *Game::GameBalance()->GetConfig<SilverVipMembershipConfig>(SilverVipMembershipConfig::Key);
    // Comes after the subscriptions: the constructor may end an expired membership, and then asks
    // the benefits manager for the gold VIP, which SubscriptionManager can provide. The manager
    // keeps a reference to the configuration, which therefore has to outlive it.
    game.Build<SilverVipMembershipManager>(config, *Game::Storage(), *Game::TimeManager(), *Game::Player(),
                                           *Game::BenefitsManager());
    co_return;
}

Task<> StoreStartup::BuildStoreManager(Game& game) {
    game.Build<StoreManager>().Init(*Game::Storage());
    co_return;
}

Task<> StoreStartup::BuildNoAds(Game& game) {
    // Initialize takes the bank and the store manager, so both steps must have run.
    game.Build<NoAdsManager>(*Game::GameBalance()->NoAdsOfferConfig(), *Game::Storage(), *Game::TimeManager())
        .Initialize(*Game::BankController(), *Game::StoreManager());
    co_return;
}

Task<> StoreStartup::StartSubscriptions(Game&) {
    // Works on the records saved by an earlier run, so listeners hear of the benefits before the
    // store has been asked.
    Game::SubscriptionManager()->InitOnStart();
    co_return;
}

Task<> StoreStartup::BuildDeposits(Game& game) {
    // Build returns a reference to the object that Game holds, so the same manager can be handed
    // to the showcase below.
    auto& deposits = game.Build<DepositManager>(*Game::GameBalance()->GetConfig<DepositConfig>(DepositConfig::Key),
                                                *Game::Storage(), *Game::TimeManager(), *Game::Player());
    Game::ShowcaseManager()->AddTimer(deposits);
    Game::ShowcaseManager()->AddUpdater(deposits);
    co_return;
}

Task<> StoreStartup::StartBank(Game&) {
    // No coroutine of its own: it returns the bank's task, so waiting for this step means waiting
    // for the bank.
    return Game::BankController()->InitOnStart(StoreItemsProviders());
}

Task<> StoreStartup::RestorePurchases(Game&) {
    co_await Game::BankController()->RestorePurchasesAsync();
    // Must follow the wait, so that the display takes in what the restore has changed.
    Game::CountersManager()->UpdateDisplayValues();
    // The player's VIP avatar can be removed only now, when the subscriptions are known.
    Game::Player()->SetBenefitsManager(*Game::BenefitsManager());
}

Task<> StoreStartup::BuildShopWindow(Game& game) {
    game.Build<StoreTagManager>(*Game::GameBalance()->StoreTagsConfig());
    // This event carries just an amount and the source, so the lambda adds the currency. The
    // tickets event below fits Open as it is.
    Game::Player()->OnGemsMissing.Add(&game, [](int amount, const PurchaseSourceInfo& info) {
        MinistorePopup::Open(CurrencyType::Gems, amount, info);
    });
    Game::CurrenciesManager()->OnTicketsMissing.Add(&game, &MinistorePopup::Open);
    Game::CurrenciesManager()->OnTokensMissing.Add(&game, &MetaGameStoreScreen::Open);
    co_return;
}

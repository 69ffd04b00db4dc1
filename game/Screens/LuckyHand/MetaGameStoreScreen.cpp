/*
 * Opens the store page that belongs to a token and fills it with the packs its manager offers.
 * FillStore is static and takes the store and the manager, so the lobby fills its own offers tab
 * with the same code.
 */
#include "game/Screens/LuckyHand/MetaGameStoreScreen.h"

#include "engine/Ui/Button.h"
#include "game/Currencies/CountersManager.h"
#include "game/Game.h"
#include "game/Managers/LuckyHand/IMetaGameManager.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Tabs/StoreTab/MiniStore.h"
#include "game/Utils/Tirvo.h"

REGISTER_COMPONENT(MetaGameStoreScreen)
REGISTER_COMPONENT(LuckyHandStoreScreen)
REGISTER_COMPONENT(RiskFreeLuckyHandStoreScreen)

void MetaGameStoreScreen::Open(CurrencyType token) {
    if (token == CurrencyType::LuckyToken) {
        Game::ScreenManager()->CreateScreen<LuckyHandStoreScreen>();
    } else {
        // Any token other than LuckyToken leads to this store, so a third game would need its own
        // branch.
        Game::ScreenManager()->CreateScreen<RiskFreeLuckyHandStoreScreen>();
    }
}

void MetaGameStoreScreen::FillStore(MiniStore& store, const IMetaGameManager& manager) {
    const std::vector<std::string> names = manager.GetOfferNames();
    // An empty list is only logged; the store is still created, without offers.
    if (names.empty()) Tirvo::LogError("Offers list is empty, initialize with existing list first", "MetaGameStore");
    store.Create(names);
}

void MetaGameStoreScreen::OnCreate() {
    Super::OnCreate();
    _closeButton->OnClick.Add(this, &MetaGameStoreScreen::CloseScreen);
}

void MetaGameStoreScreen::OnStart() {
    Game::CountersManager()->RequestInteractivityForAllCurrencies(*this, CounterInteractivity::BlockAll);
    FillStore(*_store, IMetaGameManager::Of(_token));
    _tokenLostInfo->SetActive(IMetaGameManager::Of(_token).AreTokensLostAfterEvent());
    Super::OnStart();
}

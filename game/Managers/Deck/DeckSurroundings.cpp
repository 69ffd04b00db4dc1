/*
 * Builds the deck with the managers that belong to it, and answers the deck's questions about the
 * rest of the game. The build steps lean on each other through Game: the mechanics manager takes
 * features built earlier, and the deck takes the mechanics manager. After that, control comes in
 * from two sides: the one-second timer and the subscribed events call the deck, and the deck calls
 * back through the query methods. Each query looks its manager up in Game at the moment of the
 * call and keeps no copy.
 */
#include "game/Managers/Deck/DeckSurroundings.h"

#include "game/Characters/CharacterInfoDB.h"
#include "game/Game.h"
#include "game/KVOD/Bank/BankController.h"
#include "game/Managers/BalanceGeneralVars.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Managers/Deck/SwipeableMechanicsManager.h"
#include "game/Managers/Deck/SwipesConfig.h"
#include "game/Managers/Deck/SwipesManager.h"
#include "game/Managers/Deck/UnlimitedSwipesConfig.h"
#include "game/Managers/Deck/UnlimitedSwipesManager.h"
#include "game/Managers/FeaturesConfig.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/Gifts/BoosterManager.h"
#include "game/Managers/LiveOpsEvents/EventManager.h"
#include "game/Managers/MiniGames/DailyCalendarManager.h"
#include "game/Managers/MiniGames/WheelOfFortuneManager.h"
#include "game/Managers/TimeManager.h"
#include "game/Player/Player.h"
#include "game/Purchases/StoreManager.h"
#include "game/Storage/Storage.h"

void DeckSurroundings::BuildUnlimitedSwipes(Game& game) {
    auto& swipes = game.Build<UnlimitedSwipesManager>(*Game::Storage(), *Game::GameBalance()->UnlimitedSwipesConfig());
    Game::StoreManager()->RegisterProductAvailabilityProvider(swipes);
    // The handler passes on the product of every successful purchase without a filter, so
    // RestoreProduct can also get ids that have nothing to do with swipes.
    Game::BankController()->OnPurchaseSuccessReceived.Add(
        &swipes, [&swipes](const PurchaseData& purchase) { swipes.RestoreProduct(purchase.ProductID); });
}

void DeckSurroundings::BuildMechanics(Game& game) {
    // Both features must exist by now, because the constructor below asks each of them for its id.
    // Their order here matters only between equal priorities, since the deck sorts them with a
    // stable sort.
    const std::vector<ISwipesCardManager*> features{Game::WheelOfFortuneManager().Get(),
                                                    Game::DailyCalendarManager().Get()};
    game.Build<SwipeableMechanicsManager>(*Game::Storage(), SwipeableMechanicsConfig::Packaged(), features);
}

void DeckSurroundings::BuildDeck(Game& game) {
    auto& surroundings = game.Build<DeckSurroundings>();
    auto& deck = game.Build<SwipesManager>(surroundings, *Game::Storage(), *Game::SwipeableMechanicsManager());
    // Loads the saved record. This comes before the timer and the events are connected, because
    // handlers such as OnCharactersListChanged use the record straight away.
    deck.InitOnStart();
    game.CallEverySecond(SlowUpdateStep::SwipeTimers, deck, &SwipesManager::UpdateTimers);

    Game::GameBalance()->Characters()->OnCharactersListChanged.Add(&deck, &SwipesManager::OnCharactersListChanged);
    // The new gender is dropped, because the deck asks PreferredGender itself.
    Game::Player()->OnPreferredGenderChanged.Add(&deck, [&deck](Gender) { deck.TakeAnotherCards(); });
    Game::BoosterManager()->OnActivateBooster.Add(&deck, &SwipesManager::OnActivateBooster);
    Game::BoosterManager()->OnBoosterEnds.Add(&deck, &SwipesManager::OnBoosterEnds);
    Game::Player()->OnLgbtStatusChanged.Add(&deck, &SwipesManager::TakeAnotherCards);
}

// The deck stamps lastSwipeAddDate with this clock and its other saved dates with Now. Mixing them
// up would shift a date by the time zone.
Date DeckSurroundings::UtcNow() const {
    return Game::TimeManager()->UtcNow();
}

Date DeckSurroundings::Now() const {
    return Game::TimeManager()->Now();
}

// The deck's constructor already calls this, so the balance must exist before the deck is built.
const SwipesConfig& DeckSurroundings::Config() const {
    return *Game::GameBalance()->SwipesConfig();
}

const StartCharactersDeck& DeckSurroundings::StartDeck() const {
    return *Game::GameBalance()->StartCharactersDeck();
}

const BalanceGeneralVars& DeckSurroundings::GeneralSettings() const {
    return *Game::GameBalance()->GeneralSettings();
}

bool DeckSurroundings::AreBlindDatesOn() const {
    // A feature without an entry counts as switched off.
    const Feature* feature = Game::GameBalance()->Features()->TryGetFeature(Feature::BlindDate);
    return feature && feature->Enabled;
}

bool DeckSurroundings::IsEpicSaleNow() const {
    // Cards can be dealt during the start, before the event manager exists.
    return Game::EventManager() && Game::EventManager()->IsEventActualNow(GameEventIds::EpicCharactersLiveOpsSale);
}

// RebuildStates keeps the pointers from this list, so the deck has to rebuild its index whenever
// the catalogue changes.
const std::vector<CharacterInfo*>& DeckSurroundings::AllCharInfos() const {
    return Game::GameBalance()->Characters()->AllCharInfos();
}

Gender DeckSurroundings::PreferredGender() const {
    return Game::Player()->PreferredGender();
}

bool DeckSurroundings::IsLgbtPreferred() const {
    return Game::Player()->IsLgbtPreferred();
}

bool DeckSurroundings::HasBooster() const {
    return Game::BoosterManager()->HasBooster();
}

bool DeckSurroundings::HadBoosterAt(Date time) const {
    return Game::BoosterManager()->HadBoosterAt(time);
}

float DeckSurroundings::NewSwipesAcceleration() const {
    return Game::BoosterManager()->NEW_SWIPES_ACCELERATION;
}

bool DeckSurroundings::TakeBoosterEndedOffline() {
    if (!Game::BoosterManager()->BoosterEndedOffline()) return false;
    // The reset uses up the answer, so the caller must act on a true at once.
    Game::BoosterManager()->ResetBoosterTime();
    return true;
}

void DeckSurroundings::AddNewChat(CharacterInfo& character) {
    Game::ChatsManager()->AddNewChat(character, ChatState::Online);
}

void DeckSurroundings::SendEvent(const std::string& name, const AnalyticsController::Parameters& parameters) {
    Game::AnalyticsController()->SendEvent(name, parameters);
}

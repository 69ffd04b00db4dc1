/*
 * Shows either a new game with its possible rewards or the progress of an unfinished one, next to
 * a tab with offers. OnStart fills what stays the same during a visit, while Refresh updates the
 * buttons, the badge and the progress at each focus and after the free pack is collected. Starting
 * a game pays first, then plays the transition, and then hands over to the manager and closes the
 * lobby. The token selects the manager, so both card games share this code.
 */
#include "game/Screens/LuckyHand/MetaGameLobbyScreen.h"

#include "engine/Ui/Button.h"
#include "game/Currencies/Amounts.h"
#include "game/Currencies/CountersManager.h"
#include "game/Game.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/LuckyHand/RiskFreeLuckyHandManager.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Managers/TimeManager.h"
#include "game/Screens/LuckyHand/MetaGameStoreScreen.h"
#include "game/Tabs/StoreTab/MiniStore.h"
#include "game/UIElements/Animations/UITransitionCircle.h"
#include "game/UIElements/CounterBadge.h"
#include "game/UIElements/Currency/CurrenciesContainer.h"
#include "game/UIElements/Currency/RewardsContainer.h"
#include "game/UIElements/LocalizedTimer.h"

#include <fmt/format.h>

REGISTER_COMPONENT(MetaGameLobbyScreen)
REGISTER_COMPONENT(LuckyHandLobbyScreen)
REGISTER_COMPONENT(RiskFreeLuckyHandLobbyScreen)

IMetaGameManager& MetaGameLobbyScreen::Manager() const {
    return IMetaGameManager::Of(_token);
}

void MetaGameLobbyScreen::OnCreate() {
    Super::OnCreate();
    _closeButton->OnClick.Add(this, [this] {
        // Ignored during the transition, because the game is already paid and the callback of the
        // animation closes the page itself.
        if (!_isStarting) CloseScreen();
    });
    _infoButton->OnClick.Add(this, [this] { Manager().ShowInfoPopup(); });
    _storeButton->OnClick.Add(this, [this] { OpenTab(*_offersToggle); });
    _startGameButton->OnClick.Add(this, &MetaGameLobbyScreen::StartAnimation);
    _continueButton->OnClick.Add(this, [this] {
        Manager().ContinueGame();
        CloseScreen();
    });
    _tabBarController->OnReady.Add(this, &MetaGameLobbyScreen::CreateToggles);
    // Collecting the pack replaces the store button by the start button without a new focus.
    Manager().OnStarterPackCollected.Add(this, &MetaGameLobbyScreen::Refresh);
}

void MetaGameLobbyScreen::CreateToggles() {
    // OnStart and Refresh dereference both toggles, so the tab bar must be ready before either
    // runs.
    _gameToggle = &_tabBarController->CreateItem(_gameTabSettings, true, true);
    _offersToggle = &_tabBarController->CreateItem(_offersTabSettings, false, true);
    _offersToggle->GetBadge<CounterBadge>()->TextUpdater = [this] {
        // Asks the manager instead of storing a number: "1" while the free pack waits, "0" once it
        // is collected.
        return Manager().IsStarterPackCollected() ? "0" : "1";
    };
}

void MetaGameLobbyScreen::OnStart() {
    Game::CountersManager()->RequestInteractivityForAllCurrencies(*this, CounterInteractivity::BlockAll);
    OpenTab(*_gameToggle);
    FillPossibleRewards(*_possibleRewardsContainer);
    MetaGameStoreScreen::FillStore(*_store, Manager());
    _tokenLostInfo->SetActive(Manager().AreTokensLostAfterEvent());
    CountDown();
    Super::OnStart();
    // Comes last, so the popup opens over a lobby that is already filled.
    if (Manager().TakeFirstVisit()) Manager().ShowInfoPopup();
}

void MetaGameLobbyScreen::FillPossibleRewards(CurrenciesContainer& container) {
    container.SetUp(Manager().PossibleRewards(), BoosterUnits::Hours);
}

void RiskFreeLuckyHandLobbyScreen::FillPossibleRewards(CurrenciesContainer& container) {
    Super::FillPossibleRewards(container);
    for (const int multiplier : Game::RiskFreeLuckyHandManager()->Config().GetMultipliers()) {
        // The multiplier travels as an amount of gems because the item takes a reward. The label
        // is then overwritten, so 3 reads "×3" and not as three gems.
        const auto& item = container.AddCustomItem({CurrencyType::Gems, multiplier}, Sprites::Find("Art/kind-1"));
        item.FindBelow<Label>()->SetText(fmt::format("×{}", multiplier));
    }
}

void MetaGameLobbyScreen::OpenTab(TabToggle& tab) {
    // Sets the state of all tabs, so the one that was open before is closed too.
    for (const Ref<TabToggle>& one : _tabBarController->TabInstances())
        one->SetActiveState(one == &tab, false);
}

void MetaGameLobbyScreen::OnScreenFocusEnter() {
    Super::OnScreenFocusEnter();
    Refresh();
}

/// Offers to continue an unfinished game, else the free pack until it is collected, else a new game.
void MetaGameLobbyScreen::Refresh() {
    const IMetaGameManager& manager = Manager();
    // A game being started already counts as in progress. Without the second test, a refresh
    // during the transition would swap the start button for the continue button.
    const bool isWaiting = manager.IsGameInProgress() && !_isStarting;
    const bool hasPresent = manager.IsStarterPackCollected();
    _continueButton->GetObject().SetActive(isWaiting);
    _startGameButton->GetObject().SetActive(!isWaiting && hasPresent);
    _storeButton->GetObject().SetActive(!isWaiting && !hasPresent);
    const int price = manager.GetStartGamePrice();
    _startGameButton->SetPrice(price > 0 ? Amounts::Write(price) : "");
    _offersToggle->GetBadge<CounterBadge>()->Refresh();

    for (const auto& part : _newGame)
        part->SetActive(!isWaiting);
    _waitingGame->SetActive(isWaiting);
    if (!isWaiting) return;
    const int done = manager.GetProgress();
    const int all = manager.GetTotalRoundsCount();
    // The casts keep the fraction: 3 of 10 rounds gives 0.3, where integer division would give 0.
    _completedLevelsBar->SetValue(static_cast<float>(done) / static_cast<float>(all));
    _completedLevelsText->SetText(
        Localize("riskfree_lucky_levels", {{"done", std::to_string(done)}, {"all", std::to_string(all)}}));
    // Refresh runs many times in one visit, so the rewards of the last run must go first.
    _currenRewardsContainer->ClearRewards();
    for (const Reward& reward : manager.GetCollectedRewards())
        _currenRewardsContainer->AddRewardToView(reward);
}

/// The end date is read only once: after it the calendar would give that of the next event.
void MetaGameLobbyScreen::CountDown() {
    const Date end = Manager().GetEventEndDate();
    _endsInTimerContainer->SetActive(end != Date());
    // A default date stands for no end, and the timer stays hidden.
    if (end == Date()) return;
    // The remaining time is computed from the clock at each call, so it stays right even if calls
    // are late or skipped.
    _endsInTimer->Launch([end] { return end - Game::TimeManager()->Now(); },
                         [this] { _endsInTimerContainer->SetActive(false); });
}

/// The game is paid and saved before the animation. If another page interrupts that, the lobby offers to continue the
/// game.
void MetaGameLobbyScreen::StartAnimation() {
    // The flag is tested before the manager is asked, so a second press during the transition
    // can't pay again. A refused start leaves the lobby as it was.
    if (_isStarting || !Manager().TryStartGame()) return;
    _isStarting = true;
    _transitionCircle->GetObject().SetActive(true);
    _transitionCircle->FadeIn(_duration, [this] {
        Manager().ContinueGame();
        CloseScreen();
    });
}

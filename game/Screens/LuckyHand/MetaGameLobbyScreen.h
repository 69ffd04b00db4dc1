/*
 * Declares the lobby shared by both card games. The base class holds the whole flow and reaches
 * its game through the token; a derived lobby can change how the possible rewards are filled. The
 * members listed in COMPONENT are the parts and settings of the page, while the last three fields
 * hold the state of one visit.
 */
#pragma once

#include "engine/Ui/ProgressBar.h"
#include "game/Currencies/CurrencyType.h"
#include "game/Screens/BaseScreen.h"
#include "game/UI/TabBar/TabBarController.h"

class Button;
class CurrenciesContainer;
class IMetaGameManager;
class LocalizedTimer;
class MiniStore;
class RewardsContainer;
class UITransitionCircle;

/// The lobby of a card game: the possible rewards or the unfinished game, and the offers of tokens.
class MetaGameLobbyScreen : public BaseScreen {
    COMPONENT(MetaGameLobbyScreen, BaseScreen, _token, _closeButton, _infoButton, _startGameButton, _continueButton,
              _storeButton, _tabBarController, _gameTabSettings, _offersTabSettings, _newGame, _waitingGame,
              _possibleRewardsContainer, _completedLevelsBar, _completedLevelsText, _currenRewardsContainer,
              _endsInTimerContainer, _endsInTimer, _store, _tokenLostInfo, _transitionCircle, _duration)

public:
    Reminders AllowedReminders() const override { return Reminders::None; }
    void OnScreenFocusEnter() override;

protected:
    void OnCreate() override;
    void OnStart() override;

    IMetaGameManager& Manager() const;
    // An override can call this version and then append its own items, as the lobby of "Kind hand"
    // does.
    virtual void FillPossibleRewards(CurrenciesContainer& container);

private:
    void CreateToggles();
    void OpenTab(TabToggle& tab);
    // Safe to repeat: it sets each part from the manager's current state and keeps nothing from
    // the last run.
    void Refresh();
    void CountDown();
    void StartAnimation();

    // Decides which manager the page talks to, and with it the prices, rewards and offers.
    CurrencyType _token = CurrencyType::LuckyToken;
    Ref<Button> _closeButton;
    Ref<Button> _infoButton;
    Ref<Button> _startGameButton;
    Ref<Button> _continueButton;
    Ref<Button> _storeButton;
    Ref<TabBarController> _tabBarController;
    TabToggleData _gameTabSettings;
    TabToggleData _offersTabSettings;
    // Shown exactly when the unfinished game is hidden.
    std::vector<Ref<Object>> _newGame;
    Ref<Object> _waitingGame;
    Ref<CurrenciesContainer> _possibleRewardsContainer;
    Ref<ProgressBar> _completedLevelsBar;
    Ref<Label> _completedLevelsText;
    Ref<RewardsContainer> _currenRewardsContainer;
    Ref<Object> _endsInTimerContainer;
    Ref<LocalizedTimer> _endsInTimer;
    Ref<MiniStore> _store;
    Ref<Object> _tokenLostInfo;
    Ref<UITransitionCircle> _transitionCircle;
    // Length of the transition; the paid game continues when it ends.
    double _duration = 0.5;

    // Both toggles are empty until the tab bar reports that it is ready.
    Ref<TabToggle> _gameToggle;
    Ref<TabToggle> _offersToggle;
    // Set once the game is paid and not reset, since the page closes after the transition. Until
    // then it blocks closing and a second start.
    bool _isStarting = false;
};

class LuckyHandLobbyScreen : public MetaGameLobbyScreen {
    COMPONENT(LuckyHandLobbyScreen, MetaGameLobbyScreen)
};

/// The lobby of "Kind hand", which also shows the multipliers.
class RiskFreeLuckyHandLobbyScreen : public MetaGameLobbyScreen {
    COMPONENT(RiskFreeLuckyHandLobbyScreen, MetaGameLobbyScreen)

protected:
    void FillPossibleRewards(CurrenciesContainer& container) override;
};

/*
 * Declares the page that shows a game of pairs while a `MatchingPairsController` runs it. The
 * controller's events arrive in the two private handlers, which update the page or close it.
 * `CloseScreen` is overridden because each way out has to report the result first.
 */
#pragma once

#include "game/MiniGames/MatchingPairs/MatchingPairsController.h"
#include "game/Screens/MiniGamesScreens/BaseMiniGameScreen.h"
#include "game/UIElements/Mascot.h"

/// The page of "Pairs". The time limit starts with the first touch.
class MatchingPairsScreen : public BaseMiniGameScreen {
    COMPONENT(MatchingPairsScreen, BaseMiniGameScreen, _matchingPairsController, _progressAmountText, _vori, _pairSound)

public:
    const char* MiniGameId() const override;
    void Setup(const MiniGameSettings& settings, int levelIndex,
               const std::vector<SpriteRef>& charactersSprites) override;
    void CloseScreen() override;

protected:
    void OnCreate() override;

private:
    void OnGameStateChanged(MiniGameState state);
    void OnMatchedPairsAmountChanged(int amount);
    void ShowProgress(int amount);

    Ref<MatchingPairsController> _matchingPairsController;
    Ref<Label> _progressAmountText;
    Ref<Mascot> _vori;
    ClipPtr _pairSound;

    // Kept from `Setup`, because the controller's event brings only the number of pairs found.
    int _totalPairsAmount = 0;
};

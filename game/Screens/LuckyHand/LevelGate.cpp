/*
 * Offers two ways on from a finished level and raises an event for its owner when the manager has
 * accepted the attempt; a refused one changes nothing here. Prices and the restart caption are
 * read again each time the component is enabled.
 */
#include "game/Screens/LuckyHand/LevelGate.h"

#include "engine/Ui/Button.h"
#include "game/Currencies/Amounts.h"
#include "game/Game.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/LuckyHand/RiskFreeLuckyHandManager.h"

REGISTER_COMPONENT(LevelGate)

void LevelGate::OnCreate() {
    _playButton->OnClick.Add(this, [this] {
        if (Game::RiskFreeLuckyHandManager()->TryContinueGame()) OnPassed();
    });
    _restartButton->OnClick.Add(this, [this] {
        if (Game::RiskFreeLuckyHandManager()->TryRestartGame()) OnRestarted();
    });
}

void LevelGate::OnEnable() {
    const RiskFreeLuckyHandManager& manager = *Game::RiskFreeLuckyHandManager();
    // A price of 0 becomes an empty string, so the button shows no "0".
    const auto write = [](int price) { return price > 0 ? Amounts::Write(price) : std::string(); };
    const int restart = manager.GetResetGamePrice();
    _playButton->SetPrice(write(manager.GetContinueGamePrice()));
    _restartButton->SetText(Localize(restart > 0 ? "riskfree_restart" : "riskfree_restart_free"));
    _restartButton->SetPrice(write(restart));
}

/*
 * Shows the welcome present, pays it on a press and lets it fly to the counters. OnStart picks the
 * present and keeps its rewards for display. CollectReward pays through MarkAsCollected first and
 * animates afterwards, and the end of the first trail closes the screen. The static payment looks
 * the present up again instead of using the displayed rewards, so it needs no open screen.
 */
#include "game/Screens/Gifts/WelcomeBonusScreen.h"

#include "game/Currencies/CountersManager.h"
#include "game/Currencies/CurrenciesManager.h"
#include "game/Extensions/LabelExtensions.h"
#include "game/Game.h"
#include "game/Managers/BalanceGeneralVars.h"
#include "game/Managers/Deck/SwipesManager.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/Gifts/WelcomeBonusConfig.h"
#include "game/Player/GenderExtensions.h"
#include "game/Player/Player.h"
#include "game/Player/PlayerConfigReader.h"
#include "game/Screens/CharacterSelectionScreen/CharacterSelectionScreen.h"
#include "game/Storage/Storage.h"
#include "game/Synchronization/SynchronizationWrapper.h"

REGISTER_COMPONENT(WelcomeBonusScreen)

namespace {

struct Present {
    std::vector<Reward> Rewards;
    bool IsByGender = false;

    const char* Source() const { return IsByGender ? "welcome_bonus_by_gender" : "welcome_bonus"; }
};

// Rewards configured for the preferred gender win; otherwise the present is the gems from the
// general settings. That fallback still carries the by-gender source while the config is enabled,
// so IsByGender doesn't prove that the rewards came from the config.
Present FindPresent() {
    const auto* config = Game::GameBalance()->GetConfig<WelcomeBonusConfig>(WelcomeBonusConfig::Key);
    if (const auto* rewards = config ? config->TryGetRewards(Game::Player()->PreferredGender()) : nullptr)
        return {*rewards, true};
    const Reward gems(CurrencyType::Gems, Game::GameBalance()->GeneralSettings()->WelcomeBonusGems);
    return {{gems}, config && config->isEnabled};
}

}  // namespace

// Returned by reference, so callers can also write the flag.
bool& WelcomeBonusScreen::WasShownInCurrentSession() {
    static bool wasShown = false;
    return wasShown;
}

void WelcomeBonusScreen::OnStart() {
    Super::OnStart();
    const Player& player = *Game::Player();
    WasShownInCurrentSession() = true;
    ShowTypedText(*_greetingHeader, player.Name());
    if (const auto* avatar =
            Game::GameBalance()->PlayerConfigReader()->GetAvatarDataByAvatarId(player.CurrentAvatarId()))
        _playerAvatarImage->SetSprite(avatar->Sprite());

    const Present present = FindPresent();
    _rewards = present.Rewards;
    _currenciesContainer->SetUp(_rewards, BoosterUnits::Hours);
    _collectButton->OnClick.Add(this, &WelcomeBonusScreen::CollectReward);

    AnalyticsController::Parameters parameters;
    if (present.IsByGender)
        parameters.emplace_back("gender", std::string(GenderExtensions::GetAnalyticsValue(player.PreferredGender())));
    Game::AnalyticsController()->SendEvent(present.Source(), parameters);
}

void WelcomeBonusScreen::CollectReward() {
    if (!_collectButton->IsSwitchedOn()) return;
    _collectButton->SetInteractable(false);
    // Payment and saving come before the animation, so leaving the game while the trails fly
    // doesn't cost the player the present.
    MarkAsCollected();
    _confetti->Play();

    // A trail can end after the screen has gone, so the callback checks its Ref before closing.
    const auto close = [screen = Ref(this)] {
        if (screen) screen->CloseScreen();
    };
    const Vec2 start = _currenciesContainer->Place().WorldBox().Centre();
    bool isFlying = false;
    for (const Reward& reward : _rewards) {
        if (reward.amount <= 0) continue;
        // Only the first trail that starts gets the closing callback. With amounts 0, 50 and 20,
        // the 0 is skipped, the 50 closes the screen and the 20 gets an empty callback.
        const std::function<void()> onComplete = isFlying ? std::function<void()>() : close;
        isFlying |= Game::CountersManager()->AnimateTrail(reward.currency, reward.amount, onComplete,
                                                          BoosterUnits::Hours, start);
    }
    // Without a trail there is no callback to wait for, so the screen closes at once.
    if (!isFlying) close();
}

void WelcomeBonusScreen::MarkAsCollected() {
    if (Game::Player()->WelcomeBonusCollected()) return;
    // Set before the payment, so that a second call returns above and pays nothing.
    Game::Player()->SetWelcomeBonusCollected(true);
    if (Game::SwipesManager()) Game::SwipesManager()->FirstTimeLoad();
    const Present present = FindPresent();
    Game::CurrenciesManager()->AddRewards(present.Rewards, present.Source(), BoosterUnits::Hours);
    // Saves after both the flag and the rewards have changed, so that one save holds the two
    // together.
    Game::Storage()->Save();
    if (Game::Synchronization()) Game::Synchronization()->RequireSynchronization(true, {});
    CharacterSelectionScreen::RegisterToShowInCurrentSession();
}

void WelcomeBonusScreen::CloseScreen() {
    // Brings the counters of the shown currencies up to date, even if the screen closes before all
    // trails have landed.
    for (const Reward& reward : _rewards)
        Game::CountersManager()->UpdateDisplayValue(reward.currency);
    Super::CloseScreen();
}

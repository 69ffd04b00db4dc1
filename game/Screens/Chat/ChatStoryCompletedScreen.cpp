/*
 * Shows a character's thanks with the configured rewards, and pays them when the player taps the
 * button. Init prepares one list that is then displayed, paid and animated, so the three can't
 * differ. Collect needs that list and the callback, so Init has to run first.
 */
#include "game/Screens/Chat/ChatStoryCompletedScreen.h"

#include "game/Currencies/CountersManager.h"
#include "game/Currencies/CurrenciesManager.h"
#include "game/Currencies/CurrenciesSettings.h"
#include "game/Currencies/RewardExtensions.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/DataClasses/Chat/StoryCompletionRewardConfig.h"
#include "game/Game.h"
#include "game/Screens/MatchScreens/CharacterText.h"
#include "game/Storage/Storage.h"
#include "game/UIElements/CharacterIcons/LoadableIcon.h"
#include "game/UIElements/Currency/RewardsContainer.h"

REGISTER_COMPONENT(ChatStoryCompletedScreen)

void ChatStoryCompletedScreen::OnCreate() {
    Super::OnCreate();
    _collectButton->OnClick.Add(this, &ChatStoryCompletedScreen::Collect);
}

void ChatStoryCompletedScreen::Init(CharacterInfo& characterInfo, std::function<void()> onRewardCollected) {
    _onRewardCollected = std::move(onRewardCollected);
    _rewards = *StoryCompletionRewardConfig::Current().rewards;
    // Entries without a positive amount or a known currency go before the conversion, so neither
    // the view nor the payment meets them. Of the amounts 5, 0 and -1, just the 5 stays.
    std::erase_if(_rewards,
                  [](const Reward& reward) { return reward.amount <= 0 || !CurrenciesSettings::Has(reward.currency); });
    RewardExtensions::ProcessConversion(_rewards);
    _avatar->SetupIcon(characterInfo);
    _thanksText->Show(characterInfo);
    for (const Reward& reward : _rewards)
        _rewardsContainer->AddRewardToView(reward);
}

void ChatStoryCompletedScreen::Collect() {
    // A second tap on a screen that is already leaving would otherwise pay again.
    if (HasLeft()) return;
    Game::Storage()->SaveTogether([this] {
        if (_onRewardCollected) _onRewardCollected();
        Game::CurrenciesManager()->AddRewards(_rewards, "character_ending", BoosterUnits::Hours);
    });
    for (const Reward& reward : _rewards)
        Game::CountersManager()->AnimateTrail(reward, {}, BoosterUnits::Hours);
    CloseScreen();
}

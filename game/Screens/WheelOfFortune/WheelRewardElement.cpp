/*
 * Shows a reward as an icon and a short text, and opens a popup about its currency when the info
 * button is tapped.
 */
#include "game/Screens/WheelOfFortune/WheelRewardElement.h"

#include "game/Currencies/Amounts.h"
#include "game/Currencies/CurrenciesSettings.h"
#include "game/Game.h"
#include "game/Helpers/General.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/PopUps/MiniGames/WheelOfFortuneInfoPopup.h"

REGISTER_COMPONENT(WheelRewardElement)

void WheelRewardElement::OnCreate() {
    _iconInfo->OnClick.Add(this, [this] { ShowWheelElementInfo(); });
}

void WheelRewardElement::Init(::Reward reward) {
    _reward = reward;
    _icon->SetSprite(Sprites::Find(CurrenciesSettings::Get(reward.currency).wheelOfFortuneTrippleSprite));
    _rewardCount->SetText(GetRewardText());
}

std::string WheelRewardElement::GetRewardText() const {
    // A booster's 90 is a duration of 90 minutes and is written as a time; in another currency 90
    // is a plain amount.
    if (_reward.currency != CurrencyType::Booster) return Amounts::Write(_reward.amount);
    return General::GetLocalizedTimer(TimeSpan::Minutes(_reward.amount), TimerMode::Short, 1, 2, false, false);
}

void WheelRewardElement::ShowWheelElementInfo() const {
    // If no popup could be created, the tap does nothing.
    if (auto* popup = Game::ScreenManager()->CreateScreen<WheelOfFortuneInfoPopup>()) popup->Init(_reward.currency);
}

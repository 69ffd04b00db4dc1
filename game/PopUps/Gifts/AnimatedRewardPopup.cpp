/*
 * Shows one reward and reports its completion a single time, whether the button, a loss of focus
 * or a missing reward causes it. `Init` has to come before the start, because `OnStart` completes
 * a popup that has no reward.
 */
#include "game/PopUps/Gifts/AnimatedRewardPopup.h"

#include "game/Currencies/CurrenciesSettings.h"
#include "game/Game.h"

REGISTER_COMPONENT(AnimatedRewardPopup)

void AnimatedRewardPopup::OnCreate() {
    Super::OnCreate();
    _completeButton->OnClick.Add(this, &AnimatedRewardPopup::Complete);
    Game::Instance()->OnApplicationFocusChanged.Add(this, &AnimatedRewardPopup::FollowFocus);
}

void AnimatedRewardPopup::Init(Reward reward, std::string_view winText, BoosterUnits boosterUnits) {
    Init(reward.currency, reward.GetFormattedReward(boosterUnits), winText);
}

void AnimatedRewardPopup::Init(CurrencyType type, std::string_view rewardText, std::string_view winText) {
    // A currency without settings leaves `_hasReward` false. `OnStart` then completes the popup,
    // so the caller's callback still runs.
    if (!CurrenciesSettings::Has(type)) return;
    const CurrencySettings& settings = CurrenciesSettings::Get(type);
    _hasReward = true;
    _winText->SetText(winText);
    _rewardText->SetText(rewardText);
    _whiteVfx->SetActive(settings.currencyParticlesType == CurrencyParticlesType::White);
    _yellowVfx->SetActive(settings.currencyParticlesType == CurrencyParticlesType::Yellow);
    _rewardImage->SetSprite(Sprites::Find(settings.wheelOfFortuneBigRewardSprite));
    _rewardIcon->SetSprite(Sprites::Find(settings.defaultSprite));
    _raysImage->SetColor(Style::FindColor(settings.wheelOfFortuneRaysColor));
}

void AnimatedRewardPopup::OnStart() {
    if (!_hasReward) Complete();
    Super::OnStart();
}

void AnimatedRewardPopup::Complete() {
    // The flag is set before the callback runs, so a second click, a loss of focus or a call from
    // inside the callback can't grant the reward twice.
    if (std::exchange(_isCompleted, true)) return;
    if (onCompleted) onCompleted();
    // The callback may already have made the popup leave.
    if (!HasLeft()) CloseScreen();
}

void AnimatedRewardPopup::FollowFocus(bool hasFocus) {
    // Completed at once, because no further frame may come and the save that follows must contain the reward.
    if (!hasFocus) Complete();
}

/*
 * Shows one pass as either a waiting reward or the progress to the next level. The manager's
 * events and the start of the component all lead to UpdateState(), which reads the state afresh
 * and fills the half that is visible.
 */
#include "game/UI/Showcase/DatingPassShowcasePlateStatus.h"

#include "game/Currencies/Amounts.h"
#include "game/Currencies/CurrenciesManager.h"
#include "game/Currencies/CurrenciesSettings.h"
#include "game/Game.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/UIElements/LocalizedTimer.h"
#include "game/UIElements/MinFillValueProgressBar.h"

REGISTER_COMPONENT(DatingPassShowcasePlateStatus)

void DatingPassShowcasePlateStatus::OnStart() {
    DatingPassManager& passes = *Game::DatingPassManager();
    // Takes and ignores any arguments, so one handler fits all five events whatever they pass.
    const auto update = [this](const auto&...) { UpdateState(); };
    passes.OnRewardStateChanged.Add(this, update);
    passes.OnPassProgressChanged.Add(this, update);
    passes.OnPassPurchased.Add(this, update);
    passes.OnPassReset.Add(this, update);
    passes.OnRewardsChosen.Add(this, update);
    _timer->Launch([this] { return Game::DatingPassManager()->GetTimeLeft(_passType); });
    // The events report only later changes, so the first state has to be drawn here.
    UpdateState();
}

void DatingPassShowcasePlateStatus::UpdateState() {
    const DatingPassManager& passes = *Game::DatingPassManager();
    const std::optional<int> waiting = passes.FindLastAvailableReward(_passType);
    // The two roots are switched by opposite conditions, so exactly one of them is active.
    _rewardRoot->SetActive(waiting.has_value());
    _progressRoot->SetActive(!waiting);
    waiting ? SetReward(passes.GetRewardOrReplacement(_passType, *waiting)) : SetProgress();
}

void DatingPassShowcasePlateStatus::SetReward(const DatingPassReward& reward) {
    const auto [currency, amount] = reward.currencyReward;
    const bool isCurrency = reward.type == DatingPassRewardType::Currency;
    // `amount` is used only for a currency; a character is shown as a single item.
    _rewardAmountText->SetText(isCurrency ? Amounts::Write(amount) : "1");
    _howText->SetText(Localize(Game::DatingPassManager()->IsPurchased(_passType) ? "pass_get" : "pass_waiting"));
    // Every type other than a currency or an epic character gets the ultimate picture, so a new
    // reward type needs its own case here.
    _rewardIcon->SetSprite(isCurrency ? Sprites::Find(CurrenciesManager::GetCurrencySettings(currency).defaultSprite)
                           : reward.type == DatingPassRewardType::EpicCharacter ? _epicCharacterSprite
                                                                                : _ultimateCharacterSprite);
}

void DatingPassShowcasePlateStatus::SetProgress() {
    const auto level = Game::DatingPassManager()->GetCurrentAvailableLevel(_passType);
    // The number is that of the level after the current one, counted from 1: an Index of 0 gives
    // 2.
    _levelText->SetText(Localize("pass_next_level", {{"num", std::to_string(level.Index + 2)}}));
    _progressBar->SetValues(static_cast<float>(level.Progress), static_cast<float>(level.ToNext));
}

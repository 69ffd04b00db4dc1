/*
 * Shows a reached level of a pass and lets the player claim its reward or go to the page of the
 * pass. `InitControls` copies the pass type and the reward index from the reminder, and the event
 * handlers and both buttons work with these two fields. Whether the pass is bought decides what
 * the get button says and does. Actions that run after the plate starts to close capture the two
 * values instead of reading the plate.
 */
#include "game/UIElements/Reminders/DatingPassRewardReminderPlate.h"

#include "engine/Ui/Label.h"
#include "game/Game.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Screens/LiveOps/DatingPassScreen.h"
#include "game/UIElements/Currency/CurrencyItem.h"
#include "game/UIElements/TextLocalizer.h"

#include <fmt/format.h>

REGISTER_COMPONENT(DatingPassRewardReminderPlate)

void DatingPassRewardReminderPlate::OnCreate() {
    Super::OnCreate();
    _getButton->OnClick.Add(this, &DatingPassRewardReminderPlate::OnGetClick);
}

// `Show` activates the plate before `InitControls` sets `_passType` and `_rewardIndex`. The
// handlers therefore read both fields when an event arrives, not when they are added.
void DatingPassRewardReminderPlate::OnEnable() {
    // Close when the reward is claimed on another page, or the pass's period ends.
    Game::DatingPassManager()->OnRewardStateChanged.Add(this, [this](PassType passType, int rewardIndex) {
        if (passType == _passType && rewardIndex == _rewardIndex) Close();
    });
    Game::DatingPassManager()->OnPassReset.Add(this, [this](PassType passType) {
        if (passType == _passType) Close();
    });
}

void DatingPassRewardReminderPlate::OnDisable() {
    Game::DatingPassManager()->OnRewardStateChanged.RemoveAllOf(this);
    Game::DatingPassManager()->OnPassReset.RemoveAllOf(this);
}

bool DatingPassRewardReminderPlate::InitControls() {
    const auto* reached = Reminder().TryGetReminderObject<DatingPassReminderData>();
    if (!reached) return false;
    _passType = static_cast<PassType>(reached->passType);
    _rewardIndex = reached->rewardIndex;
    const DatingPassManager& passes = *Game::DatingPassManager();
    _crushPassIcon->SetActive(_passType == PassType::CrushPass);
    _lovePassIcon->SetActive(_passType == PassType::LovePass);
    // The index counts from 0, the displayed level from 1: index 4 gives level 5, with 4 and 5 as
    // the current and next numbers.
    _levelText->SetText(Localize("reminder_pass_level", {{"num", _rewardIndex + 1}}));
    _currentLevelText->SetText(std::to_string(_rewardIndex));
    _nextLevelText->SetText(std::to_string(_rewardIndex + 1));
    // With 30 rewards the last index is 29, so index 28 still shows the next number and 29 hides
    // it. The `min` below keeps an index beyond the end from asking for points of a level that
    // doesn't exist.
    const int lastIndex = passes.GetRewardsCount(_passType) - 1;
    _nextLevelText->GetObject().SetActive(_rewardIndex < lastIndex);
    const int points = passes.GetTotalProgressRequirementForLevel(_passType, std::min(_rewardIndex, lastIndex));
    _progressText->SetText(fmt::format("{0}/{0}", points));
    const bool isPurchased = passes.IsPurchased(_passType);
    _getButtonText->Localize(isPurchased ? "goal_claim" : "get_button");
    _getButtonReward->GetObject().SetActive(isPurchased);
    if (isPurchased) ShowReward(passes.GetRewardOrReplacement(_passType, _rewardIndex));
    return true;
}

void DatingPassRewardReminderPlate::ShowReward(const DatingPassReward& reward) {
    // Only a currency reward brings its own amount. For a character, one gem stands in as the
    // reward and the sprite replaces its picture; every type other than currency and epic gets the
    // ultimate sprite.
    if (reward.type == DatingPassRewardType::Currency) return _getButtonReward->SetReward(reward.currencyReward);
    const bool isEpic = reward.type == DatingPassRewardType::EpicCharacter;
    _getButtonReward->SetReward({CurrencyType::Gems, 1},
                                isEpic ? _epicCharacterRewardSprite : _ultimateCharacterRewardSprite);
}

void DatingPassRewardReminderPlate::OnGetClick() {
    // The button can still be tapped while the plate fades out, and a second tap must not claim
    // again.
    if (IsClosing()) return;
    if (!Game::DatingPassManager()->IsPurchased(_passType)) return OnButtonClicked();
    const auto claim = [passType = _passType, rewardIndex = _rewardIndex] {
        Game::DatingPassManager()->ClaimReward(passType, rewardIndex);
    };
    // A character reward opens a page, which isn't allowed above every screen.
    if (Game::DatingPassManager()->GetCharacterInfo(_passType, _rewardIndex)) return Lead(claim);
    // A currency reward needs no page, so it is claimed on any screen. Through `Lead` above, the
    // plate closes too, but the claim is dropped where leaving isn't allowed.
    Close();
    claim();
}

void DatingPassRewardReminderPlate::OnButtonClicked() {
    Lead([passType = _passType, rewardIndex = _rewardIndex] {
        ScreenManager& screens = *Game::ScreenManager();
        // A pass page that is already on top is reused. Otherwise one is created, and the tab is
        // opened only if the screen manager returns it at once.
        auto* passes = dynamic_cast<DatingPassScreen*>(screens.GetTopScreen());
        if (!passes) passes = screens.CreateScreen<DatingPassScreen>();
        if (passes) passes->OpenTab(passType, rewardIndex);
    });
}

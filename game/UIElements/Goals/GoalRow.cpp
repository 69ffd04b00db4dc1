/*
 * Fills the parts of a goal's row from values that a derived row passes in. ShowGoal and
 * ShowReward choose by state which icon, colour and reward appear, while ShowProgress and ShowDone
 * switch between the bar and a closing text. ShowDone must come after ShowGoal, which would
 * otherwise replace the check mark with the goal's icon.
 */
#include "game/UIElements/Goals/GoalRow.h"

#include "engine/Scene/Style.h"
#include "game/Managers/Localization/LocalizationExtension.h"

#include <cmath>
#include <fmt/format.h>

REGISTER_COMPONENT(GoalRow)

void GoalRow::ShowGoal(State state, std::string_view icon, const std::string& title) {
    const bool isRunning = state == State::InProgress;
    GetObject().GetOrAdd<CanvasGroup>().SetAlpha(state == State::Completed ? _completedCanvasGroupAlpha : 1);
    _sign->SetIcon(Sprites::Find(icon));
    _doneSign->SetIcon(Sprites::Find(icon));
    _sign->GetObject().SetActive(isRunning);
    _doneSign->GetObject().SetActive(!isRunning);
    _titleText->SetText(title);
    _progressFill->SetGradient(Style::FindGradient(isRunning ? "Heart" : "Good"));
}

void GoalRow::ShowReward(State state, Reward reward, BoosterUnits boosterUnits) {
    const Reward paid = reward.ConvertIfNeeded();
    // Once the goal is no longer in progress, this place gets an empty reward, and the amount
    // remains in _claimReward.
    _reward->SetReward(state == State::InProgress ? paid : Reward(), true, false, boosterUnits);
    _claimReward->SetReward(paid, true, false, boosterUnits);
    _claimButton->GetObject().SetActive(state == State::ReadyToClaim);
}

void GoalRow::ShowProgress(float progress, float target) {
    _progressRoot->SetActive(true);
    _completedText->GetObject().SetActive(false);
    // A target of 0 counts as reached and gives a full bar instead of a division by zero.
    _progressBar->SetValue(target > 0 ? progress / target : 1);
    _progressText->SetText(fmt::format("{:.0f}/{:.0f}", std::round(progress), std::round(target)));
}

void GoalRow::ShowDone(std::string_view textKey) {
    _progressRoot->SetActive(false);
    _completedText->GetObject().SetActive(true);
    _completedText->SetText(Localize(textKey));
    _doneSign->SetIcon(Sprites::Find("Icons/check"));
}

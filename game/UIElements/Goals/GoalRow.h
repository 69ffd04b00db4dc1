#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/CanvasGroup.h"
#include "engine/Ui/Caption.h"
#include "engine/Ui/Plate.h"
#include "engine/Ui/ProgressBar.h"
#include "game/UIElements/Currency/CurrencyItem.h"

/// The base of the rows of quests and achievements: icon, title, progress bar, and a reward with its claim button.
class GoalRow : public Component {
    COMPONENT(GoalRow, Component, _sign, _doneSign, _titleText, _progressRoot, _progressBar, _progressFill,
              _progressText, _completedText, _reward, _claimButton, _claimReward, _completedCanvasGroupAlpha)

public:
    /// In the order of the list.
    enum class State { ReadyToClaim = 0, InProgress = 1, Completed = 2 };

protected:
    void OnCreate() override { _claimButton->OnClick.Add(this, &GoalRow::Claim); }
    virtual void Claim() {}

    void ShowGoal(State state, std::string_view icon, const std::string& title);
    void ShowReward(State state, Reward reward, BoosterUnits boosterUnits = BoosterUnits::Minutes);
    void ShowProgress(float progress, float target);
    /// Shows a text in place of the progress bar, and a check mark as the icon.
    void ShowDone(std::string_view textKey);

private:
    Ref<Caption> _sign;
    Ref<Caption> _doneSign;
    Ref<Label> _titleText;
    Ref<Object> _progressRoot;
    Ref<ProgressBar> _progressBar;
    Ref<Plate> _progressFill;
    Ref<Label> _progressText;
    Ref<Label> _completedText;
    Ref<CurrencyItem> _reward;
    Ref<Button> _claimButton;
    Ref<CurrencyItem> _claimReward;
    float _completedCanvasGroupAlpha = 0.7f;
};

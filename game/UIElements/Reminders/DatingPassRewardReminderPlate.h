#pragma once

#include "game/Managers/DatingPass/DatingPassManager.h"
#include "game/UIElements/Reminders/ReminderPlate.h"

class CurrencyItem;
class Label;
class TextLocalizer;

/// The plate for a reached level of a dating pass. Its button claims the reward, or opens the pass if it isn't bought.
class DatingPassRewardReminderPlate : public ReminderPlate {
    COMPONENT(DatingPassRewardReminderPlate, ReminderPlate, _crushPassIcon, _lovePassIcon, _levelText, _progressText,
              _currentLevelText, _nextLevelText, _getButton, _getButtonText, _getButtonReward,
              _epicCharacterRewardSprite, _ultimateCharacterRewardSprite)

protected:
    void OnCreate() override;
    void OnEnable() override;
    void OnDisable() override;
    bool InitControls() override;
    void OnButtonClicked() override;

private:
    using PassType = DatingPassManager::PassType;

    void ShowReward(const DatingPassReward& reward);
    void OnGetClick();

    Ref<Object> _crushPassIcon;
    Ref<Object> _lovePassIcon;
    Ref<Label> _levelText;
    Ref<Label> _progressText;  ///< the points of the level that is complete
    Ref<Label> _currentLevelText;
    Ref<Label> _nextLevelText;  ///< hidden for the last level
    Ref<Button> _getButton;
    Ref<TextLocalizer> _getButtonText;
    Ref<CurrencyItem> _getButtonReward;  ///< shown once the pass is bought
    SpriteRef _epicCharacterRewardSprite;
    SpriteRef _ultimateCharacterRewardSprite;

    PassType _passType = PassType::CrushPass;
    int _rewardIndex = 0;
};

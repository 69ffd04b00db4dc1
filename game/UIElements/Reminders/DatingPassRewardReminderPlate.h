#pragma once

#include "game/Managers/DatingPass/DatingPassManager.h"
#include "game/UIElements/Reminders/ReminderPlate.h"

class CurrencyItem;
class Label;

/// A dating pass that was bought has reached a level, whose reward can be taken here.
class DatingPassRewardReminderPlate : public ReminderPlate {
    COMPONENT(DatingPassRewardReminderPlate, ReminderPlate, _crushPassIcon, _lovePassIcon, _levelText,
              _currentLevelText, _nextLevelText, _getButton, _getButtonReward, _epicCharacterRewardSprite,
              _ultimateCharacterRewardSprite)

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
    Ref<Label> _currentLevelText;
    Ref<Label> _nextLevelText;  ///< none behind the last one
    Ref<Button> _getButton;
    Ref<CurrencyItem> _getButtonReward;
    SpriteRef _epicCharacterRewardSprite;
    SpriteRef _ultimateCharacterRewardSprite;

    PassType _passType = PassType::CrushPass;
    int _rewardIndex = 0;
};

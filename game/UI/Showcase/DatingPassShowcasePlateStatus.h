#pragma once

#include "engine/Ui/Image.h"
#include "engine/Ui/Label.h"
#include "game/Managers/DatingPass/DatingPassManager.h"

class LocalizedTimer;
class MinFillValueProgressBar;

/// The progress of one pass on the plate of both: a reward that can be claimed, or the quests left until the next one.
class DatingPassShowcasePlateStatus : public Component {
    COMPONENT(DatingPassShowcasePlateStatus, Component, _passType, _timer, _rewardRoot, _progressRoot, _rewardIcon,
              _rewardAmountText, _howText, _progressBar, _levelText, _epicCharacterSprite, _ultimateCharacterSprite)

protected:
    void OnStart() override;

private:
    void UpdateState();
    void SetReward(const DatingPassReward& reward);
    void SetProgress();

    DatingPassManager::PassType _passType = DatingPassManager::PassType::CrushPass;
    Ref<LocalizedTimer> _timer;
    Ref<Object> _rewardRoot;
    Ref<Object> _progressRoot;
    Ref<Image> _rewardIcon;
    Ref<Label> _rewardAmountText;
    Ref<Label> _howText;  ///< that the reward can be taken, or needs the pass first
    Ref<MinFillValueProgressBar> _progressBar;
    Ref<Label> _levelText;
    SpriteRef _epicCharacterSprite;
    SpriteRef _ultimateCharacterSprite;
};

#pragma once

#include "engine/Ui/Label.h"
#include "engine/Ui/Particles.h"
#include "engine/Ui/ProgressBar.h"
#include "game/UIElements/CharacterProgress/CharacterProgressViewBase.h"

/// The bar of relationship progress in the head of a chat and on a profile. It fills, flashes, and gives the gems for a
/// new level.
///
///     <Include name="Closeness" path="UIElements/CharacterProgress/LevelBar" width="984"/>
class CharacterProgressChatView : public CharacterProgressViewBase {
    COMPONENT(CharacterProgressChatView, CharacterProgressViewBase, _slider, _relationshipLevelText, _levelName,
              _nextLevelText, _nextLevelName, _boosterObjects, _animationDuration, _vfxDuration, _fillEffect,
              _filledEffect, _filledWithBoostEffect)

public:
    /// Raised when the reward screen for a new level has opened.
    Event<> onShowRewardScreen;

    void Init(CharacterInfo& characterInfo) override;

protected:
    void OnStart() override;
    void OnProgressChanged(float delta) override;

private:
    void ShowLevel();
    void ShowBooster();
    void LevelUp();
    void GiveReward();
    bool TryShowRewardScreen(int gems);
    void Flash();

    Ref<ProgressBar> _slider;
    Ref<Label> _relationshipLevelText;
    Ref<Label> _levelName;
    Ref<Label> _nextLevelText;
    Ref<Label> _nextLevelName;
    std::vector<Ref<Object>> _boosterObjects;  ///< visible while a booster runs
    double _animationDuration = 0.5;
    double _vfxDuration = 0.3;  ///< of each half of the flash
    Ref<Graphic> _fillEffect;
    Ref<Particles> _filledEffect;
    Ref<Particles> _filledWithBoostEffect;

    int _currentAnimationLevel = 0;
    TweenRef _flash;
};

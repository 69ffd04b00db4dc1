/*
 * Declares a tab that is set up by its template and then driven by the pass manager's events and
 * by the scrolling of its list. The rows and the two tweens at the end are made at run time.
 */
#pragma once

#include "engine/Motion/Tween.h"
#include "engine/Ui/Button.h"
#include "engine/Ui/Plate.h"
#include "engine/Ui/ScrollView.h"
#include "game/Managers/DatingPass/DatingPassManager.h"

class DatingPassBottomReward;
class DatingPassRewardView;
class DatingPassVerticalProgressIndicator;
class Image;
class Label;
class LocalizedTimer;
class MinFillValueProgressBar;

/// The tab of one dating pass: its progress, and below that a list of its levels.
class DatingPassScreenTab : public Component {
    COMPONENT(DatingPassScreenTab, Component, _passType, _titleKey, _sprite, _ground, _title, _picture, _grounds, _way,
              _endsInTimer, _progressBar, _currentLevelText, _nextLevelText, _nextLevelRoot, _progressText,
              _activateButton, _activeRoot, _infoButton, _scrollRect, _rewardsRoot, _delayToBottomRewardPanel,
              _bottomReward)

public:
    // Glides to the row if animate is true, otherwise jumps there. An index without a row does
    // nothing.
    void ScrollTo(int rewardIndex, bool animate);

protected:
    void OnStart() override;

private:
    using PassType = DatingPassManager::PassType;

    const char* FindTemplate(int rewardIndex) const;
    void InstantiatePassRewards();
    void BeginAnew();
    void ApplyState();
    void UpdatePassProgress();
    // Handles each movement of the list, and is also called after the rows are rebuilt.
    void SetScrollHasMoved();
    void ShowBottomRewardIfNeeded();

    PassType _passType = PassType::CrushPass;
    std::string _titleKey;
    SpriteRef _sprite;
    GradientRef _ground;
    Ref<Label> _title;
    Ref<Image> _picture;
    std::vector<Ref<Plate>> _grounds;  ///< get the colours of the pass
    Ref<DatingPassVerticalProgressIndicator> _way;
    Ref<LocalizedTimer> _endsInTimer;
    Ref<MinFillValueProgressBar> _progressBar;
    Ref<Label> _currentLevelText;
    Ref<Label> _nextLevelText;
    Ref<Object> _nextLevelRoot;
    Ref<Label> _progressText;
    Ref<Button> _activateButton;
    // Shown once the pass is bought, when _activateButton is hidden.
    Ref<Object> _activeRoot;
    Ref<Button> _infoButton;
    Ref<ScrollView> _scrollRect;
    Ref<Object> _rewardsRoot;
    // Seconds without movement before the bottom panel may appear.
    double _delayToBottomRewardPanel = 0.6;
    Ref<DatingPassBottomReward> _bottomReward;

    // The row at position i shows reward i.
    std::vector<Ref<DatingPassRewardView>> _rewardViewInstances;
    // Kept so that a new scroll or a reset can end the running one.
    TweenRef _scrolling;
    // The wait for the bottom panel, replaced at each movement.
    TweenRef _untilBottomReward;
};

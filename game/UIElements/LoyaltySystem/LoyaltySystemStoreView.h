#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/ProgressBar.h"

class Label;

/// The panel of the loyalty system in the store: the level of trust, and the gems left until the next one.
class LoyaltySystemStoreView : public Component {
    COMPONENT(LoyaltySystemStoreView, Component, _infoButton, _progressSlider, _currentLevelText, _nextLevelText,
              _progressText, _completedText)

protected:
    void OnCreate() override;
    void OnEnable() override;
    void OnDisable() override;

private:
    void UpdateProgressView();
    static void ShowInfoPopup();

    Ref<Button> _infoButton;
    Ref<ProgressBar> _progressSlider;
    Ref<Label> _currentLevelText;
    Ref<Label> _nextLevelText;
    Ref<Label> _progressText;
    Ref<Object> _completedText;  ///< replaces both on the last level
};

#pragma once

#include "engine/Ui/Label.h"
#include "engine/Ui/ProgressBar.h"

/// The base of the banners above quests and achievements: two lines and a bar of how many are completed.
class GoalsBanner : public Component {
    COMPONENT(GoalsBanner, Component, _title, _text, _progressBarSlider, _arrowAnimation, _completedQuestsCount)

protected:
    void ShowWords(const std::string& title, const std::string& text);
    /// `isOver` selects paler colours, for when nothing is left to do or to claim.
    void ShowProgress(int completed, int total, bool isOver);

private:
    Ref<Label> _title;
    Ref<Label> _text;
    Ref<ProgressBar> _progressBarSlider;
    Ref<Object> _arrowAnimation;  ///< at the end of the filled part, so an empty bar has none
    Ref<Label> _completedQuestsCount;
};

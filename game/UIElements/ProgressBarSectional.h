#pragma once

#include "engine/Ui/Label.h"

/// One level of a `ProgressBarSectional`: completed, current, or still ahead.
class ProgressBarSection : public Component {
    COMPONENT(ProgressBarSection, Component, _select, _highlightSection, _normalSection)

public:
    void SetSectionActive(bool isActive);
    void SetHighlightActive(bool isActive);

private:
    Ref<Object> _select;
    Ref<Object> _highlightSection;
    Ref<Object> _normalSection;
};

/// A progress bar made of levels in groups. The last level of each group looks different.
class ProgressBarSectional : public Component {
    COMPONENT(ProgressBarSectional, Component, _section, _longSection, _container, _currentLevelText, _totalLevelsText)

public:
    /// `levels` has the size of each group. `progress` is the number of the current level; 0 is before the first one.
    void Init(const std::vector<int>& levels, int progress);
    void SelectNextSection();

    bool IsFirstRound() const { return _currentProgressIndex < 1; }
    bool IsLastRound() const { return _currentProgressIndex == static_cast<int>(_sections.size()); }

private:
    std::string _section = "UI/ProgressBarSection";
    std::string _longSection = "UI/ProgressBarLongSection";
    Ref<Object> _container;
    Ref<Label> _currentLevelText;
    Ref<Label> _totalLevelsText;
    std::vector<Ref<ProgressBarSection>> _sections;
    int _currentProgressIndex = 0;
};

#pragma once

#include "engine/Ui/Label.h"

/// One level of a sectional bar: passed, the current one, or still ahead.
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

/// A way of levels in groups. The last one of each group has a look of its own.
class ProgressBarSectional : public Component {
    COMPONENT(ProgressBarSectional, Component, _section, _longSection, _container, _currentLevelText, _totalLevelsText)

public:
    /// How many levels each group has, and the number of the current one; 0 is before the first.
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

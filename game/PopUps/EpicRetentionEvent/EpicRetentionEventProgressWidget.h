#pragma once

#include "engine/Ui/Label.h"
#include "engine/Ui/ProgressBar.h"

/// One day of the retention event: completed, in progress, missed or in the future.
class EpicRetentionEventProgressWidgetItem : public Component {
    COMPONENT(EpicRetentionEventProgressWidgetItem, Component, _future, _dayLabel, _progressBar, _failedBar,
              _completeMark, _progressField)

public:
    void SetCompletedState();
    void SetFutureState(int day);
    void SetInProgressState(int count, int target) { ShowCount(*_progressBar, count, target); }
    void SetFailedState(int count, int target) { ShowCount(*_failedBar, count, target); }

private:
    void ShowCount(ProgressBar& bar, int count, int target);

    Ref<Object> _future;
    Ref<Label> _dayLabel;
    Ref<ProgressBar> _progressBar;
    Ref<ProgressBar> _failedBar;
    Ref<Object> _completeMark;
    Ref<Label> _progressField;
};

/// The days of the retention event in rows. When there are many, they are drawn smaller and the last ones are left out.
class EpicRetentionEventProgressWidget : public Component {
    COMPONENT(EpicRetentionEventProgressWidget, Component, _rowTemplate, _itemTemplate, _normalWidth, _smallWidth,
              _normalSizeThreshold, _normalSizeRowCapacity, _smallSizeRowCapacity, _maxRowCount)

public:
    void Refresh();

private:
    std::string _rowTemplate;
    std::string _itemTemplate;
    float _normalWidth = 0;
    float _smallWidth = 0;
    int _normalSizeThreshold = 9;
    int _normalSizeRowCapacity = 3;
    int _smallSizeRowCapacity = 4;
    int _maxRowCount = 3;
};

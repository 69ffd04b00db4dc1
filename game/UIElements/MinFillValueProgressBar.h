#pragma once

#include "engine/Ui/Label.h"
#include "engine/Ui/ProgressBar.h"

/// A bar whose fill is never narrower than it is high, so that it stays a pill.
class MinFillValueProgressBar : public Component {
    COMPONENT(MinFillValueProgressBar, Component, _mode, _bar, _text, _value, _maxValue)

public:
    enum class Mode {
        StartFromZeroWithMinSize = 0,  ///< nothing is empty, and anything more at least a disc
        StartFromMinSize = 1,          ///< nothing is a disc, and grows evenly from there
    };

    void SetValues(float current, float max);
    void UpdateBar();

protected:
    void OnEnable() override { UpdateBar(); }
    void OnSizeChanged() override { UpdateBar(); }

private:
    float Filled() const;

    Mode _mode = Mode::StartFromZeroWithMinSize;
    Ref<ProgressBar> _bar;  ///< on the same object, unless the template names another one
    Ref<Label> _text;       ///< "3/100"
    float _value = 0;
    float _maxValue = 0;
};
DESCRIBE_ENUM(MinFillValueProgressBar::Mode, StartFromZeroWithMinSize, StartFromMinSize)

#pragma once

#include "engine/Ui/Label.h"
#include "engine/Ui/ProgressBar.h"

/// A progress bar whose fill is at least as wide as it is high, because its ends are round.
class MinFillValueProgressBar : public Component {
    COMPONENT(MinFillValueProgressBar, Component, _mode, _bar, _text, _value, _maxValue)

public:
    enum class Mode {
        StartFromZeroWithMinSize = 0,  ///< 0 shows no fill, any higher value at least the smallest one
        StartFromMinSize = 1,          ///< 0 shows the smallest fill, which then grows evenly
    };

    void SetValues(float current, float max);
    void UpdateBar();

protected:
    void OnEnable() override { UpdateBar(); }
    void OnSizeChanged() override { UpdateBar(); }

private:
    float Filled() const;

    Mode _mode = Mode::StartFromZeroWithMinSize;
    Ref<ProgressBar> _bar;  ///< the one of the same object, unless the template sets another one
    Ref<Label> _text;       ///< "3/100"
    float _value = 0;
    float _maxValue = 0;
};
DESCRIBE_ENUM(MinFillValueProgressBar::Mode, StartFromZeroWithMinSize, StartFromMinSize)

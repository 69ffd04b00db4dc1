#pragma once

#include "engine/Ui/Image.h"
#include "engine/Ui/ProgressBar.h"

/// The thin bar in a chat's bottom menu that shows the progress of the session. Its lips light up when it is full.
class BlowKissProgressBar : public Component {
    COMPONENT(BlowKissProgressBar, Component, _slider, _lips, _fullColor, _fillDuration)

public:
    /// From 0 to 100.
    void UpdateProgressBar(float progress);
    float Shown() const { return _slider->Value() * 100; }

protected:
    void OnCreate() override;

private:
    Ref<ProgressBar> _slider;
    Ref<Image> _lips;
    Color _fullColor = Color::White;
    float _fillDuration = 0.5f;

    Color _restColor;
};

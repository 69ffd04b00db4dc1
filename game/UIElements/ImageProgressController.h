/*
 * Joins a progress controller, which holds the value and its range, to a picture and an optional
 * text. Call Init first to set the range, then SetValue for each change.
 */
#pragma once

#include "engine/Ui/Image.h"
#include "engine/Ui/Label.h"
#include "game/UIElements/ProgressController.h"

/// Shows a progress as a filled picture and as a text.
///
///     <ImageProgressController fillableImage="#Fill" progressText="#Percent"/>
class ImageProgressController : public Component {
    COMPONENT(ImageProgressController, Component, _fillableImage, _progressText, _progressType, _format)

public:
    static constexpr const char* LogChannel = "ImageProgressController";
    enum class ProgressType { Number = 0, Percent = 1 };

    // Replaces the type and format that the template has set, the format even when the argument is
    // left out. `format` must suit a single float, since fmt throws on a bad one at run time.
    void Init(float maxValue, ProgressType progressType, float currentValue = 0, float minValue = 0,
              Event<float>::Listener onValueChanged = nullptr, std::string format = "{:.0f}");
    void SetValue(float value);

    float CurrentValue() const { return _progressController.CurrentValue(); }
    float NormalizedCurrentValue() { return _progressController.NormalizedCurrentValue(); }

protected:
    // Draws what the controller holds at that moment, even before Init.
    void OnEnable() override { UpdateUI(); }

private:
    void UpdateUI();

    Ref<Image> _fillableImage;
    Ref<Label> _progressText;
    ProgressController _progressController;
    ProgressType _progressType = ProgressType::Number;
    std::string _format = "{:.0f}";
};
DESCRIBE_ENUM(ImageProgressController::ProgressType, Number, Percent)

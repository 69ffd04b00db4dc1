/*
 * Hands values to the progress controller and draws the result. Init and SetValue both end in
 * UpdateUI, which reads the value back from the controller.
 */
#include "game/UIElements/ImageProgressController.h"

#include "game/Utils/Tirvo.h"

#include <fmt/format.h>

REGISTER_COMPONENT(ImageProgressController)

void ImageProgressController::Init(float maxValue, ProgressType progressType, float currentValue, float minValue,
                                   Event<float>::Listener onValueChanged, std::string format) {
    _progressController.Init(maxValue, currentValue, minValue, std::move(onValueChanged), this);
    // Format and type must be set before SetValue, which already draws with them.
    _format = std::move(format);
    _progressType = progressType;
    SetValue(currentValue);
}

void ImageProgressController::SetValue(float value) {
    _progressController.SetValue(value);
    UpdateUI();
}

void ImageProgressController::UpdateUI() {
    if (!_fillableImage) return Tirvo::LogError("Fillable image is null. Can't update UI.", LogChannel);
    _fillableImage->SetAmount(NormalizedCurrentValue());
    if (!_progressText) return;
    const bool isPercent = _progressType == ProgressType::Percent;
    // A normalized value of 0.25 becomes 25 and, with the default format, "25%". The format itself
    // needs no percent sign.
    const float number = isPercent ? NormalizedCurrentValue() * 100 : CurrentValue();
    _progressText->SetText(fmt::format(fmt::runtime(_format), number) + (isPercent ? "%" : ""));
}

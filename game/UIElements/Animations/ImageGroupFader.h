/*
 * Holds the groups and the values of their fade, and starts the fade on a call or, if set, on
 * enabling.
 */
#pragma once

#include "engine/Ui/CanvasGroup.h"

/// Fades several graphics together. With none set, it fades its own object.
class ImageGroupFader : public Component {
    COMPONENT(ImageGroupFader, Component, _imageGroup, _fadeOutTargetValue, _fadeInTargetValue, _fadeInDuration,
              _fadeInOnEnable, _fadeOutOnEnable)

public:
    void FadeInAll();
    // Goes to 0, even when `_fadeOutTargetValue` is different.
    void FadeOutImmediately();

protected:
    void OnCreate() override;
    void OnEnable() override;
    void OnStart() override;
    void OnDestroy() override;

private:
    void SetAll(float alpha);

    std::vector<Ref<CanvasGroup>> _imageGroup;
    // Also the alpha from which a fade-in begins.
    float _fadeOutTargetValue = 0;
    float _fadeInTargetValue = 1;
    double _fadeInDuration = 0.3;
    bool _fadeInOnEnable = false;
    // Sets the faded-out value in OnStart, without a fade and not on each enabling.
    bool _fadeOutOnEnable = true;
};

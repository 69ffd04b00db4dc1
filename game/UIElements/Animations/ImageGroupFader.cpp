/*
 * Applies the same alpha or fade to every group in the list. A fade-in first sets all groups to
 * the faded-out value, so it starts there whatever they showed before.
 */
#include "game/UIElements/Animations/ImageGroupFader.h"

#include "engine/Ui/Fade.h"

REGISTER_COMPONENT(ImageGroupFader)

void ImageGroupFader::OnCreate() {
    Super::OnCreate();
    // The loops below then need no special case for an empty list.
    if (_imageGroup.empty()) _imageGroup.emplace_back(&GetObject().GetOrAdd<CanvasGroup>());
}

void ImageGroupFader::OnEnable() {
    if (_fadeInOnEnable) FadeInAll();
}

void ImageGroupFader::OnStart() {
    if (_fadeOutOnEnable) SetAll(_fadeOutTargetValue);
}

void ImageGroupFader::OnDestroy() {
    // A group may belong to another object and outlive this one, or already be gone.
    for (const auto& group : _imageGroup)
        if (group) Tweens::KillOf(*group, true);
}

void ImageGroupFader::FadeInAll() {
    SetAll(_fadeOutTargetValue);
    for (const auto& group : _imageGroup)
        Fade(*group, _fadeInTargetValue, _fadeInDuration);
}

void ImageGroupFader::FadeOutImmediately() {
    // A running fade would otherwise overwrite the alpha set below.
    for (const auto& group : _imageGroup)
        Tweens::KillOf(*group);
    SetAll(0);
}

void ImageGroupFader::SetAll(float alpha) {
    for (const auto& group : _imageGroup)
        group->SetAlpha(alpha);
}

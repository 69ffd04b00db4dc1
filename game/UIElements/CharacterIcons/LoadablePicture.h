#pragma once

#include "engine/Motion/Tween.h"
#include "engine/Ui/Image.h"
#include "game/UIElements/Spinner.h"

/// A picture that is loaded in the background. A spinner is shown meanwhile, and the picture can fade in.
class LoadablePicture : public Component {
    COMPONENT(LoadablePicture, Component, _icon, _changeAlphaAfterLoad, _alphaAfterLoading, _duration, _spinnerPrefab)

public:
    static constexpr const char* DefaultSpinnerPrefabPath = "Prefabs/UIElements/Spinner";

    Image& Icon() const { return *_icon; }
    /// True until the spinner was needed for the first time.
    bool NeedToShowSpinnerPrefab() const { return !_spinner; }

protected:
    void OnCreate() override;

    void ShowPicture(SpriteRef picture);
    /// Null hides the image.
    void ShowPlaceholder(SpriteRef placeholder);
    void SetSpinning(bool isSpinning);

private:
    Ref<Image> _icon;
    bool _changeAlphaAfterLoad = false;
    float _alphaAfterLoading = 1;
    double _duration = 0.3;
    std::string _spinnerPrefab = DefaultSpinnerPrefabPath;  ///< empty when there is no room for one

    Ref<Spinner> _spinner;
};

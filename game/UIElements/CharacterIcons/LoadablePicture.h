#pragma once

#include "engine/Motion/Tween.h"
#include "engine/Ui/Image.h"
#include "game/UIElements/Spinner.h"

/// A place for a picture that may still have to come: a spinner turns meanwhile, and the picture may fade in.
class LoadablePicture : public Component {
    COMPONENT(LoadablePicture, Component, _icon, _changeAlphaAfterLoad, _alphaAfterLoading, _duration, _spinnerPrefab)

public:
    static constexpr const char* DefaultSpinnerPrefabPath = "Prefabs/UIElements/Spinner";

    Image& Icon() const { return *_icon; }
    /// True until there has been anything to wait for.
    bool NeedToShowSpinnerPrefab() const { return !_spinner; }

protected:
    void OnCreate() override;

    void ShowPicture(SpriteRef picture);
    /// Null shows nothing.
    void ShowPlaceholder(SpriteRef placeholder);
    void SetSpinning(bool isSpinning);

private:
    Ref<Image> _icon;
    bool _changeAlphaAfterLoad = false;
    float _alphaAfterLoading = 1;
    double _duration = 0.3;
    std::string _spinnerPrefab = DefaultSpinnerPrefabPath;  ///< "" for a place that is too small for one

    Ref<Spinner> _spinner;
};

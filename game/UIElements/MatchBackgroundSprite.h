#pragma once

#include "engine/Ui/Image.h"

/// Makes an image show the part of the background that it covers, so that content scrolling behind it seems to go
/// behind the background.
///
///     <Image name="Cover" MatchBackgroundSprite.background="#Background"/>
class MatchBackgroundSprite : public Component, public MeshHook {
    COMPONENT(MatchBackgroundSprite, Component, _background, _addAlphaGradient, _alphaGradientDirection)

public:
    Image* Background() const { return _background.Get(); }
    void SetBackground(Image* background) { _background = background; }

    void ChangeMesh(Mesh& mesh, const Image& image) override;

private:
    void AddAlphaGradient(Mesh& mesh) const;

    Ref<Image> _background;
    bool _addAlphaGradient = true;
    Vec2 _alphaGradientDirection{0, -1};  ///< the direction in which the image becomes transparent
};

/// The same, for the common background of all screens.
class MatchGameBackground : public Component {
    COMPONENT(MatchGameBackground, Component, _matchBackgroundSprite, _image)

protected:
    void OnEnable() override;

private:
    Ref<MatchBackgroundSprite> _matchBackgroundSprite;
    Ref<Image> _image;
};

#pragma once

#include "engine/Ui/Image.h"
#include "game/Assets/Blur/BlurConfig.h"

/// Shows a picture, or its blurred copy while it is locked.
///
///     <Image fit="Cover" BlurImage.sourceSprite="People/maren" BlurImage.isBlurred="true"/>
class BlurImage : public Component {
    COMPONENT(BlurImage, Component, _image, _isBlurByConfig, _blurConfigId, _sizeDivisor, _samples, _sourceSprite,
              _isBlurred)

public:
    const SpriteRef& SourceSprite() const { return _sourceSprite; }
    void SetSourceSprite(SpriteRef sprite);
    bool IsBlurred() const { return _isBlurred; }
    void SetBlurred(bool isBlurred);

protected:
    void OnStart() override { Show(); }

private:
    void Show();

    Ref<Image> _image;  ///< the one of the same object, unless the template sets another one
    bool _isBlurByConfig = true;
    std::string _blurConfigId = BlurConfigIds::Default;
    int _sizeDivisor = 16;
    int _samples = 16;
    SpriteRef _sourceSprite;
    bool _isBlurred = false;
};

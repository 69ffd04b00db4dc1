#pragma once

#include "engine/Ui/Image.h"

/// A photo that fills a bubble with different corners. A tall photo is cropped mostly at the bottom, away from the
/// face.
class BubbleImage : public Image {
    COMPONENT(BubbleImage, Image, _corners)

public:
    void Draw(Renderer& renderer) override;

private:
    Vec4 _corners;  ///< bottom left, top left, top right, bottom right
};

#pragma once

#include "engine/Ui/Image.h"

/// A photo that fills a bubble, whose corners aren't all alike. A tall one is cut mostly below, away from the face.
class BubbleImage : public Image {
    COMPONENT(BubbleImage, Image, _corners)

public:
    void Draw(Renderer& renderer) override;

private:
    Vec4 _corners;  ///< bottom left, top left, top right, bottom right
};

#pragma once

#include "engine/Ui/Graphic.h"
#include "engine/Ui/Layout.h"

/// Three dots that rise one after another while a character types.
class TypingDots : public Graphic, public LayoutWish {
    COMPONENT(TypingDots, Graphic, _lifted)

public:
    void Draw(Renderer& renderer) override;
    Wish GetWish(float width) const override;

private:
    Color _lifted = Color::White;  ///< the colour at the highest point
};

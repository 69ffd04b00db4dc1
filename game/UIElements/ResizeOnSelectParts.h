#pragma once

#include "engine/Ui/Label.h"
#include "game/UIElements/ResizeOnSelectBase.h"

/// A part of a card that changes with the card's morph phase.
class ResizeOnSelectPart : public Component {
    COMPONENT(ResizeOnSelectPart, Component, _resizableParent)

protected:
    void OnStart() override;
    /// `phase` is limited to the range from 0 to 1; the card itself may swing beyond.
    virtual void Resize(float phase) = 0;

private:
    void Follow(float phase) { Resize(Clamp01(phase)); }

    Ref<ResizeOnSelectBase> _resizableParent;  ///< the card around it, unless the template sets another one
};

/// Enlarges a layout element in the selected card.
class ResizeOnSelectLayoutElement : public ResizeOnSelectPart {
    COMPONENT(ResizeOnSelectLayoutElement, ResizeOnSelectPart, _deselectedSize, _selectedSize, _resizeMin,
              _resizePrefered)

protected:
    void Resize(float phase) override;

private:
    Vec2 _deselectedSize;
    Vec2 _selectedSize;
    bool _resizeMin = true;
    bool _resizePrefered = true;
};

/// Enlarges the letters of a label in the selected card.
class ResizeOnSelectText : public ResizeOnSelectPart {
    COMPONENT(ResizeOnSelectText, ResizeOnSelectPart, _deselectedSize, _selectedSize)

protected:
    void Resize(float phase) override;

private:
    float _deselectedSize = 0;
    float _selectedSize = 0;
};

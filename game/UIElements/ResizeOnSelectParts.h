#pragma once

#include "engine/Ui/Label.h"
#include "game/UIElements/ResizeOnSelectBase.h"

/// Something in a card that follows its morph phase.
class ResizeOnSelectPart : public Component {
    COMPONENT(ResizeOnSelectPart, Component, _resizableParent)

protected:
    void OnStart() override;
    /// From 0 to 1, also when the card itself swings beyond.
    virtual void Resize(float phase) = 0;

private:
    void Follow(float phase) { Resize(Clamp01(phase)); }

    Ref<ResizeOnSelectBase> _resizableParent;  ///< the card around it, unless the template names one
};

/// Takes more room in the chosen card.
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

/// The label beside it has larger letters in the chosen card.
class ResizeOnSelectText : public ResizeOnSelectPart {
    COMPONENT(ResizeOnSelectText, ResizeOnSelectPart, _deselectedSize, _selectedSize)

protected:
    void Resize(float phase) override;

private:
    float _deselectedSize = 0;
    float _selectedSize = 0;
};

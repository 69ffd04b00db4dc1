#pragma once

#include "engine/Ui/LayoutElement.h"
#include "engine/Ui/Pointer.h"

/// A card that grows when it is selected. Its morph phase, from 0 to 1, also drives other parts of the card.
class ResizeOnSelectBase : public Component, public ClickListener {
    COMPONENT(ResizeOnSelectBase, Component, _selectedSize, _selectedObjects, _nonSelectedSize, _nonSelectedObjects,
              _morphingTime)

public:
    Event<ResizeOnSelectBase&> OnClick;
    Event<float> OnMorphChanged;

    bool IsSelected() const { return _isSelected; }
    void SetSelected(bool isSelected, bool animated);
    float MorphPhase() const { return _morphPhase; }
    Vec2 SelectedSize() const { return _selectedSize; }
    Vec2 NonSelectedSize() const { return _nonSelectedSize; }

    void OnPointerClick(PointerEvent& event) override;

protected:
    void OnCreate() override;
    virtual void UpdateSize(float phase);

private:
    void ShowObjects();

    Vec2 _selectedSize{350, 502};
    std::vector<Ref<Object>> _selectedObjects;  ///< active only while the card is selected
    Vec2 _nonSelectedSize{309, 482};
    std::vector<Ref<Object>> _nonSelectedObjects;
    double _morphingTime = 0.2;

    bool _isSelected = false;
    float _morphPhase = 0;
};

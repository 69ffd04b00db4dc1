#pragma once

#include "engine/Ui/LayoutElement.h"
#include "engine/Ui/Pointer.h"

/// A card that grows while it is the chosen one. How far it has grown is its morph phase, 0 to 1, which also moves
/// whatever listens to it.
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
    std::vector<Ref<Object>> _selectedObjects;  ///< seen only while it is chosen
    Vec2 _nonSelectedSize{309, 482};
    std::vector<Ref<Object>> _nonSelectedObjects;
    double _morphingTime = 0.2;

    bool _isSelected = false;
    float _morphPhase = 0;
};

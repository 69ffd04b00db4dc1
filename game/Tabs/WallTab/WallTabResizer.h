#pragma once

#include "engine/Scene/Object.h"

/// Decides by its own width whether two or three cards stand in a row.
class WallTabResizer : public Component {
    COMPONENT(WallTabResizer, Component, _cardWidth, _spacing)

public:
    Event<> OnChange;

    std::size_t CharacterRowSize() const { return _characterRowSize; }
    /// The width of a full row.
    float ScrollWidth() const { return (_cardWidth + _spacing) * static_cast<float>(_characterRowSize) - _spacing; }

protected:
    void OnCreate() override { OnSizeChanged(); }
    void OnSizeChanged() override;

private:
    float _cardWidth = 0;
    float _spacing = 0;

    std::size_t _characterRowSize = 2;
};

#pragma once

#include "engine/Ui/LayoutElement.h"

/// Gives a layout element the height of another object.
///
///     <Object name="Spacer" LayoutElement.least="0 0"/>
///     <Plate name="Plate" LayoutElementHeightUpdater.slaveRectLayoutElement="#Spacer"
///     LayoutElementHeightUpdater.masterRect="#Plate"/>
class LayoutElementHeightUpdater : public Component {
    COMPONENT(LayoutElementHeightUpdater, Component, _slaveRectLayoutElement, _masterRect, _verticalPadding)

protected:
    void OnSizeChanged() override;

private:
    Ref<LayoutElement> _slaveRectLayoutElement;
    Ref<Object> _masterRect;
    float _verticalPadding = 0;
};

#pragma once

#include "engine/Ui/Plate.h"

/// Darkens the screen behind a popup and catches its touches. It lies below the popup and always covers the popup's
/// whole layer.
class PopupShade : public Plate {
    COMPONENT(PopupShade, Plate)

protected:
    void OnLateUpdate() override;

private:
    void CoverLayer();
    float Darkness() const;
};

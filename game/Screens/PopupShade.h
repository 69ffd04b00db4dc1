#pragma once

#include "engine/Ui/Plate.h"

/// Darkens what is behind a popup and catches its touches. It stands below the popup and covers the popup's whole
/// layer, whatever the popup does meanwhile.
class PopupShade : public Plate {
    COMPONENT(PopupShade, Plate)

protected:
    void OnLateUpdate() override;

private:
    void CoverLayer();
    float Darkness() const;
};

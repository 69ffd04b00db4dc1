#pragma once

#include "game/UIElements/ProfilePhoto.h"

/// A square in the strip below the gallery. The one of the photo that is looked at is larger, and has a ring.
class SelectablePreview : public ProfilePhoto {
    COMPONENT(SelectablePreview, ProfilePhoto, _resized, _ring, _defaultSize, _selectedSize)

public:
    void SetSelected(bool isSelected, bool isInstant = true);
    bool IsSelected() const { return _ring->IsActive(); }

private:
    Ref<Object> _resized;
    Ref<Object> _ring;
    Vec2 _defaultSize{120, 120};
    Vec2 _selectedSize{168, 168};
};

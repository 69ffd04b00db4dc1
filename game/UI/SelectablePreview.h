#pragma once

#include "game/UIElements/People/ProfilePhoto.h"

/// A small photo in the strip below the gallery. The selected one is larger, brighter and has a ring, and the others
/// move aside for it.
class SelectablePreview : public ProfilePhoto {
    COMPONENT(SelectablePreview, ProfilePhoto, _resized, _ring, _defaultSize, _selectedSize, _defaultAlpha)

public:
    /// The distance to the selected photo, to the right; 0 selects this one.
    void SetDistance(int fromSelected, bool isInstant = true);
    bool IsSelected() const { return _ring->IsActive(); }

private:
    Ref<Object> _resized;
    Ref<Object> _ring;
    Vec2 _defaultSize{120, 120};
    Vec2 _selectedSize{168, 168};
    float _defaultAlpha = 0.6f;
};

#pragma once

#include "game/UI/Gallery/HorizontalGalleryViewer.h"

/// Stands beside the viewer and gives vertical drags on a photo of normal size to the gallery behind it, which closes
/// with them.
class GalleryEventProxy : public Component, public DragListener {
    COMPONENT(GalleryEventProxy, Component, _gallery)

public:
    void OnBeginDrag(PointerEvent& event) override;
    void OnDrag(PointerEvent&) override {}
    void OnEndDrag(PointerEvent&) override {}

private:
    Ref<Object> _gallery;
};

#pragma once

#include "game/UI/Gallery/HorizontalGalleryViewer.h"

/// Passes vertical drags on a photo that isn't zoomed to the gallery behind the viewer, where they close the screen.
class GalleryEventProxy : public Component, public DragListener {
    COMPONENT(GalleryEventProxy, Component, _gallery)

public:
    void OnBeginDrag(PointerEvent& event) override;
    void OnDrag(PointerEvent&) override {}
    void OnEndDrag(PointerEvent&) override {}

private:
    Ref<Object> _gallery;
};

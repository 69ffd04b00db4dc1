/*
 * Decides once, at the start of a drag, who gets it: the gallery takes over a mostly vertical
 * one-finger drag at zoom 1.
 */
#include "game/UI/Gallery/GalleryEventProxy.h"

#include "game/Extensions/VectorExtensions.h"

#include <cmath>

REGISTER_COMPONENT(GalleryEventProxy)

void GalleryEventProxy::OnBeginDrag(PointerEvent& event) {
    const HorizontalGalleryViewer* viewer = Get<HorizontalGalleryViewer>();
    // Measured from the point where the finger went down.
    const Vec2 way = event.Position - event.Pressed;
    const bool isOneFinger = Pointers::Main().Pressed().size() < 2;
    const bool isGallerys =
        isOneFinger && (!viewer || Approximately(viewer->Zoom(), 1)) && std::abs(way.Y) > std::abs(way.X);
    if (isGallerys && _gallery) event.HandOver(*_gallery);
}

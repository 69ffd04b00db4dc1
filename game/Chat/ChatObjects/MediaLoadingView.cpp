/*
 * Switches the ready parts, the loading sign and the error sign so that only those of the given
 * state show.
 */
#include "game/Chat/ChatObjects/MediaLoadingView.h"

REGISTER_COMPONENT(MediaLoadingView)

void MediaLoadingView::Show(LoadingState state) {
    for (const Ref<Object>& part : _whenReady)
        part->SetActive(state == LoadingState::Ready);
    _whileLoading->SetActive(state == LoadingState::Loading);
    _afterError->SetActive(state == LoadingState::Error);
}

#pragma once

#include "engine/Ui/Button.h"
#include "game/AssetBundles/LoadingState.h"

/// Shows a photo or a voice message once it has come. Until then: that it is on its way, or a way to ask again.
class MediaLoadingView : public Component {
    COMPONENT(MediaLoadingView, Component, _whenReady, _whileLoading, _afterError, _reloadButton)

public:
    Event<>& OnReload() const { return _reloadButton->OnClick; }
    void Show(LoadingState state);

private:
    std::vector<Ref<Object>> _whenReady;
    Ref<Object> _whileLoading;
    Ref<Object> _afterError;
    Ref<Button> _reloadButton;
};

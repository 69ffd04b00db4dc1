#pragma once

#include "engine/Ui/Button.h"
#include "game/AssetBundles/LoadingState.h"

/// Shows a photo or a voice message once it is loaded. Until then it shows the loading state or a retry button.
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

#pragma once

#include "game/UIElements/CharacterIcons/LoadablePicture.h"

class CharacterInfo;
class ContentLoader;

/// Shows the wide chat preview picture of a character, which has its own bundle.
class LoadablePreview : public LoadablePicture {
    COMPONENT(LoadablePreview, LoadablePicture, _isSetNativeSize)

public:
    LoadablePreview();
    ~LoadablePreview() override;

    Event<> OnLoadStart;
    /// Raised when the picture is shown.
    Event<> OnLoadFinish;

    /// Cancels a load that is still running.
    void SetupIcon(const CharacterInfo& info);
    void OnRelease();

protected:
    void OnDestroy() override { OnRelease(); }

private:
    Task<> Load(std::string bundleId);

    bool _isSetNativeSize = true;

    Own<ContentLoader> _contentLoader;
    CancellationSource _cancellationTokenSource;
};

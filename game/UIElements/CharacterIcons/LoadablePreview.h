#pragma once

#include "game/UIElements/CharacterIcons/LoadablePicture.h"

class CharacterInfo;
class ContentLoader;

/// The wide picture at the head of somebody's profile, which comes in a bundle of its own.
class LoadablePreview : public LoadablePicture {
    COMPONENT(LoadablePreview, LoadablePicture, _isSetNativeSize)

public:
    LoadablePreview();
    ~LoadablePreview() override;

    Event<> OnLoadStart;
    /// The picture is in its place.
    Event<> OnLoadFinish;

    /// A load that still runs is called off.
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

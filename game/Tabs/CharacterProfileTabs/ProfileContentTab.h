#pragma once

#include "engine/Core/Task.h"
#include "engine/Ui/Button.h"
#include "game/AssetBundles/LoadingState.h"
#include "game/Managers/Chat/ChatData.h"
#include "game/Purchases/PurchaseSourceInfo.h"

class CharacterInfo;
class CharacterNewContentBadgeView;

/// One tab of a character's profile: photos, voice messages or dates. It loads when it is first shown, and has states
/// for loading, for an error, and for an empty list.
class ProfileContentTab : public Component {
    COMPONENT(ProfileContentTab, Component, _container, _spinner, _errorLoadingTab, _retryButton, _noContentView,
              _benefitBanner)

public:
    void Init(CharacterInfo& info, CharacterNewContentBadgeView& badge);
    LoadingState State() const { return _state; }
    virtual bool IsContentAvailable() const { return _container->ChildCount() > 0; }

    static PurchaseSourceInfo GetSourceInfo(const CharacterInfo& info);

protected:
    void OnCreate() override;
    void OnEnable() override { RefreshScreen(); }
    void OnDestroy() override { _cancellationTokenSource.Cancel(); }

    /// The kind of content whose changes the tab's badge shows.
    virtual ChatDataType ContentType() const = 0;
    /// Returns false when the content can't be loaded.
    virtual Task<bool> LoadContent(CancellationToken token) = 0;
    virtual void ShowContent() = 0;
    /// False when the content is loaded only once.
    virtual bool IsLoadedEachTime() const { return false; }

    Ref<Object> _container;
    Ref<CharacterInfo> _info;

private:
    void RefreshScreen();
    Task<> Load();
    void SetState(LoadingState state);

    Ref<Object> _spinner;
    Ref<Object> _errorLoadingTab;
    Ref<Button> _retryButton;
    Ref<Object> _noContentView;
    Ref<Object> _benefitBanner;  ///< some tabs have none

    CancellationSource _cancellationTokenSource;
    LoadingState _state = LoadingState::None;
};

#pragma once

#include "engine/Core/Task.h"
#include "engine/Ui/Button.h"
#include "game/AssetBundles/LoadingState.h"
#include "game/Managers/Chat/ChatData.h"
#include "game/Purchases/PurchaseSourceInfo.h"

class CharacterInfo;
class CharacterNewContentBadgeView;

/// One page of a profile: photos, voices or dates. It loads when it is first looked at, and has a look for waiting,
/// for failure, and for having nothing to show.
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

    /// What its badge watches.
    virtual ChatDataType ContentType() const = 0;
    /// False when it can't be had.
    virtual Task<bool> LoadContent(CancellationToken token) = 0;
    virtual void ShowContent() = 0;
    /// It is looked at again, after it has shown its content.
    virtual void OnShownAgain() {}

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
    Ref<Object> _benefitBanner;  ///< not every page has one

    CancellationSource _cancellationTokenSource;
    LoadingState _state = LoadingState::None;
};

#pragma once

#include "game/AssetBundles/LoadingState.h"
#include "game/DataClasses/CharacterInfo/ISwipeableObject.h"
#include "game/UIElements/CharacterIcons/DefaultIconProviders/DefaultIconProvider.h"
#include "game/UIElements/CharacterIcons/LoadablePicture.h"

/// Somebody's face, wherever one appears. It never makes its screen wait, and keeps her pictures and texts in memory
/// for as long as it shows her.
///
///     <Include name="Face" path="UIElements/CharacterIcons/RoundIcon" size="136"/>
///     <Include name="Face" path="UIElements/CharacterIcons/Portrait" size="540 850"/>
///     _face->SetupIcon(character);
class LoadableIcon : public LoadablePicture {
    COMPONENT(LoadableIcon, LoadablePicture, _iconType, _isCustomPivotNeed, _defaultIconProvider)

public:
    enum class IconType { None = 0, Icon = 1, Avatar = 2 };

    Event<ISwipeableObject&> OnInfoSet;

    /// For the one who is shown already, it only tries again to load what is missing.
    void SetupIcon(ISwipeableObject& info);
    /// Shows nobody any more.
    void Release();
    const ISwipeableObject* Shown() const { return _info.Get(); }
    LoadingState State() const { return _state; }

protected:
    void OnDestroy() override { Release(); }

private:
    /// Whenever the studio has been heard from.
    void Retry();
    void Refresh();
    SpriteRef FindPicture() const;
    void SetState(LoadingState state);

    IconType _iconType = IconType::Icon;
    bool _isCustomPivotNeed = false;                ///< the picture hangs by her face
    Ref<DefaultIconProvider> _defaultIconProvider;  ///< the one beside it, unless the template names another one

    Ref<ISwipeableObject> _info;
    LoadingState _state = LoadingState::None;
};
DESCRIBE_ENUM(LoadableIcon::IconType, None, Icon, Avatar)

#pragma once

#include "game/AssetBundles/LoadingState.h"
#include "game/DataClasses/CharacterInfo/ISwipeableObject.h"
#include "game/UIElements/CharacterIcons/DefaultIconProviders/DefaultIconProvider.h"
#include "game/UIElements/CharacterIcons/LoadablePicture.h"

/// Shows the face of a character. It loads in the background, and keeps the character's texts and pictures in memory
/// while it shows them.
///
///     <Include name="Face" path="UIElements/CharacterIcons/RoundIcon" size="136"/>
///     <Include name="Face" path="UIElements/CharacterIcons/Portrait" size="540 850"/>
///     _face->SetupIcon(character);
class LoadableIcon : public LoadablePicture {
    COMPONENT(LoadableIcon, LoadablePicture, _iconType, _isCustomPivotNeed, _defaultIconProvider)

public:
    enum class IconType { None = 0, Icon = 1, Avatar = 2 };

    Event<ISwipeableObject&> OnInfoSet;

    /// For the character that is already shown, this only loads what is missing.
    void SetupIcon(ISwipeableObject& info);
    /// Shows no character any more and releases its pictures.
    void Release();
    const ISwipeableObject* Shown() const { return _info.Get(); }
    LoadingState State() const { return _state; }

protected:
    void OnEnable() override;
    void OnDisable() override;
    void OnDestroy() override { Release(); }

private:
    void Refresh();
    SpriteRef FindPicture() const;
    void SetState(LoadingState state);

    IconType _iconType = IconType::Icon;
    bool _isCustomPivotNeed = false;                ///< the picture is aligned by the character's face
    Ref<DefaultIconProvider> _defaultIconProvider;  ///< of the same object, unless the template sets another one

    Ref<ISwipeableObject> _info;
    LoadingState _state = LoadingState::None;
};
DESCRIBE_ENUM(LoadableIcon::IconType, None, Icon, Avatar)

/*
 * Keeps an icon in step with the loading of one character's pictures. `SetupIcon` attaches the
 * icon to the character and asks it to load; when the character reports updated icons, `Refresh`
 * shows the picture, or a placeholder with a spinner. The icon passes itself to `Load` and
 * `Unload`, so a character has to be given up through `Release` before another one takes its
 * place.
 */
#include "game/UIElements/CharacterIcons/LoadableIcon.h"

#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"
#include "game/Managers/InternetConnection/InternetConnectionCheckManager.h"

REGISTER_COMPONENT(LoadableIcon)

/// What is missing is loaded again whenever the page opens, and whenever the studio answers a ping. The status of the
/// connection isn't enough, because a short outage doesn't change it.
void LoadableIcon::OnEnable() {
    const auto loadMissing = [this] {
        if (_info && !_info->IsLoaded()) _info->Load(*this).Forget();
    };
    loadMissing();
    if (const auto connection = Game::Connection()) connection->OnReceivedPingResponse.Add(this, loadMissing);
}

void LoadableIcon::OnDisable() {
    if (const auto connection = Game::Connection()) connection->OnReceivedPingResponse.RemoveAllOf(this);
}

void LoadableIcon::SetupIcon(ISwipeableObject& info) {
    // Releasing the character that is already shown would replace its picture with an empty image
    // for no reason.
    if (!(_info == &info)) {
        Release();
        _info = &info;
        OnInfoSet(info);
        info.OnIconsUpdated.Add(this, &LoadableIcon::Refresh);
        // Shows at once what is already in memory, without waiting for the load below.
        Refresh();
    }
    info.Load(*this).Forget();
}

void LoadableIcon::Release() {
    if (_info) {
        _info->OnIconsUpdated.Remove(this, &LoadableIcon::Refresh);
        _info->Unload(*this);
    }
    _info = nullptr;
    // The state is reset in the same step, so a second `Release` doesn't stop the spinner again.
    if (std::exchange(_state, LoadingState::None) == LoadingState::Loading) SetSpinning(false);
    ShowPlaceholder(nullptr);
}

SpriteRef LoadableIcon::FindPicture() const {
    if (_iconType == IconType::None) return nullptr;
    return _iconType == IconType::Icon ? _info->TryGetIcon() : _info->TryGetAvatar();
}

void LoadableIcon::Refresh() {
    const SpriteRef picture = FindPicture();
    // The type `None` doesn't wait for a picture. It goes on to `Ready` with a null sprite, which
    // hides the image.
    if (!picture && _iconType != IconType::None) {
        SetState(LoadingState::Loading);
        if (!_defaultIconProvider) _defaultIconProvider = Get<DefaultIconProvider>();
        return ShowPlaceholder(_defaultIconProvider ? _defaultIconProvider->GetIcon(*_info) : nullptr);
    }
    SetState(LoadingState::Ready);
    ShowPicture(picture);
    const auto* character = dynamic_cast<const CharacterInfo*>(_info.Get());
    if (!_isCustomPivotNeed || !character) return;
    Icon().Place().SetPivot(character->AvatarPivot());
    Icon().Place().SetPosition({});
}

void LoadableIcon::SetState(LoadingState state) {
    // `Refresh` can run several times during one load, and only a change of state may touch the
    // spinner.
    if (std::exchange(_state, state) != state) SetSpinning(state == LoadingState::Loading);
}

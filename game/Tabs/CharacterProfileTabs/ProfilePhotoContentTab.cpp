/*
 * Shows a character's portrait and photos in a grid of squares sized to the tab's width. After the
 * load, ShowContent subscribes to changes of the chat data and of the icons, and each of them
 * redraws the grid through ShowPhotos. Squares are reused by position, so a redraw creates only
 * those that are lacking.
 */
#include "game/Tabs/CharacterProfileTabs/ProfilePhotoContentTab.h"

#include "engine/Scene/Template.h"
#include "engine/Ui/Grid.h"
#include "game/Game.h"
#include "game/Helpers/AssetAsyncLoad/PhotoAsyncLoader.h"
#include "game/Managers/Chat/ChatContentViewsController.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Screens/People/CharacterGalleryScreen.h"
#include "game/UIElements/People/ProfilePhoto.h"

REGISTER_COMPONENT(ProfilePhotoContentTab)

float ProfilePhotoContentTab::PhotoSize(float width, float spacing) const {
    // Three photos have two gaps: a width of 1220 with a spacing of 10 gives (1220 - 20) / 3 =
    // 400. The limits win over the fit: a width of 620 gives 200, which is raised to 344 by
    // default.
    return std::clamp((width - (RowItemCount - 1) * spacing) / RowItemCount, _photoMinSize, _photoMaxSize);
}

void ProfilePhotoContentTab::OnSizeChanged() {
    Grid& grid = *_container->Get<Grid>();
    const float size = PhotoSize(Place().Size().X, grid.Spacing().X);
    grid.SetCell({size, size});
}

Task<bool> ProfilePhotoContentTab::LoadContent(CancellationToken) {
    return _info->ProcessPhotoData();
}

void ProfilePhotoContentTab::ShowContent() {
    ChatsManager& chats = *Game::ChatsManager();
    chats.FillKnownMedia(*_info);
    chats.ContentViewsController().SetAllPhotoMessageViewed(*_info);
    _photoManager.Init(*_info);
    _photoAsyncLoader = Game::PhotoAsyncLoaderCache()->Get(*_info);
    // The handlers use the photo manager and the loader, so they are added after both are set.
    // They are added once, as this tab isn't loaded again after a success.
    chats.OnDataStateUpdated.Add(this, &ProfilePhotoContentTab::OnChatDataChanged);
    _info->OnIconsUpdated.Add(this, &ProfilePhotoContentTab::ShowPhotos);
    ShowPhotos();
}

void ProfilePhotoContentTab::OnChatDataChanged(ChatDataType dataType) {
    if (dataType != ChatDataType::Photo) return;
    _photoManager.Refresh();
    ShowPhotos();
}

void ProfilePhotoContentTab::ShowPhotos() {
    std::size_t place = 0;
    // The portrait takes place 0 and the photos follow. With two photos, places 0 to 2 are in use
    // and squares from 3 on are hidden.
    ShowPhoto(place++, CharacterInfo::AvatarId);
    for (const ChatPhotoData& photo : _photoManager.GetPhotoData())
        ShowPhoto(place++, photo.name);
    for (; place < _container->ChildCount(); ++place)
        _container->Child(place).SetActive(false);
}

void ProfilePhotoContentTab::ShowPhoto(std::size_t place, const std::string& photoId) {
    // Places are filled in order without gaps, so at most one square is lacking here, and the new
    // one becomes the child at `place`.
    if (place == _container->ChildCount()) Template::Create("UIElements/ProfileScreen/ProfilePhoto", _container.Get());
    Object& square = _container->Child(place);
    square.SetActive(true);
    square.Get<ProfilePhoto>()->Init(photoId, _photoManager, *_photoAsyncLoader, [this](const std::string& id) {
        CharacterGalleryScreen::Show(*_info, id, GetSourceInfo(*_info));
    });
}

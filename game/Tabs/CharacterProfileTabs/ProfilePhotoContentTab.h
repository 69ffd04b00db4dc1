#pragma once

#include "game/Chat/PhotoManager.h"
#include "game/Tabs/CharacterProfileTabs/ProfileContentTab.h"

class PhotoAsyncLoader;

/// The portrait and the photos of a character, three in a row. A tap opens the gallery.
class ProfilePhotoContentTab : public ProfileContentTab {
    COMPONENT(ProfilePhotoContentTab, ProfileContentTab, _photoMinSize, _photoMaxSize)

public:
    static constexpr int RowItemCount = 3;

    /// The size of one photo in a row of the given width.
    float PhotoSize(float width, float spacing) const;

protected:
    void OnSizeChanged() override;
    ChatDataType ContentType() const override { return ChatDataType::Photo; }
    Task<bool> LoadContent(CancellationToken token) override;
    void ShowContent() override;

private:
    void OnChatDataChanged(ChatDataType dataType);
    void ShowPhotos();
    void ShowPhoto(std::size_t place, const std::string& photoId);

    float _photoMinSize = 344;
    float _photoMaxSize = 650;

    PhotoManager _photoManager;
    std::shared_ptr<PhotoAsyncLoader> _photoAsyncLoader;
};

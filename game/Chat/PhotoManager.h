#pragma once

#include "engine/Core/Ref.h"
#include "game/DataClasses/Chat/PhotoPricesConfig.h"
#include "game/Managers/Chat/ChatData.h"

class CharacterInfo;

/// The photos in one character's chat, with their prices and which of them are hot. Every screen creates its own.
class PhotoManager {
public:
    struct PhotoParams {
        PhotoPrice price;
        bool isHot = false;
    };

    /// Starts loading the list of the character's photos.
    static void ProcessPhotoData(CharacterInfo& characterInfo);

    /// Only the first call counts.
    void Init(CharacterInfo& characterInfo);
    /// Reads the photos from the chat's record again.
    void Refresh();

    /// In the order of the chat.
    const std::vector<ChatPhotoData>& GetPhotoData() const { return _chatPhotoData; }
    /// An empty record, and -1, for an unknown photo.
    ChatPhotoData GetPhotoData(std::string_view photoId) const;
    int GetPhotoIndex(std::string_view photoId) const;

    bool IsHot(std::string_view photoId) const;
    PhotoPrice GetPhotoPrice(std::string_view photoId) const;
    PhotoParams GetPhotoParams(std::string_view photoId) const { return {GetPhotoPrice(photoId), IsHot(photoId)}; }

private:
    Ref<CharacterInfo> _characterInfo;
    std::vector<ChatPhotoData> _chatPhotoData;
};

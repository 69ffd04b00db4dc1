#pragma once

#include "engine/Core/Ref.h"
#include "game/DataClasses/Chat/PhotoPricesConfig.h"
#include "game/Managers/Chat/ChatData.h"

class CharacterInfo;

/// The photos of one person's chat as a screen sees them: which are hot, and what each costs. Every screen has its own.
class PhotoManager {
public:
    struct PhotoParams {
        PhotoPrice price;
        bool isHot = false;
    };

    /// Begins to find out which photos there are of her.
    static void ProcessPhotoData(CharacterInfo& characterInfo);

    /// Only the first call counts.
    void Init(CharacterInfo& characterInfo);
    /// Takes the photos anew from her chat, which holds the truth.
    void Refresh();

    /// In the order of the chat.
    const std::vector<ChatPhotoData>& GetPhotoData() const { return _chatPhotoData; }
    /// An empty one, and -1, for a photo that isn't among them.
    ChatPhotoData GetPhotoData(std::string_view photoId) const;
    int GetPhotoIndex(std::string_view photoId) const;

    bool IsHot(std::string_view photoId) const;
    PhotoPrice GetPhotoPrice(std::string_view photoId) const;
    PhotoParams GetPhotoParams(std::string_view photoId) const { return {GetPhotoPrice(photoId), IsHot(photoId)}; }

private:
    Ref<CharacterInfo> _characterInfo;
    std::vector<ChatPhotoData> _chatPhotoData;
};

/*
 * Keeps a filtered copy of the photos in one character's chat and answers questions about their
 * order, heat and price. Init binds the character and fills the copy, which then changes only
 * through Refresh. Prices may be asked for only after Init, while IsHot simply answers false
 * without a character.
 */
#include "game/Chat/PhotoManager.h"

#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Extensions/CollectionExtensions.h"
#include "game/Game.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Managers/GameBalance.h"

static bool Has(const std::vector<std::string>& ids, std::string_view id) {
    return std::ranges::find(ids, id) != ids.end();
}

void PhotoManager::ProcessPhotoData(CharacterInfo& characterInfo) {
    characterInfo.ProcessPhotoData().Forget();
}

void PhotoManager::Init(CharacterInfo& characterInfo) {
    if (_characterInfo) return;
    _characterInfo = &characterInfo;
    Refresh();
}

void PhotoManager::Refresh() {
    if (!_characterInfo) return;
    // Photos that are in neither of the character's two lists are left out, so indexes count only
    // the photos that stay.
    _chatPhotoData = Where(Game::ChatsManager()->GetCharPhotos(*_characterInfo), [this](const ChatPhotoData& photo) {
        return Has(_characterInfo->photoIds, photo.name) || IsHot(photo.name);
    });
}

int PhotoManager::GetPhotoIndex(std::string_view photoId) const {
    const auto found = std::ranges::find(_chatPhotoData, photoId, &ChatPhotoData::name);
    return found == _chatPhotoData.end() ? -1 : static_cast<int>(found - _chatPhotoData.begin());
}

ChatPhotoData PhotoManager::GetPhotoData(std::string_view photoId) const {
    return FirstOrDefault(_chatPhotoData, [=](const ChatPhotoData& photo) { return photo.name == photoId; });
}

bool PhotoManager::IsHot(std::string_view photoId) const {
    return _characterInfo && Has(_characterInfo->HotPhotos, photoId);
}

PhotoPrice PhotoManager::GetPhotoPrice(std::string_view photoId) const {
    // This check comes first, so a hot photo that is also listed as free never reaches the price
    // lists.
    if (Has(_characterInfo->FreePhotos, photoId)) return {};
    GameBalance& balance = *Game::GameBalance();
    const PhotoPricesConfig* prices = IsHot(photoId) ? balance.SuperHotPhotoPrices() : balance.PhotoPricesConfig();
    // A photo outside the filtered list is passed on with the index -1.
    return prices->GetPrice(photoId, _characterInfo->Id, GetPhotoIndex(photoId));
}

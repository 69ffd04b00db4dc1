/*
 * Reads the manifests of a character's photos and voice messages from bundles and hands them on.
 * Each method first fills the lists of the character and then raises its event, so listeners find
 * the lists already filled. Dummies, absent bundles and unreadable manifests give false and change
 * nothing.
 */
#include "game/DataClasses/CharacterInfo/CharacterDataUpdater.h"

#include "game/AssetBundles/AssetBundleReader.h"
#include "game/AssetBundles/IBundlesManager.h"
#include "game/Content/BundlePathConstructor/BundlePathConstructor.h"
#include "game/Game.h"

#include <fmt/format.h>
#include <set>

static void CheckEachIsNamedOnce(const std::vector<PhotoInfo>& photos, const std::string& characterId) {
    std::set<std::string_view> known;
    for (const PhotoInfo& photo : photos)
        if (!known.insert(photo.photoId).second)
            throw Error(fmt::format("the photo {} of {} is listed twice", photo.photoId, characterId));
}

Task<bool> CharacterDataUpdater::ProcessPhotoDataForCharacter(CharacterInfo& characterInfo) {
    if (characterInfo.IsDummy()) co_return false;
    const std::string id = BundlePathConstructor::GetCharacterPhotoManifestPath(characterInfo.Id);
    const BundleRef bundle = co_await Game::BundlesManager()->LoadAndReturnBundleOrNull(id);
    if (!bundle) co_return false;
    const auto manifest = AssetBundleReader(bundle).ReadText<CharacterPhotoManifest>();
    if (!manifest || manifest->photoInfos.empty()) co_return false;
    // Checked before anything is stored, so a manifest with a repeated photo throws and leaves the
    // character and the listeners untouched.
    CheckEachIsNamedOnce(manifest->photoInfos, characterInfo.Id);
    characterInfo.FillPhotosData(manifest->photoInfos);
    OnPhotosRead(characterInfo, manifest->photoInfos);
    co_return true;
}

Task<bool> CharacterDataUpdater::ProcessAudioMessagesDataForCharacter(CharacterInfo& characterInfo) {
    if (characterInfo.IsDummy()) co_return false;
    // Messages are found by the group and photos by the character's own id, so characters of one
    // group share their messages.
    const std::string id = BundlePathConstructor::GetAudioMessagesManifestPath(characterInfo.GroupId);
    const BundleRef bundle = co_await Game::BundlesManager()->LoadAndReturnBundleOrNull(id);
    if (!bundle) co_return false;
    const auto manifest = AssetBundleReader(bundle).ReadText<AudioMessageManifest>();
    if (!manifest) co_return false;
    // A readable manifest without messages is a success, unlike one without photos, but it fills
    // nothing and raises no event.
    if (manifest->audioMessages.empty()) co_return true;
    characterInfo.FillAudioMessagesData(manifest->audioMessages);
    OnAudioMessagesRead(characterInfo, manifest->audioMessages);
    co_return true;
}

#include "game/Chat/ContentLoading/ChatContentLoader.h"

#include "game/AssetBundles/AssetBundleReader.h"
#include "game/AssetBundles/IBundlesManager.h"
#include "game/Chat/ContentLoading/ContentLoaderErrorHandler.h"
#include "game/Content/BundlePathConstructor/BundlePathConstructor.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"

Task<BundleRef> ChatContentLoader::LoadContent(std::string bundleId, CancellationToken cancellationToken,
                                               bool isHandleErrorWithPopup) {
    BundleRef bundle;
    std::exception_ptr problem;
    try {
        bundle = co_await Game::BundlesManager()->LoadAndReturnBundleOrNull(bundleId);
    } catch (...) {
        problem = std::current_exception();
    }
    if (cancellationToken.IsCancelled()) co_return nullptr;
    if (isHandleErrorWithPopup) co_await ContentLoaderErrorHandler::HandleExceptionPopup(problem, bundle != nullptr);
    co_return bundle;
}

Task<std::optional<StoryChapterManifest>> ChatContentLoader::LoadChapterManifest(const CharacterInfo& characterInfo,
                                                                                 int chapterNumber) {
    const std::string path = BundlePathConstructor::GetStoryManifestPath(characterInfo.GroupId, chapterNumber);
    const BundleRef bundle = co_await Game::BundlesManager()->LoadAndReturnBundleOrNull(path);
    if (!bundle) co_return std::nullopt;
    co_return AssetBundleReader(bundle).ReadText<StoryChapterManifest>();
}

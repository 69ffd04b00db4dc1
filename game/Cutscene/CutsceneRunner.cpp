/*
 * Starts one date at a time without its chat: the chapter is loaded as a new story, moved forward
 * to the date and handed to a CutsceneScreen. Run is closed to a second call by _isInProgress
 * while the chapter loads and by _player once the screen exists. The end comes back through
 * CutsceneEndedHandler, which adds the progress before it passes the result on.
 */
#include "game/Cutscene/CutsceneRunner.h"

#include "engine/Story/Story.h"
#include "game/AssetBundles/ContentLoader.h"
#include "game/Characters/CharacterProgressController.h"
#include "game/Chat/InkStoryUtil.h"
#include "game/Content/BundlePathConstructor/BundlePathConstructor.h"
#include "game/Cutscene/CutsceneScreen.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Player/Player.h"
#include "game/UI/UiBlocker.h"
#include "game/Utils/Tirvo.h"

Task<> CutsceneRunner::Run(CharacterInfo& characterInfo, CutsceneManifest cutsceneManifest, int chapterNumber,
                           std::string source) {
    // The order of the two checks matters: while a screen is set the flag stays untouched, since
    // nothing on this path would clear it again.
    if (_player || std::exchange(_isInProgress, true)) co_return;
    _characterInfo = &characterInfo;
    const std::shared_ptr<Story> story = co_await LoadStory(chapterNumber);
    // Cleared before the exits below, so that a failed load doesn't block the next date. LoadStory
    // turns standard exceptions into null, so those cases get here too.
    _isInProgress = false;
    if (!story || HasLeft() || !_characterInfo) co_return;

    InkStoryUtil::SetNames(*story, characterInfo, Game::Player()->Name());
    if (!InkStoryUtil::TrySkipTillCutscene(*story, cutsceneManifest.cutsceneId))
        co_return Tirvo::LogError("Can't skip till cutscene with id: " + cutsceneManifest.cutsceneId);
    auto* player = Game::ScreenManager()->CreateScreen<CutsceneScreen>();
    if (!player) co_return;
    _player = player;
    player->OnCutsceneEnded.Add(this, &CutsceneRunner::CutsceneEndedHandler);
    player->StartCutscene({.Story = story,
                           .Character = &characterInfo,
                           .SessionNumber = Game::ChatsManager()->GetCurrentSessionNumber(characterInfo),
                           .ChapterNumber = chapterNumber,
                           .Source = std::move(source),
                           .CutsceneVersion = cutsceneManifest.version});
}

Task<std::shared_ptr<Story>> CutsceneRunner::LoadStory(int chapterNumber) {
    try {
        const auto hold = Game::UIBlocker()->Hold(0);
        const std::string& group = _characterInfo->GroupId;
        const Own<ContentLoader> loader = MakeOwn<ContentLoader>();
        const auto chapter = co_await loader->LoadAssetAsync<TextAsset>(
            BundlePathConstructor::GetLocalizedStoryChapterPath(group, chapterNumber),
            BundlePathConstructor::GetLocalizedStoryChapterName(group, chapterNumber), true);
        if (chapter) co_return std::make_shared<Story>(chapter->Text);
    } catch (const std::exception& error) {
        Tirvo::LogError(error.what(), LogChannel);
    }
    co_return nullptr;
}

void CutsceneRunner::CutsceneEndedHandler(CutsceneFinishResult result, int points) {
    // The points are 0 for a repeated date, and also for one that the screen has already counted
    // by itself before the player left.
    if (result == CutsceneFinishResult::Ended && points > 0)
        _characterInfo->CharacterProgressController().AddProgressValue(static_cast<float>(points), "");
    OnCutsceneEnded(result);
}

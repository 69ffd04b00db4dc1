/*
 * Takes a date in a chat from its offer to its end. CheckCutsceneAndSetup blocks the chat's story
 * and puts the invitation in the bottom menu, StartCutscene backs up the story's state and lends
 * the story to a CutsceneScreen, and CutsceneEndedHandler rewinds the story or lets the chat
 * continue. A backup that isn't empty marks a date in play, and OfferedId then reports no offer.
 */
#include "game/Cutscene/CutsceneHandler.h"

#include "engine/Story/Story.h"
#include "game/Analytics/AnalyticsForCutscene.h"
#include "game/AssetBundles/BundlesHandler.h"
#include "game/Chat/ChatBottomControls/ChatBottomMenu.h"
#include "game/Chat/ChatComponents/ChatRunner.h"
#include "game/Chat/ChatComponents/ChatSaveManager.h"
#include "game/Chat/ChatConversation.h"
#include "game/Chat/InkStoryUtil.h"
#include "game/Cutscene/CutsceneHelper.h"
#include "game/Cutscene/CutsceneManager.h"
#include "game/Cutscene/CutsceneScreen.h"
#include "game/Cutscene/Entries/StartCutsceneButtonController.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Managers/MiniGames/LuckyChanceManager.h"
#include "game/Managers/ScreenManager/ScreenManager.h"

CutsceneHandler::CutsceneHandler(StoryScreen& screen, ChatConversation& chat, ChatBottomMenu& bottomMenu)
    : _screen(screen), _chat(chat), _chatBottomMenu(bottomMenu) {
    bottomMenu.StartCutsceneButton().OnClick.Add(this, &CutsceneHandler::StartCutscene);
}

bool CutsceneHandler::CheckCutsceneAndSetup(const MessageMetadata& metadata) {
    const std::string id = metadata.TryGetArgumentForTag(MessageMetadata::CUTSCENE_ID).value_or("");
    const std::string& characterId = _screen.CharacterInfo().Id;
    if (id.empty() || Game::CutsceneManager()->IsCompleted(characterId, id)) return false;
    // The test before asks about this character only, this one searches the records of all
    // characters. For a finished date the manifest isn't read, and the analytics get
    // Version::Zero.
    const Version version = CutsceneHelper::IsCutsceneFinished(id) ? Version::Zero : VersionOf(id);
    if (!CutsceneHelper::IsCutsceneCanBeLaunched(version, id)) {
        AnalyticsForCutscene::SendCutsceneSkipped(characterId, id, _chat.CurrentSessionNumber(),
                                                  _chat.CurrentChapterNumber(), version);
        return false;
    }
    // The record is created by SetupCutSceneStart below, so a missing one means that the date is
    // offered for the first time. The check has to stay ahead of that call.
    if (!Game::CutsceneManager()->TryGetCutsceneData(characterId, id))
        AnalyticsForCutscene::SendCutsceneUnlocked(characterId, id, _chat.CurrentSessionNumber(),
                                                   _chat.CurrentChapterNumber(), version);
    SetupCutSceneStart(id);
    return true;
}

void CutsceneHandler::SetupCutSceneStart(const std::string& cutsceneId) {
    // Stays blocked until the date has ended. An aborted date leaves it blocked, because the
    // invitation is still open.
    _chat.Runner().SetStoryBlocked(true);
    _chatBottomMenu.SetCutsceneState(_screen.CharacterInfo(), cutsceneId);
    // GetOrNew returns null only for an empty id, which CheckCutsceneAndSetup has ruled out. Init
    // clears the reset time, so that a date from before a restart counts as on offer again.
    Game::CutsceneManager()->GetOrNew(_screen.CharacterInfo(), cutsceneId)->Init();
}

void CutsceneHandler::StartCutscene() {
    const std::string id = OfferedId();
    if (id.empty()) return;
    OnBeforeCutsceneStart();
    auto* player = Game::ScreenManager()->CreateScreen<CutsceneScreen>();
    if (!player) return;

    // Taken only once the screen exists, because a backup left behind by a failed start would make
    // OfferedId return "" from then on. It must also precede LendStory, after which the date moves
    // the story on.
    _cutsceneStoryStateBackup = _chat.Story().SaveState();
    // While the story is lent, its state lies somewhere inside the date, and an automatic save
    // would store that as the chat's position.
    _chat.SaveManager().SetAutoSaveEnabled(false);
    CharacterInfo& character = _screen.CharacterInfo();
    player->OnCutsceneEnded.Add(this, &CutsceneHandler::CutsceneEndedHandler);
    player->StartCutscene(
        {.Story = _chat.LendStory(),
         .Character = &character,
         .SourceInfo = _screen.SourceInfo(),
         .SessionNumber = _chat.CurrentSessionNumber(),
         .ChapterNumber = _chat.CurrentChapterNumber(),
         .Source = CutsceneScreen::FromChat,
         .CutsceneVersion = VersionOf(id),
         .ShowRelationshipWarningPopup = !Game::CutsceneManager()->IsOnceCompleted(character.Id, id)});
}

void CutsceneHandler::CutsceneEndedHandler(CutsceneFinishResult result, int points) {
    // Emptied first, so that OfferedId works again for everything called from here on, including
    // the listeners of OnCutsceneEnded.
    const std::string start = std::exchange(_cutsceneStoryStateBackup, {});
    _chat.SaveManager().SetAutoSaveEnabled(true);
    if (result == CutsceneFinishResult::Aborted) {
        // The invitation has been in the bottom menu all the time.
        _chat.Story().LoadState(start);
    } else {
        _chatBottomMenu.SetActiveBottomMenuType(ChatBottomMenuType::None, ChatState::Online);
        _chat.History().HandleCutsceneFinish();
        _chat.Runner().SetStoryBlocked(false);
        // Saves the position behind the date explicitly, after the menu, the history and the
        // runner have been brought up to date.
        _chat.SaveManager().SaveData(false);
        Game::LuckyChanceManager()->TryShowLuckyChance(false);
    }
    OnCutsceneEnded(result, points);
}

void CutsceneHandler::UpdateCutsceneState() {
    const std::string id = OfferedId();
    if (id.empty() || !Game::CutsceneManager()->IsCompleted(_screen.CharacterInfo().Id, id)) return;
    // SkipCutscene gets the tags of the line on which the story still stands. The story has to be
    // moved before the handler below unblocks the runner.
    InkStoryUtil::SkipCutscene(_chat.Story(), MessageMetadata(_chat.Story().CurrentTags()));
    Game::ChatsManager()->RegisterChatAction(ChatActionType::CutsceneCompleted);
    // No backup exists here, and the Ended branch doesn't use it. The points are 0, as this chat
    // hasn't played the date itself.
    CutsceneEndedHandler(CutsceneFinishResult::Ended, 0);
}

std::string CutsceneHandler::OfferedId() const {
    // The menu keeps its cutscene type while the date is played, so the backup is what stops a
    // second start.
    if (_chatBottomMenu.Type() != ChatBottomMenuType::Cutscene || !_cutsceneStoryStateBackup.empty()) return "";
    return MessageMetadata(_chat.Story().CurrentTags()).TryGetArgumentForTag(MessageMetadata::CUTSCENE_ID).value_or("");
}

Version CutsceneHandler::VersionOf(std::string_view cutsceneId) const {
    return CutsceneHelper::GetCutsceneVersion(*_screen.Get<BundlesHandler>(), _screen.CharacterInfo().GroupId,
                                              cutsceneId);
}

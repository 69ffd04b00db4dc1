#pragma once

#include "engine/Core/Event.h"
#include "game/Chat/InkSave/Version.h"
#include "game/Cutscene/CutsceneData.h"

class ChatBottomMenu;
class ChatConversation;
class MessageMetadata;
class StoryScreen;

/// The dates of an open chat. It offers one when the story comes to it, and lends it the chat's own story; afterwards
/// the chat goes on behind the date, or stands before it again.
class CutsceneHandler : public Referable {
public:
    /// The screen has the chat's bundles.
    CutsceneHandler(StoryScreen& screen, ChatConversation& chat, ChatBottomMenu& bottomMenu);

    Event<> OnBeforeCutsceneStart;
    Event<CutsceneFinishResult, int> OnCutsceneEnded;

    /// The story stands on a date's first line. False when it is over or can't be played, and is to be skipped.
    bool CheckCutsceneAndSetup(const MessageMetadata& metadata);
    void StartCutscene();
    /// Goes on behind a date that has been played from her profile while it was on offer here.
    void UpdateCutsceneState();

private:
    void SetupCutSceneStart(const std::string& cutsceneId);
    void CutsceneEndedHandler(CutsceneFinishResult result, int points);
    /// "" while none is on offer.
    std::string OfferedId() const;
    Version VersionOf(std::string_view cutsceneId) const;

    StoryScreen& _screen;
    ChatConversation& _chat;
    ChatBottomMenu& _chatBottomMenu;
    std::string _cutsceneStoryStateBackup;  ///< only while a date is played
};

#pragma once

#include "engine/Core/Event.h"
#include "game/Chat/InkSave/Version.h"
#include "game/Cutscene/CutsceneData.h"

class ChatBottomMenu;
class ChatConversation;
class MessageMetadata;
class StoryScreen;

/// The dates of an open chat. It offers a date when the story reaches it, and lends it the chat's own story. After
/// that, the chat continues behind the date, or offers it again.
class CutsceneHandler : public Referable {
public:
    /// The screen has the chat's bundles.
    CutsceneHandler(StoryScreen& screen, ChatConversation& chat, ChatBottomMenu& bottomMenu);

    Event<> OnBeforeCutsceneStart;
    Event<CutsceneFinishResult, int> OnCutsceneEnded;

    /// Called on a date's first line. False when the date was completed or can't be played, and has to be skipped.
    bool CheckCutsceneAndSetup(const MessageMetadata& metadata);
    void StartCutscene();
    /// Continues behind the offered date when it was played from the character's profile meanwhile.
    void UpdateCutsceneState();

private:
    void SetupCutSceneStart(const std::string& cutsceneId);
    void CutsceneEndedHandler(CutsceneFinishResult result, int points);
    /// "" while no date is offered.
    std::string OfferedId() const;
    Version VersionOf(std::string_view cutsceneId) const;

    StoryScreen& _screen;
    ChatConversation& _chat;
    ChatBottomMenu& _chatBottomMenu;
    std::string _cutsceneStoryStateBackup;  ///< only while a date is played
};

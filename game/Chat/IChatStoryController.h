#pragma once

#include "game/Managers/Chat/ChatData.h"

class Story;
struct StoryChapterManifest;

/// The story of the open chat, and the player's position in it.
class IChatStoryController {
public:
    virtual ~IChatStoryController() = default;

    /// Each chapter has its own.
    virtual ::Story& Story() const = 0;
    virtual int CurrentSessionNumber() const = 0;
    virtual int CurrentChapterNumber() const = 0;
    virtual const ::StoryChapterManifest& StoryChapterManifest() const = 0;
    /// False until the story has reached a new line: reactions before that have been rewarded already.
    virtual bool IsStoryCompletelyLoaded() const = 0;
    virtual void SetStoryCompletelyLoaded(bool isLoaded) = 0;
    virtual void SetCurrentSessionNumber(int sessionId) = 0;
    /// False when there is no next chapter.
    virtual bool TryLoadNextStoryChapter() = 0;
};

/// The state of the open chat.
class IChatStateController {
public:
    virtual ~IChatStateController() = default;

    /// The state that the open chat shows; the chats manager may be a few seconds ahead.
    virtual ChatState GetChatState() const = 0;
    virtual void SetChatState(ChatState state) = 0;
    /// Continues the story as soon as the chats manager has set the chat online.
    virtual void StartCharIsOnlineCheck() = 0;
    virtual void ProcessStoryCompletion() = 0;
};

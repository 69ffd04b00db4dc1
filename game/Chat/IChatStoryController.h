#pragma once

#include "game/Managers/Chat/ChatData.h"

class Story;
struct StoryChapterManifest;

/// Where the story of the open chat stands.
class IChatStoryController {
public:
    virtual ~IChatStoryController() = default;

    /// Another one for each chapter.
    virtual ::Story& Story() const = 0;
    virtual int CurrentSessionNumber() const = 0;
    virtual int CurrentChapterNumber() const = 0;
    virtual const ::StoryChapterManifest& StoryChapterManifest() const = 0;
    /// False until the story has said something new: a reaction before that has been rewarded already.
    virtual bool IsStoryCompletelyLoaded() const = 0;
    virtual void SetStoryCompletelyLoaded(bool isLoaded) = 0;
    virtual void SetCurrentSessionNumber(int sessionId) = 0;
    /// False when there is none.
    virtual bool TryLoadNextStoryChapter() = 0;
};

/// Whether the character of the open chat is there.
class IChatStateController {
public:
    virtual ~IChatStateController() = default;

    /// As the open chat knows it; the chats manager may be a few seconds ahead.
    virtual ChatState GetChatState() const = 0;
    virtual void SetChatState(ChatState state) = 0;
    /// The story goes on when time has brought her back.
    virtual void StartCharIsOnlineCheck() = 0;
    virtual void ProcessStoryCompletion() = 0;
};

#pragma once

#include "engine/Core/Date.h"
#include "engine/Core/Record.h"

#include <string>
#include <vector>

/// The numbers are saved.
enum class ChatState {
    Online = 0,
    Inactive = 1,  ///< between two sessions
    Offline = 2,   ///< at the end of the published chapters
    Completed = 3
};
DESCRIBE_ENUM(ChatState, Online, Inactive, Offline, Completed)

/// The state of a chat in the list of chats.
enum class StoryState { Unknown = 0, LastMessage = 1, BlowKiss = 2, Cutscene = 3, NextSessionPaid = 4, Completed = 5 };

/// A kind of content of a chat.
enum class ChatDataType { Any = 0, Photo = 1, AudioMessages = 2, Cutscenes = 3 };
DESCRIBE_ENUM(ChatDataType, Any, Photo, AudioMessages, Cutscenes)

enum class ChatPhotoStatus { Unknown = 0, BlurredPaid = 1, OpenedPaid = 2, BlurredFree = 3, OpenedFree = 4 };
DESCRIBE_ENUM(ChatPhotoStatus, Unknown, BlurredPaid, OpenedPaid, BlurredFree, OpenedFree)

struct ChatPhotoData {
    std::string name;
    ChatPhotoStatus status = ChatPhotoStatus::Unknown;
    int viewed = 0;  ///< how many times

    bool IsOpened() const { return status == ChatPhotoStatus::OpenedPaid || status == ChatPhotoStatus::OpenedFree; }
    bool IsBlurred() const { return status == ChatPhotoStatus::BlurredPaid || IsBlurredFree(); }
    bool IsBlurredFree() const { return status == ChatPhotoStatus::BlurredFree; }
};

enum class AudioMessageStatus { Unknown = 0, NotBought = 1, Bought = 2 };
DESCRIBE_ENUM(AudioMessageStatus, Unknown, NotBought, Bought)

struct AudioMessageData {
    std::string id;
    AudioMessageStatus status = AudioMessageStatus::Unknown;
    int viewed = 0;  ///< how many times
    RECORD(AudioMessageData, id, status, viewed)
};

/// The record of one chat, without its messages. Only the chats manager changes it.
struct ChatData {
    ChatState State = ChatState::Online;
    std::string LastMessage;
    bool IsLastMessageRead = false;
    Date OnlineTime;  ///< local; a thousand years ahead while there is no next chapter
    float CharProgress = 0;
    int CurrentSessionNumber = 0;
    std::vector<ChatPhotoData> Photos;
    std::vector<AudioMessageData> AudioMessages;
    /// The became-online mark: the wait is over, but the story hasn't continued past the line that began it.
    bool IsBecameOnline = false;
    Date PinTimeStamp;
    int chatStartedCount = 0;
    bool nextSessionPaid = false;
    Date LastOpenedTime;  ///< UTC
    bool isStoryCompletionRewardClaimed = false;
    bool isGoldenTicketPurchased = false;
    int purchasedGoldenTicketTier = 0;
    float blowKissProgressPercent = 0;

    /// For a restart of the story. Purchases and relationship progress stay.
    void ResetForChatReset();
    /// Like `ResetForChatReset`, and also removes the pin.
    void Reset();
};

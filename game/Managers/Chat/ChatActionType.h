/*
 * Lists the events that go into `ChatsManager::RegisterChatAction`: `EpicChatStarted`,
 * `PremiumChatStarted` and `UltimateChatStarted` take effect only in the form with a character id,
 * the others only in the form without one.
 */
#pragma once

/// The player's actions in chats that quests, achievements and analytics count.
enum class ChatActionType {
    ChatMinutePassed = 0,
    ChatSessionCompleted = 1,
    CutsceneCompleted = 2,
    RelationshipLevelIncreased = 3,
    RelationshipImprovedRewardCollected = 4,
    HotPhotoRevealed = 5,
    PhotoRevealed = 6,
    EmojiReactionSent = 7,
    FreeMessageSent = 8,
    PremiumMessageSent = 9,
    BlowKissSent = 10,
    BlowKissReduced = 11,
    BlindDateChatStarted = 12,
    EpicChatStarted = 13,
    PremiumChatStarted = 14,
    UltimateChatStarted = 15,
    HotVoiceMessageUnlocked = 16,
    VoiceMessageUnlocked = 17,
    ChatStoryCompleted = 18
};

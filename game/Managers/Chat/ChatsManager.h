#pragma once

#include "engine/Core/Event.h"
#include "game/Managers/Chat/ChatActionType.h"
#include "game/Managers/Chat/ChatData.h"

#include <optional>
#include <set>
#include <string>

class CharacterInfo;
class ChatContentViewsController;
class ChatsContinuationController;
class IStorage;
struct AudioMessageVO;
struct ChatsManagerData;
struct PhotoInfo;

/// Identifies a chat by its character or the character's id. Only for parameters.
struct CharacterKey {
    CharacterKey(const CharacterInfo& character);
    CharacterKey(const std::string& id) : Id(id) {}
    CharacterKey(std::string_view id) : Id(id) {}
    CharacterKey(const char* id) : Id(id) {}

    std::string_view Id;
};

/// Keeps the record of every chat, sets characters online at their online time, and reports the player's actions in
/// chats. It never writes the save file itself. For a character without a chat, getters return the neutral value and
/// changes do nothing.
class ChatsManager : public Referable {
public:
    using DataType = ChatDataType;
    static constexpr const char* LogChannel = "ChatsManager";
    static inline const Referable CharacterUsageReference;

    /// Without chats until `InitOnStart`.
    ChatsManager();
    ~ChatsManager() override;

    /// Reads the save. The catalogue and the deck must exist.
    void InitOnStart(IStorage& storage);
    /// Called every second: sets characters online whose time has come.
    void SlowUpdate();

    /// Null for a character who isn't in the catalogue.
    static CharacterInfo* GetInfoById(std::string_view id);
    /// Null without a chat. Don't keep it.
    const ChatData* FindChat(CharacterKey who) const;
    ChatContentViewsController& ContentViewsController() const { return *_contentViewsController; }
    ChatsContinuationController& ChatContinuationController() const { return *_continuationController; }

    // Beginning and ending.
    void AddNewChat(const CharacterInfo& character, ChatState state);
    /// Creates the record if there is none. The record of an earlier match is restored.
    const ChatData& InitChat(CharacterKey who);
    /// Replaces the chat's record by an empty one.
    void CleanChat(const CharacterInfo& character);
    void Unmatch(CharacterKey who);
    /// Restarts the story, also in an open chat.
    void ResetChatHistory(CharacterKey who);
    bool HasCharacterState(CharacterKey who) const { return FindChat(who); }
    bool HasCharacterUnmatchedState(CharacterKey who) const;
    /// Empty without a chat; false for a chat that was unmatched before.
    std::optional<bool> IsFirstTimeChat(CharacterKey who) const;

    Event<> OnChatStatusChanged;
    Event<> OnChatStarted;
    /// Raised before and after a restart of the story, with the character's id. The first one is also raised before an
    /// unmatch.
    Event<const std::string&> OnBeforeStoryReset, OnStoryReset;

    // State and schedule.
    /// Offline without a chat.
    ChatState GetCharacterState(CharacterKey who) const;
    /// For analytics.
    std::string GetChatStateName(CharacterKey who) const;
    StoryState GetStoryState(const CharacterInfo& character) const;
    void SetNewChatStatus(CharacterKey who, ChatState state, bool notify);
    Date GetCharacterOnlineTime(CharacterKey who) const { return Read(who).OnlineTime; }
    /// A past time sets the character online at once, without raising an event.
    void SetCharacterOnlineTime(CharacterKey who, Date time);
    int GetCurrentSessionNumber(CharacterKey who) const { return Read(who).CurrentSessionNumber; }
    void SetCurrentSessionNumber(CharacterKey who, int number) { Set(who, &ChatData::CurrentSessionNumber, number); }
    int GetTotalFinishedSessions() const;
    /// True when new chapters were published. The character doesn't come online by time until the chat was opened.
    bool IsRefreshRequired(CharacterKey who) const { return _refreshRequired.contains(who.Id); }
    void SetRefreshRequired(CharacterKey who, bool isRequired);
    bool IsNextSessionPaid(CharacterKey who) const;
    bool IsBlowKissState(CharacterKey who) const;
    void SetNextSessionPaidFlag(CharacterKey who, bool value, bool stateUpdate);
    bool IsPremiumCharacterLocked(const CharacterInfo& character) const;
    bool IsStoryCompletionRewardClaimed(CharacterKey who) const { return Read(who).isStoryCompletionRewardClaimed; }
    void ClaimStoryCompletedReward(CharacterKey who) { Set(who, &ChatData::isStoryCompletionRewardClaimed, true); }
    void RegisterCharacterAsBecameOnline(CharacterKey who) { Set(who, &ChatData::IsBecameOnline, true); }
    void RemoveCharacterFromBecameOnlineList(CharacterKey who) { Set(who, &ChatData::IsBecameOnline, false); }
    bool IsCharacterBecameOnline(CharacterKey who) const { return Read(who).IsBecameOnline; }
    bool IsCharacterBecameOnlineProcessAndReset(CharacterKey who);
    void InvokeChatReachedBlowAKiss(const std::string& id, ChatState state) { OnChatReachedBlowAKiss(id, state); }

    /// Raised when a session or a chapter has ended.
    Event<const std::string&, ChatState> OnChatReachedBlowAKiss;

    // Lists of the characters in the catalogue, in the order of their matches.
    using Characters = std::vector<CharacterInfo*>;
    Characters GetAllChats() const;
    Characters GetChattableCharacters() const;
    Characters GetNotOnlineCharacters() const;
    /// The characters who will come online by time alone, also those whose time has just come.
    Characters GetExpectedCharacters() const;
    Characters GetOfflineCharacters() const;
    Characters GetOnlineOrInactiveCharacters() const;
    Characters GetNotOfflineCharacters() const;
    virtual int GetOnlineChatsNumber() const { return static_cast<int>(GetChattableCharacters().size()); }
    int ChatsCount() const;
    /// All false for a dummy.
    static bool IsOffline(const CharacterInfo& character);
    static bool IsOnlineOrInactive(const CharacterInfo& character);
    static bool IsNotOffline(const CharacterInfo& character);

    // For the list of chats.
    /// Without a text the old one stays.
    void SetNewLastMessage(CharacterKey who, const std::optional<std::string>& message, bool isLastMessageRead);
    std::string GetCharacterLastMessage(CharacterKey who) const;
    bool IsLastMessageRead(CharacterKey who) const;
    void SetLastOpenedDate(CharacterKey who, Date utc) { Set(who, &ChatData::LastOpenedTime, utc); }
    Date GetLastOpenedDate(CharacterKey who) const { return Read(who).LastOpenedTime; }
    /// Also true when it was opened before an unmatch.
    bool WasChatOpenedAtAll(CharacterKey who) const;
    bool IsPinned(CharacterKey who) const { return GetPinTimeStamp(who) != Date{}; }
    Date GetPinTimeStamp(CharacterKey who) const { return Read(who).PinTimeStamp; }
    void TogglePin(CharacterKey who);
    void SetBlowAKissProgressPercentage(CharacterKey who, float percentage);
    float GetBlowAKissProgressCount(CharacterKey who) const { return Read(who).blowKissProgressPercent; }

    // Golden tickets.
    bool IsGoldenTicketPurchased(CharacterKey who) const { return Read(who).isGoldenTicketPurchased; }
    int GetPurchasedGoldenTicketTier(CharacterKey who) const { return Read(who).purchasedGoldenTicketTier; }
    void SetGoldenTicketPurchased(CharacterKey who, int ticketTier, bool value);

    Event<const std::string&> OnGoldenTicketChanged;

    // Photos and voice messages.
    void FillAllExistingCharacterPhotos(CharacterInfo& character, const std::vector<PhotoInfo>& photos);
    void FillAllExistingCharacterAudioMessages(CharacterInfo& character, const std::vector<AudioMessageVO>& messages);
    /// Adds the photos and voice messages that were loaded before the chat existed.
    void FillKnownMedia(CharacterInfo& character);
    void AddNewBlurredPhoto(CharacterKey who, const std::string& photoId);
    void AddNewNotBoughtAudioMessage(CharacterKey who, const std::string& audioId);
    void OpenBlurredPhoto(CharacterKey who, std::string_view photoId);
    void BuyAudioMessage(CharacterKey who, std::string_view audioId);
    bool IsChatPhotoBlurred(CharacterKey who, std::string_view photoId) const;
    /// Also true for a message that is missing in a list with others.
    bool IsAudioMessageNotBought(CharacterKey who, std::string_view audioId) const;
    bool HasBlurredPictures(CharacterKey who) const;
    bool HasNotBoughtAudioMessages(CharacterKey who) const;
    std::optional<std::string> TryFindBlurredPhotoForCharacter(CharacterKey who) const;
    /// Empty without a chat. Don't keep it.
    const std::vector<ChatPhotoData>& GetCharPhotos(CharacterKey who) const { return Read(who).Photos; }
    /// The number of photos that were paid for.
    int GetAllOpenedPhotosCount() const;
    int GetAllOpenedAudiosCount() const;
    static ChatPhotoStatus SetOppositePhotoStatus(ChatPhotoStatus status);

    Event<DataType> OnDataStateUpdated;

    // Relationship progress.
    float GetCharProgress(CharacterKey who) const { return Read(who).CharProgress; }
    void SetCharProgress(CharacterKey who, float progress) { Set(who, &ChatData::CharProgress, progress); }
    int GetCharProgressLevelUpsSumm() const;
    /// Counts a new relationship level.
    void AddRelation(CharacterKey who);
    void AddCharacterCompleted(CharacterKey who);
    const std::set<std::string>& UniqueRelations() const;
    const std::set<std::string>& UniqueCharacterCompleted() const;

    /// Raised with the number of characters with whom a level was ever reached, and with the sum of all levels.
    Event<int> OnUniqueRelationsLevelUp, OnRelationsLevelUp;

    // The player's actions. Each action has its event; the three starts need the character's id.
    void RegisterChatAction(ChatActionType action);
    void RegisterChatAction(ChatActionType action, const std::string& characterId);

    Event<> OnChatMinutePassed, OnChatSessionCompleted, OnCutsceneCompleted, OnRelationshipLevelIncreased,
        OnRelationshipImprovedRewardCollected, OnHotPhotoRevealed, OnPhotoRevealed, OnEmojiReactionSent,
        OnFreeMessageSent, OnPremiumMessageSent, OnBlowKissSent, OnBlowKissReduced, OnBlindDateChatStarted,
        OnHotVoiceMessageUnlocked, OnVoiceMessageUnlocked, OnAnyChatStoryCompleted;
    Event<const std::string&> OnEpicChatStarted, OnPremiumChatStarted, OnUltimateChatStarted;

    /// A chat counts as being loaded while a copy of this exists.
    using ChatLoadHandler = std::shared_ptr<const void>;
    [[nodiscard]] ChatLoadHandler RegisterChatLoading() const { return _loading; }
    bool IsChatLoading() const { return _loading.use_count() > 1; }

    /// Removes all but one of several chats with the same story, and refunds the purchases in the others in gems. Chats
    /// with characters who were paid for stay, and a golden ticket goes to the chat that is kept.
    void MigrateHiddenCharacters();

private:
    ChatData* Find(CharacterKey who);
    /// An empty record without a chat.
    const ChatData& Read(CharacterKey who) const;
    template <class T>
    void Set(CharacterKey who, T ChatData::* member, T value) {
        if (ChatData* chat = Find(who)) chat->*member = value;
    }
    Characters GetChatsWhere(bool (*isWanted)(const CharacterInfo& character, ChatState state)) const;

    bool ShouldCharacterBeOnline(const std::string& id, const ChatData& chat, Date now) const;
    Characters BringDueCharactersOnline();
    void BringOnline(const std::string& id);
    void ResetStoryOf(const CharacterInfo& character);

    CharacterInfo* SelectChatToSpare(const Characters& twins) const;
    int CalculateTotalRefund(const CharacterInfo& character) const;
    void CleanAlInfoAboutHiddenCharacter(const std::string& id);

    std::shared_ptr<ChatsManagerData> _data;
    std::set<std::string, std::less<>> _refreshRequired;
    const ChatLoadHandler _loading = std::make_shared<int>();
    Own<ChatContentViewsController> _contentViewsController;
    Own<ChatsContinuationController> _continuationController;
    bool _isInitialized = false;
};

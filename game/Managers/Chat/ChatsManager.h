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

/// Whose chat is meant: a character, or her id. Only for parameters.
struct CharacterKey {
    CharacterKey(const CharacterInfo& character);
    CharacterKey(const std::string& id) : Id(id) {}
    CharacterKey(std::string_view id) : Id(id) {}
    CharacterKey(const char* id) : Id(id) {}

    std::string_view Id;
};

/// Keeps the record of every chat, brings people online when their time has come, and tells what the player does in
/// chats. It never writes the save file itself. For somebody without a chat, questions get the neutral answer and
/// changes do nothing.
class ChatsManager : public Referable {
public:
    using DataType = ChatDataType;
    static constexpr const char* LogChannel = "ChatsManager";
    static inline const Referable CharacterUsageReference;

    /// Has no chats until it has read the save.
    ChatsManager();
    ~ChatsManager() override;

    /// The catalogue and the deck must be there.
    void InitOnStart(IStorage& storage);
    /// Every second: who is due comes online.
    void SlowUpdate();

    /// Null for somebody who isn't in the catalogue.
    static CharacterInfo* GetInfoById(std::string_view id);
    /// Null without a chat. Don't keep it.
    const ChatData* FindChat(CharacterKey who) const;
    ChatContentViewsController& ContentViewsController() const { return *_contentViewsController; }
    ChatsContinuationController& ChatContinuationController() const { return *_continuationController; }

    // Beginning and ending.
    void AddNewChat(const CharacterInfo& character, ChatState state);
    /// Makes sure that there is a record; one that was kept from an unmatch comes back.
    const ChatData& InitChat(CharacterKey who);
    /// Forgets all of a chat, and begins an empty one.
    void CleanChat(const CharacterInfo& character);
    void Unmatch(CharacterKey who);
    /// The story begins again, also in a chat that is open.
    void ResetChatHistory(CharacterKey who);
    bool HasCharacterState(CharacterKey who) const { return FindChat(who); }
    bool HasCharacterUnmatchedState(CharacterKey who) const;
    /// Nothing without a chat; false after an unmatch.
    std::optional<bool> IsFirstTimeChat(CharacterKey who) const;

    Event<> OnChatStatusChanged;
    Event<> OnChatStarted;
    /// Around a restart, with the character's id; the first one also before an unmatch.
    Event<const std::string&> OnBeforeStoryReset, OnStoryReset;

    // State and schedule.
    /// Offline without a chat.
    ChatState GetCharacterState(CharacterKey who) const;
    /// For analytics.
    std::string GetChatStateName(CharacterKey who) const;
    ChatStoryState GetStoryState(const CharacterInfo& character) const;
    void SetNewChatStatus(CharacterKey who, ChatState state, bool notify);
    Date GetCharacterOnlineTime(CharacterKey who) const { return Read(who).OnlineTime; }
    /// A time that has passed brings her online at once, and nobody hears of it.
    void SetCharacterOnlineTime(CharacterKey who, Date time);
    int GetCurrentSessionNumber(CharacterKey who) const { return Read(who).CurrentSessionNumber; }
    void SetCurrentSessionNumber(CharacterKey who, int number) { Set(who, &ChatData::CurrentSessionNumber, number); }
    int GetTotalFinishedSessions() const;
    /// There is more of the story now; until the chat has been opened, time doesn't bring her online.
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

    /// A session or a chapter has ended.
    Event<const std::string&, ChatState> OnChatReachedBlowAKiss;

    // Lists, of those who are in the catalogue, in the order of their matches.
    using Characters = std::vector<CharacterInfo*>;
    Characters GetAllChats() const;
    Characters GetChattableCharacters() const;
    Characters GetNotOnlineCharacters() const;
    /// Whom time alone will bring online; who is due already is among them.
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

    // What the list of chats shows.
    /// Without a text the old one stays.
    void SetNewLastMessage(CharacterKey who, const std::optional<std::string>& message, bool isLastMessageRead);
    std::string GetCharacterLastMessage(CharacterKey who) const;
    bool IsLastMessageRead(CharacterKey who) const;
    void SetLastOpenedDate(CharacterKey who, Date utc) { Set(who, &ChatData::LastOpenedTime, utc); }
    Date GetLastOpenedDate(CharacterKey who) const { return Read(who).LastOpenedTime; }
    /// Also before an unmatch.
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
    /// From what she knows of herself already: her lists may have been read before there was a chat.
    void FillKnownMedia(CharacterInfo& character);
    void AddNewBlurredPhoto(CharacterKey who, const std::string& photoId);
    void AddNewNotBoughtAudioMessage(CharacterKey who, const std::string& audioId);
    void OpenBlurredPhoto(CharacterKey who, std::string_view photoId);
    void BuyAudioMessage(CharacterKey who, std::string_view audioId);
    bool IsChatPhotoBlurred(CharacterKey who, std::string_view photoId) const;
    /// Also true for one that is missing among others.
    bool IsAudioMessageNotBought(CharacterKey who, std::string_view audioId) const;
    bool HasBlurredPictures(CharacterKey who) const;
    bool HasNotBoughtAudioMessages(CharacterKey who) const;
    std::optional<std::string> TryFindBlurredPhotoForCharacter(CharacterKey who) const;
    /// Empty without a chat. Don't keep it.
    const std::vector<ChatPhotoData>& GetCharPhotos(CharacterKey who) const { return Read(who).Photos; }
    /// Those that were paid for.
    int GetAllOpenedPhotosCount() const;
    int GetAllOpenedAudiosCount() const;
    static ChatPhotoStatus SetOppositePhotoStatus(ChatPhotoStatus status);

    Event<DataType> OnDataStateUpdated;

    // Closeness.
    float GetCharProgress(CharacterKey who) const { return Read(who).CharProgress; }
    void SetCharProgress(CharacterKey who, float progress) { Set(who, &ChatData::CharProgress, progress); }
    int GetCharProgressLevelUpsSumm() const;
    /// A new level has been reached.
    void AddRelation(CharacterKey who);
    void AddCharacterCompleted(CharacterKey who);
    const std::set<std::string>& UniqueRelations() const;
    const std::set<std::string>& UniqueCharacterCompleted() const;

    /// With how many people a level was ever reached; all levels together.
    Event<int> OnUniqueRelationsLevelUp, OnRelationsLevelUp;

    // What the player does. Each action has its event; the three starts need the character's id.
    void RegisterChatAction(ChatActionType action);
    void RegisterChatAction(ChatActionType action, const std::string& characterId);

    Event<> OnChatMinutePassed, OnChatSessionCompleted, OnCutsceneCompleted, OnRelationshipLevelIncreased,
        OnRelationshipImprovedRewardCollected, OnHotPhotoRevealed, OnPhotoRevealed, OnEmojiReactionSent,
        OnFreeMessageSent, OnPremiumMessageSent, OnBlowKissSent, OnBlowKissReduced, OnBlindDateChatStarted,
        OnHotVoiceMessageUnlocked, OnVoiceMessageUnlocked, OnAnyChatStoryCompleted;
    Event<const std::string&> OnEpicChatStarted, OnPremiumChatStarted, OnUltimateChatStarted;

    /// A chat counts as being loaded for as long as somebody keeps this.
    using ChatLoadHandler = std::shared_ptr<const void>;
    [[nodiscard]] ChatLoadHandler RegisterChatLoading() const { return _loading; }
    bool IsChatLoading() const { return _loading.use_count() > 1; }

    /// Of several chats that tell one story, one is spared. What was spent on the others comes back as gems.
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

/*
 * Runs the life of a chat record: it is created or restored on a match, changes state, comes
 * online when its time has passed, and is set aside on an unmatch. The methods share _data, where
 * chatStates holds the current chats and unmatchedStates those set aside. InitOnStart replaces the
 * initial empty data with the saved one and has to come first; after that SlowUpdate looks for due
 * characters. The lists are built on each call by looking every record's id up in the catalogue,
 * so ids unknown there drop out.
 */
#include "game/Managers/Chat/ChatsManager.h"

#include "game/Analytics/AnalyticsController.h"
#include "game/Characters/CharacterInfoDB.h"
#include "game/Chat/InkSave/ChatsHistoryManagersCache.h"
#include "game/Cutscene/CutsceneManager.h"
#include "game/DataClasses/CharacterInfo/CharacterDataUpdater.h"
#include "game/Game.h"
#include "game/Managers/Chat/ChatContentViewsController.h"
#include "game/Managers/Chat/ChatsContinuationController.h"
#include "game/Managers/Chat/ChatsManagerData.h"
#include "game/Managers/Deck/SwipesManager.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/People/PremiumCharactersManager.h"
#include "game/Managers/Reminders/ReminderManager.h"
#include "game/Managers/TimeManager.h"
#include "game/Player/Player.h"
#include "game/Utils/Tirvo.h"

#include <fmt/format.h>

// The key only views the character's Id and must not outlive the character.
CharacterKey::CharacterKey(const CharacterInfo& character) : Id(character.Id) {}

static bool IsLocked(const CharacterInfo& character) {
    return Game::PremiumCharactersManager() && Game::PremiumCharactersManager()->IsPremiumCharacterLocked(character);
}

// Starts with empty data, so calls made before InitOnStart find a valid object. The views
// controller is bound to this data and must be rebuilt whenever _data is replaced.
ChatsManager::ChatsManager()
    : _data(std::make_shared<ChatsManagerData>()),
      _contentViewsController(MakeOwn<ChatContentViewsController>(*_data)) {}

ChatsManager::~ChatsManager() {
    // The history managers hold records of this scene's save.
    if (_isInitialized) ChatsHistoryManagersCache::Clear();
}

void ChatsManager::InitOnStart(IStorage& storage) {
    // A second run would replace _data under the existing controllers and add the handlers again.
    if (_isInitialized) return Tirvo::LogError("Trying to initialize Chat Manager more than once!!", LogChannel);
    _isInitialized = true;
    ChatsHistoryManagersCache::Clear();
    _data = storage.GetOrNew<ChatsManagerData>();
    _contentViewsController = MakeOwn<ChatContentViewsController>(*_data);
    // A stored record means the chat was started at least once. Without this, an unmatched record
    // saved with count 0 would reach 1 when InitChat restores it, and IsFirstTimeChat would call
    // it a first chat; raised to 1, it becomes 2.
    for (auto* chats : {&_data->chatStates, &_data->unmatchedStates})
        for (auto& [id, chat] : *chats)
            chat.chatStartedCount = std::max(chat.chatStartedCount, 1);
    // Gives a record to matched characters who have none. Existing records are returned unchanged
    // and their start count doesn't grow.
    if (Game::SwipesManager())
        for (const auto& [id, state] : Game::SwipesManager()->GetCharactersStates())
            if (state == CharacterState::Matched) InitChat(id);
    // In an old save the premium characters with a chat count as bought. That must be known before chats are merged.
    if (const auto premium = Game::PremiumCharactersManager()) premium->InitOnStart();

    CharacterInfoDB& catalogue = *Game::GameBalance()->Characters();
    _continuationController = MakeOwn<ChatsContinuationController>(*this, catalogue);
    catalogue.OnCharactersListChanged.Add(this, &ChatsManager::MigrateHiddenCharacters);
    CharacterDataUpdater::OnPhotosRead.Add(this, &ChatsManager::FillAllExistingCharacterPhotos);
    CharacterDataUpdater::OnAudioMessagesRead.Add(this, &ChatsManager::FillAllExistingCharacterAudioMessages);
    // Merging comes first, so that a chat about to be removed isn't set online.
    MigrateHiddenCharacters();
    // Called directly instead of through SlowUpdate, so characters whose time passed before this
    // start come online without a reminder or a status event.
    BringDueCharactersOnline();
}

CharacterInfo* ChatsManager::GetInfoById(std::string_view id) {
    return Game::GameBalance()->Characters()->GetCharInfoById(id);
}

// Walks the map in order and compares views, so no string is built for the search. The result
// points into the map and is lost when its record is removed.
static ChatData* FindIn(OrderedMap<std::string, ChatData>& chats, std::string_view id) {
    for (auto& [key, chat] : chats)
        if (key == id) return &chat;
    return nullptr;
}

ChatData* ChatsManager::Find(CharacterKey who) {
    return FindIn(_data->chatStates, who.Id);
}

// A const method can do this because the constness of a shared_ptr doesn't extend to the data it
// points to.
const ChatData* ChatsManager::FindChat(CharacterKey who) const {
    return FindIn(_data->chatStates, who.Id);
}

const ChatData& ChatsManager::Read(CharacterKey who) const {
    // Static, so that the returned reference stays valid. All characters without a chat share this
    // one record, which is why it is handed out as const only.
    static const ChatData none;
    const ChatData* chat = FindChat(who);
    return chat ? *chat : none;
}

// Beginning and ending --------------------------------------------------------------------------------------------

void ChatsManager::AddNewChat(const CharacterInfo& character, ChatState state) {
    // The record has to exist first, because SetNewChatStatus ignores characters without one.
    // Listeners get OnChatStatusChanged before OnChatStarted.
    InitChat(character);
    SetNewChatStatus(character, state, true);
    OnChatStarted();
}

const ChatData& ChatsManager::InitChat(CharacterKey who) {
    if (const ChatData* chat = FindChat(who)) return *chat;
    const std::string id(who.Id);
    ChatData& chat = _data->chatStates[id];
    // The kept record is moved out before Remove destroys what the pointer refers to. Its start
    // count comes along, so a record kept with 1 ends at 2 and is no longer a first chat.
    if (ChatData* kept = FindIn(_data->unmatchedStates, id)) chat = std::move(*kept);
    _data->unmatchedStates.Remove(id);
    ++chat.chatStartedCount;
    return chat;
}

void ChatsManager::CleanChat(const CharacterInfo& character) {
    // Both entries must go, or InitChat would return the current record or restore the one set
    // aside. The message history and the cutscenes are not touched here.
    _data->chatStates.Remove(character.Id);
    _data->unmatchedStates.Remove(character.Id);
    InitChat(character);
    OnChatStatusChanged();
}

bool ChatsManager::HasCharacterUnmatchedState(CharacterKey who) const {
    return FindIn(_data->unmatchedStates, who.Id);
}

std::optional<bool> ChatsManager::IsFirstTimeChat(CharacterKey who) const {
    const ChatData* chat = FindChat(who);
    return chat ? std::optional(chat->chatStartedCount == 1) : std::nullopt;
}

// The history is reset by character id but the cutscenes by group id. Dropping the refresh flag
// lets the character come online by time again, which ShouldCharacterBeOnline refuses while it is
// set.
void ChatsManager::ResetStoryOf(const CharacterInfo& character) {
    ChatsHistoryManagersCache::ResetChatHistory(character.Id);
    Game::CutsceneManager()->ResetCutscenes(character.GroupId);
    SetRefreshRequired(character, false);
}

void ChatsManager::Unmatch(CharacterKey who) {
    CharacterInfo* character = GetInfoById(who.Id);
    if (!character) return;
    // Refers to the character's own string, because who.Id may view a key in chatStates that is
    // removed below.
    const std::string& id = character->Id;
    OnBeforeStoryReset(id);
    // The event reads the session number and state from the record, so it has to be sent before
    // the record leaves chatStates. Afterwards the state would always read "offline".
    Game::AnalyticsController()->SendEvent("unmatch", {{"character_id", id},
                                                       {"group_id", character->GroupId},
                                                       {"session_number", GetCurrentSessionNumber(id)},
                                                       {"state", GetChatStateName(id)}});
    if (Game::SwipesManager()) Game::SwipesManager()->UnmatchCharacterIfAlreadyMatched(id);
    ResetStoryOf(*character);
    // The reset record is set aside rather than dropped, so InitChat can restore it on a new
    // match. It is moved before Remove destroys it.
    if (ChatData* chat = Find(id)) {
        chat->Reset();
        _data->unmatchedStates[id] = std::move(*chat);
        _data->chatStates.Remove(id);
    }
    // Raised once the record has moved, so listeners that ask for the lists no longer find this
    // character.
    OnChatStatusChanged();
    if (!Game::Player()->UnmatchOnboardingCompleted()) Game::Player()->SetUnmatchOnboardingCompleted(true);
    character->Unload(CharacterUsageReference);
}

void ChatsManager::ResetChatHistory(CharacterKey who) {
    const CharacterInfo* character = GetInfoById(who.Id);
    if (!character) return;
    const std::string& id = character->Id;
    OnBeforeStoryReset(id);
    // Read before ResetStoryOf resets the history, so that the event reports the chapters played
    // until now.
    const int chapters = ChatsHistoryManagersCache::GetChatHistoryManagerForCharacter(id).GetPlayedChaptersCount();
    Game::AnalyticsController()->SendEvent("chat_history_reset", {{"character_id", id},
                                                                  {"group_id", character->GroupId},
                                                                  {"chapter_number", chapters},
                                                                  {"session_number", GetCurrentSessionNumber(id)},
                                                                  {"state", GetChatStateName(id)}});
    ResetStoryOf(*character);
    // Unlike in Unmatch, the record stays in chatStates. OnStoryReset follows last, when history,
    // cutscenes and record have all been reset.
    if (ChatData* chat = Find(id)) chat->ResetForChatReset();
    OnChatStatusChanged();
    OnStoryReset(id);
}

// Coming online ---------------------------------------------------------------------------------------------------

void ChatsManager::SlowUpdate() {
    // BringOnline changes the states silently, so one status event at the end covers all arrivals,
    // and none is raised when nobody arrived.
    const Characters arrived = BringDueCharactersOnline();
    for (const CharacterInfo* character : arrived)
        Game::ReminderManager()->AddCharacterOnlineReminder(*character);
    if (!arrived.empty()) OnChatStatusChanged();
}

ChatsManager::Characters ChatsManager::BringDueCharactersOnline() {
    const Date now = Game::TimeManager()->Now();
    Characters due;
    // The due characters are collected before any is changed, so nothing that BringOnline sets off
    // can disturb this loop. The pointers are not null, because ShouldCharacterBeOnline rejects
    // ids missing from the catalogue.
    for (const auto& [id, chat] : _data->chatStates)
        if (ShouldCharacterBeOnline(id, chat, now)) due.push_back(GetInfoById(id));
    for (const CharacterInfo* character : due)
        BringOnline(character->Id);
    return due;
}

bool ChatsManager::ShouldCharacterBeOnline(const std::string& id, const ChatData& chat, Date now) const {
    // This is checked for every chat every second, so the cheap checks come first.
    if (chat.State == ChatState::Online || chat.nextSessionPaid) return false;
    // Date{} means that no time is set; without its own test it would pass as long overdue. A time
    // equal to now is already due.
    if (chat.OnlineTime == Date{} || chat.OnlineTime > now || IsRefreshRequired(id)) return false;
    const CharacterInfo* character = GetInfoById(id);
    return character && !character->IsDummy() && !IsLocked(*character);
}

ChatsManager::Characters ChatsManager::GetExpectedCharacters() const {
    // With the largest possible date as now, no online time lies in the future, so only the other
    // conditions decide. A chat set for tomorrow passes, while one without a time still fails.
    constexpr Date ever{std::numeric_limits<std::int64_t>::max()};
    Characters expected;
    for (const auto& [id, chat] : _data->chatStates)
        if (ShouldCharacterBeOnline(id, chat, ever)) expected.push_back(GetInfoById(id));
    return expected;
}

void ChatsManager::BringOnline(const std::string& id) {
    // State and flag are set before the history is used, so a history that throws still leaves the
    // character online.
    SetNewChatStatus(id, ChatState::Online, false);
    RegisterCharacterAsBecameOnline(id);
    try {
        ChatsHistoryManagersCache::GetChatHistoryManagerForCharacter(id).SetSessionTransition(
            GetCurrentSessionNumber(id), SessionTransitionType::TimeoutOutOfChat);
    } catch (const Error&) {
        // A damaged history must not block the other chats.
        Tirvo::LogError(Describe(std::current_exception()), LogChannel);
    }
}

void ChatsManager::SetCharacterOnlineTime(CharacterKey who, Date time) {
    ChatData* chat = Find(who);
    if (!chat) return;
    chat->OnlineTime = time;
    const std::string id(who.Id);
    // A character who is due doesn't wait for the next SlowUpdate, but also gets no reminder. If
    // the chat is online already or its next session is paid, the time is merely stored.
    if (ShouldCharacterBeOnline(id, *chat, Game::TimeManager()->Now())) BringOnline(id);
}

bool ChatsManager::IsCharacterBecameOnlineProcessAndReset(CharacterKey who) {
    ChatData* chat = Find(who);
    // Reads and clears the flag in one step: after BringOnline the first call gives true and the
    // next one false.
    return chat && std::exchange(chat->IsBecameOnline, false);
}

// Doesn't look for a chat, so the flag can be set before the record exists. It lives outside
// _data.
void ChatsManager::SetRefreshRequired(CharacterKey who, bool isRequired) {
    if (isRequired) {
        _refreshRequired.emplace(who.Id);
    } else {
        _refreshRequired.erase(std::string(who.Id));
    }
}

void ChatsManager::SetNextSessionPaidFlag(CharacterKey who, bool value, bool stateUpdate) {
    if (!FindChat(who)) return;
    Set(who, &ChatData::nextSessionPaid, value);
    // Clearing the flag can make the character due at once. The update covers all chats, so others
    // may come online in the same call.
    if (stateUpdate) SlowUpdate();
}

// States ----------------------------------------------------------------------------------------------------------

ChatState ChatsManager::GetCharacterState(CharacterKey who) const {
    const ChatData* chat = FindChat(who);
    return chat ? chat->State : ChatState::Offline;
}

void ChatsManager::SetNewChatStatus(CharacterKey who, ChatState state, bool notify) {
    // Set would skip a missing chat by itself; the test also keeps the event from being raised for
    // one. An unchanged state still raises it.
    if (!FindChat(who)) return;
    Set(who, &ChatData::State, state);
    if (notify) OnChatStatusChanged();
}

std::string ChatsManager::GetChatStateName(CharacterKey who) const {
    const ChatState state = GetCharacterState(who);
    switch (state) {
        case ChatState::Online:
            return "online";
        case ChatState::Inactive:
            return "inactive";
        case ChatState::Offline:
            return "offline";
        case ChatState::Completed:
            return "completed";
    }
    Tirvo::LogError(fmt::format("Unable to get analytic parameter for state = {}", static_cast<int>(state)));
    return "";
}

// The first rule that applies wins. An inactive chat with a paid next session gives Cutscene if a
// cutscene comes next, and NextSessionPaid only after that and a required refresh are ruled out.
StoryState ChatsManager::GetStoryState(const CharacterInfo& character) const {
    using enum StoryState;
    const ChatState state = GetCharacterState(character);
    if (state == ChatState::Offline) return LastMessage;
    if (state == ChatState::Completed) return IsStoryCompletionRewardClaimed(character) ? Completed : LastMessage;
    // An empty result means that the next step can't be told yet, which is different from false.
    const std::optional<bool> isDateNext = Game::CutsceneManager()->IsOnVergeOfCutscene(character.Id);
    if (!isDateNext) return Unknown;
    if (*isDateNext) return Cutscene;
    if (IsRefreshRequired(character)) return Unknown;
    // A locked premium character is reported as NextSessionPaid even when the chat's own flag is
    // not set.
    if (IsNextSessionPaid(character) || IsPremiumCharacterLocked(character)) return NextSessionPaid;
    return IsBlowKissState(character) ? BlowKiss : LastMessage;
}

bool ChatsManager::IsNextSessionPaid(CharacterKey who) const {
    const ChatData& chat = Read(who);
    return chat.State == ChatState::Inactive && chat.nextSessionPaid;
}

// For an inactive chat exactly one of this and IsNextSessionPaid is true; in the other states both
// are false.
bool ChatsManager::IsBlowKissState(CharacterKey who) const {
    const ChatData& chat = Read(who);
    return chat.State == ChatState::Inactive && !chat.nextSessionPaid;
}

bool ChatsManager::IsPremiumCharacterLocked(const CharacterInfo& character) const {
    // The lock counts only while the chat isn't online, so a session that is already running is
    // not reported as locked.
    return Read(character).State != ChatState::Online && IsLocked(character);
}

int ChatsManager::GetTotalFinishedSessions() const {
    int total = 0;
    for (const auto& [id, chat] : _data->chatStates)
        total += std::max(0, chat.CurrentSessionNumber - (chat.State == ChatState::Online));
    return total;
}

// Lists -----------------------------------------------------------------------------------------------------------

ChatsManager::Characters ChatsManager::GetChatsWhere(bool (*isWanted)(const CharacterInfo&, ChatState)) const {
    // The filter is a plain function pointer, so it must be a lambda without captures. Records
    // missing from the catalogue are skipped, so even GetAllChats can return fewer entries than
    // ChatsCount.
    Characters wanted;
    for (const auto& [id, chat] : _data->chatStates)
        if (CharacterInfo* character = GetInfoById(id); character && isWanted(*character, chat.State))
            wanted.push_back(character);
    return wanted;
}

ChatsManager::Characters ChatsManager::GetAllChats() const {
    return GetChatsWhere([](const CharacterInfo&, ChatState) { return true; });
}

ChatsManager::Characters ChatsManager::GetChattableCharacters() const {
    return GetChatsWhere([](const CharacterInfo& character, ChatState state) {
        return state == ChatState::Online && !character.IsDummy();
    });
}

ChatsManager::Characters ChatsManager::GetNotOnlineCharacters() const {
    return GetChatsWhere([](const CharacterInfo&, ChatState state) { return state != ChatState::Online; });
}

ChatsManager::Characters ChatsManager::GetOfflineCharacters() const {
    return GetChatsWhere([](const CharacterInfo& character, ChatState) { return IsOffline(character); });
}

ChatsManager::Characters ChatsManager::GetOnlineOrInactiveCharacters() const {
    return GetChatsWhere([](const CharacterInfo& character, ChatState) { return IsOnlineOrInactive(character); });
}

ChatsManager::Characters ChatsManager::GetNotOfflineCharacters() const {
    return GetChatsWhere([](const CharacterInfo& character, ChatState) { return IsNotOffline(character); });
}

int ChatsManager::ChatsCount() const {
    return static_cast<int>(_data->chatStates.size());
}

// Being static, this asks the manager in Game, which therefore has to exist. A character without a
// chat counts as offline here, although GetOfflineCharacters lists only those with a record.
bool ChatsManager::IsOffline(const CharacterInfo& character) {
    return !character.IsDummy() && Game::ChatsManager()->GetCharacterState(character) == ChatState::Offline;
}

bool ChatsManager::IsOnlineOrInactive(const CharacterInfo& character) {
    return IsNotOffline(character) && Game::ChatsManager()->GetCharacterState(character) != ChatState::Completed;
}

bool ChatsManager::IsNotOffline(const CharacterInfo& character) {
    return !character.IsDummy() && !IsOffline(character);
}

void ChatsManager::SetNewLastMessage(CharacterKey who, const std::optional<std::string>& message,
                                     bool isLastMessageRead) {
    if (message) Set(who, &ChatData::LastMessage, *message);
    Set(who, &ChatData::IsLastMessageRead, isLastMessageRead);
}

std::string ChatsManager::GetCharacterLastMessage(CharacterKey who) const {
    const ChatData* chat = FindChat(who);
    return chat ? chat->LastMessage : ":(";
}

bool ChatsManager::IsLastMessageRead(CharacterKey who) const {
    const ChatData* chat = FindChat(who);
    return !chat || chat->IsLastMessageRead;
}

bool ChatsManager::WasChatOpenedAtAll(CharacterKey who) const {
    const ChatData* chat = FindChat(who);
    if (!chat) chat = FindIn(_data->unmatchedStates, who.Id);
    return chat && chat->LastOpenedTime != Date{};
}

void ChatsManager::TogglePin(CharacterKey who) {
    ChatData* chat = Find(who);
    if (!chat) return;
    // The time stamp doubles as the pin flag, with Date{} for unpinned. The direction is taken
    // before the stamp is overwritten, because the event name below depends on it.
    const bool isPinning = chat->PinTimeStamp == Date{};
    chat->PinTimeStamp = isPinning ? Game::TimeManager()->Now() : Date{};
    Game::AnalyticsController()->SendEvent(isPinning ? "pin" : "unpin", "character_id", std::string(who.Id));
    if (!Game::Player()->PinOnboardingCompleted()) Game::Player()->SetPinOnboardingCompleted(true);
}

void ChatsManager::SetBlowAKissProgressPercentage(CharacterKey who, float percentage) {
    if (!FindChat(who)) return Tirvo::LogError(fmt::format("No character info for {}", who.Id), LogChannel);
    Set(who, &ChatData::blowKissProgressPercent, percentage);
}

void ChatsManager::SetGoldenTicketPurchased(CharacterKey who, int ticketTier, bool value) {
    ChatData* chat = Find(who);
    // Only the flag is compared, so a call with another tier for a chat that already has a ticket
    // changes nothing. Both fields are written before the event, so its listeners read the new
    // tier.
    if (!chat || chat->isGoldenTicketPurchased == value) return;
    chat->purchasedGoldenTicketTier = ticketTier;
    chat->isGoldenTicketPurchased = value;
    OnGoldenTicketChanged(std::string(who.Id));
}

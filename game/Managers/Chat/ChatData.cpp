/*
 * Resets chat records, and saves, loads and fingerprints them. `ForEachSavedMember` is the single
 * list of keys and members behind these forms: the JSON tree, the directly written text and the
 * fingerprint all walk it, and for a chat so does reading. A photo's list also holds values
 * derived from its status, so photos are read member by member instead.
 */
#include "game/Managers/Chat/ChatsManagerData.h"

// Photos, voice messages, `chatStartedCount` and the pin are left alone too. A new member that
// belongs to the run of the story has to be cleared here, or it survives a restart.
void ChatData::ResetForChatReset() {
    State = ChatState::Online;
    LastMessage.clear();
    IsLastMessageRead = false;
    OnlineTime = {};
    CurrentSessionNumber = 0;
    IsBecameOnline = false;
    nextSessionPaid = false;
}

void ChatData::Reset() {
    ResetForChatReset();
    PinTimeStamp = {};
}

template <class Chat, class Visit>
static void ForEachSavedMember(Chat& chat, Visit visit) {
    // The keys are the saved format and don't always match the member names, as with
    // "levelProgress" and `CharProgress`. After a renamed key, older saves no longer deliver that
    // value. A member missing from this list is neither saved nor part of the fingerprint. `Chat`
    // is a template parameter so that the list serves constant records for writing and changeable
    // ones for reading.
    visit("state", chat.State);
    visit("lastMessage", chat.LastMessage);
    visit("isLastMessageRead", chat.IsLastMessageRead);
    visit("onlineTime", chat.OnlineTime);
    visit("levelProgress", chat.CharProgress);
    visit("currentSessionNumber", chat.CurrentSessionNumber);
    visit("photos", chat.Photos);
    visit("audioMessages", chat.AudioMessages);
    visit("isBecameOnline", chat.IsBecameOnline);
    visit("pinTimeStamp", chat.PinTimeStamp);
    visit("chatStartedCount", chat.chatStartedCount);
    visit("nextSessionPaid", chat.nextSessionPaid);
    visit("LastOpenedTime", chat.LastOpenedTime);
    visit("isStoryCompletionRewardClaimed", chat.isStoryCompletionRewardClaimed);
    visit("isGoldenTicketPurchased", chat.isGoldenTicketPurchased);
    visit("purchasedGoldenTicketTier", chat.purchasedGoldenTicketTier);
    visit("blowKissProgressPercent", chat.blowKissProgressPercent);
}

template <class Visit>
static void ForEachSavedMember(const ChatPhotoData& photo, Visit visit) {
    visit("name", photo.name);
    visit("status", photo.status);
    visit("viewed", photo.viewed);
    // These three are computed from `status`: `BlurredFree` is written as not opened, blurred and
    // blurred for free.
    visit("IsOpened", photo.IsOpened());
    visit("IsBlurred", photo.IsBlurred());
    visit("IsBlurredFree", photo.IsBlurredFree());
}

template <class Saved>
static Json WriteMembers(const Saved& saved) {
    Json json = Json::object();
    ForEachSavedMember(saved, [&](const char* key, const auto& member) { json[key] = ToJson(member); });
    return json;
}

/// A fast way to write a record, because each answer in a chat writes all chats.
template <class Saved>
static void AppendMembers(std::string& text, const Saved& saved) {
    text += '{';
    ForEachSavedMember(saved, [&](const char* key, const auto& member) {
        JsonHelp::AppendName(text, key);
        AppendJson(text, member);
        // The last member leaves a comma as well, so the text that `Close` gets ends with one
        // unless the record is empty.
        text += ',';
    });
    JsonHelp::Close(text, '}');
}

Json JsonForm<ChatData>::Write(const ChatData& chat) {
    return WriteMembers(chat);
}

void JsonForm<ChatData>::Append(std::string& text, const ChatData& chat) {
    AppendMembers(text, chat);
}

void JsonForm<ChatData>::Read(const Json& json, ChatData& chat) {
    if (!json.is_object()) JsonHelp::Expected("a chat", json);
    // A key that the save lacks leaves the member as it was, so a new `ChatData` keeps its
    // defaults, such as 0 for `blowKissProgressPercent`.
    ForEachSavedMember(chat, [&](const char* key, auto& member) {
        if (const Json* value = JsonHelp::FindMember(json, key)) FromJson(*value, member);
    });
    // In an unknown state, the chat would never continue.
    if (std::string_view(NameOf(chat.State)).empty()) chat.State = ChatState::Online;
}

template <>
void Fingerprint::Add(const ChatData& chat) {
    // The keys are left out; only the saved values count.
    ForEachSavedMember(chat, [this](const char*, const auto& member) { Add(member); });
}

template <>
void Fingerprint::Add(const ChatPhotoData& photo) {
    ForEachSavedMember(photo, [this](const char*, const auto& member) { Add(member); });
}

Json JsonForm<ChatPhotoData>::Write(const ChatPhotoData& photo) {
    return WriteMembers(photo);
}

void JsonForm<ChatPhotoData>::Append(std::string& text, const ChatPhotoData& photo) {
    AppendMembers(text, photo);
}

void JsonForm<ChatPhotoData>::Read(const Json& json, ChatPhotoData& photo) {
    if (!json.is_object()) JsonHelp::Expected("a photo", json);
    // Only the stored values are read. The flags follow from `status`, so their saved copies have
    // no effect on the photo.
    if (const Json* name = JsonHelp::FindMember(json, "name")) FromJson(*name, photo.name);
    if (const Json* status = JsonHelp::FindMember(json, "status")) FromJson(*status, photo.status);
    if (const Json* viewed = JsonHelp::FindMember(json, "viewed")) FromJson(*viewed, photo.viewed);
}

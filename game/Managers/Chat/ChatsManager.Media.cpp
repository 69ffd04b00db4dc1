/*
 * Keeps each chat's photos and voice messages and the status of each entry. New entries arrive
 * blurred or not bought, and a later call turns them into opened or bought ones. Every way of
 * adding looks the id up first, so a repeated call leaves existing entries and their statuses
 * alone. The two bulk fills raise at most one event per call, however many entries they add.
 * Changes reach the record through Find and stop without a chat, while the queries for one
 * character go through Read and then see empty lists.
 */
#include "game/Managers/Chat/ChatsManager.h"

#include "game/Content/BundlePathConstructor/BundlePathConstructor.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Extensions/CollectionExtensions.h"
#include "game/Managers/Chat/ChatsManagerData.h"
#include "game/Utils/Tirvo.h"

#include <fmt/format.h>

// A template, so that one search serves both the writable record from Find and the const one from
// Read. The result points into the chat's vector, so a later push_back can leave it dangling.
template <class Chat>
static auto* FindPhoto(Chat& chat, std::string_view id) {
    return TryGetFirst(chat.Photos, [=](const ChatPhotoData& photo) { return photo.name == id; });
}

template <class Chat>
static auto* FindAudioMessage(Chat& chat, std::string_view id) {
    return TryGetFirst(chat.AudioMessages, [=](const AudioMessageData& message) { return message.id == id; });
}

void ChatsManager::FillAllExistingCharacterPhotos(CharacterInfo& character, const std::vector<PhotoInfo>& photos) {
    ChatData* chat = Find(character);
    if (!chat) return;
    // Entries are only appended here, so a larger size means a real change. With a and b known and
    // a, b, c read, the size goes from 2 to 3 and one event follows; reading the same three again
    // raises none.
    const std::size_t before = chat->Photos.size();
    // The search runs on the growing list, so an id that occurs twice is added once, with the
    // isFree of its first occurrence.
    for (const PhotoInfo& photo : photos)
        if (!FindPhoto(*chat, photo.photoId))
            chat->Photos.push_back(
                {photo.photoId, photo.isFree ? ChatPhotoStatus::BlurredFree : ChatPhotoStatus::BlurredPaid});
    if (chat->Photos.size() > before) OnDataStateUpdated(DataType::Photo);
}

void ChatsManager::FillAllExistingCharacterAudioMessages(CharacterInfo& character,
                                                         const std::vector<AudioMessageVO>& messages) {
    ChatData* chat = Find(character);
    if (!chat || messages.empty()) return;
    // Only messages that list the current language are added. Nothing is removed, so entries added
    // under another language stay in the chat.
    const std::string language = BundlePathConstructor::GetLanguageCode();
    const std::size_t before = chat->AudioMessages.size();
    for (const AudioMessageVO& message : messages)
        if (std::ranges::count(message.languages, language) && !FindAudioMessage(*chat, message.id))
            chat->AudioMessages.push_back({message.id, AudioMessageStatus::NotBought});
    if (chat->AudioMessages.size() > before) OnDataStateUpdated(DataType::AudioMessages);
}

void ChatsManager::FillKnownMedia(CharacterInfo& character) {
    // The character holds only photo ids, so the free flag is worked out by looking for the same
    // id in FreePhotos. The result then takes the same path as freshly read data, which makes
    // repeated calls harmless.
    const auto describe = [&](const std::string& id) {
        return PhotoInfo{.photoId = id, .isFree = std::ranges::count(character.FreePhotos, id) > 0};
    };
    FillAllExistingCharacterPhotos(character, Select(character.photoIds, describe));
    FillAllExistingCharacterAudioMessages(character, character.audioMessages);
}

void ChatsManager::AddNewBlurredPhoto(CharacterKey who, const std::string& photoId) {
    ChatData* chat = Find(who);
    if (!chat || FindPhoto(*chat, photoId)) return;
    // A photo added singly starts as paid, so opening it later makes it count in
    // GetAllOpenedPhotosCount and in the refund of a merged chat.
    chat->Photos.push_back({photoId, ChatPhotoStatus::BlurredPaid});
    OnDataStateUpdated(DataType::Photo);
}

void ChatsManager::AddNewNotBoughtAudioMessage(CharacterKey who, const std::string& audioId) {
    ChatData* chat = Find(who);
    if (!chat || FindAudioMessage(*chat, audioId)) return;
    chat->AudioMessages.push_back({audioId, AudioMessageStatus::NotBought});
    OnDataStateUpdated(DataType::AudioMessages);
}

void ChatsManager::OpenBlurredPhoto(CharacterKey who, std::string_view photoId) {
    ChatData* chat = Find(who);
    ChatPhotoData* photo = chat ? FindPhoto(*chat, photoId) : nullptr;
    // SetOppositePhotoStatus has answers for the two blurred statuses only and returns Unknown
    // otherwise, so the status is tested before it is overwritten.
    if (!photo || !photo->IsBlurred()) return;
    photo->status = SetOppositePhotoStatus(photo->status);
    OnDataStateUpdated(DataType::Photo);
}

void ChatsManager::BuyAudioMessage(CharacterKey who, std::string_view audioId) {
    ChatData* chat = Find(who);
    AudioMessageData* message = chat ? FindAudioMessage(*chat, audioId) : nullptr;
    // This method takes no payment itself. A repeated call for a bought message stops here and
    // raises no second event.
    if (!message || message->status != AudioMessageStatus::NotBought) return;
    message->status = AudioMessageStatus::Bought;
    OnDataStateUpdated(DataType::AudioMessages);
}

// Only maps a status and stores nothing, so the caller must assign the result. Paid stays paid and
// free stays free, which lets the counts and refunds tell them apart after opening.
ChatPhotoStatus ChatsManager::SetOppositePhotoStatus(ChatPhotoStatus status) {
    if (status == ChatPhotoStatus::BlurredPaid) return ChatPhotoStatus::OpenedPaid;
    if (status == ChatPhotoStatus::BlurredFree) return ChatPhotoStatus::OpenedFree;
    Tirvo::LogError(fmt::format("Has no instructions to proccess ChatPhotoStatus '{}'", NameOf(status)), LogChannel);
    return ChatPhotoStatus::Unknown;
}

bool ChatsManager::IsChatPhotoBlurred(CharacterKey who, std::string_view photoId) const {
    const ChatPhotoData* photo = FindPhoto(Read(who), photoId);
    return photo && photo->IsBlurred();
}

bool ChatsManager::IsAudioMessageNotBought(CharacterKey who, std::string_view audioId) const {
    const ChatData& chat = Read(who);
    const AudioMessageData* message = FindAudioMessage(chat, audioId);
    // With the list holding only a, which is bought, asking for a gives false and asking for b
    // gives true. With an empty list, asking for either gives false.
    return message ? message->status == AudioMessageStatus::NotBought : !chat.AudioMessages.empty();
}

bool ChatsManager::HasBlurredPictures(CharacterKey who) const {
    return std::ranges::any_of(Read(who).Photos, &ChatPhotoData::IsBlurred);
}

bool ChatsManager::HasNotBoughtAudioMessages(CharacterKey who) const {
    return std::ranges::count(Read(who).AudioMessages, AudioMessageStatus::NotBought, &AudioMessageData::status) > 0;
}

std::optional<std::string> ChatsManager::TryFindBlurredPhotoForCharacter(CharacterKey who) const {
    for (const ChatPhotoData& photo : Read(who).Photos)
        if (photo.IsBlurred() && !photo.name.empty()) return photo.name;
    return std::nullopt;
}

// Free photos are left out: chats with one OpenedPaid and one OpenedFree, and with one OpenedPaid
// and one BlurredPaid, give 2. Records in unmatchedStates are not visited, so the total can fall
// after an unmatch.
int ChatsManager::GetAllOpenedPhotosCount() const {
    std::ptrdiff_t count = 0;
    for (const auto& [id, chat] : _data->chatStates)
        count += std::ranges::count(chat.Photos, ChatPhotoStatus::OpenedPaid, &ChatPhotoData::status);
    return static_cast<int>(count);
}

int ChatsManager::GetAllOpenedAudiosCount() const {
    std::ptrdiff_t count = 0;
    for (const auto& [id, chat] : _data->chatStates)
        count += std::ranges::count(chat.AudioMessages, AudioMessageStatus::Bought, &AudioMessageData::status);
    return static_cast<int>(count);
}

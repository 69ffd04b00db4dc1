/*
 * Keeps the `viewed` counters of chat content and answers from them whether something new is
 * waiting. The counters of photos and voice messages lie in the chat's saved record, those of
 * dates in the cutscene manager's data. A setter looks up the record, raises its counter and then
 * calls `OnViewsDataUpdated`, so a listener that asks again gets the new answer. A chat or an item
 * without a record is passed over without an event.
 */
#include "game/Managers/Chat/ChatContentViewsController.h"

#include "game/Cutscene/CutsceneManager.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Extensions/CollectionExtensions.h"
#include "game/Game.h"
#include "game/Managers/Chat/ChatsManagerData.h"

bool ChatContentViewsController::HasUnviewedPhotos(const CharacterInfo& character) const {
    const ChatData* chat = _chats.chatStates.Find(character.Id);
    // The photo's status plays no part: a blurred photo that was never shown counts too.
    return chat && std::ranges::count(chat->Photos, 0, &ChatPhotoData::viewed) > 0;
}

bool ChatContentViewsController::HasUnviewedAudioMessages(const CharacterInfo& character) const {
    return std::ranges::any_of(character.audioMessagesForCurrentLanguage, [&](const AudioMessageVO& spoken) {
        // A message that has no record in the chat yet isn't reported as unviewed.
        const AudioMessageData* message = FindAudioMessage(character, spoken.id);
        return message && message->viewed == 0;
    });
}

bool ChatContentViewsController::HasUnviewedCutscenes(const CharacterInfo& character) const {
    const CutsceneManager& manager = *Game::CutsceneManager();
    const auto* dates = manager.TryGetAllCutscenesData(character.Id);
    // A date that can't be played yet isn't reported, even though its counter is 0.
    return dates && std::ranges::any_of(*dates, [&](const CutsceneData& date) {
               return date.viewedCount <= 0 && !date.IsFirstTimeComplete() &&
                      manager.CanBePlayed(character.Id, date.cutsceneId);
           });
}

void ChatContentViewsController::SetPhotoMessageViewed(const CharacterInfo& character, std::string_view photoId) {
    ChatData* chat = _chats.chatStates.Find(character.Id);
    if (!chat) return;
    ChatPhotoData* photo = TryGetFirst(chat->Photos, [=](const ChatPhotoData& one) { return one.name == photoId; });
    if (!photo) return;
    ++photo->viewed;
    OnViewsDataUpdated(ChatDataType::Photo);
}

void ChatContentViewsController::SetAllPhotoMessageViewed(const CharacterInfo& character) {
    ChatData* chat = _chats.chatStates.Find(character.Id);
    if (!chat) return;
    // Photos seen before are counted again: counters 0 and 2 become 1 and 3. The event comes once
    // for the whole chat.
    for (ChatPhotoData& photo : chat->Photos)
        ++photo.viewed;
    OnViewsDataUpdated(ChatDataType::Photo);
}

void ChatContentViewsController::SetAudioMessageViewed(const CharacterInfo& character, std::string_view audioId) {
    // Keeps to the same language list as `HasUnviewedAudioMessages`, so a record in another
    // language keeps its counter.
    if (!std::ranges::count(character.audioMessagesForCurrentLanguage, audioId, &AudioMessageVO::id)) return;
    AudioMessageData* message = FindAudioMessage(character, audioId);
    if (!message) return;
    ++message->viewed;
    OnViewsDataUpdated(ChatDataType::AudioMessages);
}

void ChatContentViewsController::SetAllAudioMessagesViewed(const CharacterInfo& character) {
    // Each message that has a record sends its own event, unlike the photos above.
    for (const AudioMessageVO& spoken : character.audioMessagesForCurrentLanguage)
        SetAudioMessageViewed(character, spoken.id);
}

void ChatContentViewsController::SetCutsceneViewed(const CharacterInfo& character, std::string_view cutsceneId) {
    CutsceneData* date = Game::CutsceneManager()->TryGetCutsceneData(character.Id, cutsceneId);
    if (!date) return;
    ++date->viewedCount;
    OnViewsDataUpdated(ChatDataType::Cutscenes);
}

AudioMessageData* ChatContentViewsController::FindAudioMessage(const CharacterInfo& character,
                                                               std::string_view audioId) const {
    // `_chats` is a reference, so even this const method hands out a record that the setters can
    // change. The pointer leads into the chat's vector: don't keep it while messages may be added.
    ChatData* chat = _chats.chatStates.Find(character.Id);
    if (!chat) return nullptr;
    return TryGetFirst(chat->AudioMessages, [=](const AudioMessageData& message) { return message.id == audioId; });
}

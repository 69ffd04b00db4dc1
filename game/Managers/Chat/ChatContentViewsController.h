#pragma once

#include "engine/Core/Event.h"
#include "game/Managers/Chat/ChatData.h"

class CharacterInfo;
struct ChatsManagerData;

/// Counts how often photos, voice messages and dates were shown, and tells whether a character has any that never were.
class ChatContentViewsController : public Referable {
public:
    explicit ChatContentViewsController(ChatsManagerData& chats) : _chats(chats) {}

    bool HasUnviewedPhotos(const CharacterInfo& character) const;
    /// Only messages in the player's language count.
    bool HasUnviewedAudioMessages(const CharacterInfo& character) const;
    /// Dates that were ever completed don't count.
    bool HasUnviewedCutscenes(const CharacterInfo& character) const;

    void SetPhotoMessageViewed(const CharacterInfo& character, std::string_view photoId);
    void SetAllPhotoMessageViewed(const CharacterInfo& character);
    void SetAudioMessageViewed(const CharacterInfo& character, std::string_view audioId);
    void SetAllAudioMessagesViewed(const CharacterInfo& character);
    void SetCutsceneViewed(const CharacterInfo& character, std::string_view cutsceneId);

    Event<ChatDataType> OnViewsDataUpdated;

private:
    AudioMessageData* FindAudioMessage(const CharacterInfo& character, std::string_view audioId) const;

    ChatsManagerData& _chats;
};

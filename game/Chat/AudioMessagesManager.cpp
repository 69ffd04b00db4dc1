/*
 * Answers questions about the voice messages of one character, seen through the current language.
 * Each query filters the character's own list again, so a change of language or list counts from
 * the next call on. Init must come first, because the queries use the character without a check.
 */
#include "game/Chat/AudioMessagesManager.h"

#include "game/Content/BundlePathConstructor/BundlePathConstructor.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Extensions/CollectionExtensions.h"
#include "game/Game.h"
#include "game/Managers/GameBalance.h"

static bool IsInThisLanguage(const AudioMessageVO& message) {
    return std::ranges::find(message.languages, BundlePathConstructor::GetLanguageCode()) != message.languages.end();
}

void AudioMessagesManager::Init(CharacterInfo& characterInfo) {
    _characterInfo = &characterInfo;
}

std::vector<AudioMessageVO> AudioMessagesManager::GetAvailableAudioMessages() const {
    return Where(_characterInfo->audioMessages, IsInThisLanguage);
}

// If an id occurs more than once, the first match in the current language wins. The pointer leads
// into the character's list, so it is only good until that list changes.
const AudioMessageVO* AudioMessagesManager::GetAudioMessageDataById(std::string_view id) const {
    for (const AudioMessageVO& message : _characterInfo->audioMessages)
        if (message.id == id && IsInThisLanguage(message)) return &message;
    return nullptr;
}

bool AudioMessagesManager::IsHot(std::string_view audioMessageId) const {
    const AudioMessageVO* message = GetAudioMessageDataById(audioMessageId);
    return message && message->type == AudioMessageType::Hot;
}

AudioMessagesManager::AudioMessageInfo AudioMessagesManager::GetAudioMessageInfo(std::string_view audioMessageId,
                                                                                 int seconds) const {
    const AudioMessageType type = IsHot(audioMessageId) ? AudioMessageType::Hot : AudioMessageType::Default;
    return {Game::GameBalance()->AudioMessagePricesConfig()->GetPrice(type, seconds), type};
}

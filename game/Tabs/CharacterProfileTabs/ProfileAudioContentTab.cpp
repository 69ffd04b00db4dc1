#include "game/Tabs/CharacterProfileTabs/ProfileAudioContentTab.h"

#include "engine/Scene/Template.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Extensions/CollectionExtensions.h"
#include "game/Game.h"
#include "game/Managers/Audio/AudioManager.h"
#include "game/Managers/ChatContentViewsController.h"
#include "game/Managers/ChatsManager.h"

REGISTER_COMPONENT(ProfileAudioContentTab)

Task<bool> ProfileAudioContentTab::LoadContent(CancellationToken) {
    if (!_info->audioMessages.empty()) co_return true;
    co_return co_await _info->ProcessAudioMessagesData();
}

void ProfileAudioContentTab::ShowContent() {
    Game::ChatsManager()->FillKnownMedia(*_info);
    for (const AudioMessageVO& message : _info->audioMessagesForCurrentLanguage)
        if (AddIfNotPresent(_audioMessageIds, message.id)) AddRow(message.id);
    Game::ChatsManager()->ContentViewsController().SetAllAudioMessagesViewed(*_info);
}

/// The row only holds the place so far: nothing plays in it.
void ProfileAudioContentTab::AddRow(const std::string& audioId) {
    Template::Create(_audioMessagePrefab, _container.Get()).SetName(audioId);
}

void ProfileAudioContentTab::OnDisable() {
    if (!Game::AudioManager()) return;
    AudioSourcePlayer& player = Game::AudioManager()->GetAudioMessagesSourcePlayer();
    const ClipPtr& clip = player.AudioSource().CurrentClip();
    const bool isOurs = clip && std::ranges::find(_audioMessageIds, clip->Name()) != _audioMessageIds.end();
    if (isOurs && player.CurrentState() == AudioSourcePlayer::State::Playing) player.Pause();
}

/*
 * Fills a profile tab with rows of voice messages. The base class awaits LoadContent and, if it
 * gives true, calls ShowContent, which adds the rows and marks the messages as viewed. The ids in
 * `_audioMessageIds` prevent double rows and also tell, when the tab is left, whether the current
 * clip is one of its own.
 */
#include "game/Tabs/CharacterProfileTabs/ProfileAudioContentTab.h"

#include "engine/Scene/Template.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Extensions/CollectionExtensions.h"
#include "game/Game.h"
#include "game/Helpers/AssetAsyncLoad/AudioAsyncLoader.h"
#include "game/Managers/Audio/AudioManager.h"
#include "game/Managers/Chat/ChatContentViewsController.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/UIElements/ProfileScreen/ProfileAudioMessageView.h"

REGISTER_COMPONENT(ProfileAudioContentTab)

Task<bool> ProfileAudioContentTab::LoadContent(CancellationToken) {
    return _info->ProcessAudioMessagesData();
}

void ProfileAudioContentTab::ShowContent() {
    Game::ChatsManager()->FillKnownMedia(*_info);
    _audioMessagesManager.Init(*_info);
    _audioAsyncLoader = Game::AudioAsyncLoaderCache()->Get(*_info);
    // This runs again after each load while the old rows stay: with rows for a and b, a load of a,
    // b and c adds only c.
    for (const AudioMessageVO& message : _audioMessagesManager.GetAvailableAudioMessages())
        if (AddIfNotPresent(_audioMessageIds, message.id)) AddRow(message.id);
    Game::ChatsManager()->ContentViewsController().SetAllAudioMessagesViewed(*_info);
}

void ProfileAudioContentTab::AddRow(const std::string& audioId) {
    Template::Create<ProfileAudioMessageView>(_audioMessagePrefab, _container.Get())
        .Initialize(audioId, *_info, _audioMessagesManager, *_audioAsyncLoader, GetSourceInfo(*_info));
}

void ProfileAudioContentTab::OnDisable() {
    AudioSourcePlayer& player = Game::AudioManager()->GetAudioMessagesSourcePlayer();
    const ClipPtr& clip = player.AudioSource().CurrentClip();
    // The player is shared, so its clip may come from elsewhere. The match relies on clips being
    // named by their message id.
    const bool isOurs = clip && std::ranges::find(_audioMessageIds, clip->Name()) != _audioMessageIds.end();
    if (isOurs && player.CurrentState() == AudioSourcePlayer::State::Playing) player.Pause();
}

#pragma once

#include "game/Chat/AudioMessagesManager.h"
#include "game/Tabs/CharacterProfileTabs/ProfileContentTab.h"

class AudioAsyncLoader;

/// The voice messages of a character in the player's language, loaded each time the tab is shown. Playback stops when
/// the tab is left.
class ProfileAudioContentTab : public ProfileContentTab {
    COMPONENT(ProfileAudioContentTab, ProfileContentTab, _audioMessagePrefab)

protected:
    void OnDisable() override;
    ChatDataType ContentType() const override { return ChatDataType::AudioMessages; }
    Task<bool> LoadContent(CancellationToken token) override;
    void ShowContent() override;
    bool IsLoadedEachTime() const override { return true; }

private:
    void AddRow(const std::string& audioId);

    std::string _audioMessagePrefab = "UIElements/ProfileScreen/ProfileAudioMessage";

    AudioMessagesManager _audioMessagesManager;
    std::shared_ptr<AudioAsyncLoader> _audioAsyncLoader;
    std::vector<std::string> _audioMessageIds;
};

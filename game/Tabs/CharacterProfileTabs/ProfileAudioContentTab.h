#pragma once

#include "game/Chat/AudioMessagesManager.h"
#include "game/Tabs/CharacterProfileTabs/ProfileContentTab.h"

class AudioAsyncLoader;

/// Her voice messages in the player's language, to be heard again. One that plays stops when the page is left.
class ProfileAudioContentTab : public ProfileContentTab {
    COMPONENT(ProfileAudioContentTab, ProfileContentTab, _audioMessagePrefab)

protected:
    void OnDisable() override;
    ChatDataType ContentType() const override { return ChatDataType::AudioMessages; }
    Task<bool> LoadContent(CancellationToken token) override;
    void ShowContent() override;
    void OnShownAgain() override { ShowContent(); }

private:
    void AddRow(const std::string& audioId);

    std::string _audioMessagePrefab = "UIElements/ProfileScreen/ProfileAudioMessage";

    AudioMessagesManager _audioMessagesManager;
    std::shared_ptr<AudioAsyncLoader> _audioAsyncLoader;
    std::vector<std::string> _audioMessageIds;
};

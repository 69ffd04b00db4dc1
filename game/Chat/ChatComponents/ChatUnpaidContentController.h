#pragma once

#include "engine/Sound/Clip.h"
#include "engine/Ui/Button.h"
#include "game/Chat/MediaPrice.h"
#include "game/Helpers/AssetAsyncLoad/IAssetLoader.h"

#include <optional>

class ChatScrollController;

/// The button that scrolls to the locked photos and voice messages of a chat: first to the most expensive one that the
/// player can afford, then from newer to older ones, and round again.
class ChatUnpaidContentController : public Component {
    COMPONENT(ChatUnpaidContentController, Component, _goToContentButton, _inactiveState, _activeState)

public:
    static constexpr const char* LogChannel = "ChatUnpaidContentController";

    /// The photo manager must live as long as this component.
    void Init(ChatScrollController& chatScrollController, CharacterInfo& characterInfo,
              const PhotoManager& photoManager, const AudioMessagesManager& audioMessagesManager,
              IAssetLoader<ClipPtr>& audioAsyncLoader);
    /// Call this when the list of messages was rebuilt.
    void Reset();

protected:
    void OnCreate() override;

private:
    struct ContentItem {
        int MessageIndex = 0;
        bool IsPhoto = false;
        std::string AssetId;
        std::optional<MediaPrice> Price;  ///< empty for a voice message that isn't loaded
    };

    void CreateDigestForMessage(int index);
    void OnClipStateChanged(const std::string& audioId, LoadingState state, const ClipPtr& clip);
    void RemoveWhatIsBought();
    bool IsLocked(const ContentItem& item) const;
    bool IsAffordable(const ContentItem& item) const;
    void SyncLook();
    void SyncButton();

    void OnGoToContentClicked();
    int FindStartContentDigestIndex() const;
    int Count() const { return static_cast<int>(_contentDigest.size()); }
    int MessageAt(int position) const { return _contentDigest[static_cast<std::size_t>(position)].MessageIndex; }

    Ref<Button> _goToContentButton;
    Ref<Object> _inactiveState;
    Ref<Object> _activeState;  ///< shown when the player can pay for one of them

    Ref<ChatScrollController> _chatScrollController;
    Ref<CharacterInfo> _characterInfo;
    const PhotoManager* _photoManager = nullptr;
    AudioMessagesManager _audioMessagesManager;
    Ref<IAssetLoader<ClipPtr>> _audioAsyncLoader;
    std::vector<ContentItem> _contentDigest;        ///< in the order of their messages
    std::optional<int> _currentContentDigestIndex;  ///< empty: the next tap begins anew
};

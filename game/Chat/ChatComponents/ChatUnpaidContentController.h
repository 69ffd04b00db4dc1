#pragma once

#include "engine/Sound/Clip.h"
#include "engine/Ui/Button.h"
#include "game/Chat/MediaPrice.h"
#include "game/Helpers/AssetAsyncLoad/IAssetLoader.h"

#include <optional>

class ChatScrollController;

/// The button that leads to the photos and voices of a chat which are still locked: first to the dearest one that the
/// player can pay for, then from newer to older ones and round again.
class ChatUnpaidContentController : public Component {
    COMPONENT(ChatUnpaidContentController, Component, _goToContentButton, _inactiveState, _activeState)

public:
    static constexpr const char* LogChannel = "ChatUnpaidContentController";

    /// The photo manager must live as long as this does.
    void Init(ChatScrollController& chatScrollController, CharacterInfo& characterInfo,
              const PhotoManager& photoManager, const AudioMessagesManager& audioMessagesManager,
              IAssetLoader<ClipPtr>& audioAsyncLoader);
    /// The list of messages has been made anew.
    void Reset();

protected:
    void OnCreate() override;

private:
    struct ContentItem {
        int MessageIndex = 0;
        bool IsPhoto = false;
        std::string AssetId;
        std::optional<MediaPrice> Price;  ///< a voice has none until it has come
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
    Ref<Object> _activeState;  ///< the player can pay for one

    Ref<ChatScrollController> _chatScrollController;
    Ref<CharacterInfo> _characterInfo;
    const PhotoManager* _photoManager = nullptr;
    AudioMessagesManager _audioMessagesManager;
    Ref<IAssetLoader<ClipPtr>> _audioAsyncLoader;
    std::vector<ContentItem> _contentDigest;        ///< in the order of their messages
    std::optional<int> _currentContentDigestIndex;  ///< nothing: the next tap begins a tour
};

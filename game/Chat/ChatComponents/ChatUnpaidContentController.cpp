/*
 * Keeps a digest of the chat's locked photos and voice messages and drives the button that scrolls
 * to them. Reset fills the digest from the whole list, a new message may add an item, and
 * RemoveWhatIsBought takes out what has been unlocked. A voice message gets its price later, when
 * its clip is loaded. Changes of the digest, the scroll position or the player's money end in
 * SyncButton or SyncLook, which decide whether the button is shown and how it looks.
 */
#include "game/Chat/ChatComponents/ChatUnpaidContentController.h"

#include "game/Chat/ChatScroll/ChatScrollController.h"
#include "game/Chat/InkTags/TagsUtil.h"
#include "game/Currencies/CurrenciesManager.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Extensions/ComponentExtensions.h"
#include "game/Game.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Player/Player.h"
#include "game/Utils/Tirvo.h"

REGISTER_COMPONENT(ChatUnpaidContentController)

void ChatUnpaidContentController::OnCreate() {
    _goToContentButton->OnClick.Add(this, &ChatUnpaidContentController::OnGoToContentClicked);
    SetActive(_goToContentButton, false);
}

void ChatUnpaidContentController::Init(ChatScrollController& chatScrollController, CharacterInfo& characterInfo,
                                       const PhotoManager& photoManager,
                                       const AudioMessagesManager& audioMessagesManager,
                                       IAssetLoader<ClipPtr>& audioAsyncLoader) {
    // A second call would add every listener again, so it is refused.
    if (_chatScrollController) return Tirvo::LogError("Init was called multiple times", LogChannel);
    _chatScrollController = &chatScrollController;
    _characterInfo = &characterInfo;
    _photoManager = &photoManager;
    // This manager is copied, while the photo manager is kept as a pointer.
    _audioMessagesManager = audioMessagesManager;
    _audioAsyncLoader = &audioAsyncLoader;

    audioAsyncLoader.OnAssetLoadingStateChanged.Add(this, &ChatUnpaidContentController::OnClipStateChanged);
    chatScrollController.OnScrollPositionChanged.Add(this, &ChatUnpaidContentController::SyncButton);
    chatScrollController.OnMessageViewAdded.Add(this, [this](const ChatScrollController::MessageViewData& added) {
        // The typing dots may be the last entry.
        CreateDigestForMessage(_chatScrollController->MessageViewDataProvider().FindLastIndex(
            [&](const auto& entry) { return entry.Message == added.Message; }));
        // A new message ends the round, so the next tap chooses its start again from the longer
        // digest.
        _currentContentDigestIndex.reset();
        SyncButton();
    });
    // No tap is taken while the list scrolls to an index, so the round can't run ahead of the
    // screen.
    chatScrollController.OnScrollStateChanged.Add(this, [this](ChatScrollState state) {
        _goToContentButton->SetInteractable(state != ChatScrollState::ScrollToIndex);
    });
    chatScrollController.OnJumpedToEnd.Add(this, [this] {
        _currentContentDigestIndex.reset();
        SyncButton();
    });
    Game::ChatsManager()->OnDataStateUpdated.Add(this, [this](ChatDataType) { RemoveWhatIsBought(); });
    Game::CurrenciesManager()->OnCurrencyAmountChanged.Add(this, [this](CurrencyType) { SyncButton(); });
    Game::Player()->OnGemsChanged.Add(this, [this](auto&&...) { SyncButton(); });
    Reset();
}

void ChatUnpaidContentController::Reset() {
    // The items hold message indexes, which a rebuilt list makes stale, so the digest is built
    // again from nothing.
    _contentDigest.clear();
    _currentContentDigestIndex.reset();
    for (int index = 0; index <= _chatScrollController->LastViewDataIndex(); ++index)
        CreateDigestForMessage(index);
    SyncButton();
}

void ChatUnpaidContentController::CreateDigestForMessage(int index) {
    const ChatMessage* message = _chatScrollController->MessageViewDataProvider()[index].Message;
    if (!message || (message->Type != ChatMessageType::Photo && message->Type != ChatMessageType::Audio)) return;
    ContentItem item{
        index, message->Type == ChatMessageType::Photo, TagsUtil::GetIdFromMetadata(message->Metadata), {}};
    if (!IsLocked(item)) return;
    // A photo's price is known at once. A voice message's price depends on the length of its clip,
    // so it stays empty until OnClipStateChanged.
    if (item.IsPhoto) {
        item.Price = MediaPrice::Of(_photoManager->GetPhotoParams(item.AssetId));
        return _contentDigest.push_back(item);
    }
    // A voice message that occurs twice is listed once, at its first entry. OnClipStateChanged
    // prices the first item with the id, so a second one would stay without a price.
    if (std::ranges::find(_contentDigest, item.AssetId, &ContentItem::AssetId) != _contentDigest.end()) return;
    // The item is added before the request, so that it can be found even if the loader reports the
    // clip at once.
    _contentDigest.push_back(item);
    _audioAsyncLoader->Request(item.AssetId);
}

void ChatUnpaidContentController::OnClipStateChanged(const std::string& audioId, LoadingState, const ClipPtr& clip) {
    const auto item = std::ranges::find(_contentDigest, audioId, &ContentItem::AssetId);
    // The loader also reports states without a clip, and clips that aren't in the digest. An item
    // that has its price keeps it.
    if (!clip || item == _contentDigest.end() || item->Price) return;
    // The length is cut to whole seconds: 12.9 counts as 12.
    item->Price = MediaPrice::Of(_audioMessagesManager.GetAudioMessageInfo(audioId, static_cast<int>(clip->Seconds())));
    SyncLook();
}

void ChatUnpaidContentController::RemoveWhatIsBought() {
    const int before = Count();
    // Runs backwards, so that an erased item doesn't shift those still to be checked.
    for (int i = before - 1; i >= 0; --i) {
        const auto item = _contentDigest.begin() + i;
        if (IsLocked(*item)) continue;
        _contentDigest.erase(item);
        // Keeps the round at its item: with position 2, erasing item 0 gives 1. If the current
        // item itself goes, the position stays, and the next tap still leads to its older
        // neighbour: of 3 items the last is erased at position 2, and (2 + 2 - 1) % 2 = 1.
        if (_currentContentDigestIndex && i < *_currentContentDigestIndex) --*_currentContentDigestIndex;
    }
    if (_contentDigest.empty()) _currentContentDigestIndex.reset();
    if (Count() != before) SyncButton();
}

bool ChatUnpaidContentController::IsLocked(const ContentItem& item) const {
    return item.IsPhoto ? Game::ChatsManager()->IsChatPhotoBlurred(*_characterInfo, item.AssetId)
                        : Game::ChatsManager()->IsAudioMessageNotBought(*_characterInfo, item.AssetId);
}

bool ChatUnpaidContentController::IsAffordable(const ContentItem& item) const {
    // Gems or tickets are enough, each for the full price. Without a price the answer is no.
    return item.Price && (Game::Player()->Gems() >= item.Price->Gems ||
                          Game::CurrenciesManager()->GetAmount(item.Price->TicketsType) >= item.Price->Tickets);
}

void ChatUnpaidContentController::SyncLook() {
    const bool canPay = std::ranges::any_of(_contentDigest, [this](const auto& item) { return IsAffordable(item); });
    _activeState->SetActive(canPay);
    _inactiveState->SetActive(!canPay);
}

void ChatUnpaidContentController::SyncButton() {
    SyncLook();
    // A single item that is already on the screen needs no button. With two or more the button
    // stays, because there is another one to go to.
    SetActive(_goToContentButton,
              Count() > 1 || (Count() == 1 && !_chatScrollController->IsMessageVisible(MessageAt(0))));
}

void ChatUnpaidContentController::OnGoToContentClicked() {
    if (_contentDigest.empty()) return;
    int position = _currentContentDigestIndex.value_or(FindStartContentDigestIndex());
    // The first tap goes to the start item, unless that is visible already. Later taps go one item
    // back, and from the oldest to the newest: with 3 items, position 0 gives (0 + 3 - 1) % 3 = 2.
    if (_currentContentDigestIndex || _chatScrollController->IsMessageVisible(MessageAt(position)))
        position = (position + Count() - 1) % Count();
    _currentContentDigestIndex = position;
    _chatScrollController->ScrollToIndex(MessageAt(position));
}

int ChatUnpaidContentController::FindStartContentDigestIndex() const {
    int start = Count() - 1;
    int dearest = -1;
    for (int i = Count() - 1; i >= 0; --i) {
        const ContentItem& item = _contentDigest[static_cast<std::size_t>(i)];
        // Going from new to old and skipping equal prices lets the newest of the dearest win. With
        // 60 gems, no tickets and prices of 30, 50, 50 and 80, the start is item 2. If nothing is
        // affordable, the newest item remains.
        if (!IsAffordable(item) || item.Price->Gems <= dearest) continue;
        dearest = item.Price->Gems;
        start = i;
    }
    return start;
}

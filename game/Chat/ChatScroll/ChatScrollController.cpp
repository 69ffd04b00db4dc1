/*
 * Keeps views for a window of the chat history and decides how the list moves when messages
 * arrive, the player scrolls or the lower edge changes. Messages go from the history into
 * `_messageViewData`, and a proxy over it makes and releases their views. The scroll state settles
 * who leads: in `Chat` the list follows the end, in `ManualScroll` the messages in sight are held
 * still, and in `ScrollToIndex` jumps to the end are refused. `Init` must come first, since it
 * sets the managers and the proxy.
 */
#include "game/Chat/ChatScroll/ChatScrollController.h"

#include "game/Chat/ChatComponents/ChatObjectsManager.h"
#include "game/Chat/ChatComponents/ChatRunner.h"
#include "game/Chat/InkSave/ChatHistoryManager.h"
#include "game/Chat/InkTags/CharEmojiData.h"
#include "game/UIElements/ScrollToCenterHelper.h"
#include "game/Utils/Tirvo.h"

#include <fmt/format.h>

REGISTER_COMPONENT(ChatScrollController)

void ChatScrollController::Init(ChatObjectsManager& chatObjectsManager, ChatHistoryManager& chatHistoryManager,
                                ChatRunner& chatRunner) {
    _chatObjectsManager = &chatObjectsManager;
    _chatHistoryManager = &chatHistoryManager;
    chatRunner.OnTyping.Add(
        this, [this](ChatRunner::TypingState state) { SetTyping(state == ChatRunner::TypingState::Started); });
    chatHistoryManager.OnMessageAdded.Add(this, &ChatScrollController::OnMessageAdded);
    _scrollRect->OnMoved.Add(this, &ChatScrollController::OnScrollValueChanged);
    _list->OnShifted.Add(this, &ChatScrollController::HideShift);
    ReadHistory();
}

void ChatScrollController::ReadHistory() {
    // The views are created afterwards, or there would be one for every message.
    _activeViewItems = {};
    _messageViewData.Clear();
    // The entries point into the history's own storage, so they hold good while its messages keep
    // their addresses.
    for (const ChatMessage& message : _chatHistoryManager->ChatHistory())
        _messageViewData.AddLast({&message});
    _activeViewItems = MakeOwn<DataViewProxy<MessageViewData, Ref<ChatObject>>>(
        _messageViewData, std::bind_front(&ChatScrollController::CreateView, this),
        [](const Ref<ChatObject>& view) { view->Release(); });
}

void ChatScrollController::LoadLastMessages() {
    const int last = LastViewDataIndex();
    _list->StopGliding();
    _activeViewItems->Load(std::max(0, last - InitialMessagesCount + 1), last);
}

void ChatScrollController::Reset() {
    Tweens::KillOf(*_scrollRect);
    _activeViewItems->ReleaseAfterFastScroll();
    _activeViewItems->Release();
    ReadHistory();
    // `JumpToEnd` does nothing in the `ScrollToIndex` state, so a scroll cut short above has to
    // give up that state first.
    SetState(ChatScrollState::Chat);
    JumpToEnd();
}

Ref<ChatObject> ChatScrollController::CreateView(const MessageViewData& data, bool addLast) {
    // An entry without a message stands for typing. `_newMessage` is set just while
    // `OnMessageAdded` appends its entry, so a view made later for the same message doesn't count
    // as new.
    ChatObject& view = data.Message ? _chatObjectsManager->CreateMessage(*data.Message, data.Message == _newMessage)
                                    : _chatObjectsManager->CreateTypingMessage();
    view.GetObject().SetSiblingIndex(addLast ? -1 : 0);
    return &view;
}

bool ChatScrollController::IsTyping() const {
    return _messageViewData.Count() > 0 && !_messageViewData[LastViewDataIndex()].Message;
}

// Typing has no flag of its own: it is an entry without a message at the end of the data. The
// early return prevents a second such entry, and the removal of a real message.
void ChatScrollController::SetTyping(bool isTyping) {
    if (isTyping == IsTyping()) return;
    if (isTyping) return _messageViewData.AddLast({});
    _messageViewData.Remove(LastViewDataIndex());
}

void ChatScrollController::OnMessageAdded(const ChatMessage& message, ChatMessageSource source) {
    if (source == ChatMessageSource::Load) return;
    const bool isLedElsewhere = _scrollState == ChatScrollState::ScrollToIndex;
    if (message.Type == ChatMessageType::UserChoice) JumpToEnd();

    const bool wasTyping = IsTyping();
    // The typing entry is taken out and put back around the new message, so that it stays last.
    SetTyping(false);
    const MessageViewData entry{&_chatHistoryManager->ChatHistory().back()};
    _newMessage = entry.Message;
    _messageViewData.AddLast(entry);
    _newMessage = nullptr;
    SetTyping(wasTyping);

    // While the newest entry is loaded, the start of the window moves along, so views don't pile
    // up in a long chat. With the first visible index at 40 and a reserve of 5, it becomes 35.
    if (!isLedElsewhere && _activeViewItems->LastIndex() == LastViewDataIndex())
        if (const auto first = TryGetVisibleFirstIndex())
            _activeViewItems->ModifyFirst(std::max(*first - AdditionalElements, 0));
    OnMessageViewAdded(entry);
}

void ChatScrollController::JumpToEnd() {
    if (_scrollState == ChatScrollState::ScrollToIndex) return;
    const bool isNear = IsLastMessageVisible();
    if (!isNear) LoadLastMessages();
    const float way = -_list->Place().Position().Y;
    _scrollRect->Stop();
    // The end is where the list's Y is 0: from -300 the way is 300. If the last message was
    // visible, `Glide` lowers the views by the same 300, so they start where they were and slide
    // up.
    MoveList(way);
    if (isNear) _list->Glide(way);
    Layout::Run();
    SetState(ChatScrollState::Chat);
    OnJumpedToEnd();
}

void ChatScrollController::ScrollToIndex(int index) {
    if (index < 0 || index > LastViewDataIndex())
        return Tirvo::LogError(fmt::format("ScrollToIndex: index is out of range, index = {}", index));
    if (_scrollState == ChatScrollState::ScrollToIndex) return;
    SetState(ChatScrollState::ScrollToIndex);
    _list->StopGliding();
    // The target may be far outside the window. Its view has to be loaded before it is
    // dereferenced below, and laid out before its position can be scrolled to.
    _activeViewItems->PrepareForFastScroll(std::max(index - AdditionalElements, 0),
                                           std::min(index + AdditionalElements, LastViewDataIndex()));
    Layout::Run();
    const Object& target = TryGetChatObject(index)->GetObject();
    ScrollToCenterHelper::ScrollToCenter(*_scrollRect, target, true, 0, _scrollDuration, _scrollEase)
        ->OnStep([this] { OnScrollPositionChanged(); })
        ->OnComplete([this] {
            _activeViewItems->ReleaseAfterFastScroll();
            UpdateVisibleMessages();
            SetState(FindState());
        });
}

void ChatScrollController::OnScrollValueChanged() {
    if (_scrollState != FindState()) SetState(FindState());
    const float position = _scrollRect->NormalizedPosition().Y;
    // At either end of the loaded views the window has to move, or the player could scroll no
    // further.
    if (_scrollState == ChatScrollState::ManualScroll && (position >= 1 || position <= 0)) UpdateVisibleMessages();
    OnScrollPositionChanged();
}

void ChatScrollController::UpdateVisibleMessages() {
    const auto first = TryGetVisibleFirstIndex();
    const auto last = TryGetVisibleLastIndex();
    if (!first || !last) return;
    _activeViewItems->Slide(std::max(*first - AdditionalElements, 0),
                            std::min(*last + AdditionalElements, LastViewDataIndex()));
    // The new views get their seats now, and any shift they cause reaches `HideShift` at once.
    Layout::Run();
}

bool ChatScrollController::IsFollowing() const {
    return _scrollState == ChatScrollState::Chat && !_scrollRect->IsDragging();
}

// While following, the views glide to their new seats. Otherwise the list moves the opposite way:
// a shift of 76 takes it from -300 to -376, and what the player is reading stays in place.
void ChatScrollController::HideShift(float shift) {
    if (IsFollowing()) return _list->Glide(shift);
    MoveList(-shift);
}

void ChatScrollController::MoveList(float by) {
    _scrollRect->SetContentPosition(_list->Place().Position() + Vec2{0, by});
}

void ChatScrollController::SetLowerEdge(float height) {
    const Vec2 lowerLeft = Place().OffsetMin();
    Place().SetOffsets({lowerLeft.X, height}, Place().OffsetMax());
    // Raising the edge from 100 to 400 moves the list by -300 within the visible area, so the
    // messages stay still on the screen. When following, they ride up with the edge.
    if (!IsFollowing()) MoveList(lowerLeft.Y - height);
}

ChatScrollState ChatScrollController::FindState() const {
    const bool isAtEnd = _messageViewData.Count() == 0 || IsLastMessageVisible();
    return isAtEnd ? ChatScrollState::Chat : ChatScrollState::ManualScroll;
}

void ChatScrollController::SetState(ChatScrollState state) {
    _scrollState = state;
    _scrollRect->SetEnabled(state != ChatScrollState::ScrollToIndex);
    OnScrollStateChanged(state);
}

ChatObject* ChatScrollController::TryGetChatObject(int index) const {
    const Ref<ChatObject>* view = _activeViewItems ? _activeViewItems->TryGetElement(index) : nullptr;
    return view ? view->Get() : nullptr;
}

bool ChatScrollController::IsMessageVisible(int index) const {
    const ChatObject* view = TryGetChatObject(index);
    // A view that was never laid out has no seat, and would count as out of sight.
    if (view && !view->Seated) Layout::Run();
    return view && _list->IsInSight(*view);
}

std::optional<int> ChatScrollController::TryGetVisibleFirstIndex() const {
    // Pending changes must reach the seats before the scan, which goes from the oldest loaded view
    // to the newest.
    Layout::Run();
    for (int index = _activeViewItems->FirstIndex(); index <= _activeViewItems->LastIndex(); ++index)
        if (IsMessageVisible(index)) return index;
    return {};
}

std::optional<int> ChatScrollController::TryGetVisibleLastIndex() const {
    Layout::Run();
    for (int index = _activeViewItems->LastIndex(); index >= _activeViewItems->FirstIndex(); --index)
        if (IsMessageVisible(index)) return index;
    return {};
}

// Acts on loaded views; for an index outside the window nothing happens.
void ChatScrollController::AddCharEmoji(int messageIndex, const CharEmojiData& emoji) {
    if (ChatObject* view = TryGetChatObject(messageIndex)) _chatObjectsManager->AddCharEmoji(*view, emoji.emojiName);
}

void ChatScrollController::LoadCharEmoji(int messageIndex, const std::string& emojiName) {
    if (ChatObject* view = TryGetChatObject(messageIndex)) _chatObjectsManager->LoadEmoji(*view, emojiName, true);
}

void ChatScrollController::AddPlayerEmoji(int messageIndex, const std::string& arguments, const std::string& saveId) {
    if (ChatObject* view = TryGetChatObject(messageIndex))
        _chatObjectsManager->AddPlayerEmoji(*view, arguments, saveId);
}

void ChatScrollController::RemoveEmoji(int messageIndex) {
    if (ChatObject* view = TryGetChatObject(messageIndex)) view->ReleaseEmoji();
}

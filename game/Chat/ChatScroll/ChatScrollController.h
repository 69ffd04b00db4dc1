#pragma once

#include "engine/Ui/ScrollView.h"
#include "game/Chat/ChatScroll/ChatMessageList.h"
#include "game/Chat/ChatScroll/DataViewProxy.h"
#include "game/Chat/IChatScroll.h"
#include "game/Chat/InkSave/ChatMessage.h"

class ChatHistoryManager;
class ChatObjectsManager;
class ChatRunner;

enum class ChatScrollState {
    Chat = 0,          ///< the newest message is visible, and the list follows new ones
    ManualScroll = 1,  ///< the player reads older messages, and the list stays in place
    ScrollToIndex = 2
};

/// The scrolling list of a chat's messages. Only the visible ones and a few on each side have views. An entry has the
/// index of its message in the history; the typing dots are one more entry at the end.
class ChatScrollController : public Component, public IChatScroll {
    COMPONENT(ChatScrollController, Component, _scrollRect, _list, _scrollDuration, _scrollEase)

public:
    static constexpr const char* LogChannel = "ChatScreen.Scroll";
    static constexpr int InitialMessagesCount = 20;
    static constexpr int AdditionalElements = 10;

    struct MessageViewData {
        const ChatMessage* Message = nullptr;  ///< null for the typing dots
    };

    /// Also raised when the state stays the same.
    Event<ChatScrollState> OnScrollStateChanged;
    Event<> OnScrollPositionChanged;
    Event<const MessageViewData&> OnMessageViewAdded;
    Event<> OnJumpedToEnd;

    void Init(ChatObjectsManager& chatObjectsManager, ChatHistoryManager& chatHistoryManager, ChatRunner& chatRunner);
    void LoadLastMessages();
    /// Call this when the history was replayed again.
    void Reset();
    /// Sets how far above the lower edge of the screen the list ends.
    void SetLowerEdge(float height);

    void JumpToEnd() override;
    /// Scrolls until this entry is in the middle. Touches are ignored meanwhile.
    void ScrollToIndex(int index);

    ChatScrollState State() const { return _scrollState; }
    Object& ChatContainer() const { return _list->GetObject(); }
    const DataViewProvider<MessageViewData>& MessageViewDataProvider() const { return _messageViewData; }
    int LastViewDataIndex() const { return _messageViewData.Count() - 1; }
    /// Null for an entry without a view.
    ChatObject* TryGetChatObject(int index) const;
    bool IsMessageVisible(int index) const;
    bool IsLastMessageVisible() const { return IsMessageVisible(LastViewDataIndex()); }
    std::optional<int> TryGetVisibleFirstIndex() const;
    std::optional<int> TryGetVisibleLastIndex() const;

    void AddCharEmoji(int messageIndex, const CharEmojiData& emoji) override;
    void LoadCharEmoji(int messageIndex, const std::string& emojiName) override;
    void AddPlayerEmoji(int messageIndex, const std::string& arguments, const std::string& saveId) override;
    void RemoveEmoji(int messageIndex) override;

private:
    void ReadHistory();
    Ref<ChatObject> CreateView(const MessageViewData& data, bool addLast);
    void SetTyping(bool isTyping);
    bool IsTyping() const;
    void OnMessageAdded(const ChatMessage& message, ChatMessageSource source);
    void OnScrollValueChanged();
    void UpdateVisibleMessages();
    bool IsFollowing() const;
    void HideShift(float shift);
    void MoveList(float by);
    ChatScrollState FindState() const;
    void SetState(ChatScrollState state);

    Ref<ScrollView> _scrollRect;
    Ref<ChatMessageList> _list;
    float _scrollDuration = 0.5f;
    Ease _scrollEase = Ease::Curve::OutQuint;

    Ref<ChatHistoryManager> _chatHistoryManager;
    Ref<ChatObjectsManager> _chatObjectsManager;
    DataViewProvider<MessageViewData> _messageViewData;
    Own<DataViewProxy<MessageViewData, Ref<ChatObject>>> _activeViewItems;
    const ChatMessage* _newMessage = nullptr;  ///< while it is being added
    ChatScrollState _scrollState = ChatScrollState::Chat;
};

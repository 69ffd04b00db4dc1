#pragma once

#include "game/Chat/ChatObjects/ChatObject.h"
#include "game/Chat/InkSave/ChatMessage.h"
#include "game/Pool/MultiTypePoolManager.h"

class AudioAsyncLoader;
class AudioMessagesManager;
class ChatHistoryManager;
class ChatPlayerEmoji;
class PhotoAsyncLoader;
class PhotoManager;
class StoryScreen;

/// Creates the views of messages and of their emoji. They come from pools that live as long as the screen.
class ChatObjectsManager : public Component {
    COMPONENT(ChatObjectsManager, Component, _messageSizeMultiplier)

public:
    static constexpr const char* LogChannel = "ChatObjectsManager";

    /// What the views of a chat need.
    struct Chat {
        Ref<Object> Container;
        Ref<StoryScreen> Screen;  ///< has the character and the source of purchases
        Ref<ChatHistoryManager> History;
        Ref<ChatThemeLocalManager> Theme;
        std::shared_ptr<PhotoAsyncLoader> Photos;
        std::shared_ptr<AudioAsyncLoader> Voices;
        const PhotoManager* PhotoPrices = nullptr;
        const AudioMessagesManager* VoicePrices = nullptr;
    };

    Event<float> OnPhotoUnblured;  ///< with the seconds until it is sharp
    Event<> OnPhotoUblurAnimationCompleted;
    Event<> OnAudioMessagePurchased;
    /// Raised for the first emoji on a message, with its progress points.
    Event<float> OnEmojiAccepted;

    void Init(Chat chat);

    /// A new message springs in with a sound; an old one gets its saved emoji. Raises an error for a message without a
    /// type.
    ChatObject& CreateMessage(const ChatMessage& message, bool isNew);
    /// The bubble with the three dots.
    ChatObject& CreateTypingMessage();

    void AddCharEmoji(ChatObject& view, const std::string& emojiName);
    /// Offers the two emoji a moment later, unless the view has been released by then.
    void AddPlayerEmoji(ChatObject& view, const std::string& arguments, const std::string& saveId);
    /// Shows a saved emoji: the character's on a message of the player, or the player's on a message of the character.
    void LoadEmoji(ChatObject& view, const std::string& emojiName, bool isOutMessage);

protected:
    void OnCreate() override;

private:
    template <class View>
    View& Take(const char* suffix = "");
    template <class Emoji>
    Emoji& Attach(ChatObject& view);

    ChatObject& TakeView(const ChatMessage& message);
    ChatObject& CreateBubble(const ChatMessage& message, const char* suffix);
    ChatObject& CreatePhoto(const std::string& photoId);
    ChatObject& CreateAudioMessage(const std::string& audioMessageId);
    ChatObject& CreateChatSystemMessage(std::string_view headerKey, std::string_view descriptionKey);

    void ProcessEmoji(const ChatMessage& message, ChatObject& view);
    Routine OfferPlayerEmoji(ChatObject& view, std::string arguments, std::string saveId);
    ChatPlayerEmoji* CreatePlayerEmoji(ChatObject& view, std::string arguments, const std::string& saveId);
    void AcceptEmojiChoice(float fillBarValue, const std::string& emojiName, const std::string& saveId);

    float _messageSizeMultiplier = 0.692f;  ///< how much of the chat's width a bubble may take

    std::optional<MultiTypePoolManager> _poolManager;
    Chat _chat;
};

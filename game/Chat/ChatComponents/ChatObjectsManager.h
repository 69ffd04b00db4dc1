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

/// Makes the view of each message, and the emoji that hang on it. All come from pools, which go with the screen.
class ChatObjectsManager : public Component {
    COMPONENT(ChatObjectsManager, Component, _messageSizeMultiplier)

public:
    static constexpr const char* LogChannel = "ChatObjectsManager";

    /// The chat whose views it makes.
    struct Chat {
        Ref<Object> Container;
        Ref<StoryScreen> Screen;  ///< knows the character, and where purchases come from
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
    /// The first one on its message, with what it is worth.
    Event<float> OnEmojiAccepted;

    void Init(Chat chat);

    /// A new one springs in with a sound; an old one gets its emoji back. Raises an error for one without a type.
    ChatObject& CreateMessage(const ChatMessage& message, bool isNew);
    /// The bubble with the three dots.
    ChatObject& CreateTypingMessage();

    void AddCharEmoji(ChatObject& view, const std::string& emojiName);
    /// Offers the pair a moment later, unless the view has gone by then.
    void AddPlayerEmoji(ChatObject& view, const std::string& arguments, const std::string& saveId);
    /// One that was decided before: hers on the player's message, or the player's on hers.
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

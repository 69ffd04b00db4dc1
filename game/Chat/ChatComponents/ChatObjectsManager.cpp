/*
 * Turns chat messages into views taken from object pools, and attaches emoji reactions to them.
 * CreateMessage picks and fills a view by the message's type, and for a message from the history
 * it restores the reaction too. New messages get theirs through AddCharEmoji or AddPlayerEmoji.
 * Views and emojis carry a callback that puts them back into their pool on release. The pools are
 * made in OnCreate, and Init has to supply the container, theme, screen and history before the
 * first message is created.
 */
#include "game/Chat/ChatComponents/ChatObjectsManager.h"

#include "game/Chat/ChatObjects/ChatAudioMessageView.h"
#include "game/Chat/ChatObjects/ChatBubble.h"
#include "game/Chat/ChatObjects/ChatCharEmoji.h"
#include "game/Chat/ChatObjects/ChatPaidSessionMessage.h"
#include "game/Chat/ChatObjects/ChatPhoto.h"
#include "game/Chat/ChatObjects/ChatPlayerEmoji.h"
#include "game/Chat/InkSave/ChatHistoryManager.h"
#include "game/Chat/InkTags/CharEmojiData.h"
#include "game/Chat/InkTags/TagsUtil.h"
#include "game/Chat/StoryScreen.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/DataClasses/Chat/ChatSettings.h"
#include "game/Game.h"
#include "game/Helpers/AssetAsyncLoad/AudioAsyncLoader.h"
#include "game/Helpers/AssetAsyncLoad/PhotoAsyncLoader.h"
#include "game/Managers/Chat/ChatContentViewsController.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Managers/ChatThemes/ChatThemeLocalManager.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Player/Player.h"
#include "game/UIElements/SoundPlayer.h"
#include "game/Utils/Tirvo.h"

REGISTER_COMPONENT(ChatObjectsManager)

namespace {

constexpr const char* ChatInBubbleSuffix = "In";
constexpr const char* ChatOutBubbleSuffix = "Out";
constexpr const char* NarrationSuffix = "Narration";
constexpr const char* BlowKissSuffix = "Kiss";
constexpr const char* TypingSuffix = "Typing";

void SendEmojiReact(const char* isPlayer, const std::string& name, const std::string& emojiName) {
    Game::AnalyticsController()->SendEvent(
        "emoji_react", {{"is_player", isPlayer}, {"character_name", name}, {"emoji_type", emojiName}});
}

}  // namespace

void ChatObjectsManager::OnCreate() {
    Object& heap = Object::Create("PoolHeap", &GetObject());
    // The pools get an inactive parent, so objects that wait under it are neither drawn nor
    // updated.
    heap.SetActive(false);
    MultiTypePoolManager& pools = _poolManager.emplace(&heap);
    // Three pools hold the same type, ChatBubble, and two hold ChatObject. The suffix tells them
    // apart, so a view has to be returned with the suffix it was taken with.
    pools.CreatePool<ChatBubble>("Prefabs/Chat/InBubble", ChatInBubbleSuffix);
    pools.CreatePool<ChatBubble>("Prefabs/Chat/OutBubble", ChatOutBubbleSuffix);
    pools.CreatePool<ChatBubble>("Prefabs/Chat/Narration", NarrationSuffix);
    pools.CreatePool<ChatSystemMessage>("Prefabs/Chat/SystemMessage");
    pools.CreatePool<ChatPaidSessionMessage>("Prefabs/Chat/PaidSessionMessage");
    pools.CreatePool<ChatPhoto>("Prefabs/Chat/Photo");
    pools.CreatePool<ChatAudioMessageView>("Prefabs/Chat/AudioMessage");
    pools.CreatePool<ChatObject>("Prefabs/Chat/BlowKissBubble", BlowKissSuffix);
    pools.CreatePool<ChatObject>("Prefabs/Chat/Typing", TypingSuffix);
    pools.CreatePool<ChatCharEmoji>("Prefabs/Chat/CharEmoji");
    pools.CreatePool<ChatPlayerEmoji>("Prefabs/Chat/PlayerEmoji");
}

void ChatObjectsManager::Init(Chat chat) {
    _chat = std::move(chat);
}

// Takes a view from its pool, puts it into the chat's container and registers its way back. The
// callback keeps the suffix as a bare pointer until the view is released, so pass a constant and
// not the text of a temporary string.
template <class View>
View& ChatObjectsManager::Take(const char* suffix) {
    View& view = _poolManager->GetItem<View>(_chat.Container.Get(), suffix);
    view.AddOnReleaseCallback([this, &view, suffix] { _poolManager->Release(view, suffix); });
    return view;
}

template <class Emoji>
Emoji& ChatObjectsManager::Attach(ChatObject& view) {
    // A message has room for one emoji. The old one goes back to its pool first, for example when
    // a choice is replaced by the reaction.
    view.ReleaseEmoji();
    Emoji& emoji = _poolManager->GetItem<Emoji>(&view.EmojiParent());
    emoji.Init(*_chat.Theme);
    view.AddEmoji(emoji, [this, &emoji] { _poolManager->Release(emoji); });
    return emoji;
}

// With isNew false the message comes from the history: its reaction is put back at once and no
// sound is played. A new message is shown without a reaction, even if its tags name one.
ChatObject& ChatObjectsManager::CreateMessage(const ChatMessage& message, bool isNew) {
    ChatObject& view = TakeView(message);
    if (!isNew) ProcessEmoji(message, view);
    if (isNew && ChatHistoryManager::IsPlayerOrNpcMessage(message))
        SoundPlayer::Play(SoundEffectEnum::ChatMessageAppear);
    view.TriggerAppearAnimation(isNew);
    view.Init(*_chat.Theme);
    return view;
}

// The typing sign isn't a ChatMessage, so it goes past TakeView and has neither a sound nor an
// emoji.
ChatObject& ChatObjectsManager::CreateTypingMessage() {
    ChatObject& view = Take<ChatObject>(TypingSuffix);
    view.TriggerAppearAnimation(true);
    view.Init(*_chat.Theme);
    return view;
}

ChatObject& ChatObjectsManager::TakeView(const ChatMessage& message) {
    switch (message.Type) {
        case ChatMessageType::UserChoice:
            return CreateBubble(message, ChatOutBubbleSuffix);
        case ChatMessageType::NpcMessage:
            // The narrator's lines have the type of a character's message, and only the author
            // tells them apart.
            return CreateBubble(message, message.DialogueLine.author == DialogueLineAuthor::Narrator
                                             ? NarrationSuffix
                                             : ChatInBubbleSuffix);
        case ChatMessageType::Photo:
            return CreatePhoto(TagsUtil::GetIdFromMetadata(message.Metadata));
        case ChatMessageType::Audio:
            return CreateAudioMessage(TagsUtil::GetIdFromMetadata(message.Metadata));
        case ChatMessageType::CharacterIsBack:
            return CreateChatSystemMessage("chat_char_back", "chat_char_back_desc");
        case ChatMessageType::CharacterOffline:
            return CreateChatSystemMessage("chat_char_will_be_back", "chat_char_will_be_back_desc");
        case ChatMessageType::AgeWarning:
            // The empty header key leaves this notice with just a description.
            return CreateChatSystemMessage("", "age_warning");
        case ChatMessageType::BlowKiss:
            return Take<ChatObject>(BlowKissSuffix);
        case ChatMessageType::PaidSessionPurchased: {
            auto& marker = Take<ChatPaidSessionMessage>();
            marker.Init(_chat.Screen->CharacterInfo());
            return marker;
        }
        case ChatMessageType::None:
            break;
    }
    // A view is returned by reference, so there is no empty result for a type that can't be shown.
    // The problem is logged and then thrown.
    const std::string problem = fmt::format("Can't load message with type: {}", static_cast<int>(message.Type));
    Tirvo::LogError(problem, LogChannel);
    throw Error(problem);
}

ChatObject& ChatObjectsManager::CreateBubble(const ChatMessage& message, const char* suffix) {
    auto& bubble = Take<ChatBubble>(suffix);
    // The limit follows the container: at a width of 1000 and a multiplier of 0.7, a bubble may be
    // 700 wide.
    const float maxWidth = _chat.Container->Place().Size().X * _messageSizeMultiplier;
    bubble.Init(message.Text, maxWidth, message.SelectedChoice.IsPremium());
    return bubble;
}

ChatObject& ChatObjectsManager::CreatePhoto(const std::string& photoId) {
    const CharacterInfo& character = _chat.Screen->CharacterInfo();
    auto& photo = Take<ChatPhoto>();
    photo.SetPhoto(photoId, *_chat.PhotoPrices, *_chat.Screen, *_chat.Photos);
    // A photo that is still blurred can be bought from the chat, so it gets the callbacks for the
    // purchase and for the end of the animation, and is registered as blurred. The photo is marked
    // as viewed in either case.
    if (Game::ChatsManager()->IsChatPhotoBlurred(character, photoId)) {
        photo.BuyPhotoCallback = [this](float seconds) { OnPhotoUnblured(seconds); };
        photo.OnUnblurAnimationCompleted = [this] { OnPhotoUblurAnimationCompleted(); };
        Game::ChatsManager()->AddNewBlurredPhoto(character, photoId);
    }
    Game::ChatsManager()->ContentViewsController().SetPhotoMessageViewed(character, photoId);
    return photo;
}

// Works like CreatePhoto: a voice message that hasn't been bought gets a purchase callback and is
// registered, and a bought one is just shown. Both are marked as viewed.
ChatObject& ChatObjectsManager::CreateAudioMessage(const std::string& audioMessageId) {
    CharacterInfo& character = _chat.Screen->CharacterInfo();
    auto& voice = Take<ChatAudioMessageView>();
    voice.Initialize(audioMessageId, character, *_chat.VoicePrices, *_chat.Voices, _chat.Screen->SourceInfo());
    if (Game::ChatsManager()->IsAudioMessageNotBought(character, audioMessageId)) {
        voice.BuyCallback = [this] { OnAudioMessagePurchased(); };
        Game::ChatsManager()->AddNewNotBoughtAudioMessage(character, audioMessageId);
    }
    Game::ChatsManager()->ContentViewsController().SetAudioMessageViewed(character, audioMessageId);
    return voice;
}

ChatObject& ChatObjectsManager::CreateChatSystemMessage(std::string_view headerKey, std::string_view descriptionKey) {
    const std::vector<LocPair> name{{"name", _chat.Screen->CharacterInfo().CharNameShort}};
    auto& notice = Take<ChatSystemMessage>();
    // The view is reused and its texts are added one by one, so the lines of an earlier notice
    // have to go first.
    notice.Reset();
    if (!headerKey.empty()) notice.AddHeader(Localize(headerKey, name));
    notice.AddDescription(Localize(descriptionKey, name));
    return notice;
}

// Reactions are stored in two places. The character's reaction to a player's message stands in
// that message's own tag, while the player's reaction to a character's message has to be looked up
// in the history by its save id.
void ChatObjectsManager::ProcessEmoji(const ChatMessage& message, ChatObject& view) {
    if (message.Type == ChatMessageType::UserChoice) {
        const auto arguments = message.Metadata.TryGetArgumentForTag(MessageMetadata::CHAR_EMOJI);
        if (!arguments) return;
        if (const CharEmojiData reaction(*arguments); reaction.isValid) LoadEmoji(view, reaction.emojiName, true);
        return;
    }
    if (!message.Metadata.ContainsTag(MessageMetadata::PLAYER_EMOJI)) return;
    const std::string saveId = ChatHistoryMessageExtensions::GetSaveIdForMessage(message);
    const DynamicEmojiMessageData* saved = _chat.History->Chapter().GetEmojiMessageData(saveId);
    if (!saved) return;
    // An emoji that was already chosen is shown as it is. If only the arguments were saved, the
    // player was offered a choice and hasn't answered, so the same choice is offered again. An
    // absent text and an empty one count the same.
    if (!saved->emoji.value_or("").empty()) {
        LoadEmoji(view, *saved->emoji, false);
    } else if (!saved->emojiChoiceArguments.value_or("").empty()) {
        CreatePlayerEmoji(view, *saved->emojiChoiceArguments, saveId);
    }
}

// An out message is the player's, so the emoji on it comes from the character, and the other way
// round.
void ChatObjectsManager::LoadEmoji(ChatObject& view, const std::string& emojiName, bool isOutMessage) {
    if (isOutMessage) return Attach<ChatCharEmoji>(view).SetEmoji(emojiName);
    Attach<ChatPlayerEmoji>(view).LoadEmoji(emojiName);
}

// For a reaction that happens now: it appears with an animation and is reported. LoadEmoji puts
// back an old one without either.
void ChatObjectsManager::AddCharEmoji(ChatObject& view, const std::string& emojiName) {
    auto& emoji = Attach<ChatCharEmoji>(view);
    emoji.SetEmoji(emojiName);
    emoji.Appear();
    SendEmojiReact("no", _chat.Screen->CharacterInfo().CharName, emojiName);
}

void ChatObjectsManager::AddPlayerEmoji(ChatObject& view, const std::string& arguments, const std::string& saveId) {
    view.Run(OfferPlayerEmoji(view, arguments, saveId));
}

// The texts are taken by value because the routine goes on after the wait, when strings passed by
// reference could be gone.
Routine ChatObjectsManager::OfferPlayerEmoji(ChatObject& view, std::string arguments, std::string saveId) {
    co_await Wait::Seconds(ChatSettings::Current().ShowPlayerEmojiDelay);
    // No emoji comes back when the arguments can't be parsed, and the message then stays without a
    // choice.
    if (ChatPlayerEmoji* emoji = CreatePlayerEmoji(view, arguments, saveId)) emoji->Appear();
}

// The arguments are a copy because ProcessEmoji passes a string held by the history, and the first
// step writes to the history again. Saving comes before the choice is shown, so ProcessEmoji can
// rebuild an unanswered choice when the chat is opened again.
ChatPlayerEmoji* ChatObjectsManager::CreatePlayerEmoji(ChatObject& view, std::string arguments,
                                                       const std::string& saveId) {
    _chat.History->SaveEmojiChoiceArguments(saveId, arguments);
    const std::optional<PlayerEmojiChoices> pair = TagsUtil::TryParseEmoji(arguments);
    if (!pair) {
        Tirvo::LogError("PlayerEmoji tag invalid arguments: " + arguments, LogChannel);
        return nullptr;
    }
    auto& emoji = Attach<ChatPlayerEmoji>(view);
    // The player may choose much later, so the callback keeps its own copy of the save id. Each
    // emoji travels with its own fill bar value, and the chosen pair comes back together.
    emoji.Init({{{pair->emoji1, pair->fillBar1Value}, {pair->emoji2, pair->fillBar2Value}}},
               ChatSettings::Current().EmojiAutoOpenDelay, [this, saveId](const ChatPlayerEmoji::Option& chosen) {
                   AcceptEmojiChoice(chosen.FillBarValue, chosen.EmojiName, saveId);
               });
    return &emoji;
}

void ChatObjectsManager::AcceptEmojiChoice(float fillBarValue, const std::string& emojiName,
                                           const std::string& saveId) {
    // This has to be asked before SaveEmoji, which would make the present choice count as an
    // earlier one.
    const bool isFirst = !_chat.History->HasEmojiPreviousChoices(saveId);
    _chat.History->SaveEmoji(saveId, emojiName);
    // Progress is given once for each message. If the first choice is worth 5, listeners get 5;
    // choosing again for the same save id is saved and reported, but doesn't raise this event.
    if (isFirst) OnEmojiAccepted(fillBarValue);
    Game::ChatsManager()->RegisterChatAction(ChatActionType::EmojiReactionSent);
    SendEmojiReact("true", Game::Player()->Name(), emojiName);
}

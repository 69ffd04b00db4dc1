#include "workbench/Steps/ChatJourneySteps.h"

#include "engine/App/Journey.h"
#include "engine/Core/Clock.h"
#include "engine/Core/Files.h"
#include "game/AssetBundles/BundlesLoader.h"
#include "game/Chat/ChatConversation.h"
#include "game/Chat/ChatScreen.h"
#include "game/Chat/ContentLoading/ChatContentLoader.h"
#include "game/Content/BundlePathConstructor/BundlePathConstructor.h"
#include "game/Content/Model/Character/CharactersManifest.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Managers/Deck/SwipeableMechanicsManager.h"
#include "game/Managers/Deck/SwipesManager.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Managers/TimeManager.h"
#include "game/Storage/LocalStorage.h"
#include "game/Storage/Storage.h"
#include "services/Services.h"

#include <fmt/format.h>

/// Opens a character's chat without the deck, after a match if there is none yet.
static void OpenChat(App& app, const Journey::Words& words) {
    if (!Game::ChatsManager() || !Game::SwipesManager()) throw Error("the game is still starting");
    CharacterInfo* character = words.size() == 2 ? ChatsManager::GetInfoById(words[1]) : nullptr;
    if (!character) throw Error("chat ID, of a character in the catalogue");
    if (!Game::ChatsManager()->HasCharacterState(*character)) {
        Game::SwipesManager()->CompleteMatch(*character);
        Game::Storage()->Save();
    }
    const auto content = Game::ChatContentLoader()->LoadContent(*character, 1, Game::GetCancellationToken());
    for (int i = 0; i < 600 && !content.IsDone(); ++i)
        app.Pass(0.05);
    ChatScreen::Open(*character, content.Get().value().Bundles);
}

/// `match ID` makes a pending match. With a further word the chat has begun and is in that state: online (with an
/// unread text, if one follows), away, soon (back within the hour), paid, offline, news or complete.
static void Match(const Journey::Words& words) {
    CharacterInfo* character = words.size() > 1 ? ChatsManager::GetInfoById(words[1]) : nullptr;
    if (!character) throw Error("match ID [state], of a character in the catalogue");
    if (words.size() == 2) return Game::SwipesManager()->LikeCharacter(*character, "deck");

    static const std::map<std::string, ChatState> states{
        {"online", ChatState::Online},   {"away", ChatState::Inactive}, {"paid", ChatState::Inactive},
        {"offline", ChatState::Offline}, {"news", ChatState::Inactive}, {"complete", ChatState::Completed},
        {"soon", ChatState::Inactive}};
    const std::string& state = words[2];
    if (!states.contains(state)) throw Error("no chat can be " + state);
    ChatsManager& chats = *Game::ChatsManager();
    Game::SwipesManager()->CompleteMatch(*character);
    if (words.size() > 3) chats.SetNewLastMessage(*character, Journey::Unquoted(words[3]), state != "online");
    if (state == "complete") chats.ClaimStoryCompletedReward(*character);
    chats.SetRefreshRequired(*character, state == "news");
    chats.SetNextSessionPaidFlag(*character, state == "paid", false);
    if (state == "soon") chats.SetCharacterOnlineTime(*character, Game::TimeManager()->Now() + TimeSpan::Hours(1));
    chats.SetNewChatStatus(*character, states.at(state), true);
}

/// `newcomers ID …`: the next start finds these characters new. For that the phone's content is replaced by an edition
/// in which they have no story.
static void Unpublish(const Journey::Words& words) {
    const std::string id = BundlePathConstructor::GameSettingsRoot;
    const std::string file = Services::Device().DataFolder() + "/_bundlesCache/" + id;
    const BundleRef settings = Bundle::OpenFile(file);
    BundleWriter older(id);
    for (const std::string& name : settings->AssetNames()) {
        std::string text = settings->Load<TextAsset>(name)->Text;
        if (name.find(BundlePathConstructor::CharactersManifestPrefix) != std::string::npos) {
            auto manifest = ReadJson<CharactersManifest>(text);
            for (StoryManifestVO& story : manifest.storiesManifest.charactersForStoriesId)
                std::erase_if(story.charactersIds,
                              [&](const std::string& id) { return std::ranges::count(words, id); });
            text = WriteJson(manifest);
        }
        older.AddText(name, text);
    }
    Files::Write(file, older.Write());
    (*Game::LocalStorage()->GetOrNew<BundlesCache>())[id] = "of an older edition";
    Game::LocalStorage()->Save();
}

/// `card WHEEL_OF_FORTUNE`: the deck deals this feature's card next.
static void DealCard(const Journey::Words& words) {
    auto* card = words.size() == 2 ? Game::SwipeableMechanicsManager()->GetSwipeableObject(words[1]) : nullptr;
    if (!card) throw Error("card ID, of a feature that has one");
    Game::SwipesManager()->AddCharacterToQueue(card);
}

/// The contents of the open chat, with an entry for each message.
static std::vector<std::string> DescribeMessages(const ChatConversation& conversation) {
    std::vector<std::string> all;
    for (const ChatMessage& message : conversation.History().ChatHistory()) {
        all.push_back(fmt::format("{} {}", static_cast<int>(message.Type), message.Text));
        for (const MessageMetadata::Tag& tag : message.Metadata.Tags())
            all.back() += fmt::format(" #{}={}", tag.Name, tag.Argument.value_or(""));
    }
    return all;
}

/// `messages note` stores the messages of the open chat; `messages same` compares them later, also after a restart.
static void CheckMessages(const Journey::Words& words) {
    const auto* chat = Game::ScreenManager()->FindScreen<ChatScreen>();
    if (words.size() != 2 || !chat || !chat->Conversation()) throw Error("messages note|same, in an open chat");
    const std::string all = fmt::format("\n{}", fmt::join(DescribeMessages(*chat->Conversation()), "\n"));
    const std::string file = Services::Device().DataFolder() + "/noted-messages";
    if (words[1] == "note") return Files::Write(file, all);
    if (Files::Read(file) != all) throw Error("they aren't those of " + file + ", but:" + all);
}

/// Prints the player's currencies and messages in one line, for `tools/kills`. What was saved is on the disk then.
static void Witness(const Journey::Words&) {
    Json seen{{"time", Clock::UtcNow().ToText()}};
    if (Game::Storage()) {
        Game::Storage()->Flush();
        seen["save"] = Game::Storage()->GetFullState();
    }
    if (const BaseScreen* top = Game::ScreenManager() ? Game::ScreenManager()->GetTopScreen() : nullptr) {
        seen["top"] = std::string(top->GetClass().Name);
        const auto* chat = Game::ScreenManager()->FindScreen<ChatScreen>();
        if (chat && chat->Conversation()) seen["messages"] = DescribeMessages(*chat->Conversation());
    }
    fmt::print("witness {}\n", seen.dump());
    std::fflush(stdout);
}

void AddChatJourneySteps(Journey& journey, App& app) {
    journey.AddStep("chat", [&app](const Journey::Words& words) { OpenChat(app, words); });
    journey.AddStep("match", Match);
    journey.AddStep("newcomers", Unpublish);
    journey.AddStep("card", DealCard);
    journey.AddStep("messages", CheckMessages);
    journey.AddStep("witness", Witness);
}

/*
 * Measures two costs that grow with the amount of chat: replaying a long history when a chat
 * opens, and the regular update of many idle chats. Both build a ChatWorld outside the timed loop,
 * so compiling stories and starting the game don't count. The history is filled in by hand instead
 * of being played.
 */
#include "tests/game/Chat/ChatWorld.h"

#include <benchmark/benchmark.h>

/// Chapters of a thousand lines, of which every tenth is one of three answers.
static void OpenChat(benchmark::State& state) {
    ChatWorld world;
    const int chapters = static_cast<int>(state.range());
    for (int number = 1; number <= chapters; ++number) {
        std::string source = fmt::format("-> S{0}\n=== S{0}\nCMD # statusOnline\n", number);
        for (int choice = 0; choice < 100; ++choice) {
            // Seven lines, the chosen answer, its reply and the closing line make 10 messages, and
            // 100 such rounds make the 1000 of a chapter.
            for (int line = 0; line < 7; ++line)
                source += "NPC: I take parcels to the people behind the glacier, {player_name}.\n";
            for (const char* answer : {"a $price_1", "b", "c"})
                source += fmt::format("* [ID c{}_{} &What do you fly?]\n  NPC: A red one.\n", choice, answer);
            source += "- NPC: So it is.\n";
        }
        world.Write(number, source + "CMD # statusOffline\n-> END\n");
    }
    world.StartGame();
    for (int number = 1; number <= chapters; ++number) {
        ChatChapterHistoryData& chapter =
            world.History().GetChatHistoryData().EnsureChapterHistoryWithId(std::to_string(number));
        chapter.lastMessageIndex = 1000;
        // The middle answer is taken each time, as c0_b, c1_b and so on. Ids may repeat between
        // chapters because each chapter keeps its own list.
        for (int choice = 0; choice < 100; ++choice)
            chapter.userChoiceIndexes.push_back(fmt::format("c{}_b", choice));
    }
    world.Chats().AddNewChat(world.Mia(), ChatState::Inactive);
    for (auto _ : state) {
        ChatConversation chat(world.Mia(), world, world.Screen, world.Screen, world.Screen);
        // Ten chapters must give 10001 messages, in every iteration. The check catches a replay
        // that stops early or adds to the previous one.
        if (!chat.TryLoadChatHistory() || world.History().MessagesCount() != 1 + 1000 * chapters)
            state.SkipWithError("the chat isn't whole");
    }
}
BENCHMARK(OpenChat)->Arg(1)->Arg(10)->Unit(benchmark::kMillisecond);

static void TickOverTwoHundredChats(benchmark::State& state) {
    ChatWorld world;
    // With Mia, who is there from the start, this makes 200 characters.
    for (int i = 1; i < 200; ++i)
        world.Stories.push_back({"person" + std::to_string(i)});
    world.StartGame();
    for (const auto& tellers : world.Stories) {
        world.Chats().AddNewChat(world.Who(tellers.front()), ChatState::Inactive);
        // The clock isn't stepped, so nobody's hour runs out and each update finds nothing due.
        world.Chats().SetCharacterOnlineTime(tellers.front(), world.Now() + TimeSpan::Hours(1));
    }
    for (auto _ : state)
        world.Chats().SlowUpdate();
}
BENCHMARK(TickOverTwoHundredChats)->Unit(benchmark::kMicrosecond);

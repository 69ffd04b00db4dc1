/*
 * Measures saving and loading of a save with 120 chat histories, with either all of them or just
 * five in use. WriteChats first fills a folder with made-up lines, then each benchmark opens its
 * own Storage on that folder and requests the chats it wants in use. Chats that aren't requested
 * are still in the file, so the two arguments show what the requested ones cost.
 */
#include "engine/Core/Memory.h"
#include "game/Storage/Storage.h"
#include "tests/game/Storage/SaveFolder.h"

#include <benchmark/benchmark.h>

namespace {

struct ChatLine {
    int Id = 0;
    std::string Text;
    bool IsRead = true;
    Date Time;
    RECORD(ChatLine, Id, Text, IsRead, Time)
};
struct ChatHistoryData {
    std::vector<ChatLine> Lines;
    RECORD(ChatHistoryData, Lines)
    SAVE_ITEM("ChatHistoryData")
};

constexpr int kChats = 120;

// The suffix makes each chat an item of its own, such as ChatHistoryData.7.
std::string ChatOf(int number) {
    return "." + std::to_string(number);
}

/// About 1 MB of JSON, in a process that treats its memory as the game does.
void WriteChats(const std::filesystem::path& folder) {
    KeepMemory();
    // Letters that stand here several times are drawn more often, so the text compresses more like
    // language than even noise would.
    constexpr std::string_view letters = "eeeeetttaaoooiinnsshhrrdlu      cmfwygpbvk,.?!";
    std::uint32_t random = 1;
    // A fixed seed gives the same chats in each run. The unsigned product wraps around, and the
    // shift keeps the upper 16 bits, as the lower ones of such a generator repeat quickly; results
    // are 0 to 65,535.
    const auto next = [&] { return (random = random * 1'664'525 + 1'013'904'223) >> 16; };
    Storage storage(folder);
    for (int chat = 0; chat < kChats; ++chat) {
        const auto history = storage.GetOrNew<ChatHistoryData>(ChatOf(chat));
        for (int i = 0; i < 75; ++i) {
            ChatLine line{i, "", true, Date::Of(2024, 3, 5) + TimeSpan::Seconds(next())};
            // 20 to 59 letters a line; with 75 lines in each of 120 chats that makes 9,000 lines.
            for (std::size_t k = 20 + next() % 40; k > 0; --k)
                line.Text += letters[next() % letters.size()];
            history->Lines.push_back(std::move(line));
        }
    }
    storage.Save();
}

/// With this many chats in use by a feature.
void SaveChats(benchmark::State& state) {
    const SaveFolder folder;
    WriteChats(folder.Path);
    Storage storage(folder.Path);
    for (int chat = 0; chat < state.range(0); ++chat)
        storage.GetOrNew<ChatHistoryData>(ChatOf(chat));
    for (auto _ : state)
        storage.Save();
    // The size of the unpacked JSON, not of the file on disk.
    state.counters["MB"] = static_cast<double>(folder.Unpack("data").size()) / 1e6;
}
// Real time includes waits and work on other threads, which the processor time of this thread
// would leave out.
BENCHMARK(SaveChats)->Arg(kChats)->Arg(5)->UseRealTime()->Unit(benchmark::kMillisecond);

/// What the game does every second.
void LookForChanges(benchmark::State& state) {
    const SaveFolder folder;
    WriteChats(folder.Path);
    Storage storage(folder.Path);
    for (int chat = 0; chat < state.range(0); ++chat)
        storage.GetOrNew<ChatHistoryData>(ChatOf(chat));
    for (auto _ : state)
        storage.Save();
}
// The loop is that of SaveChats, but here the processor time of the calling thread counts.
BENCHMARK(LookForChanges)->Arg(kChats)->Arg(5)->Unit(benchmark::kMillisecond);

void LoadChats(benchmark::State& state) {
    const SaveFolder folder;
    WriteChats(folder.Path);
    for (auto _ : state) {
        // A new Storage each time, so that reading the file is part of each iteration, as is the
        // end of the Storage.
        Storage storage(folder.Path);
        for (int chat = 0; chat < state.range(0); ++chat)
            benchmark::DoNotOptimize(storage.GetOrNew<ChatHistoryData>(ChatOf(chat)));
    }
}
BENCHMARK(LoadChats)->Arg(kChats)->Arg(5)->UseRealTime()->Unit(benchmark::kMillisecond);

}  // namespace

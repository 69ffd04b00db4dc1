/*
 * Measures how much time the main thread spends on uploading one changed item of a large save. A
 * server that answers without a network takes the requests of a simulated phone, so the cost of
 * the game's own code remains. The loop adds up the time of the frame and of the tasks that follow
 * it, and leaves out the waiting in between.
 */
#include "engine/Core/Memory.h"
#include "tests/CallingThread.h"
#include "tests/TempFolder.h"
#include "tests/game/Synchronization/Phone.h"

#include <benchmark/benchmark.h>
#include <chrono>

namespace {

/// Answers at once.
class Server : public INetworkClient {
public:
    Task<std::string> SendRequest(Endpoint, std::string method, RequestFields) override {
        // Grows with each request, so an answer never repeats a state number.
        ++_stateId;
        if (method == "sync/install") co_return R"({"token":"t","playerState":{"userId":"u","stateId":0}})";
        if (method == "sync/setPartialState") co_return fmt::format(R"({{"stateId":{}}})", _stateId);
        co_return fmt::format(R"({{"ifBindOk":{{"stateId":{}}}}})", _stateId);
    }
    Task<std::string> GetStringAsync(std::string) override { co_return ""; }

private:
    int _stateId = 0;
};

/// One changed item in a save of 1 MB with 60 chats, all of them open: what the main thread has to do for it. Packing
/// and writing happen elsewhere.
void SendChangedItem(benchmark::State& state) {
    const TempFolder temp;
    const std::string folder = temp.Path();
    KeepMemory();
    Services::UseLocal(folder, "1.0.0");
    Server server;
    Phone phone(server, folder + "/save", "phone");
    phone.Open();
    // 60 chats of 370 lines are 22,200 lines of about 45 characters, hence 1 MB. They are filled
    // before the start, so the loop changes nothing but the player.
    for (int chat = 0; chat < 60; ++chat) {
        auto& lines = phone.Save->GetOrNew<TestChat>("." + std::to_string(chat))->Lines;
        for (int i = 0; i < 370; ++i)
            lines.push_back(fmt::format("A line of chat {} that somebody wrote: {}", chat, i * chat));
    }
    phone.Start();
    int gems = 0;
    for (auto _ : state) {
        phone.Play(++gems);
        // Frame would also count its sleeping, so the loop does the same work in measured pieces.
        double seconds = CallingThreadSeconds([&] { phone.Update(); });
        while (Tasks::OutsideWork::IsAny() || Tasks::HasReady()) {
            seconds += CallingThreadSeconds([] { Tasks::Run(); });
            std::this_thread::sleep_for(std::chrono::microseconds(200));
        }
        // Takes effect through UseManualTime below.
        state.SetIterationTime(seconds);
        Clock::Step(0.1);
    }
    std::size_t bytes = 0;
    for (const auto& [key, text] : phone.Save->GetFullState())
        bytes += text.size();
    state.counters["MB"] = static_cast<double>(bytes) / 1e6;
    phone.Uninstall();
}
BENCHMARK(SendChangedItem)->UseManualTime()->Iterations(200)->Unit(benchmark::kMillisecond);

}  // namespace

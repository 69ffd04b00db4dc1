/*
 * Times one HTTP question and its answer against a Studio running in the same process. The index
 * of 2000 bundles, the server, the connection and the question are all made before the timed loop,
 * so a round covers just the request and the checks on its answer.
 */
#include "studio/Server/Studio.h"
#include "tests/TempFolder.h"

#include <benchmark/benchmark.h>
#include <fstream>

namespace fs = std::filesystem;

/// The largest request of the game: which of 500 bundles have changed.
static void AskForChangedBundles(benchmark::State& state) {
    const TempFolder temp;
    const fs::path& folder = temp.Path();
    Json bundles = Json::array(), asked = Json::array();
    for (int i = 0; i < 2000; ++i) {
        const std::string id = "characters/someone/photos/photo" + std::to_string(i);
        bundles.push_back({{"id", id}, {"hash", std::string(32, 'a')}, {"urlSuffix", id + "/a"}, {"file", "f"}});
        if (i % 4 == 0) asked.push_back({{"platform", "Android"}, {"bundleId", id}, {"hash", nullptr}});
    }
    std::ofstream(folder / "index.json") << Json{{"bundles", bundles}};
    {
        const Studio studio({folder, folder, folder});
        httplib::Client client("127.0.0.1", studio.Port());
        client.set_keep_alive(true);
        client.set_tcp_nodelay(true);
        const std::string question = Json{{"bundles", asked}}.dump();
        for (auto _ : state) {
            const auto answer = client.Post("/bma/public/getChangedPublishedBundles",
                                            httplib::MultipartFormDataItems{{"clientBundles", question, "", ""}});
            // A null hash matches none of the 32-letter hashes in the index, so all 500 bundles
            // should come back; under 50'000 bytes, 100 for each, the list can't be complete.
            if (!answer || answer->status != 200 || answer->body.size() < 50'000) state.SkipWithError("no answer");
        }
    }
}
BENCHMARK(AskForChangedBundles)->Unit(benchmark::kMillisecond)->UseRealTime();

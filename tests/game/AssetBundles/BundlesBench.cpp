/*
 * Measures how much processor time the main thread spends on opening a photo from the disk cache.
 * A bundle with one large JPEG is written into the cache folder, then a bundles manager loads that
 * bundle and its sprite anew in each iteration. The manager gets a connection that reports no
 * Internet and a client without server addresses, so the file on disk is the only source.
 */
#include "engine/Core/Memory.h"
#include "game/Analytics/AnalyticsController.h"
#include "game/AssetBundles/BundlesManager.h"
#include "game/Managers/InternetConnection/InternetConnectionCheckManager.h"
#include "game/Managers/ServiceInitializeAnnouncer.h"
#include "game/Network/Client.h"
#include "game/Storage/LocalStorage.h"
#include "tests/game/Storage/SaveFolder.h"

#include <benchmark/benchmark.h>
#include <chrono>
#include <ctime>
#include <fstream>
#include <random>
#include <thread>

namespace {

struct Nowhere : INetworkConfiguration, INetworkConnection {
    std::string project() const override { return ""; }
    std::vector<std::string> baseConfigServerUrls() const override { return {}; }
    bool IsInternetAvailable() const override { return false; }
};

double SecondsOfThisThread() {
    timespec time{};
    clock_gettime(CLOCK_THREAD_CPUTIME_ID, &time);
    return static_cast<double>(time.tv_sec) + static_cast<double>(time.tv_nsec) * 1e-9;
}

/// A photo of 1080 by 1440 that hardly compresses. Only the time of the main thread counts.
void OpenCachedPhoto(benchmark::State& state) {
    KeepMemory();
    const SaveFolder folder;
    Services::UseLocal(folder.Path, "1.0.0");
    Pixels photo = Pixels::Blank(1080, 1440);
    std::minstd_rand random;
    // Bytes 3, 7, 11 and so on are alpha and stay opaque; the colours are noise from 0 to 63.
    for (std::size_t i = 0; i < photo.Rgba.size(); ++i)
        photo.Rgba[i] = i % 4 == 3 ? 255 : random() % 64;
    const auto packed = photo.EncodeJpeg();
    std::filesystem::create_directories(folder.Path / "_bundlesCache");
    // The stream is a temporary that closes at the end of the statement, so the file is complete
    // before the first load reads it.
    std::ofstream(folder.Path / "_bundlesCache/photo")
        << BundleWriter("photo").AddSprite("photo", std::string(packed.begin(), packed.end())).Write();

    const Nowhere nowhere;
    LocalStorage storage(folder.Path);
    AnalyticsController analytics;
    ServiceInitializeAnnouncer announcer;
    const auto client = MakeOwn<Client>(nowhere);
    const auto content = MakeOwn<BundlesManager>(*client, storage, nowhere, analytics, announcer, CancellationToken());
    for (auto _ : state) {
        const double start = SecondsOfThisThread();
        const auto load = content->LoadFromDiskAsync("photo");
        // The sleep adds wall time but hardly any processor time of this thread, so the result
        // shows the work that Tasks::Run does here, not the wait.
        while (!load.IsDone()) {
            std::this_thread::sleep_for(std::chrono::milliseconds(1));
            Tasks::Run();
        }
        benchmark::DoNotOptimize(load.Get()->Load<Sprite>("photo"));
        state.SetIterationTime(SecondsOfThisThread() - start);
    }
}
BENCHMARK(OpenCachedPhoto)->UseManualTime()->Unit(benchmark::kMillisecond);

}  // namespace

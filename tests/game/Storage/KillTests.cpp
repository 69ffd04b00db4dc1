#include "engine/Core/Log.h"
#include "game/Storage/Storage.h"
#include "tests/game/Storage/SaveFolder.h"

#include <atomic>
#include <gtest/gtest.h>
#include <random>
#include <signal.h>
#include <sys/mman.h>
#include <sys/wait.h>

namespace {

struct Diary {
    int Day = 0;
    std::string Text;
    RECORD(Diary, Day, Text)
    SAVE_ITEM("Diary")
};

/// The last day that a process had saved when it was killed.
struct Finished {
    std::atomic<int>* Day = static_cast<std::atomic<int>*>(
        mmap(nullptr, sizeof(std::atomic<int>), PROT_READ | PROT_WRITE, MAP_SHARED | MAP_ANONYMOUS, -1, 0));
    ~Finished() { munmap(Day, sizeof(std::atomic<int>)); }
};

std::string TextOfDay(int day) {
    std::mt19937 random(static_cast<unsigned>(day));
    std::string text(20'000, ' ');
    for (char& letter : text)
        letter = static_cast<char>('a' + random() % 26);
    return text;
}

[[noreturn]] void SaveUntilKilled(const std::filesystem::path& folder, std::atomic<int>& finished) {
    Storage storage(folder);
    const auto diary = storage.GetOrNew<Diary>();
    finished = diary->Day;
    while (true) {
        diary->Text = TextOfDay(++diary->Day);
        storage.Save();
        finished = diary->Day;
    }
}

TEST(KillTests, AKilledProcessLosesAtMostTheSaveInFlight) {
    // In memory where there is such a folder: a thousand real flushes take minutes on a busy disk.
    const SaveFolder folder(std::filesystem::exists("/dev/shm") ? "/dev/shm" : std::filesystem::temp_directory_path());
    const Finished finished;
    std::mt19937 random(7);
    int kills = 0;
    for (; *finished.Day < 1000; ++kills) {
        const pid_t child = fork();
        ASSERT_GE(child, 0);
        ASSERT_LT(kills, 1000) << "nothing is saved any more";
        if (child == 0) SaveUntilKilled(folder.Path, *finished.Day);
        const int last = *finished.Day + static_cast<int>(random() % 40);
        while (*finished.Day < last && waitpid(child, nullptr, WNOHANG) == 0)
            usleep(50);
        usleep(random() % 2'000);
        kill(child, SIGKILL);
        waitpid(child, nullptr, 0);

        Storage storage(folder.Path);
        const auto diary = storage.GetOrNew<Diary>();
        ASSERT_GE(diary->Day, *finished.Day) << "after " << kills << " kills";
        ASSERT_LE(diary->Day, *finished.Day + 1);
        ASSERT_EQ(diary->Text, diary->Day > 0 ? TextOfDay(diary->Day) : "");
    }
    EXPECT_GT(kills, 5);
    EXPECT_FALSE(folder.Has("data.bad"));
}

}  // namespace

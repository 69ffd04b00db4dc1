/*
 * Kills a saving process at random moments, over and over, and checks that the file it leaves can
 * be read and is up to date. The child saves one day after another and notes each finished day in
 * memory shared with the parent. The parent kills it, loads the file and compares it with that
 * note, and the next child goes on from there.
 */
#include "engine/Core/Json.h"
#include "engine/Core/Log.h"
#include "game/Storage/StorageBase.h"
#include "tests/game/Storage/SaveFolder.h"

#include <atomic>
#include <gtest/gtest.h>
#include <random>
#include <signal.h>
#include <sys/mman.h>
#include <sys/wait.h>

namespace {

/// A save file that is written without other threads, which a forked process doesn't have.
class Diary : public StorageBase {
public:
    // Load runs here because the overridden methods can be reached only once the base class has
    // been built.
    explicit Diary(std::filesystem::path folder) : StorageBase(std::move(folder)) { Load(); }

    struct {
        int Day = 0;
        std::string Text;
    } Last;

protected:
    std::string FileName() const override { return "diary"; }
    // Leaves day 0 with no text, which is what the test expects if the first child dies before its
    // first save.
    void CreateEmptyData() override {}
    void ApplyLoadedData(std::string_view data) override {
        const Json json = ParseJson(data);
        Last = {json.at(0), json.at(1)};
    }
    std::string GetSaveData() override { return Json{Last.Day, Last.Text}.dump(); }
};

/// The last day that a process had saved when it was killed.
struct Finished {
    // Shared and anonymous memory stays common to both processes after fork, and it starts out as
    // zero.
    std::atomic<int>* Day = static_cast<std::atomic<int>*>(
        mmap(nullptr, sizeof(std::atomic<int>), PROT_READ | PROT_WRITE, MAP_SHARED | MAP_ANONYMOUS, -1, 0));
    ~Finished() { munmap(Day, sizeof(std::atomic<int>)); }
};

// The day is the seed, so the parent can work out the expected text without having seen it.
std::string TextOfDay(int day) {
    std::mt19937 random(static_cast<unsigned>(day));
    std::string text(20'000, ' ');
    for (char& letter : text)
        letter = static_cast<char>('a' + random() % 26);
    return text;
}

[[noreturn]] void SaveUntilKilled(const std::filesystem::path& folder, std::atomic<int>& finished) {
    Diary diary(folder);
    // Catches up if the last child died after its save but before its note: with 12 noted and 13
    // in the file, the note becomes 13.
    finished = diary.Last.Day;
    while (true) {
        diary.Last.Text = TextOfDay(++diary.Last.Day);
        diary.Save();
        // Noted only after Save, so the file may be one day ahead of the note but must not be
        // behind it.
        finished = diary.Last.Day;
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
        // Also ends when the child dies by itself, as the day waited for would then not come.
        while (*finished.Day < last && waitpid(child, nullptr, WNOHANG) == 0)
            usleep(50);
        // Up to 2 ms more, so that the kill hits different points of a save.
        usleep(random() % 2'000);
        kill(child, SIGKILL);
        // The child must be gone before its files are read.
        waitpid(child, nullptr, 0);

        const auto [day, text] = Diary(folder.Path).Last;
        ASSERT_GE(day, *finished.Day) << "after " << kills << " kills";
        ASSERT_LE(day, *finished.Day + 1);
        ASSERT_EQ(text, day > 0 ? TextOfDay(day) : "");
    }
    EXPECT_GT(kills, 5);
    EXPECT_FALSE(folder.Has("diary.bad"));
}

}  // namespace

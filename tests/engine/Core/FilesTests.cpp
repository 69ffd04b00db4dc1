#include "engine/Core/Error.h"
#include "engine/Core/Files.h"

#include <csignal>
#include <gtest/gtest.h>
#include <sys/resource.h>

TEST(Files, AVersionThatDoesNotFitLeavesItsSpaceToOthers) {
    const std::filesystem::path folder = testing::TempDir() + "files-test-" + std::to_string(getpid());
    const std::filesystem::path file = folder / "save";
    Files::Write(file, "old");

    // The write ends half-way, as on a full disk. The limit is far above the size of the test's log.
    constexpr std::size_t longest = 20'000'000;
    rlimit before{};
    getrlimit(RLIMIT_FSIZE, &before);
    const rlimit limit{longest, before.rlim_max};
    const auto handler = std::signal(SIGXFSZ, SIG_IGN);
    setrlimit(RLIMIT_FSIZE, &limit);
    EXPECT_THROW(Files::Write(file, std::string(longest + 1, 'x')), Error);
    setrlimit(RLIMIT_FSIZE, &before);
    std::signal(SIGXFSZ, handler);

    EXPECT_EQ(Files::Read(file), "old");
    EXPECT_FALSE(std::filesystem::exists(folder / "save.temp"));
    std::filesystem::remove_all(folder);
}

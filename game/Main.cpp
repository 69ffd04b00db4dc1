/*
 * Runs the program; an exception from setup or play ends it with a message and exit code 1.
 */
#include "engine/Core/Memory.h"
#include "game/Game.h"
#include "game/Program.h"

#include <fmt/format.h>

int main(int count, char** words) try {
    KeepMemory();
    Program program({words + 1, words + count});
    program.SetUp();
    return program.Play(&Game::BuildScene);
} catch (const std::exception&) {
    fmt::print(stderr, "{}\n", Describe(std::current_exception()));
    return 1;
}

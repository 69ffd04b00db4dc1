#include "services/Desktop.h"

#include "engine/Core/Task.h"

#include <spawn.h>
#include <sys/wait.h>

extern char** environ;

bool Desktop::Start(std::vector<std::string> words) {
    std::vector<char*> arguments;
    for (std::string& word : words)
        arguments.push_back(word.data());
    arguments.push_back(nullptr);
    pid_t child = 0;
    if (posix_spawnp(&child, arguments.front(), nullptr, nullptr, arguments.data(), environ) != 0) return false;
    Tasks::RunOnWorker([child] { waitpid(child, nullptr, 0); });
    return true;
}

#include "services/Desktop.h"

#include <spawn.h>
#include <sys/wait.h>
#include <thread>

extern char** environ;

bool Desktop::Start(std::vector<std::string> words) {
    std::vector<char*> arguments;
    for (std::string& word : words)
        arguments.push_back(word.data());
    arguments.push_back(nullptr);
    pid_t child = 0;
    if (posix_spawnp(&child, arguments.front(), nullptr, nullptr, arguments.data(), environ) != 0) return false;
    // Not on a worker: some of these programs run until the browser that they start is closed.
    std::thread([child] { waitpid(child, nullptr, 0); }).detach();
    return true;
}

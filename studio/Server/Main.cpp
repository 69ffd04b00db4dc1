/*
 * Reads the command line, runs a `Studio` and waits until SIGTERM or SIGINT arrives. The studio
 * lives inside the try block, so it is destroyed after the signal and before the program returns.
 * The exit code is 0 after a signal, 1 when the start fails and 2 for wrong arguments.
 */
#include "engine/Core/Error.h"
#include "studio/Server/Studio.h"

#include <charconv>
#include <csignal>
#include <cstring>
#include <fmt/format.h>
#include <iostream>

static constexpr const char* Usage =
    "studio --data DIR --content DIR --configuration DIR [--port N] [--fresh] [--events]\n"
    "Plays the studio on this machine. Without a port it takes a free one and writes it to DIR/port of its data.\n"
    "--fresh forgets what earlier runs remembered. --events lets the calendar's events run.\n";

int main(int count, char** words) {
    Studio::Folders folders;
    int port = 0;
    bool isFresh = false, doEventsRun = false;
    for (int i = 1; i < count; ++i) {
        const std::string word = words[i];
        // Null after the last word, so an option that lacks its value falls through to the usage
        // text.
        const char* next = i + 1 < count ? words[i + 1] : nullptr;
        if (word == "--fresh") {
            isFresh = true;
            continue;
        }
        if (word == "--events") {
            doEventsRun = true;
            continue;
        }
        if (word == "--data" && next) {
            folders.Data = next;
        } else if (word == "--content" && next) {
            folders.Content = next;
        } else if (word == "--configuration" && next) {
            folders.Configuration = next;
        } else if (word == "--port" && next) {
            const auto end = next + std::strlen(next);
            // The number has to fill the whole word: "80x" stops before the end. The -1 is
            // reported after the loop.
            if (std::from_chars(next, end, port).ptr != end || port < 0 || port > 65535) port = -1;
        } else {
            std::cerr << Usage;
            return 2;
        }
        // Skips the value; the two flags have none and continue before this.
        ++i;
    }
    if (port < 0 || folders.Data.empty() || folders.Content.empty() || folders.Configuration.empty()) {
        std::cerr << Usage;
        return 2;
    }

    // Blocked before the first thread starts, so that these signals reach only the wait below.
    sigset_t endings;
    sigemptyset(&endings);
    sigaddset(&endings, SIGTERM);
    sigaddset(&endings, SIGINT);
    pthread_sigmask(SIG_BLOCK, &endings, nullptr);
    try {
        // Has to happen before the studio is built. The other two files belong to the database in
        // WAL mode and go with it. A file that doesn't exist is no error for `remove`.
        if (isFresh)
            for (const char* file : {"studio.db", "studio.db-wal", "studio.db-shm"})
                std::filesystem::remove(folders.Data / file);
        const Studio studio(folders, port, doEventsRun);
        fmt::print("The studio listens on http://127.0.0.1:{}\n", studio.Port());
        // Output to a pipe is buffered, and without this a reader would wait for the address until
        // the program ends.
        std::fflush(stdout);
        int signal;
        sigwait(&endings, &signal);
    } catch (const std::exception&) {
        std::cerr << "The studio can't start: " << Describe(std::current_exception()) << '\n';
        return 1;
    }
    return 0;
}

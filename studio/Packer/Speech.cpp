/*
 * Records a voice message with two external programs, which pass files to each other in a
 * temporary folder. The text is marked up with pauses, espeak-ng speaks it into a WAV file, and
 * sox softens that into the OGG file whose bytes are returned. Both programs run one after the
 * other through Run, which waits for each and turns a failure into an error. The folder goes away
 * when Record ends, also by an error.
 */
#include "studio/Packer/Speech.h"

#include "engine/Core/Ascii.h"
#include "engine/Core/Error.h"
#include "studio/Packer/Disk.h"

#include <fcntl.h>
#include <fmt/format.h>
#include <iterator>
#include <spawn.h>
#include <sstream>
#include <sys/wait.h>
#include <utility>
#include <vector>

namespace fs = std::filesystem;

extern char** environ;

namespace {

/// A temporary folder, which the destructor removes.
class Workshop {
public:
    Workshop() {
        // mkdtemp writes the chosen letters over the six X in place, so it needs a string of its
        // own.
        std::string name = (fs::temp_directory_path() / "speech-XXXXXX").string();
        if (!mkdtemp(name.data())) throw Error("there is no room for temporary files");
        _folder = name;
    }
    ~Workshop() {
        // With an error code remove_all reports instead of throwing, which a destructor mustn't
        // do.
        std::error_code ignored;
        fs::remove_all(_folder, ignored);
    }
    // A copy would remove the same folder a second time, perhaps while it is still in use.
    Workshop(const Workshop&) = delete;
    Workshop& operator=(const Workshop&) = delete;

    std::string File(const char* name) const { return (_folder / name).string(); }

private:
    fs::path _folder;
};

/// Runs a command without a shell, so texts and names need no escaping.
void Run(const Workshop& workshop, std::vector<std::string> command) {
    // These pointers lead into the strings of `command`, which must stay unchanged until the
    // process is started. The list has to end with a null pointer.
    std::vector<char*> words;
    for (std::string& word : command)
        words.push_back(word.data());
    words.push_back(nullptr);

    // The program's error output goes to this file, so a failure can quote it below.
    const std::string said = workshop.File("said");
    posix_spawn_file_actions_t files;
    posix_spawn_file_actions_init(&files);
    posix_spawn_file_actions_addopen(&files, STDERR_FILENO, said.c_str(), O_WRONLY | O_CREAT | O_TRUNC, 0600);
    pid_t process = 0;
    const int failure = posix_spawnp(&process, words[0], &files, nullptr, words.data(), environ);
    posix_spawn_file_actions_destroy(&files);
    if (failure) throw Error(command[0] + " can't be started; is it installed?");

    int status = 0;
    waitpid(process, &status, 0);
    // A process ended by a signal hasn't exited and counts as failed too.
    if (!WIFEXITED(status) || WEXITSTATUS(status) != 0) throw Error(command[0] + " failed: " + Disk::Read(said));
}

/// The synthesiser ignores full stops; a break after each sentence sounds more natural.
std::string WithPauses(const Speech& speech) {
    std::string marked = "<speak>";
    for (std::size_t i = 0; i < speech.Text.size(); ++i) {
        const char c = speech.Text[i];
        marked += Ascii::EscapeMarkup({&c, 1});
        // The space must follow, so "3.5" gets no break and neither does the last sentence. "Hi.
        // Bye." gets one, after "Hi.", of 400 ms when Pause is 0.4.
        const bool isEnd =
            (c == '.' || c == '!' || c == '?') && i + 1 < speech.Text.size() && speech.Text[i + 1] == ' ';
        if (isEnd) marked += fmt::format("<break time=\"{:.0f}ms\"/>", speech.Pause * 1000);
    }
    return marked + "</speak>";
}

}  // namespace

std::string Speech::Record() const {
    const Workshop workshop;
    const std::string text = workshop.File("text"), spoken = workshop.File("spoken.wav"),
                      sound = workshop.File("sound.ogg");
    Disk::Write(text, WithPauses(*this));
    // With -m the synthesiser reads the text as markup and obeys the breaks.
    Run(workshop, {"espeak-ng", "-m", "-v", Voice, "-p", std::to_string(Pitch), "-s", std::to_string(Speed), "-f", text,
                   "-w", spoken});
    // Less treble, more bass, louder quiet words, and the echo of a small room.
    std::vector<std::string> soften = {"sox", "-R", spoken, "-C", "2", sound};
    // Run passes each word as one argument, so the effects are split at spaces; no single argument
    // may contain one. The first gain leaves headroom for the boosts that follow, and the last one
    // sets the final peak level.
    std::istringstream effects(
        "gain -9 highpass 90 bass +3 treble -5 3500 lowpass 7500 "
        "compand 0.01,0.25 6:-70,-70,-45,-24,-20,-13,0,-8 0 -60 0.01 reverb 12 60 15 gain -n -2 pad 0.15 0.3");
    std::copy(std::istream_iterator<std::string>(effects), {}, std::back_inserter(soften));
    Run(workshop, std::move(soften));
    return Disk::Read(sound);
}

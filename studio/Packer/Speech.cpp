#include "studio/Packer/Speech.h"

#include "engine/Core/Error.h"
#include "studio/Packer/Files.h"

#include <fcntl.h>
#include <fmt/format.h>
#include <spawn.h>
#include <sys/wait.h>
#include <vector>

namespace fs = std::filesystem;

extern char** environ;

namespace {

/// A folder of its own, gone with whoever made it.
class Workshop {
public:
    Workshop() {
        std::string name = (fs::temp_directory_path() / "speech-XXXXXX").string();
        if (!mkdtemp(name.data())) throw Error("there is no room for temporary files");
        _folder = name;
    }
    ~Workshop() {
        std::error_code ignored;
        fs::remove_all(_folder, ignored);
    }
    Workshop(const Workshop&) = delete;
    Workshop& operator=(const Workshop&) = delete;

    std::string File(const char* name) const { return (_folder / name).string(); }

private:
    fs::path _folder;
};

/// No shell in between: texts and names stay what they are.
void Run(const Workshop& workshop, std::vector<std::string> command) {
    std::vector<char*> words;
    for (std::string& word : command)
        words.push_back(word.data());
    words.push_back(nullptr);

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
    if (!WIFEXITED(status) || WEXITSTATUS(status) != 0) throw Error(command[0] + " failed: " + Files::Read(said));
}

/// The synthesiser runs over full stops; a break behind each sentence gives it time to breathe.
std::string WithPauses(const Speech& speech) {
    std::string marked = "<speak>";
    for (std::size_t i = 0; i < speech.Text.size(); ++i) {
        const char c = speech.Text[i];
        if (c == '<') {
            marked += "&lt;";
        } else if (c == '>') {
            marked += "&gt;";
        } else if (c == '&') {
            marked += "&amp;";
        } else {
            marked += c;
        }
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
    Files::Write(text, WithPauses(*this));
    Run(workshop, {"espeak-ng", "-m", "-v", Voice, "-p", std::to_string(Pitch), "-s", std::to_string(Speed), "-f", text,
                   "-w", spoken});
    // Less edge above, more chest below, and a small room around it.
    Run(workshop, {"sox", "-R",   spoken, "-C",     "3",  "-r",   "24000",   sound,  "highpass",
                   "90",  "bass", "+4",   "treble", "-7", "3000", "lowpass", "6500", "reverb",
                   "14",  "60",   "20",   "gain",   "-n", "-3",   "pad",     "0.15", "0.3"});
    return Files::Read(sound);
}

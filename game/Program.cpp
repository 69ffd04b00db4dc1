/*
 * Turns the command line into options, prepares folders, services and style, and runs the app. The
 * constructor only records the words; nothing on the disk changes before SetUp. SetUp belongs
 * before Play, because it still writes to the Options that Play hands to the app.
 */
#include "game/Program.h"

#include "engine/App/Stage.h"
#include "engine/Assets/Resources.h"
#include "engine/Scene/Style.h"
#include "engine/Sound/Mixer.h"
#include "game/Ads/AdsStartup.h"
#include "game/KVOD/UseStudio.h"
#include "game/Utils/GameEmojiToUnicode.h"
#include "services/LocalNotifications.h"
#include "services/Services.h"

#include <filesystem>

static constexpr const char* AppVersion = "1.0.0";

static std::string DefaultData() {
    const char* folder = std::getenv("XDG_DATA_HOME");
    const char* home = std::getenv("HOME");
    // An empty XDG_DATA_HOME counts as unset. With HOME=/home/me the result is then
    // /home/me/.local/share/halvoria; without HOME it is relative to the working directory.
    return (folder && *folder ? std::string(folder) : std::string(home ? home : ".") + "/.local/share") + "/halvoria";
}

Program::Program(const std::vector<std::string>& words) : _data(DefaultData()) {
    for (std::size_t i = 0; i < words.size(); ++i) {
        const std::string& word = words[i];
        // Moves `i` forward too, so the loop doesn't read the value as a word of its own: for
        // `--data /tmp/a` it returns /tmp/a, and the loop goes on behind it.
        const auto next = [&] {
            if (i + 1 == words.size()) throw Error(word + " needs a word behind it");
            return words[++i];
        };
        if (word == "--fresh") {
            _isFresh = true;
        } else if (word == "--notch") {
            Options.HasNotch = true;
        } else if (word == "--phone") {
            Options.Phone = Stage::ReadPhone(next());
        } else if (word == "--resources") {
            // Can be given several times; SetUp adds the folders in the same order.
            _resources.push_back(next());
        } else if (word == "--data") {
            _data = next();
        } else if (word == "--studio") {
            _studio = next();
        } else {
            throw Error(word +
                        " is unknown: ./play [--fresh] [--phone 1080x2400] [--notch] [--data DIR] [--studio URL]");
        }
    }
}

void Program::SetUp() {
    for (const std::string& folder : _resources)
        Resources::AddFolder(folder);
    // Removes only the save folder, not the whole data folder, and does so before the services
    // receive the path. A folder that doesn't exist is no error.
    if (_isFresh) std::filesystem::remove_all(_data + "/save");
    std::filesystem::create_directories(_data);
    AdsStartup::LendWindow();
    LocalNotifications::UsesDesktop = !Options.IsHeadless;
    Services::UseLocal(_data, AppVersion);
    if (!_studio.empty()) UseStudio(_studio, _data);
    ReadStyle();
    GameEmojiToUnicode::ShowInTexts();
    // Must follow ReadStyle, which loads the style that is searched here.
    Options.Surround = Style::FindGradient("NightPage");
}

void Program::ReadStyle() {
    const std::string xml = Resources::ReadText("Style");
    Style::Read(xml, "Style.xml");
    Style::CheckElements(xml, "Style.xml");
}

int Program::Play(const std::function<void()>& buildScene) const {
    App app(Options);
    Mixer::Open();
    return app.Run(buildScene);
}

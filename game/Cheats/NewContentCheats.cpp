/*
 * Saves the current news and can load the saved copy later to show the popup again. The text sets
 * the manager's present news beside the saved ones, both read anew at each refresh.
 */
#include "game/Cheats/NewContentCheats.h"

#include "game/Game.h"
#include "game/Managers/NewContentNotification/NewContentNotificationManager.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/PopUps/NewContentNotification/NewContentNotificationPopup.h"

#include <fmt/format.h>

REGISTER_COMPONENT(NewContentCheats)

void NewContentCheats::OnCreate() {
    using Manager = NewContentNotificationManager;
    _keep->OnClick.Add(this, [] { Manager::DebugSaveNewContentData(Game::NewContentNotificationManager()->News()); });
    _showAgain->OnClick.Add(this, [] {
        // The popup is created only when the saved content could be loaded; otherwise the tap
        // opens nothing.
        if (Game::NewContentNotificationManager()->TryLoadDebugContent())
            Game::ScreenManager()->CreateScreen<NewContentNotificationPopup>();
    });
}

std::string NewContentCheats::Describe() const {
    const auto describe = [](const NewContentData& news) {
        return fmt::format("{} people, {} with new chapters, {} languages", news.newCharacters.size(),
                           news.newChapters.size(), news.newLanguageCodes.size());
    };
    // Saved news are read by a static method, without replacing what the manager holds.
    return "New: " + describe(Game::NewContentNotificationManager()->News()) +
           "\nKept: " + describe(NewContentNotificationManager::DebugLoadNewContentData());
}

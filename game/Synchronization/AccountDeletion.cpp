#include "game/Synchronization/AccountDeletion.h"

#include "game/Ads/AdManager.h"
#include "game/Analytics/AnalyticsController.h"
#include "game/Helpers/General.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/LogManager/LogManager.h"
#include "game/Managers/Notifications/NotificationManager.h"
#include "game/Managers/Reminders/ReminderManager.h"
#include "game/PopUps/UniversalPopUpView.h"
#include "game/Preferences.h"
#include "game/Storage/LocalStorage.h"
#include "game/Storage/MetadataStorage.h"
#include "game/Storage/Storage.h"
#include "game/Synchronization/SynchronizationWrapper.h"
#include "game/UI/UiBlocker.h"
#include "services/Forgetting.h"
#include "services/Services.h"

#include <filesystem>
#include <fstream>

/// Lies there from the player's last word until all is done or has failed. Without it, a phone that was switched off in
/// between would teach the studio everything again that it has just forgotten.
static std::filesystem::path Mark() {
    return Services::Device().DataFolder() + "/save/deleting";
}

static void SendEvent(const char* result) {
    Game::AnalyticsController()->SendEvent("delete_profile_confirmation", "result", std::string(result));
}

/// Also at a start, for a deletion that was interrupted: then the game has neither adverts nor plates nor notices yet.
static void DeleteOnThisPhone() {
    // Neither advert nor plate comes over the farewell, and no offer to buy their end in a game that keeps nothing.
    if (Game::AdManager()) Game::AdManager()->Dispose();
    if (Game::ReminderManager()) Game::ReminderManager()->StopForGood();
    // The end of the program is also a loss of focus.
    if (Game::NotificationManager()) Game::NotificationManager()->StopForGood();
    Game::Storage()->DeleteData();
    Game::MetadataStorage()->DeleteData();
    Game::LocalStorage()->DeleteData();
    Preferences::ResetProfile();
    Services::ForgetPlayer();
    LogManager::Erase();
}

Task<bool> AccountDeletion::Run() {
    std::ofstream{Mark()};
    bool isDeleted = false;
    {
        const auto hold = Game::UIBlocker()->Hold();
        isDeleted = co_await Game::Synchronization()->DeleteUserDataAsync();
    }
    SendEvent(isDeleted ? "confirmed" : "failed");
    if (isDeleted) DeleteOnThisPhone();
    std::error_code ignored;
    std::filesystem::remove(Mark(), ignored);

    UniversalPopUpView& message = UniversalPopUpView::Create(UniversalPopUpView::NoSubType);
    if (!isDeleted) {
        message.ShowErrorPopup(Localize("error_desc"), Localize("popup_OK_button"), {}, Localize("error_title"));
        co_return false;
    }
    message.ShowErrorPopup(Localize("delete_acc_popup_subtitle"), Localize("popup_OK_button"), {},
                           Localize("delete_acc_popup_title"));
    // However it closes: nobody may play on in a game that keeps nothing.
    message.OnClose.Add(&message, &General::ExitGame);
    // Nor begin anew after a long absence: this process still holds the consent of the one who has left.
    Game::Instance()->ApplicationWillReload.Add(&message, &General::ExitGame);
    co_return true;
}

Task<> AccountDeletion::FinishIfInterrupted() {
    std::error_code ignored;
    if (!std::filesystem::exists(Mark(), ignored) || !co_await Run()) co_return;
    const Completion<> never;
    co_await never.GetTask();
}

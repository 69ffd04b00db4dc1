#include "game/Synchronization/AccountDeletion.h"

#include "engine/Core/Files.h"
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

/// This file exists from the player's confirmation until the deletion is done or has failed, and names the account.
/// Without it, a phone that was switched off in between would upload the deleted save again.
static std::filesystem::path Mark() {
    return Services::Device().DataFolder() + "/save/deleting";
}

static void SendEvent(const char* result) {
    Game::AnalyticsController()->SendEvent("delete_profile_confirmation", "result", std::string(result));
}

/// Also called at a start, for an interrupted deletion. The managers that are checked for null don't exist yet then.
static void DeleteOnThisPhone() {
    // No advert, reminder or offer may cover the last message.
    if (Game::AdManager()) Game::AdManager()->Dispose();
    if (Game::ReminderManager()) Game::ReminderManager()->StopForGood();
    // Closing the game is also a loss of focus, at which notifications are scheduled.
    if (Game::NotificationManager()) Game::NotificationManager()->StopForGood();
    Game::Storage()->DeleteData();
    Game::MetadataStorage()->DeleteData();
    Game::LocalStorage()->DeleteData();
    Preferences::ResetProfile();
    Services::ForgetPlayer();
    LogManager::Erase();
}

Task<bool> AccountDeletion::Run() {
    std::ofstream{Mark()} << Game::MetadataStorage()->userId();
    const CancellationToken scene = Game::GetCancellationToken();
    bool isDeleted = false;
    {
        const auto hold = Game::UIBlocker()->Hold();
        isDeleted = co_await Game::Synchronization()->DeleteUserDataAsync();
    }
    // The game is reloading for the newer save of another phone. The next start completes the deletion.
    if (!isDeleted && scene.IsCancelled()) co_return false;
    SendEvent(isDeleted ? "confirmed" : "failed");
    if (isDeleted) DeleteOnThisPhone();
    std::error_code ignored;
    std::filesystem::remove(Mark(), ignored);
    if (!isDeleted && co_await Game::Synchronization()->TellIfSignInIsMissing()) co_return false;

    UniversalPopUpView& message = UniversalPopUpView::Create(UniversalPopUpView::NoSubType);
    if (!isDeleted) {
        message.ShowErrorPopup(Localize("error_desc"), Localize("popup_OK_button"), {}, Localize("error_title"));
        // At a start it would close together with the loading screen.
        co_await message.ClosedAsync();
        co_return false;
    }
    message.ShowErrorPopup(Localize("delete_acc_popup_subtitle"), Localize("popup_OK_button"), {},
                           Localize("delete_acc_popup_title"));
    // However the message closes, the game ends: it saves nothing any more.
    message.OnClose.Add(&message, &General::ExitGame);
    // A reload after a long absence isn't enough: this process still holds the consent of the deleted player.
    Game::Instance()->ApplicationWillReload.Add(&message, &General::ExitGame);
    co_return true;
}

bool AccountDeletion::IsUnfinished() {
    std::error_code ignored;
    return std::filesystem::exists(Mark(), ignored);
}

Task<> AccountDeletion::FinishIfInterrupted() {
    const auto account = Files::Read(Mark());
    if (!account) co_return;
    // The player may have signed in to another account at this start.
    if (Game::Synchronization()->IsLoggedIn() && !account->empty() && *account != Game::MetadataStorage()->userId()) {
        std::error_code ignored;
        std::filesystem::remove(Mark(), ignored);
        co_return;
    }
    if (!co_await Run()) co_return;
    const Completion<> never;
    co_await never.GetTask();
}

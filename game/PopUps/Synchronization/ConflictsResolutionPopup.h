#pragma once

#include "game/PopUps/Synchronization/ConflictStateView.h"
#include "game/Screens/PopupScreen.h"
#include "game/Synchronization/IConflictResolver.h"

/// The popup that shows two saves and lets the player choose which one is kept.
class ConflictsResolutionPopup : public PopupScreen {
    COMPONENT(ConflictsResolutionPopup, PopupScreen, _closeButton, _local, _server)

public:
    /// Called once, right after creation. Only a conflict with an account that the player is signing in to can be
    /// cancelled.
    Task<ConflictResolutionResult> ShowResolutionUI(const SsaRestLongUserState& local,
                                                    const SsaRestLongUserState& server, bool bindConflict);
    Reminders AllowedReminders() const override { return Reminders::Show; }

protected:
    void OnStart() override;
    void OnDestroy() override;

private:
    void ResolveInLocal();
    void ResolveInServer();
    void Cancel() { Choose(ConflictResolutionResult::BindCanceled); }
    /// Asks for a confirmation, with a text that says what happens to both saves.
    void Confirm(const char* subType, const std::string& text, ConflictResolutionResult choice);
    void Choose(ConflictResolutionResult choice);

    Ref<Button> _closeButton;
    Ref<ConflictStateView> _local;
    Ref<ConflictStateView> _server;
    bool _isBindConflict = false;
    bool _localStateIsAvailableNetwork = false;
    std::string _localStateName;
    std::string _serverStateName;
    Completion<ConflictResolutionResult> _taskCompletionSource;
};

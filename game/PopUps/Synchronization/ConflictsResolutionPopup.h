#pragma once

#include "game/PopUps/Synchronization/ConflictStateView.h"
#include "game/Screens/PopupScreen.h"
#include "game/Synchronization/IConflictResolver.h"

/// Shows the player both of his saves and lets him choose the one that stays.
class ConflictsResolutionPopup : public PopupScreen {
    COMPONENT(ConflictsResolutionPopup, PopupScreen, _closeButton, _local, _server)

public:
    /// Once, right after it was created. Only a conflict with an account that the player is signing in to can be
    /// called off.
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
    /// Says what happens to either save.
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

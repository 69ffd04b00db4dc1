/*
 * Lets the player choose between two saves and delivers the choice through a task.
 * ShowResolutionUI fills both views and returns the task at once; a later tap completes it. In a
 * bind conflict the close button is there and each choice must be confirmed in a second popup,
 * while in other conflicts a tap decides directly. OnDestroy completes the task too, so the
 * waiting code gets an answer even when no choice was made.
 */
#include "game/PopUps/Synchronization/ConflictsResolutionPopup.h"

#include "engine/Ui/Arrival.h"
#include "game/Analytics/AnalyticsController.h"
#include "game/Game.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/PopUps/UniversalPopUpView.h"
#include "game/Synchronization/SynchronizationWrapper.h"
#include "game/Utils/Tirvo.h"

#include <algorithm>

REGISTER_COMPONENT(ConflictsResolutionPopup)

using Result = ConflictResolutionResult;

static SsaSNType NetworkOf(const SsaRestLongUserState& state) {
    return state.sn ? state.sn->type : SsaSNType::NONE;
}

void ConflictsResolutionPopup::OnStart() {
    Super::OnStart();
    // It opens by itself, where the player may just be tapping.
    Arrival::Begin(GetObject(), Arrival::SecondsToRead);
    _closeButton->OnClick.Add(this, &ConflictsResolutionPopup::Cancel);
    _local->OnSelect().Add(this, &ConflictsResolutionPopup::ResolveInLocal);
    _server->OnSelect().Add(this, &ConflictsResolutionPopup::ResolveInServer);
}

/// Uploads wait for the answer. Without one, the next upload opens the popup again.
void ConflictsResolutionPopup::OnDestroy() {
    // This also runs after a choice, so it relies on Complete keeping the first answer.
    _taskCompletionSource.Complete(_isBindConflict ? Result::BindCanceled : Result::ResolutionNotAvailable);
    Super::OnDestroy();
}

Task<Result> ConflictsResolutionPopup::ShowResolutionUI(const SsaRestLongUserState& local,
                                                        const SsaRestLongUserState& server, bool bindConflict) {
    Game::AnalyticsController()->SendEvent("conflict_ui_shown", "bind_conflict", bindConflict);
    _isBindConflict = bindConflict;
    _closeButton->GetObject().SetActive(bindConflict);

    const std::vector<SsaSNType> networks = Game::Synchronization()->GetAvailableSocialNetworks();
    const auto isAvailable = [&](const SsaRestLongUserState& state) {
        return std::find(networks.begin(), networks.end(), NetworkOf(state)) != networks.end();
    };
    // Comparing the types alone isn't enough: NetworkOf gives NONE for a save without a network,
    // which would look the same as a save whose network has the type NONE.
    const bool areNetworksDifferent =
        local.sn.has_value() != server.sn.has_value() || NetworkOf(local) != NetworkOf(server);
    // A network's name is used only where it tells the saves apart. Two saves of the same network
    // both get their general texts, and so does a save whose network isn't available here.
    const auto getName = [&](const SsaRestLongUserState& state, const char* key) -> std::string {
        if (!areNetworksDifferent || !isAvailable(state)) return Localize(key);
        return SsaSnInfo::GetSocialNetworkTypeName(NetworkOf(state));
    };
    // The names and this flag are kept because the confirmation texts are built later, on a tap.
    _localStateIsAvailableNetwork = isAvailable(local);
    _localStateName = getName(local, "conflict_local");
    _serverStateName = getName(server, "conflict_server");
    // Both views must be filled before IsReadable is compared below, since it is false until then.
    // Only a difference between them forbids a choice, so at least one save can still be selected.
    _local->SetPlayerState(local, _localStateName);
    _server->SetPlayerState(server, _serverStateName);
    // Choosing the save that can't be read would delete the other one.
    if (_local->IsReadable() != _server->IsReadable()) (_local->IsReadable() ? _server : _local)->ForbidChoice();
    return _taskCompletionSource.GetTask();
}

void ConflictsResolutionPopup::ResolveInLocal() {
    if (!_isBindConflict) return Choose(Result::Local);
    // If the local save's network is available, the text names both saves; otherwise it names only
    // the one that is kept.
    Confirm(UniversalPopUpView::ConflictResolveLocalPopup,
            _localStateIsAvailableNetwork ? Localize("conflict_option4", {{"loadFromNetwork", _localStateName},
                                                                          {"transferToNetwork", _serverStateName}})
                                          : Localize("conflict_option2", {{"save", _localStateName}}),
            Result::Local);
}

void ConflictsResolutionPopup::ResolveInServer() {
    if (!_isBindConflict) return Choose(Result::Server);
    // Here too the local save's network decides which text is used, although the server's save is
    // the one chosen.
    Confirm(UniversalPopUpView::ConflictResolveServerPopup,
            _localStateIsAvailableNetwork ? Localize("conflict_option1", {{"noChangesNetwork", _localStateName},
                                                                          {"loadedFromNetwork", _serverStateName}})
                                          : Localize("conflict_option2", {{"save", _serverStateName}}),
            Result::Server);
}

void ConflictsResolutionPopup::Confirm(const char* subType, const std::string& text, Result choice) {
    // The question is a popup of its own and may outlast this one. A late confirmation then does
    // nothing, as OnDestroy has already answered.
    const auto choose = [popup = Ref(this), choice] {
        if (popup) popup->Choose(choice);
    };
    UniversalPopUpView& question = UniversalPopUpView::Create(subType);
    question.ShowErrorPopupTwoButtons(text, Localize("cancel_button"), {}, Localize("btn_continue_upper"), choose,
                                      Localize("conflict_prompt"), true);
}

void ConflictsResolutionPopup::Choose(Result choice) {
    // Must come before CloseScreen: if closing destroyed the popup first, OnDestroy would complete
    // the task with a refusal and the choice would be lost.
    _taskCompletionSource.Complete(choice);
    CloseScreen();
}

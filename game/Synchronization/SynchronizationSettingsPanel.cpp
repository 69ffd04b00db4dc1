/*
 * Shows the state of the account and starts sign-in, change of network and sign-out. OnEnable asks
 * the synchronisation for that state and hands it to UpdateState, which draws the panel from its
 * arguments. A click ends in the static Bind or LogOut, in some cases after a question in a popup,
 * and these two leave the work to the SynchronizationWrapper while a wait popup is open. Success
 * doesn't redraw anything here, because the game then reloads from the saved data.
 */
#include "game/Synchronization/SynchronizationSettingsPanel.h"

#include "engine/Core/Ascii.h"
#include "game/Analytics/AnalyticsController.h"
#include "game/Currencies/Amounts.h"
#include "game/Extensions/LabelExtensions.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/Notifications/NotificationManager.h"
#include "game/PopUps/UniversalPopUpView.h"
#include "game/Storage/MetadataStorage.h"
#include "game/Synchronization/BindRewardManager.h"
#include "game/Synchronization/SynchronizationWrapper.h"

REGISTER_COMPONENT(SocialNetworkConfig)
REGISTER_COMPONENT(SynchronizationSettingsPanel)

using Popup = UniversalPopUpView;

static constexpr float DescriptionWidth = 888;

static std::string NameOfNetwork(SsaSNType network) {
    return SsaSnInfo::GetSocialNetworkTypeName(network);
}

static SsaSNType BoundNetwork() {
    return Game::MetadataStorage()->socialNetworkType();
}

// The `no` button gets an empty action, so a refusal changes nothing. Bind and LogOut are started
// only from `onYes`.
static void Ask(std::string_view subType, const std::string& question, Popup::Action onYes) {
    Popup::Create(subType).ShowErrorPopupTwoButtons(question, Localize("button_no"), {}, Localize("button_yes"),
                                                    std::move(onYes), Localize("conflict_prompt"), true);
}

void SynchronizationSettingsPanel::OnCreate() {
    // The network is copied into the listener when the panel is created, so a later change of the
    // entry's SocialNetworkType wouldn't reach the click.
    for (const auto& entry : _socialNetworkConfig)
        entry->Get<Button>()->OnClick.Add(
            this, [this, type = entry->SocialNetworkType] { OnSocialNetworkButtonClick(type); });
    _logOutButton->OnClick.Add(this, &SynchronizationSettingsPanel::OnLogOutButtonClick);
    // OnEnable serves as the redraw here: when the server turns out to know no login any more, an
    // open panel would otherwise go on showing the old account.
    Game::Synchronization()->OnSignedOutAfterAll.Add(this, &SynchronizationSettingsPanel::OnEnable);
}

void SynchronizationSettingsPanel::OnEnable() {
    const SynchronizationWrapper& synchronization = *Game::Synchronization();
    const std::vector<SsaSNType> networks = synchronization.GetAvailableSocialNetworks();
    if (!synchronization.IsSignInMissing()) return UpdateState(synchronization.IsLoggedIn(), BoundNetwork(), networks);
    // NONE matches no real network, so the button of the bound network isn't filtered out and the
    // player can sign in there again. The texts below must follow this call, as UpdateState writes
    // the same label and sets the reward's visibility itself.
    UpdateState(false, SsaSNType::NONE, networks);
    _description->SetText(Localize("link_acc_again", {{"network", NameOfNetwork(BoundNetwork())}}));
    BalanceLines(*_description, DescriptionWidth);
    _rewardInfo->SetActive(false);
}

void SynchronizationSettingsPanel::UpdateState(bool isLoggedIn, SsaSNType currentNetwork,
                                               const std::vector<SsaSNType>& availableNetworks) {
    _linked->SetActive(isLoggedIn);
    _unlinked->SetActive(!isLoggedIn);
    _logOutButton->GetObject().SetActive(isLoggedIn);
    // The list counts the current network too: with one entry there is nowhere to transfer to,
    // with two the header appears.
    _transferDataHeader->SetActive(isLoggedIn && availableNetworks.size() > 1);
    _description->SetText(isLoggedIn ? Localize("link_acc_linked", {{"network", NameOfNetwork(currentNetwork)}})
                                     : Localize("link_acc_explanation"));
    BalanceLines(*_description, DescriptionWidth);

    const BindRewardManager& present = *Game::BindRewardManager();
    // The reward is for a first sign-in, so it is hidden once received, and also when the amount
    // is 0.
    _rewardInfo->SetActive(!isLoggedIn && !present.HasReceivedBindReward() && present.GetRewardAmount() > 0);
    _rewardGems->SetText(Localize("link_acc_reward", {{"gems", Amounts::WriteGems(present.GetRewardAmount())}}));

    // Hidden first, because the loop turns it on only if an entry matches the current network.
    // Without such an entry no stale icon remains.
    _socialNetworkIcon->GetObject().SetActive(false);
    for (const auto& entry : _socialNetworkConfig) {
        const SsaSNType type = entry->SocialNetworkType;
        // With G and F available, a current network of G leaves just the button for F, while NONE
        // leaves both.
        entry->GetObject().SetActive(type != currentNetwork && std::ranges::count(availableNetworks, type) > 0);
        entry->Get<Button>()->SetText(Localize("sign_in_network", {{"network", Ascii::ToUpper(NameOfNetwork(type))}}));
        if (!isLoggedIn || type != currentNetwork) continue;
        _socialNetworkIcon->SetSprite(entry->Icon->GetSprite());
        _socialNetworkIcon->GetObject().SetActive(true);
    }
}

void SynchronizationSettingsPanel::OnSocialNetworkButtonClick(SsaSNType type) {
    // Nothing is transferred in these two cases, so no question is needed. The bound network can
    // be clicked when its sign-in is missing, as OnEnable then offers it again.
    if (!Game::Synchronization()->IsLoggedIn() || type == BoundNetwork()) return Bind(type).Forget();
    Ask(Popup::SyncConflictOption5Popup,
        Localize("conflict_option5",
                 {{"loadFromNetwork", NameOfNetwork(BoundNetwork())}, {"transferToNetwork", NameOfNetwork(type)}}),
        [type] { Bind(type).Forget(); });
}

void SynchronizationSettingsPanel::OnLogOutButtonClick() {
    Ask(Popup::SyncConflictOption3Popup, Localize("conflict_option3", {{"network", NameOfNetwork(BoundNetwork())}}),
        [] { LogOut().Forget(); });
}

// Static, and `type` is passed by value: the coroutine may outlast the panel and must not use its
// members.
Task<> SynchronizationSettingsPanel::Bind(SsaSNType type) {
    const Ref<Popup> wait = &Popup::ShowWait(Popup::SyncBindWaitPopup);
    Game::AnalyticsController()->SendEvent("bind_button_clicked", {{"type", type}});
    const BindResult result = co_await Game::Synchronization()->BindSocialNetwork(type);
    Game::AnalyticsController()->SendEvent("bind_result", {{"type", type}, {"result", result}});

    // The wait popup may be gone after the await, hence the test of `wait`. On a failure the same
    // popup turns into the error message; a result that is neither success nor failure closes it
    // without a word.
    if (wait && result == BindResult::Failure) {
        wait->ShowErrorPopup(Localize("conflict_error1"), Localize("popup_OK_button"), {}, "", true);
    } else if (wait) {
        wait->CloseScreen();
    }
    if (result == BindResult::Success) Game::Synchronization()->ReloadGame();
}

Task<> SynchronizationSettingsPanel::LogOut() {
    const Ref<Popup> wait = &Popup::ShowWait(Popup::SyncLogOutWaitPopup);
    // Read before the unbinding, which may clear it. The event and the final message still need
    // the old network.
    const SsaSNType network = BoundNetwork();
    const bool isDone = co_await Game::Synchronization()->UnbindSocialNetwork();
    if (wait) wait->CloseScreen();
    Game::AnalyticsController()->SendEvent("sign_out", {{"type", network}, {"result", isDone}});

    // A failed sign-out ends here, before the notifications are stopped and without a reload, so
    // the game goes on with its account.
    if (!isDone) {
        Popup& failure = Popup::Create(Popup::SyncConflictError2Popup);
        failure.EnableWarningImage();
        failure.ShowSingleButton(Popup::ButtonType::YesShort, Localize("conflict_error2"));
        co_return;
    }
    // The phone may be put away before the message is closed, and the old account's people stay out of sight then.
    Game::NotificationManager()->StopForGood();
    Popup::Create(Popup::SyncProgressSavedPopup)
        .ShowErrorPopup(
            Localize("save_progress_saved", {{"social_network", NameOfNetwork(network)}}), Localize("popup_OK_button"),
            [] { Game::Synchronization()->ReloadGame(); }, Localize("conflict_warning"));
}

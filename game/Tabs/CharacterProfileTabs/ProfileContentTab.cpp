/*
 * Runs the loading cycle that the profile tabs share: derived classes supply LoadContent and
 * ShowContent, and this code decides when to call them and which views are on. A load can start
 * when the tab is enabled, on Init, or on retry, but not while another one runs.
 */
#include "game/Tabs/CharacterProfileTabs/ProfileContentTab.h"

#include "game/Chat/CharacterNewContentBadgeView.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Screens/People/BaseCharacterScreen.h"

REGISTER_COMPONENT(ProfileContentTab)

PurchaseSourceInfo ProfileContentTab::GetSourceInfo(const CharacterInfo& info) {
    return {"ProfileContentTab", info};
}

void ProfileContentTab::OnCreate() {
    _retryButton->OnClick.Add(this, [this] {
        // The failure that this retries may also have kept the character's texts and pictures from loading.
        FindAbove<BaseCharacterScreen>()->LoadMissing();
        RefreshScreen();
    });
}

void ProfileContentTab::Init(CharacterInfo& info, CharacterNewContentBadgeView& badge) {
    _info = &info;
    badge.Init(info, ContentType());
    // OnEnable can come before Init, when `_info` is still null and RefreshScreen does nothing, so
    // a tab that is already working starts its load here.
    if (IsWorking()) RefreshScreen();
}

void ProfileContentTab::RefreshScreen() {
    if (!_info || _state == LoadingState::Loading) return;
    // After an error each refresh tries again; after a success only a tab that loads each time
    // does.
    if (_state != LoadingState::Ready || IsLoadedEachTime()) Load().Forget();
}

Task<> ProfileContentTab::Load() {
    const CancellationToken token = _cancellationTokenSource.Token();
    SetState(LoadingState::Loading);
    const bool isLoaded = co_await LoadContent(token);
    if (HasLeft() || token.IsCancelled()) co_return;
    // The content must come before the state, since SetState looks at the container's children to
    // choose between the banner and the empty view.
    if (isLoaded) ShowContent();
    SetState(isLoaded ? LoadingState::Ready : LoadingState::Error);
}

void ProfileContentTab::SetState(LoadingState state) {
    _state = state;
    _spinner->SetActive(state == LoadingState::Loading);
    _errorLoadingTab->SetActive(state == LoadingState::Error);
    _noContentView->SetActive(state == LoadingState::Ready && !IsContentAvailable());
    if (_benefitBanner) _benefitBanner->SetActive(state == LoadingState::Ready && IsContentAvailable());
}

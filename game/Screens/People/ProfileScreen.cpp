/*
 * Fills the profile of one character and runs two hints over it, one after the other. OnSetup
 * takes the character's theme manager and builds the tabs, and OnDestroy gives the manager back.
 * OnStart chooses the first hint, and the brush hint goes on to the sharing hint when its time is
 * up. The gems counter depends on shared state: the brush hint and outside callers decide whether
 * the profile's own counter or the global one is shown.
 */
#include "game/Screens/People/ProfileScreen.h"

#include "engine/Ui/Canvas.h"
#include "game/Ads/TicketsForAdManager.h"
#include "game/Characters/CharacterProfilesSharingConfig.h"
#include "game/Characters/ContentSharingController.h"
#include "game/Chat/CharacterNewContentBadgeView.h"
#include "game/Chat/ChatScreen.h"
#include "game/Currencies/CountersManager.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Managers/ChatThemes/ChatThemeManager.h"
#include "game/Managers/ScreenManager/ScreenIds.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/PopUps/CharacterConfirm/ResetStoryConfirmPopup.h"
#include "game/Tabs/CharacterProfileTabs/ProfileContentTab.h"
#include "game/Tabs/ChatsTab/ChatOpener.h"
#include "game/Tutorials/ShareTutorial.h"
#include "game/UIElements/CharacterIcons/CharacterTypeIcon.h"
#include "game/UIElements/CharacterProgress/CharacterProgressChatView.h"
#include "game/UIElements/Offers/GoldenTicketView.h"
#include "game/UIElements/People/CharacterNameField.h"
#include "game/UIElements/ProfileScreen/ProfileDescription.h"
#include "game/Zodiacs/CharacterZodiacView.h"

REGISTER_COMPONENT(ProfileScreen)

static constexpr double BrushTutorialSeconds = 3;
static constexpr int AboveHints = 1000;

/// Shows a button above the darkened background of the hint that points at it.
static void Lift(Button& button, bool isLifted) {
    // The layer is created at the first call and kept afterwards, so putting the button back just
    // disables it.
    SortingLayer& layer = button.GetObject().GetOrAdd<SortingLayer>();
    layer.SetOrder(AboveHints);
    layer.SetEnabled(isLifted);
}

ProfileScreen* ProfileScreen::Show(CharacterInfo& info) {
    auto* screen = Game::ScreenManager()->CreateScreen<ProfileScreen>();
    if (screen) screen->Setup(info);
    return screen;
}

void ProfileScreen::OnCreate() {
    Super::OnCreate();
    _backButton->OnClick.Add(this, &ProfileScreen::CloseScreen);
    _shareProfileButton->OnClick.Add(this, &ProfileScreen::Share);
    _changeThemeButton->OnClick.Add(this, &ProfileScreen::ChangeTheme);
    _resetStoryButton->OnClick.Add(this, &ProfileScreen::AskToResetStory);
    _brushTutorialBackground->OnClick.Add(this, &ProfileScreen::EndBrushTutorial);
}

void ProfileScreen::OnSetup() {
    CharacterInfo& info = *Character();
    _characterIcon->SetupIcon(info);
    _characterName->Init(info);
    _characterTypeIcon->Show(info);
    _zodiac->Show(info);
    _characterProgressView->Init(info);
    _goldenTicketBanner->SetCharacterInfo(info);
    _goldenTicketIcon->SetCharacterInfo(info);
    _shareProfileButton->GetObject().SetActive(CharacterProfilesSharingConfig::Current().isEnabled);
    // OnDestroy pairs this with Release. It has to come before the brush mark below and the hints
    // in OnStart, which read the manager.
    _chatThemeManager = &Game::ChatThemeManager()->Acquire(info.Id);
    _brushIconMark->SetActive(_chatThemeManager->CheckIfHasNewTheme());
    InitTabs();
}

void ProfileScreen::OnInfoUpdated() {
    _description->SetTexts(Character()->DescShort, Character()->DescLong);
}

void ProfileScreen::InitTabs() {
    for (const TabToggleData& data : _tabToggleData) {
        const TabToggle& toggle = _tabBarController->CreateItem(data, false, true);
        data.target->Get<ProfileContentTab>()->Init(*Character(), *toggle.GetBadge<CharacterNewContentBadgeView>());
    }
    // The first tab starts out active, so _tabToggleData must hold at least one entry.
    _tabBarController->TabInstances().front()->SetActiveState(true, false);
}

void ProfileScreen::OnStart() {
    Super::OnStart();
    // StartHints reads the theme manager, which is there only after a character has been set up.
    if (!Character()) return;
    RefreshLocalCounter();
    StartHints();
}

void ProfileScreen::CloseScreen() {
    // A second call while the profile is already leaving stops here, so the ticket offer isn't
    // made twice.
    if (HasLeft()) return;
    Super::CloseScreen();
    TicketsForAdManager::OfferOnExit(ScreenIds::ProfileScreen);
}

/// Disabling stops the hint's routine, so the darkened background is hidden here.
void ProfileScreen::OnDisable() {
    if (_brushTutorialCoroutine) EndBrushTutorial();
    Super::OnDisable();
}

void ProfileScreen::OnDestroy() {
    if (_chatThemeManager && Character()) Game::ChatThemeManager()->Release(Character()->Id);
    Super::OnDestroy();
}

void ProfileScreen::SetLocalGemsCounterActive(bool isActive) {
    _localCounterActivityIsRequestedExternally = isActive;
    RefreshLocalCounter();
}

void ProfileScreen::RefreshLocalCounter() {
    // Either reason is enough. If an outside caller passes false while the brush hint is active,
    // false || true keeps the local counter and the global one isn't requested; it is requested
    // again when the hint ends.
    const bool isLocal = _localCounterActivityIsRequestedExternally || _brushTutorial->IsActive();
    _localGemsCounter->SetActive(isLocal);
    Game::CountersManager()->RequestGlobalCounter(CurrencyType::Gems, *this, !isLocal);
}

// --- Hints -----------------------------------------------------------------------------------------------------------

void ProfileScreen::StartHints() {
    const bool knowsThemes =
        _chatThemeManager->ThemeSelectorHasBeenViewed() || _chatThemeManager->TutorialHasBeenViewed();
    // A player with 0 finished sessions who doesn't know the themes skips the brush hint and may
    // get the sharing hint at once. From 1 session on, the brush hint runs first.
    if (knowsThemes || Game::ChatsManager()->GetTotalFinishedSessions() < 1) return TryShowShareTutorial();
    _brushTutorialCoroutine = Run(ShowBrushTutorial());
}

Routine ProfileScreen::ShowBrushTutorial() {
    // Marked before the wait, so that leaving during the 3 seconds still counts as having seen the
    // hint.
    _chatThemeManager->MarkTutorialAsViewed();
    SetBrushTutorialActive(true);
    co_await Wait::Seconds(BrushTutorialSeconds);
    // Cleared while the routine finishes by itself, so that OnDisable and ChangeTheme no longer
    // try to stop it.
    _brushTutorialCoroutine = nullptr;
    SetBrushTutorialActive(false);
    TryShowShareTutorial();
}

void ProfileScreen::EndBrushTutorial() {
    // The stopped routine never gets to its last line, so a hint ended by a tap isn't followed by
    // the sharing hint.
    StopRoutine(std::exchange(_brushTutorialCoroutine, nullptr));
    SetBrushTutorialActive(false);
}

void ProfileScreen::SetBrushTutorialActive(bool isActive) {
    Lift(*_changeThemeButton, isActive);
    _brushTutorial->SetActive(isActive);
    _brushTutorialBackground->GetObject().SetActive(isActive);
    // Comes last, because the counter looks at whether the brush hint is active.
    RefreshLocalCounter();
}

/// The hint's hand is drawn above all pages, so it would cover what opens now.
void ProfileScreen::OnScreenFocusLeave() {
    _shareTutorial->GetObject().SetActive(false);
    Super::OnScreenFocusLeave();
}

void ProfileScreen::TryShowShareTutorial() {
    // Something may have opened above while the first hint was shown.
    if (Game::ScreenManager()->GetTopScreen() != this) return;
    if (!CharacterProfilesSharingConfig::Current().isEnabled || ShareTutorial::ViewedCount() > 0) return;
    _shareTutorial->Show();
}

// --- Buttons ---------------------------------------------------------------------------------------------------------

void ProfileScreen::Share() {
    ContentSharingController::ShareContent(ContentSharingOptions::Of(*Character()), {{"character_id", Character()->Id}})
        .Forget();
}

void ProfileScreen::ChangeTheme() {
    if (_brushTutorialCoroutine) EndBrushTutorial();
    CharacterInfo& character = *Character();
    // Compares addresses, so the chat must refer to the same CharacterInfo object and not to an
    // equal copy.
    const auto isHers = [&character](const ChatScreen& chat) { return &chat.CharacterInfo() == &character; };
    if (ChatScreen* chat = Game::ScreenManager()->TryFindScreen<ChatScreen>(isHers)) {
        chat->SetSelectThemeMode(true);
        return CloseScreen();
    }
    // The chat opens before the profile closes. Loading can outlast the profile, so self is
    // checked before it is used.
    const auto onLoaded = [self = Ref(this)](const ChatOpening::Action& open) {
        open();
        if (self) self->CloseScreen();
    };
    LoadAndOpenChat(&character, {.OnLoaded = onLoaded, .IsSelectThemeMode = true}).Forget();
}

void ProfileScreen::AskToResetStory() {
    auto* popup = Game::ScreenManager()->CreateScreen<ResetStoryConfirmPopup>();
    if (!popup) return;
    popup->Init(*Character());
    popup->OnConfirm.Add(this, &ProfileScreen::ResetStory);
}

void ProfileScreen::ResetStory(const std::string& characterId) {
    // Blocks a second reset from this profile.
    _resetStoryButton->SetInteractable(false);
    Game::ChatsManager()->ResetChatHistory(characterId);
}

/*
 * Starts the two lists, refreshes both whenever the tab gets the focus, and decides when a hint
 * may appear. Events only raise a flag, which the late update lowers before it tries to show
 * anything, so several events in one frame lead to a single attempt. An attempt first checks the
 * screen and the list, then the player's progress and the number of chats. The hint for pinning
 * and unmatching goes before the one for searching.
 */
#include "game/Tabs/ChatsTab/ChatsTab.h"

#include "engine/Scene/Template.h"
#include "game/Game.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Player/Player.h"
#include "game/Screens/MainScreen.h"
#include "game/Tabs/ChatsTab/Components/ChatsList.h"
#include "game/Tabs/ChatsTab/Components/MatchesList.h"
#include "game/Tabs/ChatsTab/Components/SearchFolder/ChatSearchFolder.h"
#include "game/Tabs/ChatsTab/Onboarding/PinUnmatchHint.h"
#include "game/Tabs/ChatsTab/Onboarding/SearchUnfoldHint.h"
#include "game/Utils/Tirvo.h"

#include <fmt/format.h>

REGISTER_COMPONENT(ChatsTab)

static constexpr int HintRow = 2;
static constexpr int ChatsForSearchHint = 4;

static int CountChats() {
    return static_cast<int>(Game::ChatsManager()->GetNotOfflineCharacters().size());
}

void ChatsTab::OnStart() {
    _chatsList->Init();
    _matchesList->Init();
    _chatsList->OnStateChange.Add(this, [this](ChatsList::State) { TryShowTutorialsSoon(); });
    Game::ScreenManager()->OnScreensStackChanged.Add(this, &ChatsTab::TryShowTutorialsSoon);
    Super::OnStart();
}

void ChatsTab::OnTabFocusEnter() {
    Super::OnTabFocusEnter();
    _matchesList->Refresh();
    // The number of visible rows depends on the row of matches.
    Layout::RebuildNow(GetObject());
    _chatsList->Refresh();
    TryShowTutorialsSoon();
}

void ChatsTab::OnLateUpdate() {
    // The flag is lowered before the attempt, so a request made during it is kept for the next
    // frame.
    if (std::exchange(_areTutorialsDue, false)) TryShowTutorials();
}

bool ChatsTab::IsHubOnTop() {
    const BaseScreen* top = Game::ScreenManager()->GetTopScreen();
    return top && top->GetClass().Is<MainScreen>();
}

bool ChatsTab::CanShowTutorial() const {
    return !Game::ChatsManager()->IsChatLoading() && IsHubOnTop() && !_pinUnmatchHint && !_searchUnfoldHint &&
           _chatsList->CurrentState() == ChatsList::State::Chats;
}

bool ChatsTab::NeedToShowPinOrUnmatchHint() {
    const Player& player = *Game::Player();
    // Rows count from 0, so row 2 exists from the third chat on. One unfinished half of the
    // onboarding is enough.
    return !(player.PinOnboardingCompleted() && player.UnmatchOnboardingCompleted()) && CountChats() > HintRow;
}

bool ChatsTab::NeedToShowSearchUnfoldHint() {
    return !Game::Player()->SearchUnfoldingOnboardingCompleted() && CountChats() >= ChatsForSearchHint;
}

void ChatsTab::TryShowTutorials() {
    if (!CanShowTutorial()) return;
    if (NeedToShowPinOrUnmatchHint()) ShowPinUnmatchHint();
    // A pin hint that was just created holds the search hint back. If its row wasn't found, the
    // pointer is still null and the search hint gets its chance in the same attempt.
    if (!_pinUnmatchHint && NeedToShowSearchUnfoldHint()) ShowSearchUnfoldHint();
}

void ChatsTab::ShowPinUnmatchHint() {
    OpenChatButton* row = _chatsList->TryGetButton(HintRow);
    if (!row) {
        return Tirvo::LogError(
            fmt::format("Unable to show PinMatch hint, can't find the button with index = {}", HintRow), LogChannel);
    }
    _pinUnmatchHint = &Template::Create<PinUnmatchHint>(_pinUnmatchHintTemplate, &GetObject());
    // The end of this hint asks for another attempt, in which the search hint can follow.
    _pinUnmatchHint->OnFinish.Add(this, &ChatsTab::TryShowTutorialsSoon);
    _pinUnmatchHint->Init(*row);
}

void ChatsTab::ShowSearchUnfoldHint() {
    ChatSearchFolder& folder = _chatsList->ChatSearchFolder();
    _searchUnfoldHint = &Template::Create<SearchUnfoldHint>(_searchUnfoldHintTemplate, &folder.GetObject());
    _searchUnfoldHint->Init(folder);
}

/*
 * Shows two passes as tabs, with a badge for each that counts the claimable rewards. OnCreate
 * connects the controls and OnStart the badges. OpenTab switches the tab at once but scrolls
 * later, when the rows can be laid out.
 */
#include "game/Screens/LiveOps/DatingPassScreen.h"

#include "engine/Ui/Layout.h"
#include "game/Currencies/CountersManager.h"
#include "game/Game.h"
#include "game/UIElements/DatingPass/DatingPassScreenTab.h"

REGISTER_COMPONENT(DatingPassScreen)

using PassType = DatingPassManager::PassType;

void DatingPassScreen::OnCreate() {
    Super::OnCreate();
    _closeButton->OnClick.Add(this, &DatingPassScreen::CloseScreen);
    Game::CountersManager()->RequestInteractivityForAllCurrencies(*this, CounterInteractivity::BlockScreenChanges);
    // This one listener switches both tabs. A press on the crush toggle therefore shows its tab
    // only by turning the love toggle off.
    _lovePassTabToggle->OnChanged.Add(this, [this](bool isLove) {
        _crushPassTab->GetObject().SetActive(!isLove);
        _lovePassTab->GetObject().SetActive(isLove);
    });
}

void DatingPassScreen::OnStart() {
    Super::OnStart();
    CountRewards(*_crushPassBadge, PassType::CrushPass);
    CountRewards(*_lovePassBadge, PassType::LovePass);
}

void DatingPassScreen::CountRewards(CounterBadge& badge, PassType passType) {
    DatingPassManager& passes = *Game::DatingPassManager();
    // The updater holds the manager and not the screen, and it counts anew on each call.
    badge.TextUpdater = [&passes, passType] { return std::to_string(passes.CountRewardsThatCanBeClaimed(passType)); };
    // Only the first update event is used, so the list mustn't be empty.
    badge.Subscribe(*passes.UpdateEvents().front());
}

void DatingPassScreen::OpenTab(PassType passType, int rewardIndex) {
    const bool isCrush = passType == PassType::CrushPass;
    (isCrush ? _crushPassTabToggle : _lovePassTabToggle)->SetOn(true);
    // A tab that has just been opened has no rows yet, and in the next frame they aren't laid out.
    CallAfter(0, [tab = isCrush ? _crushPassTab : _lovePassTab, rewardIndex] {
        Layout::RebuildNow(tab->GetObject());
        tab->ScrollTo(rewardIndex, true);
    });
}

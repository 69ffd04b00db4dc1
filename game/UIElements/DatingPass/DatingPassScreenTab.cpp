/*
 * Runs the tab of one pass: it builds a row for each reward, shows the progress and the purchase
 * state, and points to great rewards further down. OnStart wires the buttons and the manager's
 * events before it builds the rows and shows the state. Each movement of the list, and each
 * rebuild, hides the bottom panel and starts a wait, after which the tab looks for the next great
 * reward below the visible rows. A tap on that panel comes back as an index to scroll to.
 */
#include "game/UIElements/DatingPass/DatingPassScreenTab.h"

#include "engine/Scene/Template.h"
#include "engine/Ui/Image.h"
#include "engine/Ui/Label.h"
#include "game/Game.h"
#include "game/Helpers/Store.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/PopUps/LiveOps/DatingPassPurchasePopup.h"
#include "game/UIElements/DatingPass/DatingPassBottomReward.h"
#include "game/UIElements/DatingPass/DatingPassRewardView.h"
#include "game/UIElements/DatingPass/DatingPassVerticalProgressIndicator.h"
#include "game/UIElements/LocalizedTimer.h"
#include "game/UIElements/MinFillValueProgressBar.h"

#include <fmt/format.h>

REGISTER_COMPONENT(DatingPassScreenTab)

void DatingPassScreenTab::OnStart() {
    _title->SetText(Localize(_titleKey));
    _picture->SetSprite(_sprite);
    for (const Ref<Plate>& plate : _grounds)
        plate->SetGradient(_ground);
    _way->Init(_passType);
    const auto openPopup = [this] { DatingPassPurchasePopup::Open(_passType); };
    _activateButton->OnClick.Add(this, openPopup);
    _infoButton->OnClick.Add(this, openPopup);
    _scrollRect->OnMoved.Add(this, &DatingPassScreenTab::SetScrollHasMoved);
    _bottomReward->OnRewardIndexSelected.Add(this, [this](int rewardIndex) { ScrollTo(rewardIndex, true); });

    DatingPassManager& passes = *Game::DatingPassManager();
    // Turns a method into a handler that runs only when the event is about this tab's pass.
    const auto forThisPass = [this](void (DatingPassScreenTab::*react)()) {
        return [this, react](PassType passType) {
            if (passType == _passType) (this->*react)();
        };
    };
    passes.OnPassProgressChanged.Add(this, forThisPass(&DatingPassScreenTab::UpdatePassProgress));
    passes.OnPassPurchased.Add(this, forThisPass(&DatingPassScreenTab::ApplyState));
    passes.OnPassReset.Add(this, forThisPass(&DatingPassScreenTab::BeginAnew));
    // This event isn't filtered by pass, so the rows are rebuilt whenever it is raised.
    passes.OnRewardsChosen.Add(this, &DatingPassScreenTab::InstantiatePassRewards);
    InstantiatePassRewards();
    ApplyState();
}

// Characters are matched first, so IsGreat only decides between the two templates for other
// rewards.
const char* DatingPassScreenTab::FindTemplate(int rewardIndex) const {
    const DatingPassReward reward = Game::DatingPassManager()->GetRewardOrReplacement(_passType, rewardIndex);
    switch (reward.type) {
        case DatingPassRewardType::EpicCharacter:
            return "Prefabs/DatingPass/EpicReward";
        case DatingPassRewardType::UltimateCharacter:
            return "Prefabs/DatingPass/UltimateReward";
        default:
            return reward.IsGreat() ? "Prefabs/DatingPass/GreatReward" : "Prefabs/DatingPass/Reward";
    }
}

/// Replaces the existing rows, so it can run again when the rewards have changed.
void DatingPassScreenTab::InstantiatePassRewards() {
    for (const auto& view : _rewardViewInstances)
        if (view) view->GetObject().Destroy();
    // The old references must go before the loop, because a row's place in the list has to equal
    // its reward index. ScrollTo and ShowBottomRewardIfNeeded both count on that.
    _rewardViewInstances.clear();
    for (int i = 0; i < Game::DatingPassManager()->GetRewardsCount(_passType); ++i) {
        auto& view = Template::Create<DatingPassRewardView>(FindTemplate(i), _rewardsRoot.Get());
        view.Init(_passType, i);
        _rewardViewInstances.emplace_back(&view);
    }
    // The bottom panel may still point to a reward of the old rows, so it is hidden and the search
    // starts again.
    SetScrollHasMoved();
}

/// The next levels begin at the top. The player has mostly just taken the last reward, at the foot of the list.
void DatingPassScreenTab::BeginAnew() {
    InstantiatePassRewards();
    // A scroll that is still running would overwrite the new position with its next value, so it
    // ends first.
    if (_scrolling) _scrolling->Kill();
    _scrollRect->Stop();
    _scrollRect->SetNormalizedPosition({0, 1});
    ApplyState();
}

void DatingPassScreenTab::ApplyState() {
    const DatingPassManager& passes = *Game::DatingPassManager();
    const bool isPurchased = passes.IsPurchased(_passType);
    _activateButton->GetObject().SetActive(!isPurchased);
    _activeRoot->SetActive(isPurchased);
    Store::ShowPrice(*_activateButton, passes.GetSku(_passType), "pass_activate");
    _endsInTimer->Launch([this] { return Game::DatingPassManager()->GetTimeLeft(_passType); });
    UpdatePassProgress();
}

void DatingPassScreenTab::UpdatePassProgress() {
    // Index counts from 0 and the texts from 1. With 10 rewards, an index of 3 shows 4 and 5,
    // while an index of 9 is the last level, which hides the next one and shows the completed
    // text.
    const auto level = Game::DatingPassManager()->GetCurrentAvailableLevel(_passType);
    const bool isLast = level.Index + 1 == Game::DatingPassManager()->GetRewardsCount(_passType);
    _currentLevelText->SetText(std::to_string(level.Index + 1));
    _nextLevelText->SetText(std::to_string(level.Index + 2));
    _nextLevelRoot->SetActive(!isLast);
    _progressText->SetText(isLast ? Localize("completed_title") : fmt::format("{} / {}", level.Progress, level.ToNext));
    _progressBar->SetValues(static_cast<float>(level.Progress), static_cast<float>(level.ToNext));
}

void DatingPassScreenTab::ScrollTo(int rewardIndex, bool animate) {
    // An index without a row is ignored, which also covers an empty list.
    if (rewardIndex < 0 || rewardIndex >= std::ssize(_rewardViewInstances)) return;
    constexpr double seconds = 0.2;
    const Vec2 to = _scrollRect->PositionOf(_rewardViewInstances[rewardIndex]->GetObject());
    // Both the earlier tween and the list's own motion have to end, or they would compete with
    // this scroll for the position.
    if (_scrolling) _scrolling->Kill();
    _scrollRect->Stop();
    if (!animate) return _scrollRect->SetNormalizedPosition(to);
    _scrolling = Tweens::Value<Vec2>(_scrollRect->NormalizedPosition(), to, seconds,
                                     [this](Vec2 now) { _scrollRect->SetNormalizedPosition(now); });
    _scrolling->BindTo(*this);
}

// Movements in quick succession keep restarting the wait, so the panel appears only once the list
// has rested for the whole delay.
void DatingPassScreenTab::SetScrollHasMoved() {
    _bottomReward->Hide();
    if (_untilBottomReward) _untilBottomReward->Kill();
    _untilBottomReward = Tweens::After(_delayToBottomRewardPanel, [this] { ShowBottomRewardIfNeeded(); });
    _untilBottomReward->BindTo(*this);
}

void DatingPassScreenTab::ShowBottomRewardIfNeeded() {
    const Box view = _scrollRect->Viewport().Place().WorldBox();
    // The strip that the panel will cover counts as unseen. If the view begins at 0 and the panel
    // is 200 high, a row whose top is at 150 is still below, and one whose top is at 250 is seen.
    const float foot = view.Min.Y + _bottomReward->ShownHeight();
    const auto isSeen = [=](const Ref<DatingPassRewardView>& row) {
        const Box box = row->Place().WorldBox();
        return box.Max.Y > foot && box.Min.Y < view.Max.Y;
    };
    const auto lastSeen = std::ranges::find_if(_rewardViewInstances.rbegin(), _rewardViewInstances.rend(), isSeen);
    if (lastSeen == _rewardViewInstances.rend()) return;
    const DatingPassManager& passes = *Game::DatingPassManager();
    // The distance to rend is the index of the last seen row plus one. With 10 rows and row 4 seen
    // last, it is 5, so the search starts at the first row below.
    for (int i = static_cast<int>(_rewardViewInstances.rend() - lastSeen); i < passes.GetRewardsCount(_passType); ++i) {
        const bool isTaken = passes.GetRewardState(_passType, i) == DatingPassManager::RewardState::Claimed;
        // Locked rewards count as well as available ones. The first match ends the search, and
        // without a match the panel stays hidden.
        if (!isTaken && passes.GetRewardOrReplacement(_passType, i).IsGreat()) return _bottomReward->Show(_passType, i);
    }
}

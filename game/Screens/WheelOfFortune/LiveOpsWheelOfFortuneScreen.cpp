/*
 * Ties the wheel to an event that ends. The manager tells which kind of spin comes next and how
 * many are left, UpdateView shows the button for it, and TrySpin takes the spin and hands the
 * rewards to Turn. Buttons and swipes both end in TrySpin, so it checks the state itself and
 * doesn't rely on a button being hidden. The photo and voice screens add their event ids here, and
 * the id selects the data in each call to the manager.
 */
#include "game/Screens/WheelOfFortune/LiveOpsWheelOfFortuneScreen.h"

#include "engine/Ui/Arrival.h"
#include "engine/Ui/Plate.h"
#include "game/Currencies/Amounts.h"
#include "game/Game.h"
#include "game/Managers/LiveOpsEvents/EventManager.h"
#include "game/Managers/LiveOpsEvents/LiveOpsWheelOfFortuneManager.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/Localization/LocalizationManager.h"
#include "game/Managers/TimeManager.h"
#include "game/UIElements/LocalizedTimer.h"
#include "game/UIElements/TextLocalizer.h"

#include <fmt/format.h>

REGISTER_COMPONENT(LiveOpsWheelOfFortuneScreen)
REGISTER_COMPONENT(LiveOpsWheelOfFortunePhotoScreen)
REGISTER_COMPONENT(LiveOpsWheelOfFortuneVoiceScreen)

using SpinType = LiveOpsWheelOfFortuneManager::SpinType;

void LiveOpsWheelOfFortuneScreen::OnCreate() {
    Super::OnCreate();
    _manager = Game::LiveOpsWheelOfFortuneManager().Get();
    Disc()->Get<Plate>()->SetGradient(_wheelGradient);
    _titleText->Localize(_title);
    _hintText->Localize(_hint);
    for (const auto& button : {_freeButton, _adsButton, _paidSingleButton})
        button->OnClick.Add(this, &LiveOpsWheelOfFortuneScreen::TrySingleSpin);
    _paidMultipleButton->OnClick.Add(this, [this] { TrySpin(false); });
    Game::EventManager()->OnEventEnded.Add(this, &LiveOpsWheelOfFortuneScreen::CloseIfInReadyState);
    // UpdateView puts translated texts together itself, so they have to be built again after a
    // change of language.
    LocalizationManager::OnLocalized.Add(this, &LiveOpsWheelOfFortuneScreen::UpdateView);
}

void LiveOpsWheelOfFortuneScreen::OnStart() {
    Super::OnStart();
    if (!Game::EventManager()->IsEventActualNow(EventId())) return CloseScreen();
    const Date end = Game::EventManager()->GetEndDate(EventId());
    // Clamped to zero, so that the timer doesn't show a negative time after the end.
    _endsInTimer->Launch([end] { return std::max(TimeSpan(), end - Game::TimeManager()->Now()); });
    UpdateView();
}

void LiveOpsWheelOfFortuneScreen::CloseIfInReadyState(const std::string& eventId) {
    if (eventId != EventId()) return;
    // Remembered for a turn or video in progress: the screen stays open for it, and UpdateView
    // closes it once the wheel is ready again.
    _eventIsOver = true;
    if (IsReadyToSpin()) CloseScreen();
}

void LiveOpsWheelOfFortuneScreen::SetCurrentRewards() {
    // The rewards belong to the kind of the next spin, so the petals can change between a free and
    // a paid one.
    const auto& rewards =
        _manager->GetRewardsWithProbability(EventId(), _manager->GetAvailableSpinType(EventId()).type);
    // With 8 rewards and 6 petals the last 2 rewards aren't shown; with 6 rewards and 8 petals the
    // last 2 petals stay as they are.
    for (std::size_t i = 0; i < std::min(rewards.size(), Disc()->Petals().size()); ++i)
        Disc()->Petals()[i]->Init(rewards[i].reward.ConvertIfNeeded());
}

void LiveOpsWheelOfFortuneScreen::UpdateView() {
    const bool isReady = IsReadyToSpin();
    if (isReady && _eventIsOver) return CloseScreen();
    // Skipped during a turn: the spin is already taken, so the next kind may have other rewards,
    // and new petals wouldn't match the one the disc stops at.
    if (isReady) SetCurrentRewards();
    const std::string id = EventId();
    const auto [type, left] = _manager->GetAvailableSpinType(id);
    const bool isOffered = isReady && left != 0;
    // A video watched for this event can still be waiting for its spin, for example when the
    // screen was closed meanwhile. The next spin then appears with the free button.
    const bool isWatched = type == SpinType::Ads && _manager->FilmWatchedFor == id;
    const bool isPaid = isOffered && type == SpinType::Gems;

    _freeButton->GetObject().SetActive(isOffered && (type == SpinType::Free || isWatched));
    _adsButton->GetObject().SetActive(isOffered && type == SpinType::Ads && !isWatched);
    ShowPaidButton(*_paidSingleButton, isPaid);
    _paidSingleButton->SetText(Localize("wheel_spin_btn"));
    _paidSingleButton->SetPrice(Amounts::Write(_manager->GetSpinPrice(id, true)));
    ShowPaidButton(*_paidMultipleButton, isPaid && _manager->NeedToShowMultipleSpinsButton(id));
    _paidMultipleButton->SetText(Localize("ticketwheel_spins_num", {{"num", _manager->GetMultipleSpinsAmount(id)}}));
    _paidMultipleButton->SetPrice(Amounts::Write(_manager->GetSpinPrice(id, false)));

    _spinsLeftText->GetObject().SetActive(isOffered && _manager->NeedsToShowSpinsLeft(id));
    _spinsLeftText->SetText(
        fmt::format("{} {}", Localize("ticketwheel_spins_left"), _manager->GetSpinsLeftDisplayValue(id)));
    _hintText->GetObject().SetActive(isOffered);
    _outOfSpins->SetActive(isReady && left == 0);
    ShowWheel(left != 0, !isReady);
}

void LiveOpsWheelOfFortuneScreen::TrySpin(bool single) {
    const auto [type, left] = _manager->GetAvailableSpinType(EventId());
    if (!IsReadyToSpin() || left == 0) return;
    // A swipe of the wheel pays, too, so it waits like the button.
    if (type == SpinType::Gems && Arrival::IsUnderWay(_paidSingleButton->GetObject())) return;
    // The kind is fixed before TakeSpin, after which the manager may already name another one.
    const auto spin = [this, single, isPaid = type == SpinType::Gems] {
        Turn(_manager->TakeSpin(EventId(), single, *this), isPaid);
    };
    // A video that was already watched for this event isn't asked for again.
    if (type != SpinType::Ads || _manager->FilmWatchedFor == EventId()) return spin();
    // Holds the manager and the id but not the screen, which may be closed when the video ends.
    // The spin is then still there at the next visit.
    const auto onWatched = [manager = _manager, id = EventId()] {
        if (manager) manager->FilmWatchedFor = id;
    };
    WatchFilm(_manager->GetAdPlacement(EventId()), onWatched, spin);
}

// ---------------------------------------------------------------------------------------------------------------------

std::string LiveOpsWheelOfFortunePhotoScreen::EventId() const {
    return GameEventIds::WheelOfFortunePhoto;
}

std::string LiveOpsWheelOfFortuneVoiceScreen::EventId() const {
    return GameEventIds::WheelOfFortuneVoice;
}

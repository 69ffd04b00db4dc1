/*
 * Moves one card of the deck from loading to the player's answer. Setup binds the object and
 * starts its loading, and SetState shows the result. Swipes and outside calls meet in Choose,
 * which settles a blind date's price and special offers before DoChoose raises OnChoose and starts
 * the flight. Dragging, resetting and flying all place the card through UpdateCardPosition, so
 * tilt and tint always fit the offset. Listeners may remove the card, hence the HasLeft checks
 * after waits and callbacks.
 */
#include "game/Tabs/CharacterChooserTab/CardSwiper.h"

#include "engine/Scene/Style.h"
#include "engine/Ui/Arrival.h"
#include "engine/Ui/Canvas.h"
#include "engine/Ui/Fade.h"
#include "engine/Ui/Plate.h"
#include "game/DataClasses/CharacterInfo/ISwipeableObjectExtension.h"
#include "game/Game.h"
#include "game/Managers/BalanceGeneralVars.h"
#include "game/Managers/Deck/SwipeableMechanicsManager.h"
#include "game/Managers/Deck/SwipesManager.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/TimeMarkers/TimeMarkerManager.h"
#include "game/Player/Player.h"
#include "game/Purchases/PurchaseSourceInfo.h"
#include "game/Screens/EpicCharacter/EpicCharacterOfferScreen.h"
#include "game/Screens/MatchScreens/PremiumMatchScreen.h"
#include "game/Storage/Storage.h"
#include "game/UIElements/Spinner.h"

REGISTER_COMPONENT(CardSwiper)

using namespace ISwipeableObjectExtension;

// The tilt grows with the sideways offset up to this distance: 150 gives 12.5 degrees, 300 or more
// gives 25.
static constexpr float FullTiltWay = 300;
static constexpr float FullTilt = 25;  // degrees
// The answer is fully visible at this tilt, which an offset of 120 reaches.
static constexpr float FullTintTilt = 10;
static constexpr float FlyMargin = 256;
static constexpr float LoweredScale = 0.95f;
static constexpr double FadeSeconds = 0.3;

void CardSwiper::OnCreate() {
    // Every later position is this one plus an offset, so it must be stored before the first
    // UpdateCardPosition.
    _startPos = Place().Position();
    _contentGraphic->SetAlpha(0);
    _errorGraphic->SetAlpha(0);
    UpdateCardPosition({});
}

void CardSwiper::Setup(ISwipeableObject& info) {
    _info = &info;
    info.OnUpdated.Add(this, &CardSwiper::FollowInfo);
    info.OnError.Add(this, &CardSwiper::ShowError);
    // Raised before loading starts, so the parts of the card are bound when the first updates
    // arrive.
    OnSwipeableObjectSet(info);
    // Such an object starts itself and skips LoadInfo here, so its state comes from OnUpdated and
    // OnError.
    if (auto* mechanic = dynamic_cast<SwipeableMechanicObject*>(&info)) return mechanic->Init();
    LoadInfo().Forget();
}

Task<> CardSwiper::LoadInfo() {
    SetState(_info->IsLoaded() ? LoadingState::Ready : LoadingState::Loading);
    const auto markers = Game::TimeMarkerManager();
    const TimeMarkerHandler marker = markers ? markers->StartMarkerAtCardSwiper(*_info) : TimeMarkerHandler();
    const Task<bool> load = _info->Load(SwipesManager::CharacterUsageReference);
    // A failure ends here: it cancels the marker, and the check below turns it into the state
    // Error.
    try {
        co_await load;
        marker.Finish();
    } catch (const std::exception&) {
        marker.Cancel();
    }
    // An incomplete load counts as an error: a card in the state Loading can't be swiped.
    if (!HasLeft()) SetState(_info->IsLoaded() ? LoadingState::Ready : LoadingState::Error);
}

void CardSwiper::FollowInfo() {
    // An update of an object that isn't loaded yet leaves the state alone.
    if (_info->IsLoaded()) SetState(LoadingState::Ready);
}

void CardSwiper::SetState(LoadingState state) {
    const LoadingState before = std::exchange(_state, state);
    // Setting the same state again restarts no fade and raises no event. That matters because both
    // LoadInfo and FollowInfo can report Ready.
    if (state == before) return;

    if (state == LoadingState::Loading) {
        _spinner->Show();
    } else if (_spinner->GetObject().IsActive()) {
        _spinner->Hide();
    }
    // A card that was loaded from the start appears at once. The content fades only on later
    // changes, such as from Loading to Ready.
    if (state == LoadingState::Ready && before == LoadingState::None) _contentGraphic->SetAlpha(1);
    if (before != LoadingState::None) {
        Tweens::KillOf(*_contentGraphic);
        Fade(*_contentGraphic, state == LoadingState::Ready ? 1 : 0, FadeSeconds);
    }

    // A fade-out that is still running would deactivate the graphic at its end, even if a new
    // error had come up meanwhile.
    Tweens::KillOf(*_errorGraphic);
    if (state == LoadingState::Error) {
        _errorGraphic->GetObject().SetActive(true);
        Fade(*_errorGraphic, 1, FadeSeconds);
    } else if (_errorGraphic->GetObject().IsActive()) {
        Fade(*_errorGraphic, 0, FadeSeconds)->OnComplete([this] { _errorGraphic->GetObject().SetActive(false); });
    }
    OnStateChange(state);
}

bool CardSwiper::IsDraggable() const {
    // Error is allowed too, because dragging such a card is how the player loads it again.
    return (_state == LoadingState::Ready || _state == LoadingState::Error) && _isInteractable && !_isFlying &&
           IsWorking() && CanvasGroup::IsInteractable(GetObject());
}

void CardSwiper::SetRaised(bool isRaised) {
    const std::optional<bool> before = std::exchange(_isRaised, isRaised);
    if (before == isRaised) return;
    // Only the top card casts a shadow.
    if (auto* plate = Get<Plate>()) plate->SetShadowAlpha(isRaised ? 1 : 0);
    const float scale = isRaised ? 1 : LoweredScale;
    // No value before means that the card is new: it takes its size at once, and only later
    // changes are animated.
    if (!before) return Place().SetScale(scale);
    if (_rise) _rise->Kill();
    _rise = Tweens::Scale(GetObject(), scale, FadeSeconds)->SetEase(Ease::Out);
}

void CardSwiper::HoldApproval() {
    // Only marks the graphic; OnEndDrag asks for this mark when a swipe to the right ends.
    Arrival::Begin(_approveGraphic->GetObject(), Arrival::SecondsToRead);
}

void CardSwiper::UpdateCardPosition(Vec2 offset) {
    _offset = offset;
    // An offset of 60 to the right gives 5 degrees, turned by -5, and an overlay of 0.5.
    const float angle = Clamp01(std::abs(offset.X) / FullTiltWay) * FullTilt;
    const bool isYes = offset.X > 0;
    Place().SetRotation(isYes ? -angle : angle);
    Place().SetPosition(_startPos + offset);

    // A drag of a card that couldn't be loaded only loads it again, so neither answer is shown.
    const float overlay = _state == LoadingState::Error ? 0 : Clamp01(angle / FullTintTilt);
    // At offset 0 the overlay is 0 as well, so neither answer is active, although isYes is false.
    _approveGraphic->GetObject().SetActive(isYes && overlay > 0);
    _approveGraphic->SetAlpha(isYes ? overlay : 0);
    _declineGraphic->GetObject().SetActive(!isYes && overlay > 0);
    _declineGraphic->SetAlpha(isYes ? 0 : overlay);
    _idleGraphic->SetAlpha(1 - overlay);
}

void CardSwiper::StopMoving() {
    if (_move) _move->Kill();
}

void CardSwiper::OnBeginDrag(PointerEvent& event) {
    if (!event.IsPrimary || !IsDraggable()) return;
    StopMoving();
    _isDragging = true;
    _startDragPos = event.Position;
    if (auto* plate = Get<Plate>()) plate->SetShadow(Style::FindShadow("Lift"));
    OnDragBegin();
}

void CardSwiper::OnDrag(PointerEvent& event) {
    // Checked on each move, so a card that is disabled during a drag stops following the finger.
    if (_isDragging && IsDraggable()) UpdateCardPosition(event.Position - _startDragPos);
}

void CardSwiper::OnEndDrag(PointerEvent& event) {
    // Ignores the end of a drag that OnBeginDrag refused, and clears the flag before any listener
    // runs.
    if (!std::exchange(_isDragging, false)) return;
    const float way = event.Position.X - _startDragPos.X;
    // Only a swipe to the right is held; the player can decline at once.
    const bool isHeld = way > 0 && Arrival::IsUnderWay(_approveGraphic->GetObject());
    // With the default threshold of 100, a way of 99 brings the card back and one of 100 counts as
    // a choice.
    if (!IsDraggable() || _state == LoadingState::Error || isHeld || std::abs(way) < _deltaSwipeForChoose) {
        // After an error any drag loads again, however short it was.
        if (IsDraggable() && _state == LoadingState::Error) LoadInfo().Forget();
        ResetPosition();
    } else {
        Choose(way > 0 ? CardChoose::Approve : CardChoose::Decline);
    }
    OnDragEnd();
}

void CardSwiper::OnPointerClick(PointerEvent&) {
    OnClick();
}

void CardSwiper::ResetPosition() {
    StopMoving();
    if (auto* plate = Get<Plate>()) plate->SetShadow(Style::FindShadow("Float"));
    UpdateCardPosition({});
    OnPositionReset();
}

// Takes back what DoChoose has set. The flags come first, so that listeners of OnPositionReset
// find a card that can be dragged again.
void CardSwiper::ResetCard() {
    _isFlying = false;
    _isInteractable = true;
    GetObject().GetOrAdd<CanvasGroup>().SetCatchesTouches(true);
    ResetPosition();
}

void CardSwiper::Choose(CardChoose choice) {
    // The buttons come here without a drag, so the check is repeated for them.
    if (!IsDraggable()) return;
    if (choice == CardChoose::Decline) return DoChoose(choice);
    if (!Game::SwipesManager()->IsBlindDateByCharId(_info->Id)) return Approve();
    // The payment and the like run within one SaveTogether call. If the payment fails, the card
    // returns and no like is raised.
    Game::Storage()->SaveTogether([this] { TryPayForBlindDate() ? Approve() : ResetCard(); });
}

void CardSwiper::Approve() {
    if (!IsApprovalTaken()) return DoChoose(CardChoose::Approve);
    // The card may have been removed by whatever took the like; otherwise it goes back to its
    // place.
    if (!HasLeft()) ResetCard();
}

/// True when something else has happened instead of a like, such as an opened offer. Then the card stays.
bool CardSwiper::IsApprovalTaken() {
    CharacterInfo* character = TryCastToCharacter(_info.Get());
    if (!character) {
        // Without a manager for this card, the swipe stays an ordinary like.
        ISwipesCardManager* feature = Game::SwipeableMechanicsManager()->TryGetManagerSafe(_info->Id);
        return feature && feature->OnSwipeRightAndKeepOrRemoveCard();
    }
    // A dummy has no story to sell.
    if (!character->IsSpecial() || character->IsDummy()) return false;
    if (character->IsPremium()) {
        PremiumMatchScreen::Open(*character, PremiumCharacterMatchSource::DECK);
    } else {
        EpicCharacterOfferScreen::Open(*character);
    }
    return true;
}

bool CardSwiper::TryPayForBlindDate() {
    const int cost = Game::GameBalance()->GeneralSettings()->BlindDateCost;
    // True also means that there is nothing to pay: the date is free, or the character can't be
    // matched now. The like then goes on without a charge.
    if (cost <= 0 || !Game::SwipesManager()->IsCharCanBeMatched(*_info)) return true;
    const PurchaseSourceInfo source("blind card", *_info);
    return Game::Player()->TryPurchaseWithGems(cost, GemsSpentReason::BlindDate, source, FindAbove<BaseScreen>());
}

void CardSwiper::DoChoose(CardChoose choice) {
    // Set before OnChoose, so that a listener which calls Choose again is turned away by
    // IsDraggable.
    _isFlying = true;
    // The next card can be dragged while this one is still flying.
    GetObject().GetOrAdd<CanvasGroup>().SetCatchesTouches(false);
    OnChoose(*this, choice);
    // A listener may have removed the card, and then there is nothing left to animate.
    if (HasLeft()) return;

    const float distance = Place().Size().Length() - Canvas::Main()->ReferenceResolution().X / 2 + FlyMargin;
    // The height at which the card was released is kept, so it flies straight to the side.
    const Vec2 goal{choice == CardChoose::Approve ? distance : -distance, _offset.Y};
    StopMoving();
    // Starts from the current offset, so a swiped card goes on without a jump. A card chosen by
    // button starts at its place and tilts and tints on the way.
    _move = Tweens::Value<Vec2>(_offset, goal, FlySeconds, [this](Vec2 offset) { UpdateCardPosition(offset); });
    _move->BindTo(*this)->OnComplete([this, choice] { OnChooseComplete(*this, choice); });
}

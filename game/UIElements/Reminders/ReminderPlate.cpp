/*
 * Runs the life of a plate: `Show` fills it, slides and fades it in, then starts a timer that ends
 * in `Close`. Taps, drags and the timer can all ask for closing, and `_isClosing` lets only the
 * first request through. Since a plate is reused, `Show` may arrive during a fade-out and has to
 * reset the state left by the previous reminder.
 */
#include "game/UIElements/Reminders/ReminderPlate.h"

#include "engine/Scene/Style.h"
#include "engine/Ui/Arrival.h"
#include "game/DataClasses/Reminders/RemindersConfig.h"
#include "game/Game.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/Reminders/ReminderManager.h"
#include "game/UIElements/Animations/FadeAnimator.h"
#include "game/UIElements/DragHandler.h"

REGISTER_COMPONENT(ReminderPlate)

void ReminderPlate::OnCreate() {
    _button = &GetObject().GetOrAdd<Button>();
    _dragHandler = &GetObject().GetOrAdd<DragHandler>();
    _animator = &GetObject().GetOrAdd<FadeAnimator>();
    _button->OnClick.Add(this, [this] {
        if (!_isClosing) OnButtonClicked();
    });
    _dragHandler->OnDragBegan.Add(this, [this] { _dragged = true; });
    _dragHandler->OnDragEnded.Add(this, [this](bool fliesOff) {
        _dragged = false;
        if (fliesOff) Close();
    });
}

void ReminderPlate::Show(const ReminderData& reminder) {
    _reminder = reminder;
    _dragged = false;
    _isClosing = false;
    // Stops the timer of an earlier reminder, which would otherwise close the new one too soon.
    StopRoutines();
    // Activate the plate first: this creates its parts, which `InitControls` fills.
    GetObject().SetActive(true);
    if (!InitControls()) return GetObject().SetActive(false);
    // A plate comes uncalled, and may cover what the player is about to tap.
    Arrival::Begin(GetObject(), 0.8);
    // Must precede `SlideIn`, which takes the current position as the place of rest.
    _dragHandler->Reset();
    SlideIn();
    _animator->FadeIn([this] {
        if (IsWorking() && !_isClosing) Run(CloseAfterAWhile());
    });
}

void ReminderPlate::SlideIn() {
    const Vec2 rest = Place().Position();
    // Starts one full width left of zero: a plate 600 wide that rests at 20 moves from -600 to 20.
    Place().SetPosition({-Place().Size().X, rest.Y});
    // Bound to the drag handler, so that a drag stops this tween.
    Tweens::MoveX(GetObject(), rest.X, Style::FindNumber("ScreenTime"))->SetEase(Ease::Out)->SetTarget(*_dragHandler);
}

Routine ReminderPlate::CloseAfterAWhile() {
    const double seconds = Game::GameBalance()->RemindersConfig()->reminderShowSeconds;
    co_await Wait::Seconds(seconds + _reminder.ExtendDisplayTimeSeconds);
    // Time spent holding the plate isn't added to the display time; if it runs out during a drag,
    // the plate closes on release. With 5 seconds configured and 2 extra, that is 7 seconds after
    // the fade-in.
    co_await Wait::Until([this] { return !_dragged; });
    Close();
}

void ReminderPlate::Close() {
    if (std::exchange(_isClosing, true)) return;
    _animator->FadeOut([this] {
        // A `Show` during the fade clears `_isClosing`, so a late callback doesn't hide the new
        // reminder.
        if (_isClosing) GetObject().SetActive(false);
    });
}

// The plate closes in either case; the screens only decide whether `away` runs.
void ReminderPlate::Lead(const std::function<void()>& away) {
    if (_isClosing) return;
    Close();
    if (ReminderManager::AllowedReminders() == BaseScreen::Reminders::Lead) away();
}

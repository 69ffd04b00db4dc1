/*
 * Drives the whole game without a display, standing in for the player's fingers and the passing of
 * time. Pass runs one frame and lets tasks and outside work settle before and after it, so results
 * don't hang on the machine's speed. The game's clock and the studio's are set to the same date at
 * the start and after each sleep. Taps search the object tree from the main canvas down and then
 * call the control's handler directly, without screen positions.
 */
#include "tests/month/Phone.h"

#include "engine/Core/Clock.h"
#include "engine/Scene/Scene.h"
#include "engine/Ui/Button.h"
#include "engine/Ui/Canvas.h"
#include "engine/Ui/Label.h"
#include "engine/Ui/Toggle.h"
#include "game/Cutscene/Stage/InputHandler.h"
#include "game/Game.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Network/Http.h"
#include "game/Screens/Gifts/WelcomeBonusScreen.h"

#include <chrono>
#include <fmt/format.h>
#include <ranges>
#include <thread>

/// Objects drawn last come first. Screens below the topmost one are left out.
static Object* FindShown(Object& object, const std::function<bool(Object&)>& isMeant) {
    // An inactive object hides its whole subtree, so active children below it aren't searched
    // either.
    if (!object.IsActive()) return nullptr;
    for (const auto& child : object.Children() | std::views::reverse)
        if (Object* found = FindShown(*child, isMeant)) return found;
    if (!isMeant(object)) return nullptr;
    // An object under no screen at all counts as shown. If this check fails, the caller goes on
    // with the next sibling.
    const BaseScreen* screen = object.FindAbove<BaseScreen>();
    return !screen || screen == Phone::Top() ? &object : nullptr;
}

// A Selectable has the last word: while it is disabled, an InputHandler on the same object doesn't
// help.
static bool CanBePressed(const Object& object) {
    const auto* control = object.Get<Selectable>();
    return control ? control->IsInteractable() : object.Get<InputHandler>() != nullptr;
}

Phone::Phone(std::string studio, Date utc) : _studio(std::move(studio)) {
    // Both clocks must stand at the date before the scene loads, as the starting game may already
    // depend on them.
    Clock::Hold(utc);
    HoldStudioAt(utc);
    Scene::LoadNow(&Game::BuildScene);
}

void Phone::Pass(double seconds) {
    WaitOutside();
    _app.Pass(seconds, seconds);
    WaitOutside();
}

void Phone::WaitOutside() {
    // This limit is in real time, because the game's clock doesn't move during the wait.
    const auto end = std::chrono::steady_clock::now() + std::chrono::minutes(1);
    // Run no frames here: their number would depend on the machine's speed. A few calm rounds let waiting tasks go on.
    for (int calmRounds = 0; calmRounds < 8;) {
        if (std::chrono::steady_clock::now() > end) throw Error("something outside of the game never ends");
        if (Tasks::OutsideWork::IsAny()) std::this_thread::sleep_for(std::chrono::microseconds(300));
        Tasks::Run();
        // Checked after the run, so work that the run started counts too. After 5 calm rounds and
        // a busy one, 8 more are needed.
        calmRounds = Tasks::OutsideWork::IsAny() || Tasks::HasReady() ? 0 : calmRounds + 1;
    }
}

void Phone::SleepUntil(Date utc) {
    Pass(0.001);  // runs the overdue tick of the last long frame now, not during the sleep
    _app.SetHidden(true);
    _app.SetFocus(false);
    // The whole night is one frame: from 22:00 to 08:00 it lasts 36000 seconds. The date must not
    // lie before the game's present time.
    Pass((utc - Clock::UtcNow()).TotalSeconds());
    HoldStudioAt(utc);
    // A real phone would end the game meanwhile, which resets this.
    WelcomeBonusScreen::WasShownInCurrentSession() = false;
    _app.SetHidden(false);
    _app.SetFocus(true);
    Pass(0.001);
}

void Phone::HoldStudioAt(Date utc) {
    const Task<HttpResponse> answer =
        Http::Send({.Url = fmt::format("{}/studio/hold?at={}", _studio, utc.ToUnixMilliseconds() / 1000),
                    .Form = {{"", "", "", ""}}});
    while (!answer.IsDone())
        WaitOutside();
    if (!answer.Get().IsSuccess()) throw Error("the studio's clock can't be set");
}

BaseScreen* Phone::Top() {
    return Game::ScreenManager() ? Game::ScreenManager()->GetTopScreen() : nullptr;
}

Object* Phone::Find(std::string_view name) {
    return FindShown(Canvas::Main()->GetObject(), [&](Object& one) { return one.Name() == name && CanBePressed(one); });
}

bool Phone::Tap(std::string_view name) {
    Object* found = Find(name);
    if (found) Tap(*found);
    // The tap may have destroyed the object, so the pointer is merely tested for null here.
    return found;
}

bool Phone::TapWords(std::string_view words) {
    Object* found = FindShown(Canvas::Main()->GetObject(), [&](Object& one) {
        const auto* label = one.Get<Label>();
        return label && label->PlainText().starts_with(words) && one.FindAbove<Selectable>();
    });
    if (found) Tap(found->FindAbove<Selectable>()->GetObject());
    return found;
}

// The object must carry a Button, a Toggle or an InputHandler; the first found in this order takes
// the tap.
void Phone::Tap(Object& object) {
    PointerEvent event{};
    if (auto* button = object.Get<Button>()) return button->Click();
    if (auto* toggle = object.Get<Toggle>()) return toggle->OnPointerClick(event);
    object.Get<InputHandler>()->OnPointerClick(event);
}

int Phone::PriceOn(const Object& button) {
    const std::vector<Label*> labels = button.FindAllBelow<Label>(false);
    // The last label with a digit wins. Everything else is dropped from its text, so "1,200" gives
    // 1200, but "2 for 50" would give 250.
    for (const Label* label : labels | std::views::reverse) {
        std::string digits = label->PlainText();
        std::erase_if(digits, [](char sign) { return sign < '0' || sign > '9'; });
        if (!digits.empty()) return std::stoi(digits);
    }
    throw Error(fmt::format("there is no price on {}", button.Name()));
}

/*
 * Fades a button in and out as the discount becomes available or ends, while a timer keeps the
 * ring up to date. The manager's event and the check at creation both lead to `Show`, which starts
 * or stops the timer.
 */
#include "game/UIElements/Offers/DynamicDiscountPaidInteractivesChatIcon.h"

#include "engine/Ui/CanvasGroup.h"
#include "engine/Ui/Fade.h"
#include "game/Game.h"
#include "game/Managers/DynamicDiscountPaidInteractives/DynamicDiscountPaidInteractivesManager.h"
#include "game/UIElements/LocalizedTimer.h"

REGISTER_COMPONENT(DynamicDiscountPaidInteractivesChatIcon)

static constexpr double FadeSeconds = 0.16;

void DynamicDiscountPaidInteractivesChatIcon::OnCreate() {
    _button->GetObject().SetActive(false);
    _button->OnClick.Add(this, [] { Game::DynamicDiscountPaidInteractivesManager()->OpenPopup(); });
    DynamicDiscountPaidInteractivesManager& discount = *Game::DynamicDiscountPaidInteractivesManager();
    discount.OnDiscountAvailabilityChanged.Add(this, &DynamicDiscountPaidInteractivesChatIcon::Show);
    // Covers a discount that is already active when the icon is created.
    if (discount.IsActive()) Show(true);
}

void DynamicDiscountPaidInteractivesChatIcon::Show(bool isActive) {
    auto& group = *_button->Get<CanvasGroup>();
    group.SetInteractable(isActive);
    // A fade-out that is still running would otherwise deactivate the button after the discount
    // has returned.
    Tweens::KillOf(group);
    const TweenRef fade = Fade(group, isActive ? 1 : 0, FadeSeconds);
    if (!isActive) {
        fade->OnComplete([this] { _button->GetObject().SetActive(false); });
        return _localizedTimer->Stop();
    }
    _button->GetObject().SetActive(true);
    _localizedTimer->Launch([] { return Game::DynamicDiscountPaidInteractivesManager()->GetTimer(); }, {},
                            [this](TimeSpan left) { ShowProgress(left); });
}

void DynamicDiscountPaidInteractivesChatIcon::ShowProgress(TimeSpan left) {
    const auto discount = Game::DynamicDiscountPaidInteractivesManager();
    const double length = (discount->DiscountEndDate() - discount->DiscountStartDate()).TotalSeconds();
    // With 25 of 100 seconds left the ring is a quarter full. A period without a positive length
    // gives an empty ring instead of a division by zero.
    _progressBar->SetAmount(length > 0 ? Clamp01(static_cast<float>(left.TotalSeconds() / length)) : 0);
}

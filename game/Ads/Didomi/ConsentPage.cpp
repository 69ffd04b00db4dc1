/*
 * Turns the taps on the consent page into one answer for the caller of `Ask`: a choice for the
 * three purposes, or nothing when the page goes away without one. The buttons and `OnDestroy` all
 * end in `Answer`, which holds the rule of the single answer.
 */
#include "game/Ads/Didomi/ConsentPage.h"

#include "engine/Ui/Arrival.h"

REGISTER_COMPONENT(ConsentPage)

void ConsentPage::Ask(std::optional<Choice> before, LocalConsent::OnAnswer onAnswer) {
    auto& page = Open<ConsentPage>("Prefabs/Ads/ConsentPage");
    page._onAnswer = std::move(onAnswer);
    page._close->GetObject().SetActive(before.has_value());
    if (!before) return;
    // Set silently, so that restoring the earlier choice doesn't reveal the save button as a
    // change by the player would.
    page._crashes->SetOnSilently(before->crashes);
    page._visits->SetOnSilently(before->visits);
    page._adverts->SetOnSilently(before->adverts);
}

void ConsentPage::OnCreate() {
    Super::OnCreate();
    const auto leave = [this](std::optional<Choice> choice) {
        Answer(choice);
        // The second of two quick taps must not reach the page below.
        Arrival::Begin(Game::Instance()->GetObject());
        GetObject().Destroy();
    };
    _refuse->OnClick.Add(this, [leave] { leave(Choice{}); });
    _agree->OnClick.Add(this, [leave] { leave(Choice{true, true, true}); });
    _save->OnClick.Add(this, [this, leave] { leave(Choice{_crashes->IsOn(), _visits->IsOn(), _adverts->IsOn()}); });
    _close->OnClick.Add(this, [leave] { leave(std::nullopt); });
    for (const Ref<Toggle>& toggle : {_crashes, _visits, _adverts})
        toggle->OnChanged.Add(this, [this](bool) { _save->GetObject().SetActive(true); });
}

void ConsentPage::Answer(std::optional<Choice> choice) {
    // The member is emptied before the call, so the later call from `OnDestroy` finds no callback.
    if (const auto onAnswer = std::exchange(_onAnswer, {})) onAnswer(choice);
}

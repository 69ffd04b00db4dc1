#include "game/Tabs/CharacterChooserTab/Card/CardFooter.h"

#include "engine/Core/Clock.h"
#include "engine/Ui/Arrival.h"
#include "engine/Ui/Fade.h"
#include "game/Currencies/Amounts.h"
#include "game/Game.h"
#include "game/Managers/BalanceGeneralVars.h"
#include "game/Managers/Deck/SwipesManager.h"
#include "game/Managers/GameBalance.h"

REGISTER_COMPONENT(CardFooter)

/// The second of two quick taps was meant for the same card, not for one that hasn't been seen yet.
static constexpr double SecondsBetweenChoices = 0.3;

void CardFooter::OnCreate() {
    _likeButton->OnClick.Add(this, [this] { Choose(CardChoose::Approve); });
    _dislikeButton->OnClick.Add(this, [this] { Choose(CardChoose::Decline); });
}

void CardFooter::Choose(CardChoose choice) {
    if (!_cardSwiper || Clock::SinceStart() < _lastChoiceTime + SecondsBetweenChoices) return;
    _lastChoiceTime = Clock::SinceStart();
    _cardSwiper->Choose(choice);
}

void CardFooter::Follow(CardSwiper* card) {
    CanvasGroup& group = *Get<CanvasGroup>();
    if (group.CatchesTouches() != (card != nullptr)) {
        group.SetCatchesTouches(card);
        // It comes up where a card was bought a moment ago.
        if (card) Arrival::Begin(GetObject());
        Tweens::KillOf(group);
        Fade(group, card ? 1 : 0, card ? 0 : _fadeButtonsSeconds / 2);
    }
    if (_cardSwiper == card) return;
    if (_cardSwiper) _cardSwiper->OnLean.RemoveAllOf(this);
    _cardSwiper = card;
    if (_settle) _settle->Kill();
    _settle = Tweens::Value<float>(_lean, 0, _fadeButtonsSeconds, [this](float lean) { Lean(lean); })->BindTo(*this);
    if (!card) return;

    card->OnLean.Add(this, [this](float lean) {
        _settle->Kill();
        Lean(lean);
    });
    const bool isBlindDate = Game::SwipesManager()->IsBlindDateByCharId(card->Card().Id);
    const int cost = isBlindDate ? Game::GameBalance()->GeneralSettings()->BlindDateCost : 0;
    _likeButton->SetPrice(cost > 0 ? Amounts::Write(cost) : "");
}

/// The one that is meant grows, the other one steps back. A button's own scale is that of its press.
void CardFooter::Lean(float lean) {
    _lean = lean;
    for (const auto& [button, favour] : {std::pair(_likeButton.Get(), lean), std::pair(_dislikeButton.Get(), -lean)}) {
        Object& seat = *button->GetObject().Parent();
        seat.Place().SetScale(1 + 0.08f * favour);
        seat.GetOrAdd<CanvasGroup>().SetAlpha(Clamp01(1 + 0.5f * favour));
    }
}

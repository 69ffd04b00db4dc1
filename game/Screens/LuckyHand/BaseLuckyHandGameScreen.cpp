/*
 * Runs the table of a card game: cards are dealt, one is chosen and opened, and its prize goes
 * into the pot. Manager() holds the state of the game, and this class shows it. _isMoving is set
 * while an animation plays; at its end GoOnIfFree calls GoOn for the next step. _canChoose admits
 * one press at a time, and TakeCard tells whether the round is over.
 */
#include "game/Screens/LuckyHand/BaseLuckyHandGameScreen.h"

#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/LuckyHand/IMetaGameManager.h"
#include "game/UIElements/SoundPlayer.h"

REGISTER_COMPONENT(BaseLuckyHandGameScreen)

void BaseLuckyHandGameScreen::OnCreate() {
    Super::OnCreate();
    for (const auto& card : _cards)
        card->OnClick.Add(this, [this, card] { Choose(*card); });
}

void BaseLuckyHandGameScreen::OnStart() {
    // The baseline for IsLevelNew, so a level reached before the screen opened isn't greeted.
    _levelNumber = Manager().Level();
    _progressBar->Init(Manager().GetLevels(), Manager().GetProgress());
    // Shows what was collected earlier without animation and remembers it, so later calls add only
    // what is new.
    ShowPot(false);
    UpdateButtons();
    FitCards();
    Super::OnStart();
    _head->SetAlpha(0);
    Fade(*_head, 1, _startAnimationDuration);
    CallAfter(_startAnimationDuration, [this] {
        _isMoving = false;
        GoOnIfFree();
    });
}

void BaseLuckyHandGameScreen::OnScreenFocusEnter() {
    Super::OnScreenFocusEnter();
    GoOnIfFree();
}

void BaseLuckyHandGameScreen::GoOnIfFree() {
    // Called both at the end of animations and when the screen regains focus, so whichever comes
    // last continues the game.
    if (!_isMoving && !IsSleeping() && Manager().IsGameInProgress()) GoOn();
}

void BaseLuckyHandGameScreen::FitCards() {
    if (!_table || !_hands) return;
    const Vec2 room = _table->Place().Size();
    const Vec2 cards = _hands->Place().Size();
    // Shrinks the cards to fit but never enlarges them. Cards of 800 x 400 on a table of 600 x 400
    // get the scale 0.75.
    _hands->Place().SetScale(std::min({1.f, room.X / cards.X, room.Y / cards.Y}));
}

// A round -------------------------------------------------------------------------------------------------------------

void BaseLuckyHandGameScreen::Deal() {
    _isMoving = true;
    _areCardsDealt = true;
    UpdateButtons();
    double delay = 0;
    for (const auto& card : _cards) {
        // The cards start one after the other, so the callback of the last one ends the deal.
        const bool isLast = card == _cards.back();
        card->FadeIn(delay, [this, isLast] {
            if (!isLast) return;
            _isMoving = false;
            GoOnIfFree();
        });
        delay += _cardAnimationDelay;
    }
}

void BaseLuckyHandGameScreen::LetChoose() {
    // A repeated call while the choice is already open changes nothing.
    if (std::exchange(_canChoose, true)) return;
    for (const auto& card : _cards)
        if (!card->IsFaceUp()) card->Dim(1);
    UpdateButtons();
}

void BaseLuckyHandGameScreen::Choose(LuckyHandCard& card) {
    if (!_canChoose || card.IsFaceUp() || !Manager().IsGameInProgress()) return;
    // Closed before the card starts to open, so a press on another card during the animation is
    // ignored.
    _canChoose = false;
    _isMoving = true;
    const auto index = std::ranges::find(_cards, &card, &Ref<LuckyHandCard>::Get) - _cards.begin();
    // The result is settled before the card turns, and the callback below only acts on it. The
    // index is the card's place in _cards.
    const bool isRoundOver = TakeCard(static_cast<std::size_t>(index));
    UpdateButtons();
    for (const auto& other : _cards)
        if (other != &card) other->Dim(LuckyHandCard::DimmedAlpha);
    card.Open([this, isRoundOver, chosen = Ref(&card)] {
        if (isRoundOver) return EndRound(*chosen);
        _isMoving = false;
        GoOnIfFree();
    });
}

void BaseLuckyHandGameScreen::EndRound(LuckyHandCard& opened) {
    if (const Image* prize = opened.Prize()) {
        Collect(*prize);
    } else {
        // A card without a prize picture may still have changed the pot, so the amounts are
        // refreshed.
        ShowPot(true);
    }
    for (const auto& card : _cards)
        if (card != &opened) card->Reveal();
    CallAfter(_showCardDuration, [this] {
        SoundPlayer::Play(_shuffleCardsAudioClip);
        for (const auto& card : _cards)
            card->FadeOut(0);
    });
    // The time for the fade-out. If the cards are shown for 2 s, they start to fade at 2 s and the
    // game goes on at 2.5 s.
    constexpr double leaving = 0.5;
    CallAfter(_showCardDuration + leaving, [this] {
        _areCardsDealt = false;
        _isMoving = false;
        GoOnIfFree();
    });
}

void BaseLuckyHandGameScreen::Collect(const Image& prize) {
    constexpr float size = 150;
    constexpr float height = 160;
    constexpr double seconds = 0.45;
    _title->SetActive(false);
    _rewardsHeader->SetActive(true);
    Object& copy = Object::Create("Prize", &GetObject());
    copy.Add<Image>().SetSprite(prize.GetSprite());
    copy.Get<Image>()->SetCatchesTouches(false);
    copy.Place().SetSize({size, size});
    // The copy is put on the header only to read that place in its parent's coordinates, which the
    // jump needs. Then it moves back to the card, where the jump begins.
    copy.Place().SetWorldPosition(_rewardsHeader->Place().WorldBox().Centre());
    const Vec2 goal = copy.Place().Position();
    copy.Place().SetWorldPosition(prize.Place().WorldBox().Centre());
    Tweens::Scale(copy, 0.4f, seconds);
    Tweens::Jump(copy, goal, height, seconds)->OnComplete([this, hopped = Ref(&copy)] {
        // The amounts change only when the flying copy has landed and is removed.
        hopped->Destroy();
        ShowPot(true);
    });
}

/// Adds the difference to each shown amount, also after a multiplier.
void BaseLuckyHandGameScreen::ShowPot(bool isAnimated) {
    const std::vector<Reward>& pot = Manager().GetCollectedRewards();
    _title->SetActive(pot.empty());
    _rewardsHeader->SetActive(!pot.empty());
    for (const Reward& reward : pot) {
        const auto shown = std::ranges::find(_shownPot, reward.currency, &Reward::currency);
        const int before = shown == _shownPot.end() ? 0 : shown->amount;
        // If 100 is shown and the pot now has 300, 200 is added. An amount that didn't grow adds
        // nothing.
        if (reward.amount > before) _rewards->AddIfNotPresent({reward.currency, reward.amount - before}, isAnimated);
    }
    _shownPot = pot;
}

// A level -------------------------------------------------------------------------------------------------------------

bool BaseLuckyHandGameScreen::IsLevelNew() const {
    return Manager().Level() > _levelNumber;
}

void BaseLuckyHandGameScreen::GreetLevel(std::function<void()> then) {
    const bool isNew = IsLevelNew();
    // Updated before the check, so each new level is greeted once. Without a new level, the
    // continuation runs immediately.
    _levelNumber = Manager().Level();
    if (!isNew) return then();
    // Keeps GoOnIfFree from starting the next step under the banner. It is released just before
    // the continuation runs.
    _isMoving = true;
    constexpr float side = 700;
    constexpr double glide = 0.3;
    constexpr double rest = 0.6;
    Object& banner = _levelIncrease->GetObject();
    _levelIncreaseText->SetText(Localize("luckyhand_level", {{"level", std::to_string(_levelNumber)}}));
    banner.Place().SetPosition({side, banner.Place().Position().Y});
    Fade(*_levelIncrease, 1, glide);
    Tweens::MoveX(banner, 0, glide)->SetEase(Ease::Out);
    // The banner glides in until 0.3 s, rests until 0.9 s and is gone at 1.2 s, which is the delay
    // of the callback below.
    Fade(*_levelIncrease, 0, glide)->SetDelay(glide + rest);
    Tweens::MoveX(banner, -side, glide)->SetEase(Ease::Curve::InQuad)->SetDelay(glide + rest);
    SoundPlayer::Play(_levelUpAudioClip);
    CallAfter(2 * glide + rest, [this, then = std::move(then)] {
        _isMoving = false;
        then();
    });
}

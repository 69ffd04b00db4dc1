/*
 * Keeps a stack of card objects in step with the deck's queue and turns swipes into deck calls.
 * Deck and purchase events lead to UpdateCards, which matches cards to queue entries and then
 * leaves to RefreshCards whatever depends on the card on top. A swipe arrives in OnChoose, where
 * the card leaves the stack, and ends in OnChooseComplete, where the flown card is destroyed and a
 * match is shown. Between these steps, _isBusy holds back UpdateCards while the deck is changing,
 * and _pendingMatch keeps the next card locked.
 */
#include "game/Tabs/CharacterChooserTab/CharacterChooserTab.h"

#include "engine/Scene/Template.h"
#include "game/DataClasses/CharacterInfo/ISwipeableObjectExtension.h"
#include "game/Game.h"
#include "game/Managers/Deck/SwipeableMechanicsManager.h"
#include "game/Managers/Deck/SwipesManager.h"
#include "game/Managers/Deck/UnlimitedSwipesManager.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Player/Player.h"
#include "game/Screens/MatchScreens/MatchScreen.h"
#include "game/Storage/Storage.h"
#include "game/Tabs/CharacterChooserTab/Card/CardFooter.h"
#include "game/Tabs/CharacterChooserTab/SwipeBackButton.h"
#include "game/UIElements/Icons/IconsPlate.h"
#include "game/UIElements/SoundPlayer.h"

REGISTER_COMPONENT(CharacterChooserTab)

using namespace ISwipeableObjectExtension;

static constexpr std::size_t AwakeCards = 2;

// Dereferences the manager without a check, so entry points that may run without a deck, such as
// OnCreate and OnTabFocusEnter, test it first.
static SwipesManager& Deck() {
    return *Game::SwipesManager();
}

static bool HasUnlimitedSwipes() {
    const auto unlimited = Game::UnlimitedSwipesManager();
    return unlimited && unlimited->HasUnlimitedSwipesBeenPaid();
}

// The first match wins: a blind date gets the blind date card even if its character is also
// premium or epic.
static std::string TemplateFor(const ISwipeableObject& card) {
    if (Deck().IsBlindDateByCharId(card.Id)) return "Prefabs/Deck/BlindDateCard";
    if (IsPremium(&card)) return "Prefabs/Deck/PremiumCard";
    if (IsEpic(&card)) return "Prefabs/Deck/EpicCard";
    if (IsUltimate(&card)) return "Prefabs/Deck/UltimateCard";
    if (IsNotCharacter(&card)) return Game::SwipeableMechanicsManager()->GetMechanicInfo(card.Id).cardTemplate;
    return IsHotCharacter(&card) ? "Prefabs/Deck/HotCard" : "Prefabs/Deck/CommonCard";
}

void CharacterChooserTab::OnCreate() {
    if (!Game::SwipesManager()) return;
    Deck().OnCharacterAddedToQueue.Add(this, &CharacterChooserTab::UpdateCards);
    Deck().OnCharacterQueueChanged.Add(this, &CharacterChooserTab::UpdateCards);
    if (const auto unlimited = Game::UnlimitedSwipesManager())
        unlimited->onUnlimitedSwipesPurchased.Add(this, &CharacterChooserTab::UpdateCards);
    _iconsPlate->OnActiveChanged.Add(this, &CharacterChooserTab::RefreshCards);
    _iconsPlate->onExpandChanged.Add(this, [this](bool isCollapsed) {
        _swipeBackButton->UpdateSwipeBackButton(isCollapsed && _moreCardHandler->IsActive());
    });
}

void CharacterChooserTab::SetIconsPlateActive(bool isActive) {
    _iconsPlate->SetAllowed(isActive);
}

/// A match whose card was still flying when the player left the tab is shown on the page that is open now.
void CharacterChooserTab::OnDestroy() {
    BaseScreen* top = Game::ScreenManager() ? Game::ScreenManager()->GetTopScreen() : nullptr;
    // The lambda captures the character rather than `this`, and ShowMatch is static, so the
    // delayed call doesn't need the destroyed tab.
    if (_pendingMatch && top) top->CallAfter(0, [character = _pendingMatch] { ShowMatch(*character); });
}

void CharacterChooserTab::OnTabFocusEnter() {
    Super::OnTabFocusEnter();
    _cardContainer->SetInteractable(true);
    if (Game::SwipesManager()) UpdateCards();
}

void CharacterChooserTab::OnTabFocusLeave() {
    Super::OnTabFocusLeave();
    _cardContainer->SetInteractable(false);
}

// Rebuilds the stack in queue order, reusing cards. With old cards A, B, C and a queue of B, C, D,
// the cards B and C are kept, D is created, and A is left in `old` to be destroyed.
void CharacterChooserTab::UpdateCards() {
    // The parts of a card that is created while the container is inactive aren't bound to the character.
    // OnTabFocusEnter calls this again.
    if (_isBusy || !_cardContainer->IsWorking()) return;
    // Runs before the queue is read, so that the cards it deals are built in this same pass.
    FillUnlimitedDeck();

    std::vector<Ref<CardSwiper>> old = std::exchange(_swipableCards, {});
    for (ISwipeableObject* info : Deck().GetCharsInQueue()) {
        // The name is the path of the template: a character that has become a blind date needs another card.
        const std::string look = TemplateFor(*info);
        // Entries already reused are null in `old`, hence the check before the card is looked at.
        const auto found = std::ranges::find_if(
            old, [&](const auto& card) { return card && &card->Card() == info && card->GetName() == look; });
        _swipableCards.push_back(found == old.end() ? &AddCard(*info) : std::exchange(*found, nullptr));
        // Each later card is put before the earlier ones: a queue of A, B, C ends as siblings C,
        // B, A. A card that is still flying off stays behind them in the sibling order.
        _swipableCards.back()->GetObject().SetSiblingIndex(0);
    }
    for (const Ref<CardSwiper>& card : old) {
        if (!card) continue;
        // A leftover card may merely have been replaced by one with another look. Its character is
        // then still queued and in use by the new card, so it must stay loaded.
        if (!Deck().IsCharacterInQueue(card->Card())) card->Card().Unload(SwipesManager::CharacterUsageReference);
        card->GetObject().Destroy();
    }
    RefreshCards();
}

void CharacterChooserTab::FillUnlimitedDeck() {
    if (!HasUnlimitedSwipes()) return;
    // A purchase restored on a new save must not fill the deck before FirstTimeLoad deals the first cards.
    if (!Game::Player()->WelcomeBonusCollected()) return;
    // A queue event raised by the dealing below would otherwise start UpdateCards again in the
    // middle of the loop.
    _isBusy = true;
    // A feature may offer a card that is already queued.
    for (int tries = 2 * _totalCardsInTheDeck; tries > 0; --tries) {
        // With the default of three cards there are at most six tries, so calls that add nothing
        // can't keep the loop going.
        if (Deck().GetCharactersInQueueCount() >= _totalCardsInTheDeck) break;
        if (!Deck().CanDealCommonCards(1) && !Deck().IsNumbersOfCharactersAvailable(1)) break;
        Deck().GetOneMoreCard();
    }
    _isBusy = false;
}

CardSwiper& CharacterChooserTab::AddCard(ISwipeableObject& info) {
    const std::string look = TemplateFor(info);
    auto& card = Template::Create<CardSwiper>(look, &_cardContainer->GetObject());
    card.GetObject().SetName(look);
    // The caller adds the card to the list afterwards, so the size is the new card's index: 0 and
    // 1 start active, 2 doesn't.
    card.GetObject().SetActive(_swipableCards.size() < AwakeCards);
    card.Setup(info);
    card.OnChoose.Add(this, &CharacterChooserTab::OnChoose);
    card.OnChooseComplete.Add(this, &CharacterChooserTab::OnChooseComplete);
    // Which cards are raised and whether the gems counter is shown depend on DragInProgress, so
    // both ends of a drag need a refresh.
    card.OnDragBegin.Add(this, &CharacterChooserTab::RefreshCards);
    card.OnDragEnd.Add(this, &CharacterChooserTab::RefreshCards);
    // The top card may finish loading long after it came to the top, so its view is sent from here
    // too. A viewed card that stops being ready is forgotten, and counts as viewed anew once it is
    // loaded again.
    card.OnStateChange.Add(this, [this, &card](LoadingState state) {
        if (state != LoadingState::Ready && _lastViewedCard == &card) _lastViewedCard = nullptr;
        SendCardView();
    });
    return card;
}

// Leaves the list of cards as it is, so drags and the icons plate can call it directly. Changes of
// the queue have to go through UpdateCards.
void CharacterChooserTab::RefreshCards() {
    for (std::size_t i = 0; i < _swipableCards.size(); ++i) {
        CardSwiper& card = *_swipableCards[i];
        card.GetObject().SetActive(i < AwakeCards);
        card.SetInteractable(i == 0 && !_pendingMatch);
        card.SetRaised(i == 0 || (i == 1 && DragInProgress()));
        if (auto* back = card.FindBelow<SwipeBackButton>()) {
            back->UpdateSwipeBackButton(Deck().SwipeBackInfo() != &card.Card());
            back->MakeWay(_iconsPlate->GetObject().IsActive());
        }
    }
    RefreshSurroundings();
    SendCardView();
}

void CharacterChooserTab::RefreshSurroundings() {
    CardSwiper* top = CurrentCard();
    // Before the first deck is dealt, the empty deck isn't "out of cards".
    const bool isOut = !top && Game::Player() && Game::Player()->WelcomeBonusCollected() && !HasUnlimitedSwipes();
    const bool isBlindDate = top && Deck().IsBlindDateByCharId(top->Card().Id);
    // Set before the icons are collapsed below, because the onExpandChanged handler reads whether
    // this panel is active.
    _moreCardHandler->SetActive(isOut);
    _swipeBackButton->UpdateSwipeBackButton(isOut);
    _localGemsCounter->SetActive(isOut || (isBlindDate && !DragInProgress()));
    _localGemsCounter->Place().SetPosition(isOut ? _gemsOverPanel : _gemsOverCard);
    _iconsPlate->Place().SetPosition(isOut ? _iconsOverPanel : _iconsOverCard);
    _iconsPlate->SetMaxIconsInCollapsedState(isOut ? _outOfProfilesMinOffers : _swipeScreenMinOffers);
    if (isOut) _iconsPlate->SetExpanded(false);
    _footer->Follow(top);
    // Edge i stands for card i + 1: with two cards in the stack, edge 0 is shown and edge 1 is
    // not.
    for (std::size_t i = 0; i < _cardEdges.size(); ++i)
        _cardEdges[i]->SetActive(_swipableCards.size() > i + 1);
}

// May be called as often as needed: _lastViewedCard stops repeats for the same card. A card that
// returns to the top after another was viewed is sent again.
void CharacterChooserTab::SendCardView() {
    CardSwiper* top = CurrentCard();
    if (!top || _lastViewedCard == top || top->State() != LoadingState::Ready) return;
    _lastViewedCard = top;
    Game::AnalyticsController()->SendEvent("character_view",
                                           AnalyticsController::CreateCharacterEventParameters(top->Card()));
    OnNextCardShown();
}

void CharacterChooserTab::OnChoose(CardSwiper& card, CardChoose choice) {
    ISwipeableObject& info = card.Card();
    // Taken out first, or UpdateCards would treat the card as a leftover and destroy it in
    // mid-flight.
    std::erase(_swipableCards, &card);
    _isBusy = true;
    if (choice == CardChoose::Decline) {
        Deck().SetSwipeBackInfo(&info);
        Deck().DislikeCharacter(info);
    } else if (Deck().GetCurrentCharacter() == info.Id) {
        // If the deck's current character is a different one, the like isn't passed on, and
        // UpdateCards makes a new card for this one if it is still queued.
        Deck().TryLikeCurrentCharacter();
        // The card has already left the stack, so UpdateCards won't unload its character.
        info.Unload(SwipesManager::CharacterUsageReference);
        if (Deck().IsMatched(info)) _pendingMatch = TryCastToCharacter(&info);
    }
    _isBusy = false;
    // Comes before OnCardSwiped, so that listeners find the next card on top, and after
    // _pendingMatch is set, so that this card is locked.
    UpdateCards();
    OnCardSwiped();
    // The match screen opens before the next periodic save.
    if (_pendingMatch) Game::Storage()->Save();
}

void CharacterChooserTab::OnChooseComplete(CardSwiper& card, CardChoose) {
    // An earlier declined card may land after a later one was liked. It must not open that match,
    // so the characters are compared, and before the card is destroyed.
    const bool isMatch = _pendingMatch.Get() == &card.Card();
    card.GetObject().Destroy();
    if (!isMatch) return;
    // The match is cleared before its screen is created. OnDestroy then can't show it a second
    // time, and the refresh below unlocks the top card.
    ShowMatch(*std::exchange(_pendingMatch, nullptr));
    RefreshCards();
}

void CharacterChooserTab::ShowMatch(CharacterInfo& character) {
    ScreenManager& screens = *Game::ScreenManager();
    BaseMatchScreen* screen = nullptr;
    if (Deck().IsBlindDateByCharId(character.Id)) {
        screen = screens.CreateScreen<BlindMatchScreen>();
    } else {
        screen = screens.CreateScreen<MatchScreen>();
    }
    // Without a screen, the sound and the event still go out.
    if (screen) screen->SetupCharacterInfo(character);
    SoundPlayer::Play(SoundEffectEnum::Match);
    Deck().SendMatchCharacterEvent(character, {{"match_type", "free"}});
}

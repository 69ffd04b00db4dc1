/*
 * Offers to put the last declined card back on top of the deck, for gems or for free. Open creates
 * the screen, and Init reads the two cards and the price once. Each focus then redraws the
 * buttons, or closes the screen if the deck has no card to take back. Both return buttons and a
 * newly gained VIP status end in ReturnLastCard, where `_isReturned` keeps the card from being
 * returned twice.
 */
#include "game/Tabs/CharacterChooserTab/SwipeBackScreen.h"

#include "engine/Ui/Button.h"
#include "engine/Ui/Label.h"
#include "game/Currencies/Amounts.h"
#include "game/Currencies/CountersManager.h"
#include "game/DataClasses/CharacterInfo/ISwipeableObjectExtension.h"
#include "game/Game.h"
#include "game/Managers/Deck/SwipesConfig.h"
#include "game/Managers/Deck/SwipesManager.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Player/Player.h"
#include "game/Purchases/BenefitsManager.h"
#include "game/Screens/SubscriptionScreen/SubscriptionScreen.h"
#include "game/Storage/Storage.h"
#include "game/Tabs/CharacterChooserTab/SwipeBackCard.h"
#include "game/UIElements/Animations/FadeAnimator.h"
#include "game/Utils/Tirvo.h"

REGISTER_COMPONENT(SwipeBackScreen)

using namespace ISwipeableObjectExtension;

/// "" for the card of a feature, and for a blind date.
static std::string NameOn(const ISwipeableObject* card) {
    const CharacterInfo* character = TryCastToCharacter(card);
    return character && !Game::SwipesManager()->IsBlindDateByCharId(card->Id) ? character->CharNameShort : "";
}

void SwipeBackScreen::Open() {
    if (auto* screen = Game::ScreenManager()->CreateScreen<SwipeBackScreen>()) screen->Init();
}

bool SwipeBackScreen::IsFree(const ISwipeableObject* card) {
    // A blind date is free even when the character behind it is common.
    return !IsCommon(card) || Game::SwipesManager()->IsBlindDateByCharId(card->Id);
}

void SwipeBackScreen::Init() {
    const SwipesManager& deck = *Game::SwipesManager();
    _previousCharacter = deck.SwipeBackInfo();
    _currentCharacter = deck.GetSwipeableInfoById(deck.GetCurrentCharacter());
    _previousCard->Show(_previousCharacter.Get());
    _currentCard->Show(_currentCharacter.Get());
    _price = Game::GameBalance()->SwipesConfig()->swipeBackPrice;
    Game::CountersManager()->RequestGlobalCounter(CurrencyType::Gems, *this, true);

    _freeReturnButton->OnClick.Add(this, &SwipeBackScreen::ReturnLastCard);
    _paidReturnButton->OnClick.Add(this, &SwipeBackScreen::ReturnLastCard);
    _subscribeButton->OnClick.Add(this, [] { SubscriptionScreen::Open(); });
    _backButton->OnClick.Add(this, &SwipeBackScreen::CloseScreen);
    // Not only while enabled: the screen is disabled below the subscription screen, where VIP is bought.
    _wasVip = Game::BenefitsManager()->IsAnyVip();
    Game::BenefitsManager()->OnBenefitsChanged.Add(this, &SwipeBackScreen::OnBenefitsChanged);
}

void SwipeBackScreen::OnScreenFocusEnter() {
    Super::OnScreenFocusEnter();
    // After a return the deck's card is cleared while the fade still runs; without this check, a
    // focus in that time would close the screen before the fade ends.
    if (_isReturned) return;
    Game::SwipesManager()->SwipeBackInfo() ? UpdateView() : CloseScreen();
}

// All three conditions must hold for a charge. A common character at a price of 50 costs gems
// without VIP; with VIP, or at a price of 0, the free button shows instead.
bool SwipeBackScreen::IsPaid() const {
    return _price > 0 && !Game::BenefitsManager()->IsAnyVip() && !IsFree(_previousCharacter.Get());
}

void SwipeBackScreen::UpdateView() {
    const std::string name = NameOn(_previousCharacter.Get()), next = NameOn(_currentCharacter.Get());
    // An empty name selects the texts that need none, so a blind date stays unnamed here as well.
    std::string text = name.empty() ? Localize("swipe_back_text_card") : Localize("swipe_back_text", {{"name", name}});
    if (!next.empty()) text += "\n" + Localize("swipe_back_next", {{"name", next}});
    _text->SetText(text);
    const std::string action = Localize(name.empty() ? "swipe_back_button" : "swipe_back_person", {{"name", name}});
    _paidReturnButton->SetText(action);
    _freeReturnButton->SetText(action);

    const bool isPaid = IsPaid();
    _paidReturnButton->GetObject().SetActive(isPaid);
    _paidReturnButton->SetPrice(Amounts::Write(_price));
    _subscribeButton->GetObject().SetActive(isPaid);
    _freeReturnButton->GetObject().SetActive(!isPaid);
    Game::CountersManager()->RequestInteractivityForAllCurrencies(
        *this, isPaid ? CounterInteractivity::Interactable : CounterInteractivity::BlockScreenChanges);
}

void SwipeBackScreen::OnBenefitsChanged() {
    const bool isVip = Game::BenefitsManager()->IsAnyVip();
    // Benefits can change while VIP stays the same, so only a flip counts. From false to true the
    // card returns at once, without another tap; from true to false the buttons are redrawn, as
    // the price may apply again.
    if (std::exchange(_wasVip, isVip) == isVip) return;
    isVip ? ReturnLastCard() : UpdateView();
}

void SwipeBackScreen::ReturnLastCard() {
    if (_isReturned) return;
    SwipesManager& deck = *Game::SwipesManager();
    ISwipeableObject* card = deck.SwipeBackInfo();
    if (!card) return Tirvo::LogError("Something when wrong, Trying swipe back null character ", LogChannel);

    // Taken before the purchase, so that the event below reports the same choice that decided the
    // charge.
    const bool isPaid = IsPaid();
    const PurchaseSourceInfo source("swipe_back", *card);
    Game::Storage()->SaveTogether([&] {
        // A free return skips the purchase. If the purchase fails, `_isReturned` stays false: the
        // card isn't queued, and the player can try again.
        _isReturned = !isPaid || Game::Player()->TryPurchaseWithGems(_price, GemsSpentReason::SwipeBack, source, this);
        if (_isReturned) deck.AddCharacterToTopQueue(*card, true);
    });
    if (!_isReturned) return;

    Group().SetInteractable(false);
    Game::AnalyticsController()->SendEvent("swipe_back",
                                           {{"character_id", card->Id}, {"type", isPaid ? "crystals" : "free"}});
    // Cleared only once the card is queued, so a failed purchase leaves it there to take back.
    deck.SetSwipeBackInfo(nullptr);
    SetFullscreenOpaque(false);
    _fade->FadeOut([this] { CloseScreen(); });
}

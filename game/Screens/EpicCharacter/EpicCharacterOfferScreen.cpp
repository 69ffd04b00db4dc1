/*
 * Presents an epic or ultimate character for sale and turns into a match screen once it is bought,
 * pending or already matched. Open picks the class and passes the character to Init, which fills
 * the parts; OnStart then checks how far the purchase is. Later changes arrive in OnStatusChanged.
 * _state moves from Offer to Match, and SwitchToMatch and ShowTexts bring the view in line with it
 * and with _isPending.
 */
#include "game/Screens/EpicCharacter/EpicCharacterOfferScreen.h"

#include "engine/Ui/Fade.h"
#include "engine/Ui/Particles.h"
#include "game/Currencies/CountersManager.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"
#include "game/Managers/Deck/SwipesManager.h"
#include "game/Managers/EpicCharacters/EpicCharactersManager.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/PopUps/People/CharacterPreviewPopup.h"
#include "game/Screens/EpicCharacter/EpicCharacterDiscountView.h"
#include "game/Screens/EpicCharacter/EpicCharacterOfferPanel.h"
#include "game/Screens/EpicCharacter/UltimateCharacterOfferScreen.h"
#include "game/UIElements/SoundPlayer.h"

REGISTER_COMPONENT(EpicCharacterOfferScreen)

EpicCharacterOfferScreen* EpicCharacterOfferScreen::Open(CharacterInfo& character) {
    ScreenManager& screens = *Game::ScreenManager();
    EpicCharacterOfferScreen* screen = character.IsUltimate() ? screens.CreateScreen<UltimateCharacterOfferScreen>()
                                                              : screens.CreateScreen<EpicCharacterOfferScreen>();
    if (screen) screen->Init(character);
    return screen;
}

void EpicCharacterOfferScreen::OnCreate() {
    Super::OnCreate();
    _profilePreviewButton->OnClick.Add(this, &EpicCharacterOfferScreen::ShowPreview);
    _offerPanel->OnPurchaseRequested.Add(this, &EpicCharacterOfferScreen::RequestPurchase);
    _discountView->OnLiveOpsTimerIsOver.Add(_offerPanel.Get(), &EpicCharacterOfferPanel::Refresh);
    _discountView->OnExplained.Add(this, &EpicCharacterOfferScreen::HideCounterBehind);
}

void EpicCharacterOfferScreen::Init(CharacterInfo& character) {
    SetupCharacterInfo(character);
    character.OnLocalizedInfoUpdated.Add(this, &EpicCharacterOfferScreen::ShowTexts);
    _lgbtText->SetActive(character.IsLgbt);
    _epicSign->SetActive(!character.IsUltimate());
    _ultimateSign->SetActive(character.IsUltimate());
    _discountView->Init(character);
    _offerPanel->Init(character);
    ShowTexts();
}

void EpicCharacterOfferScreen::OnStart() {
    // Init has to come first. Without a character there is nothing to offer, and the code below
    // would use a null _info.
    if (!_info) return CloseScreen();
    Super::OnStart();
    EpicCharactersManager& epic = *Game::EpicCharactersManager();
    // Also followed while disabled, because the bank's pages disable the screen below them.
    epic.OnEpicCharacterStatusChanged.Add(this, &EpicCharacterOfferScreen::OnStatusChanged);
    // A character that is already matched shows the match side at once, without an animation or a
    // restore check.
    if (Game::SwipesManager()->IsMatchCompleted(*_info)) {
        SwitchToMatch(false);
    } else {
        if (epic.IsCharacterPending(_info->Id)) SwitchToMatch(false);
        // Called after subscribing, so a status change that it raises still reaches this screen.
        epic.CheckIfPurchasedAndRestore(_info->Id);
    }
    RequestCounter();
    Game::SwipesManager()->SendLikeCharacterEvent(*_info);
    epic.ViewedCharactersManager().MarkAsViewed(*_info);
}

/// The store may have sent its prices in the meantime.
void EpicCharacterOfferScreen::OnScreenFocusEnter() {
    Super::OnScreenFocusEnter();
    _offerPanel->Refresh();
}

// Reads _state and _isPending, so both have to be set before a call. A pending purchase gets
// neither the hello button nor _joy.
void EpicCharacterOfferScreen::ShowTexts() {
    _nameText->SetText(_info->CharNameShort);
    _description->SetText(_info->DescShort);
    _matchTitle->SetText(Localize(_isPending ? "epic_pending_title" : "match_title"));
    _matchText->SetText(Localize(_isPending ? "epic_pending" : "epic_matched", {{"name", _info->CharNameShort}}));
    _helloButton->SetActive(!_isPending);
    _laterButton->SetText(Localize(_isPending ? "popup_OK_button" : "epic_later"));
    _joy->SetActive(_state == State::Match && !_isPending);
}

void EpicCharacterOfferScreen::ShowPreview() {
    const SpriteRef avatar = _info->TryGetAvatar();
    if (!avatar) return;
    auto* preview = Game::ScreenManager()->CreateScreen<CharacterPreviewPopup>();
    if (!preview) return;
    preview->Setup(*_info, avatar);
    HideCounterBehind(*preview);
}

void EpicCharacterOfferScreen::RequestCounter() {
    Game::CountersManager()->RequestGlobalCounter(CurrencyType::Gems, *this, true);
    Game::CountersManager()->RequestInteractivityForAllCurrencies(*this, CounterInteractivity::BlockScreenChanges);
}

void EpicCharacterOfferScreen::HideCounterBehind(PopupScreen& popup) {
    // The request is withdrawn while the popup is open and made again when it closes, so that the
    // counter doesn't show behind it.
    Game::CountersManager()->RequestGlobalCounter(CurrencyType::Gems, *this, false);
    popup.OnClose.Add(this, &EpicCharacterOfferScreen::RequestCounter);
}

void EpicCharacterOfferScreen::RequestPurchase(bool withDiamonds) {
    // The offer panel stays active while it fades out, so a late tap has to be dropped here.
    if (_state == State::Offer) Game::EpicCharactersManager()->PurchaseCharacter(*_info, withDiamonds);
}

void EpicCharacterOfferScreen::OnStatusChanged(const EpicCharacterStatusChangedData& data) {
    // The event can concern another character than the one shown.
    if (data.CharacterId != _info->Id) return;
    // Set before the switch, because ShowTexts reads it there.
    _isPending = data.IsPending();
    SwitchToMatch(data.Status != EpicCharacterPurchaseStatus::Restored && IsWorking());
    // A restored purchase, or one reported while the screen isn't working, changes the view
    // without fade or sound. A pending one gets the sound but no confetti.
    if (data.Status == EpicCharacterPurchaseStatus::Restored || !IsWorking()) return;
    SoundPlayer::Play(SoundEffectEnum::Match);
    if (!_isPending) _confetti->Play();
}

void EpicCharacterOfferScreen::SwitchToMatch(bool isAnimated) {
    // True just for the first switch. When a purchase goes from pending to completed, the second
    // call only updates the texts, and if it is animated it leaves a running fade alone.
    const bool isFirst = std::exchange(_state, State::Match) != State::Match;
    ShowTexts();
    if (!isFirst) {
        if (!isAnimated) Tweens::KillOf(*_matchPanel, true);
        return;
    }
    _profilePreviewButton->SetEnabled(false);
    _discountView->GetObject().SetActive(false);
    _matchPanel->GetObject().SetActive(true);
    if (!isAnimated) return _offerPanel->GetObject().SetActive(false);

    // "Say hello" appears in place of the price.
    _matchPanel->SetAlpha(0);
    // The panel takes no input until it is fully visible.
    _matchPanel->SetInteractable(false);
    Fade(_offerPanel->GetObject().GetOrAdd<CanvasGroup>(), 0, _stateSwitchDurationSeconds);
    Fade(*_matchPanel, 1, _stateSwitchDurationSeconds)->OnComplete([this] {
        // Only now can the offer go, as switching it off earlier would cut its fade short.
        _offerPanel->GetObject().SetActive(false);
        _matchPanel->SetInteractable(true);
    });
}

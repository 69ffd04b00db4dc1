/*
 * Presents a BlowKissOffer and passes taps back to it. Init binds the offer; after that, reduced
 * time, a changed currency, a sent kiss or the timer leads to RefreshUI, which reads the offer
 * afresh instead of keeping a copy. RefreshUI leaves exactly one payment button visible, with the
 * video button beside it when the offer grants minutes for a paid kiss.
 */
#include "game/Chat/ChatBottomControls/BlowKissPopover.h"

#include "engine/Ui/Arrival.h"
#include "game/Chat/ChatSessionTransition/BlowKissOffer.h"
#include "game/Currencies/Amounts.h"
#include "game/Currencies/CurrenciesManager.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Screens/Chat/BlowKissScreen.h"

REGISTER_COMPONENT(BlowKissPopover)

void BlowKissPopover::OnCreate() {
    // Each button pays in the currency that it shows, even if the other one has just become the better choice.
    for (const auto& button : {_freeButton, _liveOpsButton, _gemsButton})
        button->OnClick.Add(this, [this] { _offer->Send(CurrencyType::Gems); });
    _ticketsButton->OnClick.Add(this, [this] { _offer->Send(CurrencyType::BlowAKissTickets); });
    _watchAdButton->OnClick.Add(this, [this] { _offer->WatchAd(); });
    _portraitButton->OnClick.Add(this, &BlowKissPopover::GoToBlowKissScreen);
}

void BlowKissPopover::Init(BlowKissOffer& offer) {
    _offer = &offer;
    _face->SetSprite(offer.Character().TryGetIcon());
    offer.OnTimeReduced.Add(this, [this](Date) { RefreshUI(); });
    // The managers' events stay the same from offer to offer, so an earlier subscription is
    // removed first; otherwise a second Init would refresh twice for each change.
    Game::CurrenciesManager()->OnCurrencyAmountChanged.RemoveAllOf(this);
    Game::CurrenciesManager()->OnCurrencyAmountChanged.Add(this, [this](CurrencyType) { RefreshUI(); });
    Game::ChatsManager()->OnBlowKissSent.RemoveAllOf(this);
    Game::ChatsManager()->OnBlowKissSent.Add(this, &BlowKissPopover::RefreshUI);
    // The time is read through _offer at each request, and is zero when there is none.
    _localizedTimer->Launch([this] { return _offer ? _offer->TimeLeft() : TimeSpan{}; }, {},
                            [this](TimeSpan) { RefreshUI(); });
}

/// Not in the timer's callback, which also runs while the bottom menu is switching its controls.
void BlowKissPopover::OnUpdate() {
    if (_offer) _offer->ExpireIfDue();
}

void BlowKissPopover::RefreshUI() {
    // Without an offer, or after its end, the controls keep their last look.
    if (!_offer || _offer->IsOver()) return;
    const BlowKissPrice price = _offer->Price();
    const CurrencyType currency = _offer->PreferredCurrency();
    // Free comes before the event, and the event before a price: a free kiss shows only the free
    // button even during the event, and minutes stay 0 unless the kiss is paid.
    const bool isPaid = !price.IsFree() && !_offer->IsFreeLiveOpsNow();
    const int minutes = isPaid ? _offer->MinutesForVideo() : 0;

    _clockFillSlider->SetAmount(_offer->PartLeft());
    _localizedTimer->SetTimer(_offer->TimeLeft());
    ShowTexts(minutes > 0);
    _freeButton->GetObject().SetActive(price.IsFree());
    _liveOpsButton->GetObject().SetActive(!price.IsFree() && !isPaid);
    // Figure and icon must be chosen by the same test, or the struck-through amount would appear
    // in the wrong currency.
    _liveOpsPrice->SetText(fmt::format("<s>{}</s>", currency == CurrencyType::Gems ? price.Gems : price.Tickets));
    _liveOpsPrice->SetIcon(Sprites::Find(currency == CurrencyType::Gems ? "Items/gem" : "Items/ticket-kiss"));
    _gemsButton->GetObject().SetActive(isPaid && currency == CurrencyType::Gems);
    _gemsButton->SetPrice(Amounts::Write(price.Gems));
    _ticketsButton->GetObject().SetActive(isPaid && currency != CurrencyType::Gems);
    _ticketsButton->SetPrice(Amounts::Write(price.Tickets));
    // Without the video, a button with a price moves to its place.
    if (minutes == 0 && _watchAdButton->GetObject().IsActive()) Arrival::Begin(GetObject(), Arrival::SecondsToRead);
    // The check above needs to know whether the button was visible until now, so this switch comes
    // after it.
    _watchAdButton->GetObject().SetActive(minutes > 0);
    _watchAdButton->SetText(Localize("blow_kiss_video", {{"time", fmt::format("{}{}", minutes, Localize("timer_m"))}}));
}

void BlowKissPopover::ShowTexts(bool hasVideo) {
    const std::string& name = _offer->Character().CharNameShort;
    // Both texts follow hasVideo, so they change as a pair.
    _charInactiveText->SetText(hasVideo ? Localize("chat_char_offline", {{"name", name}})
                                        : Localize("blow_kiss_desc01", {{"char_name", name}}));
    _actionText->SetText(Localize(hasVideo ? "blowkiss_desc" : "blow_kiss_desc02"));
}

void BlowKissPopover::GoToBlowKissScreen() {
    if (_offer->IsOver()) return;
    // The screen works on the same offer. If no screen is created, the tap does nothing.
    if (auto* screen = Game::ScreenManager()->CreateScreen<BlowKissScreen>()) screen->Setup(*_offer);
}

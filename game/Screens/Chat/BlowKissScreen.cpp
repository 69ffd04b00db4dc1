/*
 * Offers a kiss for as long as the offer lasts. Setup must come before the first update, because
 * the screen closes itself without an offer. From then on OnUpdate redraws once per second of the
 * countdown, and a button sends the offer with the price and the event flag last shown.
 */
#include "game/Screens/Chat/BlowKissScreen.h"

#include "engine/Core/Alarm.h"
#include "game/Chat/ChatSessionTransition/BlowKissOffer.h"
#include "game/Currencies/Amounts.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Helpers/General.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/UIElements/CharacterIcons/LoadableIcon.h"

REGISTER_COMPONENT(BlowKissScreen)

void BlowKissScreen::OnCreate() {
    Super::OnCreate();
    _closeButton->OnClick.Add(this, &BlowKissScreen::CloseScreen);
    for (const auto& button : {_actionButtonFree, _actionButtonGems})
        button->OnClick.Add(this, [this] { Buy(CurrencyType::Gems); });
    _actionButtonTickets->OnClick.Add(this, [this] { Buy(CurrencyType::BlowAKissTickets); });
}

void BlowKissScreen::Setup(BlowKissOffer& offer) {
    _offer = &offer;
    _blowKissPrice = offer.Price();
    _characterLoadableIcon->SetupIcon(offer.Character());
    Refresh();
}

void BlowKissScreen::OnUpdate() {
    if (!_offer || _offer->IsOver() || _offer->TimeLeft() == TimeSpan{}) return CloseScreen();
    if (_offer->TimeLeft().Ticks / TimeSpan::PerSecond != _shownSecond) Refresh();
    // Waits for the fraction of a second that is left: at 12.3 seconds that is 0.3, about when the
    // displayed second changes.
    Alarm::SetIn(static_cast<double>(_offer->TimeLeft().Ticks % TimeSpan::PerSecond) / TimeSpan::PerSecond);
}

void BlowKissScreen::Refresh() {
    const TimeSpan left = _offer->TimeLeft();
    _shownSecond = left.Ticks / TimeSpan::PerSecond;
    const std::string time = General::GetLocalizedTimer(left, TimerMode::Short, 2, 2);
    _timeText->SetText(Localize("blow_kiss_page_text", {{"name", _offer->Character().CharNameShort}, {"time", time}}));
    _isFreeLiveOpsNow = BlowKissOffer::IsEventRunning();
    // A price above zero stays as it was at the opening. A free one is read again, so the paid
    // buttons appear once the kiss is no longer free.
    if (_blowKissPrice.IsFree()) _blowKissPrice = _offer->Price();
    _actionButtonFree->GetObject().SetActive(_blowKissPrice.IsFree());
    ShowPrice(*_actionButtonGems, _blowKissPrice.Gems);
    ShowPrice(*_actionButtonTickets, _blowKissPrice.Tickets);
}

/// The price is struck out during the event of free kisses, when nothing is paid.
void BlowKissScreen::ShowPrice(Button& button, int price) const {
    // A currency without a price has no button. During the event the price itself stays above
    // zero, so the button remains, with its text struck out.
    button.GetObject().SetActive(price > 0);
    const std::string text = Amounts::Write(price);
    button.SetPrice(_isFreeLiveOpsNow ? "<s>" + text + "</s>" : text);
}

void BlowKissScreen::Buy(CurrencyType currency) {
    if (_offer) _offer->Send(currency, _blowKissPrice, _isFreeLiveOpsNow);
}

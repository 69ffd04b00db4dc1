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
}

void BlowKissScreen::Setup(BlowKissOffer& offer) {
    _offer = &offer;
    _characterLoadableIcon->SetupIcon(offer.Character());
    for (const auto& button : {_actionButtonFree, _actionButtonGems})
        button->OnClick.Add(&offer, [&offer] { offer.Send(CurrencyType::Gems); });
    _actionButtonTickets->OnClick.Add(&offer, [&offer] { offer.Send(CurrencyType::BlowAKissTickets); });
    Refresh();
}

void BlowKissScreen::OnUpdate() {
    if (!_offer || _offer->IsOver() || _offer->TimeLeft() == TimeSpan{}) return CloseScreen();
    if (_offer->TimeLeft().Ticks / TimeSpan::PerSecond != _shownSecond) Refresh();
    Alarm::SetIn(static_cast<double>(_offer->TimeLeft().Ticks % TimeSpan::PerSecond) / TimeSpan::PerSecond);
}

void BlowKissScreen::Refresh() {
    const TimeSpan left = _offer->TimeLeft();
    _shownSecond = left.Ticks / TimeSpan::PerSecond;
    const std::string time = General::GetLocalizedTimer(left, TimerMode::Short, 2, 2);
    _timeText->SetText(Localize("blow_kiss_page_text", {{"name", _offer->Character().CharNameShort}, {"time", time}}));
    _offer->AskForEvent();
    const BlowKissPrice price = _offer->IsFreeLiveOpsNow() ? BlowKissPrice{} : _offer->Price();
    _actionButtonFree->GetObject().SetActive(price.IsFree());
    _actionButtonGems->GetObject().SetActive(price.Gems > 0);
    _actionButtonGems->SetPrice(Amounts::Write(price.Gems));
    _actionButtonTickets->GetObject().SetActive(price.Tickets > 0);
    _actionButtonTickets->SetPrice(Amounts::Write(price.Tickets));
}

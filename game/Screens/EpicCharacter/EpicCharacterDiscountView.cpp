/*
 * Switches between two rows: the VIP switch in normal times, and a badge with a countdown during a
 * sale. RefreshDiscount chooses the row from the current state, and runs after Init, on enabling,
 * when prices change and when the countdown ends. A tap on the switch leads to Explain, which
 * opens a popup and sets the switch again when it closes.
 */
#include "game/Screens/EpicCharacter/EpicCharacterDiscountView.h"

#include "game/Currencies/Amounts.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/DataClasses/EpicCharacters/EpicCharactersConfig.h"
#include "game/Game.h"
#include "game/Managers/EpicCharacters/EpicCharactersManager.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/LiveOpsEvents/EventManager.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Managers/TimeManager.h"
#include "game/PopUps/Vip/HasVipDiscountPopup.h"
#include "game/PopUps/Vip/NoVipDiscountPopup.h"

REGISTER_COMPONENT(EpicCharacterDiscountView)

template <class Popup>
static PopupScreen* OpenWith(int discount) {
    auto* popup = Game::ScreenManager()->CreateScreen<Popup>();
    if (popup) popup->Init(discount);
    return popup;
}

void EpicCharacterDiscountView::OnCreate() {
    _discountSwitcher->OnSwitched.Add(this, [this](bool) { Explain(); });
    _liveOpsDiscountRow->Get<Button>()->OnClick.Add(this, [this] {
        Game::EventManager()->OpenEventPopup(EventManager::SelectSaleEventIdForCharacter(*_characterInfo));
    });
    Game::EpicCharactersManager()->OnPricesChanged.Add(this, &EpicCharacterDiscountView::RefreshDiscount);
}

void EpicCharacterDiscountView::Init(CharacterInfo& character) {
    _characterInfo = &character;
    // A countdown left from an earlier character would make StartCountdown return early and keep
    // the old end date.
    _liveOpsLocalizedTimer->Stop();
    RefreshDiscount();
}

int EpicCharacterDiscountView::Discount(bool isSale) const {
    const EpicCharactersConfig& config = *Game::GameBalance()->EpicCharactersConfig();
    // An ultimate character on sale takes its discount from its price tier; the other cases go by
    // the character itself.
    if (!isSale || !_characterInfo->IsUltimate()) return config.SelectDiscount(*_characterInfo, true, isSale);
    return config.SelectDiscountForUltimateCharacter(config.SelectPriceTierId(*_characterInfo), true, true);
}

void EpicCharacterDiscountView::RefreshDiscount() {
    // OnEnable can come before Init, when there is no character yet.
    if (!_characterInfo) return;
    const bool isSale = EpicCharactersManager::IsSaleActual(*_characterInfo);
    const std::string discount = Amounts::WriteDiscount(Discount(isSale));
    _discountSwitcher->GetObject().SetActive(!isSale);
    _liveOpsDiscountRow->SetActive(isSale);
    if (isSale) {
        _liveOpsSaleBadge->SetText(discount);
        return StartCountdown();
    }
    _liveOpsLocalizedTimer->Stop();
    _discountSwitcher->SetText(discount);
    _discountSwitcher->SetActive(EpicCharactersManager::HasVipDiscount(), false);
}

void EpicCharacterDiscountView::StartCountdown() {
    const Date end = Game::EventManager()->GetEndDate(EventManager::SelectSaleEventIdForCharacter(*_characterInfo));
    const auto timeLeft = [end] { return end - Game::TimeManager()->Now(); };
    // A sale may last a moment longer than its end date. A timer without time left would then restart again and again.
    if (_liveOpsLocalizedTimer->IsLaunched() || timeLeft() <= TimeSpan{}) return;
    // The refresh comes first, so listeners find this view up to date when the event reaches them.
    _liveOpsLocalizedTimer->Launch(timeLeft, [this] {
        RefreshDiscount();
        OnLiveOpsTimerIsOver();
    });
}

void EpicCharacterDiscountView::Explain() {
    const bool isVip = EpicCharactersManager::HasVipDiscount();
    PopupScreen* popup =
        isVip ? OpenWith<HasVipDiscountPopup>(Discount(false)) : OpenWith<NoVipDiscountPopup>(Discount(false));
    // Without a popup there is no closing to wait for, so the refresh puts a switch that has slid
    // over back at once.
    if (!popup) return RefreshDiscount();
    // VIP is asked for again on closing, since the player may have gained it in the meantime.
    popup->OnClose.Add(this,
                       [this] { _discountSwitcher->SetActive(EpicCharactersManager::HasVipDiscount(), _slidesBack); });
    OnExplained(*popup);
}

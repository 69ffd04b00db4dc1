/*
 * Shows one type of deposit from the current answers of the deposit manager. Init fixes the type
 * and adds the click handlers, so it should run once for a view. Refresh may run any number of
 * times, since it reads everything anew and stores no state.
 */
#include "game/Tabs/StoreTab/DepositElementView.h"

#include "game/Currencies/Amounts.h"
#include "game/Game.h"
#include "game/Helpers/General.h"
#include "game/Helpers/SubscriptionHelper.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/PopUps/Store/DepositPopup.h"
#include "game/Purchases/DepositManager.h"

REGISTER_COMPONENT(DepositElementView)

void DepositElementView::Init(DepositType type) {
    _type = type;
    _depositButton->GetObject().SetName(NameOf(type));
    for (const Ref<Button>& button : {_depositButton, _moreInfoButton, _getButton})
        button->OnClick.Add(this, [type] { DepositPopup::Open(type); });
    Refresh();
}

void DepositElementView::Refresh() {
    const DepositManager& manager = *Game::DepositManager();
    // The count serves as a flag: a type missing from the manager's kinds gives 0 and hides the
    // whole view.
    GetObject().SetActive(std::ranges::count(manager.GetKinds(), _type));
    const DepositElementConfig config = manager.GetConfig(_type);
    const DepositElementData* deposit = manager.TryGetDepositIfExist(_type);
    const bool isReady = manager.IsDepositReady(_type);
    // A view with its own deposit is never blocked, however many run; the maximum matters only for
    // starting another.
    const bool isBlocked = !deposit && manager.IsMaximumDepositActive();

    _periodDaysText->SetText(SubscriptionHelper::GetDaysText(config.depositPeriodDays));
    _percentText->SetText("+" + config.GetPercentText());
    _image->SetSprite(DepositPopup::GetPicture(_type, isReady));
    _canvasGroup->SetAlpha(isBlocked ? _inactiveAlpha : 1);
    _depositButton->GetObject().SetActive(!deposit && !isBlocked);
    // This condition needs a deposit and the one above needs none, so the two buttons never show
    // together. A blocked view shows neither.
    _moreInfoButton->GetObject().SetActive(deposit && !isReady);
    _moreInfoButton->SetText(General::GetLocalizedTimer(manager.GetCompletionTime(_type), TimerMode::Short, 1, 2));
    _getButton->GetObject().SetActive(isReady);
    // The icon is set on each refresh, also to null, so that it follows the state.
    _getButton->SetIcon(isReady && manager.NeedsFilm(_type) ? Sprites::Find("Icons/video") : nullptr);

    if (deposit)
        _stateText->SetText(Localize(isReady ? "deposit_ready" : "deposit_waiting",
                                     {{"gems", Amounts::Write(config.GetPayout(deposit->depositValue))}}));
    else
        _stateText->SetText(
            Localize(isBlocked ? "deposit_blocked" : "deposit_limits",
                     {{"min", Amounts::Write(config.minDeposit)}, {"max", Amounts::Write(config.maxDeposit)}}));
}

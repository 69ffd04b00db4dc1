/*
 * Serves both sales with one component: _isUltimate picks the discount, the text and the event
 * whose end date the timer counts down to.
 */
#include "game/Tabs/WallTab/View/WallLiveOpsSaleDiscountView.h"

#include "game/DataClasses/EpicCharacters/EpicCharactersConfig.h"
#include "game/Game.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/LiveOpsEvents/EventManager.h"
#include "game/Managers/TimeManager.h"

REGISTER_COMPONENT(WallLiveOpsSaleDiscountView)

void WallLiveOpsSaleDiscountView::Initialize() {
    const int discount = Game::GameBalance()->EpicCharactersConfig()->GetSaleDiscount(_isUltimate);
    _discountField->Localize(_isUltimate ? "wall_sale_ultimate" : "wall_sale_epic", {{"coefficient", discount}});

    const Date end = Game::EventManager()->GetEndDate(_isUltimate ? GameEventIds::UltimateCharactersLiveOpsSale
                                                                  : GameEventIds::EpicCharactersLiveOpsSale);
    // Shown again at each call, because an earlier countdown may have hidden it when it ran out.
    _timerContainer->SetActive(true);
    // The end date is captured by value, as the timer uses the function after Initialize has
    // returned.
    _timer->Launch([end] { return end - Game::TimeManager()->Now(); }, [this] { _timerContainer->SetActive(false); });
}

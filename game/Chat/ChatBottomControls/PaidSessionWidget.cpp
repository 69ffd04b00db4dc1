/*
 * Init stores the terms of one sale, and a press on the button pays and then runs the caller's
 * callback. The stored callback also marks the sale as open.
 */
#include "game/Chat/ChatBottomControls/PaidSessionWidget.h"

#include "game/Chat/StoryScreen.h"
#include "game/Currencies/Amounts.h"
#include "game/Game.h"
#include "game/Player/Player.h"
#include "game/Storage/Storage.h"

REGISTER_COMPONENT(PaidSessionWidget)

void PaidSessionWidget::OnCreate() {
    _continueButton->OnClick.Add(this, [this] { Game::Storage()->SaveTogether([this] { Buy(); }); });
}

void PaidSessionWidget::Init(int price, int nextSessionId, StoryScreen& sourceScreen,
                             std::function<void()> onPurchased) {
    _price = price;
    _nextSessionId = nextSessionId;
    _sourceScreen = &sourceScreen;
    _paidSessionSuccessPurchaseCallback = std::move(onPurchased);
    _note->Show(sourceScreen.CharacterInfo(), "paid_session_title", "paid_session_text");
    _continueButton->SetPrice(Amounts::Write(price));
}

void PaidSessionWidget::Buy() {
    // Empty before Init and after a purchase, so a further press can't charge the player again.
    if (!_paidSessionSuccessPurchaseCallback) return;
    PurchaseSourceInfo source = _sourceScreen->SourceInfo();
    source.Type = "paid_continuation";
    if (!Game::Player()->TryPurchaseWithGems(_price, GemsSpentReason::PaidSession, source, _sourceScreen.Get(),
                                             {{"purchased_session_number", _nextSessionId}}))
        return;
    // The member is emptied before the call, so the callback may set up a new sale through Init
    // without having it erased afterwards. A failed payment never gets here and can be tried
    // again.
    std::exchange(_paidSessionSuccessPurchaseCallback, nullptr)();
}

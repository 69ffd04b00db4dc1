/*
 * Pays the present for a return once, through the claim button or through closing. `Fill` must run
 * before the start: it stores the amounts and marks them as owed. `Claim` and `CloseScreen` both
 * go through `TryPay`, which clears the mark, so the first of them pays and the other finds
 * nothing left.
 */
#include "game/PopUps/Gifts/RetentionBonusPopup.h"

#include "game/Currencies/Amounts.h"
#include "game/Currencies/CountersManager.h"
#include "game/Game.h"
#include "game/Managers/Gifts/BoosterManager.h"
#include "game/Managers/Gifts/RewardController.h"
#include "game/Player/Player.h"
#include "game/Storage/Storage.h"

#include <fmt/format.h>

REGISTER_COMPONENT(RetentionBonusPopup)

static constexpr const char* Source = "retention_bonus";

void RetentionBonusPopup::Fill(int gemsCount, int boosterCount) {
    _gemsCount = std::max(0, gemsCount);
    _boosterCount = std::max(0, boosterCount);
    _isOwed = _gemsCount > 0 || _boosterCount > 0;
    // With nothing owed, `TryPay` won't reach its own call that ends the absence.
    if (!_isOwed) RewardController::ForgetAbsence();
    _gemsCountText->SetText(Amounts::Write(_gemsCount));
    _boosterCountText->SetText(fmt::format("{}h", _boosterCount));
    _gemsFlySource->SetActive(_gemsCount > 0);
    _boosterFlySource->SetActive(_boosterCount > 0);
    Game::Player()->PendingGemsCount = _gemsCount;
    Game::BoosterManager()->PendingBoostHours = _boosterCount;
}

void RetentionBonusPopup::OnStart() {
    if (!_isOwed) CloseScreen();
    _claimButton->OnClick.Add(this, &RetentionBonusPopup::Claim);
    Super::OnStart();
}

bool RetentionBonusPopup::TryPay() {
    if (!std::exchange(_isOwed, false)) return false;
    _claimButton->SetInteractable(false);
    // The pending amounts are cleared before the real ones are added, so the present isn't held in
    // both places.
    Game::Player()->PendingGemsCount = Game::BoosterManager()->PendingBoostHours = 0;
    // The end of the absence and the present belong in one save. Saved apart, an interruption
    // between them could lose the present or offer it again.
    Game::Storage()->SaveTogether([this] {
        RewardController::ForgetAbsence();
        Game::BoosterManager()->AddBoosterTime(_boosterCount, true, Source);
        Game::Player()->AddGems(_gemsCount, Source);
        Game::Instance()->SaveAllToStorage();  // also needed without gems: any save ends the absence
    });
    return true;
}

void RetentionBonusPopup::Claim() {
    if (!TryPay()) return;
    const auto fly = [](CurrencyType type, int amount, const Object& from, std::function<void()> onComplete) {
        return amount > 0 &&
               Game::CountersManager()->AnimateTrail(type, amount, std::move(onComplete), BoosterUnits::Hours,
                                                     from.Place().WorldBox().Centre());
    };
    // The animation may finish after the popup is gone, hence the check.
    const auto close = [popup = Ref(this)] {
        if (popup) popup->CloseScreen();
    };
    // The popup closes when the gems have landed. With 0 gems and 5 hours there is no such flight,
    // so it closes at once; the booster's flight doesn't hold it open.
    if (!fly(CurrencyType::Gems, _gemsCount, *_gemsFlySource, close)) close();
    fly(CurrencyType::Booster, _boosterCount, *_boosterFlySource, {});
}

void RetentionBonusPopup::CloseScreen() {
    // A payment made by closing has no flight to update the counters, so they are updated here.
    // After a claim this is skipped and the flight does it.
    if (TryPay()) Game::CountersManager()->UpdateDisplayValues();
    Super::CloseScreen();
}

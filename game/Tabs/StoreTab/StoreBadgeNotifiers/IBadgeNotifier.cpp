/*
 * Makes, for an item name, a notifier that asks a manager for its count and passes on that
 * manager's change events. The notifiers store no number, so OnChange only tells a listener to
 * call Count again.
 */
#include "game/Tabs/StoreTab/StoreBadgeNotifiers/IBadgeNotifier.h"

#include "game/Game.h"
#include "game/Managers/Gifts/RewardController.h"
#include "game/Managers/ProlongedOffer/ProlongedOfferManager.h"
#include "game/Tabs/StoreTab/StoreAndShowcaseItemNames.h"

namespace {

/// Counts one while a free reward is ready.
class FreeRewardBadgeNotifier : public IBadgeNotifier {
public:
    using Question = bool (RewardController::*)() const;

    // The question is a pointer to a member function, which lets one class serve the daily, night
    // and video rewards.
    FreeRewardBadgeNotifier(Question isReady, Event<>& changed) : _isReady(isReady) {
        changed.Add(this, [this] { OnChange(); });
    }
    // The bool becomes 1 or 0. The outer parentheses are needed, because a call binds more tightly
    // than the member pointer operator.
    int Count() const override { return ((*Game::RewardController()).*_isReady)(); }

private:
    Question _isReady;
};

class ProlongedOfferBadgeNotifier : public IBadgeNotifier {
public:
    ProlongedOfferBadgeNotifier() {
        // Several events of the manager lead to the one OnChange.
        for (Event<>* changed : Game::ProlongedOfferManager()->UpdateEvents())
            changed->Add(this, [this] { OnChange(); });
    }
    int Count() const override { return Game::ProlongedOfferManager()->GetUpdater(); }
};

}  // namespace

Own<IBadgeNotifier> StoreBadgeNotifierFactory::Create(std::string_view itemName) {
    using namespace StoreAndShowcaseItemNames;
    using Notifier = FreeRewardBadgeNotifier;
    // Stands before the check of the reward controller, which this notifier doesn't need. Without
    // its manager, the name matches nothing below and ends in null.
    if (itemName == ProlongedOffer && Game::ProlongedOfferManager()) return MakeOwn<ProlongedOfferBadgeNotifier>();
    // The other notifiers subscribe to the controller's events when they are made, so without a
    // controller the answer is null for their names too.
    if (!Game::RewardController()) return {};
    RewardController& free = *Game::RewardController();
    if (itemName == Daily)
        return MakeOwn<Notifier>(&RewardController::IsDailyRewardReady, free.OnDailyRewardStatusChange);
    if (itemName == Night)
        return MakeOwn<Notifier>(&RewardController::IsNightyRewardReady, free.OnNightRewardStatusChange);
    if (itemName == FreeGems)
        return MakeOwn<Notifier>(&RewardController::IsGemsAdVideoReady, free.OnGemsAdVideoStatusChange);
    return {};
}

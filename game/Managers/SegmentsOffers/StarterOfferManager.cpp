/*
 * Builds the starter pack from the config and decides who may get it. The config's values go into
 * _pack once, in the constructor, and the store item is made from that copy. The activation rule
 * reads the player's state and the offer's own history, with an empty string meaning that nothing
 * stands in the way.
 */
#include "game/Managers/SegmentsOffers/StarterOfferManager.h"

#include "game/Game.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/RemoteConfig/ConfigRecord.h"
#include "game/Player/Player.h"
#include "game/Storage/IStorage.h"

static const ConfigRecord<StarterOfferConfig> starterOfferRecord("starter_offer_config", "Settings/BalanceConfig",
                                                                 "StarterOfferConfig");

namespace {

struct StarterOfferManagerData : SegmentOfferManagerDataBase {
    RECORD_OF(StarterOfferManagerData, SegmentOfferManagerDataBase)
    SAVE_ITEM("StarterOfferManagerData")
};

}  // namespace

// The inner braces fill the SegmentOfferPeriod base: 48 active hours and a pause of 24 by default.
StarterOfferManager::StarterOfferManager(const StarterOfferConfig& config, IStorage& storage, BankController& bank)
    : SinglePackOfferManager("StarterOffer", storage.GetOrNew<StarterOfferManagerData>(), config, bank),
      _pack{{config.activityTimeHours, config.cooldownHours}, config.sku, config.bonusPercent, config.rewards} {}

std::string StarterOfferManager::Title() const {
    return Localize("starter_offer_popup_title");
}

std::string StarterOfferManager::Description() const {
    return Localize("starter_offer_popup_bonus");
}

std::vector<BankStoreItem> StarterOfferManager::GetAllStoreItems() const {
    return {{_pack.sku, ProductType::Consumable, _pack.rewards}};
}

std::string StarterOfferManager::TryToFindNotActiveReason() const {
    if (!Game::Player()->WelcomeBonusCollected()) return "welcome bonus is not collected";
    if (Game::Player()->HasBoughtSomething()) return "user has bought something";
    // A running offer has already started, so IsActive() is tested too; otherwise it would be
    // reported as activated before.
    return IsActive() || OfferHasNeverStarted() ? "" : "has activated before";
}

std::vector<std::string> StarterOfferManager::GetCheatMenuAdditionalLines() const {
    if (Game::Player()->HasBoughtSomething()) return {};
    return SinglePackOfferManager::GetCheatMenuAdditionalLines();
}

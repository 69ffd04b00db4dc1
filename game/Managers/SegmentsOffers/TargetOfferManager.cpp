/*
 * Chooses a pack by the player's largest payment and keeps the choice in storage.
 * RefreshActivationCandidate() picks the pack, Activate() saves its id and the date of the
 * player's last purchase, and GetLastActivated() later finds the pack again by that id.
 * TryToFindNotActiveReason() compares the saved values with the player's current ones, both to
 * allow a start and to judge a running offer.
 */
#include "game/Managers/SegmentsOffers/TargetOfferManager.h"

#include "game/Game.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/RemoteConfig/ConfigRecord.h"
#include "game/Managers/SegmentsOffers/SegmentOfferManagers.h"
#include "game/Player/Player.h"
#include "game/Storage/IStorage.h"

static const ConfigRecord<TargetOfferConfig> targetOfferRecord("target_offer_config", "Settings/BalanceConfig",
                                                               "TargetOfferConfig");

struct TargetOfferManager::TargetOfferManagerData : SegmentOfferManagerDataBase {
    std::string LastActivatedPackId;
    std::int64_t LastActivatedPackPurchaseDateTicks = 0;  ///< the player's last purchase before the activation
    RECORD_OF(TargetOfferManagerData, SegmentOfferManagerDataBase, LastActivatedPackId,
              LastActivatedPackPurchaseDateTicks)
    SAVE_ITEM("TargetOfferManagerData")
};

// The packs share the 8-hour pause and the bonus of 100. The thresholds rise through 0, 4, 9, 19
// and 29, so a largest payment of 10 reaches the first three; the "advanced" pack, for example,
// needs 4 and stays on sale for 72 hours.
std::vector<TargetOfferPack> TargetOfferConfig::BuiltInPacks() {
    const auto pack = [](const std::string& id, float paymentToActivate, float hours, int gems, int boosterHours) {
        return TargetOfferPack{{{hours, 8},
                                "com.brakvold.halvoria." + id + "_pack",
                                100,
                                {{CurrencyType::Gems, gems}, {CurrencyType::Booster, boosterHours}}},
                               id,
                               "target_offer_popup_title_" + id,
                               paymentToActivate};
    };
    return {pack("professional", 0, 24, 800, 40), pack("advanced", 4, 72, 2000, 48), pack("superior", 9, 144, 4500, 60),
            pack("diamond", 19, 168, 7300, 72), pack("luxury", 29, 168, 10000, 72)};
}

// The base takes the record as SegmentOfferManagerDataBase, while _data keeps the derived type for
// the pack id and the purchase date.
TargetOfferManager::TargetOfferManager(const TargetOfferConfig& config, IStorage& storage, BankController& bank)
    : SinglePackOfferManager("TargetOffer", storage.GetOrNew<TargetOfferManagerData>(), config, bank),
      _config(config),
      _data(storage.GetOrNew<TargetOfferManagerData>()) {}

std::string TargetOfferManager::AnalyticsId() const {
    return _data->LastActivatedPackId;
}

std::string TargetOfferManager::Title() const {
    const TargetOfferPack* pack = GetLastActivated();
    return pack ? Localize(pack->titleLocalizationKey) : "";
}

std::string TargetOfferManager::Description() const {
    return Localize("target_offer_popup_bonus");
}

std::string TargetOfferManager::TryToFindNotActiveReason() const {
    const std::string& id = _data->LastActivatedPackId;
    if (!IsActive()) {
        if (!Game::Player()->HasBoughtSomething()) return "user has not bought anything";
        // Activate() copied this date, so equal dates mean that the last purchase has already had
        // its offer.
        return Game::Player()->LastPurchaseDateTicks() != _data->LastActivatedPackPurchaseDateTicks
                   ? ""
                   : "already has been activated after last purchase";
    }
    if (id.empty()) return "pack id is null or empty";
    // Also reached when the pack is in the config but incomplete, because GetLastActivated()
    // rejects it.
    if (!GetLastActivated()) return "there is no pack with id «" + id + "» in config";
    // A larger purchase entitles the player to a larger pack, which the next activation offers.
    return GetLastActivated() == FindLevelByMaxPayment(_config.packs)
               ? ""
               : "«" + id + "» is not corresponds to current max payment";
}

bool TargetOfferManager::RefreshActivationCandidate() {
    _activationPackCandidate = FindLevelByMaxPayment(_config.packs);
    return _activationPackCandidate != nullptr;
}

// Requires a preceding RefreshActivationCandidate() that returned true, as the candidate is
// dereferenced unchecked.
void TargetOfferManager::Activate() {
    _data->LastActivatedPackId = _activationPackCandidate->id;
    _data->LastActivatedPackPurchaseDateTicks = Game::Player()->LastPurchaseDateTicks();
}

// Looks the pack up by the saved id on each call. The first match counts, and if it is incomplete
// the result is null. The pointer leads into _config.packs.
const TargetOfferPack* TargetOfferManager::GetLastActivated() const {
    const auto found = std::ranges::find(_config.packs, _data->LastActivatedPackId, &TargetOfferPack::id);
    return found != _config.packs.end() && found->IsComplete() ? &*found : nullptr;
}

std::vector<std::string> TargetOfferManager::GetCheatMenuAdditionalLines() const {
    if (IsActive()) return {"Pack id: «" + _data->LastActivatedPackId + "»"};
    if (Game::SegmentOfferManagers()->ReconversionOfferManager.IsActive()) return {};
    return SinglePackOfferManager::GetCheatMenuAdditionalLines();
}

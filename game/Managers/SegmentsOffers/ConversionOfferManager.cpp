/*
 * Offers a row of packs one after another to players who haven't bought anything, once the starter
 * offer has run and cooled down. The stored index of the last activated pack carries the progress.
 * `RefreshActivationCandidate` derives the next index from it and `Activate` stores that, so the
 * two belong in this order.
 */
#include "game/Managers/SegmentsOffers/ConversionOfferManager.h"

#include "game/Game.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/RemoteConfig/ConfigRecord.h"
#include "game/Player/Player.h"
#include "game/Storage/IStorage.h"

#include <fmt/format.h>

static const ConfigRecord<ConversionOfferConfig> conversionOfferRecord("conversion_offer_config",
                                                                       "Settings/BalanceConfig",
                                                                       "ConversionOfferConfig");

struct ConversionOfferManager::ConversionOfferManagerData : SegmentOfferManagerDataBase {
    // -1 until the first activation, which makes pack 0 the first candidate.
    int LastActivatedPackIndex = -1;
    RECORD_OF(ConversionOfferManagerData, SegmentOfferManagerDataBase, LastActivatedPackIndex)
    SAVE_ITEM("ConversionOfferManagerData")
};

std::vector<ConversionOfferPack> ConversionOfferConfig::BuiltInPacks() {
    const auto pack = [](const char* sku, int bonusPercent, int gems, int boosterHours) {
        return ConversionOfferPack{
            {24, 12}, sku, bonusPercent, {{CurrencyType::Gems, gems}, {CurrencyType::Booster, boosterHours}}};
    };
    // The position of a pack is what gets stored, so reordering them changes what returning
    // players see next: a stored 1 is followed by the third pack.
    return {pack("com.brakvold.halvoria.conver_pack_01", 150, 800, 12),
            pack("com.brakvold.halvoria.conver_pack_02", 250, 800, 12),
            pack("com.brakvold.halvoria.conver_pack_03", 350, 800, 24),
            pack("com.brakvold.halvoria.conver_pack_04", 400, 950, 24),
            pack("com.brakvold.halvoria.conver_pack_05", 900, 1000, 24)};
}

// The base is constructed before `_data`, so the record is requested from the storage for each of
// them.
ConversionOfferManager::ConversionOfferManager(const ConversionOfferConfig& config, IStorage& storage,
                                               BankController& bank, const SegmentOfferManagerBase& starterOffer)
    : SinglePackOfferManager("ConversionOffer", storage.GetOrNew<ConversionOfferManagerData>(), config, bank),
      _config(config),
      _starterOffer(starterOffer),
      _data(storage.GetOrNew<ConversionOfferManagerData>()) {}

std::string ConversionOfferManager::AnalyticsId() const {
    return std::to_string(_data->LastActivatedPackIndex);
}

std::string ConversionOfferManager::Title() const {
    return Localize("conversion_offer_popup_title");
}

std::string ConversionOfferManager::Description() const {
    return Localize("conversion_offer_popup_bonus");
}

// An empty text means that nothing stands in the way. A purchase rules the offer out even while it
// is active. The cooldowns and the starter offer matter only before an activation.
std::string ConversionOfferManager::TryToFindNotActiveReason() const {
    if (Game::Player()->HasBoughtSomething()) return "user has bought something";
    if (IsActive())
        return FindPack(_data->LastActivatedPackIndex)
                   ? ""
                   : fmt::format("index «{}» is not correct", _data->LastActivatedPackIndex);
    if (CooldownIsInProgress()) return "previous activated pack cooldown is in progress";
    if (_starterOffer.OfferHasNeverStarted() || _starterOffer.IsActive()) return "blocked by starter offer";
    if (_starterOffer.CooldownIsInProgress()) return "starter offer cooldown is in progress";
    return "";
}

bool ConversionOfferManager::RefreshActivationCandidate() {
    const int last = static_cast<int>(_config.packs.size()) - 1;
    // With five packs, a stored -1 gives 0, 1 gives 2, and 4 gives 4 again, so the last pack
    // repeats. If only three are left, a stored 4 gives 2. Without packs the result is 0, for
    // which `FindPack` returns null; the inner `max` keeps the upper bound of `clamp` from falling
    // below the lower one.
    _activationPackIndexCandidate = std::clamp(std::min(_data->LastActivatedPackIndex, last) + 1, 0, std::max(last, 0));
    return FindPack(_activationPackIndexCandidate) != nullptr;
}

void ConversionOfferManager::Activate() {
    _data->LastActivatedPackIndex = _activationPackIndexCandidate;
}

const ConversionOfferPack* ConversionOfferManager::GetLastActivated() const {
    // The configuration may have fewer packs now than at the activation.
    int& index = _data->LastActivatedPackIndex;
    // Writes to the stored record although the method is const. A stored 4 becomes 2 with three
    // packs and -1 with none.
    index = std::min(index, static_cast<int>(_config.packs.size()) - 1);
    return FindPack(index);
}

// Null for an index outside the list and for an incomplete pack. The result points into the
// configuration's own list.
const ConversionOfferPack* ConversionOfferManager::FindPack(int index) const {
    if (index < 0 || index >= std::ssize(_config.packs)) return nullptr;
    const ConversionOfferPack& pack = _config.packs[static_cast<std::size_t>(index)];
    return pack.IsComplete() ? &pack : nullptr;
}

std::vector<std::string> ConversionOfferManager::GetCheatMenuAdditionalLines() const {
    if (IsActive()) return {fmt::format("Pack index: «{}»", _data->LastActivatedPackIndex)};
    if (Game::Player()->HasBoughtSomething()) return {};
    return SinglePackOfferManager::GetCheatMenuAdditionalLines();
}

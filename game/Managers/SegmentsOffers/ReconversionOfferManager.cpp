/*
 * Runs an offer of three packs that are taken strictly in order and end in a gift. The base class
 * has a content chosen by RefreshActivationCandidate and saved by Activate; from then on the saved
 * pack index is the state that the other methods share. OnPurchase moves it forward for a paid
 * pack and TakeFreePack for a free one. At three the gift falls due, and CollectSpecialGift pays
 * it once, either on request or through PayWhatIsOwed when the offer ends. Payments may arrive
 * after the end, so the order of the last pack carries the gift with it.
 */
#include "game/Managers/SegmentsOffers/ReconversionOfferManager.h"

#include "game/Currencies/CountersManager.h"
#include "game/Currencies/RewardExtensions.h"
#include "game/Extensions/BankExtensions.h"
#include "game/Game.h"
#include "game/KVOD/Bank/PurchaseData.h"
#include "game/Managers/Gifts/BoosterManager.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/RemoteConfig/ConfigRecord.h"
#include "game/Player/Player.h"
#include "game/Storage/Storage.h"

#include <fmt/format.h>

static const ConfigRecord<ReconversionOfferConfig> reconversionOfferRecord("reconversion_offer_config",
                                                                           "Settings/BalanceConfig",
                                                                           "ReconversionOfferConfig");

struct ReconversionOfferManager::ReconversionOfferManagerData : SegmentOfferManagerDataBase {
    // Also the number of packs taken: -1 before the first activation, then 0 to 3, where 3 means
    // that no pack is left.
    int AvailablePackIndex = -1;
    // A position in the configured contents, -1 before the first activation. GetLastActivated
    // lowers it when that list has become shorter.
    int LastActivationContentIndex = -1;
    bool SpecialGiftCollected = false;
    std::optional<ReconversionOfferSpecialGift> PromisedGift;  ///< as it was when the last pack was ordered
    RECORD_OF(ReconversionOfferManagerData, SegmentOfferManagerDataBase, AvailablePackIndex, LastActivationContentIndex,
              SpecialGiftCollected, PromisedGift)
    SAVE_ITEM("ReconversionOfferManagerData")
};

namespace {

/// Sent with the order of the last pack, because its payment may arrive after the offer has ended.
struct GiftPayload {
    // Holds OfferName. OnPurchase compares it, because it is also called for purchases that belong
    // to other offers.
    std::string id;
    ReconversionOfferSpecialGift gift;
    RECORD(GiftPayload, id, gift)
};

}  // namespace

/// Adds the gems last, because that writes the save.
static std::vector<Reward> Pay(int gems, int boosterHours, const char* gemsSource) {
    std::vector<Reward> paid;
    // Amounts that aren't positive are skipped, so the result lists only what was given: a gift of
    // {720, 0} returns one entry, for gems.
    if (boosterHours > 0) {
        Game::BoosterManager()->AddBoosterTime(boosterHours, true, "ReconversionOfferPopup");
        paid.emplace_back(CurrencyType::Booster, boosterHours);
    }
    if (gems > 0) {
        Game::Player()->AddGems(gems, gemsSource);
        paid.emplace_back(CurrencyType::Gems, gems);
    }
    return paid;
}

// FindLevelByMaxPayment passes over an incomplete content, and GetLastActivated returns null for
// it. The check for three packs is what lets FindAvailablePack use the indices 0 to 2 without
// looking at the size.
bool ReconversionOfferContent::IsComplete() const {
    const auto brings = [](const ReconversionOfferPack& pack) {
        if (!pack.IsFree()) return RewardExtensions::HasAnyReward(pack.rewards);
        // `TakeFreePack` pays only these two.
        return RewardExtensions::HasReward(pack.rewards, CurrencyType::Gems) ||
               RewardExtensions::HasReward(pack.rewards, CurrencyType::Booster);
    };
    return activityTimeHours > 0 && std::ssize(packs) >= ReconversionOfferManager::TotalPacksAvailable &&
           std::ranges::all_of(packs, brings);
}

std::vector<ReconversionOfferContent> ReconversionOfferConfig::BuiltInContents() {
    // The empty product is what makes a pack free.
    const auto free = [](int gems) { return ReconversionOfferPack{{{CurrencyType::Gems, gems}}, "", 0}; };
    const auto sold = [](const char* name, int discountPercent, int gems, int boosterHours) {
        return ReconversionOfferPack{{{CurrencyType::Gems, gems}, {CurrencyType::Booster, boosterHours}},
                                     std::string("com.brakvold.halvoria.multioffer") + name,
                                     discountPercent};
    };
    const auto content = [](float paymentToActivate, std::vector<ReconversionOfferPack> packs, int giftGems) {
        // The offer runs for 48 hours and then pauses for 12. The gift is gems only, with 0
        // booster hours.
        return ReconversionOfferContent{{48, 12}, paymentToActivate, std::move(packs), {giftGems, 0}};
    };
    // The first number is the payment that unlocks the content, and the highest one reached wins:
    // a largest payment of 4 picks the content for 3, at index 3. In each row the gift equals the
    // gems of the last pack. The row for 19 starts with a sold pack instead of a free one.
    return {content(0, {free(5), sold("1_1", 80, 350, 24), sold("1_2", 80, 720, 720)}, 720),
            content(1, {free(5), sold("2_1", 75, 700, 24), sold("2_2", 75, 1000, 48)}, 1000),
            content(2, {free(5), sold("3_1", 85, 1000, 24), sold("3_2", 85, 1300, 48)}, 1300),
            content(3, {free(5), sold("4_1", 65, 1625, 24), sold("4_2", 65, 2125, 48)}, 2125),
            content(6, {free(10), sold("5_1", 80, 3000, 24), sold("5_2", 80, 3650, 48)}, 3650),
            content(12, {free(20), sold("6_1", 50, 3600, 24), sold("6_2", 50, 4600, 48)}, 4600),
            content(19, {sold("7_0", 30, 3720, 12), sold("7_1", 30, 5500, 24), sold("7_2", 30, 7500, 48)}, 7500)};
}

ReconversionOfferManager::ReconversionOfferManager(const ReconversionOfferConfig& config, IStorage& storage,
                                                   BankController& bank, const SegmentOfferManagerBase& targetOffer)
    : SegmentOfferManagerBase("ReconversionOffer", storage.GetOrNew<ReconversionOfferManagerData>(), config, bank),
      _config(config),
      _targetOffer(targetOffer),
      _data(storage.GetOrNew<ReconversionOfferManagerData>()) {}

// --- Beginning and end -----------------------------------------------------------------------------------------------

std::string ReconversionOfferManager::TryToFindNotActiveReason() const {
    // A running offer is stopped here only when nothing is left to take. The rules below apply to
    // a new beginning, so a change in the target offer doesn't cut a running offer short.
    if (IsActive())
        return AllPacksHasColleted() && SpecialGiftCollected() ? "all packs and special gift collected" : "";
    if (!Game::Player()->HasBoughtSomething()) return "user has not bought anything";
    if (CooldownIsInProgress()) return "previous activated content cooldown is in progress";
    // The target offer must have run at least once and be over; the next line also waits for its
    // pause to end.
    if (_targetOffer.OfferHasNeverStarted() || _targetOffer.IsActive()) return "blocked by target offer";
    if (_targetOffer.CooldownIsInProgress()) return "target offer cooldown is in progress";
    return "";
}

bool ReconversionOfferManager::RefreshActivationCandidate() {
    const ReconversionOfferContent* content = FindLevelByMaxPayment(_config.contents);
    // Kept apart from the saved index until Activate. The base class checks the rules again after
    // this call, and the cooldown must still be measured by the content that ran last.
    _activationContentIndexCandidate = content ? static_cast<int>(content - _config.contents.data()) : -1;
    return content != nullptr;
}

void ReconversionOfferManager::Activate() {
    _data->LastActivationContentIndex = _activationContentIndexCandidate;
    _data->AvailablePackIndex = 0;
    _data->SpecialGiftCollected = false;
    // An old promise would take precedence over the gift of the new content in SpecialGift.
    _data->PromisedGift.reset();
}

const ReconversionOfferContent* ReconversionOfferManager::GetLastActivated() const {
    // The configuration may have fewer contents now than at the activation.
    int& index = _data->LastActivationContentIndex;
    // With 5 contents left, a saved index of 6 becomes 4; with none left it becomes -1 and the
    // result is null. The reference writes the lowered index back to the saved data, even though
    // the method is const.
    index = std::min(index, static_cast<int>(_config.contents.size()) - 1);
    if (index < 0) return nullptr;
    const ReconversionOfferContent& content = _config.contents[static_cast<std::size_t>(index)];
    // Null makes GetTimer return zero, so a running offer whose content has become incomplete
    // ends.
    return content.IsComplete() ? &content : nullptr;
}

const ReconversionOfferContent* ReconversionOfferManager::GetActiveContent() const {
    return IsActive() ? GetLastActivated() : nullptr;
}

// --- What can be taken -----------------------------------------------------------------------------------------------

int ReconversionOfferManager::AvailablePackIndex() const {
    return _data->AvailablePackIndex;
}

bool ReconversionOfferManager::SpecialGiftCollected() const {
    return _data->SpecialGiftCollected;
}

ReconversionOfferSpecialGift ReconversionOfferManager::SpecialGift() const {
    const ReconversionOfferContent* content = GetActiveContent();
    // The promised gift goes first, so a changed configuration can't alter it. Without a promise,
    // for example when the last pack was free, the active content decides; with neither, the gift
    // is zero.
    return _data->PromisedGift.value_or(content ? content->specialGift : ReconversionOfferSpecialGift());
}

const ReconversionOfferPack* ReconversionOfferManager::FindAvailablePack() const {
    const ReconversionOfferContent* content = GetLastActivated();
    const int index = AvailablePackIndex();
    // Index -1 (never activated) and 3 (all taken) both give null.
    return content && index >= 0 && index < TotalPacksAvailable ? &content->packs[static_cast<std::size_t>(index)]
                                                                : nullptr;
}

std::string ReconversionOfferManager::Sku() const {
    const ReconversionOfferPack* pack = FindAvailablePack();
    return pack ? pack->sku : "";
}

std::vector<Reward> ReconversionOfferManager::GetRewards() const {
    if (const ReconversionOfferPack* pack = FindAvailablePack()) return pack->rewards;
    return {};
}

std::string ReconversionOfferManager::Title() const {
    return Localize("reconversion_offer_popup_title");
}

std::string ReconversionOfferManager::AnalyticsId() const {
    return fmt::format("{}-{}", _data->LastActivationContentIndex, AvailablePackIndex());
}

std::vector<BankStoreItem> ReconversionOfferManager::GetAllStoreItems() const {
    std::vector<BankStoreItem> items;
    // Covers all contents and not just the chosen one, which depends on the player's payments.
    // Free packs have no product to list.
    for (const ReconversionOfferContent& content : _config.contents)
        for (const ReconversionOfferPack& pack : content.packs)
            if (!pack.IsFree()) items.push_back({pack.sku, ProductType::Consumable, pack.rewards});
    return items;
}

std::vector<std::string> ReconversionOfferManager::GetCheatMenuAdditionalLines() const {
    if (!IsActive()) return SegmentOfferManagerBase::GetCheatMenuAdditionalLines();
    return {fmt::format("Content index: «{}»", _data->LastActivationContentIndex),
            fmt::format("Pack index: «{}»", AvailablePackIndex()),
            fmt::format("Special gift collected: {}", SpecialGiftCollected())};
}

std::vector<std::string> ReconversionOfferManager::GetOfferedSkus() const {
    std::vector<std::string> skus;
    // Free packs add an empty string here, which CanAutoShowPromo accepts without asking for a
    // price.
    if (const ReconversionOfferContent* content = GetActiveContent())
        std::ranges::transform(content->packs, std::back_inserter(skus), &ReconversionOfferPack::sku);
    return skus;
}

std::string ReconversionOfferManager::GetPayload() const {
    const ReconversionOfferContent* content = GetActiveContent();
    // Only the third pack, at index 2, completes the set, so only its order promises the gift.
    if (!content || AvailablePackIndex() != TotalPacksAvailable - 1) return "";
    return WriteJson(GiftPayload{OfferName, content->specialGift});
}

void ReconversionOfferManager::OnPurchase(const PurchaseData& purchase) {
    const auto promised = BankExtensions::TryParsePayload<GiftPayload>(purchase.Purchase);
    const bool bringsGift = promised && promised->id == OfferName;
    // Must be worked out before the index moves, because Sku depends on it. The check for an empty
    // product keeps a purchase without one from matching a free pack.
    const bool isNext = !purchase.ProductID.empty() && purchase.ProductID == Sku();
    if (isNext) {
        // Listeners are told before the step forward, so that Sku still returns the product that
        // was bought.
        OnBought();
        ++_data->AvailablePackIndex;
    }
    if (!bringsGift) return;
    // If the third pack is paid while the offer is active, the index goes from 2 to 3 and the gift
    // waits for CollectSpecialGift. If the offer has ended, or the product isn't the next one,
    // nobody could collect the gift later, so it is paid at once.
    if (isNext && IsActive() && AllPacksHasColleted()) {
        _data->PromisedGift = promised->gift;
    } else {
        Pay(promised->gift.gems, promised->gift.boosterTimeHours, "ReconversionOfferPopupGift");
    }
}

std::vector<Reward> ReconversionOfferManager::TakeFreePack() {
    const ReconversionOfferPack* pack = IsActive() ? FindAvailablePack() : nullptr;
    std::vector<Reward> paid;
    if (!pack || !pack->IsFree()) return paid;
    Game::Storage()->SaveTogether([&] {
        // Read before the step forward: Gems and BoosterTimeHours look at the current pack, which
        // is the next one after the increment.
        const int gems = Gems(), boosterHours = BoosterTimeHours();
        ++_data->AvailablePackIndex;
        paid = Pay(gems, boosterHours, "reconversion_offer_free_pack");
    });
    return paid;
}

void ReconversionOfferManager::PayWhatIsOwed() {
    // Works because SetIsActive calls this while the offer still counts as active, which
    // CollectSpecialGift requires. If the gift isn't due or was already collected, the list is
    // empty and nothing happens.
    for (const Reward& reward : CollectSpecialGift())
        Game::CountersManager()->UpdateDisplayValue(reward.currency, true);
}

std::vector<Reward> ReconversionOfferManager::CollectSpecialGift() {
    std::vector<Reward> paid;
    if (!IsActive() || !AllPacksHasColleted() || SpecialGiftCollected()) return paid;
    Game::Storage()->SaveTogether([&] {
        const ReconversionOfferSpecialGift gift = SpecialGift();
        // Set before Pay, because adding the gems writes the save and the mark has to be in it.
        // Otherwise the gift could be collected again.
        _data->SpecialGiftCollected = true;
        paid = Pay(gift.gems, gift.boosterTimeHours, "ReconversionOfferPopupGift");
    });
    return paid;
}

#include "game/KVOD/Bank/ProductTitle.h"

#include "engine/Assets/Resources.h"
#include "engine/Core/RecordJson.h"
#include "game/Characters/CharacterInfoDB.h"
#include "game/Currencies/Amounts.h"
#include "game/Currencies/RewardExtensions.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Extensions/BankExtensions.h"
#include "game/Game.h"
#include "game/Helpers/Store.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/LoyaltySystem/LoyaltySystemManager.h"
#include "game/Purchases/SubscriptionsConfig.h"

namespace {

/// The payloads of the features that sell a character name this field differently.
struct SoldPerson {
    std::string CharacterId, characterId;
    RECORD(SoldPerson, CharacterId, characterId)
};

}  // namespace

static const CharacterInfo* FindPerson(const std::string& payload) {
    const auto sold = BankExtensions::TryParsePayload<SoldPerson>(payload).value_or(SoldPerson());
    const std::string& id = sold.CharacterId.empty() ? sold.characterId : sold.CharacterId;
    return id.empty() ? nullptr : Game::GameBalance()->Characters()->GetCharInfoById(id);
}

/// For products whose goods don't describe them.
static std::string OwnTitleOf(const std::string& sku) {
    static const auto keys =
        ReadJson<std::map<std::string, std::string>>(Resources::ReadText("Settings/ProductTitles"));
    const auto found = keys.find(sku.substr(sku.rfind('.') + 1));
    return found == keys.end() ? "" : Localize(found->second);
}

/// Includes the bonus that faithful buyers get.
static int CountGems(const std::vector<Reward>& goods) {
    const auto gemsOf = [](const std::vector<Reward>& rewards) {
        return RewardExtensions::TryGetRewardAmount(rewards, CurrencyType::Gems).value_or(0);
    };
    const auto loyalty = Game::LoyaltySystemManager();
    return gemsOf(goods) + (loyalty ? gemsOf(loyalty->GetBonusesByOriginalRewards(goods)) : 0);
}

std::string WriteProductTitle(const std::string& sku, const std::string& payload, const std::vector<Reward>& ordered) {
    const SubscriptionData* pass = Game::GameBalance()->SubscriptionsConfig()->Find(sku);
    if (pass && !pass->TitleKey.empty()) return Localize(pass->TitleKey);
    if (const std::string title = OwnTitleOf(sku); !title.empty()) return title;
    const StoreData data = Store::DescribeProduct(sku);
    const std::vector<Reward> goods = ordered.empty() ? data.ActualRewards() : ordered;
    const int gems = CountGems(goods);
    if (const CharacterInfo* person = FindPerson(payload)) {
        // A name is loaded when its character is first shown, so after a start it may be unknown.
        if (person->CharNameShort.empty())
            return Localize(person->IsUltimate() ? "store_ultimate_person" : "store_epic_person");
        return Localize(gems > 0 ? "product_person_and_gems" : "product_person",
                        {{"name", person->CharNameShort}, {"amount", Amounts::WriteGems(gems)}});
    }
    // The title of a gem pack is only a slogan, if it has one. An order with a payload comes from an offer, which may
    // bring more gems than the pack: it gets no number.
    if (gems > 0 && data.DescriptionKey.empty()) {
        const std::string title = payload.empty() ? Amounts::WriteGems(gems) : Localize("currency_gems");
        const bool hasBooster = RewardExtensions::HasReward(goods, CurrencyType::Booster);
        return hasBooster ? Localize("product_with_booster", {{"goods", title}}) : title;
    }
    if (!data.SpecialText.empty()) return Localize(data.SpecialText);
    return goods.empty() ? "" : fmt::format("{} · {}", Amounts::NameOf(goods[0]), Amounts::Write(goods[0].amount));
}

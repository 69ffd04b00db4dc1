/*
 * Works out which tier of golden ticket a character needs and spends one. The tier comes from the
 * chat once a ticket has been used, and otherwise from the story's chapters, measured against two
 * configured thresholds. The tier then picks the currency, and the activation joins the payment
 * and the mark in the chat in one save.
 */
#include "game/Managers/Offers/GoldenTicketsManager.h"

#include "game/Characters/CharacterInfoDB.h"
#include "game/Currencies/CurrenciesManager.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/RemoteConfig/ConfigRecord.h"
#include "game/Storage/Storage.h"
#include "game/Utils/Tirvo.h"

static const ConfigRecord<GoldenTicketsConfig> goldenTicketsRecord(GoldenTicketsConfig::Key, "Settings/BalanceConfig",
                                                                   "GoldenTicketsConfig");

Task<> GoldenTicketsManager::Build(Game& game) {
    // The manager keeps only a reference to this configuration, so the object must outlive it.
    game.Build<GoldenTicketsManager>(*Game::GameBalance()->GetConfig<GoldenTicketsConfig>(GoldenTicketsConfig::Key));
    co_return;
}

int GoldenTicketsManager::GetTicketTier(const CharacterInfo& info) const {
    // The recorded tier comes first, so later changes to the thresholds or to the story don't
    // alter it.
    if (Game::ChatsManager()->IsGoldenTicketPurchased(info))
        return Game::ChatsManager()->GetPurchasedGoldenTicketTier(info);
    const auto chapters =
        static_cast<int>(Game::GameBalance()->Characters()->GetChaptersAmountForGoldenTicket(info.GroupId));
    // The threshold of tier 2 is tested first. With thresholds of 3 and 8, for example, 9 chapters
    // give 2, 5 give 1 and 2 give 0.
    if (chapters >= _config.minChaptersForTier2) return 2;
    return chapters >= _config.minChaptersForTier1 ? 1 : 0;
}

std::optional<CurrencyType> GoldenTicketsManager::TryGetCurrencyType(int tier) {
    if (tier != 1 && tier != 2) return {};
    return tier == 1 ? CurrencyType::GoldenTicketTier1 : CurrencyType::GoldenTicketTier2;
}

bool GoldenTicketsManager::TryActivateGoldenTicket(const CharacterInfo& info, const std::string& source) const {
    ChatsManager& chats = *Game::ChatsManager();
    const auto refuse = [](const std::string& why) { return Tirvo::LogError(why, LogChannel), false; };
    if (chats.IsGoldenTicketPurchased(info))
        return refuse("You're trying to purchase golden ticket for character " + info.Id +
                      ", but it's purchased already.");
    const int tier = GetTicketTier(info);
    const auto currency = TryGetCurrencyType(tier);
    // Tier 0 has no currency, so a story that is too short ends here, before anything is spent.
    if (!currency) return refuse("Couldn't get ticket type for character " + info.Id);
    // The used ticket is saved in the chat.
    if (!chats.HasCharacterState(info)) return refuse("There is no chat with character " + info.Id);

    bool isPaid = false;
    Game::Storage()->SaveTogether([&] {
        isPaid = Game::CurrenciesManager()->TrySpend(*currency, 1, source, {{"character_id", info.Id}}, false, {});
        // The chat is marked only after the payment has succeeded; otherwise it stays as it was.
        if (isPaid) chats.SetGoldenTicketPurchased(info, tier, true);
    });
    return isPaid;
}

#pragma once

#include "engine/Core/Task.h"
#include "game/Currencies/CurrencyType.h"
#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <optional>

class CharacterInfo;
class Game;

/// How many chapters a character's story needs for each kind of ticket.
struct GoldenTicketsConfig : ConfigBase {
    static constexpr const char* Key = "golden_tickets_config";

    int minChaptersForTier1 = 0;
    int minChaptersForTier2 = 0;

    RECORD_OF(GoldenTicketsConfig, ConfigBase, minChaptersForTier1, minChaptersForTier2)
};

/// Uses golden tickets. A ticket makes all paid content of one character free for good: answers, dates, photos and
/// voice messages. Long stories need another kind of ticket than short ones.
class GoldenTicketsManager : public Referable {
public:
    static constexpr const char* LogChannel = "Golden tickets";

    explicit GoldenTicketsManager(const GoldenTicketsConfig& config) : _config(config) {}
    static Task<> Build(Game& game);

    /// 1 or 2; 0 when the story is too short for a ticket. Once a ticket is used, its tier no longer changes.
    int GetTicketTier(const CharacterInfo& info) const;
    static std::optional<CurrencyType> TryGetCurrencyType(int tier);

    /// Spends one ticket. When the player has none, the mini store opens and the result is false.
    bool TryActivateGoldenTicket(const CharacterInfo& info, const std::string& source) const;

private:
    const GoldenTicketsConfig& _config;
};

#pragma once

#include "engine/Core/Task.h"
#include "game/Currencies/CurrencyType.h"
#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <optional>

class CharacterInfo;
class Game;

/// How long somebody's story has to be for each ticket.
struct GoldenTicketsConfig : ConfigBase {
    static constexpr const char* Key = "golden_tickets_config";

    int minChaptersForTier1 = 0;
    int minChaptersForTier2 = 0;

    RECORD_OF(GoldenTicketsConfig, ConfigBase, minChaptersForTier1, minChaptersForTier2)
};

/// A golden ticket makes everything of one person free, for good: answers, dates, photos, voices and kisses. Long
/// stories take another one than short ones.
class GoldenTicketsManager : public Referable {
public:
    static constexpr const char* LogChannel = "Golden tickets";

    explicit GoldenTicketsManager(const GoldenTicketsConfig& config) : _config(config) {}
    static Task<> Build(Game& game);

    /// 1 or 2, or 0 for somebody whose story is too short. One that has been used stays as it was.
    int GetTicketTier(const CharacterInfo& info) const;
    static std::optional<CurrencyType> TryGetCurrencyType(int tier);

    /// Uses one ticket. Without any the mini store opens.
    bool TryActivateGoldenTicket(const CharacterInfo& info, const std::string& source) const;

private:
    const GoldenTicketsConfig& _config;
};

#pragma once

#include "engine/Core/Ref.h"
#include "game/Currencies/CurrencyType.h"

#include <optional>

class CharacterInfo;

/// A golden ticket makes everything of one person free. They aren't sold yet, so nobody has a tier and none is spent.
class GoldenTicketsManager : public Referable {
public:
    /// 1 or 2; 0 for somebody without a ticket.
    virtual int GetTicketTier(const CharacterInfo& /*info*/) const { return 0; }
    virtual bool TryActivateGoldenTicket(const CharacterInfo& /*info*/, const std::string& /*source*/) { return false; }

    static std::optional<CurrencyType> TryGetCurrencyType(int tier) {
        if (tier != 1 && tier != 2) return {};
        return tier == 1 ? CurrencyType::GoldenTicketTier1 : CurrencyType::GoldenTicketTier2;
    }
};

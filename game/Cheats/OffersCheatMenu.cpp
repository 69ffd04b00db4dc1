/*
 * Writes the player's largest payment and then a coloured block for each segment offer, all
 * rebuilt at every refresh of LiveText.
 */
#include "game/Cheats/OffersCheatMenu.h"

#include "game/Game.h"
#include "game/Helpers/General.h"
#include "game/Managers/SegmentsOffers/SegmentOfferManagers.h"
#include "game/Player/Player.h"

#include <fmt/format.h>

REGISTER_COMPONENT(OffersCheatMenu)

static std::string DescribeOffer(const SegmentOfferManagerBase& offer) {
    // The colour tag opened here is closed only at the return, so the lines added between share
    // the colour.
    std::string text = fmt::format("\n\n<color=#{}>{} is {}", offer.IsActive() ? "82E776" : "CDCDF4", offer.OfferName,
                                   offer.IsActive() ? "ACTIVE" : "NOT ACTIVE");
    if (offer.IsActive()) {
        text += "\nTimer: " + General::GetLocalizedTimer(offer.GetTimer());
        // A pause of zero or less adds no line.
        if (const TimeSpan pause = offer.GetAutoShowPromoTimer(); pause > TimeSpan())
            text += "\nPromo cooldown: " + General::GetLocalizedTimer(pause);
    } else {
        text += "\nNot active reason: «" + offer.NotActiveReason() + "»";
    }
    // The offer's own lines are added whether it is active or not.
    for (const std::string& line : offer.GetCheatMenuAdditionalLines())
        text += "\n" + line;
    return text + "</color>";
}

std::string OffersCheatMenu::Describe() const {
    std::string text = fmt::format("Max payment: {}", Game::Player()->MaxPayment());
    for (const SegmentOfferManagerBase* offer : Game::SegmentOfferManagers()->GetAllOffers())
        text += DescribeOffer(*offer);
    return text;
}

#pragma once

#include "engine/Core/Record.h"

#include <string>

/// The studio's pages that the law asks for. Where an address is empty the game shows its own: `LegalPageScreen::Open`.
struct LegalLinks {
    std::string EulaUrl;
    std::string TermsUrl;
    std::string SubscriptionTermsUrl;
    std::string PrivacyPolicyUrl;
    RECORD(LegalLinks, EulaUrl, TermsUrl, SubscriptionTermsUrl, PrivacyPolicyUrl)
};

namespace Constants {

/// As they are set in Settings/LegalLinks.
const LegalLinks& Links();

}  // namespace Constants

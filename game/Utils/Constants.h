#pragma once

#include "engine/Core/Record.h"

#include <string>

/// Addresses of the legal pages. For an empty address `LegalPageScreen::Open` shows the packaged text.
struct LegalLinks {
    std::string EulaUrl;
    std::string TermsUrl;
    std::string SubscriptionTermsUrl;
    std::string PrivacyPolicyUrl;
    RECORD(LegalLinks, EulaUrl, TermsUrl, SubscriptionTermsUrl, PrivacyPolicyUrl)
};

namespace Constants {

/// The values of Settings/LegalLinks.
const LegalLinks& Links();

}  // namespace Constants

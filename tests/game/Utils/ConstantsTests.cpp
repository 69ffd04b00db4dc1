/*
 * Loads the legal links from the packaged assets and checks that the four addresses use https.
 */
#include "engine/Assets/Resources.h"
#include "game/Utils/Constants.h"

#include <gtest/gtest.h>

TEST(Constants, EveryLegalPageHasItsAddress) {
    Resources::AddFolder(SOURCE_DIR "/assets");
    const LegalLinks& links = Constants::Links();
    // The links must remain usable after the assets are gone.
    Resources::Clear();
    for (const std::string& url : {links.EulaUrl, links.TermsUrl, links.SubscriptionTermsUrl, links.PrivacyPolicyUrl})
        EXPECT_TRUE(url.starts_with("https://")) << url;
}

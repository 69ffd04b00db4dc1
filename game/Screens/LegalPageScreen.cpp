/*
 * Opens a legal text in the browser when it has an address and the device accepts it, and
 * otherwise creates a screen with the localized text. A single table gives each page its address,
 * title and text.
 */
#include "game/Screens/LegalPageScreen.h"

#include "game/Game.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/UIElements/TextLocalizer.h"
#include "game/Utils/Constants.h"
#include "services/Services.h"

REGISTER_COMPONENT(LegalPageScreen)

void LegalPageScreen::Open(LegalPage page) {
    // The rows must keep the order of LegalPage, because the enum value is the index. A new page
    // without a row would read past the end.
    static constexpr struct {
        std::string LegalLinks::* Url;
        const char* Title;
        const char* Text;
    } pages[] = {{&LegalLinks::TermsUrl, "legal_terms_title", "legal_terms_text"},
                 {&LegalLinks::PrivacyPolicyUrl, "legal_privacy_title", "legal_privacy_text"},
                 {&LegalLinks::SubscriptionTermsUrl, "legal_subscription_title", "legal_subscription_text"},
                 {&LegalLinks::EulaUrl, "legal_licence_title", "legal_licence_text"}};
    const auto& wanted = pages[static_cast<int>(page)];
    const std::string& url = Constants::Links().*wanted.Url;
    if (!url.empty() && Services::Device().OpenUrl(url)) return;

    auto& screen = static_cast<LegalPageScreen&>(Game::ScreenManager()->CreateScreen(Info()));
    screen._title->Localize(wanted.Title);
    screen._text->Localize(wanted.Text);
}

void LegalPageScreen::OnCreate() {
    Super::OnCreate();
    _backButton->OnClick.Add(this, &LegalPageScreen::CloseScreen);
}

#include "game/UIElements/TextLinksProcessor.h"

#include "game/Utils/Constants.h"
#include "services/Services.h"

REGISTER_COMPONENT(TextLinksProcessor)

void TextLinksProcessor::OnPointerClick(PointerEvent& event) {
    const Label* text = BodyText ? BodyText.Get() : Get<Label>();
    if (!event.IsPrimary || !text) return;
    const std::string_view id = text->LinkAt(event.Position);
    const LegalLinks& pages = Constants::Links();
    if (id == TERMS_ID) Services::Device().OpenUrl(pages.TermsUrl);
    if (id == PRIVACY_POLICY_ID) Services::Device().OpenUrl(pages.PrivacyPolicyUrl);
    if (id == SubscriptionTermsId) Services::Device().OpenUrl(pages.SubscriptionTermsUrl);
}

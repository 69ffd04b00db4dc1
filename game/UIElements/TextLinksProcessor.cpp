/*
 * Looks up the link under the tap and opens the legal page with that id. An id that matches none
 * of the three opens nothing.
 */
#include "game/UIElements/TextLinksProcessor.h"

#include "game/Screens/LegalPageScreen.h"

REGISTER_COMPONENT(TextLinksProcessor)

void TextLinksProcessor::OnPointerClick(PointerEvent& event) {
    const Label* text = BodyText ? BodyText.Get() : Get<Label>();
    if (!event.IsPrimary || !text) return;
    const std::string_view id = text->LinkAt(event.Position);
    if (id == TERMS_ID) LegalPageScreen::Open(LegalPage::Terms);
    if (id == PRIVACY_POLICY_ID) LegalPageScreen::Open(LegalPage::Privacy);
    if (id == SubscriptionTermsId) LegalPageScreen::Open(LegalPage::Subscription);
}

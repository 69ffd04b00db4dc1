#pragma once

#include "engine/Ui/Label.h"
#include "engine/Ui/Pointer.h"

/// Opens the legal pages from a text: `I agree to the <link=terms>Terms</link>`.
class TextLinksProcessor : public Component, public ClickListener {
    COMPONENT(TextLinksProcessor, Component, BodyText)

public:
    static constexpr std::string_view TERMS_ID = "terms";
    static constexpr std::string_view PRIVACY_POLICY_ID = "policy";
    static constexpr std::string_view SubscriptionTermsId = "subscription";

    void OnPointerClick(PointerEvent& event) override;

private:
    Ref<Label> BodyText;  ///< the label of the same object, unless the template sets another one
};

#include "game/Chat/ChatObjects/ChatBubble.h"

#include "engine/Ui/LayoutElement.h"

REGISTER_COMPONENT(ChatBubble)

void ChatBubble::Init(std::string_view message, float maxWidth, bool isPremium) {
    _textMesh->SetText(message);
    // The bubble of an empty message or of a single letter has a minimum size, too.
    _textMesh->GetObject().GetOrAdd<LayoutElement>().SetLeast({36, _textMesh->Font().LineHeight});
    GetObject().GetOrAdd<LayoutElement>().SetMost({maxWidth, -1});
    SetPremium(isPremium);
    OnInited();
}

void ChatBubble::SetPremium(bool isPremium) {
    _isPremium = isPremium;
    if (_premiumBackground) {
        _premiumBackground->SetActive(isPremium);
        _background->SetEnabled(!isPremium);
    }
    if (_shineEffect) _shineEffect->SetActive(isPremium);
    OnPremiumChanged();
}

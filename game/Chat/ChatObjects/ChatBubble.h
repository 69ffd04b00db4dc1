#pragma once

#include "engine/Ui/Label.h"
#include "engine/Ui/Plate.h"
#include "game/Chat/ChatObjects/ChatObject.h"

/// A text message in a bubble that is as wide as its longest line.
class ChatBubble : public ChatObject {
    COMPONENT(ChatBubble, ChatObject, _textMesh, _background, _premiumBackground, _shineEffect)

public:
    Event<> OnPremiumChanged;
    Event<> OnInited;

    using ChatObject::Init;
    /// `isPremium` is for a bought answer.
    void Init(std::string_view message, float maxWidth, bool isPremium);

    bool IsPremium() const { return _isPremium; }
    const std::string& Text() const { return _textMesh->Text(); }

private:
    void SetPremium(bool isPremium);

    Ref<Label> _textMesh;
    Ref<Plate> _background;  ///< this one and the next two may be missing
    Ref<Object> _premiumBackground;
    Ref<Object> _shineEffect;
    bool _isPremium = false;
};

// These parts are used only in templates, so they have no header.

#include "engine/Assets/Resources.h"
#include "engine/Scene/Template.h"
#include "engine/Ui/Image.h"
#include "game/Chat/ChatBottomControls/ChatOptionButton.h"
#include "game/Chat/ChatObjects/ChatAudioMessageView.h"
#include "game/Chat/ChatObjects/ChatBubble.h"
#include "game/UIElements/ChatTheme/ChatThemeApplierParts/ChatThemeApplierPart.h"
#include "game/Utils/Tirvo.h"

#include <map>

/// Declares a part that applies one field of the theme to the graphic on its object.
#define PLAIN_APPLIER(Class, PaintWith, Painted, Field)     \
    class Class : public ChatThemeApplierPart {             \
        COMPONENT(Class, ChatThemeApplierPart)              \
    public:                                                 \
        void Apply(const ChatThemeConfig& theme) override { \
            PaintWith(*Get<Painted>(), theme.Field);        \
        }                                                   \
    };                                                      \
    REGISTER_COMPONENT(Class)

// Each line makes and registers one part class. The object with the part must also carry the named
// graphic, because Apply dereferences it: a Plate for gradients, any Graphic for plain colours. An
// empty field in the theme brings back the template's look.
PLAIN_APPLIER(EmojiBackgroundColorApplier, Paint, Graphic, EmojiBackgroundColor)
PLAIN_APPLIER(OptionGroupBackgroundColorApplier, Paint, Graphic, OptionGroupBackgroundColor)
PLAIN_APPLIER(ScrollFadeTopColorApplier, Paint, Graphic, ScrollFadeTopColor)
PLAIN_APPLIER(SystemMessageBackgroundColorApplier, Paint, Graphic, SystemMessageBackgroundColor)
PLAIN_APPLIER(GoToContentIconColorApplier, Paint, Graphic, GoToContentIconColor)
PLAIN_APPLIER(OutBubbleBackgroundGradientApplier, PaintGradient, Plate, OutBubbleBackgroundGradient)
PLAIN_APPLIER(ProfilePictureOverlayGradientApplier, PaintGradient, Plate, ProfilePictureOverlayGradient)

class BackgroundApplier : public ChatThemeApplierPart {
    COMPONENT(BackgroundApplier, ChatThemeApplierPart)

public:
    void Apply(const ChatThemeConfig& theme) override {
        Image& image = *Get<Image>();
        image.SetSprite(theme.Background.empty() ? nullptr : Sprites::Find(theme.Background));
        // The part turns off its own object when the theme has no background. The applier reaches
        // it through its stored list, so a later theme with a background turns it on again. This
        // needs the applier on an object above, since SetTheme stops when the applier's own object
        // is inactive.
        GetObject().SetActive(!theme.Background.empty());
    }
};
REGISTER_COMPONENT(BackgroundApplier)

class ChatInBubbleApplier : public ChatThemeApplierPart {
    COMPONENT(ChatInBubbleApplier, ChatThemeApplierPart, _text)

public:
    void Apply(const ChatThemeConfig& theme) override {
        Paint(*Get<Plate>(), theme.InBubbleBackgroundColor);
        if (_text) Paint(*_text, theme.InBubbleTextColor);
    }

private:
    Ref<Label> _text;  ///< null for a voice message
};
REGISTER_COMPONENT(ChatInBubbleApplier)

/// A bought answer looks the same in every theme.
class ChatOutBubbleApplier : public ChatThemeApplierPart {
    COMPONENT(ChatOutBubbleApplier, ChatThemeApplierPart, _text)

public:
    void Apply(const ChatThemeConfig& theme) override {
        // Stored before PaintText reads it, and kept because a change of the premium state
        // repaints the text later without a theme at hand.
        _textColor = theme.OutBubbleTextColor;
        PaintGradient(*Get<Plate>(), theme.OutBubbleBackgroundGradient);
        PaintText();
    }

protected:
    void OnCreate() override { Get<ChatBubble>()->OnPremiumChanged.Add(this, &ChatOutBubbleApplier::PaintText); }

private:
    // Paint takes an empty name as a request for the remembered tint, so a premium bubble gets the
    // template's text colour. Before the first theme _textColor is empty too, and both cases give
    // that colour.
    void PaintText() { Paint(*_text, Get<ChatBubble>()->IsPremium() ? "" : _textColor); }

    Ref<Label> _text;
    std::string _textColor;
};
REGISTER_COMPONENT(ChatOutBubbleApplier)

/// Colours only the text of a free answer. The other answers keep the colour of their button.
class OutBubbleTextColorForChatOptionButtonApplier : public ChatThemeApplierPart {
    COMPONENT(OutBubbleTextColorForChatOptionButtonApplier, ChatThemeApplierPart, _text)

public:
    void Apply(const ChatThemeConfig& theme) override {
        _textColor = theme.OutBubbleTextColor;
        Recolour();
    }

protected:
    void OnCreate() override {
        Get<ChatOptionButton>()->OnPriceChanged.Add(this, [this] { Recolour(); });
    }

private:
    void Recolour() {
        const ChatOptionButton& button = *Get<ChatOptionButton>();
        // Uses ColorOr rather than Paint, because the fallback is the button's present ink and not
        // a tint remembered earlier. At price 0 the theme's colour is used, if it names one; at
        // price 1 or more the empty name selects Ink().
        _text->SetColor(ColorOr(button.Price() < 1 ? _textColor : "", button.Ink()));
    }

    Ref<Label> _text;
    std::string _textColor;
};
REGISTER_COMPONENT(OutBubbleTextColorForChatOptionButtonApplier)

class TypingDelayMessageApplier : public ChatThemeApplierPart {
    COMPONENT(TypingDelayMessageApplier, ChatThemeApplierPart, _dots)

public:
    void Apply(const ChatThemeConfig& theme) override {
        Paint(*Get<Plate>(), theme.TypingDelayMessageBackgroundColor);
        if (_dots) Paint(*_dots, theme.TypingDelayMessageDotsColor);
    }

private:
    Ref<Graphic> _dots;
};
REGISTER_COMPONENT(TypingDelayMessageApplier)

class InBubbleAudioApplier : public ChatThemeApplierPart {
    COMPONENT(InBubbleAudioApplier, ChatThemeApplierPart, _defaultColor)

public:
    void Apply(const ChatThemeConfig& theme) override {
        // The view takes both colours in one call, so no tint is remembered here; each empty name
        // falls back to _defaultColor by itself.
        Get<ChatAudioMessageView>()->SetWaveformColors(ColorOr(theme.InBubbleAudioProgressColor, _defaultColor),
                                                       ColorOr(theme.InBubbleAudioAnimationColor, _defaultColor));
    }

private:
    Color _defaultColor;
};
REGISTER_COMPONENT(InBubbleAudioApplier)

/// Creates the theme's decorations below its object. Decorations that the next theme shares are kept.
class ChatThemeDecorApplier : public ChatThemeApplierPart {
    COMPONENT(ChatThemeDecorApplier, ChatThemeApplierPart)

public:
    void Apply(const ChatThemeConfig& theme) override {
        // Works by moving entries between two maps. With decorations a and b present and a next
        // theme that lists b and c, b moves back to _existingDecor, c is created, and a stays in
        // leftover and is destroyed.
        auto leftover = std::exchange(_existingDecor, {});
        for (const auto& [id, path] : theme.OptionButtonDecorConfigItems) {
            // Matched by id alone, so a kept decoration isn't rebuilt when its path differs.
            if (auto kept = leftover.extract(id)) {
                _existingDecor.insert(std::move(kept));
            } else if (!Resources::Has(path)) {
                Tirvo::LogError("There is no decoration " + path, "ChatThemeDecorApplier");
            } else if (!_existingDecor.contains(id)) {
                // An id listed twice is no longer in leftover the second time; the check above
                // then prevents a second object for it.
                _existingDecor[id] = &Template::Create(path, &GetObject());
            }
        }
        for (const auto& [id, decor] : leftover)
            if (decor) decor->Destroy();
    }

private:
    std::map<std::string, Ref<Object>> _existingDecor;
};
REGISTER_COMPONENT(ChatThemeDecorApplier)

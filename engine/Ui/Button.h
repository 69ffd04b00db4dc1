#pragma once

#include "engine/Assets/Sprites.h"
#include "engine/Ui/Selectable.h"

#include <string>

/// A button, usually with a text or an icon.
///
///     <Button style="Primary" icon="Icons/chat" text="say_hello"/>
///     <Button style="Premium" text="Dance with her" price="15"/>
///
/// A look of Style.xml gives it a plate and a `Caption`. A button of another shape is any object with this component.
class Button : public Selectable, public ClickListener {
    COMPONENT(Button, Selectable, _text, _icon, _price, _priceLook, _isLoading)

public:
    Event<> OnClick;

    /// As if it was tapped: does nothing while the button is disabled or loading.
    void Click();

    void SetText(std::string_view text);
    void SetIcon(SpriteRef icon);
    /// The price is shown in a caption of its own; an empty text removes it.
    void SetPrice(std::string_view price);
    /// For a button whose tap costs something or can't be taken back: whenever it appears, it takes no touches for a
    /// moment, so that it can be read. A price in `SetPrice` does the same.
    void SetMustBeRead(bool mustBeRead);
    /// The player comes back to this page, where such a button may lie below the finger. It waits as if it had just
    /// appeared.
    static void HoldAfterReturn(const Object& page);
    /// While it is loading, a spinner replaces its words, and taps do nothing.
    void SetLoading(bool isLoading);
    bool IsLoading() const { return _isLoading; }

    void OnPointerClick(PointerEvent& event) override;

protected:
    void OnCreate() override;
    void OnEnable() override;

private:
    void HoldToBeRead();

    std::string _text;
    SpriteRef _icon;
    std::string _price;
    std::string _priceLook = "Price";
    bool _mustBeRead = false;
    bool _isLoading = false;
    Ref<Object> _spinner;
};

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
    /// For a button that shows its price in its own way.
    void SetHasPrice(bool hasPrice);
    /// The player comes back to this page, where a price may lie below the finger. As if its buttons had just appeared,
    /// those with a price take no touches for a moment.
    static void HoldPrices(const Object& page);
    /// While it is loading, a spinner replaces its words, and taps do nothing.
    void SetLoading(bool isLoading);
    bool IsLoading() const { return _isLoading; }

    void OnPointerClick(PointerEvent& event) override;

protected:
    void OnCreate() override;
    void OnEnable() override;

private:
    void HoldIfPriced();

    std::string _text;
    SpriteRef _icon;
    std::string _price;
    std::string _priceLook = "Price";
    bool _hasPrice = false;
    bool _isLoading = false;
    Ref<Object> _spinner;
};

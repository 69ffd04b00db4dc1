#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/Image.h"
#include "engine/Ui/Label.h"
#include "engine/Ui/Plate.h"
#include "game/Tabs/StoreTab/StoreData.h"

#include <optional>

enum class StoreItemStyle { Store = 0, MiniStore = 1 };

/// The look of a tile in the store: picture, texts and button. Another component on the same object says what it sells.
/// A template may leave out any part, and sets no width, because the row does.
class StoreItem : public Component {
    COMPONENT(StoreItem, Component, _icon, _title, _description, _button, _infoButton, _gradient, _size, _background,
              _miniStoreBackground)

public:
    static constexpr const char* LogChannel = "StoreItem";

    Event<> OnClick;
    Event<> OnInfoClick;

    StoreItemBackroundSize Size() const { return _size; }
    /// Empty texts and missing pictures take no room.
    void SetTitle(std::string_view title);
    void SetDescription(std::string_view description);
    void UpdateDescription(std::string_view locKey);
    void SetIcon(std::string_view name);
    void SetIcon(SpriteRef picture);
    void SetButtonText(std::string_view text);
    bool Interactable() const { return _button && _button->IsInteractable(); }
    void SetInteractable(bool interactable);
    /// Without a colour there is no accent.
    void SetGradientColor(std::optional<Color> color);
    virtual void SetStyle(StoreItemStyle style);

protected:
    void OnCreate() override;

private:
    Ref<Image> _icon;
    Ref<Label> _title;
    Ref<Label> _description;
    Ref<Button> _button;
    Ref<Button> _infoButton;
    Ref<Plate> _gradient;
    StoreItemBackroundSize _size = StoreItemBackroundSize::Small;
    Ref<Plate> _background;
    Color _miniStoreBackground = Color::White;  ///< replaces the shadow on a popup's white background
    Color _storeBackground;
};

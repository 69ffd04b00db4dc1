#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/Image.h"
#include "engine/Ui/Label.h"
#include "engine/Ui/Plate.h"
#include "game/Tabs/StoreTab/StoreData.h"

#include <optional>

enum class StoreItemStyle { Store = 0, MiniStore = 1 };

/// The face of a tile in the store: a picture, some words and a button. What it sells is up to a component beside it.
/// A template may leave out any part. It names no width; its row does.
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
    Color _miniStoreBackground = Color::White;  ///< on a popup's white, in place of the shadow
    Color _storeBackground;
};

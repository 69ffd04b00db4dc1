#pragma once

#include "engine/Assets/Sprites.h"
#include "engine/Core/Event.h"
#include "engine/Scene/Object.h"

#include <memory>
#include <string>
#include <vector>

/// The name, look and target of one toggle in a tab bar. Templates write its members like this:
///
///     storeToggleData="name Store icon Icons/tab-store-on inactiveIcon Icons/tab-store transition Sprite"
struct TabToggleData {
    /// What changes with the toggle's state. The label always changes its colour.
    enum class Transition { Color = 0, Sprite = 1, Mixed = 2 };

    TabToggleData() = default;
    TabToggleData(std::string name, SpriteRef icon, std::string localizationKey, Object* target = nullptr)
        : name(std::move(name)), icon(std::move(icon)), localizationKey(std::move(localizationKey)), target(target) {}

    bool NeedToShowColorProperty() const { return transition != Transition::Sprite; }
    bool NeedToShowIconProperty() const { return transition != Transition::Color; }

    std::string name;
    SpriteRef icon;
    std::string localizationKey;
    Ref<Object> target;  ///< switched on and off with the toggle
    Transition transition = Transition::Color;
    ::Color activeColor = ::Color::White;
    ::Color inactiveColor{1, 1, 1, 0.5f};
    SpriteRef inactiveIcon;
    /// shared by all copies of this record
    std::shared_ptr<Event<>> OnToggleBecameActive = std::make_shared<Event<>>();

    RECORD(TabToggleData, name, icon, localizationKey, target, transition, activeColor, inactiveColor, inactiveIcon)
};
DESCRIBE_ENUM(TabToggleData::Transition, Color, Sprite, Mixed)

template <>
struct FieldForm<TabToggleData> {
    static void Read(std::string_view text, TabToggleData& value, FieldContext& context);
};
/// Several records, separated by semicolons.
template <>
struct FieldForm<std::vector<TabToggleData>> {
    static void Read(std::string_view text, std::vector<TabToggleData>& value, FieldContext& context);
};

#pragma once

#include "engine/Ui/Line.h"
#include "engine/Ui/SafeArea.h"

/// The strip between a safe area and the upper or lower edge of the screen. Its parent must fill the screen.
///
///     <SafeArea name="Safe"> … </SafeArea>
///     <SafeAreaInverted name="Foot" safeArea="#Safe" mode="Bottom"/>
///     <Plate height="152" anchor="bottom" SafeAreaExpander.safeAreaInverted="#Foot"/>
class SafeAreaInverted : public Component {
public:
    enum class Mode { Top = 0, Bottom = 1 };
    DESCRIBE_NESTED_ENUM(Mode, Top, Bottom)

    COMPONENT(SafeAreaInverted, Component, _safeArea, _mode)

public:
    Event<const Box&> OnRectChanged;

    Mode CurrentMode() const { return _mode; }
    const Box& SafeRect() const { return _safeRect; }

protected:
    void OnCreate() override { Refresh(); }
    void OnLateUpdate() override { Refresh(); }

private:
    void Refresh();

    Ref<SafeArea> _safeArea;
    Mode _mode = Mode::Bottom;
    Box _safeRect;
};

/// Makes an element higher by the height of the strip, so that it reaches the edge of the screen.
class SafeAreaExpander : public Component {
    COMPONENT(SafeAreaExpander, Component, _safeAreaInverted)

protected:
    void OnEnable() override;
    void OnDisable() override;

private:
    void Refresh(const Box& strip);

    Ref<SafeAreaInverted> _safeAreaInverted;
    float _height = 0;  ///< without the strip
    float _lastSafeAreaOffset = 0;
};

/// Adds the height of the strip to the padding of a column, which keeps its content out of the strip.
class SafeAreaVerticalLayoutGroup : public Component {
    COMPONENT(SafeAreaVerticalLayoutGroup, Component, _safeAreaInverted)

protected:
    void OnCreate() override;
    void OnEnable() override;
    void OnDisable() override;
    virtual float Direction() const { return 1; }

private:
    void Refresh(const Box& strip);

    Ref<SafeAreaInverted> _safeAreaInverted;
    Ref<Column> _verticalLayoutGroup;
    Vec4 _padding;  ///< without the strip
};

/// Removes the height of the strip from the padding of a column, which lets its content extend into the strip.
class SafeAreaVerticalLayoutGroupExpander : public SafeAreaVerticalLayoutGroup {
    COMPONENT(SafeAreaVerticalLayoutGroupExpander, SafeAreaVerticalLayoutGroup)

protected:
    float Direction() const override { return -1; }
};

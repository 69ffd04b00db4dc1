#pragma once

#include "engine/Assets/Sprites.h"
#include "engine/Ui/Layout.h"
#include "engine/Ui/Selectable.h"

#include <string>

class Toggle;

/// A group of toggles of which at most one is on. All may be off at first.
class ToggleGroup : public Component {
    COMPONENT(ToggleGroup, Component, _mayBeEmpty)

public:
    /// Whether a tap on the one that is on switches it off. Otherwise it stays on.
    bool MayBeEmpty() const { return _mayBeEmpty; }
    void SetMayBeEmpty(bool mayBeEmpty) { _mayBeEmpty = mayBeEmpty; }

    /// The one that is on, or null.
    Toggle* Chosen() const;

private:
    friend class Toggle;
    void Join(Toggle& toggle);
    void Part(Toggle& toggle);
    bool HasOther(const Toggle& toggle) const;
    void SwitchOthersOff(const Toggle& toggle, bool tells);

    bool _mayBeEmpty = false;
    std::vector<Ref<Toggle>> _toggles;
};

/// A marker behind the active toggle of the group above, which slides to the next one.
class ToggleMarker : public Component, public LayoutWorker {
    COMPONENT(ToggleMarker, Component, _seconds)

public:
    void Arrange() override;

protected:
    void OnEnable() override;
    void OnLateUpdate() override;

private:
    double _seconds = 0.2;

    Ref<Toggle> _marked;
    Box _from;
    double _since = 0;
};

/// A control that is on or off: a switch, a check box, a tab, one of several answers.
class Toggle : public Selectable, public ClickListener {
    COMPONENT(Toggle, Selectable, _isOn, _text, _icon, _group, _on, _off, _knob, _knobWay, _tinted, _onTint, _offTint)

public:
    /// Raised only for a real change.
    Event<bool> OnChanged;

    bool IsOn() const { return _isOn; }
    /// Like a tap, but it can also switch off. The group switches the others off, and they raise `OnChanged`, too.
    void SetOn(bool isOn) { Set(isOn, true); }
    /// Raises no events, neither here nor at the toggles that the group switches off.
    void SetOnSilently(bool isOn) { Set(isOn, false); }

    ToggleGroup* Group() const { return _group.Get(); }
    void SetGroup(ToggleGroup* group);

    void OnPointerClick(PointerEvent& event) override;

protected:
    void OnCreate() override;
    void OnEnable() override;
    void OnDestroy() override;
    /// Called after each change, also after a silent one.
    virtual void OnToggled(bool /*isOn*/) {}

private:
    friend class ToggleGroup;
    void Set(bool isOn, bool tells);
    void Show(bool isInstant);

    bool _isOn = false;
    std::string _text;  ///< of its caption, which takes the tints below
    SpriteRef _icon;
    Ref<ToggleGroup> _group;
    std::vector<Ref<Object>> _on;   ///< visible while it is on
    std::vector<Ref<Object>> _off;  ///< visible while it is off
    Ref<Object> _knob;
    float _knobWay = 0;  ///< how far the knob goes to the right when it is switched on
    std::vector<Ref<Graphic>> _tinted;
    Color _onTint = Color::White;
    Color _offTint = Color::White;

    bool _isReady = false;
    float _part = 0;  ///< 0 looks off, 1 on
    float _knobX = 0;
    TweenRef _change;
};

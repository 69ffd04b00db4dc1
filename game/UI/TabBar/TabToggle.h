#pragma once

#include "engine/Ui/Image.h"
#include "engine/Ui/Label.h"
#include "engine/Ui/Toggle.h"
#include "game/UI/TabBar/TabToggleData.h"
#include "game/UIElements/BaseBadge.h"
#include "game/UIElements/SoundPlayer.h"

/// One button of a tab bar: an icon, a word, and a badge when something new waits behind it.
class TabToggle : public Component {
    COMPONENT(TabToggle, Component, _toggle, _iconImage, _newContentBadge, _label, _soundPlayer, _activeLabelColor)

public:
    static constexpr const char* LogChannel = "TabToggle";

    Event<> OnTabDestroyed;

    void Init(const TabToggleData& data, ToggleGroup* toggleGroup);
    /// Shows the description anew, in the player's language.
    void Refresh();

    /// Without `isNotify` there is no sound; what the toggle switches follows all the same, even when nothing changes.
    void SetActiveState(bool isStateActive, bool isNotify);
    /// Called as long as the toggle is there. The number takes the listener away again.
    int AddOnToggleBecameActiveListener(std::function<void()> callback);
    void RemoveOnToggleBecameActiveListener(int listener) { _data.OnToggleBecameActive->Remove(listener); }

    ::Toggle& Toggle() const { return *_toggle; }
    BaseBadge* NewContentBadge() const { return _newContentBadge.Get(); }
    /// Null when it has none of that kind.
    template <class T>
    T* GetBadge() const {
        return _newContentBadge && _newContentBadge->GetClass().Is<T>() ? static_cast<T*>(_newContentBadge.Get())
                                                                        : nullptr;
    }
    void PlaySound();

protected:
    void OnCreate() override;
    void OnDestroy() override { OnTabDestroyed(); }
    virtual void SetActiveIcon(bool isActive);
    Image* IconImage() const { return _iconImage.Get(); }
    /// At once while nobody can see it.
    void FadeTo(Graphic& graphic, Color color);

private:
    void OnToggleValueChanged(bool isOn);
    void ProccessToggleValueChange(bool isOn);
    void RefreshUiState(bool isActive);

    Ref<::Toggle> _toggle;  ///< its own object's, unless the template names one
    Ref<Image> _iconImage;
    Ref<BaseBadge> _newContentBadge;
    Ref<Label> _label;
    Ref<SoundPlayer> _soundPlayer;
    Color _activeLabelColor = Color::Clear;  ///< in place of the description's, which colours the icon alone then
    TabToggleData _data;
    bool _isInitialized = false;
};

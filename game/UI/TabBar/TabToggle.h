#pragma once

#include "engine/Ui/Image.h"
#include "engine/Ui/Label.h"
#include "engine/Ui/Toggle.h"
#include "game/UI/TabBar/TabToggleData.h"
#include "game/UIElements/BaseBadge.h"
#include "game/UIElements/SoundPlayer.h"

/// One button of a tab bar, with an icon, a label, and a badge for new content.
class TabToggle : public Component {
    COMPONENT(TabToggle, Component, _toggle, _iconImage, _newContentBadge, _label, _soundPlayer, _activeLabelColor)

public:
    static constexpr const char* LogChannel = "TabToggle";

    Event<> OnTabDestroyed;

    void Init(const TabToggleData& data, ToggleGroup* toggleGroup);
    /// Shows icon and label again, for example after a change of the language.
    void Refresh();

    /// Without `isNotify` there is no sound. The target is switched in any case, also when the state stays the same.
    void SetActiveState(bool isStateActive, bool isNotify);
    /// The listener stays as long as the toggle. The returned number removes it.
    int AddOnToggleBecameActiveListener(std::function<void()> callback);
    void RemoveOnToggleBecameActiveListener(int listener) { _data.OnToggleBecameActive->Remove(listener); }

    ::Toggle& Toggle() const { return *_toggle; }
    BaseBadge* NewContentBadge() const { return _newContentBadge.Get(); }
    /// Null when the toggle has no badge of this class.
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
    /// Without an animation while the toggle is hidden.
    void FadeTo(Graphic& graphic, Color color);

private:
    void OnToggleValueChanged(bool isOn);
    void ProccessToggleValueChange(bool isOn);
    void RefreshUiState(bool isActive);

    Ref<::Toggle> _toggle;  ///< the one on the same object, unless the template names another
    Ref<Image> _iconImage;
    Ref<BaseBadge> _newContentBadge;
    Ref<Label> _label;
    Ref<SoundPlayer> _soundPlayer;
    Color _activeLabelColor = Color::Clear;  ///< if set, the colour from the data is only for the icon
    TabToggleData _data;
    bool _isInitialized = false;
};

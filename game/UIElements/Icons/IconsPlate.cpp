/*
 * Creates the icons from their templates and decides once a second, and after each changed
 * setting, which of them are shown. RefreshIcons does all of this: it counts the available icons,
 * shows the fold button if there are too many, and switches the whole plate on or off.
 */
#include "game/UIElements/Icons/IconsPlate.h"

#include "engine/Scene/Template.h"
#include "engine/Ui/Button.h"
#include "engine/Ui/Plate.h"

REGISTER_COMPONENT(IconsPlate)

void IconsPlate::OnCreate() {
    for (const std::string& path : _iconTemplates)
        _icons.emplace_back(&Template::Create<Icon>(path, _iconsRoot.Get()));
    _button->OnClick.Add(this, [this] {
        SetExpanded(!_isExpanded);
        // SetExpanded has already changed the flag, so listeners get the new state and find the
        // icons refreshed.
        onExpandChanged(!_isExpanded);
    });
    // Also runs while the plate is inactive, because it activates the plate when an icon becomes available.
    CallEvery(0, 1, [this] { RefreshIcons(); });
}

void IconsPlate::SetAllowed(bool isAllowed) {
    if (std::exchange(_isAllowed, isAllowed) != isAllowed) RefreshIcons();
}

void IconsPlate::SetMaxIconsInCollapsedState(int count) {
    if (std::exchange(_maxIconsInCollapsedState, count) != count) RefreshIcons();
}

void IconsPlate::SetExpanded(bool isExpanded) {
    if (std::exchange(_isExpanded, isExpanded) != isExpanded) RefreshIcons();
}

void IconsPlate::RefreshIcons() {
    int available = 0;
    for (const Ref<Icon>& icon : _icons) {
        const bool isAvailable = icon->IsAvailable();
        // Unavailable icons take no place: with a limit of 1, the first available icon is shown
        // even if it is third in the list.
        const bool isShown = isAvailable && (_isExpanded || available < _maxIconsInCollapsedState);
        icon->GetObject().SetActive(isShown);
        if (isShown) icon->Refresh();
        available += isAvailable;
    }
    _isAnyActiveIconInPlate = available > 0;
    const bool canFold = available > _maxIconsInCollapsedState;
    _background->SetEnabled(canFold);
    _button->GetObject().SetActive(canFold);
    _button->GetObject().Place().SetRotation(_isExpanded ? 180 : 0);

    const bool isActive = _isAllowed && _isAnyActiveIconInPlate;
    // Listeners of OnActiveChanged hear of real changes only, not of every refresh.
    if (GetObject().IsActive() == isActive) return;
    GetObject().SetActive(isActive);
    OnActiveChanged();
}

#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/CanvasGroup.h"
#include "engine/Ui/Image.h"
#include "engine/Ui/Label.h"
#include "game/Currencies/CurrencyType.h"

class BaseScreen;
class CurrencyCounterManager;

/// The plate that shows how much of a currency the player has. Its manager says what it shows and whether it can be
/// seen; it has two sides to tap, and each does the other's job when its own can't be done.
class CurrencyCounter : public Component {
    COMPONENT(CurrencyCounter, Component, _currencyType, _displayText, _rewardAnimationTarget, _currencyIcon,
              _infinitySign, _leftClickArea, _rightClickArea, _hideWhenAnyGlobalCounterIsVisible)

public:
    CurrencyType GetCurrencyType() const { return _currencyType; }
    void SetCurrencyType(CurrencyType currencyType);
    bool IsGlobal() const { return _isGlobal; }
    void SetIsGlobal(bool isGlobal) { _isGlobal = isGlobal; }

    /// The manager's part.
    void ManagerShow() { Show(true); }
    void ManagerHide() { Show(false); }
    bool IsVisible() const;
    bool Interactable() const { return Group().IsInteractable(); }
    void SetInteractable(bool interactable) { Group().SetInteractable(interactable); }
    /// The first flyer has arrived.
    void PlaySound();
    void Bump();
    /// The one that holds it; null of a global counter.
    const BaseScreen* Screen() const;
    Object& RewardAnimationTarget() const { return *_rewardAnimationTarget; }
    bool HideWhenAnyGlobalCounterIsVisible() const { return _hideWhenAnyGlobalCounterIsVisible; }

    Event<> OnCounterVisibilityChanged;

protected:
    void OnCreate() override;
    void OnEnable() override;
    void OnStart() override;
    void OnDisable() override;

    virtual bool LeftActionIsAvailable() const = 0;
    virtual bool RightActionIsAvailable() const = 0;
    virtual void LeftSideClickAction() = 0;
    virtual void RightSideClickAction() = 0;
    /// What may be done has changed.
    virtual void UpdateCounterElements() {}

    /// Null where the game has no counters.
    CurrencyCounterManager* Manager() const { return _manager.Get(); }

private:
    CanvasGroup& Group() const { return GetObject().GetOrAdd<CanvasGroup>(); }
    void Show(bool isShown);
    void Join();
    void Part();
    void UpdateDisplay();
    void Click(bool isLeft);

    CurrencyType _currencyType = CurrencyType::Gems;
    Ref<Label> _displayText;
    Ref<Object> _rewardAnimationTarget;
    Ref<Image> _currencyIcon;
    Ref<Object> _infinitySign;
    Ref<Button> _leftClickArea;
    Ref<Button> _rightClickArea;
    bool _hideWhenAnyGlobalCounterIsVisible = true;  ///< those stand in the same corner

    bool _isGlobal = false;
    Ref<CurrencyCounterManager> _manager;
};

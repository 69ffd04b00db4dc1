#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/CanvasGroup.h"
#include "engine/Ui/Image.h"
#include "engine/Ui/Label.h"
#include "game/Currencies/CurrencyType.h"

class BaseScreen;
class CurrencyCounterManager;

/// The plate with the player's balance of a currency. Its manager sets the text and the visibility. Each of its two
/// sides has an action; when one isn't available, that side runs the other one.
class CurrencyCounter : public Component {
    COMPONENT(CurrencyCounter, Component, _currencyType, _displayText, _rewardAnimationTarget, _currencyIcon,
              _infinitySign, _leftClickArea, _rightClickArea, _hideWhenAnyGlobalCounterIsVisible)

public:
    CurrencyType GetCurrencyType() const { return _currencyType; }
    void SetCurrencyType(CurrencyType currencyType);
    bool IsGlobal() const { return _isGlobal; }
    void SetIsGlobal(bool isGlobal) { _isGlobal = isGlobal; }

    /// For `CurrencyCounterManager` only.
    void ManagerShow() { Show(true); }
    void ManagerHide() { Show(false); }
    bool IsVisible() const;
    bool Interactable() const { return Group().IsInteractable(); }
    void SetInteractable(bool interactable) { Group().SetInteractable(interactable); }
    /// Called when the first flyer arrives.
    void PlaySound();
    void Bump();
    /// The screen that contains the counter; null for a global counter.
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
    /// Called when the available actions have changed.
    virtual void UpdateCounterElements() {}

    /// Null when there are no counters yet.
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
    bool _hideWhenAnyGlobalCounterIsVisible = true;  ///< global counters use the same corner

    bool _isGlobal = false;
    Ref<CurrencyCounterManager> _manager;
};

/*
 * Declares the view of a single pack, which knows nothing about the offer's progress: its owner
 * passes in the pack and the state, and listens for the click.
 */
#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/CanvasGroup.h"
#include "engine/Ui/Caption.h"

class CurrenciesContainer;
struct ReconversionOfferPack;

/// One of the three packs in the popup of the reconversion offer.
class ReconversionOfferPackPlate : public Component {
    COMPONENT(ReconversionOfferPackPlate, Component, _activeBackground, _discount, _lock, _rewards, _button, _checkMark,
              _canvasGroup, _icon, _picture)

public:
    enum class State { Available, Received, Locked };

    Event<> OnTake;

    // Call it before `SetState`, which relies on the flags set here.
    void SetPack(const ReconversionOfferPack& pack);
    void SetState(State state);

protected:
    void OnCreate() override;

private:
    Ref<Object> _activeBackground;
    Ref<Caption> _discount;
    Ref<Object> _lock;
    Ref<CurrenciesContainer> _rewards;
    Ref<Button> _button;
    Ref<Object> _checkMark;
    Ref<CanvasGroup> _canvasGroup;
    Ref<Image> _icon;
    SpriteRef _picture;

    // Both flags are written by `SetPack`. Until then they are false, so no discount shows and the
    // button can't be pressed.
    bool _hasDiscount = false;
    bool _canBeTaken = false;
};

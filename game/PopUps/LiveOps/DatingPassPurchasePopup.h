#pragma once

#include "engine/Ui/Label.h"
#include "game/Managers/DatingPass/DatingPassManager.h"
#include "game/Screens/PopupScreen.h"

class LoadableIcon;
class LocalizedTimer;

/// Shows what a dating pass contains, and sells it if it isn't bought yet.
class DatingPassPurchasePopup : public PopupScreen {
    COMPONENT(DatingPassPurchasePopup, PopupScreen, _okButton, _buyButton, _timer, _note, _crushPassObjects,
              _lovePassObjects, _faces, _nobody, _peopleRow, _peopleText, _gemsText, _levelsText)

public:
    static void Open(DatingPassManager::PassType passType);
    void Init(DatingPassManager::PassType passType);

private:
    void ShowPromises();
    void UpdateButtonStates();
    void BuyDatingPass();

    Ref<Button> _okButton;
    Ref<Button> _buyButton;
    Ref<LocalizedTimer> _timer;
    Ref<Object> _note;  ///< below the price
    std::vector<Ref<Object>> _crushPassObjects;
    std::vector<Ref<Object>> _lovePassObjects;
    std::vector<Ref<LoadableIcon>> _faces;
    Ref<Object> _nobody;  ///< shown when there are no faces
    Ref<Object> _peopleRow;
    Ref<Label> _peopleText;
    Ref<Label> _gemsText;
    Ref<Label> _levelsText;

    DatingPassManager::PassType _passType = DatingPassManager::PassType::CrushPass;
};

#pragma once

#include "engine/Ui/Toggle.h"
#include "game/Player/Gender.h"

/// Asks whom the player wants to meet, and keeps the answer until `SaveSelectedGender`.
class GenderToggle : public Component {
    COMPONENT(GenderToggle, Component, _everyoneToggle, _maleToggle, _femaleToggle, _lgbtToggle)

public:
    Event<> OnAnyToggleSelected;

    /// None: nothing is chosen.
    void SetupGenderToggles(Gender defaultGender);
    bool IsAnyGenderToggleSelected() const;
    void SaveSelectedGender();

protected:
    void OnCreate() override;
    void OnStart() override;

private:
    void ListenTo(Toggle& toggle, Gender gender);
    void SetupLgbtToggle();

    Ref<Toggle> _everyoneToggle;
    Ref<Toggle> _maleToggle;
    Ref<Toggle> _femaleToggle;
    Ref<Toggle> _lgbtToggle;
    Gender _selectedGender = Gender::None;
    bool _isLgbtToggleEnabled = false;  ///< also off while the player isn't asked
};

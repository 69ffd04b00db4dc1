#pragma once

#include "engine/Ui/Toggle.h"
#include "game/Player/Gender.h"

/// Switches for the preferred gender and for LGBT characters. The choice is stored only by `SaveSelectedGender`.
class GenderToggle : public Component {
    COMPONENT(GenderToggle, Component, _everyoneToggle, _maleToggle, _femaleToggle, _lgbtToggle)

public:
    Event<> OnAnyToggleSelected;

    /// None switches all of them off.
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
    bool _isLgbtToggleEnabled = false;  ///< stays false while the switch is hidden
};

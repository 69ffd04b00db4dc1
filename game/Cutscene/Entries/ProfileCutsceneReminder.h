#pragma once

#include "game/UIElements/Animations/FadeAnimator.h"

/// Explains for a moment why a date is still locked.
class ProfileCutsceneReminder : public Component {
    COMPONENT(ProfileCutsceneReminder, Component, _animator)

public:
    /// Does nothing while it is shown already.
    void Show();

protected:
    void OnDisable() override;

private:
    Routine CloseAfterAWhile();
    void SetGemsShown(bool areShown) const;

    Ref<FadeAnimator> _animator;
};

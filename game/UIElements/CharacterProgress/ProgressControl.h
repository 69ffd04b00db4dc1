#pragma once

#include "engine/Ui/Label.h"
#include "engine/Ui/Ring.h"
#include "game/UIElements/CharacterIcons/LoadableIcon.h"
#include "game/UIElements/CharacterProgress/CharacterProgressViewBase.h"

/// The level of closeness as a ring around a face. It follows whoever that face shows.
class ProgressControl : public CharacterProgressViewBase {
    COMPONENT(ProgressControl, CharacterProgressViewBase, _progressBar, _levelField, _icon)

public:
    void Init(CharacterInfo& characterInfo) override;
    /// Grows by points that are earned, and not given yet.
    void Foretell(float points);

protected:
    void OnCreate() override;
    void OnProgressChanged(float) override { Sync(); }

private:
    void Follow(ISwipeableObject& info);
    void Sync();
    void Show(float levels);

    Ref<Ring> _progressBar;
    Ref<Label> _levelField;
    Ref<LoadableIcon> _icon;
};

#pragma once

#include "engine/Ui/Label.h"
#include "engine/Ui/Ring.h"
#include "game/UIElements/CharacterIcons/LoadableIcon.h"
#include "game/UIElements/CharacterProgress/CharacterProgressViewBase.h"

/// The relationship progress as a ring around a character's icon. It follows the character of the icon.
class ProgressControl : public CharacterProgressViewBase {
    COMPONENT(ProgressControl, CharacterProgressViewBase, _progressBar, _levelField, _icon)

public:
    void Init(CharacterInfo& characterInfo) override;
    /// Shows points that will be given later.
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

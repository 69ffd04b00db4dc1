#pragma once

#include "engine/Ui/Label.h"
#include "engine/Ui/TextInput.h"

/// "34 / 40" beside a field, once its letters are running out.
class LetterCounter : public Label {
    COMPONENT(LetterCounter, Label, _field, _shownForLast)

protected:
    void OnUpdate() override;

private:
    Ref<TextInput> _field;
    int _shownForLast = 10;  ///< letters
};

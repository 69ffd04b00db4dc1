#pragma once

#include "engine/Ui/Label.h"
#include "engine/Ui/TextInput.h"

/// The counter beside a text field, such as "34 / 40". It appears when few letters are left.
class LetterCounter : public Label {
    COMPONENT(LetterCounter, Label, _field)

protected:
    void OnUpdate() override;

private:
    Ref<TextInput> _field;
};

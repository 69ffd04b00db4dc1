#pragma once

#include "engine/Ui/Caption.h"
#include "game/Managers/Localization/LocPair.h"

/// One benefit of a pass: an icon and a text.
class BenefitView : public Component {
    COMPONENT(BenefitView, Component, _text, _sign)

public:
    void SetText(const std::string& key, const std::vector<LocPair>& formatValues);
    float GetHeight(float width) const;

private:
    Ref<Label> _text;
    Ref<Caption> _sign;
};

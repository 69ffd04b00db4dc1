#pragma once

#include "engine/Scene/Object.h"

class CharacterInfo;

/// Shows the background for the character's kind. A template may omit any of them.
class CharacterTypeBackground : public Component {
    COMPONENT(CharacterTypeBackground, Component, _commonBackground, _premiumBackground, _epicBackground,
              _ultimateBackground)

public:
    void UpdateState(const CharacterInfo& info) { Show(&info); }

protected:
    void OnCreate() override { Show(nullptr); }

private:
    void Show(const CharacterInfo* info);

    Ref<Object> _commonBackground;
    Ref<Object> _premiumBackground;
    Ref<Object> _epicBackground;
    Ref<Object> _ultimateBackground;
};

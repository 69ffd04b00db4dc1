#pragma once

#include "engine/Scene/Object.h"

class CharacterInfo;

/// The dot on somebody's face: green while she is there, pale while she is away, none once nothing more will come.
class OnlineIndicator : public Component {
    COMPONENT(OnlineIndicator, Component, _onlineIndicator, _offlineIndicator)

public:
    void UpdateState(const CharacterInfo& character);

protected:
    void OnCreate() override;

private:
    Ref<Object> _onlineIndicator;
    Ref<Object> _offlineIndicator;
};

#pragma once

#include "engine/Scene/Object.h"

class CharacterInfo;

/// The dot on a character's icon: green for online, pale for inactive, hidden when no further talk follows.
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

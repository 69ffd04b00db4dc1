#pragma once

#include "engine/Scene/Template.h"
#include "game/Game.h"

/// What a phone's services would show by themselves. It isn't one of the game's screens, and stands above everything,
/// also above what blocks the input.
class OutsidePage : public Component {
    COMPONENT(OutsidePage, Component)

protected:
    template <class T>
    static T& Open(std::string_view path) {
        return Template::Create<T>(path, &Game::Instance()->GetObject());
    }

    /// It fades in, and takes no taps meanwhile.
    void OnCreate() override;
};

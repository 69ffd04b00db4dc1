#pragma once

#include "engine/Scene/Template.h"
#include "game/Game.h"

/// A page of the phone's services, outside the game's stack of screens. It lies above everything, also above the input
/// blocker.
class OutsidePage : public Component {
    COMPONENT(OutsidePage, Component)

protected:
    template <class T>
    static T& Open(std::string_view path) {
        return Template::Create<T>(path, &Game::Instance()->GetObject());
    }

    /// The page fades in and takes no taps meanwhile.
    void OnCreate() override;
};

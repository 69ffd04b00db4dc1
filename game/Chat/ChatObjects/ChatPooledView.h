#pragma once

#include "engine/Scene/Object.h"
#include "game/Chat/ChatObjects/IChatThemeCustomizable.h"
#include "game/Pool/Pool.h"

/// What messages and their emoji share: they come from a pool, wear the theme, and spring into view.
class ChatPooledView : public Component, public IPoolable, public IChatThemeCustomizable {
    COMPONENT(ChatPooledView, Component)

public:
    void Init(ChatThemeLocalManager& chatThemeManager) override;
    /// Whoever overrides it calls this one, too.
    void OnRelease() override;

protected:
    /// Fades in while it grows about its pivot.
    static void SpringIn(Object& object, float fromScale);
    /// Stands as the template says, whatever was moving.
    static void StandStill(Object& object);
};

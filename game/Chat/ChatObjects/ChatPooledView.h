#pragma once

#include "engine/Scene/Object.h"
#include "game/Chat/ChatObjects/IChatThemeCustomizable.h"
#include "game/Pool/Pool.h"

/// The base of messages and their emoji: pooled views that follow the chat theme and can spring in.
class ChatPooledView : public Component, public IPoolable, public IChatThemeCustomizable {
    COMPONENT(ChatPooledView, Component)

public:
    void Init(ChatThemeLocalManager& chatThemeManager) override;
    /// Overrides have to call this one.
    void OnRelease() override;

protected:
    /// Fades in while it grows about its pivot.
    static void SpringIn(Object& object, float fromScale);
    /// Stops all animations, and restores the placement of the template.
    static void StandStill(Object& object);
};

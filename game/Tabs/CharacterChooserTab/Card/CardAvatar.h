#pragma once

#include "engine/Core/Task.h"
#include "game/Tabs/CharacterChooserTab/Card/CardComponent.h"

/// Shows the character's large picture in the `Image` of its object. A worker unpacks it, so that cards fly smoothly.
class CardAvatar : public CardComponent {
    COMPONENT(CardAvatar, CardComponent)

protected:
    void OnCreate() override;
    void OnInfoUpdated(CharacterInfo& info) override;

private:
    Task<> Show(Task<> unpacking);
};

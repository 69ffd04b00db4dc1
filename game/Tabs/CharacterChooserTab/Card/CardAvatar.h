#pragma once

#include "engine/Core/Task.h"
#include "game/Tabs/CharacterChooserTab/Card/CardComponent.h"

/// Her large picture, on the image beside it. It is unpacked on another thread, so no flying card stutters for it.
class CardAvatar : public CardComponent {
    COMPONENT(CardAvatar, CardComponent)

protected:
    void OnCreate() override;
    void OnInfoUpdated(CharacterInfo& info) override;

private:
    Task<> Show(Task<> unpacking);
};

#pragma once

#include "game/Tabs/CharacterChooserTab/Card/CardComponent.h"

/// Shows its sign only while a like would really begin a story.
class CardStorySign : public CardComponent {
    COMPONENT(CardStorySign, CardComponent, _sign)

protected:
    void OnCreate() override;
    void OnInfoUpdated(CharacterInfo& info) override;

private:
    Ref<Object> _sign;
};

#pragma once

#include "game/Tabs/ProfileTab/ProfileSelector.h"
#include "game/Zodiacs/ZodiacSelectorElement.h"

/// The page for the player's zodiac sign. Choosing one closes the page.
class ProfileZodiacSelector : public ProfileSelector {
    COMPONENT(ProfileZodiacSelector, ProfileSelector, _container, _element)

protected:
    void Init() override;
    void OnEnable() override;

private:
    void Select(Zodiacs zodiac);

    Ref<Object> _container;
    std::string _element;
    std::vector<Ref<ZodiacSelectorElement>> _elements;
};

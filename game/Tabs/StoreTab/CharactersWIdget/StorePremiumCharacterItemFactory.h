#pragma once

#include "engine/Scene/Component.h"

class CharacterInfo;

/// Beside a strip of people: which cell each gets, where the strip shows premium people.
class StorePremiumCharacterItemFactory : public Component {
    COMPONENT(StorePremiumCharacterItemFactory, Component, _premiumTemplate)

public:
    static constexpr const char* LogChannel = "StorePremiumCharacterItemFactory";

    /// Null, and a line in the log, for a character who isn't premium.
    const std::string* FindTemplate(const CharacterInfo& character) const;

private:
    std::string _premiumTemplate;
};

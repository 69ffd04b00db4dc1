#pragma once

#include "engine/Scene/Component.h"

class CharacterInfo;

/// Chooses the cell template for a strip of premium characters.
class StorePremiumCharacterItemFactory : public Component {
    COMPONENT(StorePremiumCharacterItemFactory, Component, _premiumTemplate)

public:
    static constexpr const char* LogChannel = "StorePremiumCharacterItemFactory";

    /// Null, with a line in the log, for a character who isn't premium.
    const std::string* FindTemplate(const CharacterInfo& character) const;

private:
    std::string _premiumTemplate;
};

#pragma once

#include "studio/Packer/PersonSource.h"
#include "studio/Packer/Pictures.h"
#include "studio/Packer/Recipe.h"

/// Turns people into everything that the game asks its studio for.
class Catalogue {
public:
    Catalogue(const Kit& kit, const std::vector<PersonSource>& people) : _kit(kit), _pictures(kit), _people(people) {}

    /// Mistakes that only show when stories are compiled go to `mistakes`.
    std::vector<Recipe> Write(Mistakes& mistakes);

private:
    void WriteSettings();
    void WritePlaces();
    void WritePerson(const PersonSource& person);
    void WriteStory(const PersonSource& person, Mistakes& mistakes);
    void WriteVoices(const PersonSource& person);
    Json Characters(const std::string& language) const;
    std::vector<std::string> Priorities(int characterType) const;

    const PersonSource& OwnerOfStory(const PersonSource& person) const;
    /// A background under the name that a person's date calls it by.
    std::string BackgroundFor(const PersonSource& person, const std::string& place) const;
    void Add(std::string id, std::vector<Recipe::Asset> assets) {
        _recipes.push_back({std::move(id), std::move(assets)});
    }

    const Kit& _kit;
    const Pictures _pictures;
    const std::vector<PersonSource>& _people;
    std::vector<Recipe> _recipes;
    std::set<std::string> _turnedPlaces;
};

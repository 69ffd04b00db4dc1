#pragma once

#include "studio/Packer/PersonSource.h"
#include "studio/Packer/Pictures.h"
#include "studio/Packer/Recipe.h"

/// `styles/winter.json`: another look of everybody, for some languages.
struct StyleSource {
    std::string Id;
    std::vector<std::string> Languages;
    Json Looks;  // takes the place of what each figure says
};

/// Turns people into everything that the game asks its studio for.
class Catalogue {
public:
    Catalogue(const Kit& kit, const std::vector<PersonSource>& people) : _kit(kit), _pictures(kit), _people(people) {}

    /// Is published beside the plain look, with all of its pictures.
    void AddStyle(StyleSource style) { _styles.push_back(std::move(style)); }
    /// Mistakes that only show when stories are compiled go to `mistakes`.
    std::vector<Recipe> Write(Mistakes& mistakes);

    /// What a look is called in the light of a place: "smile", and "smile_rooftop" where a date has moved on.
    static std::string EmotionFor(const PersonSource& owner, const std::string& look, const std::string& place);

private:
    void WriteSettings();
    void WritePlaces();
    void WritePerson(const PersonSource& person);
    void WriteFaces(const PersonSource& person, const std::string& root);
    void WritePictures(const PersonSource& person, const Figure& looks, const std::string& root);
    void WriteStory(const PersonSource& person, Mistakes& mistakes);
    void WriteVoices(const PersonSource& person);
    Json Characters(const std::string& language) const;
    std::vector<std::string> Priorities(int characterType) const;

    const PersonSource& OwnerOfStory(const PersonSource& person) const;
    /// People look towards the light and take its colour, so a date's place may be turned round, and each place has
    /// faces of its own. Both have names that only the packed story knows: "rooftop_turned", "smile_rooftop".
    std::string BackgroundFor(const PersonSource& owner, const std::string& place) const;
    /// The text of a chapter with these names in it.
    std::string Staged(const PersonSource& owner, std::string_view text) const;
    void Add(std::string id, std::vector<Recipe::Asset> assets) {
        _recipes.push_back({std::move(id), std::move(assets)});
    }

    const Kit& _kit;
    const Pictures _pictures;
    const std::vector<PersonSource>& _people;
    std::vector<StyleSource> _styles;
    std::vector<Recipe> _recipes;
    std::set<std::string> _turnedPlaces;
};

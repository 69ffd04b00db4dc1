#pragma once

#include "studio/Packer/PersonSource.h"
#include "studio/Packer/Pictures.h"
#include "studio/Packer/Recipe.h"

/// `styles/winter.json`: another look of all people, for some languages.
struct StyleSource {
    std::string Id;
    std::vector<std::string> Languages;
    Json Looks;  // overrides the looks of the figures
};

/// Creates all content that the game requests from its studio.
class Catalogue {
public:
    Catalogue(const Kit& kit, const std::vector<PersonSource>& people) : _kit(kit), _pictures(kit), _people(people) {}

    /// Publishes this style beside the usual one, with all of its pictures.
    void AddStyle(StyleSource style) { _styles.push_back(std::move(style)); }
    /// Mistakes that are found only when stories are compiled are added to `mistakes`.
    std::vector<Recipe> Write(Mistakes& mistakes);

    /// The name of a look in the light of a place: "smile", and "smile_rooftop" after a date has moved there.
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
    /// People look towards the light and take its colour, so the place of a date may be mirrored, and each place has
    /// its own faces. Both have names that only the packed story uses: "rooftop_turned", "smile_rooftop".
    std::string BackgroundFor(const PersonSource& owner, const std::string& place) const;
    /// The text of a chapter with these names.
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

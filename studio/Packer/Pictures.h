#pragma once

#include "studio/Packer/Drawing.h"
#include "studio/Packer/Kit.h"

/// The pictures that the game shows, composed of the kit.
class Pictures {
public:
    explicit Pictures(const Kit& kit) : _kit(kit) {}

    /// The card of the deck: the person on their own ground.
    Drawing Card(const Figure& person) const;
    /// Where the card's person stands in it: the middle across, the eyes upward.
    static constexpr Vec2 kCardPivot{0.5f, 0.6f};
    /// Face and hair, for round and for long frames.
    Drawing Icon(const Figure& person) const;
    /// A round portrait with clear corners.
    Drawing Portrait(const Figure& person) const;
    /// A photo as `photos.json` describes it: a piece of a place, its veil, the person.
    Drawing Photo(const Figure& person, const Json& photo) const;
    /// The person alone, in the light of a date's place.
    Drawing Emotion(const Figure& person, std::string_view look, std::string_view place) const;
    Drawing Place(std::string_view place, bool isMirrored) const;

private:
    std::string Ground(const Figure& person, int width, int height, double foot) const;

    const Kit& _kit;
};

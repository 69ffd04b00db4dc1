#pragma once

#include "studio/Packer/Drawing.h"
#include "studio/Packer/Kit.h"

/// Composes the pictures that the game shows from the kit.
class Pictures {
public:
    explicit Pictures(const Kit& kit) : _kit(kit) {}

    /// The card in the deck: the person on a background of their own colour.
    Drawing Card(const Figure& person) const;
    /// The person's position on the card: in the middle, with the eyes at this height.
    static constexpr Vec2 kCardPivot{0.5f, 0.6f};
    /// Face and hair, for round and for tall frames.
    Drawing Icon(const Figure& person) const;
    /// A round portrait with transparent corners.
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

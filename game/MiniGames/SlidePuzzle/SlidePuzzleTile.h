/*
 * Keeps two grid places for a puzzle tile, and it is in place when both are equal. Code that moves
 * a tile must change `currentCoordinates` only, or the comparison loses its goal.
 */
#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/CanvasGroup.h"
#include "engine/Ui/Image.h"
#include "game/MiniGames/SlidePuzzle/TileGrid.h"
#include "game/UIElements/Animations/TurningCard.h"

/// A part of the picture.
class SlidePuzzleTile : public Component {
    COMPONENT(SlidePuzzleTile, Component, card, contentImage, canvasGroup, button)

public:
    TilePosition initialCoordinates;  ///< its place in the whole picture
    TilePosition currentCoordinates;
    bool IsInPlace() const { return initialCoordinates == currentCoordinates; }

    Ref<TurningCard> card;
    Ref<Image> contentImage;
    Ref<CanvasGroup> canvasGroup;
    Ref<Button> button;
};

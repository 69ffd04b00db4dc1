/*
 * Reads the field on every update: with a limit of 40 the text shows from 30 letters on, and
 * without a positive limit it stays empty.
 */
#include "game/UIElements/Chat/LetterCounter.h"

#include <fmt/format.h>

REGISTER_COMPONENT(LetterCounter)

void LetterCounter::OnUpdate() {
    constexpr int ShownForLast = 10;  // letters
    const int letters = _field->Letters(), limit = _field->Limit();
    SetText(limit > 0 && limit - letters <= ShownForLast ? fmt::format("{} / {}", letters, limit) : "");
}

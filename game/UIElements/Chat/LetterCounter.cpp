#include "game/UIElements/Chat/LetterCounter.h"

#include <fmt/format.h>

REGISTER_COMPONENT(LetterCounter)

void LetterCounter::OnUpdate() {
    const int letters = _field->Letters(), limit = _field->Limit();
    SetText(limit > 0 && limit - letters <= _shownForLast ? fmt::format("{} / {}", letters, limit) : "");
}

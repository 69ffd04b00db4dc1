/*
 * Writes Describe() into the label at once, then again every second.
 */
#include "game/Cheats/LiveText.h"

REGISTER_COMPONENT(LiveText)

Routine LiveText::Refresh() {
    for (;;) {
        _text->SetText(Describe());
        co_await Wait::Seconds(1);
    }
}

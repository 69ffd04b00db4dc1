/*
 * Puts the longest time into the label for a moment, measures it, and reserves that width in the
 * layout.
 */
#include "game/UIElements/TimerWidthSetter.h"

#include "engine/Ui/Label.h"
#include "engine/Ui/LayoutElement.h"
#include "game/Helpers/General.h"

REGISTER_COMPONENT(TimerWidthSetter)

void TimerWidthSetter::OnCreate() {
    Label* label = Get<Label>();
    if (!label) return;
    const std::string shown = label->Text();
    label->SetText(General::GetLocalizedTimer(TimeSpan::Seconds(_maxTimerSeconds), TimerMode::Short, 2, 3));
    const float width = label->PreferredWidth();
    label->SetText(shown);
    LayoutElement& element = GetObject().GetOrAdd<LayoutElement>();
    // Only the width changes here and in the next line; the heights are passed back as they were.
    element.SetLeast({width, element.Least().Y});
    element.SetPreferred({width, element.Preferred().Y});
}

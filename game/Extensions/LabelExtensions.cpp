/*
 * Sets up labels for special texts: one function looks for the smallest width that keeps the
 * height, the other turns tags off before it sets the text.
 */
#include "game/Extensions/LabelExtensions.h"

#include "engine/Ui/Label.h"
#include "engine/Ui/LayoutElement.h"

void BalanceLines(Label& label, float widest) {
    float fits = widest;
    if (label.PreferredWidth() > widest) {
        const float height = label.PreferredHeight(widest);
        // Halves the range until 24 or less is left. `fits` moves only to widths that keep the
        // height, so the result is never too narrow.
        for (float tooNarrow = widest * 0.45f; fits - tooNarrow > 24;) {
            const float width = (fits + tooNarrow) / 2;
            (label.PreferredHeight(width) <= height ? fits : tooNarrow) = width;
        }
    }
    label.GetObject().GetOrAdd<LayoutElement>().SetMost({fits, -1});
}

void ShowTypedText(Label& label, std::string_view text) {
    TextStyle typed = label.Font();
    typed.Rich = false;
    label.SetFont(typed);
    label.SetText(text);
}

#pragma once

#include <string_view>

class Label;

/// Makes a text as narrow as it can be without another line. In centred texts, lines of similar length look better than
/// a last line with a single word.
void BalanceLines(Label& label, float widest);

/// Shows text that a player has typed, in which tags are plain text.
void ShowTypedText(Label& label, std::string_view text);

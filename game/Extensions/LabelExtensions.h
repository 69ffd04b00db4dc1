#pragma once

#include <string_view>

class Label;

/// Narrows a text as far as that costs no further line. In the middle of a card or a button, lines of about the same
/// length look calmer than a last one with a single word.
void BalanceLines(Label& label, float widest);

/// For what somebody has typed: its tags are text, too.
void ShowTypedText(Label& label, std::string_view text);

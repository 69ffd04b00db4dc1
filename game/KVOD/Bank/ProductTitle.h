#pragma once

#include <string>

/// What a product brings, in a few words: "550 gems", or "Kwame: the whole story". The payload is that of the order, if
/// it had one. Empty when neither the goods nor a text describe it.
std::string WriteProductTitle(const std::string& sku, const std::string& payload);

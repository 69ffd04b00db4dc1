#pragma once

#include "game/Currencies/Reward.h"

#include <string>
#include <vector>

/// What a product brings, in a few words: "550 gems", or "Kwame: the whole story". The payload and the goods are those
/// of the order, if it had any. Empty when neither the goods nor a text describe it.
std::string WriteProductTitle(const std::string& sku, const std::string& payload,
                              const std::vector<Reward>& ordered = {});

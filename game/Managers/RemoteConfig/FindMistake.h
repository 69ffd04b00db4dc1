#pragma once

#include "engine/Core/Json.h"

class ConfigRecordBase;

/// What the game would misunderstand in a document of the studio: "Items[2].Reward is unknown", "without Price". It
/// skips unknown members, and a missing one has the record's own default instead of the packaged value. Empty when all
/// is well.
std::string FindMistake(const ConfigRecordBase& record, const Json& document);

/*
 * Reads the links at the first call and keeps them until the program ends.
 */
#include "game/Utils/Constants.h"

#include "engine/Assets/Resources.h"
#include "engine/Core/RecordJson.h"

const LegalLinks& Constants::Links() {
    static const auto links = FromJson<LegalLinks>(ParseJson(Resources::ReadText("Settings/LegalLinks")));
    return links;
}

/*
 * Gives the display name of a social network. The switch has no default, so a value outside the
 * enumeration ends at the empty text, while NONE gives "None".
 */
#include "game/Protocol/PlayerState.h"

const char* SsaSnInfo::GetSocialNetworkTypeName(SsaSNType type) {
    switch (type) {
        case SsaSNType::NONE:
            return "None";
        case SsaSNType::G:
            return "Google Play";
        case SsaSNType::I:
            return "Game Center";
        case SsaSNType::F:
            return "Facebook";
        case SsaSNType::G_ADV:
            return "Google adv";
        case SsaSNType::I_S:
            return "Apple";
    }
    return "";
}

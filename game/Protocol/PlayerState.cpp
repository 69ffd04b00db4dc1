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

Date SsaPublicPlayerStateExtensions::GetLastSaveDate(const SsaPublicPlayerState& state) {
    const auto entry = state.find(StateKeys::LastSaved);
    const auto date = entry == state.end() ? std::nullopt : Date::Parse(entry->second);
    return date ? date->ToUtc() : Date{};
}

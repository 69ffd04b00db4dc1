#include "services/LocalGdpr.h"

#include "engine/Core/Files.h"
#include "engine/Core/Log.h"
#include "engine/Core/RecordJson.h"

LocalGdpr::Agreement LocalGdpr::Read() const {
    try {
        if (const auto text = Files::Read(_file)) return ReadJson<Agreement>(*text);
    } catch (const Error& error) {
        Log::Warning("Gdpr", "the player is asked again, because {} can't be read: {}", _file, error.what());
    }
    return {};
}

void LocalGdpr::OnAgreementAccepted(bool advertising) {
    try {
        Files::Write(_file, WriteJson(Agreement{KVODGDPRShowReason::None, advertising}));
    } catch (const Error& error) {
        // A full disk keeps nobody from playing.
        Log::Warning("Gdpr", "the player will be asked again, because {} can't be written: {}", _file, error.what());
    }
}

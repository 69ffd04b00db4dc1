/*
 * Reads the store's address from a JSON text resource on each call and lets the device open it.
 */
#include "game/ForceGameUpdate/UpdateGame.h"

#include "engine/Assets/Resources.h"
#include "engine/Core/RecordJson.h"
#include "services/Services.h"

namespace {

struct StorePage {
    std::string Url;
    RECORD(StorePage, Url)
};

}  // namespace

bool UpdateGame::OpenStorePage() {
    return Services::Device().OpenUrl(ReadJson<StorePage>(Resources::ReadText("Settings/StorePage")).Url);
}

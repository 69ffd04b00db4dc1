/*
 * Writes the app version and the build number into a label on start.
 */
#include "game/Screens/Initial/ApplicationVersion.h"

#include "game/Helpers/General.h"
#include "services/Services.h"

REGISTER_COMPONENT(ApplicationVersion)

void ApplicationVersion::OnStart() {
    _text->SetText(Services::Device().AppVersion() + " #" + General::GetBuildNumber());
}

#include "game/Screens/Initial/ApplicationVersion.h"

#include "game/Helpers/General.h"
#include "services/Services.h"

void ApplicationVersion::OnStart() {
    _text->SetText(Services::Device().AppVersion() + " #" + General::GetBuildNumber());
}

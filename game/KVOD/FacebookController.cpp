/*
 * Reports the activation at once if the network is ready, otherwise when its Init calls back.
 */
#include "game/KVOD/FacebookController.h"

#include "services/SocialNetwork.h"

void FacebookController::InitOnStart() {
    const auto activate = [] { Services::SocialNetwork().ActivateApp(); };
    Services::SocialNetwork().IsInitialized() ? activate() : Services::SocialNetwork().Init(activate);
}

/*
 * Pings in a loop until the popup is gone, or until a ping succeeds after an earlier one failed.
 */
#include "game/PopUps/CloseWhenOnline.h"

#include "game/Network/HalvoriaNetworkConfiguration.h"
#include "game/Network/Http.h"
#include "game/Protocol/ConfigServerUtils.h"

static constexpr double SecondsBetweenPings = 2;

Task<> CloseWhenOnline(Ref<PopupScreen> popup) {
    bool wasOffline = false;
    while (popup) {
        const Task<HttpResponse> ping =
            Http::Send({.Url = ConfigServerUtils::GetPingUrl(HalvoriaNetworkConfiguration::Instance())});
        const HttpResponse answer = co_await ping;
        // The popup may have gone during the request, so it is checked again before use.
        if (popup && wasOffline && answer.IsSuccess()) co_return popup->CloseScreen();
        wasOffline |= !answer.IsSuccess();
        co_await Tasks::Delay(SecondsBetweenPings);
    }
}

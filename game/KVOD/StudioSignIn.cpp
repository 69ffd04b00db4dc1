/*
 * Replaces the source of access tokens for local sign-in with a request to the studio. The
 * function that is set here keeps a copy of the address, as it is called later.
 */
#include "game/KVOD/StudioSignIn.h"

#include "game/Network/Http.h"
#include "services/LocalAuthentication.h"

#include <fmt/format.h>

static Task<std::string> AskForToken(std::string studio, std::string network, std::string user) {
    std::string escaped;
    // Escapes every byte, also plain letters, so no character needs a special case: "a b" becomes
    // "%61%20%62".
    for (const unsigned char byte : user)
        escaped += fmt::format("%{:02X}", byte);
    const HttpResponse answer = co_await Http::Send(
        {.Url = studio + "/studio/login?network=" + network + "&user=" + escaped, .Form = {{"", "", "", ""}}});
    if (!answer.IsSuccess()) throw KVODError(3, "the network doesn't answer", "local." + network);
    co_return ParseJson(answer.Body).at("accessToken").get<std::string>();
}

void SignInAtStudio(const std::string& studio) {
    LocalAuthentication::GiveToken = [studio](std::string network, std::string user) {
        return AskForToken(studio, std::move(network), std::move(user));
    };
}

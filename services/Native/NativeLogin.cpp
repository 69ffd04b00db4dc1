/*
 * Lets the game sign in to a social network through callbacks, though the network itself works
 * with coroutines. A call starts a task, whose result or failure is turned into a Java record and
 * handed to the proxy that came with the call. The overloads of ToJava make these records, and the
 * type of the task's result selects the one to use. The social id given at definition is stamped
 * on the successful records.
 */
#include "services/LocalAuthentication.h"
#include "services/Native/Native.h"
#include "services/Native/NativeRecords.h"

static Java::Object ToJava(const KVODAuthenticationAccessToken& token, const std::string& socialId) {
    // The list of scopes is always empty, whatever was granted.
    return Native::MakeFacts(KVODClass("KVODAuthenticationAccessToken"),
                             {{"getAccessToken", token.AccessToken},
                              {"getTokenSecret", token.TokenSecret},
                              {"getExpirationDate", token.ExpirationDate},
                              {"getGrantedScopes", std::make_shared<Native::List>()},
                              {"getSocialId", socialId}});
}

static Java::Object ToJava(const KVODAuthenticationUser& user, const std::string& socialId) {
    // The birth date is always an empty text; the other facts come from the user.
    return Native::MakeFacts(KVODClass("KVODAuthenticationUser"), {{"getUserId", user.UserId},
                                                                   {"getNickName", user.NickName},
                                                                   {"getFirstName", user.FirstName},
                                                                   {"getLastName", user.LastName},
                                                                   {"getMiddleName", user.MiddleName},
                                                                   {"getFullName", user.FullName},
                                                                   {"getGender", user.Gender},
                                                                   {"getBirthDate", ""},
                                                                   {"getLocation", user.Location},
                                                                   {"getSocialId", socialId}});
}

static Java::Object ToJava(const KVODAuthenticationCredential& credential, const std::string& socialId) {
    // The token and the user become records of their own inside this one, with the same social id.
    return Native::MakeFacts(KVODClass("KVODAuthInfo"), {{"getAccessToken", ToJava(credential.AccessToken, socialId)},
                                                         {"getUser", ToJava(credential.User, socialId)},
                                                         {"getUserId", credential.UserIdentifier},
                                                         {"getSocialId", socialId}});
}

static Java::Object ToJava(int code, const std::string& text, const std::string& domain) {
    return Native::MakeFacts(KVODClass("KVODError"),
                             {{"getDomain", domain}, {"getErrorCode", code}, {"getErrorText", text}});
}

/// Reports every error: without an answer the game would wait for ever, and the player couldn't sign in again.
template <class T>
static Task<> Answer(Task<T> step, std::string socialId, std::function<void(Java::Object, Java::Object)> answer) {
    // At the end one of the two is set and the other is still empty, which is how the callbacks
    // tell success from failure.
    Java::Object result, error;
    // The conversion is inside the block too, so its exceptions also become an error. A KVODError
    // keeps its code and domain; other standard exceptions get code 0 and an empty domain.
    try {
        result = ToJava(co_await step, socialId);
    } catch (const KVODError& failure) {
        error = ToJava(failure.Code, failure.Description(), failure.Domain);
    } catch (const std::exception&) {
        error = ToJava(0, "the network gave no answer that makes sense", "");
    }
    // This stays outside the block: an exception from the callback must not lead to a second
    // answer.
    answer(result, error);
}

static std::function<void(Java::Object, Java::Object)> ToCallback(const Java::Object& proxy) {
    // The proxy is captured by value, because the task may finish after the bridge's call has
    // returned.
    return [proxy](const Java::Object& result, const Java::Object& error) {
        Java::CallBack(proxy, error ? "onError" : "onSuccess", {error ? error : result});
    };
}

void Native::DefineLogin(const char* className, const char* socialId,
                         const std::shared_ptr<LocalAuthentication>& network) {
    // The closures outlive this call, so they need a copy of the text instead of the caller's
    // pointer.
    const std::string id = socialId;
    // Login and the current user are reported by onSuccess or onError. The access token differs:
    // one method, accept, gets both token and error, and one of them is empty. The tasks are let
    // go with Forget, as the bridge has nothing to await; parameters of Answer are taken by value
    // so that the coroutine owns them.
    DefineSingle(
        KVODClass(className),
        {{"login",
          [network, id](const Java::Object&, const Java::Object& proxy) {
              Answer(network->Login(), id, ToCallback(proxy)).Forget();
          }},
         {"logout", [network] { network->Logout(); }},
         {"isLoggedIn", [network] { return network->IsLoggedIn(); }},
         {"getCurrentUser",
          [network, id](const Java::Object& proxy) {
              Answer(network->GetCurrentUser(), id, ToCallback(proxy)).Forget();
          }},
         {"getAccessToken", [network, id](const Java::Object& proxy) {
              Answer(network->GetAccessToken(), id, [proxy](const Java::Object& token, const Java::Object& error) {
                  Java::CallBack(proxy, "accept", {token, error});
              }).Forget();
          }}});
}

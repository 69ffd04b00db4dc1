/*
 * Turns the Java login module of one network into tasks that the game can wait for. Each
 * asynchronous method makes a Completion, hands the module a proxy as callback and returns the
 * task at once. When the module calls the proxy, Finish moves to the main thread and there either
 * converts the Java object with one of the Read functions or fails the task. Logout and IsLoggedIn
 * need no callback and call the module directly.
 */
#include "services/Bridges/KVODAuthenticationAndroid.h"

#include "services/Bridges/KVODHelper.h"
#include "services/Java/Packages.h"
#include "services/KVODDoOnMainThread.h"

KVODAuthenticationAndroid::KVODAuthenticationAndroid(const char* className)
    : _native(Java::CallStatic<Java::Object>(KVODClass(className), "getInstance")) {}

/// "Nothing" where the network gives no value.
static std::string ReadText(const Java::Object& object, const char* method) {
    // Asking for an optional lets a Java null arrive as a value of its own instead of a string
    // that isn't there.
    return Java::Call<std::optional<std::string>>(object, method).value_or("");
}

static KVODAuthenticationUser ReadUser(const Java::Object& user) {
    // A null user isn't an error: it gives a record with default fields, and the task of
    // GetCurrentUser still completes.
    if (!user) return {};
    return {.UserId = ReadText(user, "getUserId"),
            .NickName = ReadText(user, "getNickName"),
            .FirstName = ReadText(user, "getFirstName"),
            .LastName = ReadText(user, "getLastName"),
            .MiddleName = ReadText(user, "getMiddleName"),
            .FullName = ReadText(user, "getFullName"),
            .Gender = ReadText(user, "getGender"),
            .BirthDate = Date::Parse(ReadText(user, "getBirthDate")),
            .Location = ReadText(user, "getLocation"),
            .SocialId = ReadText(user, "getSocialId")};
}

static KVODAuthenticationAccessToken ReadToken(const Java::Object& token) {
    if (!token) return {};
    KVODAuthenticationAccessToken read{.AccessToken = ReadText(token, "getAccessToken"),
                                       .TokenSecret = ReadText(token, "getTokenSecret"),
                                       .ExpirationDate = Java::Call<double>(token, "getExpirationDate"),
                                       .SocialId = ReadText(token, "getSocialId")};
    // The scopes come as a Java list of untyped values, so each one is converted to a string;
    // their order is kept.
    for (const Java::Value& scope : KVODHelper::FromList(Java::Call<Java::Object>(token, "getGrantedScopes")))
        read.AuthorizedScopes.push_back(Java::As<std::string>(scope));
    return read;
}

static KVODAuthenticationCredential ReadCredential(const Java::Object& info) {
    // The fields are filled by position, so this order must follow the one in
    // KVODAuthenticationCredential. The user and the token may each be null and then give default
    // records.
    return {ReadText(info, "getUserId"), ReadUser(Java::Call<Java::Object>(info, "getUser")),
            ReadToken(Java::Call<Java::Object>(info, "getAccessToken")), ReadText(info, "getSocialId")};
}

/// Completes the task on the main thread. An answer that can't be read is an error like any other.
template <class T>
static void Finish(Completion<T> answer, T (*read)(const Java::Object&), const Java::Object& result,
                   const Java::Object& error) {
    // The job copies the completion and both Java objects, because it may run after the callback
    // has returned.
    KVODDoOnMainThread::Execute([=]() mutable {
        try {
            // The error decides even when a result came with it. When both are null, the reader
            // gets the null result, so a null token completes the task with default fields.
            if (error) throw KVODHelper::ToError(error);
            answer.Complete(read(result));
        } catch (...) {
            answer.Fail(std::current_exception());
        }
    });
}

template <class T>
static Java::Object MakeCallback(const char* interfaceName, Completion<T> answer, T (*read)(const Java::Object&)) {
    // Each handler fills one side of Finish and passes a null object for the other, so Finish can
    // choose between success and failure by the error alone.
    return Java::MakeProxy(
        KVODClass(interfaceName),
        {{"onSuccess", [=](const Java::Object& result) { Finish(answer, read, result, Java::Object()); }},
         {"onError", [=](const Java::Object& error) { Finish(answer, read, Java::Object(), error); }}});
}

Task<KVODAuthenticationCredential> KVODAuthenticationAndroid::Login() {
    // The callback gets a copy of this completion while the task is taken from the local one; the
    // copies share one state, which is how the later answer reaches the caller.
    const Completion<KVODAuthenticationCredential> answer;
    Java::Call(_native, "login", KVODHelper::getCurrentActivity(),
               MakeCallback("KVODLoginCallback", answer, &ReadCredential));
    return answer.GetTask();
}

void KVODAuthenticationAndroid::Logout() {
    Java::Call(_native, "logout");
}
bool KVODAuthenticationAndroid::IsLoggedIn() const {
    return Java::Call<bool>(_native, "isLoggedIn");
}

Task<KVODAuthenticationUser> KVODAuthenticationAndroid::GetCurrentUser() {
    const Completion<KVODAuthenticationUser> answer;
    Java::Call(_native, "getCurrentUser", MakeCallback("KVODAuthentication$UserCallback", answer, &ReadUser));
    return answer.GetTask();
}

Task<KVODAuthenticationAccessToken> KVODAuthenticationAndroid::GetAccessToken() {
    const Completion<KVODAuthenticationAccessToken> answer;
    // This Java method takes one consumer with two arguments instead of a pair of methods, so both
    // go to Finish as they come and MakeCallback isn't used.
    const auto accept = [answer](const Java::Object& token, const Java::Object& error) {
        Finish(answer, &ReadToken, token, error);
    };
    Java::Call(_native, "getAccessToken", Java::MakeProxy(KVODClass("BiConsumer"), {{"accept", accept}}));
    return answer.GetTask();
}

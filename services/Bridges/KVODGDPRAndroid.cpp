/*
 * Asks the Java module whether the agreement has to be shown and reports back when it has been
 * accepted. ShouldShowAgreement returns a task at once. Its callback translates the Java constant
 * and the agreement, then moves to the main thread, where it completes the task and stores the
 * agreement in this object.
 */
#include "services/Bridges/KVODGDPRAndroid.h"

#include "services/Bridges/KVODHelper.h"
#include "services/Java/Packages.h"
#include "services/KVODDoOnMainThread.h"

#include <algorithm>

KVODGDPRAndroid::KVODGDPRAndroid() : _native(Java::CallStatic<Java::Object>(KVODClass("KVODGDPR"), "getInstance")) {
    // The game asks on a page of its own, so the result of the module's page isn't needed.
    const auto ignore = [](const Java::Args&) {};
    // The ignoring handler takes the arguments as one pack, so it fits both methods whatever they
    // are called with.
    Java::Call(_native, "setDelegate",
               Java::MakeProxy(KVODClass("KVODGDPR$KVODGDPRDelegate"),
                               {{"userHasAcceptedGDPR", ignore}, {"errorShowingAgreement", ignore}}));
}

void KVODGDPRAndroid::Setup(const std::string& appId, const std::string& secret) {
    Java::Call(_native, "setup", KVODHelper::getCurrentActivity(), appId, secret);
}

/// The position of a constant's name in the list; null or an unknown name gives the first one.
template <class Enum>
static Enum FindConstant(const Java::Object& constant, std::initializer_list<std::string_view> names) {
    // The position is cast to the enum, so the names must stand in the order of its values.
    // "VERSION_UPDATE" is the third reason, for example, so it is found at position 2 and becomes
    // the constant with the value 2.
    const auto found = std::ranges::find(names, constant ? Java::Call<std::string>(constant, "name") : "");
    return static_cast<Enum>(found == names.end() ? 0 : found - names.begin());
}

static KVODGDPRAgreement ReadAgreement(const Java::Object& agreement) {
    if (!agreement) return {};
    using Law = KVODGDPRAgreement::Law;
    // Java's int is signed, so the unsigned 32-bit numbers travel as long and are narrowed here. A
    // value such as 3000000000 arrives whole, where an int would have made it negative.
    return {static_cast<std::uint32_t>(Java::Call<std::int64_t>(agreement, "getVersion")),
            static_cast<std::uint32_t>(Java::Call<std::int64_t>(agreement, "getDate")),
            Java::Call<std::string>(agreement, "getPublisher"),
            FindConstant<Law>(Java::Call<Java::Object>(agreement, "getRegulation"), {"NONE", "GDPR", "PIPA"})};
}

Task<KVODGDPRShowReason> KVODGDPRAndroid::ShouldShowAgreement() {
    Completion<KVODGDPRShowReason> answer;
    // The Java objects are read right here in the callback, and only C++ values go on to the main
    // thread.
    const auto accept = [self = Ref(this), answer](const Java::Object& constant, const Java::Object& agreement) {
        const auto reason =
            FindConstant<KVODGDPRShowReason>(constant, {"NONE", "INITIAL", "VERSION_UPDATE", "PUBLISHER_UPDATE"});
        KVODDoOnMainThread::Execute([self, answer, reason, read = ReadAgreement(agreement)]() mutable {
            // Only the first answer counts.
            if (answer.Complete(reason) && self) self->Agreement = read;
        });
    };
    Java::Call(_native, "shouldShowAgreement", KVODHelper::getCurrentActivity(),
               Java::MakeProxy(KVODClass("BiConsumer"), {{"accept", accept}}));
    return answer.GetTask();
}

void KVODGDPRAndroid::OnAgreementAccepted(bool advertising) {
    Java::Call(_native, "onAgreementAccepted", KVODHelper::getCurrentActivity(), advertising);
}

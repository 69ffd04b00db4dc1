/*
 * Shows the Java showcase and reports back from it. New content reaches the delegate as a count,
 * and the end of a showing runs the completion; both arrive through proxies and move to the main
 * thread.
 */
#include "services/Bridges/KVODShowcaseAndroid.h"

#include "services/Java/Java.h"
#include "services/Java/Packages.h"
#include "services/KVODDoOnMainThread.h"

static Java::Object NativeShowcase() {
    return Java::CallStatic<Java::Object>(KVODClass("KVODShowcase"), "getInstance");
}

void KVODShowcaseAndroid::SetDelegate(Delegate<IKVODShowcaseDelegate> delegate) {
    const auto onNewContent = [delegate](std::int32_t count) {
        KVODDoOnMainThread::Execute([delegate, count] {
            if (IKVODShowcaseDelegate* listener = delegate.Get()) listener->OnReceiveNewShowcaseContent(count);
        });
    };
    Java::Call(NativeShowcase(), "setNewContentListener",
               Java::MakeProxy(KVODClass("KVODShowcase$OnNewContentListener"), {{"onNewContent", onNewContent}}));
}

void KVODShowcaseAndroid::Present(std::function<void()> completion) {
    const auto onShowFinished = [completion] {
        // Calling an empty std::function throws, so without a completion nothing is queued.
        if (completion) KVODDoOnMainThread::Execute(completion);
    };
    const Java::Object showcase = NativeShowcase();
    // Set before the content is shown, so that the end of the showing can't come before its
    // listener.
    Java::Call(showcase, "setShowListener",
               Java::MakeProxy(KVODClass("KVODShowcase$OnShowListener"), {{"onShowFinished", onShowFinished}}));
    Java::Call(showcase, "showContent");
}

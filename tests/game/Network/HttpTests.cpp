/*
 * Checks the rules of the HTTP layer below the client: which addresses may be asked, how a path is
 * joined to its root, and how a request ends when it is cancelled, abandoned or answered at too
 * great a length.
 */
#include "game/Network/Http.h"
#include "tests/game/Network/LocalStudio.h"

using namespace testing;

namespace {

class HttpTest : public WireTest {
protected:
    // An address that may be asked ends as Aborted, a refused one throws. This tells them apart
    // only because the address is checked even when the token is already cancelled.
    static bool CanAsk(const std::string& url) {
        try {
            // Nothing is sent: the task is called off at once.
            CancellationSource source;
            source.Cancel();
            return Wait(Http::Send({.Url = url}, source.Token())).State == HttpState::Aborted;
        } catch (const Error&) {
            return false;
        }
    }
};

}  // namespace

TEST_F(HttpTest, OnlyThisMachineIsAskedWithoutEncryption) {
    EXPECT_TRUE(CanAsk("https://halvoria.example/a b|c"));
    EXPECT_TRUE(CanAsk("http://127.0.0.1:9/"));
    EXPECT_TRUE(CanAsk("http://localhost/"));
    // Among these are a foreign host that merely begins like the local one, and a local address
    // standing as the user name before the real host.
    for (const char* url : {"http://halvoria.example/", "http://127.0.0.1.halvoria.example/",
                            "http://127.0.0.1@10.0.0.1/", "file:///etc/passwd", "/a/path", "halvoria.example", ""})
        EXPECT_FALSE(CanAsk(url)) << url;
    // This comes last because the fixture's own Switch and Requests need plain HTTP too. The next
    // fixture turns it on again.
    Http::AllowsPlainHttp = false;
    EXPECT_FALSE(CanAsk("http://127.0.0.1:9/"));
}

TEST_F(HttpTest, APathStaysBelowItsRoot) {
    EXPECT_EQ(Http::Join("https://cdn/Android", "a/b..c/9f2c"), "https://cdn/Android/a/b..c/9f2c");
    // A step upwards is refused also when percent-encoded or written with backslashes, and so is a
    // whole address in place of a path. Two dots inside a name, as in "b..c", are fine.
    for (const char* path : {"../a", "a/../../b", "a/%2E%2e/b", "a/..", "https://other/a", "a\\..\\b"})
        EXPECT_THROW(Http::Join("https://cdn/Android", path), Error) << path;
}

TEST_F(HttpTest, ARequestEndsWhenItsCallerIsGoneOrCancelsIt) {
    // With a delay of 20 seconds, neither request can end early by being answered.
    Switch("slow?at=a&seconds=20");
    const HttpRequest request{.Url = baseConfigServerUrls()[0] + "/tq/ping"};
    CancellationSource source;
    const auto cancelled = Http::Send(request, source.Token());
    TaskScope& whole = TaskScope::Current();
    {
        TaskScope scene;
        // The forgotten request belongs to this inner scope and must end with it. The outer scope
        // is made current again before the block closes, so that no destroyed scope stays current.
        TaskScope::SetCurrent(&scene);
        Http::Send(request).Forget();
        TaskScope::SetCurrent(&whole);
    }
    source.Cancel();
    EXPECT_EQ(Wait(cancelled).State, HttpState::Aborted);
    Pass(0.1);  // waits for whatever is still on its way
    EXPECT_FALSE(Tasks::OutsideWork::IsAny());
}

TEST_F(HttpTest, AnAnswerThatIsTooLongIsAFailure) {
    const HttpRequest request{.Url = baseConfigServerUrls()[0] + "/tq/conf/ANDROID/Android|1.0.0/PROD",
                              .LongestBody = 100};
    const HttpResponse response = Wait(Http::Send(request));
    // Exceeding LongestBody is reported in the response and doesn't throw.
    EXPECT_EQ(response.Problem, "the answer is too long");
    EXPECT_FALSE(response.IsSuccess());
}

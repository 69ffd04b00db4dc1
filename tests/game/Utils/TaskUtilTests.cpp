/*
 * Checks the helpers for tasks and cancellation. The fixture holds three completions that a test
 * finishes by hand, and Run then lets the waiting tasks continue before the answer is examined.
 */
#include "game/Utils/TaskUtil.h"

#include <gtest/gtest.h>

class TaskUtilTest : public testing::Test {
protected:
    static void Run() {
        // Running tasks can make others ready, so this repeats until none is left.
        while (Tasks::HasReady())
            Tasks::Run();
    }
    Task<bool> Ask() const { return TaskUtil::WhenAnyHasSuccess({_a.GetTask(), _b.GetTask(), _c.GetTask()}); }

    Completion<bool> _a, _b, _c;
};

TEST_F(TaskUtilTest, TheFirstSuccessAnswers) {
    const Task<bool> answer = Ask();
    _a.Complete(false);
    Run();
    EXPECT_FALSE(answer.IsDone());
    _b.Complete(true);
    Run();
    EXPECT_TRUE(answer.Get());
}

TEST_F(TaskUtilTest, WithoutASuccessTheAnswerIsFalseOrTheError) {
    const Task<bool> no = Ask(), ofNoTasks = TaskUtil::WhenAnyHasSuccess({});
    _a.Complete(false);
    _c.Complete(false);
    Run();
    // Asked when two tasks have already said no, so it waits for the third just like the earlier
    // question.
    const Task<bool> failed = Ask();
    EXPECT_FALSE(no.IsDone());
    EXPECT_FALSE(ofNoTasks.Get());
    _b.Fail(std::make_exception_ptr(Error("broken")));
    Run();
    EXPECT_THROW(no.Get(), Error);
    EXPECT_THROW(failed.Get(), Error);
    EXPECT_FALSE(TaskUtil::WhenAnyHasSuccess({_a.GetTask(), _a.GetTask()}).Get());
}

TEST_F(TaskUtilTest, ANewTokenCancelsTheOldWork) {
    CancellationSource source;
    const CancellationToken old = source.Token();
    // The source stays usable: its old token is cancelled, and a later Cancel reaches the new one.
    const CancellationToken fresh = TaskUtil::RefreshToken(source);
    EXPECT_TRUE(old.IsCancelled());
    EXPECT_FALSE(fresh.IsCancelled());
    source.Cancel();
    EXPECT_TRUE(fresh.IsCancelled());
}

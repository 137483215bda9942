/*
 * Runs the tests with brief output, clears the engine's remembered complaints before each one and
 * prints a line of totals.
 */
#include <cstdio>

#include "engine/base/log.h"

/// A test must not see what an earlier one complained of on purpose.
struct FreshComplaints : testing::EmptyTestEventListener {
    void OnTestStart(const testing::TestInfo&) override { engine::forgetComplaints(); }
};

int main(int argc, char** argv) {
    GTEST_FLAG_SET(brief, true);
    testing::InitGoogleTest(&argc, argv);
    // The listener list takes ownership and deletes the object.
    testing::UnitTest::GetInstance()->listeners().Append(new FreshComplaints);
    int failed = RUN_ALL_TESTS();
    auto& all = *testing::UnitTest::GetInstance();
    std::printf("%d passed, %d failed, %d skipped\n", all.successful_test_count(), all.failed_test_count(),
                all.skipped_test_count());
    // A run in which nothing passed, as with a filter that matches no test, also counts as
    // failure.
    return failed || !all.successful_test_count();
}

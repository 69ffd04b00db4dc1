/*
 * Chooses the banner's words by how many achievements are completed, then passes the same counts
 * on as progress.
 */
#include "game/Tabs/AchievementsTab/AchievementsProgressBanner.h"

#include "game/Managers/Localization/LocalizationExtension.h"

REGISTER_COMPONENT(AchievementsProgressBanner)

void AchievementsProgressBanner::Init(int completedCount, int total) {
    const int left = total - completedCount;
    if (left == 0) {
        ShowWords(Localize("achievements_all"), Localize("achievements_all_text"));
    } else if (completedCount == 0) {
        ShowWords(Localize("achievements_none"), Localize("achievements_none_text"));
    } else {
        // With 3 of 10 completed, the title gets 3 and the text gets the 7 that are left.
        ShowWords(Localize("achievements_some", {{"num", completedCount}}),
                  Localize("achievements_some_text", {{"num", left}}));
    }
    ShowProgress(completedCount, total, left == 0);
}

/*
 * Lights the stars of the levels reached and hides the star images that the achievement has no
 * level for.
 */
#include "game/UIElements/Goals/AchievementStars.h"

#include "game/AchievementsSystem/Achievement.h"
#include "game/Utils/Tirvo.h"

REGISTER_COMPONENT(AchievementStars)

void AchievementStars::Show(const Achievement& achievement) {
    // Levels count from 0: a MaxLevel of 2 means three stars, and Level 1 lights one of them.
    const int levels = achievement.MaxLevel() + 1;
    const int earned = achievement.IsTotallyCompleted() ? levels : achievement.Level();
    if (levels > std::ssize(_levelImages))
        Tirvo::LogError("Max level of achievement with id <" + achievement.Id() + "> more than images of level!");
    for (int level = 0; const Ref<Image>& star : _levelImages) {
        star->GetObject().SetActive(level < levels);
        star->SetColor(level++ < earned ? _activeLevelColor : _inactiveLevelColor);
    }
}

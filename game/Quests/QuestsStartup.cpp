/*
 * Creates the quest and achievement managers from their balance configs and connects them to the
 * storage. Quests take two steps: BuildQuests only constructs the manager, and StartQuests, which
 * dereferences it, loads its state source and has it updated every second. Achievements are built
 * and initialised in one step.
 */
#include "game/Quests/QuestsStartup.h"

#include "game/AchievementsSystem/AchievementsConfig.h"
#include "game/AchievementsSystem/AchievementsManager.h"
#include "game/Game.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/TimeManager.h"
#include "game/Quests/QuestsConfig.h"
#include "game/Quests/QuestsManager.h"
#include "game/Storage/Storage.h"

Task<> QuestsStartup::BuildQuests(Game& game) {
    game.Build<QuestsManager>(*Game::GameBalance()->GetConfig<QuestsConfig>(QuestsConfig::Key), *Game::TimeManager());
    co_return;
}

Task<> QuestsStartup::StartQuests(Game& game) {
    QuestsManager& quests = *Game::QuestsManager();
    quests.Init(*Game::Storage());
    game.RegisterAsDisposable(quests);
    game.CallEverySecond(SlowUpdateStep::Quests, quests, &QuestsManager::Update);
    co_return;
}

Task<> QuestsStartup::BuildAchievements(Game& game) {
    game.Build<AchievementsManager>(*Game::GameBalance()->AchievementsConfig()).Init(*Game::Storage());
    co_return;
}

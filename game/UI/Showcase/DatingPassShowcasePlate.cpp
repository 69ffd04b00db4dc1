/*
 * Writes the words shared by the dating passes and opens their screen on a press. The words depend
 * only on whether a reward is waiting in at least one pass.
 */
#include "game/UI/Showcase/DatingPassShowcasePlate.h"

#include "game/Game.h"
#include "game/Managers/DatingPass/DatingPassManager.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Screens/LiveOps/DatingPassScreen.h"

REGISTER_COMPONENT(DatingPassShowcasePlate)

ShowcasePlate::Words DatingPassShowcasePlate::GetWords() const {
    const DatingPassManager& passes = *Game::DatingPassManager();
    // One pass with an available reward is enough to change both the text and the button; the
    // words don't tell which pass it is.
    const bool isAnyWaiting = std::ranges::any_of(DatingPassManager::PassTypes, [&](auto passType) {
        return passes.FindLastAvailableReward(passType).has_value();
    });
    return {.Title = Localize("pass_title"),
            .Text = Localize(isAnyWaiting ? "pass_banner_subtitle" : "pass_progress"),
            .Button = Localize(isAnyWaiting ? "lets_go_button_allcaps" : "liveops_learnmore")};
}

void DatingPassShowcasePlate::OnButtonClick() {
    Game::ScreenManager()->CreateScreen<DatingPassScreen>();
}

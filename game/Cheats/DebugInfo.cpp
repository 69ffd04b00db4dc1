/*
 * Counts the characters of the chosen gender and writes the result, with facts about the build and
 * the player, into one label. The toggles only set `_sexTag` and call Show(), which counts afresh
 * each time.
 */
#include "game/Cheats/DebugInfo.h"

#include "game/Analytics/PlayerSegmentationManager.h"
#include "game/Characters/CharacterInfoDB.h"
#include "game/Game.h"
#include "game/Helpers/General.h"
#include "game/Managers/GameBalance.h"
#include "game/Network/ServerEnvironment.h"
#include "game/Player/Player.h"
#include "services/Services.h"

REGISTER_COMPONENT(DebugInfo)

void DebugInfo::OnCreate() {
    const auto count = [this](Toggle& toggle, const char* sexTag) {
        toggle.OnChanged.Add(this, [this, sexTag](bool isOn) {
            // The toggle that goes off must not set the tag, or it could undo the choice of the
            // new one.
            if (!isOn) return;
            _sexTag = sexTag;
            Show();
        });
    };
    count(*_everyoneToggle, "");
    count(*_maleToggle, "male");
    count(*_femaleToggle, "female");
}

void DebugInfo::Show() {
    int all = 0, playable = 0, premium = 0, epic = 0;
    for (const CharacterInfo* character : Game::GameBalance()->Characters()->AllCharInfos()) {
        if (!_sexTag.empty() && character->SexTag != _sexTag) continue;
        ++all;
        // Each flag adds 0 or 1 on its own, so one character may count in several. Dummies are the
        // rest: 10 people with 7 playable give 3.
        playable += character->IsPlayable();
        premium += character->IsPremium();
        epic += character->IsEpic();
    }
    _text->SetText(
        fmt::format("Environment: {}\nPeople: {}\nPlayable: {}\nDummies: {}\nPremium: {}\nEpic: {}\n"
                    "Preferred gender: {}\nSegment: {}\nVersion: {} #{}",
                    ServerEnvironment::GetDisplayName(), all, playable, all - playable, premium, epic,
                    NameOf(Game::Player()->PreferredGender()), Game::SegmentationManager()->CurrentSegment().Id,
                    Services::Device().AppVersion(), General::GetBuildNumber()));
}

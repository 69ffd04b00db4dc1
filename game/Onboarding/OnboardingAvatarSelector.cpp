/*
 * Builds a button for each free avatar; a click stores the choice, reports it and leads to the
 * next stage. Whenever the component is enabled, it marks the stored choice. Skipping the stage
 * stores a random free avatar instead, without an event.
 */
#include "game/Onboarding/OnboardingAvatarSelector.h"

#include "engine/Scene/Template.h"
#include "game/Analytics/AnalyticsController.h"
#include "game/Extensions/RandomExtensions.h"
#include "game/Game.h"
#include "game/Managers/GameBalance.h"
#include "game/Player/Player.h"
#include "game/Player/PlayerConfigReader.h"
#include "game/UIElements/ButtonSelectorElement.h"

REGISTER_COMPONENT(OnboardingAvatarSelector)

void OnboardingAvatarSelector::Init() {
    for (const PlayerAvatarData& avatar : Game::GameBalance()->PlayerConfigReader()->GetFreeAvatarDataList()) {
        auto& element = Template::Create<ButtonSelectorElement>(_element, Container());
        element.Init(std::make_shared<const PlayerAvatarData>(avatar));
        element.Image().SetSprite(avatar.Sprite());
        // The handler keeps a reference to the entry in the list, so that entry must live as long
        // as the button.
        element.Button().OnClick.Add(this, [this, &avatar] {
            Select(avatar);
            Screen().NextStage();
        });
    }
}

void OnboardingAvatarSelector::OnEnable() {
    Screen().UpdateMascotLozalizedPhrase(GetPhraseKey(), "username", Game::Player()->Name());
    const std::string chosen = Game::Player()->CurrentAvatarId();
    // Badges of the other avatars are switched off here too, so an earlier mark disappears.
    for (auto* element : Container()->FindAllBelow<ButtonSelectorElement>())
        element->SelectBadge().GetObject().SetActive(element->AvatarData()->AvatarId == chosen);
}

void OnboardingAvatarSelector::Select(const PlayerAvatarData& avatar) {
    Game::Player()->SetCurrentAvatarId(avatar.AvatarId);
    // The choices here are all free, so the last free avatar changes together with the current
    // one.
    Game::Player()->SetLastFreeAvatarId(avatar.AvatarId);
    Game::AnalyticsController()->SendEvent("avatar_choose", "avatar_id", avatar.AvatarId);
}

void OnboardingAvatarSelector::ApplySkipParameters() {
    const auto avatar = GetRandomElement(Game::GameBalance()->PlayerConfigReader()->GetFreeAvatarDataList());
    Game::Player()->SetCurrentAvatarId(avatar.AvatarId);
    Game::Player()->SetLastFreeAvatarId(avatar.AvatarId);
}

/*
 * Builds one button for each avatar in the config, premium ones first, and stores the player's
 * choice. A tap passes through SelectAvatar, which either saves the avatar or opens the
 * subscription screen, and then closes the page. The static methods need no page, so a default can
 * be set before one was ever shown.
 */
#include "game/Tabs/ProfileTab/ProfileAvatarSelector.h"

#include "engine/Scene/Template.h"
#include "game/Game.h"
#include "game/Managers/GameBalance.h"
#include "game/Player/Player.h"
#include "game/Player/PlayerConfigReader.h"
#include "game/Purchases/BenefitsManager.h"
#include "game/Screens/SubscriptionScreen/SubscriptionScreen.h"
#include "game/Synchronization/SaveAndSynchronize.h"

REGISTER_COMPONENT(ProfileAvatarSelector)

void ProfileAvatarSelector::SelectAvatar(const PlayerAvatarData& avatarData, const std::string& buyingSource) {
    if (avatarData.IsPremium && !Game::BenefitsManager()->IsAnyVip()) {
        SubscriptionScreen::Open(buyingSource);
        return;
    }
    // The last free avatar is remembered apart from the current one, so choosing a premium avatar
    // leaves it untouched.
    if (!avatarData.IsPremium) Game::Player()->SetLastFreeAvatarId(avatarData.AvatarId);
    Game::Player()->SetCurrentAvatarId(avatarData.AvatarId);
    Game::AnalyticsController()->SendEvent("avatar_choose", "avatar_id", avatarData.AvatarId);
    SaveAndSynchronize();
}

void ProfileAvatarSelector::SetDefaultAvatar() {
    const auto& free = Game::GameBalance()->PlayerConfigReader()->GetFreeAvatarDataList();
    const auto& premium = Game::GameBalance()->PlayerConfigReader()->GetPremiumAvatarDataList();
    if (free.empty()) return;
    // Stored here because SelectAvatar doesn't set it when the premium avatar is chosen below.
    Game::Player()->SetLastFreeAvatarId(free.front().AvatarId);
    // A premium avatar is picked only with VIP active, so this call doesn't lead to the
    // subscription screen.
    SelectAvatar(Game::BenefitsManager()->IsAnyVip() && !premium.empty() ? premium.front() : free.front(), "");
}

void ProfileAvatarSelector::Init() {
    const PlayerConfigReader& config = *Game::GameBalance()->PlayerConfigReader();
    for (const PlayerAvatarData& avatar : config.GetPremiumAvatarDataList())
        AddElement(avatar);
    for (const PlayerAvatarData& avatar : config.GetFreeAvatarDataList())
        AddElement(avatar);
}

void ProfileAvatarSelector::AddElement(const PlayerAvatarData& avatar) {
    Object* root = (avatar.IsPremium ? _premiumAvatarsRoot : _freeAvatarsRoot).Get();
    auto& element = Template::Create<ButtonSelectorElement>(_element, root);
    element.GetObject().SetName(avatar.AvatarId);
    element.Init(std::make_shared<const PlayerAvatarData>(avatar));
    element.Frame().GetObject().SetActive(avatar.IsPremium);
    element.Image().SetSprite(avatar.Sprite());
    // The avatar is captured by value, so the handler doesn't depend on the reference passed in.
    // The page closes even when the subscription screen was opened instead of selecting.
    element.Button().OnClick.Add(this, [this, avatar] {
        SelectAvatar(avatar, _buyingSource);
        Close();
    });
    _avatarInstances.emplace_back(&element);
}

void ProfileAvatarSelector::OnEnable() {
    // The base class calls Init on the first showing, so the elements exist before the loop marks
    // the current one. Later showings only move the badge.
    Super::OnEnable();
    const std::string current = Game::Player()->CurrentAvatarId();
    for (const auto& element : _avatarInstances)
        element->SelectBadge().GetObject().SetActive(element->AvatarData()->AvatarId == current);
}

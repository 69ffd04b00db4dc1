#pragma once

#include "game/Tabs/ProfileTab/ProfileSelector.h"
#include "game/UIElements/ButtonSelectorElement.h"

/// The page for the player's avatar, with VIP and free avatars. Choosing one closes the page.
class ProfileAvatarSelector : public ProfileSelector {
    COMPONENT(ProfileAvatarSelector, ProfileSelector, _buyingSource, _element, _premiumAvatarsRoot, _freeAvatarsRoot)

public:
    /// Without VIP, a VIP avatar isn't selected: the VIP page opens instead.
    static void SelectAvatar(const PlayerAvatarData& avatarData, const std::string& buyingSource);
    /// Selects the first VIP avatar for a VIP, otherwise the first free one.
    static void SetDefaultAvatar();

protected:
    void Init() override;
    void OnEnable() override;

private:
    void AddElement(const PlayerAvatarData& avatar);

    std::string _buyingSource;
    std::string _element;
    Ref<Object> _premiumAvatarsRoot;
    Ref<Object> _freeAvatarsRoot;
    std::vector<Ref<ButtonSelectorElement>> _avatarInstances;
};

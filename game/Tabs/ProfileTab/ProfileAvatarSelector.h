#pragma once

#include "game/Tabs/ProfileTab/ProfileSelector.h"
#include "game/UIElements/ButtonSelectorElement.h"

/// The player's pictures: those for VIPs, and those for everyone. A tap chooses and leads back.
class ProfileAvatarSelector : public ProfileSelector {
    COMPONENT(ProfileAvatarSelector, ProfileSelector, _buyingSource, _element, _premiumAvatarsRoot, _freeAvatarsRoot)

public:
    /// One for VIPs shows everybody else the VIP page, and changes nothing.
    static void SelectAvatar(const PlayerAvatarData& avatarData, const std::string& buyingSource);
    /// The first of the best kind that the player may have.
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

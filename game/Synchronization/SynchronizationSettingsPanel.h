#pragma once

#include "engine/Core/Task.h"
#include "engine/Ui/Button.h"
#include "engine/Ui/Image.h"
#include "engine/Ui/Label.h"
#include "game/Protocol/PlayerState.h"

/// The button that signs in at one network.
class SocialNetworkConfig : public Component {
    COMPONENT(SocialNetworkConfig, Component, SocialNetworkType, Icon)

public:
    SsaSNType SocialNetworkType = SsaSNType::NONE;
    Ref<Image> Icon;
};

/// Shows whether the save belongs to an account. Signs in, changes to another network, and signs out.
class SynchronizationSettingsPanel : public Component {
    COMPONENT(SynchronizationSettingsPanel, Component, _socialNetworkConfig, _description, _logOutButton,
              _transferDataHeader, _socialNetworkIcon, _rewardInfo, _rewardGems, _linked, _unlinked)

public:
    void UpdateState(bool isLoggedIn, SsaSNType currentNetwork, const std::vector<SsaSNType>& availableNetworks);
    void OnSocialNetworkButtonClick(SsaSNType type);
    void OnLogOutButtonClick();
    /// Both reload the game after a success.
    static Task<> Bind(SsaSNType type);
    static Task<> LogOut();

protected:
    void OnCreate() override;
    void OnEnable() override;

private:
    std::vector<Ref<SocialNetworkConfig>> _socialNetworkConfig;
    Ref<Label> _description;
    Ref<Button> _logOutButton;
    Ref<Object> _transferDataHeader;
    Ref<Image> _socialNetworkIcon;
    Ref<Object> _rewardInfo;
    Ref<Label> _rewardGems;
    Ref<Object> _linked, _unlinked;  ///< picture and title of either state
};

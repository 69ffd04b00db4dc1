/*
 * Declares the profile tab for dates, which supplies the loading and the rows and leaves the
 * loading states to its base class.
 */
#pragma once

#include "game/Chat/ContentLoading/CutsceneContentLoader.h"
#include "game/Tabs/CharacterProfileTabs/ProfileContentTab.h"

class ProfileCutsceneReminder;

/// The dates of a character that can be played in the player's language.
class ProfileCutscenesContentTab : public ProfileContentTab {
    COMPONENT(ProfileCutscenesContentTab, ProfileContentTab, _profileCutscenePrefab, _profileReminder)

protected:
    ChatDataType ContentType() const override { return ChatDataType::Cutscenes; }
    Task<bool> LoadContent(CancellationToken token) override;
    void ShowContent() override;

private:
    void AddRow(const CutsceneContentLoader::Cutscenes::value_type& date, int number);

    std::string _profileCutscenePrefab = "UIElements/ProfileScreen/ProfileCutsceneItem";
    // Shown when a row reports a tap while locked.
    Ref<ProfileCutsceneReminder> _profileReminder;

    // Set by LoadContent to the dates that passed its filter, in their loaded order.
    CutsceneContentLoader::Cutscenes _cutscenes;
};

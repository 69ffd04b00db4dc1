/*
 * Loads the dates of a character, keeps those that the player can play, and builds a numbered row
 * for each. LoadContent leaves the filtered list in `_cutscenes`, from which ShowContent makes the
 * rows once the load has succeeded.
 */
#include "game/Tabs/CharacterProfileTabs/ProfileCutscenesContentTab.h"

#include "engine/Scene/Template.h"
#include "game/Content/BundlePathConstructor/BundlePathConstructor.h"
#include "game/Cutscene/CutsceneHelper.h"
#include "game/Cutscene/Entries/ProfileCutsceneItem.h"
#include "game/Cutscene/Entries/ProfileCutsceneReminder.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Extensions/CollectionExtensions.h"
#include "game/Game.h"
#include "game/Managers/TimeMarkers/TimeMarkerManager.h"

REGISTER_COMPONENT(ProfileCutscenesContentTab)

Task<bool> ProfileCutscenesContentTab::LoadContent(CancellationToken token) {
    const TimeMarkerHandler marker = Game::TimeMarkerManager()->StartMarkerAtProfileTab(*_info, "cutscene");
    const auto all = co_await CutsceneContentLoader::LoadCutsceneDataIfExists(*_info, token);
    // Missing data is a failure and leads to the error view. A list that the filter below leaves
    // empty still counts as loaded and leads to the empty view.
    if (!all || token.IsCancelled()) {
        marker.Cancel();
        co_return false;
    }
    marker.Finish();
    const std::string language = BundlePathConstructor::GetLanguageCode();
    _cutscenes = Where(*all, [&](const auto& date) {
        return std::ranges::count(date.Cutscene.languages, language) > 0 &&
               CutsceneHelper::IsCutsceneVersionSupported(date.Cutscene.version);
    });
    co_return true;
}

// Numbers count only the dates that passed the filter: if the second of three is dropped, the
// third gets number 2. Old rows aren't checked for, which works because this tab isn't loaded
// again after a success.
void ProfileCutscenesContentTab::ShowContent() {
    int number = 0;
    for (const auto& date : _cutscenes)
        AddRow(date, ++number);
}

void ProfileCutscenesContentTab::AddRow(const CutsceneContentLoader::Cutscenes::value_type& date, int number) {
    auto& row = Template::Create<ProfileCutsceneItem>(_profileCutscenePrefab, _container.Get());
    row.GetObject().SetName(date.Cutscene.cutsceneId);
    row.OnClickedWhileLocked.Add(_profileReminder.Get(), &ProfileCutsceneReminder::Show);
    row.Setup(*_info, date, number);
}

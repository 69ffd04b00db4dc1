/*
 * Reads the packaged tips once, keeps those for the current language and puts a random one into
 * the label every _tipDuration seconds. If the language has no tips, the label is hidden.
 */
#include "game/Screens/Initial/TipsController.h"

#include "engine/Assets/Resources.h"
#include "engine/Core/RecordJson.h"
#include "game/Extensions/CollectionExtensions.h"
#include "game/Extensions/RandomExtensions.h"
#include "game/Game.h"
#include "game/Managers/Localization/LocalizationManager.h"
#include "game/Utils/Tirvo.h"

REGISTER_COMPONENT(TipsController)

void TipsController::OnStart() {
    const auto tips = ReadJson<TipsData>(Resources::ReadText(LocalizedTipsLocalFilePath));
    _localizedTips = GetOrDefault(tips.tipsDictionary, Game::LocalizationManager()->CurrentLanguageCode());
    if (_localizedTips.empty()) {
        Tirvo::LogError("Localized tips is null or empty!");
        _tipText->GetObject().SetActive(false);
        // Leaving here keeps ShowTips from picking out of an empty list.
        return;
    }
    Run(ShowTips());
}

Routine TipsController::ShowTips() {
    for (;;) {
        _tipText->SetText(GetRandomElement(_localizedTips));
        co_await Wait::Seconds(_tipDuration);
    }
}

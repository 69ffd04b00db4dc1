/*
 * Decides whether a date can be played, from its saved record and the version in its manifest, and
 * builds the two warnings about dates. The checks build on one another: IsCutsceneCanBeLaunched
 * asks for the record first and then for the version.
 */
#include "game/Cutscene/CutsceneHelper.h"

#include "game/AssetBundles/AssetBundleReader.h"
#include "game/AssetBundles/BundlesHandler.h"
#include "game/Content/BundlePathConstructor/BundlePathConstructor.h"
#include "game/Cutscene/CutsceneManager.h"
#include "game/Game.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/PopUps/UniversalPopUpView.h"
#include "game/Utils/Tirvo.h"

#include <fmt/format.h>

using ButtonType = UniversalPopUpView::ButtonType;

Version CutsceneHelper::GetCutsceneVersion(const BundlesHandler& bundlesHandler, std::string_view groupId,
                                           std::string_view cutsceneId) {
    // An exception while reading is logged and ends in Version::Zero, so one broken manifest
    // doesn't stop the caller.
    try {
        // Compares whole ids, because the id of date 10 contains that of date 1.
        const std::string id = BundlePathConstructor::GetCutsceneManifestPath(groupId, cutsceneId);
        for (const BundleRef& bundle : bundlesHandler.Bundles())
            if (bundle->Name() == id)
                if (const auto manifest = AssetBundleReader(bundle).ReadText<CutsceneManifest>())
                    return manifest->version;
    } catch (const std::exception& error) {
        Tirvo::LogError(fmt::format("Can't read the manifest of cutscene {}: {}", cutsceneId, error.what()));
    }
    return Version::Zero;
}

bool CutsceneHelper::IsCutsceneVersionSupported(const Version& cutsceneVersion) {
    if (CanPlay(cutsceneVersion)) return true;
    Tirvo::LogError(fmt::format("Can't load cutscene. Unsupported version: {}. Min supported version: {}",
                                cutsceneVersion.ToString(), MinSupportedCutsceneVersion.ToString()));
    return false;
}

bool CutsceneHelper::IsCutsceneFinished(std::string_view cutsceneId) {
    const CutsceneData* date = Game::CutsceneManager()->TryGetCutsceneData(cutsceneId);
    // A date without a record counts as not finished.
    return date && date->IsComplete();
}

bool CutsceneHelper::IsCutsceneCanBeLaunched(const Version& cutsceneVersion, std::string_view cutsceneId) {
    // The order keeps the log quiet: for a finished date the version isn't checked, so no error
    // about it is written.
    return !IsCutsceneFinished(cutsceneId) && IsCutsceneVersionSupported(cutsceneVersion);
}

void CutsceneHelper::ShowCutsceneNoSaveWarningPopup(SpriteRef imageSprite) {
    auto& popup = UniversalPopUpView::Create(UniversalPopUpView::CutsceneNoSaveWarningPopup);
    popup.ShowImageMessagePopup(std::move(imageSprite), Localize("cutscene_progress_desc"), ButtonType::YesLong,
                                Localize("button_yes"), {}, Localize("cutscene_please_note"));
    popup.ShowImageAsFace();
}

void CutsceneHelper::ShowAbortCutsceneWarningPopup(SpriteRef imageSprite, std::function<void()> leave) {
    auto& popup = UniversalPopUpView::Create(UniversalPopUpView::AbortCutsceneWarningPopup);
    // The message gets no button of its own, because the two short ones are added below.
    popup.ShowImageMessagePopup(std::move(imageSprite), Localize("cutscene_exit_desc"), ButtonType::None, "", {},
                                Localize("cutscene_exit_title"));
    popup.ShowImageAsFace();
    // Only the yes button is given `leave`; the no button has nothing to run.
    popup.ShowTwoShortButtons(Localize("button_no"), Localize("button_yes"), {}, std::move(leave));
    popup.EnableCloseButton();
}

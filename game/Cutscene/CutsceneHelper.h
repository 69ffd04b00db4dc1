#pragma once

#include "engine/Draw/Texture.h"
#include "game/Chat/InkSave/Version.h"

#include <functional>

class BundlesHandler;

/// Which dates can be played, and the two warnings that belong to them.
struct CutsceneHelper {
    static constexpr Version MinSupportedCutsceneVersion = Version::Default;

    /// From its manifest among these bundles; 0.0.0 when that is missing or can't be read.
    static Version GetCutsceneVersion(const BundlesHandler& bundlesHandler, std::string_view groupId,
                                      std::string_view cutsceneId);
    /// One of a later major version is written for a later game.
    static bool CanPlay(const Version& version) {
        return version >= MinSupportedCutsceneVersion && version.major == MinSupportedCutsceneVersion.major;
    }
    /// The same, and logs one that can't be played.
    static bool IsCutsceneVersionSupported(const Version& cutsceneVersion);
    /// With anybody, and not begun again since.
    static bool IsCutsceneFinished(std::string_view cutsceneId);
    static bool IsCutsceneCanBeLaunched(const Version& cutsceneVersion, std::string_view cutsceneId);

    static void ShowCutsceneNoSaveWarningPopup(SpriteRef imageSprite);
    static void ShowAbortCutsceneWarningPopup(SpriteRef imageSprite, std::function<void()> leave);
};

#pragma once

#include "game/Content/IContentStyles.h"
#include "game/Content/Model/Styles/StylesManifest.h"

#include <optional>

class AnalyticsController;
class IBundlesManager;
class IStorage;
class LocalizationManager;
struct ContentStyleConfig;
struct ContentStyleControllerData;

/// Applies a style: other pictures of all characters, for example for a season, which the studio may publish for some
/// languages. It is chosen at the start of the game.
class ContentStyleController : public Referable, public IContentStyles {
public:
    static constexpr const char* LogChannel = "ContentStyleController";
    static constexpr const char* StaticDataKey = "ContentStyleController.StaticDataKey";

    ContentStyleController(IBundlesManager& bundlesManager, AnalyticsController& analytics,
                           LocalizationManager& localization, const ContentStyleConfig& config, IStorage& storage,
                           bool isFirstSession);

    /// Raises network and disk errors, and changes nothing then.
    Task<BundleRef> TryApplyStyle(BundleRef gameSettings) override;
    std::string AppliedStyleId() const override;
    std::string AppliedLangCode() const override;
    /// Null until a valid manifest has been read.
    const StylesManifest* Manifest() const { return _manifest ? &*_manifest : nullptr; }

    /// The style of the last session, for the loading screen, which is shown before the save is read. "" without a
    /// style.
    static std::string AppliedStyleIdStatic();

private:
    Task<BundleRef> TryApplyStyleAccordingCurrentLanguage(BundleRef gameSettings);
    void ReadManifest(const BundleRef& gameSettings);
    const StyleConfigVO* TryFindSuitableConfiguration(const std::string& language) const;
    void ApplyStyle(const std::string& styleId, const std::string& languageCode);
    void ResetStyle();
    void OnLocalized();

    IBundlesManager& _bundlesManager;
    AnalyticsController& _analyticsController;
    LocalizationManager& _localizationManager;
    const ContentStyleConfig& _config;
    const bool _isFirstSession;
    std::shared_ptr<ContentStyleControllerData> _styleData;
    std::optional<StylesManifest> _manifest;
};

#pragma once

#include "game/AssetBundles/Bundles.h"
#include "game/AssetBundles/IBundlesManager.h"
#include "game/Chat/InkSave/Version.h"
#include "game/Content/IContentStyles.h"
#include "game/ForceGameUpdate/ICharacterManifestProvider.h"
#include "game/Managers/Localization/ILanguageProvider.h"

class AnalyticsController;
class INetworkConnection;

/// Loads the settings that are published as content: the characters of each language, and the required version of the
/// game. The game can't start without them, so it tries again after each failure, without limit.
class AppConfigLoader : public Referable, public ILanguageProvider, public ICharacterManifestProvider {
public:
    static constexpr const char* LogChannel = "AppConfigLoader";
    static constexpr const char* CriticallyMinimumClientVersionFileName = "critically_minimum_client_version";
    /// Opens a mail to the studio that names the place of the error. Ends when no popup of it is open.
    using SendFeedback = std::function<Task<>(std::string source)>;

    /// Without `styles` the content has only its default style.
    AppConfigLoader(IBundlesManager& bundlesManager, const INetworkConnection& connection,
                    AnalyticsController& analytics, SendFeedback sendFeedback, IContentStyles* styles = nullptr);

    Task<> InitOnStart();
    /// Called when the manifests have been read and aren't needed any more.
    void CleanCachedValues();

    const Languages& PreviousAvailableLanguageCodes() const override { return _previousAvailableLanguageCodes; }
    const Languages& AvailableLanguageCodes() const override { return _availableLanguageCodes; }
    const CharactersManifestRef& PreviousCharactersManifest() const override { return _previousCharactersManifest; }
    const CharactersManifestRef& CurrentCharactersManifest() const override { return _currentCharactersManifest; }

private:
    Task<> LoadPreviousData();
    Task<> TryLoading();
    Task<> StopOutdatedGame(Version required);
    std::string StyleId() const { return _styles ? _styles->AppliedStyleId() : ""; }
    std::string GetCurrentLanguageInUse() const;
    CharactersManifestRef LoadManifest(const BundleRef& settings) const;
    Task<> ShowPopupAfterError(BundlesLoadingError error);

    IBundlesManager& _bundlesManager;
    const INetworkConnection& _connection;
    AnalyticsController& _analytics;
    SendFeedback _sendFeedback;
    IContentStyles* _styles;

    /// Keeps the bundles in memory.
    std::vector<BundleRef> _settings;
    Languages _previousAvailableLanguageCodes;
    Languages _availableLanguageCodes;
    CharactersManifestRef _previousCharactersManifest;
    CharactersManifestRef _currentCharactersManifest;
    Task<> _feedbackSend;  ///< empty until the player writes to the studio
};

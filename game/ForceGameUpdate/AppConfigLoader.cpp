/*
 * Loads the settings bundles at the start and takes the characters' manifest and the language
 * codes from them. InitOnStart reads the last settings from the disk, then repeats TryLoading,
 * with a popup after each error, until it succeeds, and finally announces the old and the new
 * manifest together. `_settings` holds the bundles of the current attempt, so that a failure can
 * be blamed on them. `_feedbackSend` links the error popup with the loop, which waits for a mail
 * before it tries again.
 */
#include "game/ForceGameUpdate/AppConfigLoader.h"

#include "engine/Core/Ascii.h"
#include "game/Analytics/AnalyticsController.h"
#include "game/AssetBundles/AssetBundleReader.h"
#include "game/Chat/ContentLoading/ContentLoaderErrorHandler.h"
#include "game/Content/BundlePathConstructor/BundlePathConstructor.h"
#include "game/ForceGameUpdate/UpdateGame.h"
#include "game/Managers/InternetConnection/InternetConnectionCheckManager.h"
#include "game/Utils/Tirvo.h"

namespace {

struct CriticallyMinimumClientVersion {
    Version version;
    RECORD(CriticallyMinimumClientVersion, version)
};

/// The required version of the game, when this one is older.
std::optional<Version> MissingVersion(const BundleRef& settings) {
    const AssetBundleReader reader(settings);
    // Settings without this file require no version.
    if (!reader.HasAsset(AppConfigLoader::CriticallyMinimumClientVersionFileName)) return std::nullopt;
    const auto required =
        reader.ReadText<CriticallyMinimumClientVersion>(AppConfigLoader::CriticallyMinimumClientVersionFileName);
    // If the game's own version can't be parsed, it isn't reported as outdated.
    const auto own = Version::FromString(Services::Device().AppVersion());
    if (!own || Version::IsGreaterThanOrEqual(required.version, *own)) return std::nullopt;
    return required.version;
}

/// "characters_en" stands for "EN".
std::vector<std::string> GetLanguageCodes(const BundleRef& settings) {
    constexpr std::string_view prefix = BundlePathConstructor::CharactersManifestPrefix;
    std::vector<std::string> codes;
    for (const std::string& name : settings->AssetNames()) {
        // The prefix may stand anywhere in the name; the two characters behind it are the code.
        const std::size_t begin = name.find(prefix);
        if (begin == name.npos) continue;
        codes.push_back(Ascii::ToUpper(name.substr(begin + prefix.size(), 2)));
    }
    return codes;
}

}  // namespace

AppConfigLoader::AppConfigLoader(IBundlesManager& bundlesManager, const INetworkConnection& connection,
                                 AnalyticsController& analytics, SendFeedback sendFeedback, IContentStyles* styles)
    : _bundlesManager(bundlesManager),
      _connection(connection),
      _analytics(analytics),
      _sendFeedback(std::move(sendFeedback)),
      _styles(styles) {}

Task<> AppConfigLoader::InitOnStart() {
    // Broken settings at the studio must not lock out players who have valid ones on the disk.
    _bundlesManager.SetCheck(BundlePathConstructor::GameSettingsRoot, [self = Ref(this)](const BundleRef& settings) {
        // The results are dropped. The check reads the same files as TryLoading so that unreadable
        // ones raise their error here.
        MissingVersion(settings);
        // The bundles manager keeps this function and may call it when the loader is gone.
        if (self) self->LoadManifest(settings);
    });
    // Comes before the new settings are loaded, so that the disk still gives those of the last
    // start.
    co_await LoadPreviousData();
    for (;;) {
        // C++ allows no co_await inside a catch block, so the error is carried out of it and
        // handled below.
        std::exception_ptr problem;
        try {
            co_await TryLoading();
            break;
        } catch (...) {
            problem = std::current_exception();
        }
        // The exchange empties the list, so if the next load itself fails, bundles of this attempt
        // aren't distrusted for it.
        for (const BundleRef& senseless : std::exchange(_settings, {}))
            _bundlesManager.Distrust(senseless->Name());
        Tirvo::LogError("Error app config preparation: " + Describe(problem), LogChannel);
        co_await ShowPopupAfterError(ContentLoaderErrorHandler::LogException(problem));
        // The next popup or screen would cover the support's address. A mail that fails doesn't end the start.
        if (_feedbackSend) co_await Tasks::WhenAny<void>({_feedbackSend});
    }
    // Kept until the loop is over, because ShowPopupAfterError reads it to tell whether a mail was
    // already offered and chosen.
    _feedbackSend = {};
    // Either manifest can be null, for example the previous one when the disk has no settings.
    OnManifestsLoaded({_previousCharactersManifest, _currentCharactersManifest});
}

/// The settings of the last start. They are only used to find new content.
Task<> AppConfigLoader::LoadPreviousData() {
    try {
        const std::string id = BundlePathConstructor::GetCharactersSourceBundlePathWithStyle(StyleId());
        const BundleRef settings = co_await _bundlesManager.LoadFromDiskAsync(id);
        if (!settings) co_return;
        _previousAvailableLanguageCodes = GetLanguageCodes(settings);
        _previousCharactersManifest = LoadManifest(settings);
    } catch (const std::exception&) {
        // The error ends here, since the start can go on without the old values.
        Tirvo::LogError("Can't read the last settings: " + Describe(std::current_exception()), LogChannel);
    }
}

Task<> AppConfigLoader::TryLoading() {
    // The second one is the order of the characters in the store.
    _settings = co_await _bundlesManager.Load(
        {BundlePathConstructor::GameSettingsRoot, BundlePathConstructor::CharacterSettingsBundleName});
    if (_settings.empty()) co_return;  // the game is about to end
    BundleRef source = _settings.front();

    // The popup doesn't close on a press, so an outdated game stays here and doesn't go on to the
    // manifests.
    if (const auto version = MissingVersion(source)) co_await StopOutdatedGame(*version);
    if (_styles) {
        const BundleRef styled = co_await _styles->TryApplyStyle(source);
        // The styled bundle replaces the source for the steps below. It also joins `_settings`, so
        // an error in reading it makes it distrusted too.
        if (styled) _settings.push_back(source = styled);
    }
    // Must follow the style, because the language in the manifest's name can come from the applied
    // style.
    _currentCharactersManifest = LoadManifest(source);
    _availableLanguageCodes = GetLanguageCodes(source);
    OnAvailableLanguagesUpdated(*_availableLanguageCodes);
}

/// The button opens the store, and the popup stays.
Task<> AppConfigLoader::StopOutdatedGame(Version required) {
    // The task is returned instead of awaited here; otherwise the event below would wait for a
    // popup that its button doesn't close.
    Task<> closed = ContentMessage::Show({.SubType = "UnsupportedAppVersionPopup",
                                          .Header = "critical_content_update_header",
                                          .Body = "new_version_content",
                                          .Yes = {"app_update_button", UpdateGame::OpenStorePage},
                                          .Pairs = {{"version", required.ToString()}},
                                          .ClosesOnPress = false});
    _analytics.SendEvent("critical_client_version_update_warning", "app_version", Services::Device().AppVersion());
    return closed;
}

std::string AppConfigLoader::GetCurrentLanguageInUse() const {
    // Relies on an empty StyleId when there are no styles, since `_styles` can be null. Lower case
    // matches names such as "characters_en", while GetLanguageCodes gives "EN".
    return Ascii::ToLower(StyleId().empty() ? BundlePathConstructor::GetLanguageCode() : _styles->AppliedLangCode());
}

CharactersManifestRef AppConfigLoader::LoadManifest(const BundleRef& settings) const {
    const AssetBundleReader reader(settings);
    const std::string name = BundlePathConstructor::CharactersManifestPrefix + GetCurrentLanguageInUse();
    // A bundle without a manifest for the current language is no error; the callers get null.
    if (!reader.HasAsset(name)) return nullptr;
    return std::make_shared<CharactersManifest>(reader.ReadText<CharactersManifest>(name));
}

void AppConfigLoader::CleanCachedValues() {
    // The lists of language codes stay.
    _previousCharactersManifest = nullptr;
    _currentCharactersManifest = nullptr;
}

/// For errors that the player can't solve, the popup also offers to write to the studio, once.
Task<> AppConfigLoader::ShowPopupAfterError(BundlesLoadingError error) {
    // A network error despite a working connection isn't the player's to solve, so it is treated
    // like an unknown one.
    const bool isStrange = error == BundlesLoadingError::Unknown ||
                           (error == BundlesLoadingError::Network && _connection.IsInternetAvailable());
    if (!isStrange) return Bundles::ShowBundlesErrorPopup(error, true);

    ContentMessage message{
        .SubType = "AppConfigErrorPopup", .Header = "error_title", .Body = "error_desc", .Yes = {"error_retry", {}}};
    // Empty until the player has chosen to write. Later popups of the same start then come without
    // that button.
    if (!_feedbackSend) {
        message.SubType = "AppConfigFeedbackPopup";
        message.No = {"error_email_us", [this] { _feedbackSend = _sendFeedback("app_config_loader"); }};
    }
    return ContentMessage::Show(std::move(message));
}

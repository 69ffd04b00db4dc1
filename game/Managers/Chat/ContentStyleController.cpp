/*
 * Chooses a content style for the player's language, loads its character bundle and remembers the
 * choice. TryApplyStyle reads the styles manifest from the game settings, finds the first style
 * that lists the language and checks the loaded bundle before applying it. A null result clears
 * the remembered style, while a rethrown error leaves it as it was. The choice lives in the save
 * data, and a JSON copy in the player prefs serves AppliedStyleIdStatic, which needs no instance.
 */
#include "game/Managers/Chat/ContentStyleController.h"

#include "engine/Core/Ascii.h"
#include "game/Analytics/AnalyticsController.h"
#include "game/AssetBundles/AssetBundleReader.h"
#include "game/AssetBundles/IBundlesManager.h"
#include "game/Chat/ContentLoading/ContentLoaderErrorHandler.h"
#include "game/Content/BundlePathConstructor/BundlePathConstructor.h"
#include "game/Content/Model/Character/CharactersManifest.h"
#include "game/DataClasses/Chat/ContentStyleConfig.h"
#include "game/Managers/Localization/LocalizationManager.h"
#include "game/Protocol/NetworkException.h"
#include "game/Storage/AppPlayerPrefs.h"
#include "game/Storage/IStorage.h"
#include "game/Utils/Tirvo.h"

struct ContentStyleControllerData {
    std::optional<std::string> appliedStyleId;
    std::optional<std::string> langCode;
    RECORD(ContentStyleControllerData, appliedStyleId, langCode)
    SAVE_ITEM("ContentStyleControllerData")
};

/// Raises an error when these settings contain no playable characters.
static void CheckHasPeople(const BundleRef& settings, const std::string& language) {
    const std::string name = BundlePathConstructor::CharactersManifestPrefix + language;
    if (AssetBundleReader(settings).ReadText<CharactersManifest>(name).characters.empty())
        throw Error("there are no characters in " + name);
}

/// True when the whole file was downloaded, but it is no bundle.
static bool IsBadFile(const std::exception& error) {
    // The outermost NetworkException decides. Code 200 is HTTP success, so the trouble lies in the
    // content and not in the connection.
    if (const auto* failure = dynamic_cast<const NetworkException*>(&error)) return failure->code == "200";
    try {
        // Does nothing without a nested error, and the search then ends with false.
        std::rethrow_if_nested(error);
    } catch (const std::exception& inner) {
        return IsBadFile(inner);
    }
    return false;
}

ContentStyleController::ContentStyleController(IBundlesManager& bundlesManager, AnalyticsController& analytics,
                                               LocalizationManager& localization, const ContentStyleConfig& config,
                                               IStorage& storage, bool isFirstSession)
    : _bundlesManager(bundlesManager),
      _analyticsController(analytics),
      _localizationManager(localization),
      _config(config),
      _isFirstSession(isFirstSession),
      _styleData(storage.GetOrNew<ContentStyleControllerData>()) {
    LocalizationManager::OnLocalized.Add(this, &ContentStyleController::OnLocalized);
    // The lambda shares ownership of the data and reads it at each call. It sees later changes
    // because ApplyStyle and ResetStyle assign into the same object instead of replacing it.
    analytics.SetSource(StandardParameter::StyleId, [data = _styleData]() -> std::optional<EventParameter::Any> {
        if (data->appliedStyleId.value_or("").empty()) return std::nullopt;
        return *data->appliedStyleId;
    });
}

std::string ContentStyleController::AppliedStyleId() const {
    return _styleData->appliedStyleId.value_or("");
}

std::string ContentStyleController::AppliedLangCode() const {
    return _styleData->langCode.value_or("");
}

std::string ContentStyleController::AppliedStyleIdStatic() {
    const std::string copy = AppPlayerPrefs::GetString(StaticDataKey);
    if (copy.empty()) return "";
    try {
        return ReadJson<ContentStyleControllerData>(copy).appliedStyleId.value_or("");
    } catch (const std::exception& error) {
        Tirvo::LogError(fmt::format("Error while parse static data: {}", error.what()), LogChannel);
        return "";
    }
}

Task<BundleRef> ContentStyleController::TryApplyStyle(BundleRef gameSettings) {
    const BundleRef styled = co_await TryApplyStyleAccordingCurrentLanguage(gameSettings);
    if (!styled) ResetStyle();
    co_return styled;
}

Task<BundleRef> ContentStyleController::TryApplyStyleAccordingCurrentLanguage(BundleRef gameSettings) {
    // With isOnFirstLaunchOnly set, a later session goes on only if a style is already applied; a
    // second session without one gets null.
    const bool mayChoose = !_config.isOnFirstLaunchOnly || _isFirstSession || IsStyleApplied();
    if (!mayChoose || !_config.isEnabled) co_return nullptr;
    ReadManifest(gameSettings);
    // An applied style is looked up by its stored language. Lower case matters because the search
    // compares codes exactly: "EN" would not match a listed "en".
    const std::string language =
        Ascii::ToLower(IsStyleApplied() ? AppliedLangCode() : _localizationManager.CurrentLanguageCode());
    const StyleConfigVO* style = TryFindSuitableConfiguration(language);
    if (!style) co_return nullptr;

    // Copied because style points into _manifest, which another ReadManifest could reset while the
    // load below is suspended.
    const std::string styleId = style->styleId;
    const std::string bundleId = BundlePathConstructor::GetCharactersSourceBundlePathWithStyle(styleId);
    try {
        const BundleRef styled = co_await _bundlesManager.LoadAndReturnBundleOrNull(bundleId);
        if (!styled) co_return nullptr;
        CheckHasPeople(styled, language);
        ApplyStyle(styleId, language);
        co_return styled;
    } catch (const std::exception& cause) {
        // The start tries again after these errors. A style that isn't published or is damaged doesn't apply.
        const BundlesLoadingError error = ContentLoaderErrorHandler::LogException(std::current_exception());
        if (error == BundlesLoadingError::DiskStorage) throw;
        // A failed transfer is passed on and so skips ResetStyle, but a network error with code
        // 200 falls through to null, which drops the style.
        if (error == BundlesLoadingError::Network && !IsBadFile(cause)) throw;
    }
    co_return nullptr;
}

void ContentStyleController::ReadManifest(const BundleRef& gameSettings) {
    const AssetBundleReader reader(gameSettings);
    // Cleared first so that a missing, unreadable or invalid manifest can't leave the styles of an
    // earlier call in force.
    _manifest.reset();
    if (!reader.HasAsset(BundlePathConstructor::StylesManifestAssetName)) return;
    try {
        const auto manifest = reader.ReadText<StylesManifest>(BundlePathConstructor::StylesManifestAssetName);
        if (manifest.IsValid()) _manifest = manifest;
    } catch (const std::exception& error) {
        Tirvo::LogError(fmt::format("Can't read the styles: {}", error.what()), LogChannel);
    }
}

// The first match wins: with A for en and B for en and de, en gives A and de gives B. The pointer
// is valid until _manifest changes.
const StyleConfigVO* ContentStyleController::TryFindSuitableConfiguration(const std::string& language) const {
    if (!_manifest) return nullptr;
    for (const StyleConfigVO& style : _manifest->configurations) {
        if (!style.IsValid()) {
            Tirvo::LogError("Style configuration is invalid, check id, and languages list", LogChannel);
        } else if (std::ranges::find(style.languages, language) != style.languages.end()) {
            return &style;
        }
    }
    return nullptr;
}

void ContentStyleController::ApplyStyle(const std::string& styleId, const std::string& languageCode) {
    if (AppliedStyleId() != styleId) {
        _analyticsController.SendEvent("content_style_applied", "style_id", styleId);
        *_styleData = {styleId, languageCode};
    }
    // Written even for an unchanged style, which brings the copy back in line with the save data.
    AppPlayerPrefs::SetString(StaticDataKey, WriteJson(*_styleData));
    BundlePathConstructor::ApplyStyle(styleId);
}

void ContentStyleController::ResetStyle() {
    BundlePathConstructor::ResetStyle();
    const std::string old = AppliedStyleId();
    // AppliedStyleIdStatic takes empty text as no style. A player who never had a style gets no
    // key at all.
    if (!old.empty() || AppPlayerPrefs::HasKey(StaticDataKey)) AppPlayerPrefs::SetString(StaticDataKey, "");
    if (old.empty()) return;
    *_styleData = {};
    _analyticsController.SendEvent("content_style_reset", "style_id", old);
}

void ContentStyleController::OnLocalized() {
    // The next lookup uses the new language, so a style that doesn't list it is then no longer
    // found.
    if (IsStyleApplied()) _styleData->langCode = _localizationManager.CurrentLanguageCode();
}

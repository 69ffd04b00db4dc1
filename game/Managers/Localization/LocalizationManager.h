#pragma once

#include "engine/Core/Event.h"
#include "engine/Core/Record.h"
#include "engine/Core/Task.h"
#include "game/Managers/Localization/ILanguageProvider.h"
#include "game/Managers/Localization/LocPair.h"

#include <functional>
#include <memory>
#include <optional>
#include <string>
#include <string_view>
#include <unordered_map>
#include <vector>

class AnalyticsController;
class RemoteConfigController;
struct LocalizationOverridesConfig;

/// All texts of the game in the player's language. A language is available when it has both texts and characters. Its
/// code is upper case: "EN".
class LocalizationManager : public Referable {
public:
    static constexpr const char* LogChannel = "LocalizationManager";
    static constexpr const char* LOCALIZATION_ASSET_NAME = "localization.txt";
    static constexpr const char* LOCALIZATION_LOCAL_FILE_PATH = "Text/localization";
    static constexpr const char* LOCALIZATION_BUNDLE_FILE_PATH = "settings/localization";

    /// The language or its texts have changed. Visible texts have to be set again.
    static inline Event<> OnLocalized;
    /// Downloads the newest texts from the studio. Raises an error when there are none.
    using Download = std::function<Task<std::string>()>;

    explicit LocalizationManager(AnalyticsController& analytics) : _analytics(&analytics) {}

    /// Texts can be read before this call; the language can be chosen after it. `styleLanguage` is the language of a
    /// content style that has only one.
    Task<> Init(ILanguageProvider& languages, const RemoteConfigController& remoteConfig, Download download,
                std::string styleLanguage = "");

    /// Once the content is known, this also replaces a language that has no content any more.
    std::string CurrentLanguageCode();
    static std::string SystemLanguageCode();
    void SetLanguage(std::string_view code);
    /// For dates and names of months: the language as ICU calls it, "" before there is one.
    const std::string& CurrentCulture() const { return _currentCulture; }
    const std::vector<std::string>& AvailableLanguageCodes() const { return _availableLanguageCodes; }

    /// Nothing when there is no such text.
    std::optional<std::string> TryGetLocalizedValue(std::string_view key, bool logErrorOnMissingKey = false);
    /// A text with its placeholders filled in, or "[key]".
    std::string GetStringByKey(std::string_view key, const std::vector<LocPair>& pairs = {});

    /// Whether a number chooses between three forms, as in "1 письмо, 2 письма, 5 писем".
    bool UseSlavicPluralizationRules();
    static std::string_view GetPluralizedKey(std::string_view key1, std::string_view key24, std::string_view keyN,
                                             int value, bool isSlavic);

private:
    using Texts = std::unordered_map<std::string, std::string>;
    struct LocalizationData {
        std::int64_t timestamp = 0;
        std::unordered_map<std::string, Texts> translationDictionary;
        RECORD(LocalizationData, timestamp, translationDictionary)
    };

    LocalizationData& Data();
    bool IsUILanguageAvailable(const std::string& code);
    bool IsLanguageAvailable(const std::string& code);
    std::string ChooseBeforeInit(const std::string& saved);
    void SetCurrentLanguage(const std::string& code);
    void OnContentAvailableLanguagesUpdated(const std::vector<std::string>& codes) { _availableLanguageCodes = codes; }
    Task<> TryGetRemoteLocalization(Download download);
    std::string ApplyLocalizationOverride(std::string_view key, const std::string& language);

    AnalyticsController* _analytics;
    std::optional<LocalizationData> _currentLocData;
    std::shared_ptr<const LocalizationOverridesConfig> _localizationOverridesConfig;
    bool _overrideActivationEventIsSent = false;
    bool _isInitialized = false;
    std::string _currentLangCode;
    std::string _currentCulture;
    std::vector<std::string> _availableLanguageCodes{"EN", "JA", "ZH"};
};

/*
 * Chooses the player's language and looks up its texts. The texts are loaded from the local
 * resource on first use, so they can be read before Init. Init takes over the languages that have
 * content and the key overrides, settles the language and then merges downloaded texts. Each
 * lookup asks CurrentLanguageCode, which checks the saved choice against what is available now,
 * then swaps the key if an override exists, finds the text and fills its placeholders. OnLocalized
 * is raised after a new language is set or a download is merged.
 */
#include "game/Managers/Localization/LocalizationManager.h"

#include "engine/Assets/Resources.h"
#include "engine/Core/Ascii.h"
#include "engine/Core/RecordJson.h"
#include "game/Analytics/AnalyticsController.h"
#include "game/Managers/Localization/LocalizationOverridesConfig.h"
#include "game/Managers/Localization/LocalizationUtililty.h"
#include "game/Managers/RemoteConfig/ConfigRecord.h"
#include "game/Managers/RemoteConfig/RemoteConfigController.h"
#include "game/Storage/AppPlayerPrefs.h"
#include "game/Utils/Tirvo.h"
#include "services/Services.h"

#include <algorithm>
#include <cstdlib>

// Names the preference that stores the chosen language code, such as "EN".
static constexpr const char* LanguageKey = "localization.txt";
static const ConfigRecord<LocalizationOverridesConfig> overrides("localization_keys_override");

Task<> LocalizationManager::Init(ILanguageProvider& languages, const RemoteConfigController& remoteConfig,
                                 Download download, std::string styleLanguage) {
    if (_isInitialized) co_return;
    // Must be set before the language is chosen: SetLanguage refuses to work without it, and
    // CurrentLanguageCode would only guess. It also makes a second call return at once, even while
    // the first still waits for its download.
    _isInitialized = true;
    if (languages.AvailableLanguageCodes()) _availableLanguageCodes = *languages.AvailableLanguageCodes();
    languages.OnAvailableLanguagesUpdated.Add(this, &LocalizationManager::OnContentAvailableLanguagesUpdated);
    _localizationOverridesConfig = remoteConfig.GetObject<LocalizationOverridesConfig>("localization_keys_override");

    SetLanguage(styleLanguage.empty() ? CurrentLanguageCode() : styleLanguage);
    co_await TryGetRemoteLocalization(std::move(download));
}

Task<> LocalizationManager::TryGetRemoteLocalization(Download download) {
    try {
        const auto remote = ReadJson<LocalizationData>(co_await download());
        // Equal timestamps are merged, too. Texts are replaced key by key, so a key that the
        // download lacks keeps its local text. An older download ends here without OnLocalized,
        // since nothing has changed.
        if (remote.timestamp < Data().timestamp) co_return;
        for (const auto& [language, texts] : remote.translationDictionary)
            for (const auto& [key, text] : texts)
                Data().translationDictionary[language][key] = text;
    } catch (const std::exception& error) {
        Tirvo::LogError(fmt::format("Can't load localization bundle! Reason {} Loaded from local path.", error.what()),
                        LogChannel);
        co_return;
    }
    OnLocalized();
}

LocalizationManager::LocalizationData& LocalizationManager::Data() {
    if (!_currentLocData)
        _currentLocData = ReadJson<LocalizationData>(Resources::ReadText(LOCALIZATION_LOCAL_FILE_PATH));
    return *_currentLocData;
}

bool LocalizationManager::IsUILanguageAvailable(const std::string& code) {
    return Data().translationDictionary.contains(code);
}

bool LocalizationManager::IsLanguageAvailable(const std::string& code) {
    return std::ranges::count(_availableLanguageCodes, code) && IsUILanguageAvailable(code);
}

std::string LocalizationManager::SystemLanguageCode() {
    return Ascii::ToUpper(
        LocalizationUtililty::GetIsoCodeFromSystemLanguageOrDefault(Services::Device().SystemLanguage()));
}

// This can do more than read: after Init, if the saved language isn't available, it may save
// another one and raise OnLocalized. Suppose "FR" is saved, the device is German, and only "EN"
// and "JA" are available: neither "FR" nor "DE" passes, so "EN" is chosen. Before Init the result
// is a guess that isn't saved.
std::string LocalizationManager::CurrentLanguageCode() {
    const std::string saved = AppPlayerPrefs::GetString(LanguageKey, "");
    if (IsLanguageAvailable(saved)) {
        // Brings the fields in line with the saved code without raising OnLocalized. The culture
        // has to follow the code, or dates would appear in another language than the texts.
        if (_currentLangCode != saved) {
            _currentLangCode = saved;
            _currentCulture = Ascii::ToLower(saved);
        }
        return saved;
    }
    if (!_isInitialized) return ChooseBeforeInit(saved);

    const std::string system = SystemLanguageCode();
    SetCurrentLanguage(IsLanguageAvailable(system) ? system : "EN");
    // The texts are available even while no language has content.
    return _currentLangCode.empty() ? ChooseBeforeInit(saved) : _currentLangCode;
}

std::string LocalizationManager::ChooseBeforeInit(const std::string& saved) {
    if (IsUILanguageAvailable(saved)) return saved;
    const std::string system = SystemLanguageCode();
    return IsUILanguageAvailable(system) ? system : "EN";
}

void LocalizationManager::SetCurrentLanguage(const std::string& code) {
    if (code == _currentLangCode || !IsLanguageAvailable(code)) return;
    // The code is saved before OnLocalized is raised, because listeners that read texts again
    // reach CurrentLanguageCode, which starts from the saved value and would otherwise still find
    // the old one.
    AppPlayerPrefs::SetString(LanguageKey, code);
    _currentLangCode = code;
    _currentCulture = Ascii::ToLower(code);
    OnLocalized();
}

void LocalizationManager::SetLanguage(std::string_view code) {
    if (!_isInitialized) {
        Tirvo::LogError("Try set language while not initialized", LogChannel);
        return;
    }
    // Available codes are upper case, so "de" is treated as "DE". An unavailable code leaves the
    // language as it is.
    const std::string upper = Ascii::ToUpper(code);
    if (upper != CurrentLanguageCode()) SetCurrentLanguage(upper);
}

std::optional<std::string> LocalizationManager::TryGetLocalizedValue(std::string_view key, bool logErrorOnMissingKey) {
    const std::string language = CurrentLanguageCode();
    // The replacement is the only key looked up and the one named in the log. Neither the original
    // key nor another language is tried when its text is missing.
    const std::string used = ApplyLocalizationOverride(key, language);
    const auto texts = Data().translationDictionary.find(language);
    if (texts != Data().translationDictionary.end()) {
        const auto text = texts->second.find(used);
        if (text != texts->second.end()) return text->second;
    }

    if (logErrorOnMissingKey)
        Tirvo::LogError(fmt::format("Can't find key: {} for language code: {}", used, language), LogChannel);
    return std::nullopt;
}

std::string LocalizationManager::ApplyLocalizationOverride(std::string_view key, const std::string& language) {
    std::string used(key);
    if (!_localizationOverridesConfig) return used;
    const auto& [counted, replaced] =
        std::tie(_localizationOverridesConfig->keysForActivationEvents, _localizationOverridesConfig->keyOverrides);

    const auto keys = counted.find(language);
    // One event stands for all counted keys during this object's life. The key is compared before
    // it is replaced, so the config has to list original keys here.
    if (!_overrideActivationEventIsSent && keys != counted.end() && std::ranges::count(keys->second, key)) {
        try {
            _analytics->SendEvent("localization_override_activation_event");
            _overrideActivationEventIsSent = true;
        } catch (const std::exception&) {
            // The next use tries again.
        }
    }
    if (const auto others = replaced.find(language); others != replaced.end())
        if (const auto other = others->second.find(used); other != others->second.end() && !other->second.empty())
            return other->second;
    return used;
}

static void ApplyLocPair(std::string& text, const LocPair& pair) {
    const std::string placeholder = "${" + pair.Key + "}";
    // The search goes on behind the inserted text. A substitution that contains its own
    // placeholder is therefore not expanded again, which would never end.
    for (std::size_t at = 0; (at = text.find(placeholder, at)) != std::string::npos; at += pair.Substitution.size())
        text.replace(at, placeholder.size(), pair.Substitution);
    // If the text is nothing but whitespace, the search gives npos and the whole text is erased.
    text.erase(0, text.find_first_not_of(" \t\r\n"));
}

std::string LocalizationManager::GetStringByKey(std::string_view key, const std::vector<LocPair>& pairs) {
    if (key.empty()) return "";
    std::optional<std::string> text = TryGetLocalizedValue(key, true);
    if (!text) {
        Tirvo::LogError(fmt::format("Couldn't find localized string with key \"{}\" for language code: {}", key,
                                    CurrentLanguageCode()),
                        LogChannel);
        return fmt::format("[{}]", key);
    }
    for (const LocPair& pair : pairs)
        ApplyLocPair(*text, pair);
    return *text;
}

bool LocalizationManager::UseSlavicPluralizationRules() {
    const std::string language = CurrentLanguageCode();
    return language == "RU" || language == "PL" || language == "CS";
}

std::string_view LocalizationManager::GetPluralizedKey(std::string_view key1, std::string_view key24,
                                                       std::string_view keyN, int value, bool isSlavic) {
    // The remainder is taken before the absolute value, because std::abs of the smallest int would
    // overflow. -21 gives 21 here.
    const int hundred = std::abs(value % 100);
    const int ten = hundred % 10;
    if (!isSlavic) return value == 1 || value == -1 ? key1 : keyN;
    // Numbers ending in 10 to 19 take keyN whatever their last digit: 112 gives 12 here, although
    // it ends in 2. Of the others, 21 takes key1, 23 takes key24, and 25 and 30 take keyN.
    if (hundred / 10 == 1) return keyN;
    return ten == 1 ? key1 : ten >= 2 && ten <= 4 ? key24 : keyN;
}

/*
 * Picks a title and a body for a notification and fills in their tokens, or gives nothing when a
 * needed value is missing. `TryGetNotificationContent` takes a random pair of text keys, gets the
 * localized texts and passes each to `FillIn`, which asks `FindReplacement` about one token after
 * another. An empty answer travels back through both and drops the whole notification text, so a
 * title isn't returned without its body.
 */
#include "game/Managers/Notifications/NotificationContent.h"

#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/DataClasses/EpicCharacters/EpicCharactersConfig.h"
#include "game/Extensions/RandomExtensions.h"
#include "game/Game.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/Localization/LocalizationManager.h"
#include "game/Managers/Notifications/NotificationScheduler.h"
#include "game/Utils/Tirvo.h"

#include <regex>

// The keys are token names without their braces: `{fire}` in a text finds `fire`.
static constexpr std::pair<std::string_view, std::string_view> Emojis[] = {
    {"eyes", "\U0001F440"},         {"heart_eyes", "\U0001F60D"},    {"scream", "\U0001F631"},
    {"heart", "\U00002764"},        {"pray", "\U0001F64F"},          {"smile", "\U0001F604"},
    {"fire", "\U0001F525"},         {"wink", "\U0001F609"},          {"yum", "\U0001F60B"},
    {"gift", "\U0001F381"},         {"bulb", "\U0001F4A1"},          {"eggplant", "\U0001F346"},
    {"star", "\U00002B50"},         {"kissing_heart", "\U0001F618"}, {"blush", "\U0001F60A"},
    {"relaxed", "\U0000263A"},      {"flushed", "\U0001F633"},       {"sweat_smile", "\U0001F605"},
    {"cold_sweat", "\U0001F630"},   {"sob", "\U0001F62D"},           {"joy", "\U0001F602"},
    {"sunglasses", "\U0001F60E"},   {"sweat_drops", "\U0001F4A6"},   {"smirk", "\U0001F60F"},
    {"broken_heart", "\U0001F494"}, {"speak_no_evil", "\U0001F64A"}, {"interrobang", "\U00002049"},
    {"sparkles", "\U00002728"},     {"kiss", "\U0001F48B"},          {"shock", "\U0001F92D"},
};

/// Empty when the value isn't known: then the whole text can't be used.
static std::optional<std::string> FindReplacement(const std::string& token, const NotificationEventData& data) {
    if (token == "{CHAR_NAME}") {
        if (!data.RelatedChar || data.RelatedChar->CharNameShort.empty()) return {};
        return data.RelatedChar->CharNameShort;
    }
    if (token == "${coefficient}") {
        const auto* prices = Game::GameBalance()->EpicCharactersConfig();
        // Without the config the text is still used, with a 0 as the discount.
        return std::to_string(prices ? prices->GetDiscount(EpicCharacterDiscountType::LiveOpsSale) : 0);
    }
    // Cuts off the first and last characters, so `{wink}` becomes `wink`.
    const std::string name = token.substr(1, token.size() - 2);
    for (const auto& [known, emoji] : Emojis)
        if (known == name) return std::string(emoji);
    Tirvo::LogError("Couldn't find " + name + " emoji in unicode dict", NotificationManager::LogChannel);
    // An unknown emoji is logged and left out, but the text stays usable, unlike one that lacks
    // the character's name.
    return "";
}

static std::optional<std::string> FillIn(const std::string& text, const NotificationEventData& data) {
    // Matches `{name}` and `${name}` with letters, digits and underscores inside; `{two words}`
    // has a space and stays in the text as it is. Being static, the pattern is compiled only once.
    static const std::regex token(R"(\$?\{\w+\})");
    std::string filled;
    auto rest = text.begin();
    for (std::sregex_iterator found(text.begin(), text.end(), token), end; found != end; ++found) {
        const std::optional<std::string> replacement = FindReplacement(found->str(), data);
        if (!replacement) return {};
        // Adds the plain text since the last token, then the replacement. For `Hi {fire}!` this
        // gives `Hi ` and the emoji; the `!` follows after the loop.
        filled.append(rest, (*found)[0].first) += *replacement;
        rest = (*found)[0].second;
    }
    return filled.append(rest, text.end());
}

std::optional<NotificationContent::Texts> NotificationContent::TryGetNotificationContent(
    const NotificationEventData& data) const {
    const auto* config = _manager.TryGetConfig(data.Type);
    if (!config || config->Contents.empty()) {
        Tirvo::LogError("Cannot find meta data for push type " + data.Type, NotificationManager::LogChannel);
        return {};
    }
    // Title and body come from the same entry, so they fit each other.
    const NotificationManager::ContentData keys = GetRandomElement(config->Contents);
    LocalizationManager& texts = *Game::LocalizationManager();
    const std::optional<std::string> title = texts.TryGetLocalizedValue(keys.Title, true);
    const std::optional<std::string> body = texts.TryGetLocalizedValue(keys.Body, true);
    // No other entry is tried when a text is missing, so a later call for the same type can still
    // succeed with a different pick.
    if (!title || !body) return {};
    std::optional<std::string> filledTitle = FillIn(*title, data);
    std::optional<std::string> filledBody = FillIn(*body, data);
    if (!filledTitle || !filledBody) return {};
    return Texts{std::move(*filledTitle), std::move(*filledBody)};
}

/*
 * Builds the parameter lists of events and passes them to the analytics and attribution services
 * in the form each accepts. `SendEvent` is the usual way in: it checks the name and the enabled
 * flag, adds the standard parameters, and hands the list to one sender or both. The standard
 * values come from sources that managers register, and are read anew for each event that needs
 * them. Errors of the services are logged, while an empty name or a repeated attribution parameter
 * throws to the caller.
 */
#include "game/Analytics/AnalyticsController.h"

#include "engine/Core/Error.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Player/Player.h"
#include "game/Purchases/PurchaseSourceInfo.h"
#include "game/Utils/Tirvo.h"

#include <fmt/format.h>

// Matched with the sources by position, so a new `StandardParameter` needs its key at the same
// place here and room in `_sources`.
static constexpr std::array StandardKeys{"language",  "app_language", "version",          "solvency_rate_value",
                                         "used_id",   "diamonds",     "gender_preferred", "linked_account",
                                         "server_id", "style_id",     "shop_level"};

/// All calls of a service go through this. A failure is only logged: the feature that reports something may just have
/// paid a reward, and has to go on.
template <class Call>
static void TryService(const Call& call) {
    try {
        call();
    } catch (const std::exception& error) {
        Tirvo::LogError(std::string("A service failed: ") + error.what(), AnalyticsController::LogChannel);
    }
}

AnalyticsController::AnalyticsController() {
    SetSource(StandardParameter::Language, [] { return Services::Device().SystemLanguage(); });
    SetSource(StandardParameter::Version, [] { return Services::Device().AppVersion(); });
    // Stands in until a manager sets the real source, so the key is sent from the start.
    SetSource(StandardParameter::SolvencyRate, [] { return std::string("not_defined"); });
}

AnalyticsController::Parameters AnalyticsController::BuildStandartParameters() const {
    Parameters parameters;
    for (std::size_t i = 0; i < _sources.size(); ++i) {
        std::optional<EventParameter::Any> value;
        // A source that throws leaves the value empty and costs only its own parameter; the rest
        // of the event is still sent.
        if (_sources[i]) TryService([&] { value = _sources[i](); });
        if (value) parameters.emplace_back(StandardKeys[i], *value);
    }
    return parameters;
}

void AnalyticsController::SendEvent(const std::string& name, AnalyticsOptions options, const Parameters& parameters) {
    // Checked before the enabled flag, so a wrong call shows up even while analytics is off.
    if (name.empty()) throw Error("The event name cannot be empty");
    if (!_isEnabled) return;
    const auto has = [options](AnalyticsOptions flag) {
        return (static_cast<int>(options) & static_cast<int>(flag)) != 0;
    };
    // The sources are left alone only if both services want the short list. `SendClearEvent`
    // therefore passes both clear flags although it sends to one service: 1 | 12 is 13, which
    // holds 4 and 8 but not 2.
    const bool isShort = has(AnalyticsOptions::FirebaseClear) && has(AnalyticsOptions::AppsflyerClear);
    Parameters all = parameters;
    if (!isShort) {
        const Parameters standard = BuildStandartParameters();
        all.insert(all.end(), standard.begin(), standard.end());
    }
    if (has(AnalyticsOptions::FirebaseEvent))
        SendFirebaseEvent(name, has(AnalyticsOptions::FirebaseClear) ? parameters : all);
    if (has(AnalyticsOptions::AppsflyerEvent))
        SendAppsflyerEvent(name, has(AnalyticsOptions::AppsflyerClear) ? parameters : all);
}

void AnalyticsController::SendClearEvent(const std::string& name, const Parameters& parameters) {
    SendEvent(name, AnalyticsOptions::FirebaseEvent | AnalyticsOptions::Clear, parameters);
}

void AnalyticsController::UpdateUserProperties(const Player& player) {
    TryService([&] {
        Services::Analytics().SetUserProperty("reg_date", GetDateString(player.InstallDate()));
        Services::Analytics().SetUserProperty("max_payment", fmt::format("{}", player.MaxPayment()));
    });
}

AnalyticsController::Parameters AnalyticsController::CreateCharacterEventParameters(
    const ISwipeableObject& info, const Parameters& additionalParameters) {
    Parameters parameters{{"character_name", info.CharName}, {"character_id", info.Id}};
    if (const auto* person = dynamic_cast<const CharacterInfo*>(&info)) {
        // Only characters have these fields; other cards keep the name and the id.
        parameters.insert(parameters.end(), {{"premium", person->IsPremium()},
                                             {"heat_level", std::int32_t{person->Heatlevel}},
                                             {"epic", person->IsEpic()},
                                             {"ultimate", person->IsUltimate()},
                                             {"gender", person->SexTag},
                                             {"lgbt", person->IsLgbt},
                                             {"group_id", person->GroupId}});
    }
    parameters.insert(parameters.end(), additionalParameters.begin(), additionalParameters.end());
    return parameters;
}

void AnalyticsController::FillWithCharacterParameters(Parameters& parameters, const PurchaseSourceInfo& info) {
    // The name, id, gender and lgbt keys also occur in `CreateCharacterEventParameters`. A list
    // filled by both would repeat them, which `SendAppsflyerEvent` rejects.
    parameters.insert(parameters.end(), {{"source", info.Source},
                                         {"type", info.Type},
                                         {"character_name", info.CharName},
                                         {"character_id", info.CharId},
                                         {"lgbt", info.IsLgbtCharacter},
                                         {"gender", info.SexTag}});
}

std::string AnalyticsController::GetDateString(const Date& date) {
    // The month comes first, so 03/05/2024 is the 5th of March.
    return fmt::format("{:02}/{:02}/{:04} {:02}:{:02}:{:02}", date.Month(), date.Day(), date.Year(), date.Hour(),
                       date.Minute(), date.Second());
}

/// The service accepts 99 characters, however many bytes they have.
static std::string Shorten(const std::string& text) {
    std::size_t letters = 0, cut = 0;
    for (std::size_t at = 0; at < text.size(); ++at) {
        // In UTF-8 the bytes after the first of a character have the form 10xxxxxx. Skipping them
        // counts characters and keeps the cut from splitting one.
        if ((text[at] & 0xC0) == 0x80) continue;
        // Remembers where the 97th character begins. Once a 100th is found, the first 96 and three
        // dots make exactly 99; a text of 99 characters is returned whole.
        if (letters == 96) cut = at;
        if (++letters == 100) return text.substr(0, cut) + "...";
    }
    return text;
}

/// 64-bit integers and fractions stay numbers. Everything else becomes a text, and long texts are cut.
static AnalyticsService::Value ToServiceValue(const EventParameter::Any& any) {
    // A new kind in `EventParameter::Any` needs its own overload here, or an implicit conversion
    // may pick another one.
    struct {
        AnalyticsService::Value operator()(std::monostate) const { return {}; }
        AnalyticsService::Value operator()(bool value) const { return std::string(value ? "True" : "False"); }
        AnalyticsService::Value operator()(std::int32_t value) const { return std::to_string(value); }
        AnalyticsService::Value operator()(std::int64_t value) const { return value; }
        // Widened to double, the only fraction type used for the services.
        AnalyticsService::Value operator()(float value) const { return static_cast<double>(value); }
        AnalyticsService::Value operator()(double value) const { return value; }
        AnalyticsService::Value operator()(const Date& value) const {
            return AnalyticsController::GetDateString(value);
        }
        AnalyticsService::Value operator()(const std::string& value) const { return Shorten(value); }
    } convert;
    return std::visit(convert, any);
}

void AnalyticsController::SendFirebaseEvent(const std::string& name, const Parameters& parameters) {
    AnalyticsService::Parameters typed;
    for (const EventParameter& parameter : parameters)
        typed.emplace_back(parameter.key, ToServiceValue(parameter.value));
    TryService([&] { Services::Analytics().LogEvent(name, typed); });
}

/// The attribution service gets all numbers as numbers, and texts of any length.
static AnalyticsService::Value ToTrackedValue(const EventParameter::Any& any) {
    // Handled before the general conversion, which would turn a 32-bit 7 into the text "7" and cut
    // long texts. Other kinds are the same for both services, so a bool is still "True" or
    // "False".
    if (const auto* number = std::get_if<std::int32_t>(&any)) return std::int64_t{*number};
    if (const auto* text = std::get_if<std::string>(&any)) return *text;
    return ToServiceValue(any);
}

// The keys must be unique, also against the standard ones: an event with its own "version" throws
// unless it is sent with AppsflyerClear. The check stands outside `TryService`, so the error
// reaches the caller; when `SendEvent` addresses both services, the first has already been called
// by then.
void AnalyticsController::SendAppsflyerEvent(const std::string& name, const Parameters& parameters) {
    InstallAttribution::Parameters values;
    for (const EventParameter& parameter : parameters)
        if (!values.emplace(parameter.key, ToTrackedValue(parameter.value)).second)
            throw Error("The event " + name + " names \"" + parameter.key + "\" twice");
    TryService([&] { Services::Attribution().TrackEvent(name, values); });
}

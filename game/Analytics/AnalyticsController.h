#pragma once

#include "engine/Core/Date.h"
#include "engine/Core/Record.h"
#include "engine/Core/Ref.h"
#include "services/Services.h"

#include <array>
#include <functional>
#include <optional>
#include <string>
#include <variant>
#include <vector>

class Player;
class ISwipeableObject;
struct PurchaseSourceInfo;

/// One parameter of an event, with a value of any kind.
struct EventParameter {
    using Any = std::variant<std::monostate, bool, std::int32_t, std::int64_t, float, double, std::string, Date>;

    EventParameter(std::string key, Any value) : key(std::move(key)), value(std::move(value)) {}
    template <IsNamedEnum E>
    EventParameter(std::string key, E value) : key(std::move(key)), value(std::string(NameOf(value))) {}
    EventParameter(std::string key, const char* value) : key(std::move(key)), value(std::string(value)) {}

    std::string key;
    Any value;
};

/// The services that get an event, and whether the standard parameters are added.
enum class AnalyticsOptions {
    FirebaseEvent = 1,
    AppsflyerEvent = 2,
    FirebaseClear = 4,
    AppsflyerClear = 8,
    All = 3,
    Clear = 12,
    AllClear = 15
};
constexpr AnalyticsOptions operator|(AnalyticsOptions a, AnalyticsOptions b) {
    return static_cast<AnalyticsOptions>(static_cast<int>(a) | static_cast<int>(b));
}

/// The parameters that are added to every event, in this order.
enum class StandardParameter {
    Language,
    AppLanguage,
    Version,
    SolvencyRate,
    UserId,
    Diamonds,
    GenderPreferred,
    LinkedAccount,
    ServerId,
    StyleId,
    ShopLevel
};

/// Sends the analytics events of the game.
class AnalyticsController : public Referable {
public:
    static constexpr const char* LogChannel = "Analytics";
    using Parameters = std::vector<EventParameter>;
    /// Returns the value of a parameter, or nothing while it has none.
    using Source = std::function<std::optional<EventParameter::Any>()>;

    AnalyticsController();

    void SendEvent(const std::string& name, AnalyticsOptions options, const Parameters& parameters);
    void SendEvent(const std::string& name, const Parameters& parameters = {}) {
        SendEvent(name, AnalyticsOptions::FirebaseEvent, parameters);
    }
    void SendEvent(const std::string& name, const std::string& parameter, EventParameter::Any value) {
        SendEvent(name, Parameters{{parameter, std::move(value)}});
    }
    /// Without the standard parameters.
    void SendClearEvent(const std::string& name, const Parameters& parameters);
    /// Sets the user properties at the service.
    void UpdateUserProperties(const Player& player);
    void SetEnabled(bool enabled) { _isEnabled = enabled; }

    /// Called by the manager that has the value.
    void SetSource(StandardParameter parameter, Source source) {
        _sources[static_cast<std::size_t>(parameter)] = std::move(source);
    }
    Parameters BuildStandartParameters() const;
    /// The parameters that describe a card of the deck. Characters have more of them than other cards.
    static Parameters CreateCharacterEventParameters(const ISwipeableObject& info,
                                                     const Parameters& additionalParameters = {});
    /// Adds the place of a purchase, and the character for which it was made.
    static void FillWithCharacterParameters(Parameters& parameters, const PurchaseSourceInfo& info);
    /// "03/05/2024 09:30:00"
    static std::string GetDateString(const Date& date);

    void SendFirebaseEvent(const std::string& name, const Parameters& parameters);
    void SendAppsflyerEvent(const std::string& name, const Parameters& parameters);

private:
    bool _isEnabled = true;
    std::array<Source, 11> _sources;
};

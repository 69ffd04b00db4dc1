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

/// One key of an event, with a value of any kind.
struct EventParameter {
    using Any = std::variant<std::monostate, bool, std::int32_t, std::int64_t, float, double, std::string, Date>;

    EventParameter(std::string key, Any value) : key(std::move(key)), value(std::move(value)) {}
    template <IsNamedEnum E>
    EventParameter(std::string key, E value) : key(std::move(key)), value(std::string(NameOf(value))) {}
    EventParameter(std::string key, const char* value) : key(std::move(key)), value(std::string(value)) {}

    std::string key;
    Any value;
};

/// Where an event goes, and whether what every event carries comes with it.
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

/// What every event carries, in this order.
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

/// Every event of the game goes through here.
class AnalyticsController : public Referable {
public:
    static constexpr const char* LogChannel = "Analytics";
    using Parameters = std::vector<EventParameter>;
    /// A value, or nothing while there is none to tell.
    using Source = std::function<std::optional<EventParameter::Any>()>;

    AnalyticsController();

    void SendEvent(const std::string& name, AnalyticsOptions options, const Parameters& parameters);
    void SendEvent(const std::string& name, const Parameters& parameters = {}) {
        SendEvent(name, AnalyticsOptions::FirebaseEvent, parameters);
    }
    void SendEvent(const std::string& name, const std::string& parameter, EventParameter::Any value) {
        SendEvent(name, Parameters{{parameter, std::move(value)}});
    }
    /// Without what every event carries.
    void SendClearEvent(const std::string& name, const Parameters& parameters);
    /// What the service remembers of the player.
    void UpdateUserProperties(const Player& player);
    void SetEnabled(bool enabled) { _isEnabled = enabled; }

    /// The manager that knows a value hands it in here.
    void SetSource(StandardParameter parameter, Source source) {
        _sources[static_cast<std::size_t>(parameter)] = std::move(source);
    }
    Parameters BuildStandartParameters() const;
    /// What events say of a card of the deck; of a person more than of other cards.
    static Parameters CreateCharacterEventParameters(const ISwipeableObject& info,
                                                     const Parameters& additionalParameters = {});
    /// Where something was bought, and because of whom.
    static void FillWithCharacterParameters(Parameters& parameters, const PurchaseSourceInfo& info);
    /// "03/05/2024 09:30:00"
    static std::string GetDateString(const Date& date);

    void SendFirebaseEvent(const std::string& name, const Parameters& parameters);
    void SendAppsflyerEvent(const std::string& name, const Parameters& parameters);

private:
    bool _isEnabled = true;
    std::array<Source, 11> _sources;
};

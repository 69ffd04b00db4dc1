#pragma once

#include "services/Slot.h"

#include <functional>
#include <map>
#include <memory>
#include <string>

/// Reports to a social network with the game's adverts that the game is played and paid for.
class SocialNetwork {
public:
    using Parameters = std::map<std::string, std::string>;

    virtual ~SocialNetwork() = default;
    virtual bool IsInitialized() const = 0;
    virtual void Init(std::function<void()> onComplete) = 0;
    virtual void ActivateApp() = 0;
    virtual void LogPurchase(float amount, const std::string& currency, const Parameters& parameters) = 0;
};

namespace Services {

inline ::SocialNetwork& SocialNetwork() {
    return Get<::SocialNetwork>();
}

}  // namespace Services

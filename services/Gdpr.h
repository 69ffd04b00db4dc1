#pragma once

#include "engine/Core/Record.h"
#include "engine/Core/Task.h"
#include "services/Slot.h"

#include <memory>
#include <string>

/// Why the player has to agree.
enum class KVODGDPRShowReason { None, Initial, VersionUpdate, PublisherUpdate };
DESCRIBE_ENUM(KVODGDPRShowReason, None, Initial, VersionUpdate, PublisherUpdate)

struct KVODGDPRAgreement {
    enum class Law { None = 0, Gdpr = 1, Pipa = 2 };

    std::uint32_t Version = 0;
    std::uint32_t Date = 0;
    std::string Publisher;
    Law Regulation = Law::None;
};

/// Stores whether the player has agreed to the studio's use of personal data.
class KVODGDPR {
public:
    virtual ~KVODGDPR() = default;
    /// Called first. The secret must never be logged.
    virtual void Setup(const std::string& appId, const std::string& secret) = 0;
    /// `None` when there is nothing to agree to.
    virtual Task<KVODGDPRShowReason> ShouldShowAgreement() = 0;
    virtual void OnAgreementAccepted(bool advertising) = 0;

    /// The agreement of the last answer.
    KVODGDPRAgreement Agreement;
};

namespace Services {

inline KVODGDPR& Gdpr() {
    return Get<KVODGDPR>();
}

}  // namespace Services

#pragma once

#include "services/Gdpr.h"

/// Remembers the agreement in a file. Whoever wants to be asked again deletes it, or writes a reason into it:
///
///     {"ask": "VersionUpdate"}
class LocalGdpr : public KVODGDPR {
public:
    explicit LocalGdpr(std::string file) : _file(std::move(file)) {}

    void Setup(const std::string&, const std::string&) override {}
    Task<KVODGDPRShowReason> ShouldShowAgreement() override { co_return Read().ask; }
    void OnAgreementAccepted(bool advertising) override;

private:
    struct Agreement {
        KVODGDPRShowReason ask = KVODGDPRShowReason::Initial;
        bool advertising = false;
        RECORD(Agreement, ask, advertising)
    };

    Agreement Read() const;

    std::string _file;
};

#pragma once

#include "services/Publisher.h"

class KVODerviceAndroid : public KVODervice {
public:
    void Initialize(const KVODerviceParams& parameters,
                    const std::vector<KVODExternalSDKSettings>& externalSettings) override;
    void CheckIntegration(std::function<void(KVODIntegrationCheckResult)> resultsHandler) override;
};

class KVODUsersAndroid : public KVODUsers {
public:
    void SetUserId(const std::string& userId) override;
};

/// Starts the optional modules of the publisher's services.
class MobileModuleManager {
public:
    struct Module {
        const char* Name;
        void (*StartModule)();
    };

    /// A missing module is logged, and doesn't prevent the others from starting.
    static void Launch(const std::vector<Module>& modules);
};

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

/// Starts what may come along with the publisher's services, or not.
class MobileModuleManager {
public:
    struct Module {
        const char* Name;
        void (*StartModule)();
    };

    /// One that is missing is logged, and keeps no other from starting.
    static void Launch(const std::vector<Module>& modules);
};

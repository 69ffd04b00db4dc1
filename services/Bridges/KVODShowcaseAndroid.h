/*
 * Declares the Android side of the showcase service, without state.
 */
#pragma once

#include "services/Showcase.h"

class KVODShowcaseAndroid : public KVODShowcase {
public:
    void SetDelegate(Delegate<IKVODShowcaseDelegate> delegate) override;
    void Present(std::function<void()> completion) override;
};

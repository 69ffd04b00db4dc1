#pragma once

struct MediatedAd;

/// Tells the publisher's services about each advert that is ready.
class KVODIronSource {
public:
    static void StartModule();
    static void OnAdLoaded(const MediatedAd& adInfo);
};

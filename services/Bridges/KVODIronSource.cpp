/*
 * Forwards loaded adverts to the Java side as JSON. StartModule subscribes OnAdLoaded to three
 * events of the ad mediation; from then on each event has its advert turned into a dictionary and
 * sent as text.
 */
#include "services/Bridges/KVODIronSource.h"

#include "services/Ads.h"
#include "services/DictionaryExtension.h"
#include "services/Java/Java.h"
#include "services/Java/Packages.h"

static Json ToDict(const MediatedAd& ad) {
    // An absent revenue becomes an empty Json instead of 0, so an unknown amount stays apart from
    // an advert that earned nothing.
    const auto number = [](const std::optional<double>& value) { return value ? Json(*value) : Json(); };
    return {{"auctionId", ad.auctionId},
            {"adUnit", ad.adUnit},
            {"country", ad.country},
            {"ab", ad.ab},
            {"segmentName", ad.segmentName},
            {"adNetwork", ad.adNetwork},
            {"instanceName", ad.instanceName},
            {"instanceId", ad.instanceId},
            {"revenue", number(ad.revenue)},
            {"precision", ad.precision},
            {"lifetimeRevenue", number(ad.lifetimeRevenue)},
            {"encryptedCPM", ad.encryptedCPM}};
}

void KVODIronSource::StartModule() {
    // The subscriptions are tied to the address of this object, so it is static and outlives the
    // call.
    static const Referable listener;
    AdMediation& ads = Services::Ads();
    for (Event<MediatedAd>* event : {&ads.OnInterstitialReady, &ads.OnVideoAvailable, &ads.OnVideoReady})
        event->Add(&listener, &KVODIronSource::OnAdLoaded);
}

void KVODIronSource::OnAdLoaded(const MediatedAd& adInfo) {
    Java::CallStatic(KVODClass("IronSourceUtils"), "onAdLoaded", DictionaryExtension::ToJson(ToDict(adInfo)));
}

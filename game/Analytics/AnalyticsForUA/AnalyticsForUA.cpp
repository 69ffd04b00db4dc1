/*
 * Reports the revenue of each advert at once, and again in sums that pass a small bound. An
 * impression enters through the handler, which checks it, sends two events for it and adds it to
 * two independent sums kept in AppPlayerPrefs, so they survive a restart.
 */
#include "game/Analytics/AnalyticsForUA/AnalyticsForUA.h"

#include "game/Game.h"
#include "game/Storage/AppPlayerPrefs.h"
#include "game/Utils/Tirvo.h"
#include "services/Ads.h"

#include <cmath>

static void SendImpression(const char* name, const MediatedAd& ad, double value) {
    Game::AnalyticsController()->SendClearEvent(name, {{"ad_platform", "ironSource"},
                                                       {"ad_source", ad.adNetwork},
                                                       {"ad_unit_name", ad.adUnit},
                                                       {"ad_format", ad.instanceName},
                                                       {"placement", ad.placement},
                                                       {"currency", "USD"},
                                                       AnalyticsForUA::MakeValueParam(value)});
}

static void AddUp(const MediatedAd& ad, const char* key, double bound, const char* name, const char* totalName) {
    const double sum = AppPlayerPrefs::GetDouble(key) + *ad.revenue;
    AppPlayerPrefs::SetDouble(key, sum > bound ? 0 : sum);
    if (sum <= bound) return;
    SendImpression(name, ad, sum);
    AnalyticsForUA::SendTotalMonetizationEventVariant(totalName, AnalyticsForUA::MakeValueParam(sum));
}

void AnalyticsForUA::IronSourceEventsOnImpressionDataReadyEvent(const MediatedAd& impressionData) {
    // A NaN must not get through: it compares false with the bound, so AddUp would save it and
    // every later sum would be NaN. The controller is checked here because SendImpression uses it
    // unchecked.
    if (!impressionData.revenue || !std::isfinite(*impressionData.revenue) || !Game::AnalyticsController()) return;
    SendImpression("ad_impression", impressionData, *impressionData.revenue);
    SendImpression("ad_impression_monetization", impressionData, *impressionData.revenue);
    AddUp(impressionData, "AnalyticsForUA.AdsImpressionValueCentsKey", OneCent, "ad_impression_1_cent_monetization",
          "total_monetization");
    AddUp(impressionData, "AnalyticsForUA.AdsImpressionValue5CentsKey", FiveCents, "ad_impression_5_cent_monetization",
          "total_monetization_5_cent");
}

EventParameter AnalyticsForUA::MakeValueParam(double value) {
    return {"value", value};
}

void AnalyticsForUA::SendTotalMonetizationEventVariant(const std::string& eventName, const EventParameter& valueParam) {
    // Callers other than AddUp may come before the controller exists. The event is then logged and
    // dropped, not kept for later.
    if (!Game::AnalyticsController())
        return Tirvo::LogError("Try to send total monetization event for UA while _analyticsController not created!",
                               LogChannel);
    Game::AnalyticsController()->SendClearEvent(eventName, {{"currency", "USD"}, valueParam});
}

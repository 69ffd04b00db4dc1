#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/Caption.h"
#include "engine/Ui/ProgressBar.h"
#include "game/Ads/AdvertisementResult.h"
#include "game/Ads/Emulator/OutsidePage.h"
#include "services/LocalAds.h"

/// An example advert. It ends by itself, and can be closed at any time.
class FullScreenAdsEmulation : public OutsidePage {
    COMPONENT(FullScreenAdsEmulation, OutsidePage, _timerLabel, _progress, _closeButton, _subjects, _promise)

public:
    static constexpr const char* LogChannel = "FullScreenAdsEmulation";
    using Callback = std::function<void(AdvertisementResult)>;

    /// Answers once: `Success` at the end, `Canceled` when the advert was closed or the scene has ended.
    static void Emulate(const LocalAds::Advert& advert, Callback onCompleteCallback);
    static bool IsEmulationInProcess();

protected:
    void OnCreate() override;
    void OnUpdate() override;
    void OnDestroy() override { Answer(AdvertisementResult::Canceled); }

private:
    void EndEmulation(AdvertisementResult result);
    void Answer(AdvertisementResult result);

    Ref<Caption> _timerLabel;
    Ref<ProgressBar> _progress;
    Ref<Button> _closeButton;
    std::vector<Ref<Object>> _subjects;  ///< the subject changes from advert to advert
    Ref<Object> _promise;
    LocalAds::Advert _advert;
    double _startTime = 0;
    Callback _endEmulationCallback;
};

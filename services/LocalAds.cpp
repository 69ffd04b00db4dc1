#include "services/LocalAds.h"

#include "services/LocalFile.h"

LocalAds::LocalAds(const std::string& folder)
    : _file(folder + "/ads.json"), _settings(LocalFile::Read<Settings>(_file)) {}

void LocalAds::SetAnswer(const std::string& answer) {
    _settings.answer = answer;
    LocalFile::Write(_file, _settings);
    Refresh();
}

void LocalAds::Init(const std::string&) {
    TellOfVideo();
}

void LocalAds::OnApplicationPause(bool isPaused) {
    if (!isPaused) Refresh();
}

void LocalAds::Refresh() {
    _settings = LocalFile::Read<Settings>(_file);
    TellOfVideo();
    LoadInterstitial();
}

void LocalAds::TellOfVideo() {
    HasAdverts() ? OnVideoAvailable(Describe(true)) : OnVideoUnavailable();
}

void LocalAds::LoadInterstitial() {
    _isInterstitialLoaded = HasAdverts();
    _isInterstitialLoaded ? OnInterstitialReady(Describe(false)) : OnInterstitialLoadFailed();
}

MediatedAd LocalAds::Describe(bool isRewarded, const std::string& placement) const {
    return {isRewarded ? _settings.videoRevenue : _settings.interstitialRevenue, _settings.network,
            isRewarded ? "rewarded_video" : "interstitial", "example", placement};
}

void LocalAds::ShowRewardedVideo(const std::string& placement) {
    if (!CanShow()) return OnVideoShowFailed();
    OnVideoOpened();
    Show(true, placement);
}

void LocalAds::ShowInterstitial(const std::string& placement) {
    if (!std::exchange(_isInterstitialLoaded, false) || !CanShow()) return OnInterstitialShowFailed();
    OnInterstitialOpened();
    Show(false, placement);
}

void LocalAds::Show(bool isRewarded, const std::string& placement) {
    _isShowing = true;
    OnImpression(Describe(isRewarded, placement));
    const auto onEnd = [this, life = Ref(&_life), isRewarded](bool isWatched) {
        if (!life) return;
        _isShowing = false;
        if (!isRewarded) return OnInterstitialClosed();
        if (isWatched) OnVideoRewarded();
        OnVideoClosed();
        TellOfVideo();
    };
    Lent.Show({isRewarded, _settings.seconds, _settings.answer == "closed early"}, onEnd);
}

void LocalAds::SetBannerShown(bool isShown) {
    if (Lent.SetBannerShown) Lent.SetBannerShown(isShown);
}

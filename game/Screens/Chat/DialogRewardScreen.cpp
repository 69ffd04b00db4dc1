/*
 * Celebrates a new relationship level and lets the player multiply the gems by watching a video.
 * SetReward pays the plain amount and stores both amounts, while Appear starts the Celebrate
 * routine. That routine either offers a continue button, which leads through an advert, or runs
 * ShowContent directly. The collect button and a successful video both end in CollectReward, which
 * pays nothing itself but animates the gems and closes the screen.
 */
#include "game/Screens/Chat/DialogRewardScreen.h"

#include "engine/Ui/Fade.h"
#include "game/Ads/AdManager.h"
#include "game/Characters/CharacterProgressController.h"
#include "game/Currencies/Amounts.h"
#include "game/Currencies/CountersManager.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Extensions/ComponentExtensions.h"
#include "game/Game.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/Notices/RateUsManager.h"
#include "game/Player/Player.h"
#include "game/Screens/MatchScreens/CharacterText.h"
#include "game/UIElements/Animations/SimpleScreenFadeAnimation.h"
#include "game/UIElements/CharacterIcons/LoadableIcon.h"

REGISTER_COMPONENT(DialogRewardScreen)

namespace {

constexpr const char* GemsSource = "dialog_reward";
/// Levels that have a title of their own, as the player counts them. Higher ones share the last title.
constexpr int FirstTitle = 2;
constexpr int LastTitle = 7;

bool IsFilmReady() {
    return Game::AdManager()->IsPlacementReadyAndAvailable(AdPlacements::ImproveRelationship);
}

}  // namespace

void DialogRewardScreen::OnCreate() {
    Super::OnCreate();
    _continueButton->OnClick.Add(this, &DialogRewardScreen::OnContinueButtonClicked);
    _watchAdButton->OnClick.Add(this, &DialogRewardScreen::ToVideoAd);
    _collectButton->OnClick.Add(this, &DialogRewardScreen::CollectReward);
    _simpleScreenFadeAnimation->onCompleted.Add(this, [this] { SetFullscreenOpaque(true); });
}

void DialogRewardScreen::SetReward(CharacterInfo& characterInfo, int reward) {
    const AdManager& ads = *Game::AdManager();
    _defaultReward = reward;
    // The product is formed in 64 bits, so it can't overflow before it is clamped. The factor is
    // at least 1, so a setting of 0 doesn't wipe out the amount. With a reward of 10 and a factor
    // of 3, _adReward is 30.
    _adReward = Amounts::Clamp(std::int64_t{reward} * std::max(1, ads.GetReward(AdPlacements::ImproveRelationship)));
    _icon->SetupIcon(characterInfo);
    _closerText->Show(characterInfo);
    _rewardText->SetText(Amounts::Write(reward));
    _watchAdButton->SetText(Localize("level_up_watch", {{"amount", Amounts::Write(_adReward)}}));

    const int level = characterInfo.CharacterProgressController().Level() + 1;
    // The number shown isn't clamped, just the title: a Level() of 0 shows 1 with title 2, and a
    // Level() of 9 shows 10 with title 7.
    const std::string titleKey = "level_up_title_" + std::to_string(std::clamp(level, FirstTitle, LastTitle));
    _levelText->SetText(std::to_string(level));
    _titleText->SetText(Localize(ads.IsInterstitialEnabled(AdPlacements::ImproveRelationshipInt)
                                     ? HasInterstitialTitleLocalizationKey
                                     : NoInterstitialTitleLocalizationKey,
                                 {{"level", Localize(titleKey)}}));
    Game::Player()->AddGems(reward, GemsSource);
}

void DialogRewardScreen::Appear() {
    SetActive(_watchAdButton, IsFilmReady());
    Run(Celebrate());
}

Routine DialogRewardScreen::Celebrate() {
    constexpr double HeartSeconds = 0.3;
    _avatarRoot->Place().SetScale(0);
    _heartRoot->Place().SetScale(0);
    Tweens::Scale(*_avatarRoot, 1, _avatarStretchingDuration)->SetEase(Ease::Out);
    co_await Wait::Seconds(_avatarStretchingDuration);
    Tweens::Scale(*_heartRoot, 1, HeartSeconds)->SetEase({Ease::Curve::OutBack, 3});
    for (const Ref<Particles>& burst : _heartExplosionEffects)
        burst->Play();
    co_await Wait::Seconds(HeartSeconds);
    Reveal(*_heartbeatEffect);
    Reveal(*_words);
    // The detour through the advert needs both an interstitial and a ready video. Otherwise the
    // content follows at once, without a tap.
    if (Game::AdManager()->IsCanShowInterstitial(AdPlacements::ImproveRelationshipInt, true) && IsFilmReady()) {
        Reveal(*_continueContentRoot);
    } else {
        Run(ShowContent());
    }
}

void DialogRewardScreen::Reveal(CanvasGroup& group) const {
    group.GetObject().SetActive(true);
    group.SetAlpha(0);
    group.SetCatchesTouches(false);
    // Touches stay off until the fade has ended, so a tap can't hit a half visible button. The
    // callback keeps a reference, so the group must outlive the fade.
    Fade(group, 1, _fadeDuration)->OnComplete([&group] { group.SetCatchesTouches(true); });
}

void DialogRewardScreen::OnContinueButtonClicked() {
    _continueContentRoot->SetCatchesTouches(false);
    Game::AdManager()->ShowInterstitial(
        AdPlacements::ImproveRelationshipInt,
        [self = Ref<DialogRewardScreen>(this)](AdvertisementResult) {
            // The result of the advert is ignored, so a failed one doesn't strand the player. The
            // Ref is checked because the screen may be gone by then.
            if (self) self->Run(self->ShowContent());
        },
        true, false);
}

Routine DialogRewardScreen::ShowContent() {
    Game::CountersManager()->RequestGlobalCounter(CurrencyType::Gems, *this, true);
    Game::CountersManager()->RequestInteractivityForAllCurrencies(*this, CounterInteractivity::BlockScreenChanges);
    Fade(*_continueContentRoot, 0, _fadeDuration)->OnComplete([this] { SetActive(_continueContentRoot, false); });
    co_await Wait::Seconds(0.1);
    Reveal(*_contentRoot);
    // Covers the fade of the content plus the delay: with the defaults, 0.3 + 2 = 2.3 seconds pass
    // before the collect button starts to appear.
    co_await Wait::Seconds(_fadeDuration + _delayToShowCollectButton);
    Reveal(*_collectCanvasGroup);
}

void DialogRewardScreen::SetButtonsInteractable(bool areInteractable) {
    _watchAdButton->SetInteractable(areInteractable);
    _collectButton->SetInteractable(areInteractable);
}

void DialogRewardScreen::ToVideoAd() {
    SetButtonsInteractable(false);
    // The reward of a watched video is paid even if the screen has been closed meanwhile.
    const auto onResult = [self = Ref<DialogRewardScreen>(this), all = _adReward,
                           paid = _defaultReward](AdvertisementResult result) {
        if (result != AdvertisementResult::Success) {
            if (self) self->SetButtonsInteractable(true);
            return;
        }
        // SetReward has already paid the plain amount, so only the rest is due, such as 30 - 10 =
        // 20 gems. Both numbers are captured by value, since the screen may no longer exist.
        Game::Player()->AddGems(all - paid, GemsSource);
        if (self) self->CollectReward();
        Game::AdManager()->SendRewardedAd(AdPlacements::ImproveRelationship, all);
        Game::ChatsManager()->RegisterChatAction(ChatActionType::RelationshipImprovedRewardCollected);
    };
    Game::AdManager()->ShowRewardedVideo(AdPlacements::ImproveRelationship, onResult, true);
}

void DialogRewardScreen::CollectReward() {
    if (HasLeft()) return;
    SetButtonsInteractable(false);
    // Copying the shared pointer keeps the event alive after the screen is gone, as the gems may
    // land later.
    const auto arrive = [done = _onRewardingAnimationDone] { (*done)(); };
    const bool flies =
        _defaultReward > 0 && Game::CountersManager()->AnimateTrail(CurrencyType::Gems, _defaultReward, arrive);
    CloseScreen();
    Game::RateUsManager()->ShowWindowIfNeeded();
    // If no trail started, for instance with a reward of 0, nothing else would raise the event.
    if (!flies) arrive();
}

/*
 * Switches between two groups of parts, the offer and the match, depending on whether the
 * character is open to the player. Init must come before OnStart, which already uses `_info`. The
 * purchase buttons don't change the look themselves: the managers report a change, and
 * SwitchStates then compares the group that should show with `_lastGroup`. What changes while
 * another screen is on top is caught up when the focus returns.
 */
#include "game/Screens/MatchScreens/PremiumMatchScreen.h"

#include "engine/Ui/Arrival.h"
#include "engine/Ui/Button.h"
#include "engine/Ui/Fade.h"
#include "game/Currencies/Amounts.h"
#include "game/Currencies/CountersManager.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"
#include "game/Managers/Deck/SwipesManager.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/PopUps/People/CharacterPreviewPopup.h"
#include "game/Purchases/BenefitsManager.h"
#include "game/Screens/SubscriptionScreen/SubscriptionScreen.h"

REGISTER_COMPONENT(PremiumMatchScreen)

PremiumMatchScreen* PremiumMatchScreen::Open(CharacterInfo& info, PremiumCharacterMatchSource source) {
    auto* screen = Game::ScreenManager()->CreateScreen<PremiumMatchScreen>();
    if (screen) screen->Init(info, source);
    return screen;
}

void PremiumMatchScreen::Init(CharacterInfo& info, PremiumCharacterMatchSource source) {
    SetupCharacterInfo(info);
    _source = source;
    _lgbtText->SetActive(info.IsLgbt);
    PremiumCharactersManager& premium = *Game::PremiumCharactersManager();
    const std::string& name = info.CharNameShort;
    // Without a short name, a text is chosen that doesn't depend on it.
    _unlockButton->SetText(Localize(name.empty() ? "premium_match_unlock" : "premium_access_only", {{"name", name}}));
    _unlockButton->SetPrice(Amounts::Write(premium.GetPremiumCharacterUnlockPrice(info, source)));
    // It lies where the heart was.
    Arrival::Begin(_unlockButton->GetObject(), Arrival::SecondsToRead);

    _unlockButton->OnClick.Add(this, &PremiumMatchScreen::Unlock);
    _subscribeButton->OnClick.Add(this, [] { SubscriptionScreen::Open(); });
    _previewButton->OnClick.Add(this, &PremiumMatchScreen::ShowPreview);
    // Benefits can change while the offer is open, for example when VIP begins, so the character
    // is checked again each time.
    Game::BenefitsManager()->OnBenefitsChanged.Add(this, &PremiumMatchScreen::CheckHasUnblocked);
    premium.OnPremiumCharacterStatusChanged.Add(this, [this](const std::string& id, PremiumCharacterMatchSource) {
        // While another screen covers this one, the animation waits for OnScreenFocusEnter.
        if (id == _info->Id && !IsSleeping()) SwitchStates();
    });
}

void PremiumMatchScreen::OnStart() {
    Game::SwipesManager()->SendLikeCharacterEvent(*_info);
    Game::PremiumCharactersManager()->ViewedCharactersManager().MarkAsViewed(*_info);
    // The benefits may cover the character already, and then no change would be reported to start
    // this check.
    CheckHasUnblocked();
    Super::OnStart();
}

void PremiumMatchScreen::OnScreenFocusEnter() {
    // Comes first because it updates `_lastGroup`, which decides below whether the gems are shown.
    SwitchStates();
    Super::OnScreenFocusEnter();
    ShowGems(_lastGroup == _subscribeGroup);
}

bool PremiumMatchScreen::IsOpened() const {
    return Game::SwipesManager()->IsMatchCompleted(*_info) || Game::BenefitsManager()->IsAnyVip();
}

void PremiumMatchScreen::CheckHasUnblocked() {
    if (!Game::SwipesManager()->IsMatchCompleted(*_info))
        Game::PremiumCharactersManager()->CheckHasUnblocked(*_info, _source);
}

void PremiumMatchScreen::SwitchStates() {
    const Ref<CanvasGroup> coming = IsOpened() ? _matchGroup : _subscribeGroup;
    const Ref<CanvasGroup> going = IsOpened() ? _subscribeGroup : _matchGroup;
    // Remembers the new group even on an early return. On the first call `before` is null, and a
    // repeated call with the same group ends here, so it is harmless to call this often.
    const Ref<CanvasGroup> before = std::exchange(_lastGroup, coming);
    if (before == coming) return;

    // A running change is stopped, or two sequences would work on the same alphas.
    if (_switch) _switch->Kill();
    // Neither group takes touches during the change. The coming one gets them back only when it is
    // fully visible.
    coming->SetAlpha(0);
    coming->SetCatchesTouches(false);
    going->SetCatchesTouches(false);
    // With the default 0.18 seconds, the old group is gone after 0.18 and the new one complete
    // after 0.36. The objects are swapped in between, when both are invisible.
    _switch = Tweens::MakeSequence()
                  ->Append(Fade(*going, 0, _fadeGroupTime)->SetEase(Ease::Curve::Linear))
                  ->AppendCall([this, coming, going] {
                      going->GetObject().SetActive(false);
                      coming->GetObject().SetActive(true);
                      for (const Ref<Object>& part : _joy)
                          part->SetActive(coming == _matchGroup);
                      ShowGems(coming == _subscribeGroup);
                  })
                  ->Append(Fade(*coming, 1, _fadeGroupTime)->SetEase(Ease::Curve::Linear))
                  ->BindTo(*this)
                  ->OnComplete([coming] { coming->SetCatchesTouches(true); });
    // On the first showing there is nothing to change over from, so the sequence is finished at
    // once.
    if (!before) _switch->Kill(true);
}

void PremiumMatchScreen::ShowGems(bool isShown) {
    Game::CountersManager()->RequestGlobalCounter(CurrencyType::Gems, *this, isShown);
}

void PremiumMatchScreen::Unlock() {
    Game::PremiumCharactersManager()->PurchaseOneTimePass(*_info, _source);
}

void PremiumMatchScreen::ShowPreview() {
    const SpriteRef avatar = _info->TryGetAvatar();
    // Leaves before the gems are hidden: no preview opens, so no return of focus would bring them
    // back.
    if (!avatar) return;
    ShowGems(false);
    if (auto* preview = Game::ScreenManager()->CreateScreen<CharacterPreviewPopup>()) preview->Setup(*_info, avatar);
}

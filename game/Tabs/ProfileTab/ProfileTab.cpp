/*
 * Shows the player's profile and settings and switches between the main content and the pages that
 * edit them. The Refresh methods copy the state of the player and the managers into the widgets;
 * button handlers change that state or open another screen. Pages go through SwitchSelectorState,
 * which keeps at most one of them open and remembers it in _openScreen. Events for benefits,
 * avatar, language, sign-out and news trigger the matching refresh.
 */
#include "game/Tabs/ProfileTab/ProfileTab.h"

#include "engine/Scene/Template.h"
#include "engine/Ui/Arrival.h"
#include "game/FeedbackSender.h"
#include "game/Game.h"
#include "game/Managers/Audio/AudioManager.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/Localization/LocalizationManager.h"
#include "game/Managers/NewContentNotification/NewContentNotificationManager.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Player/GenderExtensions.h"
#include "game/Player/Player.h"
#include "game/Player/PlayerConfigReader.h"
#include "game/PopUps/NewContentNotification/NewContentNotificationPopup.h"
#include "game/PopUps/Synchronization/DeleteDataFirstPopup.h"
#include "game/Purchases/BenefitsManager.h"
#include "game/Screens/LegalPageScreen.h"
#include "game/Screens/MainScreen.h"
#include "game/Screens/SubscriptionScreen/SubscriptionScreen.h"
#include "game/Storage/Storage.h"
#include "game/Synchronization/SynchronizationWrapper.h"
#include "game/Tabs/ProfileTab/ProfileAvatarSelector.h"
#include "game/UIElements/LanguageItem.h"
#include "game/UIElements/SoundPlayer.h"
#include "game/Zodiacs/ZodiacsSettings.h"
#include "services/Services.h"
#include "services/Showcase.h"

#include <fmt/format.h>

REGISTER_COMPONENT(ProfileTab)

struct ProfileTabData {
    // Set once the hint was tapped or a page was opened, and then keeps the hint hidden on later
    // starts.
    bool IsTutorialCompleted = false;
    RECORD(ProfileTabData, IsTutorialCompleted)
    SAVE_ITEM("ProfileTabData")
};

static ProfileTabData& Data() {
    return *Game::Storage()->GetOrNew<ProfileTabData>();
}

ProfileTab* ProfileTab::GoTo() {
    auto* hub = Game::ScreenManager()->FindScreen<MainScreen>();
    // Callers must expect null: when there is no main screen, and also when its current tab turns
    // out not to be a ProfileTab.
    if (!hub) return nullptr;
    hub->ToProfile();
    return dynamic_cast<ProfileTab*>(hub->CurrentTab());
}

void ProfileTab::OnCreate() {
    Super::OnCreate();
    Player& player = *Game::Player();
    // Missing values are filled in before the listeners below are added and before the widgets
    // read them.
    if (player.PreferredGender() == Gender::None) player.SetPreferredGender(Gender::Everyone);
    if (player.CurrentAvatarId().empty()) ProfileAvatarSelector::SetDefaultAvatar();

    Game::BenefitsManager()->OnBenefitsChanged.Add(this, &ProfileTab::RefreshEffects);
    player.OnAvatarChanged.Add(this, &ProfileTab::RefreshAvatarImage);
    // Localize returns finished strings, so a new language needs all texts to be set again.
    LocalizationManager::OnLocalized.Add(this, &ProfileTab::Refresh);
    ConnectButtons();
    // Synchronization and news may be absent, so each is checked before its event is used.
    if (Game::Synchronization()) Game::Synchronization()->OnSignedOutAfterAll.Add(this, &ProfileTab::RefreshSettings);
    if (Game::NewContentNotificationManager())
        Game::NewContentNotificationManager()->OnNewsChanged.Add(this, &ProfileTab::RefreshNewContent);
}

void ProfileTab::ConnectButtons() {
    for (const auto& button : _avatarButtons)
        button->OnClick.Add(this, &ProfileTab::OpenAvatarsScreen);
    _hintAnimation->OnClick.Add(this, &ProfileTab::CompleteTutorial);
    // Open ignores a page that is already active, so a second tap doesn't close it as a direct
    // call of SwitchSelectorState would.
    _interestsButton->OnClick.Add(this, [this] { Open(*_interestsScreen); });
    _zodiacButton->OnClick.Add(this, [this] { Open(*_zodiacScreen); });
    _vipButton->OnClick.Add(this, &ProfileTab::ShowVipStatusInfo);
    _genderButton->OnClick.Add(this, &ProfileTab::SwitchPreferredGenderScreen);
    _languagesButton->OnClick.Add(this, &ProfileTab::OpenLanguagesScreen);
    _musicToggle->OnChanged.Add(this, &ProfileTab::SwitchMusicState);
    _soundsToggle->OnChanged.Add(this, &ProfileTab::SwitchSoundsState);
    _synchronizationButton->OnClick.Add(this, &ProfileTab::OpenSynchronizationScreen);
    _feedbackButton->OnClick.Add(this, &ProfileTab::SendFeedback);
    _showcaseButton->OnClick.Add(this, &ProfileTab::OpenKVODShowcase);
    _termsButton->OnClick.Add(this, &ProfileTab::ToTermsOfService);
    _privacyButton->OnClick.Add(this, &ProfileTab::ToPrivacyPolicy);
    _licenceButton->OnClick.Add(this, &ProfileTab::ToDataPrivacy);
    _deleteButton->OnClick.Add(this, &ProfileTab::DeleteData);
    _newContentButton->OnClick.Add(this, [] { Game::ScreenManager()->CreateScreen<NewContentNotificationPopup>(); });
}

void ProfileTab::OnStart() {
    Super::OnStart();
    // A page may already be open at this point, and then the hint to open one would be pointless.
    _hintAnimation->GetObject().SetActive(!_openScreen && !Data().IsTutorialCompleted);
}

void ProfileTab::BeforeDestroy() {
    // Closing the page the usual way also gives the main screen its top buttons back, which would
    // otherwise stay hidden after the tab is gone.
    if (_openScreen) SwitchSelectorState(*_openScreen);
}

void ProfileTab::CompleteTutorial() {
    Data().IsTutorialCompleted = true;
    _hintAnimation->GetObject().SetActive(false);
}

void ProfileTab::Open(Object& selector) {
    if (!selector.IsActive()) SwitchSelectorState(selector);
}

// Toggles a page: an inactive one opens, an active one closes. If page A is open and B is passed,
// A is hidden first, B becomes the open page and the main content stays hidden.
void ProfileTab::SwitchSelectorState(Object& selector) {
    const bool opens = !selector.IsActive();
    // The hint asks the player to open a page, so it ends here.
    if (opens && _hintAnimation->GetObject().IsActive()) CompleteTutorial();
    if (_openScreen) _openScreen->SetActive(false);
    // Updated before the page is activated, so code that runs on its activation already finds the
    // new state.
    _openScreen = opens ? &selector : nullptr;
    selector.SetActive(opens);
    _mainContent->SetActive(!opens);
    // The page may have changed a value shown in the settings, such as the gender. Avatar and
    // interests have their own refresh, through the avatar event and the interests page.
    if (!opens) RefreshSettings();

    // Without a main screen above, the page still switches; only the top buttons are left alone.
    auto* hub = FindAbove<MainScreen>();
    if (hub) hub->SetTopButtonsActive(!opens);
    // Ignores touches for a moment: the hub's tab bar returns where the page's last button was.
    Arrival::Begin(hub && !opens ? hub->GetObject() : GetObject());
}

void ProfileTab::Refresh() {
    RefreshEffects();
    RefreshAvatarImage();
    RefreshInterests();
    RefreshZodiac();
    RefreshSettings();
    RefreshNewContent();
}

void ProfileTab::RefreshNewContent() {
    const NewContentNotificationManager* news = Game::NewContentNotificationManager();
    // A missing manager counts as no news, which hides the button. The text is set only when the
    // button shows, so the manager isn't null when its news are counted.
    const bool isAnythingNew = news && news->ShouldShowInProfile();
    _newContentButton->GetObject().SetActive(isAnythingNew);
    if (isAnythingNew)
        _newContentButton->Get<Caption>()->SetText(
            Localize("profile_new", {{"num", std::to_string(news->CountNews())}}));
}

void ProfileTab::RefreshEffects() {
    const bool isGold = Game::BenefitsManager()->HasBenefits(SubscriptionBenefits::VipPass);
    // Gold goes first: silver shows only for a VIP without the VipPass benefits, so the two
    // effects are not active together.
    _vfxVipGold->SetActive(isGold);
    _vfxVipSilver->SetActive(!isGold && Game::BenefitsManager()->IsAnyVip());
}

void ProfileTab::RefreshAvatarImage() {
    const auto* avatar =
        Game::GameBalance()->PlayerConfigReader()->GetAvatarDataByAvatarId(Game::Player()->CurrentAvatarId());
    // An id that the config doesn't know gives null. The image is then cleared and hidden along
    // with the frame, so no old portrait remains.
    _avatarImage->SetSprite(avatar ? avatar->Portrait() : nullptr);
    _avatarImage->GetObject().SetActive(avatar != nullptr);
    _avatarPremiumFrame->SetActive(avatar && avatar->IsPremium);
}

void ProfileTab::RefreshInterests() {
    // The member list is emptied in the same step, so it holds no reference to a destroyed pill
    // when the new ones are added.
    for (const auto& text : std::exchange(_interestTexts, {}))
        text->Destroy();
    for (const std::string& interest : Game::Player()->Interests()) {
        const std::string& emoji = Game::GameBalance()->PlayerConfigReader()->GetEmojiByInterestID(interest);
        // An interest without an emoji gets no pill, so there can be fewer pills than saved
        // interests.
        if (emoji.empty()) continue;
        Object& pill = Template::Create(_interestTemplate, _interests.Get());
        // The emoji is the name of a sprite inside the text: "cat" becomes "<sprite name=cat>".
        pill.FindBelow<Label>()->SetText(fmt::format("<sprite name={}>", emoji));
        _interestTexts.emplace_back(&pill);
    }
}

void ProfileTab::RefreshZodiac() {
    const ZodiacConfig* sign = ZodiacsSettings::Instance().GetConfig(Game::Player()->Zodiacs());
    // Without a config for the player's sign the icon is cleared and the general zodiac label
    // takes the place of the sign's name.
    _zodiacIcon->SetIcon(sign ? sign->Icon() : nullptr);
    _zodiacIcon->SetText(sign ? Localize(sign->LocalizationKey) : Localize("profile_zodiac"));
}

void ProfileTab::RefreshSettings() {
    const Player& player = *Game::Player();
    // Set silently, so that showing the stored state doesn't run the switch handlers and their
    // sounds.
    _musicToggle->SetOnSilently(player.IsBGMusicOn());
    _soundsToggle->SetOnSilently(player.IsSFXOn());
    _genderText->SetText(GenderExtensions::Localize(player.PreferredGender()));
    _languageText->SetText(LanguageItem::NativeName(Game::LocalizationManager()->CurrentLanguageCode()));
    const auto account = Game::Synchronization();
    // All three conditions are needed: an account that is logged in but reports a missing sign-in
    // is shown as off.
    const bool isLinked = account && account->IsLoggedIn() && !account->IsSignInMissing();
    _synchronizationText->SetText(isLinked ? Localize("profile_account_on") : Localize("profile_account_off"));
    _versionText->SetText("Halvoria " + Services::Device().AppVersion());
}

void ProfileTab::SwitchMusicState(bool isOn) {
    // The player keeps the choice, while the audio manager applies it at once; setting just one
    // would let the toggle and the music disagree.
    Game::Player()->SetIsBGMusicOn(isOn);
    Game::AudioManager()->SetMusicActive(isOn);
    _musicToggle->SetOnSilently(isOn);
    _musicToggle->Get<SoundPlayer>()->PlaySound();
}

void ProfileTab::SwitchSoundsState(bool isOn) {
    Game::Player()->SetIsSFXOn(isOn);
    Game::AudioManager()->SetSoundsActive(isOn);
    // This handler runs from OnChanged of the same toggle, so the state is set silently here to
    // avoid calling it again.
    _soundsToggle->SetOnSilently(isOn);
    // Played after the new state was applied, so the sound is subject to the choice just made.
    _soundsToggle->Get<SoundPlayer>()->PlaySound();
}

void ProfileTab::ShowVipStatusInfo() {
    SubscriptionScreen::Open(_buyingSource);
}

void ProfileTab::SendFeedback() {
    FeedbackSender::SendFeedback(FeedbackSender::SettingsSource);
}

void ProfileTab::OpenKVODShowcase() {
    Services::Showcase().Present({});
}

void ProfileTab::DeleteData() {
    // Deletes nothing by itself; the tap only opens a popup.
    Game::ScreenManager()->CreateScreen<DeleteDataFirstPopup>();
}

void ProfileTab::ToTermsOfService() {
    LegalPageScreen::Open(LegalPage::Terms);
}

void ProfileTab::ToPrivacyPolicy() {
    LegalPageScreen::Open(LegalPage::Privacy);
}

void ProfileTab::ToDataPrivacy() {
    LegalPageScreen::Open(LegalPage::Licence);
}

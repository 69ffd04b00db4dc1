/*
 * Runs the sheet for choosing a chat theme. Initialize must come first: it stores the screen and
 * the theme manager and subscribes to theme, purchase and benefit events. A tap on a cover changes
 * the current theme in the local manager, whose event comes back here to refresh the buttons and
 * mark the cover. Select keeps the previewed theme, Cancel returns to the saved one, and both end
 * in OnCloseEvent.
 */
#include "game/UIElements/ChatTheme/ChatThemeSelector.h"

#include "engine/Scene/Style.h"
#include "engine/Scene/Template.h"
#include "engine/Ui/Arrival.h"
#include "engine/Ui/Fade.h"
#include "game/Chat/StoryScreen.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"
#include "game/Managers/ChatThemes/ChatThemeManager.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/PopUps/Chat/FreeThemesPopup.h"
#include "game/Purchases/BenefitsManager.h"
#include "game/Screens/SubscriptionScreen/SubscriptionScreen.h"
#include "game/UI/ThemeCovers/ChatThemeCover.h"
#include "game/Utils/Tirvo.h"

REGISTER_COMPONENT(ChatThemeSelector)

static constexpr double CoversFadeSeconds = 0.3;

void ChatThemeSelector::Initialize(StoryScreen& chatScreen, ChatThemeLocalManager& localThemeManager) {
    if (_chatScreen) return Tirvo::LogError("Reinitialization is not supported", LogChannel);
    _chatScreen = &chatScreen;
    _characterId = chatScreen.CharacterInfo().Id;
    _localThemeManager = &localThemeManager;
    localThemeManager.OnThemeChanged.Add(this, &ChatThemeSelector::OnChatThemeManagerThemeChanged);
    Game::ChatThemeManager()->OnThemePurchased.Add(this, &ChatThemeSelector::OnChatThemeManagerThemePurchased);
    Game::BenefitsManager()->OnBenefitsChanged.Add(this, &ChatThemeSelector::Refresh);
    BindButtons();
    // If the component was enabled before this call, OnEnable returned early for want of a
    // manager, so it is run again here.
    if (IsWorking()) OnEnable();
}

void ChatThemeSelector::BindButtons() {
    _setAsDefaultCheckBox->OnChanged.Add(this, [this](bool) { RefreshSelectButton(); });
    _selectButton->OnClick.Add(this, &ChatThemeSelector::Select);
    _cancelButton->OnClick.Add(this, &ChatThemeSelector::Cancel);
    _buyButton->OnClick.Add(
        this, [this] { Game::ChatThemeManager()->PurchaseCurrentTheme(*_localThemeManager, *_chatScreen); });
    _subscriptionButton->OnClick.Add(
        this, [this] { SubscriptionScreen::Open("chat_theme_selector", "", &_chatScreen->CharacterInfo()); });
    _infoButton->OnClick.Add(this, [] { Game::ScreenManager()->CreateScreen<FreeThemesPopup>(); });
}

void ChatThemeSelector::OnEnable() {
    if (!_localThemeManager) return;
    // Created only now, because most chats never show the selector.
    if (_coverById.empty()) {
        CreateCover(_localThemeManager->GeneralTheme());
        for (const ChatThemeConfig& theme : _localThemeManager->Themes())
            CreateCover(theme);
    }
    SyncSelectedTheme(_localThemeManager->GetCurrentTheme(), false);
    Refresh();

    Arrival::Begin(GetObject());
    // Starts one sheet height below its place, such as -600 for a height of 600, and slides up to
    // 0.
    _sheet->Place().SetPosition({0, -SheetHeight()});
    Tweens::MoveY(*_sheet, 0, Style::FindNumber("SheetTime"))->SetEase(Ease::Out);
    Run(AutoScroll());
}

void ChatThemeSelector::CreateCover(const ChatThemeConfig& theme) {
    auto& cover = Template::Create<ChatThemeCover>(_coverTemplate, &_coversScrollRect->Content());
    cover.Initialize(theme);
    cover.OnClick.Add(_localThemeManager.Get(), &ChatThemeLocalManager::SetCurrentTheme);
    _coverById[theme.Id] = &cover;
}

Routine ChatThemeSelector::AutoScroll() {
    _coversContainerCanvasGroup->SetAlpha(0);
    // New covers have no final positions yet, so they stay transparent for a frame, and the layout
    // is rebuilt before the scroll position is computed.
    co_await Wait::Frame();
    Layout::RebuildNow(_coversScrollRect->GetObject());
    // The lookup throws for an unknown id, so the current theme must be among those that got a
    // cover in OnEnable.
    const Object& cover = _coverById.at(_localThemeManager->GetCurrentTheme().Id)->GetObject();
    _coversScrollRect->SetNormalizedPosition(_coversScrollRect->PositionOf(cover));
    Fade(*_coversContainerCanvasGroup, 1, CoversFadeSeconds);
}

void ChatThemeSelector::Refresh() {
    const ChatThemeLocalManager& themes = *_localThemeManager;
    // Purchase and benefit events can bring this call before the first opening; there are no
    // covers then and the loop does nothing.
    for (const auto& [id, cover] : _coverById)
        cover->SetActiveLock(!themes.CheckIfThemeIsAvailable(id));
    _infoButton->GetObject().SetActive(!Game::BenefitsManager()->IsAnyVip());

    const bool isAvailable = themes.CheckIfCurrentThemeIsAvailable();
    _whenAvailable->SetActive(isAvailable);
    _whenLocked->SetActive(!isAvailable);
    // For a locked theme only the price is updated; the check box and the select button stay as
    // they were.
    if (!isAvailable)
        return _buyButton->SetPrice(
            std::to_string(Game::ChatThemeManager()->GetPriceForTheme(themes.GetCurrentTheme())));
    // On only if the manager reports no changed theme for this character and a default theme as
    // well. It is set before RefreshSelectButton, which reads the box.
    _setAsDefaultCheckBox->SetOnSilently(!themes.CheckIfThemeChanged(_characterId) &&
                                         themes.GetIsDefaultTheme(_characterId));
    RefreshSelectButton();
}

void ChatThemeSelector::RefreshSelectButton() {
    _selectButton->SetInteractable(_localThemeManager->CheckIfChanged(_characterId, _setAsDefaultCheckBox->IsOn()));
}

void ChatThemeSelector::SyncSelectedTheme(const ChatThemeConfig& theme, bool withAnimation) {
    for (const auto& [id, cover] : _coverById)
        cover->SelectTheme(id == theme.Id, withAnimation);
}

void ChatThemeSelector::OnChatThemeManagerThemeChanged(const ChatThemeConfig& theme) {
    // Nothing is lost while the selector is hidden, since OnEnable syncs with the current theme.
    if (!IsWorking()) return;
    Refresh();
    SyncSelectedTheme(theme, true);
}

void ChatThemeSelector::OnChatThemeManagerThemePurchased(const std::string&) {
    Refresh();
    // Another button is now under the finger that has just paid.
    Arrival::Begin(*_whenAvailable);
}

void ChatThemeSelector::Select() {
    // The choice is settled before Close, so that listeners of OnCloseEvent find the final theme.
    _localThemeManager->SelectCurrentTheme(_characterId, _setAsDefaultCheckBox->IsOn());
    Close();
}

void ChatThemeSelector::Cancel() {
    _localThemeManager->SetSavedTheme(_characterId);
    Close();
}

void ChatThemeSelector::Close() {
    for (const auto& [id, cover] : _coverById)
        cover->ResetIconAnimation();
    OnCloseEvent();
}

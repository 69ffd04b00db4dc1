/*
 * Builds the popup's list when it starts: one language row at most, then a row for each new
 * character and each new chapter. AddCard counts the rows, and FitBackground turns that count into
 * a height, so it must run after the last card. Scrolling stays off until the screen has been
 * shown.
 */
#include "game/PopUps/NewContentNotification/NewContentNotificationPopup.h"

#include "engine/Scene/Template.h"
#include "game/Game.h"
#include "game/Managers/NewContentNotification/NewContentNotificationManager.h"
#include "game/PopUps/NewContentNotification/NewContentCard.h"

REGISTER_COMPONENT(NewContentNotificationPopup)

template <class Card, class... Data>
void NewContentNotificationPopup::AddCard(const std::string& cardTemplate, Data&&... data) {
    Card& card = Template::Create<Card>(cardTemplate, _container.Get());
    card.SetData(std::forward<Data>(data)...);
    card.OnClick.Add(this, &NewContentNotificationPopup::CloseScreen);
    ++_rows;
}

void NewContentNotificationPopup::OnStart() {
    Super::OnStart();
    const NewContentNotificationManager& news = *Game::NewContentNotificationManager();
    if (!news.NewLanguageCodes().empty()) AddCard<NewLanguageContentCard>(_languageCard);
    for (CharacterInfo* character : news.NewCharacters())
        AddCard<NewCharacterContentCard>(_characterCard, *character, NewContentType::Character);
    for (CharacterInfo* character : news.NewChapters())
        AddCard<NewCharacterContentCard>(_characterCard, *character, NewContentType::Chapter);
    FitBackground();
}

void NewContentNotificationPopup::FitBackground() {
    const float rows = static_cast<float>(_rows);
    // With the default sizes, 3 rows want 775 + 3 * 288 = 1639, which fits in 1775, while 4 rows
    // want 1927, so the height stops at 1775 and the list scrolls. Without the max, zero rows
    // would subtract a spacing.
    const float wanted = _popupMinHeight + rows * _rowHeight + std::max(0.F, rows - 1) * _spacing;
    const bool scrolls = wanted > _popupFullSize;
    _background->Place().SetHeight(std::min(wanted, _popupFullSize));
    _scrollRect->SetDirections(false, scrolls);
    _scrollRect->SetEnabled(false);
    _bottomFade->SetActive(scrolls);
}

void NewContentNotificationPopup::OnScreenShowed() {
    Super::OnScreenShowed();
    // Turned on even for a short list, which stays still because FitBackground gave it no
    // direction to scroll in.
    _scrollRect->SetEnabled(true);
}

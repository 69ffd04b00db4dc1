/*
 * Builds one carousel page for each character and lets the buttons act on the page that the
 * carousel is at. Init does all the setup and has to run before a button or Current() is used.
 * Pages and `_characters` grow together, so a panel id is also an index into the list. The chat
 * opens through BaseMatchScreen::OpenFirstChat, without completing a match here.
 */
#include "game/Screens/MatchScreens/MultipleMatchScreen.h"

#include "engine/Scene/Template.h"
#include "engine/Ui/Button.h"
#include "game/Currencies/CountersManager.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"
#include "game/Managers/Deck/SwipesManager.h"
#include "game/Managers/EpicCharacters/EpicCharactersManager.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/PopUps/People/CharacterPreviewPopup.h"
#include "game/Screens/MatchScreens/BaseMatchScreen.h"
#include "game/Screens/MatchScreens/CharacterText.h"
#include "game/UI/Carousel.h"
#include "game/UIElements/Animations/UITransitionCircle.h"
#include "game/UIElements/CharacterIcons/LoadableIcon.h"
#include "game/UIElements/SoundPlayer.h"
#include "game/Utils/Tirvo.h"

REGISTER_COMPONENT(MultipleMatchScreen)

void MultipleMatchScreen::Init(const std::vector<CharacterInfo*>& characters) {
    // The code below needs a first character for the overlay color, and Current() needs a page, so
    // the screen closes before anything is set up.
    if (characters.empty()) {
        Tirvo::LogError("Trying to init without characters!", LogChannel);
        return CloseScreen();
    }
    for (CharacterInfo* character : characters) {
        _characters.emplace_back(character);
        Object& page = Template::Create(_pageTemplate, &GetObject());
        page.FindBelow<LoadableIcon>()->SetupIcon(*character);
        page.FindBelow<CharacterText>()->Show(*character);
        // Only the fitting mark is switched on. The other stays as the template has it.
        page.FindByName(character->IsUltimate() ? "Ultimate" : "Epic")->SetActive(true);
        _carousel->Add(page);
        Game::SwipesManager()->SendLikeCharacterEvent(*character);
        Game::EpicCharactersManager()->ViewedCharactersManager().MarkAsViewed(*character);
    }
    _previousButton->GetObject().SetActive(characters.size() > 1);
    _nextButton->GetObject().SetActive(characters.size() > 1);

    _closeButton->OnClick.Add(this, &MultipleMatchScreen::CloseScreen);
    _startChatButton->OnClick.Add(this, &MultipleMatchScreen::StartChat);
    _profilePreviewButton->OnClick.Add(this, &MultipleMatchScreen::ShowPreview);
    _previousButton->OnClick.Add(_carousel.Get(), &Carousel::ShowPreviousPanel);
    _nextButton->OnClick.Add(_carousel.Get(), &Carousel::ShowNextPanel);

    SoundPlayer::Play(SoundEffectEnum::Match);
    // The first character decides for the whole pack: an epic one followed by an ultimate one
    // gives the epic color.
    _overlayAnimation->Image().SetColor(characters.front()->IsUltimate() ? _overlayUltimateColor : _overlayEpicColor);
    _overlayAnimation->FadeOut(_overlayFadeTime);
}

void MultipleMatchScreen::OnScreenFocusEnter() {
    Super::OnScreenFocusEnter();
    // Asked for at each return of focus, because ShowPreview withdraws the gems counter.
    Game::CountersManager()->RequestGlobalCounter(CurrencyType::Gems, *this, true);
    Game::CountersManager()->RequestInteractivityForAllCurrencies(*this, CounterInteractivity::BlockScreenChanges);
}

CharacterInfo& MultipleMatchScreen::Current() const {
    // An id outside the list makes at() throw instead of reading past the end.
    return *_characters.at(static_cast<std::size_t>(_carousel->TargetPanelId()));
}

void MultipleMatchScreen::StartChat() {
    // Stopped first, so that the carousel doesn't move on by itself while the chat of the chosen
    // character loads.
    _carousel->StopAutoSwipe();
    BaseMatchScreen::OpenFirstChat(*this, Current());
}

void MultipleMatchScreen::ShowPreview() {
    Game::CountersManager()->RequestGlobalCounter(CurrencyType::Gems, *this, false);
    if (auto* preview = Game::ScreenManager()->CreateScreen<CharacterPreviewPopup>())
        preview->Setup(Current(), nullptr);
}

/*
 * Fills one event popup for two character sales. The shared class handles the faces, the discount
 * and the buttons. Its two subclasses answer which event this is, which characters belong to it
 * and how big the discount is, and ShowAsRunning reaches those answers through virtual calls. The
 * state methods run the base version first and then adjust buttons and texts on top of it, so the
 * order within them matters.
 */
#include "game/PopUps/LiveOps/CharactersLiveOpsSalePopup.h"

#include "engine/Ui/Label.h"
#include "game/Currencies/Amounts.h"
#include "game/Currencies/CountersManager.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/DataClasses/EpicCharacters/EpicCharactersConfig.h"
#include "game/Game.h"
#include "game/Managers/EpicCharacters/EpicCharactersManager.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/LiveOpsEvents/GameEventIds.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Screens/MainScreen.h"
#include "game/Tabs/CharactersTab/CharactersTab.h"
#include "game/UIElements/CharacterIcons/LoadableIcon.h"
#include "game/UIElements/TextLocalizer.h"

REGISTER_COMPONENT(CharactersLiveOpsSalePopup)
REGISTER_COMPONENT(EpicCharactersLiveOpsSalePopup)
REGISTER_COMPONENT(UltimateCharactersLiveOpsSalePopup)

void CharactersLiveOpsSalePopup::OnCreate() {
    Super::OnCreate();
    _storeButton->OnClick.Add(this, &CharactersLiveOpsSalePopup::OpenEpicTab);
    _awesomeButton->OnClick.Add(this, &CharactersLiveOpsSalePopup::CloseScreen);
    Game::CountersManager()->RequestGlobalCounter(CurrencyType::Gems, *this, false);
    Game::CountersManager()->RequestInteractivityForAllCurrencies(*this, CounterInteractivity::BlockScreenChanges);
}

void CharactersLiveOpsSalePopup::ShowAsRunning() {
    Super::ShowAsRunning();
    ShowFaces();
    _discountText->SetText(Amounts::WriteDiscount(Discount()));
    _storeButton->GetObject().SetActive(true);
    _awesomeButton->GetObject().SetActive(false);
}

void CharactersLiveOpsSalePopup::HideRemindToggle() {
    Super::HideRemindToggle();
    // In a running sale this has to come after ShowAsRunning, which turns the same button off.
    _awesomeButton->GetObject().SetActive(true);
}

void CharactersLiveOpsSalePopup::ShowAsUpcoming() {
    Super::ShowAsUpcoming();
    _descriptionTextLocalizer->Localize("epic_sale_desc_short");
}

void CharactersLiveOpsSalePopup::HideDefaultElements() {
    Super::HideDefaultElements();
    _storeButton->GetObject().SetActive(false);
}

/// The distance of each of two faces from the middle.
static constexpr float HalfAPair = 164;

/// A single face is in the middle; two faces are side by side.
void CharactersLiveOpsSalePopup::ShowFaces() {
    // With one character only the middle face is shown. With two the middle is skipped and the
    // sides are used. With three or more the first goes to the middle, the second to the left, the
    // third to the right, and the rest are dropped. With none all faces are hidden.
    std::vector<CharacterInfo*> people;
    const auto isOnSale = [this](const CharacterInfo& character) { return IsOnSale(character); };
    Game::EpicCharactersManager()->SelectCanBeMatchedCharacters(people, "", isOnSale, true, true, true);
    auto next = people.begin();
    // Each face that is shown takes the next character from the shared iterator, so the order of
    // the calls below decides who appears where.
    const auto show = [&](LoadableIcon& face, bool isWanted) {
        face.GetObject().SetActive(isWanted && next != people.end());
        if (isWanted && next != people.end()) face.SetupIcon(**next++);
    };
    show(*_middleFace, people.size() != 2);
    show(*_leftFace, true);
    show(*_rightFace, true);
    // Only a pair is moved, to -164 and 164 across. The height set in the layout is kept.
    if (people.size() != 2) return;
    _leftFace->Place().SetPosition({-HalfAPair, _leftFace->Place().Position().Y});
    _rightFace->Place().SetPosition({HalfAPair, _rightFace->Place().Position().Y});
}

void CharactersLiveOpsSalePopup::OpenEpicTab() {
    CloseScreen();
    MainScreen* hub = Game::ScreenManager()->FindScreen<MainScreen>();
    // Without a main screen the click just closes the popup.
    if (!hub) return;
    hub->ToSwipe();
    // The cast gives null if the hub's current tab is another one, and then no inner tab is
    // selected. Both sales lead to the same Epic tab.
    if (auto* people = dynamic_cast<CharactersTab*>(hub->CurrentTab())) people->SelectTab(CharactersTabId::Epic);
}

// ---------------------------------------------------------------------------------------------------------------------

std::string EpicCharactersLiveOpsSalePopup::EventId() const {
    return GameEventIds::EpicCharactersLiveOpsSale;
}

void EpicCharactersLiveOpsSalePopup::ShowAsUpcoming() {
    Super::ShowAsUpcoming();
    // Only the epic sale sets this prefix here. The ultimate one keeps what the parent classes
    // have set.
    _timerPrefixTextLocalizer->Localize("starts_in");
}

bool EpicCharactersLiveOpsSalePopup::IsOnSale(const CharacterInfo& character) const {
    return character.IsEpic();
}

int EpicCharactersLiveOpsSalePopup::Discount() const {
    return Game::GameBalance()->EpicCharactersConfig()->GetSaleDiscount(false);
}

std::string UltimateCharactersLiveOpsSalePopup::EventId() const {
    return GameEventIds::UltimateCharactersLiveOpsSale;
}

bool UltimateCharactersLiveOpsSalePopup::IsOnSale(const CharacterInfo& character) const {
    return character.IsUltimate();
}

int UltimateCharactersLiveOpsSalePopup::Discount() const {
    // Both discounts come from the same config; true asks for the ultimate one, false for the epic
    // one.
    return Game::GameBalance()->EpicCharactersConfig()->GetSaleDiscount(true);
}

/*
 * Holds the common plate for events of the event manager and its variants for sales. The common
 * part builds the words from the plate's localization keys and the number from Discount(), and
 * opens the event's screen or popup. The variants supply their own discount, and the character
 * sales also choose who is in the picture.
 */
#include "game/UI/Showcase/EventShowcasePlate.h"

#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/DataClasses/EpicCharacters/EpicCharactersConfig.h"
#include "game/Game.h"
#include "game/Managers/EpicCharacters/EpicCharactersManager.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/LiveOpsEvents/EventManager.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/SuperSale/SuperSaleManager.h"
#include "game/PopUps/LiveOps/BaseEventPopup.h"
#include "game/UIElements/CharacterIcons/LoadableIcon.h"
#include "game/UIElements/LiveOps/LiveOpsSaleBadge.h"
#include "game/Utils/Tirvo.h"

#include <fmt/format.h>

REGISTER_COMPONENT(EventShowcasePlate)
REGISTER_COMPONENT(SuperSaleShowcasePlate)
REGISTER_COMPONENT(EpicCharactersLiveOpsEventShowcasePlate)
REGISTER_COMPONENT(UltimateCharactersLiveOpsEventShowcasePlate)

ShowcasePlate::Words EventShowcasePlate::GetWords() const {
    // The title and the text both receive the number, so either translation can use it.
    const LocPair coefficient("coefficient", Discount());
    return {.Title = Localize(_titleKey, {coefficient}),
            .Text = Localize(_textKey, {coefficient}),
            .Button = Localize("liveops_learnmore")};
}

// The event can end while the plate is still on the screen; a press then does nothing.
void EventShowcasePlate::OnButtonClick() {
    if (Game::EventManager()->IsEventActualNow(_eventNameHandle)) LearnMoreButtonAction();
}

void EventShowcasePlate::LearnMoreButtonAction() {
    const BaseScreen* screen = _isNeedScreenOnButtonClick ? Game::EventManager()->CreateScreen(_eventNameHandle)
                                                          : Game::EventManager()->OpenEventPopup(_eventNameHandle);
    // The event was active a moment ago, so a null result is logged with the kind of window and
    // the event's name. The player sees no message from here.
    if (!screen)
        Tirvo::LogError(fmt::format("Trying to show {} of event [{}] but it's unavailable!",
                                    _isNeedScreenOnButtonClick ? "screen" : "popup", _eventNameHandle),
                        LogChannel);
}

// ---------------------------------------------------------------------------------------------------------------------

void SuperSaleShowcasePlate::OnCreate() {
    Super::OnCreate();
    // Keeps the largest discount of all the offers: 20, 50 and 30 give 50, unless `_discount` was
    // already higher. It is found once, on creation, so later changes to the offers don't reach
    // the plate.
    for (const StoreData& offer : Game::SuperSaleManager()->GetOffersWithPrice())
        _discount = std::max(_discount, static_cast<int>(offer.Discount));
}

int EpicCharactersLiveOpsEventShowcasePlate::Discount() const {
    return Game::GameBalance()->EpicCharactersConfig()->GetSaleDiscount(false);
}

bool EpicCharactersLiveOpsEventShowcasePlate::IsOnSale(const CharacterInfo& character) const {
    return character.IsEpic();
}

// Shows the first character who can be matched and passes IsOnSale(), so the picture agrees with
// the sale. When nobody fits, the picture stays as it was. The picture needs a LoadableIcon below
// it.
void EpicCharactersLiveOpsEventShowcasePlate::FillPicture(Object& picture) {
    std::vector<CharacterInfo*> people;
    const auto isOnSale = [this](const CharacterInfo& character) { return IsOnSale(character); };
    Game::EpicCharactersManager()->SelectCanBeMatchedCharacters(people, "", isOnSale, true, true, true);
    if (!people.empty()) picture.FindBelow<LoadableIcon>()->SetupIcon(*people.front());
}

int UltimateCharactersLiveOpsEventShowcasePlate::Discount() const {
    return UltimateCharactersLiveOpsSaleBadge::GetPlayersDiscount();
}

bool UltimateCharactersLiveOpsEventShowcasePlate::IsOnSale(const CharacterInfo& character) const {
    return character.IsUltimate();
}

/*
 * Shows the character that the offer currently sells, with its face in the picture and its name in
 * the title. The plate asks the offer's manager for the character each time and keeps only the
 * icon that `FillPicture` finds, so that a change of character can repaint it.
 */
#include "game/UI/Showcase/LegendaryCharacterConversionOfferShowcasePlate.h"

#include "game/Currencies/Amounts.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"
#include "game/Managers/LegendaryCharacterConversionOffer/LegendaryCharacterConversionOfferManager.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/PopUps/Offers/LegendaryCharacterConversionOfferPopup.h"
#include "game/UIElements/CharacterIcons/LoadableIcon.h"

REGISTER_COMPONENT(LegendaryCharacterConversionOfferShowcasePlate)

static CharacterInfo* FindCharacter() {
    return Game::LegendaryCharacterConversionOfferManager()->GetCharacterInfo();
}

void LegendaryCharacterConversionOfferShowcasePlate::OnCreate() {
    Super::OnCreate();
    Game::LegendaryCharacterConversionOfferManager()->OnCharacterChanged.Add(this, [this] {
        // `Release` can destroy the plate's object, so the handler returns without touching the
        // icon or the words.
        if (!FindCharacter()) return Release();
        // `Refresh` doesn't reach into the copy of the picture template, so the icon is set up
        // separately.
        if (_characterIcon) _characterIcon->SetupIcon(*FindCharacter());
        Refresh();
    });
}

ShowcasePlate::Words LegendaryCharacterConversionOfferShowcasePlate::GetWords() const {
    const auto& offer = *Game::LegendaryCharacterConversionOfferManager();
    const CharacterInfo* character = offer.GetCharacterInfo();
    return {.Title = Localize("exl_offer_title", {{"name", character ? character->CharNameShort : ""}}),
            .Text = Localize("exl_offer_plate", {{"gems", Amounts::WriteGems(offer.Gems())}}),
            .Button = Localize("liveops_learnmore")};
}

void LegendaryCharacterConversionOfferShowcasePlate::OnButtonClick() {
    Game::ScreenManager()->CreateScreen<LegendaryCharacterConversionOfferPopup>();
}

void LegendaryCharacterConversionOfferShowcasePlate::FillPicture(Object& picture) {
    // Each switch between the small and the large look makes a new copy of the template, so the
    // reference has to be replaced here.
    _characterIcon = picture.FindBelow<LoadableIcon>();
    if (CharacterInfo* character = FindCharacter()) _characterIcon->SetupIcon(*character);
}

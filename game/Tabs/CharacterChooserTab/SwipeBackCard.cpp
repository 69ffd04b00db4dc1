/*
 * Fills one small card with one of four looks: unknown, blind date, the icon of a feature, or a
 * character's avatar in a frame.
 */
#include "game/Tabs/CharacterChooserTab/SwipeBackCard.h"

#include "engine/Ui/Image.h"
#include "engine/Ui/Plate.h"
#include "game/DataClasses/CharacterInfo/ISwipeableObjectExtension.h"
#include "game/Game.h"
#include "game/Managers/Deck/SwipesManager.h"
#include "game/UIElements/CharacterIcons/LoadableIcon.h"

REGISTER_COMPONENT(SwipeBackCard)

using namespace ISwipeableObjectExtension;

void SwipeBackCard::Show(ISwipeableObject* card) {
    const bool isBlindDate = card && Game::SwipesManager()->IsBlindDateByCharId(card->Id);
    _unknown->SetActive(!card);
    _blindDate->SetActive(isBlindDate);
    // A blind date stops here, so neither the avatar nor the frame is set for it.
    if (!card || isBlindDate) return;
    if (!TryCastToCharacter(card)) {
        _feature->SetSprite(card->TryGetIcon());
        _feature->GetObject().SetActive(true);
        return;
    }
    _avatar->SetupIcon(*card);
    // The first match wins: a character that is both hot and epic gets the hot frame. One of no
    // special kind gets null.
    Get<Plate>()->SetGradient(IsHotCharacter(card) ? _hotFrame
                              : IsUltimate(card)   ? _ultimateFrame
                              : IsEpic(card)       ? _epicFrame
                              : IsPremium(card)    ? _premiumFrame
                                                   : nullptr);
}

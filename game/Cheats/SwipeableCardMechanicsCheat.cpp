/*
 * Makes a button for each manager of swipeable cards; a tap puts its card into the top queue.
 */
#include "game/Cheats/SwipeableCardMechanicsCheat.h"

#include "engine/Scene/Template.h"
#include "engine/Ui/Button.h"
#include "game/Game.h"
#include "game/Managers/Deck/SwipeableMechanicsManager.h"
#include "game/Managers/Deck/SwipesManager.h"

REGISTER_COMPONENT(SwipeableCardMechanicsCheat)

void SwipeableCardMechanicsCheat::OnEnable() {
    // Enabling again must not add the buttons twice.
    if (_buttonsRoot->ChildCount() > 0) return;
    for (const ISwipesCardManager* manager : Game::SwipeableMechanicsManager()->GetManagers()) {
        const std::string id = manager->GetSwipesCardManagerId();
        auto& button = Template::Create<Button>("Prefabs/Debug/MenuButton", _buttonsRoot.Get());
        button.SetText("Add " + id + " card to deck");
        // The handler keeps the id and looks the card up at the tap; when there is none, nothing
        // is added.
        button.OnClick.Add(this, [id] {
            if (auto* card = Game::SwipeableMechanicsManager()->GetSwipeableObject(id))
                Game::SwipesManager()->AddCharacterToTopQueue(*card, false);
        });
    }
}

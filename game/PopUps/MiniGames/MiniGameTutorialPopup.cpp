/*
 * Builds the tutorial from a mini game's settings: a header picture, the game's name and a
 * numbered list of points. OnCreate binds the button, while the content waits for Setup.
 */
#include "game/PopUps/MiniGames/MiniGameTutorialPopup.h"

#include "engine/Scene/Template.h"
#include "engine/Ui/Caption.h"
#include "game/Game.h"
#include "game/MiniGames/MiniGamesManager.h"
#include "game/Player/Player.h"

REGISTER_COMPONENT(MiniGameTutorialPopup)

void MiniGameTutorialPopup::OnCreate() {
    Super::OnCreate();
    _okButton->OnClick.Add(this, &MiniGameTutorialPopup::CloseScreen);
}

// Any preference other than female or male gets the picture for everyone.
static const std::string& HeaderSprite(const MiniGameSettings& settings) {
    switch (Game::Player()->PreferredGender()) {
        case Gender::Female:
            return settings.tutorialHeaderSpriteFemale;
        case Gender::Male:
            return settings.tutorialHeaderSpriteMale;
        default:
            return settings.tutorialHeaderSpriteEveryone;
    }
}

void MiniGameTutorialPopup::Setup(const MiniGameSettings& settings) {
    // Marks the tutorial as viewed as soon as it is set up, not when the player closes it.
    Game::MiniGamesManager()->GetMiniGameData(settings.id).isTutorialViewed = true;
    const SpriteRef header = Sprites::Find(HeaderSprite(settings));
    for (const Ref<Image>& image : _headerImages)
        image->SetSprite(header);
    _titleTextLocalizer->Localize(settings.gameNameLocalizationKey);
    int number = 0;
    for (const std::string& key : settings.tutorialLocalizationKeys) {
        // Points appear in the order of the keys, numbered from 1. The template must contain a
        // Caption and a TextLocalizer, since both are used without a check.
        Object& point = Template::Create(_pointTemplate, _points.Get());
        point.FindBelow<Caption>()->SetText(std::to_string(++number));
        point.FindBelow<TextLocalizer>()->Localize(key);
    }
}

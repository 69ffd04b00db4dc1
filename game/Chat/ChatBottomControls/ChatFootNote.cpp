/*
 * Fills a note with a character's icon and two localized texts, which both receive the short name
 * as "name", whether they use it or not.
 */
#include "game/Chat/ChatBottomControls/ChatFootNote.h"

#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Managers/Localization/LocalizationExtension.h"

REGISTER_COMPONENT(ChatFootNote)

void ChatFootNote::Show(CharacterInfo& characterInfo, std::string_view titleKey, std::string_view textKey) {
    const std::vector<LocPair> name{{"name", characterInfo.CharNameShort}};
    _face->SetSprite(characterInfo.TryGetIcon());
    _title->SetText(Localize(titleKey, name));
    _text->SetText(Localize(textKey, name));
}

/*
 * Finds the character's sign in the packaged settings and puts its icon and translated name on the
 * caption.
 */
#include "game/Zodiacs/CharacterZodiacView.h"

#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Extensions/CollectionExtensions.h"
#include "game/Extensions/StringExtensions.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Zodiacs/ZodiacsSettings.h"

REGISTER_COMPONENT(CharacterZodiacView)

void CharacterZodiacView::Show(const CharacterInfo& character) {
    // The character holds its sign as text, so it is compared with the enum's names, ignoring
    // case.
    const ZodiacConfig* sign =
        TryGetFirst(ZodiacsSettings::Instance().ZodiacConfigItems(),
                    [&](const ZodiacConfig& one) { return EqualsIgnoreCase(NameOf(one.Id), character.Zodiac); });
    // Set in both cases, so a reused view reappears for a known sign.
    GetObject().SetActive(sign);
    if (!sign) return;
    Get<Caption>()->SetIcon(sign->Icon());
    Get<Caption>()->SetText(Localize(sign->LocalizationKey));
}

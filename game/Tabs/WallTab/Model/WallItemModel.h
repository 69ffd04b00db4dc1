/*
 * Defines the kinds of item that a wall can list, and the record that carries one from the
 * provider parts to the views.
 */
#pragma once

#include "engine/Core/Record.h"
#include "engine/Core/Ref.h"

#include <vector>

class CharacterInfo;

// The names matter as well as the numbers: WallItemViewFactory builds template paths from them, so
// a renamed value needs a renamed template.
enum class WallItemModelType {
    CharacterRow = 0,
    SubscriptionWidget = 1,
    EpicLiveOpsSaleDiscount = 2,
    UltimateLiveOpsSaleDiscount = 3,
    SubscriptionDiscount = 4,
    PremiumCharacterAccess = 5,
    EpicCharactersCardsPack = 6,
    EpicRetentionEventWidget = 7,
};
DESCRIBE_ENUM(WallItemModelType, CharacterRow, SubscriptionWidget, EpicLiveOpsSaleDiscount, UltimateLiveOpsSaleDiscount,
              SubscriptionDiscount, PremiumCharacterAccess, EpicCharactersCardsPack, EpicRetentionEventWidget)

/// One item in the list of a wall.
struct WallItemModel {
    WallItemModelType Type = WallItemModelType::CharacterRow;
    std::vector<Ref<CharacterInfo>> Characters = {};  ///< of a row of cards
};

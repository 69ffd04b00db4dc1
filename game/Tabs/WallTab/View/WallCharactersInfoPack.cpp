/*
 * Shows one pack in one of two forms: the offer with its extra items and info button, or the
 * bought content with the chat counter and chat button. Init stores the pack and sets every
 * element from it, so a page can be filled again after a purchase. The button handlers later work
 * from the stored pack.
 */
#include "game/Tabs/WallTab/View/WallCharactersInfoPack.h"

#include "engine/Ui/Caption.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/PopUps/Deck/CharactersCardsPackPurchasePopup.h"
#include "game/Screens/MatchScreens/MultipleMatchScreen.h"
#include "game/UIElements/Currency/CurrencyItem.h"

REGISTER_COMPONENT(WallCharactersInfoPack)

/// Some languages have a plural form of their own for these numbers.
static bool IsLowValue(std::size_t value) {
    return value >= 2 && value <= 4;
}

static void ShowCount(Caption& counter, const char* key, std::ptrdiff_t count) {
    // A kind that the pack doesn't contain has its counter hidden.
    counter.GetObject().SetActive(count > 0);
    counter.SetText(fmt::format("{} ×{}", Localize(key), count));
}

void WallCharactersInfoPack::OnCreate() {
    _moreInfoButton->OnClick.Add(this, &WallCharactersInfoPack::ShowMoreInfo);
    _startChatButton->OnClick.Add(this, &WallCharactersInfoPack::StartChat);
}

void WallCharactersInfoPack::Init(Pack pack) {
    // From here on only _pack may be read, as the parameter has been moved from.
    _pack = std::move(pack);
    const std::size_t count = _pack.Shown.size();
    // Goes over the cards, not the characters: with four cards and three characters the last card
    // is hidden. Characters beyond the number of cards get none.
    for (std::size_t i = 0; i < _miniCards.size(); ++i) {
        _miniCards[i]->GetObject().SetActive(i < count);
        if (i < count) _miniCards[i]->Init(*_pack.Shown[i], false);
    }
    _titleText->SetText(Title());
    _additionalItemsRoot->SetActive(!_pack.IsPurchased);
    _moreInfoButton->GetObject().SetActive(!_pack.IsPurchased);
    _purchasedContentRoot->SetActive(_pack.IsPurchased);
    _startChatButton->GetObject().SetActive(_pack.IsPurchased);

    // Counts the chats that have begun: with five characters, two of them without a chat, this
    // reads 3/5. The subtraction can't go below zero, as CharactersWithoutChat only takes
    // characters away from the same list.
    _startedChatsCounterText->SetText(fmt::format("{}/{}", count - CharactersWithoutChat().size(), count));
    _currencyItem->SetReward(_pack.Config->additionalReward.ConvertIfNeeded());
    // Whatever isn't ultimate counts as epic here: five characters with two ultimates give 3 and
    // 2.
    ShowCount(*_epicCounter, "card_epic", std::ssize(_pack.Shown) - CountUltimates());
    ShowCount(*_ultimateCounter, "card_ultimate", CountUltimates());
}

int WallCharactersInfoPack::CountUltimates() const {
    return static_cast<int>(std::ranges::count_if(_pack.Shown, &CharacterInfo::IsUltimate));
}

CharactersCardsPackManager::Characters WallCharactersInfoPack::CharactersWithoutChat() const {
    // A copy, so that the erasure leaves the stored pack whole for the counters and the popup.
    auto characters = _pack.Shown;
    std::erase_if(characters,
                  [](const CharacterInfo* one) { return CharactersCardsPackManager::HasCharacterChat(*one); });
    return characters;
}

// One ultimate character is enough for the ultimate title, also in a mixed pack.
std::string WallCharactersInfoPack::Title() const {
    return Localize(HasUltimateCharacters() ? _pack.Config->ultimateTitleLocalizationKey
                                            : _pack.Config->epicTitleLocalizationKey);
}

void WallCharactersInfoPack::ShowMoreInfo() {
    auto* popup = Game::ScreenManager()->CreateScreen<CharactersCardsPackPurchasePopup>();
    if (!popup) return;
    const std::size_t count = _pack.Shown.size();
    // Two to four characters use the first key, all other numbers the second: 3 gives
    // char_pack_title23, while 1 and 6 give char_pack_title5.
    popup->Setup(Title(), Localize(IsLowValue(count) ? "char_pack_title23" : "char_pack_title5", {{"num", count}}),
                 _pack.Shown, Localize(HasUltimateCharacters() ? "char_pack_ult" : "char_pack_epic"), *_pack.Config);
}

// The list is worked out at the click, not in Init, so characters whose chat has begun in the
// meantime are left out.
void WallCharactersInfoPack::StartChat() {
    if (auto* matches = Game::ScreenManager()->CreateScreen<MultipleMatchScreen>())
        matches->Init(CharactersWithoutChat());
}

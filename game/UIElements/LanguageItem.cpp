/*
 * Shows one language with its own name and switches the game to it. A tap reaches the button,
 * which turns the toggle on at once or after a confirmation; the toggle's change then sets the
 * language. So SwitchOn is the one way from a tap to SetLanguage.
 */
#include "game/UIElements/LanguageItem.h"

#include "game/Game.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/Localization/LocalizationManager.h"
#include "game/Managers/Localization/LocalizationUtililty.h"
#include "game/PopUps/UniversalPopUpView.h"

#include <unicode/locid.h>
#include <unicode/unistr.h>

REGISTER_COMPONENT(LanguageItem)

std::string LanguageItem::NativeName(const std::string& code) {
    const icu::Locale language(code.c_str());
    icu::UnicodeString name;
    std::string text;
    // Many languages write their names in lower case, so "français" becomes "Français". The locale
    // is passed because upper case differs between languages, as with the Turkish i.
    language.getDisplayLanguage(language, name).toTitle(nullptr, language).toUTF8String(text);
    return text;
}

void LanguageItem::Setup(std::string_view languageCode, bool isOn) {
    _languageCode = languageCode;
    _childText->SetText(NativeName(_languageCode));
    // Silently, because filling the list must not set the language.
    _toggleComponent->SetOnSilently(isOn);
}

void LanguageItem::OnCreate() {
    // Items under the same parent share its group.
    if (const Object* parent = GetObject().Parent()) _toggleComponent->SetGroup(parent->Get<ToggleGroup>());
}

void LanguageItem::OnEnable() {
    _toggleComponent->OnChanged.Add(this, &LanguageItem::OnToggleChanged);
    _button->OnClick.Add(this, &LanguageItem::OnClicked);
}

void LanguageItem::OnDisable() {
    _toggleComponent->OnChanged.Remove(this, &LanguageItem::OnToggleChanged);
    _button->OnClick.Remove(this, &LanguageItem::OnClicked);
}

void LanguageItem::OnToggleChanged(bool isOn) {
    // The toggle that goes off reports too, and must not set its language.
    if (isOn) Game::LocalizationManager()->SetLanguage(_languageCode);
}

void LanguageItem::OnClicked() {
    if (_toggleComponent->IsOn()) return;
    if (LocalizationUtililty::IsLanguagePreferredToChange(_languageCode)) return SwitchOn();
    UniversalPopUpView::Create(UniversalPopUpView::ChangeLanguageConfirmPopup)
        .ShowMessagePopupSingleButton(
            Localize("lang_change_warning"), UniversalPopUpView::ButtonType::YesLong, Localize("popup_OK_button"),
            [item = Ref<LanguageItem>(this)] {
                // The popup may outlive the item, in which case the answer is ignored.
                if (item) item->SwitchOn();
            },
            Localize("lang_change_title"), true);
}

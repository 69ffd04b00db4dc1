/*
 * Looks up the key and writes the result to whatever shows text on the object. The first text is
 * written at the start, and later ones when the localization event arrives. An inactive object
 * only notes the event and catches up when it is enabled.
 */
#include "game/UIElements/TextLocalizer.h"

#include "engine/Ui/Caption.h"
#include "engine/Ui/TextInput.h"
#include "game/Game.h"
#include "game/Managers/Localization/LocalizationManager.h"
#include "game/Utils/Tirvo.h"

REGISTER_COMPONENT(TextLocalizer)

void TextLocalizer::OnCreate() {
    LocalizationManager::OnLocalized.Add(this, &TextLocalizer::OnLocalize);
}

void TextLocalizer::OnStart() {
    if (AutoLocalize) Localize();
}

void TextLocalizer::OnEnable() {
    // The exchange also clears the note, so that the next enabling doesn't localize again.
    if (std::exchange(_isLocalizationChangedWhileInactive, false)) Localize();
}

void TextLocalizer::OnLocalize() {
    if (!AutoLocalize) return;
    if (IsWorking()) {
        Localize();
    } else if (!LocKey.empty()) {
        _isLocalizationChangedWhileInactive = true;
    }
}

void TextLocalizer::Localize(std::string_view key, const std::vector<LocPair>& pairs) {
    // The key is kept for later changes of the language, but the pairs aren't: an automatic update
    // passes none.
    LocKey = key;
    Localize(pairs);
}

void TextLocalizer::Localize(const std::vector<LocPair>& pairs) {
    if (LocKey.empty()) {
        Tirvo::LogError("Localization key is null or empty", LogChannel);
    } else if (!Game::LocalizationManager()->TryGetLocalizedValue(LocKey, true)) {
        Tirvo::LogError("Can't find localized value, update localization!", LogChannel);
    } else {
        Write(Game::LocalizationManager()->GetStringByKey(LocKey, pairs));
    }
}

void TextLocalizer::Write(std::string_view text) {
    if (!_textComponent) _textComponent = Get<Label>();
    if (_textComponent) {
        _textComponent->SetText(text);
    } else if (auto* field = Get<TextInput>()) {
        // An input field shows the text as its placeholder, so what the player typed stays.
        field->SetPlaceholder(std::string(text));
    } else {
        GetObject().GetOrAdd<Caption>().SetText(text);
    }
}

/*
 * Shows the stored name in the text field, saves an edited one and keeps the pencil behind the
 * measured text.
 */
#include "game/Tabs/ProfileTab/NameInputField.h"

#include "game/Game.h"
#include "game/Player/Player.h"
#include "game/Synchronization/SaveAndSynchronize.h"

REGISTER_COMPONENT(NameInputField)

static constexpr float BeforePencil = 40;

void NameInputField::OnCreate() {
    _font.Rich = false;
    _inputField->OnEnded.Add(this, &NameInputField::Commit);
}

void NameInputField::ShowName() {
    _inputField->SetText(Game::Player()->Name());
    TextFit oneLine;
    oneLine.Wrap = false;
    _nameWidth = TextLayout(_inputField->Text(), _font, oneLine).Size().X;
}

void NameInputField::OnLateUpdate() {
    _pencil->SetActive(!_inputField->HasFocus());
    // The field's width is the limit: a name 100 wide puts the pencil at 140, but in a field of
    // 120 it stays at 120.
    const Vec2 behindName{std::min(_nameWidth + BeforePencil, _inputField->Place().Size().X), 0};
    if (_pencil->Place().Position() != behindName) _pencil->Place().SetPosition(behindName);
}

void NameInputField::Commit(const std::string& text) {
    if (!text.empty()) {
        Game::Player()->SetName(text);
        SaveAndSynchronize();
    }
    // Also runs for an empty text, which brings the stored name back.
    ShowName();
}

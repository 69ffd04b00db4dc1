/*
 * Makes a button for each menu and switches between the list and one open menu. `_opened` is the
 * shared state: Open() sets it, and it is null while the list is shown. Enabling goes back to the
 * list, which stays hidden until the game has started.
 */
#include "game/Cheats/Cheats.h"

#include "engine/Core/Ascii.h"
#include "engine/Scene/Template.h"
#include "engine/Ui/Label.h"
#include "game/Game.h"

REGISTER_COMPONENT(Cheats)

void Cheats::OnCreate() {
    for (const auto& menu : _actionsRoot->Children())
        AddMenu(*menu);
    _back->OnClick.Add(this, &Cheats::GoBack);
    _input->OnChanged.Add(this, [this](const std::string& words) {
        // Both sides are lowered, so "chat" finds "MyChats"; an empty text is found in every name
        // and brings all buttons back.
        for (const auto& button : _buttonsRoot->Children())
            button->SetActive(Ascii::ToLower(button->Name()).find(Ascii::ToLower(words)) != std::string::npos);
    });
}

void Cheats::AddMenu(Object& menu) {
    menu.SetActive(false);
    auto& button = Template::Create<Button>("Prefabs/Debug/MenuButton", _buttonsRoot.Get());
    button.GetObject().SetName(menu.Name());
    button.SetText(menu.Name());
    button.OnClick.Add(&menu, [this, &menu] { Open(&menu); });
}

void Cheats::OnEnable() {
    Open(nullptr);
    Run(AwaitGame());
}

Routine Cheats::AwaitGame() {
    // A failed start does not count, so the notice then stays and the buttons remain hidden.
    const auto hasStarted = [start = Game::LoadIfNeed()] { return start.IsDone() && !start.HasFailed(); };
    _notice->SetActive(!hasStarted());
    _buttonsRoot->SetActive(hasStarted());
    co_await Wait::Until(hasStarted);
    _notice->SetActive(false);
    _buttonsRoot->SetActive(!_opened);
}

void Cheats::Open(Object* menu) {
    if (_opened) _opened->SetActive(false);
    _opened = menu;
    if (menu) menu->SetActive(true);
    _buttonsRoot->SetActive(!menu);
    _input->GetObject().SetActive(!menu);
    _title->SetText(menu ? menu->Name() : "For testers");
}

void Cheats::GoBack() {
    if (_opened) return Open(nullptr);
    GetObject().SetActive(false);
}

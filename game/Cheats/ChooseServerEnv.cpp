/*
 * Fills two toggle groups, one for the environment's name and one for code or bundle, and lets the
 * caller wait until the popup closes. A choice is written to ServerEnvironment as soon as it is
 * switched on, so the confirm button only closes the popup.
 */
#include "game/Cheats/ChooseServerEnv.h"

#include "game/Cheats/Choices.h"
#include "game/Game.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Network/ServerEnvironment.h"

REGISTER_COMPONENT(ChooseServerEnv)

Task<> ChooseServerEnv::ShowAndWait() {
    // The flag is set before the popup is created, so a second call returns at once even while the
    // first popup is still open.
    if (std::exchange(_windowShownThisSession, true)) co_return;
    co_await Game::ScreenManager()->CreateScreen<ChooseServerEnv>()->ClosedAsync();
}

/// Adds a choice that is on for the current value, and sets its value when it is switched on.
template <class Value>
static void AddServerChoice(ToggleGroup& group, const char* label, Value value, Value now, void (*set)(Value)) {
    Toggle& toggle = AddChoice(group, label);
    toggle.SetOnSilently(value == now);
    toggle.OnChanged.Add(&toggle, [value, set](bool isOn) {
        // The toggle that goes off reports a change too; without this check it could write its old
        // value over the new one.
        if (isOn) set(value);
    });
}

void ChooseServerEnv::OnStart() {
    Super::OnStart();
    for (const auto& [label, name] :
         {std::pair("dev", ServerEnvironmentName::dev), std::pair("test", ServerEnvironmentName::test),
          std::pair("rc", ServerEnvironmentName::rc), std::pair("prod", ServerEnvironmentName::prod)})
        AddServerChoice<ServerEnvironmentName>(*_nameToggleGroup, label, name,
                                               ServerEnvironment::ServerEnvironmentName(),
                                               &ServerEnvironment::ServerEnvironmentName);
    for (const bool isCode : {false, true})
        AddServerChoice<bool>(*_isCodeToggleGroup, isCode ? "Code" : "Bundle", isCode,
                              ServerEnvironment::IsCodeEnvironment(), &ServerEnvironment::IsCodeEnvironment);
    _confirmButton->OnClick.Add(this, &ChooseServerEnv::CloseScreen);
    _chooseLocalConfigsButton->OnClick.Add(this, [this] { _localConfigsSetupScreen->SetActive(true); });
}

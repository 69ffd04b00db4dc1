#include "game/UIElements/CharacterProgress/ProgressControl.h"

#include "game/DataClasses/CharacterInfo/CharacterInfo.h"

REGISTER_COMPONENT(ProgressControl)

void ProgressControl::OnCreate() {
    if (_icon) _icon->OnInfoSet.Add(this, &ProgressControl::Follow);
}

void ProgressControl::Follow(ISwipeableObject& info) {
    if (auto* character = dynamic_cast<CharacterInfo*>(&info)) Init(*character);
}

void ProgressControl::Init(CharacterInfo& characterInfo) {
    Super::Init(characterInfo);
    Sync();
}

void ProgressControl::Sync() {
    _progressBar->SetAmount(NextLevelProgress());
    _levelField->SetText(std::to_string(Level() + 1));
}

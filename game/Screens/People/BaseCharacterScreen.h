#pragma once

#include "game/Screens/BaseScreen.h"

class CharacterInfo;

/// The base of screens about one character. It keeps the character's texts and pictures loaded, and reports changes. A
/// screen that had to wait in the queue opens without a character, and closes at once.
class BaseCharacterScreen : public BaseScreen {
    COMPONENT(BaseCharacterScreen, BaseScreen)

public:
    Event<CharacterInfo&> OnInfoChanged;

    void Setup(CharacterInfo& info);
    /// Loads missing texts and pictures again.
    void LoadMissing();
    /// Null before `Setup`.
    CharacterInfo* Character() const;

protected:
    void OnStart() override;
    void OnDestroy() override;

    virtual void OnSetup() {}
    /// Called when the character is set, and whenever its texts or pictures change.
    virtual void OnInfoUpdated() {}

private:
    void LetGo();

    Ref<CharacterInfo> _info;
};

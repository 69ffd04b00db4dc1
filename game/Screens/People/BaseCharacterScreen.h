#pragma once

#include "game/Screens/BaseScreen.h"

class CharacterInfo;

/// A page about one person. It keeps her texts and pictures in memory, and hears when they change. One that had to
/// wait, and opens without her, closes at once.
class BaseCharacterScreen : public BaseScreen {
    COMPONENT(BaseCharacterScreen, BaseScreen)

public:
    Event<CharacterInfo&> OnInfoChanged;

    void Setup(CharacterInfo& info);
    /// Tries again to get her texts and pictures, where they have failed.
    void LoadMissing();
    /// Null until it has been set up.
    CharacterInfo* Character() const;

protected:
    void OnStart() override;
    void OnDestroy() override;

    virtual void OnSetup() {}
    /// There is somebody new to show, or something new about her.
    virtual void OnInfoUpdated() {}

private:
    void LetGo();

    Ref<CharacterInfo> _info;
};

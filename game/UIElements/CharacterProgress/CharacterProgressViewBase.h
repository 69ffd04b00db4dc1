#pragma once

#include "engine/Scene/Component.h"

class CharacterInfo;

/// Shows how close the player and one person are, and follows it.
class CharacterProgressViewBase : public Component {
    COMPONENT(CharacterProgressViewBase, Component)

public:
    virtual void Init(CharacterInfo& characterInfo);
    void Unsubscribe();

    /// 0 while it shows nobody.
    float ProgressValue() const;
    int Level() const;
    float NextLevelProgress() const;

protected:
    virtual void OnProgressChanged(float delta) = 0;

    Ref<CharacterInfo> _characterInfo;
};

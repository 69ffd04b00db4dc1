#pragma once

#include "engine/Scene/Component.h"

class CharacterInfo;

/// The base of views that show the relationship progress with one character.
class CharacterProgressViewBase : public Component {
    COMPONENT(CharacterProgressViewBase, Component)

public:
    virtual void Init(CharacterInfo& characterInfo);
    void Unsubscribe();

    /// 0 without a character.
    float ProgressValue() const;
    int Level() const;
    float NextLevelProgress() const;

protected:
    virtual void OnProgressChanged(float delta) = 0;

    Ref<CharacterInfo> _characterInfo;
};

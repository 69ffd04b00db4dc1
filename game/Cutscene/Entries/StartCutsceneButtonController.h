#pragma once

#include "engine/Core/Task.h"
#include "engine/Ui/Button.h"

class CharacterInfo;
class CharacterText;
class CutsceneBackgroundPreview;
class LoadableIcon;

/// The invitation in a chat's bottom menu: the character's face, the place, and the button that begins the date.
class StartCutsceneButtonController : public Component {
    COMPONENT(StartCutsceneButtonController, Component, _backgroundPreview, _characterIcon, _title, _button)

public:
    Event<> OnClick;

    void Init(CharacterInfo& characterInfo, const std::string& cutsceneId);

protected:
    void OnCreate() override;
    void OnDestroy() override { _cancellationTokenSource.Cancel(); }

private:
    Task<> LoadPreview(CharacterInfo& characterInfo, std::string cutsceneId, CancellationToken token);

    Ref<CutsceneBackgroundPreview> _backgroundPreview;
    Ref<LoadableIcon> _characterIcon;
    Ref<CharacterText> _title;
    Ref<Button> _button;

    CancellationSource _cancellationTokenSource;
};

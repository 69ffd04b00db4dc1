#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/Slider.h"
#include "engine/Ui/Toggle.h"
#include "game/Managers/Audio/AudioManager.h"
#include "game/UIElements/Animations/FadeAnimator.h"
#include "game/UIElements/Animations/ImageGroupFader.h"
#include "game/UIElements/Animations/ScaleAnimation.h"
#include "game/UIElements/Animations/ShakeAnimation.h"
#include "game/UIElements/Animations/UITransitionCircle.h"
#include "game/UIElements/Animations/WobbleEffect.h"
#include "game/UIElements/ButtonSelectorElement.h"
#include "game/UIElements/DrumView.h"
#include "game/UIElements/ImageProgressController.h"
#include "game/UIElements/ProgressBarSectional.h"
#include "game/UIElements/Spinner.h"

/// The catalogue's page of progress bars and the like.
class ProgressWidgetsPage : public Component {
    COMPONENT(ProgressWidgetsPage, Component, _fading, _levels, _hearts)

protected:
    void OnStart() override;

private:
    Ref<Spinner> _fading;
    std::vector<Ref<ProgressBarSectional>> _levels;
    std::vector<Ref<ImageProgressController>> _hearts;
};

/// The catalogue's page of animations, which repeat every few seconds.
class MotionWidgetsPage : public Component {
    COMPONENT(MotionWidgetsPage, Component, _flip, _scale, _shake, _wobble, _fade, _group, _circle)

protected:
    void OnStart() override;

private:
    void PlayAll();

    Ref<Button> _flip;
    Ref<ScaleAnimation> _scale;
    Ref<ShakeAnimation> _shake;
    Ref<WobbleEffect> _wobble;
    Ref<FadeAnimator> _fade;
    Ref<ImageGroupFader> _group;
    Ref<UITransitionCircle> _circle;
};

/// The catalogue's page of turning wheels, drums and cards.
class TurningWidgetsPage : public Component {
    COMPONENT(TurningWidgetsPage, Component, _cards, _drums, _spin)

protected:
    void OnStart() override;

private:
    void SpinDrums();

    Ref<Object> _cards;
    std::vector<Ref<DrumView>> _drums;
    Ref<Button> _spin;
};

/// The catalogue's page of pictures and panels.
class EffectWidgetsPage : public Component {
    COMPONENT(EffectWidgetsPage, Component, _choices)

protected:
    void OnStart() override;

private:
    void Choose(const ButtonSelectorElement& chosen);

    std::vector<Ref<ButtonSelectorElement>> _choices;
};

/// The catalogue's page of sounds and music.
class SoundWidgetsPage : public Component {
    COMPONENT(SoundWidgetsPage, Component, _audio, _effects, _musics, _isMusicOn, _areSoundsOn, _quieter, _playVoice,
              _voice)

protected:
    void OnStart() override;

private:
    void PlayVoice();
    void ShowVoice();

    Ref<AudioManager> _audio;
    std::vector<Ref<Button>> _effects;  ///< each has the name of its sound
    std::vector<Ref<Toggle>> _musics;   ///< each has the name of its music
    Ref<Toggle> _isMusicOn;
    Ref<Toggle> _areSoundsOn;
    Ref<Button> _quieter;
    Ref<Button> _playVoice;
    Ref<Slider> _voice;
};

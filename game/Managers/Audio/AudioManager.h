/*
 * Declares the owner of the game's sound sources: one for effects and one for each music type.
 * Callers ask for a type of music or an effect, while clip loading, fades and mixer snapshots stay
 * private. The fields named in COMPONENT hold the tuning values and references; those after them
 * hold the running state.
 */
#pragma once

#include "engine/Core/Task.h"
#include "engine/Sound/Mixer.h"
#include "game/Managers/Audio/AudioSourcePlayer.h"
#include "game/Managers/Audio/SoundPack.h"

#include <map>

class BackgroundMusicSwitcher;
class ScreenManager;

enum class BackgroundMusicType { None = 0, Background = 1, Chat = 2, Cutscene = 3 };

/// Mixer groups with their volumes: "Music 6 Effects 0.4".
template <>
struct FieldForm<Mixer::Snapshot> {
    static void Read(std::string_view text, Mixer::Snapshot& value, FieldContext&);
};

/// Plays all sounds: the background music that follows the screens, the effects by name, and voice messages.
class AudioManager : public Component {
    COMPONENT(AudioManager, Component, inDefaultState, inChat, inCutscene, audioMessage, audioMessagesSourcePlayer,
              _backgroundMusic, _soundPack, _fadeIn, _fadeOut, _bgMusicVolume, _chatMusicVolume, _cutsceneMusicVolume,
              _transitionAudioMessageIn, _transitionIn, _transitionOut)

public:
    static constexpr const char* LogChannel = "AudioManager";

    AudioManager();
    ~AudioManager() override;

    /// Starts the music, if it is switched on.
    void InitOnStart(ScreenManager& screens, bool isMusicOn, bool areSoundsOn);

    // A sound that the pack doesn't list is logged and not played.
    void PlaySoundEffect(SoundEffectEnum sound, float volume = 1);
    void PlaySoundEffect(ClipPtr clip, float volume = 1);

    /// The player's two settings.
    void SetMusicActive(bool isActive);
    // Mutes the effects' source, and also decides whether the clips are read ahead after the
    // start.
    void SetSoundsActive(bool isActive);
    bool IsMusicActive() const { return _isMusicOn; }

    /// Lowers the hub's music for some seconds, for example while a screen plays its own sound.
    void SetBackgroundMusicQuieter(double duration, float volume, bool ignoreIfSoundIsOff);
    /// Called while an advert or a video with its own sound fills the screen.
    void PauseForVideo();
    // Continues paused loops and sets both mutes back to the player's settings, so it has to
    // follow PauseForVideo.
    void ResumeAfterVideo();

    // Does nothing if this type is already current; otherwise the old music fades out before the
    // new one starts.
    void PlayBackgroundMusic(BackgroundMusicType musicType);
    BackgroundMusicType CurrentMusicType() const { return _currentBgMusicType; }
    const Source& MusicSource(BackgroundMusicType type) const { return _music[static_cast<std::size_t>(type)].Sound; }

    AudioSourcePlayer& GetAudioMessagesSourcePlayer() const { return *audioMessagesSourcePlayer; }

protected:
    void OnEnable() override;
    void OnDisable() override;

private:
    struct Music {
        Source Sound{"Music"};
        // Runs from 0 to 1 and is multiplied by the type's volume. It is stored so that a switch
        // in the middle of a fade continues from the current level.
        float Fade = 0;
        SequenceRef Loop;
    };

    void EndCurrentMusicAndStartNewOne(BackgroundMusicType type);
    void StartEndlessMusic();
    void EndMusic(BackgroundMusicType type);
    TweenRef FadeMusic(BackgroundMusicType type, float from, float to, double seconds);
    void ShowVolume(BackgroundMusicType type);
    ClipPtr FindMusic(BackgroundMusicType type);
    std::string ChooseTrack() const;
    Task<> ReadEffectsAhead();
    ClipPtr FindClip(SoundEffectEnum sound);
    void MuteMusic(bool isMuted);
    void FollowAudioMessage();
    void PlayPopupSound(std::string_view name);

    // The type's number is the index, so a BackgroundMusicType above 3 would need a larger array.
    Music& Of(BackgroundMusicType type) { return _music[static_cast<std::size_t>(type)]; }
    const Mixer::Snapshot& SnapshotOf(BackgroundMusicType type) const;
    float VolumeOf(BackgroundMusicType type) const;

    Mixer::Snapshot inDefaultState;
    Mixer::Snapshot inChat;
    Mixer::Snapshot inCutscene;
    Mixer::Snapshot audioMessage;
    Ref<AudioSourcePlayer> audioMessagesSourcePlayer;
    std::vector<std::string> _backgroundMusic;
    std::string _soundPack;
    double _fadeIn = 1.5;
    double _fadeOut = 1;
    float _bgMusicVolume = 0.055f;
    float _chatMusicVolume = 0.055f;
    float _cutsceneMusicVolume = 0.055f;
    // Seconds for the mixer to move between snapshots, whereas _fadeIn and _fadeOut change the
    // volume of a source.
    double _transitionAudioMessageIn = 0;
    double _transitionIn = 1.5;
    double _transitionOut = 1.5;

    bool _isMusicOn = true;
    bool _areSoundsOn = true;
    // Filled by FindClip on demand and by ReadEffectsAhead.
    std::map<SoundEffectEnum, ClipPtr> _soundEffectsDictionary;
    Source _soundEffectsSource{"Effects"};
    std::array<Music, 4> _music;  ///< by type; the first one is unused
    std::string _lastBgPlayedMusic;
    BackgroundMusicType _currentBgMusicType = BackgroundMusicType::None;
    // Lets a finished fade-out tell whether a later change of music has replaced its own.
    int _switches = 0;
    // The factor that SetBackgroundMusicQuieter moves; 1 is the full level.
    float _bgMusicExternalFade = 1;
    TweenRef _quieter;
    Own<BackgroundMusicSwitcher> _backgroundMusicSwitcher;
};

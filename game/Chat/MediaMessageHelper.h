#pragma once

#include <string_view>

/// The texts that are saved as a chat's last message for a photo or a voice message.
struct MediaMessageHelper {
    static constexpr const char* PhotoMessage = "photo";
    static constexpr const char* HotPhotoMessage = "hot_photo";
    static constexpr const char* AudioMessage = "audio";
    static constexpr const char* HotAudioMessage = "hot_audio";

    static bool IsPhoto(std::string_view message) { return message == PhotoMessage || message == HotPhotoMessage; }
    static bool IsAudio(std::string_view message) { return message == AudioMessage || message == HotAudioMessage; }
    static bool IsHot(std::string_view message) { return message == HotPhotoMessage || message == HotAudioMessage; }
    static bool IsMediaMessage(std::string_view message) { return IsPhoto(message) || IsAudio(message); }
};

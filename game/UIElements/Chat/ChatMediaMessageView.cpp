/*
 * Turns the media word of a last message into an icon, a localized label and, for hot media, a
 * flame. The label's key follows from the kind of media and from whether it is hot. For a word
 * that is neither photo nor audio, both icons are hidden and the label is emptied, so that a view
 * used again doesn't keep its former text.
 */
#include "game/UIElements/Chat/ChatMediaMessageView.h"

#include "game/Chat/MediaMessageHelper.h"
#include "game/Extensions/ComponentExtensions.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Utils/Tirvo.h"

REGISTER_COMPONENT(ChatMediaMessageView)

void ChatMediaMessageView::Init(std::string_view lastMessage) {
    const bool isPhoto = MediaMessageHelper::IsPhoto(lastMessage);
    const bool isAudio = MediaMessageHelper::IsAudio(lastMessage);
    const bool isHot = MediaMessageHelper::IsHot(lastMessage);
    SetActive(_photoImage, isPhoto);
    SetActive(_audioImage, isAudio);
    _hotImage->SetActive(isHot);
    if (isPhoto) return _text->SetText(Localize(isHot ? _hotPhotoKey : _photoKey));
    if (isAudio) return _text->SetText(Localize(isHot ? _hotAudioKey : _audioKey));
    Tirvo::LogError("Unsupported media message, lastMessage = " + std::string(lastMessage));
    _text->SetText("");
}

void ChatMediaMessageView::SetColor(Color color) {
    _photoImage->SetColor(color);
    _audioImage->SetColor(color);
    _text->SetColor(color);
}

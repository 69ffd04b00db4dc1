/*
 * Shows a badge while a character has content of the watched type that the player hasn't viewed.
 * Init binds it to a character, subscribes to the sources of changes and starts the processing of
 * the data. Each matching event then leads to Refresh, which asks HasUnviewed again and switches
 * the badge only when the answer differs from _isShown.
 */
#include "game/Chat/CharacterNewContentBadgeView.h"

#include "game/Cutscene/CutsceneManager.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"
#include "game/Managers/Chat/ChatContentViewsController.h"
#include "game/Managers/Chat/ChatsManager.h"

REGISTER_COMPONENT(CharacterNewContentBadgeView)

void CharacterNewContentBadgeView::OnCreate() {
    Super::OnCreate();
    // The hidden group has to match _isShown, which starts as false, since Refresh acts only on a
    // difference.
    Group().GetObject().SetActive(false);
}

void CharacterNewContentBadgeView::Init(CharacterInfo& characterInfo, ChatDataType targetContentType) {
    if (_characterInfo == &characterInfo) return;
    // Only the character's own event has to move to the next character. The managers'
    // subscriptions are made once and stay, as their callback reads _characterInfo anew.
    if (_characterInfo) {
        _characterInfo->OnDataUpdated.RemoveAllOf(this);
    } else {
        // The badge also listens while it is hidden, because new content shows it.
        ChatsManager& chats = *Game::ChatsManager();
        chats.ContentViewsController().OnViewsDataUpdated.Add(this, &CharacterNewContentBadgeView::OnDataChanged);
        chats.OnDataStateUpdated.Add(this, &CharacterNewContentBadgeView::OnDataChanged);
        Game::CutsceneManager()->OnDataStateUpdated.Add(this, &CharacterNewContentBadgeView::OnDataChanged);
    }
    _characterInfo = &characterInfo;
    _targetContentType = targetContentType;
    characterInfo.OnDataUpdated.Add(this, [this] { OnDataChanged(ChatDataType::AudioMessages); });

    // These calls come after the subscriptions, so that an update they announce isn't missed.
    // Refresh doesn't wait for the tasks and shows what is known already.
    if (Watches(ChatDataType::Photo)) characterInfo.ProcessPhotoData().Forget();
    if (Watches(ChatDataType::AudioMessages)) characterInfo.ProcessAudioMessagesData().Forget();
    if (Watches(ChatDataType::Cutscenes)) Game::CutsceneManager()->ProcessCutsceneManifests(characterInfo);
    Refresh();
}

bool CharacterNewContentBadgeView::Watches(ChatDataType dataType) const {
    return _targetContentType == ChatDataType::Any || _targetContentType == dataType;
}

void CharacterNewContentBadgeView::OnDataChanged(ChatDataType dataType) {
    if (Watches(dataType)) Refresh();
}

bool CharacterNewContentBadgeView::HasUnviewed() const {
    const ChatContentViewsController& views = Game::ChatsManager()->ContentViewsController();
    return (Watches(ChatDataType::Photo) && views.HasUnviewedPhotos(*_characterInfo)) ||
           (Watches(ChatDataType::AudioMessages) && views.HasUnviewedAudioMessages(*_characterInfo)) ||
           (Watches(ChatDataType::Cutscenes) && views.HasUnviewedCutscenes(*_characterInfo));
}

void CharacterNewContentBadgeView::Refresh() {
    // The null check must stay first, because HasUnviewed uses the character without one.
    if (!_characterInfo || HasUnviewed() == _isShown) return;
    _isShown = !_isShown;
    SetBadgeActive(_isShown);
}

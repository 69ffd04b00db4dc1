#pragma once

#include "game/Managers/Chat/ChatData.h"
#include "game/UIElements/BaseBadge.h"

class CharacterInfo;

/// The dot for photos, voice messages or dates of a character that the player hasn't looked at.
///
///     <Include name="News" path="UIElements/NewContentBadge"/>
///     _news->Init(character, ChatDataType::Any);
class CharacterNewContentBadgeView : public BaseBadge {
    COMPONENT(CharacterNewContentBadgeView, BaseBadge)

public:
    /// Does nothing when the badge already belongs to this character.
    void Init(CharacterInfo& characterInfo, ChatDataType targetContentType);
    void Refresh() override;
    bool IsShown() const { return _isShown; }

protected:
    void OnCreate() override;

private:
    void OnDataChanged(ChatDataType dataType);
    bool Watches(ChatDataType dataType) const;
    bool HasUnviewed() const;

    ChatDataType _targetContentType = ChatDataType::Any;
    Ref<CharacterInfo> _characterInfo;
    bool _isShown = false;
};

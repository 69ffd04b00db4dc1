#pragma once

#include "game/Managers/Chat/ChatData.h"
#include "game/UIElements/BaseBadge.h"

class CharacterInfo;

/// A dot that says: she has photos, voice messages or dates that the player hasn't looked at.
///
///     <Include name="News" path="UIElements/NewContentBadge"/>
///     _news->Init(character, ChatDataType::Any);
class CharacterNewContentBadgeView : public BaseBadge {
    COMPONENT(CharacterNewContentBadgeView, BaseBadge)

public:
    /// For the one whom it watches already, nothing changes.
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

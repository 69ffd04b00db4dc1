/*
 * Builds the scroll control from its template under a chat's scroll controller and connects its
 * button to that chat.
 */
#include "game/Cheats/ChatDebugScroll.h"

#include "engine/Core/Ascii.h"
#include "engine/Scene/Template.h"
#include "game/Chat/ChatScreen.h"
#include "game/Chat/ChatScroll/ChatScrollController.h"
#include "game/Storage/AppPlayerPrefs.h"
#include "game/Utils/Tirvo.h"

REGISTER_COMPONENT(ChatDebugScroll)

void ChatDebugScroll::AddIfEnabled(ChatScrollController& messages) {
    if (!AppPlayerPrefs::GetBool(EnabledKey)) return;
    auto& control = Template::Create<ChatDebugScroll>("Prefabs/Debug/ChatDebugScroll", &messages.GetObject());
    control._scrollToIndexButton->OnClick.Add(&messages, [&control, &messages] {
        // The field is read at each tap; text that gives no number is logged, and the chat stays
        // where it is.
        const auto index = Ascii::ReadNumber<int>(control._indexField->Text());
        if (!index) return Tirvo::LogError("Unable to parse index field", ChatScreen::LogChannel);
        messages.ScrollToIndex(*index);
    });
}

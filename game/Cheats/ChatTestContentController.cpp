/*
 * On each late update, looks at the voice messages below its object and switches a label on or off
 * for those with a clip.
 */
#include "game/Cheats/ChatTestContentController.h"

#include "engine/Scene/Template.h"
#include "engine/Sound/Clip.h"
#include "engine/Ui/Label.h"
#include "game/Chat/ChatObjects/ChatAudioMessageView.h"

REGISTER_COMPONENT(ChatTestContentController)

void ChatTestContentController::Show(const Clip& clip, Object& parent) {
    // Both limits are strict and both must hold: 5 seconds at 22050 is marked, but exactly 7
    // seconds is not.
    const bool isTest = clip.Seconds() < ShortestSeconds && clip.Rate() < LowestRate;
    Object* text = parent.FindChild("TestText");
    if (!text && isTest) {
        auto& label = Template::Create<Label>("Prefabs/Debug/TestText", &parent);
        label.SetColor({0, 0, 0, 1});
        text = &label.GetObject();
    }
    if (text) text->SetActive(isTest);
}

void ChatTestContentController::OnLateUpdate() {
    for (ChatAudioMessageView* view : GetObject().FindAllBelow<ChatAudioMessageView>())
        if (view->CurrentClip()) Show(*view->CurrentClip(), view->GetObject());
}

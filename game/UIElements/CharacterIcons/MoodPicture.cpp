/*
 * Loads an emotion picture of the character in the icon above and fades it in.
 */
#include "game/UIElements/CharacterIcons/MoodPicture.h"

#include "engine/Scene/Style.h"
#include "engine/Ui/Fade.h"
#include "game/AssetBundles/ContentLoader.h"
#include "game/Content/BundlePathConstructor/BundlePathConstructor.h"
#include "game/UIElements/CharacterIcons/LoadableIcon.h"

REGISTER_COMPONENT(MoodPicture)

MoodPicture::MoodPicture() : _contentLoader(MakeOwn<ContentLoader>()) {}
MoodPicture::~MoodPicture() = default;

void MoodPicture::OnDestroy() {
    _contentLoader->Release();
}

Task<> MoodPicture::Show() {
    // Read once, so a character that the icon gets later isn't followed.
    const ISwipeableObject* person = FindAbove<LoadableIcon>()->Shown();
    // Emotions exist only in the default content style and wouldn't match the picture below.
    if (!person || BundlePathConstructor::IsStyleApplied()) co_return;
    // The mood "laugh" gives "laugh_face", which serves both for the path and as the name of the
    // asset.
    const std::string emotion = _mood + "_face";
    const SpriteRef picture = co_await _contentLoader->LoadAssetAsync<Sprite>(
        BundlePathConstructor::GetCharacterEmotionPath(person->Id, emotion), emotion);
    // The component can be gone after the wait, so this check comes before any use of its object.
    if (HasLeft() || !picture) co_return;

    Image& image = *Get<Image>();
    image.SetSprite(picture);
    Fade(image, 1, Style::FindNumber("FadeTime"))->SetDelay(_delay);
}

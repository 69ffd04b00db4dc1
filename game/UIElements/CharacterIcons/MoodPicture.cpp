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
    const ISwipeableObject* person = FindAbove<LoadableIcon>()->Shown();
    if (!person) co_return;
    const SpriteRef picture = co_await _contentLoader->LoadAssetAsync<Sprite>(
        BundlePathConstructor::GetCharacterMoodPath(person->Id, _mood), _mood);
    if (HasLeft() || !picture) co_return;

    Image& image = *Get<Image>();
    image.SetSprite(picture);
    Fade(image, 1, Style::FindNumber("FadeTime"))->SetDelay(_delay);
}

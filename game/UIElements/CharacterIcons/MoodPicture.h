#pragma once

#include "engine/Scene/Object.h"

class ContentLoader;

/// The same picture as that of the `LoadableIcon` around it, with another expression. It fades in over that one a
/// moment after it is switched on, so she is seen to laugh or to wink. Where it can't be had, she keeps her face.
///
///     <Include path="UIElements/CharacterIcons/Portrait">
///       <Include path="UIElements/CharacterIcons/PortraitMood" mood="laugh"/>
///     </Include>
class MoodPicture : public Component {
    COMPONENT(MoodPicture, Component, _mood, _delay)

public:
    MoodPicture();
    ~MoodPicture() override;

protected:
    void OnStart() override { Show().Forget(); }
    void OnDestroy() override;

private:
    Task<> Show();

    std::string _mood;  ///< "laugh" and "flirty" fit her card, "shy" her round face
    double _delay = 0.6;

    Own<ContentLoader> _contentLoader;
};

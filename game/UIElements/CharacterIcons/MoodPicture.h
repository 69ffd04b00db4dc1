#pragma once

#include "engine/Core/Task.h"
#include "engine/Scene/Object.h"

class ContentLoader;

/// Shows another expression of the character in the `LoadableIcon` around it. It fades in over that picture a moment
/// after it is enabled. Without such a picture the icon stays as it is.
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

    std::string _mood;  ///< "laugh" and "flirty" fit the portrait, "shy" fits the round icon
    double _delay = 0.6;

    Own<ContentLoader> _contentLoader;
};

#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/CanvasGroup.h"
#include "engine/Ui/ScrollView.h"

enum class TypeofScrollTo { ToStart = 0, ToEnd = 1 };
DESCRIBE_ENUM(TypeofScrollTo, ToStart, ToEnd)

/// A button that scrolls a list to its first or last item. It fades in and out.
class ButtonScrollTo : public Component {
    COMPONENT(ButtonScrollTo, Component, _scrollTo, _handledButton, _smoothScroll, ScrollDuration, TargetScrollRect,
              TargetContentInScroll)

public:
    static constexpr const char* LogChannel = "ButtonScrollTo";

    double ScrollDuration = 0.3;
    Ref<ScrollView> TargetScrollRect;
    Ref<Object>
        TargetContentInScroll;  ///< the parent of the items; the view's content, unless the template sets another one

    void SetActive(bool value, double transitionDuration);

protected:
    void OnCreate() override;
    void OnEnable() override;
    void OnDisable() override;

private:
    void Scroll();

    TypeofScrollTo _scrollTo = TypeofScrollTo::ToStart;
    Ref<Button> _handledButton;  ///< the one of the same object, unless the template sets another one
    bool _smoothScroll = true;
    bool _isActive = false;
};

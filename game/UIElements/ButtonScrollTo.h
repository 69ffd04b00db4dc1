#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/CanvasGroup.h"
#include "engine/Ui/ScrollView.h"

enum class TypeofScrollTo { ToStart = 0, ToEnd = 1 };
DESCRIBE_ENUM(TypeofScrollTo, ToStart, ToEnd)

/// A button that brings a list to its first or last item, and that comes and goes softly.
class ButtonScrollTo : public Component {
    COMPONENT(ButtonScrollTo, Component, _scrollTo, _handledButton, _smoothScroll, ScrollDuration, TargetScrollRect,
              TargetContentInScroll)

public:
    static constexpr const char* LogChannel = "ButtonScrollTo";

    double ScrollDuration = 0.3;
    Ref<ScrollView> TargetScrollRect;
    Ref<Object>
        TargetContentInScroll;  ///< its children are the items; the view's content, unless somebody names another

    void SetActive(bool value, double transitionDuration);

protected:
    void OnCreate() override;
    void OnEnable() override;
    void OnDisable() override;

private:
    void Scroll();

    TypeofScrollTo _scrollTo = TypeofScrollTo::ToStart;
    Ref<Button> _handledButton;  ///< the one beside it, unless the template names one
    bool _smoothScroll = true;
    bool _isActive = false;
};

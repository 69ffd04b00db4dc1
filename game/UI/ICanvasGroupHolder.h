#pragma once

class CanvasGroup;

/// A control that can be faded and made deaf as a whole.
struct ICanvasGroupHolder {
    virtual ~ICanvasGroupHolder() = default;
    virtual ::CanvasGroup& CanvasGroup() = 0;
};

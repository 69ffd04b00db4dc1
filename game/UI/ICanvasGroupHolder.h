#pragma once

class CanvasGroup;

/// A control whose canvas group can fade it and block its touches.
struct ICanvasGroupHolder {
    virtual ~ICanvasGroupHolder() = default;
    virtual ::CanvasGroup& CanvasGroup() = 0;
};

#pragma once

#include "engine/Ui/Plate.h"
#include "game/Assets/ChatThemes/ChatThemeConfig.h"

/// Applies the theme to the element that it is added to, at or below a `ChatThemeApplier`.
class ChatThemeApplierPart : public Component {
    COMPONENT(ChatThemeApplierPart, Component)

public:
    virtual void Apply(const ChatThemeConfig&) {}

protected:
    /// The colour with this name, or `other` for an empty name.
    static Color ColorOr(const std::string& name, Color other);
    /// An empty name restores the colour of the template.
    void Paint(Graphic& graphic, const std::string& color);
    void PaintGradient(Plate& plate, const std::string& gradient);

private:
    struct Unthemed {
        const Graphic* Of;
        Color Tint;
        GradientRef Gradient;
    };

    const Unthemed& Remember(const Graphic& graphic, GradientRef gradient = nullptr);

    std::vector<Unthemed> _unthemed;
};

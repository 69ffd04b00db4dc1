#pragma once

#include "engine/Ui/Plate.h"
#include "game/Assets/ChatThemes/ChatThemeConfig.h"

/// Paints one element in a chat's theme. It stands on that element, at or below a `ChatThemeApplier`.
class ChatThemeApplierPart : public Component {
    COMPONENT(ChatThemeApplierPart, Component)

public:
    virtual void Apply(const ChatThemeConfig&) {}

protected:
    /// The colour of this name; without a name, the other one.
    static Color ColorOr(const std::string& name, Color other);
    /// An empty name brings back what the template said.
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

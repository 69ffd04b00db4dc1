/*
 * Turns a recipe into two things: a fingerprint, which needs no encoding or recording, and the
 * finished bytes of the bundle. Both go through the assets in their order, so changing the order
 * changes the fingerprint too. A new kind of asset, or a new field that affects the bytes, has to
 * be added to both.
 */
#include "studio/Packer/Recipe.h"

#include "engine/Assets/Bundle.h"
#include "studio/Packer/Disk.h"

#include <fmt/format.h>

/// Raise this when the same recipe gives a different bundle.
static constexpr int Edition = 1;

// Size and format count as well as the SVG, so the same picture as JPEG and as PNG gives two
// fingerprints.
static std::string Describe(const Drawing& drawing) {
    return fmt::format("{} {} {} {}", drawing.Width, drawing.Height, static_cast<int>(drawing.As), drawing.Svg);
}

std::string Recipe::Fingerprint() const {
    std::string all = fmt::format("{} {}", Edition, Id);
    for (const Asset& asset : Assets) {
        // The index tells the kinds apart, 0 for a text up to 3 for icons, even where their
        // contents read the same.
        all += fmt::format("\n{} {} ", asset.Name, asset.What.index());
        if (const auto* text = std::get_if<std::string>(&asset.What)) all += *text;
        if (const auto* drawing = std::get_if<Drawing>(&asset.What)) all += Describe(*drawing);
        if (const auto* icons = std::get_if<Icons>(&asset.What))
            all += fmt::format("{} {} {} {}", Describe(icons->Icon), Describe(icons->Avatar), icons->AvatarPivot.X,
                               icons->AvatarPivot.Y);
        if (const auto* speech = std::get_if<Speech>(&asset.What))
            all +=
                fmt::format("{} {} {} {} {}", speech->Voice, speech->Pitch, speech->Speed, speech->Pause, speech->Text);
    }
    return Disk::Hash(all);
}

std::string Recipe::Bake() const {
    BundleWriter bundle(Id);
    for (const Asset& asset : Assets) {
        // A variant holds one kind at a time, so one of these four lines applies to an asset.
        if (const auto* text = std::get_if<std::string>(&asset.What)) bundle.AddText(asset.Name, *text);
        if (const auto* drawing = std::get_if<Drawing>(&asset.What)) bundle.AddSprite(asset.Name, drawing->Encode());
        if (const auto* speech = std::get_if<Speech>(&asset.What)) bundle.AddClip(asset.Name, speech->Record());
        if (const auto* icons = std::get_if<Icons>(&asset.What))
            bundle.AddIcons(asset.Name, icons->Icon.Encode(), icons->Avatar.Encode(), icons->AvatarPivot);
    }
    return bundle.Write();
}

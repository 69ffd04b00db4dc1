#pragma once

#include "game/Managers/RemoteConfig/ConfigBase.h"
#include "game/Tabs/WallTab/View/WallCharactersInfoPack.h"

class Carousel;
class ColorBadge;
class Image;

/// The packs of characters, one page each. Used on the epic wall and in the store.
class WallCharactersCardsPackView : public Component, public IInitializable {
    COMPONENT(WallCharactersCardsPackView, Component, _pageSizes, _pageTemplates, _colorBadge, _carousel,
              _ultimateBackground, _epicBackground, _glowImage, _ultimateGlowColor, _epicGlowColor)

public:
    static constexpr const char* LogChannel = "WallCharactersCardsPackView";

    /// Creates the pages when there are none; later it fills them again, and removes those of packs that are gone.
    void Initialize() override;

protected:
    void OnCreate() override;

private:
    void RemovePagesBut(const std::vector<WallCharactersInfoPack::Pack>& packs);
    WallCharactersInfoPack* FindPage(const WallCharactersInfoPack::Pack& pack) const;
    WallCharactersInfoPack* AddPage(const WallCharactersInfoPack::Pack& pack);
    void ShowLookOf(int pageIndex);

    std::vector<int> _pageSizes;  ///< the number of characters for each template
    std::vector<std::string> _pageTemplates;
    Ref<ColorBadge> _colorBadge;
    Ref<Carousel> _carousel;
    GradientRef _ultimateBackground;
    GradientRef _epicBackground;
    Ref<Image> _glowImage;
    Color _ultimateGlowColor;
    Color _epicGlowColor;

    std::vector<Ref<WallCharactersInfoPack>> _pages;
};

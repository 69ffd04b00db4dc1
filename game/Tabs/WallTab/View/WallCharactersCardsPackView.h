#pragma once

#include "game/Managers/RemoteConfig/ConfigBase.h"
#include "game/Tabs/WallTab/View/WallCharactersInfoPack.h"

class Carousel;
class ColorBadge;
class Image;

/// The packs of people, one page each; on the epic wall and in the store.
class WallCharactersCardsPackView : public Component, public IInitializable {
    COMPONENT(WallCharactersCardsPackView, Component, _pageSizes, _pageTemplates, _colorBadge, _carousel,
              _ultimateBackground, _epicBackground, _glowImage, _ultimateGlowColor, _epicGlowColor)

public:
    static constexpr const char* LogChannel = "WallCharactersCardsPackView";

    /// Makes, fills and takes away pages until they are the packs of now.
    void Initialize() override;

protected:
    void OnCreate() override;

private:
    void RemovePagesBut(const std::vector<WallCharactersInfoPack::Pack>& packs);
    WallCharactersInfoPack* FindOrAddPage(const WallCharactersInfoPack::Pack& pack);
    void ShowLookOf(int pageIndex);

    std::vector<int> _pageSizes;  ///< for how many people each of the templates is made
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

#pragma once

#include "engine/Assets/Sprites.h"
#include "engine/Core/Date.h"
#include "engine/Ui/Line.h"
#include "game/Purchases/PurchaseSourceInfo.h"

class IItemFactoryPart;
class IStoreItemsContainer;
class ShowcasePlateLook;

/// A plate of the showcase. Its feature says what stands there; the page makes the uppermost one large, with the clock,
/// and takes each away when it isn't available any more.
///
///     <DoubleOfferShowcasePlate picture="Art/twice"/>
class ShowcasePlate : public Column {
    COMPONENT(ShowcasePlate, Column, _picture, _pictureTemplate, _smallLook, _largeLook)

public:
    ShowcasePlate() { _fills = true; }

    struct Words {
        std::string Title;
        std::string Text;
        std::string Button;
        bool IsButtonOn = true;  ///< off while the store knows no price
        std::optional<float> Progress;
        SpriteRef Picture;  ///< for now, in place of the plate's own
    };

    /// By the part that has built it.
    void Init(IStoreItemsContainer& page, const IItemFactoryPart& part);
    void SetLarge(bool isLarge);
    void Refresh();
    /// Takes it away at once, and not only with the next second: after a purchase.
    void Release();

protected:
    /// Asked every second while it can be seen.
    virtual Words GetWords() const = 0;
    virtual void OnButtonClick() = 0;
    /// A copy of `pictureTemplate`, which takes the picture's place.
    virtual void FillPicture(Object& /*picture*/) {}

    /// "5 h 20 min", or "40 s".
    static std::string WriteTime(TimeSpan left);
    /// For what is bought here.
    const PurchaseSourceInfo& SourceInfo() const { return _sourceInfo; }

private:
    void ShowLook(const std::string& path);

    SpriteRef _picture;
    std::string _pictureTemplate;
    std::string _smallLook = "Prefabs/Showcase/SmallLook";
    std::string _largeLook = "Prefabs/Showcase/LargeLook";

    Ref<const IItemFactoryPart> _part;
    IStoreItemsContainer* _page = nullptr;
    PurchaseSourceInfo _sourceInfo;
    Ref<ShowcasePlateLook> _look;
    bool _isLarge = false;
};

#pragma once

#include "engine/Assets/Sprites.h"
#include "engine/Core/Date.h"
#include "engine/Ui/Line.h"
#include "game/Purchases/PurchaseSourceInfo.h"

class IItemFactoryPart;
class IStoreItemsContainer;
class ShowcasePlateLook;

/// A plate of the showcase. A subclass gives its texts and handles its button. The page shows the first plate in the
/// large look, and removes plates that aren't available any more.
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
        SpriteRef Picture;  ///< replaces the plate's own picture when set
    };

    /// Called by the part that has created the plate.
    void Init(IStoreItemsContainer& page, const IItemFactoryPart& part);
    void SetLarge(bool isLarge);
    void Refresh();
    /// Removes the plate at once, for example after a purchase, instead of at the page's next update.
    void Release();

protected:
    /// Called every second while the plate is visible.
    virtual Words GetWords() const = 0;
    virtual void OnButtonClick() = 0;
    /// Fills the copy of `pictureTemplate` that replaces the picture.
    virtual void FillPicture(Object& /*picture*/) {}

    /// For example "5 h 20 min" or "40 s".
    static std::string WriteTime(TimeSpan left);
    /// The source of purchases that are made on the plate.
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

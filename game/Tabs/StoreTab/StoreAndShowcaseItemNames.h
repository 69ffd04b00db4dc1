#pragma once

/// The item names of store and showcase configurations that the code has to know. All other names are only data.
namespace StoreAndShowcaseItemNames {

#define ITEM_NAME(Name) inline constexpr const char* Name = #Name;
ITEM_NAME(Daily)
ITEM_NAME(Night)
ITEM_NAME(FreeGems)
ITEM_NAME(NoAds)
ITEM_NAME(Vip)
ITEM_NAME(ProlongedOffer)
ITEM_NAME(OfferCarousel)
ITEM_NAME(DepositShowcasePlate)
ITEM_NAME(CashbackOfferShowcasePlate)
ITEM_NAME(CashbackLiveOpsPlate)
ITEM_NAME(DatingPassShowcasePlate)
ITEM_NAME(WheelOfFortune)
ITEM_NAME(DailyCalendar)
ITEM_NAME(UnlimitedSwipes)
ITEM_NAME(UnlimitedSwipesDiscount1)
ITEM_NAME(UnlimitedSwipesDiscount2)
ITEM_NAME(UnlimitedSwipesDiscount3)
ITEM_NAME(UltraLavishPack)
ITEM_NAME(SuperSaleGrand)
#undef ITEM_NAME

}  // namespace StoreAndShowcaseItemNames

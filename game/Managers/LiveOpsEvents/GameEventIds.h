#pragma once

/// The ids of events and offers in the schedule and in the payer cohorts.
namespace GameEventIds {

inline constexpr const char* EpicCharactersLiveOpsSale = "epic_characters_live_ops_sale";
inline constexpr const char* UltimateCharactersLiveOpsSale = "ultimate_characters_live_ops_sale";
inline constexpr const char* UnlimitedSwipesLiveOpsSale = "unlimited_swipes_live_ops_sale";
inline constexpr const char* FreeBlowKissLiveOps = "free_blow_kiss_live_ops";
inline constexpr const char* PaidInteractivesLiveOpsSale = "paid_interactives_live_ops_sale";
inline constexpr const char* SuperSaleLiveOps = "super_sale_live_ops";
inline constexpr const char* CashbackLiveOps = "cashback_live_ops";
inline constexpr const char* LuckyHandLiveOps = "lucky_hand_live_ops";
inline constexpr const char* RiskFreeLuckyHandLiveOps = "risk_free_lucky_hand_live_ops";
inline constexpr const char* WheelOfFortunePhoto = "wheel_of_fortune_photo";
inline constexpr const char* WheelOfFortuneVoice = "wheel_of_fortune_voice";

/// These are never scheduled; only the payer cohort switches them on or off.
inline constexpr const char* EpicRetentionEvent = "epic_retention_event";
inline constexpr const char* DoubleOffer = "double_offer";
inline constexpr const char* InstantOffer = "instant_offer";
inline constexpr const char* TicketsForAd = "tickets_for_ad";
inline constexpr const char* CashbackOffer = "cashback_offer";
inline constexpr const char* ProlongedOffer = "prolonged_offer";

}  // namespace GameEventIds

#include "game/Managers/LiveOpsEvents/EventManager.h"

#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"
#include "game/Managers/TimeManager.h"
#include "game/Utils/Tirvo.h"

TimeSpan EventManager::GetTimer(const std::string& eventName) const {
    const Date end = GetEndDate(eventName);
    return end == Date() ? TimeSpan() : end - Game::TimeManager()->Now();
}

General::Discount EventManager::GetDiscountByEvent(const std::string& eventId, int value, float stepSize) const {
    if (const EventConfig* event = TryGetEventConfig(eventId))
        return General::GetDiscount(event->Discount, value, stepSize);
    Tirvo::LogError("There is no event " + eventId + " to take a discount from", LogChannel);
    return {0, 0};
}

std::string EventManager::SelectSaleEventIdForCharacter(const CharacterInfo& character) {
    if (character.IsUltimate()) return GameEventIds::UltimateCharactersLiveOpsSale;
    return character.IsEpic() ? GameEventIds::EpicCharactersLiveOpsSale : "";
}

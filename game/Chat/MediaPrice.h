#pragma once

#include "game/Chat/AudioMessagesManager.h"
#include "game/Chat/PhotoManager.h"
#include "game/Currencies/CurrencyType.h"

/// The price of a photo or a voice message: in gems, or in tickets of its kind.
struct MediaPrice {
    int Gems = 0;
    int Tickets = 0;
    CurrencyType TicketsType = CurrencyType::PhotoTickets;

    static MediaPrice Of(const PhotoManager::PhotoParams& photo) {
        return {photo.price.gems, photo.price.tickets,
                photo.isHot ? CurrencyType::HotPhotoTickets : CurrencyType::PhotoTickets};
    }
    static MediaPrice Of(const AudioMessagesManager::AudioMessageInfo& voice) {
        return {voice.price.gems, voice.price.tickets,
                voice.type == AudioMessageType::Hot ? CurrencyType::HotVoiceTickets : CurrencyType::VoiceTickets};
    }

    bool IsFree() const { return Gems == 0 && Tickets == 0; }
};

#pragma once

#include "game/UI/Showcase/ShowcasePlate.h"

class CharacterInfo;

/// The plate of an event of the schedule. Its button opens the event's popup, or its page.
///
///     <EventShowcasePlate eventNameHandle="free_blow_kiss_live_ops" titleKey="blowkiss_free_title"
///     textKey="event_kisses_text" picture="Items/ticket-kiss"/>
class EventShowcasePlate : public ShowcasePlate {
    COMPONENT(EventShowcasePlate, ShowcasePlate, _eventNameHandle, _isNeedScreenOnButtonClick, _titleKey, _textKey)

public:
    static constexpr const char* LogChannel = "EventShowcasePlate";

    /// "till Sunday", or an hour of today: only one clock stands on a page.
    static std::string WriteEnd(Date end);

protected:
    Words GetWords() const override;
    void OnButtonClick() final;
    virtual void LearnMoreButtonAction();

    const std::string& EventId() const { return _eventNameHandle; }

private:
    /// In percent.
    virtual int Discount() const { return 0; }

    std::string _eventNameHandle;
    bool _isNeedScreenOnButtonClick = false;
    std::string _titleKey;
    std::string _textKey;  ///< may say "${till}"; both may say "${coefficient}"
};

/// Says how much more the fullest of its packs brings.
class SuperSaleShowcasePlate : public EventShowcasePlate {
    COMPONENT(SuperSaleShowcasePlate, EventShowcasePlate)

protected:
    void OnCreate() override;

private:
    int Discount() const override { return _discount; }

    int _discount = 0;
};

/// Shows one of those who can be met for less.
class EpicCharactersLiveOpsEventShowcasePlate : public EventShowcasePlate {
    COMPONENT(EpicCharactersLiveOpsEventShowcasePlate, EventShowcasePlate)

protected:
    void FillPicture(Object& picture) override;

private:
    int Discount() const override;
    virtual bool IsOnSale(const CharacterInfo& character) const;
};

class UltimateCharactersLiveOpsEventShowcasePlate : public EpicCharactersLiveOpsEventShowcasePlate {
    COMPONENT(UltimateCharactersLiveOpsEventShowcasePlate, EpicCharactersLiveOpsEventShowcasePlate)

private:
    int Discount() const override;
    bool IsOnSale(const CharacterInfo& character) const override;
};

#pragma once

#include "game/UI/Showcase/ShowcasePlate.h"

class CharacterInfo;

/// The plate of a scheduled event. Its button opens the event's popup, or its full screen.
///
///     <EventShowcasePlate eventNameHandle="free_blow_kiss_live_ops" titleKey="blowkiss_free_title"
///     textKey="event_kisses_text" picture="Items/ticket-kiss"/>
class EventShowcasePlate : public ShowcasePlate {
    COMPONENT(EventShowcasePlate, ShowcasePlate, _eventNameHandle, _isNeedScreenOnButtonClick, _titleKey, _textKey)

public:
    static constexpr const char* LogChannel = "EventShowcasePlate";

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
    std::string _textKey;  ///< both texts may contain "${coefficient}"
};

/// The plate of the super sale, which shows the largest bonus of its packs.
class SuperSaleShowcasePlate : public EventShowcasePlate {
    COMPONENT(SuperSaleShowcasePlate, EventShowcasePlate)

protected:
    void OnCreate() override;

private:
    int Discount() const override { return _discount; }

    int _discount = 0;
};

/// The plate of the sales of epic and ultimate characters, which shows the face of one of them.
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

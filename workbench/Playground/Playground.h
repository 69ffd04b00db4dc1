#pragma once

#include "engine/Sound/Source.h"
#include "engine/Ui/Button.h"
#include "engine/Ui/CanvasGroup.h"
#include "engine/Ui/Label.h"
#include "engine/Ui/Pointer.h"
#include "engine/Ui/RecyclingList.h"
#include "engine/Ui/Toggle.h"

/// A card that follows the finger, turns about its foot, and springs back.
class LooseCard : public Component, public DragListener {
    COMPONENT(LooseCard, Component, _liked, _disliked)

public:
    void OnBeginDrag(PointerEvent& event) override;
    void OnDrag(PointerEvent& event) override;
    void OnEndDrag(PointerEvent& event) override;

protected:
    void OnCreate() override;

private:
    void MoveTo(Vec2 offset);

    Ref<CanvasGroup> _liked;
    Ref<CanvasGroup> _disliked;
    Vec2 _home;
    Vec2 _offset;
};

/// One row of the long list.
class PlaygroundRow : public Component {
    COMPONENT(PlaygroundRow, Component, _title, _note)

public:
    void Show(int number);

private:
    Ref<Label> _title;
    Ref<Label> _note;
};

/// A page with all kinds of touches, for trying out widgets and for the journeys that test the engine.
class Playground : public Component, public ListSource {
    COMPONENT(Playground, Component, _tabs, _pages, _list, _music, _popupButton)

public:
    int CellCount() override { return 1000; }
    float CellSize(int) override { return 184; }
    Object& MakeCell(RecyclingList& list, int index) override;

protected:
    void OnCreate() override;
    void OnStart() override;

private:
    void ShowPage();
    void PlayMusic(bool isOn);
    void OpenPopup();

    std::vector<Ref<Toggle>> _tabs;
    std::vector<Ref<Object>> _pages;
    Ref<RecyclingList> _list;
    Ref<Toggle> _music;
    Ref<Button> _popupButton;
    Source _musicSource{"Music"};
    Source _effects{"Effects"};
};

/// A popup that springs open over the dimmed page and folds away.
class PlaygroundPopup : public Component {
    COMPONENT(PlaygroundPopup, Component, _card, _dim, _close)

protected:
    void OnStart() override;

private:
    void Close();

    Ref<Object> _card;
    Ref<CanvasGroup> _dim;
    std::vector<Ref<Button>> _close;
};

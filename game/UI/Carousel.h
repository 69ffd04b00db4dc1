#pragma once

#include "engine/Ui/ScrollView.h"
#include "engine/Ui/Toggle.h"
#include "game/UIElements/AutoSwiper.h"

/// Shows one of several panels of the same size, with a dot for each. It scrolls smoothly to the selected panel, and a
/// flick moves on by one.
///
///     carousel->Add(Template::Create("Store/OfferCard", nullptr));
///     carousel->StartAutoSwipe();
class Carousel : public Component {
    COMPONENT(Carousel, Component, scrollRect, toggleTemplate, pagination, panelsOffset, smoothDampTime,
              gestureThreshold, maxOnePanelAtATime, _autoSwiper, restrictVisibleToggleCount, togglesCount,
              togglesScrollRect, durationSeconds, _useFixedWidth, _fixedWidth)

public:
    static constexpr const char* LogChannel = "Carousel";

    Event<> OnDragBegan;
    Event<> OnDragEnded;
    /// Raised twice when the selection has changed, and once when the same panel was selected again.
    Event<int> OnItemSelected;

    void Add(Object& panel) { Insert(panel, PanelsCount()); }
    /// An index outside the list inserts the panel at the first place.
    void Insert(Object& panel, int index);
    /// Switches the panel off. The caller may destroy it or add it again.
    void Remove(Object& panel);
    bool Contains(const Object& panel) const;
    bool IsEmpty() const { return _panels.empty(); }
    int PanelsCount() const { return static_cast<int>(_panels.size()); }

    int TargetPanelId() const { return _targetPanelId; }
    void MoveToPanel(int id, bool instant);
    /// The first panel follows the last one.
    void ShowNextPanel();
    void ShowPreviousPanel();
    void StartAutoSwipe();
    void StopAutoSwipe();

protected:
    void OnStart() override;
    void OnLateUpdate() override;

private:
    void UpdateLayout();
    void UpdateSinglePanelMode();
    void RecalculateToggleListeners();
    void SelectToggle(int id);
    void BeginDrag(PointerEvent&);
    void EndDrag(PointerEvent&);
    int GetCentralPanelId() const;
    int Nearest(int id) const;
    float PositionOf(int id) const;
    void SetPosition(float position);

    Ref<ScrollView> scrollRect;
    std::string toggleTemplate = "UIElements/CarouselDot";
    Ref<ToggleGroup> pagination;
    float panelsOffset = 50;
    float smoothDampTime = 0.1f;
    float gestureThreshold = 0.25f;  ///< content widths per second
    bool maxOnePanelAtATime = true;
    Ref<AutoSwiper> _autoSwiper;
    bool restrictVisibleToggleCount = false;
    int togglesCount = 0;  ///< the number of visible dots
    Ref<ScrollView> togglesScrollRect;
    double durationSeconds = 0;
    bool _useFixedWidth = false;
    float _fixedWidth = 0;

    int _targetPanelId = 0;
    Follower _glide;
    bool _dragging = false;
    bool _isFirstUpdate = true;
    int _dragStartPanelId = 0;
    Vec2 _currentViewportSize{-1, -1};
    std::vector<Ref<Object>> _panels;
    std::vector<Ref<Toggle>> _toggles;
};

/*
 * Keeps two parallel lists, panels and dots, where a dot's index is the id of its panel. Choosing
 * a panel, by call, tap or drag, only sets _targetPanelId and raises OnItemSelected; OnLateUpdate
 * then glides the scroll view there frame by frame, unless a finger is dragging. Positions are
 * normalized: 0 is the first panel and 1 the last. Any change of the panels has to be followed by
 * a new layout, a valid target and a check for the single panel mode.
 */
#include "game/UI/Carousel.h"

#include "engine/Core/Clock.h"
#include "engine/Core/Log.h"
#include "engine/Scene/Template.h"
#include "game/UIElements/ScrollToCenterHelper.h"

#include <algorithm>
#include <cmath>

REGISTER_COMPONENT(Carousel)

void Carousel::OnStart() {
    scrollRect->OnDragBegan.Add(this, &Carousel::BeginDrag);
    scrollRect->OnDragEnded.Add(this, &Carousel::EndDrag);
    UpdateSinglePanelMode();
    UpdateLayout();
}

void Carousel::Insert(Object& panel, int index) {
    // With three panels, 3 appends, while 5 and -2 both become 0.
    const int place = index > PanelsCount() ? 0 : std::max(index, 0);
    _panels.insert(_panels.begin() + place, &panel);
    panel.SetActive(true);
    panel.SetParent(&scrollRect->Content());
    UpdateLayout();

    Toggle& toggle = Template::Create<Toggle>(toggleTemplate, &pagination->GetObject());
    toggle.GetObject().SetSiblingIndex(place);
    toggle.GetObject().SetName("Toggle for (" + panel.Name() + ")");
    toggle.SetGroup(pagination.Get());
    _toggles.insert(_toggles.begin() + place, &toggle);
    // Each listener holds its dot's id, and the insertion has shifted the ids behind it. This has
    // to happen before a dot is switched on.
    RecalculateToggleListeners();
    // The index is kept, not the panel: inserting at the selected place selects the new panel.
    SelectToggle(Nearest(_targetPanelId));
    UpdateSinglePanelMode();
}

void Carousel::Remove(Object& panel) {
    const auto found = std::find(_panels.begin(), _panels.end(), &panel);
    if (found == _panels.end()) {
        Log::Error(LogChannel, "You're trying to remove a panel that hasn't been added");
        return;
    }
    _panels.erase(found);
    panel.SetActive(false);
    UpdateLayout();
    // All dots look the same, so any of them can be removed.
    const Ref<Toggle> last = _toggles.back();
    // Taking the last dot keeps the ids 0 to n - 1 of the others valid, so their listeners needn't
    // be rebuilt.
    _toggles.pop_back();
    if (last) last->GetObject().Destroy();
    // If the last of three panels was selected and one is removed, the target 2 becomes 1.
    if (!IsEmpty()) SelectToggle(Nearest(_targetPanelId));
    UpdateSinglePanelMode();
    if (_autoSwiper) _autoSwiper->StopAutoSwipeOnRemove();
}

bool Carousel::Contains(const Object& panel) const {
    return std::find(_panels.begin(), _panels.end(), &panel) != _panels.end();
}

void Carousel::UpdateLayout() {
    _currentViewportSize = scrollRect->Viewport().Place().Size();
    const float width = _useFixedWidth ? _fixedWidth : _currentViewportSize.X;
    const auto count = static_cast<float>(PanelsCount());
    // Gaps lie only between panels: three panels of 300 with an offset of 50 need 2 * 50 + 3 * 300
    // = 1000, and the third starts at 700.
    scrollRect->Content().Place().SetWidth(panelsOffset * std::max(count - 1, 0.f) + width * count);
    for (std::size_t i = 0; i < _panels.size(); ++i) {
        // An empty reference keeps its place, so the panels after it don't move up.
        if (!_panels[i]) continue;
        Placement& place = _panels[i]->Place();
        place.SetPivot({0, 0});
        place.SetAnchors({0, 0}, {0, 0});
        place.SetSize({width, _currentViewportSize.Y});
        place.SetPosition({(width + panelsOffset) * static_cast<float>(i), 0});
    }
}

/// A single panel can't be scrolled and has no dot.
void Carousel::UpdateSinglePanelMode() {
    const bool isSingle = PanelsCount() == 1;
    if (isSingle) {
        SetPosition(0);
        scrollRect->Stop();
    }
    scrollRect->SetDirections(!isSingle, false);
    pagination->GetObject().SetActive(!isSingle);
}

void Carousel::RecalculateToggleListeners() {
    for (int id = 0; id < static_cast<int>(_toggles.size()); ++id) {
        auto& changed = _toggles[static_cast<std::size_t>(id)]->OnChanged;
        changed.Clear();
        changed.Add(this, [this, id](bool isOn) {
            // The dot that loses the selection reports too, and must not become the target.
            if (!isOn) return;
            _targetPanelId = id;
            OnItemSelected(id);
        });
    }
}

void Carousel::SelectToggle(int id) {
    const Ref<Toggle> toggle = _toggles.at(static_cast<std::size_t>(id));
    toggle->SetOn(true);
    // Set here as well, because a dot that is already on doesn't run its listener.
    _targetPanelId = id;
    OnItemSelected(id);
    if (!restrictVisibleToggleCount || !togglesScrollRect || !toggle) return;
    // An even number of visible dots has no middle one, so the row is shifted by half a dot: -10
    // for four dots 20 wide.
    const float offset = togglesCount % 2 == 0 ? -toggle->Place().Size().X / 2 : 0;
    ScrollToCenterHelper::ScrollToCenter(*togglesScrollRect, toggle->GetObject(), false, offset, durationSeconds,
                                         Ease::Curve::Linear);
}

void Carousel::MoveToPanel(int id, bool instant) {
    SelectToggle(id);
    // During a drag the finger owns the position, so only the target changes.
    if (instant && !_dragging) SetPosition(PositionOf(_targetPanelId));
}

void Carousel::ShowNextPanel() {
    if (!IsEmpty()) SelectToggle((_targetPanelId + 1) % PanelsCount());
}

void Carousel::ShowPreviousPanel() {
    // Adding the count first keeps the dividend from being negative: from 0 of 4 panels, (0 + 4 -
    // 1) % 4 gives 3.
    if (!IsEmpty()) SelectToggle((_targetPanelId + PanelsCount() - 1) % PanelsCount());
}

void Carousel::StartAutoSwipe() {
    if (_autoSwiper) _autoSwiper->StartAutoSwipe();
}

void Carousel::StopAutoSwipe() {
    if (_autoSwiper) _autoSwiper->StopAutoSwipe();
}

void Carousel::OnLateUpdate() {
    if (!(_currentViewportSize == scrollRect->Viewport().Place().Size())) UpdateLayout();
    const float target = PositionOf(_targetPanelId);
    // The first frame jumps to the target, so that the carousel doesn't open with a glide.
    if (std::exchange(_isFirstUpdate, false)) {
        SetPosition(target);
    } else if (!_dragging) {
        // Ends the scroll view's own motion, which would compete with the glide.
        scrollRect->Stop();
        const float position = scrollRect->NormalizedPosition().X;
        if (position != target)
            SetPosition(_glide.Step(position, target, smoothDampTime, static_cast<float>(Clock::FrameSeconds())));
    }
}

void Carousel::BeginDrag(PointerEvent&) {
    _dragging = true;
    // EndDrag measures from here how many panels the drag has passed.
    _dragStartPanelId = GetCentralPanelId();
    OnDragBegan();
}

void Carousel::EndDrag(PointerEvent&) {
    _dragging = false;
    if (IsEmpty()) return;
    // The scroll animation continues with the speed of the flick.
    _glide.Velocity = -scrollRect->Velocity().X / std::max(scrollRect->Content().Place().Size().X, 1.f);
    int id = GetCentralPanelId();
    // With content 1000 wide, a flick of -300 per second gives 0.3, which is above the default
    // threshold of 0.25 and goes one panel further on.
    if (std::abs(_glide.Velocity) >= gestureThreshold) id = Nearest(id + (_glide.Velocity > 0 ? 1 : -1));
    SelectToggle(id);
    const int way = _targetPanelId - _dragStartPanelId;
    // A drag from panel 1 to panel 4 ends at 2. Listeners of OnItemSelected hear of 4 first.
    if (maxOnePanelAtATime && std::abs(way) > 1) SelectToggle(Nearest(_dragStartPanelId + (way > 0 ? 1 : -1)));
    OnDragEnded();
}

// Scales the position to ids and rounds it: with 4 panels, 0.4 * 3 = 1.2 gives panel 1. Pulling
// beyond an end is caught by Nearest.
int Carousel::GetCentralPanelId() const {
    return Nearest(
        static_cast<int>(std::nearbyint(scrollRect->NormalizedPosition().X * static_cast<float>(PanelsCount() - 1))));
}

int Carousel::Nearest(int id) const {
    // Gives 0 for an empty carousel, which is no valid panel, so callers check IsEmpty where it
    // matters.
    return std::clamp(id, 0, std::max(PanelsCount() - 1, 0));
}

float Carousel::PositionOf(int id) const {
    // With five panels, id 2 lies at 0.5. Fewer than two panels would divide by zero.
    return PanelsCount() < 2 ? 0 : static_cast<float>(id) / static_cast<float>(PanelsCount() - 1);
}

void Carousel::SetPosition(float position) {
    scrollRect->SetNormalizedPosition({position, 0});
}

#pragma once

#include "engine/Scene/Object.h"

/// Lets pictures of a reward fly to its counter, each on its own curve. The component removes itself afterwards.
class FlyingTrail : public Component {
    COMPONENT(FlyingTrail, Component)

public:
    void Init(Object& parentObj, int itemsNum);
    /// The flyers start within a circle on the canvas and follow the end point when it moves.
    void SetupPath(Vec2 startPoint, Object& endPoint, float radius);
    /// Without flyers it calls its hooks and ends at once.
    void Fly();

    int TotalObjectsNum = 0;
    float TimeBetweenFlyersSpawn = 0;
    std::function<void(Object&)> OnFlyerStart;
    std::function<void()> OnFirstFlyerDone;
    std::function<void()> OnComplete;
    std::function<void()> CleanAction;

    /// The control point of a flight's curve: the flight's middle for a `reach` of 0, the edge of the screen for 1.
    static Vec2 FindControlPoint(Vec2 start, Vec2 end, Vec2 screenSize, float degrees, float reach);

protected:
    void OnDestroy() override;

    /// Empty when the trail has no flyers.
    virtual std::string FlyerTemplate() const = 0;
    virtual int MAX_ITEMS() const = 0;
    virtual float FLY_DURATION() const = 0;
    virtual float MAX_TIME_BETWEEN_ITEMS() const = 0;
    virtual float DELAY_AFTER_FLY_END() const = 0;
    virtual float DISSAPEAR_TIME() const = 0;
    /// Called when a flyer has arrived.
    virtual void OnFlyerEnd(Object& flyer);

private:
    void Launch(const std::string& flyerTemplate, int number);
    void OnLastFlyerDone();
    void End();
    /// Calls at once when the object isn't visible.
    void AfterIfSeen(float seconds, std::function<void()> call);

    Ref<Object> _parentObj;
    Vec2 _startPoint;
    Ref<Object> _endPoint;
    float _startPointRadius = 0;
    std::vector<Ref<Object>> _flyers;
};

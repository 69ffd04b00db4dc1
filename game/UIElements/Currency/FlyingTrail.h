#pragma once

#include "engine/Scene/Object.h"

/// A few pictures of a reward fly to its counter, each on a curve of its own. It flies once, and then removes itself.
class FlyingTrail : public Component {
    COMPONENT(FlyingTrail, Component)

public:
    void Init(Object& parentObj, int itemsNum);
    /// They appear within a circle on the canvas, and follow their target when it moves.
    void SetupPath(Vec2 startPoint, Object& endPoint, float radius);
    /// With nothing to fly it calls its hooks and ends at once.
    void Fly();

    int TotalObjectsNum = 0;
    float TimeBetweenFlyersSpawn = 0;
    std::function<void(Object&)> OnFlyerStart;
    std::function<void()> OnFirstFlyerDone;
    std::function<void()> OnComplete;
    std::function<void()> CleanAction;

    /// What bends a flight: a point between its middle and a corner of the screen. `reach` is how far, from 0 to 1.
    static Vec2 FindControlPoint(Vec2 start, Vec2 end, Vec2 screenSize, float degrees, float reach);

protected:
    void OnDestroy() override;

    /// "" when there is none.
    virtual std::string FlyerTemplate() const = 0;
    virtual int MAX_ITEMS() const = 0;
    virtual float FLY_DURATION() const = 0;
    virtual float MAX_TIME_BETWEEN_ITEMS() const = 0;
    virtual float DELAY_AFTER_FLY_END() const = 0;
    virtual float DISSAPEAR_TIME() const = 0;
    /// It has arrived.
    virtual void OnFlyerEnd(Object& flyer);

private:
    void Launch(const std::string& flyerTemplate, int number);
    void OnLastFlyerDone();
    void End();
    /// Nobody waits for what can't be seen.
    void AfterIfSeen(float seconds, std::function<void()> call);

    Ref<Object> _parentObj;
    Vec2 _startPoint;
    Ref<Object> _endPoint;
    float _startPointRadius = 0;
    std::vector<Ref<Object>> _flyers;
};

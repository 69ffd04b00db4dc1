#pragma once

/// One place for films, as the store knows it. There is no provider of films yet, so `AdManager` has none of them.
class AdPlacement {
public:
    virtual ~AdPlacement() = default;
    virtual int ViewsToday() const = 0;
    /// -1 for any number, 0 when it is switched off.
    virtual int MaxPerDay() const = 0;
    /// Counts anew on a new day.
    virtual void RefreshViewed() = 0;
};

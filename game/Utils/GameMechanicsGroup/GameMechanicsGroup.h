#pragma once

#include "engine/Core/Ref.h"

#include <string>
#include <string_view>
#include <vector>

/// One kind of item that every member of a family of mechanics has: its settings, its screen, its advert.
struct IGameMechanicsGroupComponents {
    virtual ~IGameMechanicsGroupComponents() = default;
    /// For messages.
    virtual std::string_view ComponentsGroupName() const = 0;
    virtual bool HasId(std::string_view id) const = 0;
    virtual std::vector<std::string> GetIds() const = 0;
};

/// The base of a manager whose mechanics share one road and differ only by their id, like the two level games or the
/// event wheels. Each has an item in every group; `GameMechanicsGroupComponents.h` has the kinds of groups.
class GameMechanicsGroup : public Referable {
public:
    static constexpr const char* LogChannel = "GameMechanicsGroup";

    /// Those of the first group, which decides who belongs to the family.
    std::vector<std::string> GetIds() const { return _componentGroups.at(0)->GetIds(); }
    bool HasId(std::string_view id) const { return _componentGroups.at(0)->HasId(id); }

protected:
    /// At the end of the manager's constructor. The groups are its own members, at least one. An id that a group lacks
    /// is logged, and found missing only by who asks for it.
    void Init(std::vector<const IGameMechanicsGroupComponents*> componentGroups);

private:
    void Validate() const;

    std::vector<const IGameMechanicsGroupComponents*> _componentGroups;
};

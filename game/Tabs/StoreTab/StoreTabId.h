#pragma once

#include "engine/Core/Record.h"

/// The values are used in configurations.
enum class StoreTabId { Deals = 0, Gems = 1, Tickets = 2, Content = 3 };
DESCRIBE_ENUM(StoreTabId, Deals, Gems, Tickets, Content)

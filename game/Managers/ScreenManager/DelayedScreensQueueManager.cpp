/*
 * Holds the classes of screens that a lock turned away, and opens them later in the order they
 * were asked for. A class is in the queue at most once, compared by the address of its
 * `ClassInfo`. `ScreenManager` fills the queue and has it tried at the end of each `CloseScreen`.
 */
#include "game/Managers/ScreenManager/DelayedScreensQueueManager.h"

#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Managers/ScreenManager/ScreensRegistry.h"
#include "game/Screens/DisplayRules/ScreenShowRulesRegistry.h"
#include "game/Utils/Tirvo.h"

#include <algorithm>
#include <fmt/format.h>

bool DelayedScreensQueueManager::TryAddToQueue(const ClassInfo& screenType) {
    if (IsScreenInDelayedQueue(screenType)) return false;
    _screensQueue.push_back(&screenType);
    return true;
}

bool DelayedScreensQueueManager::IsScreenInDelayedQueue(const ClassInfo& screenType) const {
    return std::ranges::find(_screensQueue, &screenType) != _screensQueue.end();
}

void DelayedScreensQueueManager::TryShowScreensInQueue() {
    // Iterates over a copy, as entries are erased on the way.
    for (const ClassInfo* type : std::vector(_screensQueue)) {
        const std::string_view id = ScreensRegistry::GetScreenId(type->Name);
        // Opening a screen may close others, which calls this function again.
        if (!IsScreenInDelayedQueue(*type) || !_screenManager.CanOpenScreen(id)) continue;
        // Erased before the creation, so that a nested call can't open it twice. An irrelevant or
        // failing screen is dropped, too.
        std::erase(_screensQueue, type);
        try {
            if (ScreenShowRulesRegistry::IsScreenRelevant(id)) _screenManager.CreateScreen(*type);
        } catch (...) {
            // The remaining screens are tried when the next screen closes.
            return Tirvo::LogError(fmt::format("{} couldn't open: {}", type->Name, Describe(std::current_exception())),
                                   LogChannel);
        }
    }
}

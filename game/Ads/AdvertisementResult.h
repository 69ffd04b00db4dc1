#pragma once

#include "engine/Core/Record.h"

/// The result of an advert. Only `Success` is rewarded.
enum class AdvertisementResult {
    None = 0,
    NotAvailable = 1,
    Success = 2,
    Failure = 3,
    Canceled = 4,
    AlreadyShowing = 5
};
DESCRIBE_ENUM(AdvertisementResult, None, NotAvailable, Success, Failure, Canceled, AlreadyShowing)

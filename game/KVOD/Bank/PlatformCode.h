#pragma once

/// The number by which prices, rewards and saves name the running platform: Android 11, iPhone 8.
int RunningPlatformCode();

#pragma once

/// The number of the running platform in prices, rewards and saves: Android 11, iPhone 8.
int RunningPlatformCode();

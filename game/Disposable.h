#pragma once

/// Something that has to clean up before the scene ends.
struct Disposable {
    virtual ~Disposable() = default;
    virtual void Dispose() = 0;
};

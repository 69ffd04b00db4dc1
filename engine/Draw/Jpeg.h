#pragma once

#include "engine/Core/Error.h"

#include <csetjmp>
#include <cstdio>
#include <jpeglib.h>

/// The JPEG library's reader or writer. Its error handler must not return, and no exception may pass through the
/// library.
template <class Codec>
struct Jpeg : Codec {
    Jpeg() : Codec{} {
        this->err = jpeg_std_error(&_errors);
        this->client_data = &_wayOut;
        _errors.output_message = [](j_common_ptr) {};
        _errors.error_exit = [](j_common_ptr codec) {
            std::longjmp(*static_cast<std::jmp_buf*>(codec->client_data), 1);
        };
    }
    Jpeg(const Jpeg&) = delete;
    ~Jpeg() { jpeg_destroy(Common()); }

    /// A failing call is left by a long jump, so the calls may own nothing.
    template <class Calls>
    void Do(Calls calls) {
        if (setjmp(_wayOut) == 0) return calls();
        char reason[JMSG_LENGTH_MAX];
        _errors.format_message(Common(), reason);
        throw Error(reason);
    }

private:
    j_common_ptr Common() { return reinterpret_cast<j_common_ptr>(static_cast<Codec*>(this)); }

    jpeg_error_mgr _errors;
    std::jmp_buf _wayOut;
};

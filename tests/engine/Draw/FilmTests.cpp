/*
 * Feeds Film short byte strings and checks that damaged ones throw Error, while a header without
 * frames just has nothing to advance to.
 */
#include "engine/Core/Error.h"
#include "engine/Draw/Film.h"

#include <gtest/gtest.h>

using namespace std::string_literals;

static Film Open(const std::string& bytes) {
    return Film({bytes.begin(), bytes.end()});
}

TEST(FilmTest, ADamagedFileIsAnOrdinaryError) {
    // The s suffix keeps the zero bytes, at which a plain literal would end.
    const std::string head = "DKIF\0\0\x20\0VP80\x10\0\x10\0\x18\0\0\0\1\0\0\0\0\0\0\0\0\0\0\0"s;
    const std::string time(8, '\0');
    EXPECT_FALSE(Open(head).Advance());
    EXPECT_THROW(Open(head.substr(0, 20)), Error);
    EXPECT_THROW(Open("DKIF" + std::string(28, '\0')), Error);
    for (const std::string& frame : {"\4\0"s, "\xFF\xFF\xFF\xFF"s + time, "\x10\0\0\0"s + time + std::string(16, '\2')})
        EXPECT_THROW(Open(head + frame).Advance(), Error);
}

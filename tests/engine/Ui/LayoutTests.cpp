#include "tests/engine/Ui/UiTest.h"

TEST_F(UiTest, Dbg) {
    Object& o = Show(R"(<Row anchor="topRight" x="-48" y="-72" spacing="24" align="right">
    <Image name="i" sprite="Art/wordmark" height="52"/>
    <Label name="l" style="PageNumber" text="1 / 4"/></Row>)");
    for (Object* x : {&o, o.FindByName("i"), o.FindByName("l")}) { Box b = x->Place().WorldBox(); printf("%s %g %g %g %g\n", x->Name().c_str(), b.Min.X,b.Min.Y,b.Max.X,b.Max.Y); }
}

"""All hairstyles. A new one is a function in `long_hair.py` or `short_hair.py`, and its name here.

It returns two drawings: the hair behind the neck, and the hair in front of the face. `bob` and `quiff` are good ones to
copy. On the left is the far side of the head, at x = 330; the near side is at 694, and the crown at (515, 182). The
hairline runs from the far temple (338, 360) over the forehead (446, 278) to the near ear (642, 470).
"""
from people.long_hair import afro, bob, braids, bun, curly, lob, locs, manbun, pony, shag, sidewave, wavy
from people.short_hair import buzz, crop, curltop, curtain, pixie, quiff, shaved, slick, streak, swept

HAIR = [afro, bob, braids, bun, buzz, crop, curltop, curly, curtain, lob, locs, manbun, pixie, pony, quiff, shag,
        shaved, sidewave, slick, streak, swept, wavy]

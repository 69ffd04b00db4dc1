"""All clothes.

Each garment is drawn for a frame, "f" or "m", and returns what lies behind the neck and what lies in front of it. A new
one is a function in `blouses.py`, `jackets.py` or `pullovers.py`, and its name in GARMENTS.
"""
from people.blouses import cami, dots, gown, leafy, linen, shirt, wrap
from people.jackets import blazer, coat, denim, dungarees, leather, smart, suit
from people.pullovers import boat, henley, hoodie, stripes, sweater, tee, turtle

GARMENTS = [tee, sweater, stripes, boat, cami, gown, turtle, shirt, leafy, linen, hoodie, blazer, suit, smart, denim,
            leather, wrap, dots, dungarees, coat, henley]

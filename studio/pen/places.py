"""Writes every place into ../places/<name>.svg, and the light of all places into ../places/lights.json.

The name of a place is that of its function, which returns the drawing and its `LIGHT` (see lights.py).
"""
import json
import pathlib

from lights import HEIGHT, WIDTH
from scenery.atelier import atelier
from scenery.attic import attic
from scenery.bar import bar
from scenery.bare import bare
from scenery.bath import bath
from scenery.beach import beach
from scenery.bricks import bricks
from scenery.cafe import cafe
from scenery.cellar import cellar
from scenery.classroom import classroom
from scenery.concert import concert
from scenery.counter import counter
from scenery.flowers import flowers
from scenery.gallery import gallery
from scenery.galley import galley
from scenery.garden import garden
from scenery.hall import hall, recital
from scenery.hut import hut
from scenery.kitchen import kitchen, scullery, supper
from scenery.library import library
from scenery.market import market
from scenery.park import park
from scenery.parlour import parlour
from scenery.portraits import portraits
from scenery.quay import quay
from scenery.roofs import roofs, flood
from scenery.rooftop import rooftop
from scenery.sea import sea
from scenery.stadium import stadium
from scenery.stage import stage
from scenery.stairwell import stairwell
from scenery.street import street
from scenery.television import television
from scenery.train import train, tram
from scenery.workshop import workshop, radios
from scenery.yard import yard
from svg import restart_ids

PLACES = [cafe, park, rooftop, workshop, beach, kitchen, library, gallery, train, market, hut, concert, bar, stage,
          sea, galley, parlour, cellar, atelier, street, quay, tram, flowers, counter, garden, attic, television,
          stadium, yard, bare, portraits, classroom, bath, bricks, hall, recital, stairwell, roofs, flood, scullery,
          supper, radios]
FOLDER = pathlib.Path(__file__).parent.parent / "places"


def write_places():
    lights = {}
    for draw in PLACES:
        name = draw.__name__
        restart_ids()
        svg, lights[name] = draw()
        for thing, tones in lights[name]["paint"].items():
            for tone in tones:
                if f'"{tone}"' not in svg:
                    raise SystemExit(f"{name}: nothing has the colour {tone} of \"{thing}\"")
        svg = svg.replace("{id}", f"{name}-")
        size = f'viewBox="0 0 {WIDTH} {HEIGHT}" width="{WIDTH}" height="{HEIGHT}"'
        (FOLDER / f"{name}.svg").write_text(f'<svg xmlns="http://www.w3.org/2000/svg" {size}>{svg}</svg>')
    lines = [f' "{name}": {json.dumps(light)}' for name, light in lights.items()]
    (FOLDER / "lights.json").write_text("{\n" + ",\n".join(lines) + "\n}\n")


if __name__ == "__main__":
    write_places()

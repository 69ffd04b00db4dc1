"""What many clothes have in common: cloth with its folds, collars and lapels."""
from curves import Corner, moved, outline
from people.body import FRAMES, fitted, sides
from svg import brush, clip_path, clipped, definitions, linear_gradient, path, shape, url


def cloth(frame, top, loose, neckline, pattern="", name="c", has_folds=True):
    """Cloth over chest, shoulders and arms.

    top, loose: see `sides`; neckline: from right to left; pattern: what is drawn on the cloth; name: of its clip path.
    """
    left, right = sides(frame, top, loose)
    return _cloth(frame, outline(left + right[::-1] + neckline), right, pattern, name, has_folds)


def open_cloth(frame, loose, left_edge, right_edge, pattern=""):
    """The two halves of an open jacket, with their inner edges from the neck down."""
    left, right = sides(frame, 784, loose)
    halves = ""
    for outer, inner in ((left, fitted(frame, left_edge)), (right, fitted(frame, right_edge))):
        halves += outline(outer + [Corner(*inner[-1])] + inner[-2::-1])
    return _cloth(frame, halves, right, pattern, "c", has_folds=True)


def _cloth(frame, edge, right, pattern, name, has_folds):
    light = [(0, "{cloth-light}", 0.8), (1, "{cloth-light}", 0)]
    svg = definitions(clip_path(name, edge), linear_gradient(name + "g", 170, 880, 520, 1080, light))
    shoulder = [point for point in right[1:] if point[1] > 815]  # further up, the light would cross long hair
    svg += brush(moved(shoulder, 3, -3), [0, 13, 14, 10], "{rim}", opacity=0.85, steps=9)
    svg += path(edge, "{cloth}")
    inside = path(edge, url(name + "g"))
    x, y = FRAMES[frame].right_armpit
    inside += shape([(x + 6, 820), (x - 40, 930), (x - 14, 1030), (x - 58, 1130), (x - 36, 1280), (1060, 1280),
                     (1060, 820)], "{cloth-shade}", opacity=0.6)
    if has_folds:
        inside += folds(frame)
    return svg + clipped(name, inside + pattern)


def folds(frame):
    """They start at the armpits, and a dark wedge separates each arm from the chest."""
    x, y = FRAMES[frame].left_armpit
    svg = shape([Corner(x - 26, y - 150), (x + 2, y - 50), (x + 12, y + 60), Corner(x + 8, 1280), Corner(x - 26, 1280),
                 (x - 12, y + 70), (x - 14, y - 30)], "{cloth-shade}", opacity=0.95)
    svg += brush([(x + 6, y - 50), (x + 40, y + 40), (x + 58, 1250)], [0, 20, 8], "{cloth-shade}", opacity=0.7)
    svg += brush([(x + 20, y - 80), (x + 90, y - 6), (x + 196, y + 34)], [0, 17, 0], "{cloth-shade}", opacity=0.6)
    svg += brush([(x - 40, y + 20), (x - 62, y + 70), (x - 58, 1250)], [0, 13, 0], "{cloth-shade}", opacity=0.6)
    x, y = FRAMES[frame].right_armpit
    svg += shape([Corner(x + 24, y - 130), (x - 2, y - 30), (x - 14, y + 60), Corner(x - 4, 1280), Corner(x + 26, 1280),
                  (x + 10, y + 70), (x + 12, y - 30)], "{cloth-deep}", opacity=0.45)
    svg += brush([(x - 20, y - 40), (x - 90, y + 40), (x - 210, y + 70)], [0, 19, 0], "{cloth-shade}", opacity=0.7)
    svg += brush([(x - 14, y + 50), (x - 60, y + 120), (x - 130, y + 170)], [0, 17, 0], "{cloth-shade}", opacity=0.6)
    return svg


def collar(frame, longer=0):
    """The two ends of a shirt's collar, which lie on the shoulders."""
    left = [Corner(436, 770), (424, 800), (398, 842), Corner(372, 884 + longer * 0.4), (420, 920 + longer),
            Corner(452, 938 + longer), (462, 890), (470, 850), (458, 806)]
    right = [Corner(628, 762), (642, 790), (676, 830), Corner(708, 868 + longer * 0.4), (650, 914 + longer),
             Corner(604, 936 + longer), (584, 890), (578, 852), (606, 806)]
    return lapels(frame, left, right, light=0.5, shadow=0.45, shadow_at="3 9")


def collar_behind(frame, higher=0):
    """The inside of a collar, behind the neck."""
    return shape(fitted(frame, [Corner(418, 838), (432, 776 - higher), (470, 752 - higher), (540, 742 - higher),
                                (604, 744 - higher), (640, 762 - higher), Corner(668, 826), (540, 860)]),
                 "{cloth-deep}")


def lapels(frame, left, right, light=0.35, shadow=0.6, shadow_at="2 10"):
    """Two pieces of cloth that lie on the garment: the left one in the light, the right one in the shade."""
    svg = ""
    for points, fill, opacity in ((left, "{cloth-light}", light), (right, "{cloth-shade}", 0.5)):
        edge = outline(fitted(frame, points))
        svg += path(edge, "{cloth-deep}", opacity=shadow, transform=f"translate({shadow_at})")
        svg += path(edge, "{cloth}")
        svg += path(edge, fill, opacity=opacity)
    return svg

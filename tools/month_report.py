"""The report of tools/economy and tools/month. A day is a Counter of what happened."""
from collections import Counter
from statistics import mean

NEVER_PAY = ["evenings", "eager", "third-day"]
LARGEST_SAVE = 300_000


def broken_promises(kind, days):
    if kind in NEVER_PAY:
        # Free stories must keep coming until all characters of the sample content are matched.
        last = 0
        for day in days:
            if day["free stories"] or not day["free stories left"]:
                last = day["day"]
            elif day["day"] - last > 3:
                yield f"on day {day['day']} the last free story was on day {last}"
        if any(day["purchases"] for day in days):
            yield "money was spent"
    if days and days[0]["short"]:
        yield "runs dry in the first evening"
    if days and days[-1]["save"] > LARGEST_SAVE:
        yield f"the save has grown to {days[-1]['save']} bytes"


def print_table(months):
    daily = lambda what: lambda days: mean(day[what] for day in days)
    total = lambda what: lambda days: sum(day[what] for day in days)
    days_with = lambda question: lambda days: sum(bool(question(day)) for day in days)
    rows = {
        "gems earned a day": daily("earned"),
        "gems spent a day": daily("spent"),
        "talks a day": daily("talks"),
        "waits a day": daily("waits"),
        "talks in the first evening": lambda days: days[0]["talks"],
        "gems bought in it": lambda days: days[0]["bought"],
        "gems after it": lambda days: days[0]["gems"],
        "gems at the end": lambda days: days[-1]["gems"],
        "matches": lambda days: days[-1]["matches so far"],
        "chapters": total("chapters"),
        "purchases": total("purchases"),
        "days played": len,
        "  with nothing new": days_with(lambda day: not day["talks"]),
        "  on which cards were bought": days_with(lambda day: day["packs of cards"]),
        "  short of gems for a wish": days_with(lambda day: day["short"]),
        "  with the gift of the quests": total("gift of the quests"),
        "gifts that didn't greet": total("gifts that didn't greet"),
    }
    print(f"{'':30}" + "".join(f"{kind:>11}" for kind in months))
    for name, figure in rows.items():
        print(f"{name:30}" + "".join(f"{mean(map(figure, played)):11.1f}" for played in months.values()))
    everything = sum((day for played in months.values() for days in played for day in days), Counter())
    costs = (f"{everything[f'bold in chapter {n}'] / max(1, everything[f'chapter {n}']):.0f}" for n in (1, 2, 3))
    print(f"\nEvery bold answer of chapter 1 / 2 / 3 costs about {' / '.join(costs)} gems.")
    missed = (f"{key[7:]} {count}" for key, count in everything.most_common() if key.startswith("missed "))
    print("Quests left undone:", ", ".join(missed) or "none")


def print_what_came(months):
    """For each kind of player and per day: the sources and uses of gems, and the popups that opened."""
    for kind, played in months.items():
        days = sum(map(len, played))
        everything = sum((day for month in played for day in month), Counter())
        starts = max(1, everything["starts"])
        most = max(day["most greetings"] for month in played for day in month)
        print(f"\n{kind}: {starts / days:.1f} starts a day, with {sum(of(everything, 'greeted by ').values()) / starts:.1f}"
              f" greetings, at most {most};"
              f" money was asked for {sum(of(everything, 'sold by ').values()) / days:.2f} times a day")
        for start in ("from ", "spent on ", "greeted by ", "met ", "sold by "):
            figures = (f"{name} {count / days:.2f}" for name, count in of(everything, start).most_common())
            print(f"  {start:11}", ", ".join(figures) or "-")
        for name in sorted(of(everything, "sold by ")):
            print(f"  {name} asked for money on day {' '.join(days_of(played[0], 'sold by ' + name)) or '-'}")


def days_of(month, what):
    """The days of one month on which it happened: "3" for once on day 3, "4x2" for twice on day 4."""
    return [f"{day['day']}" + (f"x{day[what]}" if day[what] > 1 else "") for day in month if day[what]]


def of(counter, start):
    return Counter({key[len(start):]: count for key, count in counter.items() if key.startswith(start)})

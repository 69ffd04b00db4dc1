"""The exact prices and rewards of everything in the game, in gems and tickets.

Each change of gems or tickets also changes another value in the same save. `Belongings` compares a save with an earlier
one, finds these changes, and knows the allowed amounts from the settings. `tools/kills` uses it.
"""
import collections
import datetime
import itertools
import json
import math
import pathlib
import re

ROOT = pathlib.Path(__file__).resolve().parent.parent
CURRENCIES = ["Gems", "Booster", "Swipes", "BlowAKissTickets", "PhotoTickets", "HotPhotoTickets", "VoiceTickets",
              "HotVoiceTickets", "LuckyToken", "RiskFreeLuckyToken", "GoldenTicketTier1", "GoldenTicketTier2"]
UNCOUNTED = {"Booster", "Swipes"}  # both change with time
POINTS_A_LEVEL = 100
MOST_SUMS = 20_000  # takes a second


class Fault(Exception):
    pass


def expect(is_so, otherwise):
    if not is_so:
        raise Fault(otherwise)


def settings(name):
    return json.loads((ROOT / f"assets/Settings/{name}.json").read_text())


SETTINGS, STORE = settings("BalanceConfig"), settings("Store")
ROUNDS = settings("MiniGamesConfigAsset")
VALUES, SWIPES = SETTINGS["GeneralConfig"], SETTINGS["SwipesConfig"]
WHEEL, CALENDAR = SETTINGS["WheelOfFortuneConfig"], SETTINGS["DailyCalendarConfig"]
EVENT_WHEELS = {"wheel_of_fortune_photo": SETTINGS["LiveOpsWheelOfFortunePhotoConfig"],
                "wheel_of_fortune_voice": SETTINGS["LiveOpsWheelOfFortuneVoiceConfig"]}
HANDS = {"LuckyToken": ("LuckyHandData", SETTINGS["LuckyHandConfig"]),
         "RiskFreeLuckyToken": ("RiskFreeLuckyHandData", SETTINGS["RiskFreeLuckyHandConfig"])}
PEOPLE_IN_GEMS = dict(enumerate((SETTINGS["DatingPassConfig"][f"{kind}CharacterReplacementGems"]
                                 for kind in ("epic", "ultimate")), 1))  # paid when no character is left to win
DEFAULT_SPIN_PRICE = 30
SWIPES_IN_GEMS = {VALUES["SwipesToGemsConversionCoeff"], 3}  # the wheel and the calendar have their own rate


# --- Sums ------------------------------------------------------------------------------------------------------------
# An amount of several currencies is a sorted tuple of pairs. Possible amounts are a set of such tuples.

def amount(**parts):
    return tuple(sorted((currency, count) for currency, count in parts.items() if count))


NOTHING = {amount()}


def name(currency):
    return CURRENCIES[currency] if isinstance(currency, int) else currency


def plus(*all_possible):
    """All sums of one amount from each set."""
    def add(one, other):
        parts = collections.defaultdict(int, one)
        for currency, count in other:
            parts[currency] += count
        return amount(**parts)
    sums = NOTHING
    for possible in all_possible:
        expect(len(sums) * len(possible) < MOST_SUMS, "too much has happened at once")
        sums = {add(so_far, more) for so_far in sums for more in possible}
    return sums


def minus(gems):
    return {amount(Gems=-gems)}


def worth(rewards, times=1):
    """The possible amounts of these rewards. With unlimited swipes, swipes are paid as gems."""
    possible = NOTHING
    for reward in rewards:
        currency, count = name(reward.get("currency", 0)), reward["amount"] * times
        if currency == "Swipes":
            possible = plus(possible, NOTHING | {amount(Gems=count * rate) for rate in SWIPES_IN_GEMS})
        elif currency not in UNCOUNTED:
            possible = plus(possible, {amount(**{currency: count})})
    return possible


def one_of(rewards, times=1):
    return set().union(*(worth([reward], times) for reward in rewards))


def several(possible, times):
    return plus(*[possible] * times)


def date(text):
    return datetime.datetime.fromisoformat((text or "0001-01-01")[:19])


# --- Prices in chats -------------------------------------------------------------------------------------------------

def read_stories():
    """For each character: the bold answers with their prices, the photos, and the hot voice messages."""
    tiers = {entry["Key"]: entry["Value"] for entry in SETTINGS["ChatBalance"]["Values"]}
    answers, photos, hot_voices = collections.defaultdict(set), {}, set()
    for folder in (ROOT / "studio/people").iterdir():
        for story in folder.glob("*.en.story"):
            for choice, tier in re.findall(r"\[ID (\S+) \$(\w+)", story.read_text()):
                answers[folder.name, choice].add(tiers.get(tier, tiers["default_price"]))
        if (folder / "photos.json").exists():
            photos.update({photo["id"]: photo for photo in json.loads((folder / "photos.json").read_text())})
        if (folder / "voices.json").exists():
            voices = json.loads((folder / "voices.json").read_text())["messages"]
            hot_voices |= {voice["id"] for voice in voices if voice.get("type")}
    return answers, photos, hot_voices


ANSWERS, PHOTOS, HOT_VOICES = read_stories()


def discounted(price, part):
    return min(math.ceil(round(price * (1 - part), 6) / 5) * 5, price)


def price_of_photo(photo, index):
    if photo.get("free"):
        return NOTHING
    prices = SETTINGS["SuperHotPhotoPrices" if photo.get("hot") else "PhotoPricesConfig"]
    price = {"gems": prices["DefaultPrice"], "tickets": prices["defaultTicketsPrice"]}
    price = next((row["Price"] for row in prices["PricesByIndex"] if row["Index"] == index + 1), price)
    tickets = "HotPhotoTickets" if photo.get("hot") else "PhotoTickets"
    return minus(price["gems"]) | {amount(**{tickets: -price["tickets"]})}


def price_of_voice(voice):
    config, is_hot = SETTINGS["AudioMessagePricesConfig"], voice in HOT_VOICES
    prices = [row["prices"] for row in config["priceValueForLengthThreshold"]]
    prices += [{"gems": config["defaultPrice"], "tickets": config["defaultTicketsPrice"]}]
    gems = {int(price["gems"] * (config["hotCoeff"] if is_hot else 1)) for price in prices}
    tickets = {int(price["tickets"] * (config["hotTicketsCoeff"] if is_hot else 1)) for price in prices}
    kind = "HotVoiceTickets" if is_hot else "VoiceTickets"
    return {amount(Gems=-count) for count in gems} | {amount(**{kind: -count}) for count in tickets}


def prices(config):
    return {amount(Gems=-price) for price in [config["defaultPrice"], *(row["price"] for row in config["prices"])]}


# --- Rewards ---------------------------------------------------------------------------------------------------------

QUESTS = {quest["id"]: one_of([row["reward"] for row in quest["questConditions"]])
          for quest in SETTINGS["QuestsConfig"]["quests"]}
ACHIEVEMENTS = {one["Id"]: [worth([level["Reward"]]) for level in one["Levels"]]
                for one in SETTINGS["AchievementsConfig"]["Achievements"]}
PASS_PRICES = {amount(Gems=-SWIPES["OneTimeVipCharacterPassPrice"]), *prices(SETTINGS["PremiumCharactersAccessConfig"])}
DAILY_GIFTS = {gift["type"]: gift["DailyBonusGems"] for gift in SETTINGS["DailyBonus"]["Configs"]}
RETURN_GIFTS = {amount(Gems=level["Gems"]) for level in SETTINGS["RetentionBonus"]["RetentionBonusLevels"]}
WELCOME_GIFTS = set().union(*(worth(one["rewards"]) for one in SETTINGS["WelcomeBonusConfig"]["bonusElements"]))
PAID_TALKS = {SETTINGS["PaidSessionsConfig"]["defaultPrice"],
              *(row["price"] for row in SETTINGS["PaidSessionsConfig"]["pricesByCharacterType"])}
FILMS = collections.defaultdict(set)
for segment in settings("AdsConfig")["Config"]["Configs"]:
    for place in segment["Placements"]:
        FILMS[place["Name"]] |= {amount(Gems=count) for count in place.get("Rewards", [])}
FILMS["ImproveRelationship"] = {amount(Gems=VALUES["DialogRewardGems"])}  # the rest was paid before the advert
for place in SETTINGS["TicketsForAdConfig"]["popupPlacements"]:
    FILMS[place["adPlacementId"]] |= one_of(SETTINGS["TicketsForAdConfig"]["rewards"])


def list_products():
    """The currencies that each product pays. Other goods are found by their values in the save."""
    goods = {item["Sku"]: item["Rewards"]
             for part in ("Items", "StoreEpicCharacters") for item in STORE[part]["Items"]}
    offers = [SETTINGS["StarterOfferConfig"], *SETTINGS["ConversionOfferConfig"]["packs"],
              *SETTINGS["TargetOfferConfig"]["packs"]]
    offers += [pack for content in SETTINGS["ReconversionOfferConfig"]["contents"] for pack in content["packs"]]
    goods.update({offer["sku"]: offer["rewards"] for offer in offers if offer.get("sku")})
    sold = [*SETTINGS["InstantOfferConfig"]["offers"], *(pack for _, hand in HANDS.values() for pack in hand["offers"])]
    goods.update({pack["Sku"]: pack["Rewards"] for pack in sold})
    legendary = SETTINGS["LegendaryCharacterConversionOfferConfig"]
    goods[legendary["sku"]] = [{"currency": "Gems", "amount": legendary["gems"]}]
    return goods


GOODS = list_products()
PACKS = {pack["sku"]: pack for pack in SETTINGS["CharactersPacksConfig"]["characterPackConfigs"]}
DRUMS = {group["sku"]: [row["reward"] for row in group["spinRewards"]]
         for group in SETTINGS["LuckyChanceConfig"]["spinGroups"]}
ORDINARY_PACKS = {item["Sku"] for item in STORE["Items"]["Items"] if item["Rewards"]}
PRICES = {product["Sku"]: product["Price"] for product in json.loads(
    (ROOT / "studio/configuration/bank_products_config.json").read_text())["Products"]}


def in_place_of(sku):
    """The gems paid for a product that the player already has: those of the best gem pack at no higher price. In a pack of
    characters this holds for each of them."""
    gems = {pack["Sku"]: sum(reward["amount"] for reward in pack["Rewards"] if reward["currency"] == "Gems")
            for pack in STORE["Items"]["Items"]}
    rate = max((count / PRICES[pack] for pack, count in gems.items() if PRICES[pack] <= PRICES[sku]), default=0)
    people = PACKS.get(sku, {}).get("charactersAmount", 1)
    return {amount(Gems=math.ceil(PRICES[sku] * part / people * rate)) for part in range(people + 1)}


class Belongings:
    """The contents of a save that a kill must not change."""

    def __init__(self, save, time=None):
        self.save = collections.defaultdict(dict, save)
        self.time = time
        self.player = self.save["PlayerData"]
        tickets = self.save["SoftCurrenciesData"].get("currencyAmounts") or {}
        self.purse = {"Gems": self.player.get("Gems", 0), **tickets}
        self.payments = self.player.get("HasPaidTimes", 0)
        self.deck = self.save["CharactersStoreData"]
        self.chats = self.save["ChatsManagerData"].get("chatStates", {})
        self.goods = list(self.find_goods())
        self.gifts = dict(self.find_gifts())
        self.progress = set(self.find_progress())

    def chapters(self):
        return [((key.removeprefix("ChatHistoryData").strip("._"), chapter["chapterId"]), chapter)
                for key, item in self.save.items() if key.startswith("ChatHistoryData")
                for chapter in item["chaptersHistory"]]

    # Permanent goods and their possible prices -----------------------------------------------------------------------

    def find_goods(self):
        for place, chapter in self.chapters():
            person = place[0]
            yield from ((("answer", *place, answer), self.price_of_answer(person, answer))
                        for answer in chapter["paidChoiceIndices"] or [])
            for step in chapter["sessionTransitionData"]:
                if step["type"] == 1:
                    yield ("kiss", *place, step["sessionId"]), None
                elif step["type"] == 3:
                    yield ("paid talk", *place, step["sessionId"]), {amount(Gems=-price) for price in PAID_TALKS}
        for person, chat in self.chats.items():
            free = NOTHING if chat["isGoldenTicketPurchased"] else set()
            yield from ((("photo", photo["name"]), free | price_of_photo(PHOTOS.get(photo["name"], {}), index))
                        for index, photo in enumerate(chat["photos"]) if photo["IsOpened"])
            yield from ((("voice", voice["id"]), free | price_of_voice(voice["id"]))
                        for voice in chat["audioMessages"] if voice["status"] == 2)
            if chat["isGoldenTicketPurchased"]:
                ticket = f"GoldenTicketTier{chat['purchasedGoldenTicketTier']}"
                yield ("golden ticket", person), {amount(**{ticket: -1})}
        for person in self.save["GeneralCutsceneData"].get("cutsceneCharactersData", []):
            who = person["characterId"]
            yield from ((("date answer", scene["cutsceneId"], answer), self.price_of_answer(who, answer))
                        for scene in person["cutscenesData"] for answer in scene["purchasedChoiceIds"])
        for look in self.save["ChatThemeManagerData"].get("purchasedThemes") or []:
            yield ("look", look), prices(SETTINGS["ChatThemesRemoteConfig"])
        for person in self.save["PremiumCharactersData"].get("purchasedPremiumCharacters") or []:
            yield ("premium person", next(iter(person.values()))), PASS_PRICES
        for person in self.save["EpicCharactersData"].get("purchasedEpicCharacters") or []:
            yield ("epic person", next(iter(person.values()))), NOTHING
        for vip in self.save["PurchasedSubscriptionsData"].get("Subscriptions") or []:
            yield ("gold VIP", vip["Sku"]), NOTHING

    def price_of_answer(self, person, answer):
        if (self.chats.get(person) or {}).get("isGoldenTicketPurchased"):
            return NOTHING
        full = ANSWERS.get((person, answer), {0})
        part = SETTINGS["DynamicDiscountPaidInteractivesConfig"]["discount"] if self.are_answers_cheaper() else 0
        films = self.save["AdPlacementsData"].get("PremiumOption") or {}
        return ({amount(Gems=-price) for price in full} | {amount(Gems=-discounted(price, part)) for price in full}
                | (NOTHING if films.get("ViewedCount") else set()))

    def are_answers_cheaper(self):
        event = (self.save["EventManagerData"].get("EventsData") or {}).get("paid_interactives_live_ops_sale") or {}
        return (date(event.get("activationDateTime")).year > 1
                or date(self.save["DynamicDiscountPaidInteractivesManagerData"].get("discountEndDate")).year > 1)

    def price_of_kiss(self, earlier, person):
        """The price depends on the remaining wait."""
        config = SETTINGS["BlowKissConfig"]
        wait = date((earlier.chats.get(person) or {}).get("onlineTime"))
        if not earlier.time or not self.time:
            return NOTHING
        possible = set(NOTHING)  # free at first, during an event and with a golden ticket
        for now in (earlier.time, self.time):
            left = max((wait - now.replace(tzinfo=None)).total_seconds(), 1)
            gems, tickets = (math.ceil(left * config[f"blowKiss{kind}CostPerSecond"]) for kind in ("Gems", "Tickets"))
            for near in (-1, 0, 1):
                possible |= {amount(Gems=-max(gems + near, 0)), amount(BlowAKissTickets=-max(tickets + near, 0))}
        return possible

    # Claimed rewards and their possible amounts -----------------------------------------------------------------------

    def has_vip(self):
        return bool(self.save["PurchasedSubscriptionsData"].get("Subscriptions")
                    or self.save["BankData"].get("NonConsumablePurchaseData"))

    def find_gifts(self):
        if self.player.get("WelcomeBonusCollected"):
            yield ("welcome gift",), WELCOME_GIFTS
        for kind in ["Daily", "Night"]:
            member = f"LastTime{kind}RewardCollected"
            if self.player.get(member, "0") > "1":
                factors = {1, STORE["SubscriptionsBonus"]["DailyBonusCoefficient"]} if self.has_vip() else {1}
                gifts = {amount(Gems=DAILY_GIFTS[kind] * factor) for factor in factors}
                yield ("daily gift", kind, self.player[member]), gifts
        quests = self.save["QuestManagerData"]
        for quest in quests.get("questsData") or []:
            if quest["isClaimed"]:
                yield ("quest", quests["expirationTimeForDaily"], quest["questTypeId"]), QUESTS[quest["questTypeId"]]
        if (quests.get("finalRewardData") or {}).get("isClaimed"):
            yield ("quests' gift", quests["expirationTimeForDaily"]), worth([quests["finalRewardData"]["reward"]])
        for achievement in self.save["AchievementsManagerData"].get("achievementsData") or []:
            levels = ACHIEVEMENTS[achievement["id"]]
            reached = achievement["currentLevelState"]["level"]
            is_last_taken = achievement["currentLevelState"].get("claimedDate", "0") > "1"
            for level in range(min(reached + is_last_taken, len(levels))):
                yield ("achievement", achievement["id"], level), levels[level]
        for person, chat in self.chats.items():
            for level in range(int(chat["levelProgress"] / POINTS_A_LEVEL)):
                yield ("level", person, level), {amount(Gems=VALUES["DialogRewardGems"])}
            if chat["isStoryCompletionRewardClaimed"]:
                yield ("story's end", person), worth(SETTINGS["StoryCompletionRewardConfig"]["rewards"])
        if self.save["BindRewardData"].get("HasReceivedBindReward"):
            yield ("account",), {amount(Gems=SETTINGS["BindRewardConfig"]["Gems"])}
        for month, days in (self.save["DailyCalendarData"].get("completedDaysBitMasks") or {}).items():
            yield from ((("calendar", month, day), self.gift_of_day(month, day))
                        for day in range(1, 32) if days >> day - 1 & 1)

    def gift_of_day(self, month, day):
        """The day that completes a week also pays the bonus of its Sunday."""
        month, year = map(int, month.split("."))
        today = datetime.date(year, month, day)
        week = CALENDAR["weeks"][(today.toordinal() - 1) // 7 % len(CALENDAR["weeks"])]
        possible = set()
        for factor in {1, CALENDAR["calendarPassMultiplier"]}:
            gift = worth(week["days"][today.weekday()]["rewards"], factor)
            sunday = worth(week["days"][6]["rewards"], factor * (week["streakMultiplier"] - 1))
            possible |= gift | plus(gift, sunday)
        return possible

    def find_progress(self):
        for place, chapter in self.chapters():
            yield from (("chose", *place, *answer) for answer in enumerate(chapter["userChoiceIndexes"]))
        yield from (("match", person) for person, state in self.deck.get("charStates", {}).items() if state in (2, 3))
        if self.player.get("OnboardingCompleted"):
            yield ("onboarding",)

    # Changes ---------------------------------------------------------------------------------------------------------

    def news_since(self, earlier):
        """Everything that may have changed gems or tickets since then, with the allowed amounts."""
        had = dict(earlier.goods)
        for good, possible in self.goods:
            if good not in had:
                yield good[0], self.price_of_kiss(earlier, good[1]) if possible is None else possible
        yield from ((gift[0], possible) for gift, possible in self.gifts.items() if gift not in earlier.gifts)
        for find in (self.find_purchases, self.find_small_prices, self.find_deposits, self.find_wheels,
                     self.find_rounds, self.find_owed, self.find_hands, self.find_passes):
            yield from find(earlier)

    def find_purchases(self, earlier):
        known = [one["transactionId"] for one in earlier.save["BankData"].get("CompletedPurchases") or []]
        for purchase in self.save["BankData"].get("CompletedPurchases") or []:
            if purchase["transactionId"] in known:
                continue
            sku = purchase["sku"]
            goods = worth(GOODS.get(sku, []))
            payload = json.loads(purchase["payload"] or "{}") if purchase["payload"][:1] == "{" else {}
            if payload.get("id") == "x2":
                goods = several(goods, 2) | goods
            if payload.get("id") == "super_sale":
                part = payload["bonusPercent"] / 100
                goods = plus(goods, worth([{**one, "amount": int(part * one["amount"])} for one in GOODS[sku]]))
            if payload.get("id") == "ReconversionOffer":
                goods |= plus(goods, {amount(Gems=payload["gift"].get("gems", 0))})
            if sku in PACKS:
                goods = plus(goods, worth([PACKS[sku]["additionalReward"]]))
            if sku in DRUMS:
                goods = one_of(DRUMS[sku])
            elif sku not in ORDINARY_PACKS:
                # A character or pass that the player already had.
                goods = plus(goods, NOTHING | in_place_of(sku))
            yield "purchase", goods

    def find_small_prices(self, earlier):
        silver, before = self.save["SilverVipMembershipData"], earlier.save["SilverVipMembershipData"]
        if silver.get("isActive") and silver["endDate"] != before.get("endDate"):
            yield "silver VIP", NOTHING | minus(silver["lastPurchasePrice"])
        if earlier.save["AbsenceData"].get("UnpaidSeconds") and not self.save["AbsenceData"].get("UnpaidSeconds"):
            yield "return gift", RETURN_GIFTS
        films, seen = self.save["AdPlacementsData"], earlier.save["AdPlacementsData"]
        for place, film in films.items():
            if film["ViewedCount"] and film != seen.get(place) and FILMS[place]:
                yield "film", NOTHING | FILMS[place]
        cards, dealt = self.deck.get("charQueue", []), earlier.deck.get("charQueue", [])
        if len(cards) > len(dealt):
            yield "cards", NOTHING | minus(VALUES["PurchaseOneProfileCost"]) | minus(VALUES["PurchaseProfilesCost"])
        if cards and cards[:1] != dealt[:1]:
            yield "new top card", NOTHING | minus(SWIPES["swipeBackPrice"])
        if any(step[0] == "match" for step in self.progress - earlier.progress):
            yield "match", NOTHING | minus(VALUES["BlindDateCost"])
        if spent := earlier.save["OfferwallData"].get("Spending"):
            if not self.save["OfferwallData"].get("Spending"):
                yield "jobs", NOTHING | {amount(Gems=spent)}
        # A pack of tickets is recognised by its price and number of tickets.
        more = {currency for currency, count in self.purse.items() if count > earlier.purse.get(currency, 0)} - {"Gems"}
        if more and self.purse["Gems"] < earlier.purse["Gems"]:
            packs = STORE["StoreTicketItemsConfig"]["_items"]
            yield "tickets", NOTHING.union(*(plus(minus(one["gemsPrice"]), worth(one["rewards"])) for one in packs))

    def find_deposits(self, earlier):
        old, new = (one.save["DepositData"].get("activeDeposits") or {} for one in (earlier, self))
        for kind, deposit in new.items():
            if (old.get(kind) or {}).get("serialNumber") != deposit["serialNumber"]:
                yield "deposit", minus(deposit["depositValue"])
        for kind, deposit in old.items():
            if (new.get(kind) or {}).get("serialNumber") != deposit["serialNumber"]:
                value = deposit["depositValue"]
                percent = next(one["percent"] for one in SETTINGS["DepositConfig"]["deposits"] if one["type"] == kind)
                yield "payout", {amount(Gems=value + math.floor(value * percent + slack)) for slack in (0, 1e-3)}

    def find_wheels(self, earlier):
        def turns(one, record, member):
            return one.save[record].get(member) or 0
        count = turns(self, "WheelOfFortuneManagerData", "spinsCompletedToday")
        before = turns(earlier, "WheelOfFortuneManagerData", "spinsCompletedToday")
        prizes = one_of([{"currency": sector["type"], "amount": sector["amount"]} for sector in WHEEL["rewards"]])
        for turn in range(before if count >= before else 0, count):
            is_free = turn < 1 + self.has_vip()
            yield "wheel", prizes if is_free else plus(prizes, minus(WHEEL.get("spinPrice", DEFAULT_SPIN_PRICE)))
        wheels, seen = (one.save["LiveOpsWheelsOfFortuneData"].get("wheelsData") or {} for one in (self, earlier))
        for wheel, data in wheels.items():
            config, last = EVENT_WHEELS[wheel], seen.get(wheel) or {}
            if last.get("liveOpsEndDate") != data["liveOpsEndDate"]:
                last = {}
            groups = {one["solvencyCohortId"]: one for one in config["spinsForSolvency"]}
            group = groups.get(data["solvencyCohortOnStart"], config["spinsForSolvency"][0])
            for kind in ("freeSpins", "adsSpins", "paidSpins"):
                made = data[kind + "Claimed"] - last.get(kind + "Claimed", 0)
                prizes = several(one_of([row["reward"] for row in group[kind]["rewards"]]), made)
                if made > 0 and kind == "paidSpins":
                    cost = minus(made * group["paidSpinSinglePrice"])
                    cost |= minus(group["paidSpinMultiplePrice"]) if made == config["multipleSpinsAmount"] else set()
                    prizes = plus(prizes, cost)
                if made > 0:
                    yield "event wheel", prizes
        drums, last = self.save["SlotMachineData"], earlier.save["SlotMachineData"]
        config, won = SETTINGS["SlotMachineConfig"], drums.get("previousWinGems", 0)
        multipliers = {row["multiplier"] for row in config["rewards"]}
        if drums.get("spinsUsedToday") and drums["spinsUsedToday"] != last.get("spinsUsedToday"):
            # The stake is free and a lost one isn't saved, so any price up to the player's gems is allowed.
            stakes = {won // factor for factor in multipliers if won and won % factor == 0}
            paid = earlier.purse["Gems"] - self.purse["Gems"]
            yield "three alike", {amount(Gems=won - stake) for stake in stakes} | minus(max(paid, 0))
        if last.get("hasFreeSpin") and (not drums.get("hasFreeSpin") or won != last.get("previousWinGems", 0)):
            yield "three alike, free", NOTHING | {amount(Gems=last["freeSpinStake"] * factor) for factor in multipliers}

    def find_rounds(self, earlier):
        kinds = {"MatchingPairs": ("matchingPairsConfig", "vipPlayersGameConfig", "levelConfigs", "streakReward"),
                 "SlidePuzzle": ("slidePuzzleConfig", "vipPlayerGameConfig", "levels", "streakRewards")}
        games, before = (one.save["GeneralMiniGamesData"].get("miniGamesData") or {} for one in (self, earlier))
        for game, data in games.items():
            key = next(kind for kind in kinds if kind.lower() == game.lower().replace("_", ""))
            config, vip, levels, streak = kinds[key]
            groups = [ROUNDS[config]["nonVipPlayerGameConfig"], ROUNDS[config][vip]]
            old = before.get(game) or {"levelsDataList": []}
            for index, level in enumerate(data["levelsDataList"]):
                was = old["levelsDataList"][index]["state"] if index < len(old["levelsDataList"]) else 0
                if level["state"] == 3 and was != 3:
                    rounds = [group[levels][index] for group in groups if index < len(group[levels])]
                    yield "round", set().union(*(worth(one["rewards"]) for one in rounds))
            for flag, group in zip(("isNonVipStreakClaimed", "isVipStreakClaimed"), groups):
                if data[flag] and not old.get(flag):
                    yield "all rounds", worth(group[streak])

    def find_owed(self, earlier):
        """Delayed payments: cashback, a week of gems, the bonus of trust, the advert carousel."""
        old, new = earlier.save, self.save
        bonus, left = (save["LoyaltySystemData"].get("payedLoyaltyBonus") or [] for save in (old, new))
        if left[:len(bonus)] != bonus:
            # A purchase since then may have paid a bonus, too.
            bought = new["LoyaltySystemData"]["gemsTotalReceived"] - old["LoyaltySystemData"]["gemsTotalReceived"]
            parts = {level["additionalGemsPercent"] for level in SETTINGS["LoyaltySystemConfig"]["levels"]}
            yield "trust", plus(worth(bonus), NOTHING if left else {amount(Gems=bought * part // 100) for part in parts})
        event = "CashbackLiveOpsData"
        if old[event].get("unclaimedReward") and not new[event].get("unclaimedReward"):
            yield "gems come home", worth(old[event]["unclaimedReward"] + old[event]["unclaimedAdditionalReward"])

        def cashback(save):
            return collections.Counter((part["availabilityDate"], part["reward"]["amount"])
                                       for item in save["CashbackOfferManagerData"].get("paidCashbackItems") or []
                                       for part in item["dailyCashbackDataList"] if not part["isClaimed"])
        taken = cashback(old) - cashback(new)
        if taken:
            yield "cashback", {amount(Gems=sum(part[1] * count for part, count in taken.items()))}

        def week(save):
            return {day["availableToClaimDate"]: day["reward"]
                    for day in save["ProlongedOfferManagerData"].get("prolongedRewards") or [] if not day["isClaimed"]}
        if days := [reward for day, reward in week(old).items() if day not in week(new)]:
            yield "day of a week", worth(days)

        row, seen = (save["AdCarouselData"].get("adCarouselItems") or [] for save in (new, old))
        if new["AdCarouselData"].get("nextResetDate") != old["AdCarouselData"].get("nextResetDate"):
            seen = []
        for index, item in enumerate(row):
            if item["isClaimed"] and not (index < len(seen) and seen[index]["isClaimed"]):
                box = SETTINGS["_adCarouselConfig"]["adsCarouselLootBoxConfig"]["itemConfigs"]
                yield "row of presents", (NOTHING | one_of([one["reward"] for one in box]) if item["finalItemType"]
                                          else worth([item["reward"]]))

        new, old = (save["ReconversionOfferManagerData"] for save in (new, old))
        content = SETTINGS["ReconversionOfferConfig"]["contents"][max(new.get("LastActivationContentIndex", -1), 0)]
        first, last = (max(offer.get("AvailablePackIndex", -1), 0) for offer in (old, new))
        yield from (("free pack", worth(pack["rewards"]))
                    for pack in content["packs"][first:last] if not pack.get("sku"))
        if new.get("SpecialGiftCollected") and not old.get("SpecialGiftCollected"):
            yield "gift for three packs", {amount(Gems=content["specialGift"].get("gems", 0))}

    def find_hands(self, earlier):
        """Card games: tokens for the start, for another card and for the next level, and the collected rewards at the end."""
        for token, (record, config) in HANDS.items():
            new, old = self.save[record], earlier.save[record]
            if new.get("launchCount", 0) > old.get("launchCount", 0):
                yield "new hand", {amount(**{token: -price})
                                   for price in (0, config["sessionStartPrice"], config.get("paidResetPrice", 0))}
            if new.get("isRoundPayed") and not old.get("isRoundPayed"):
                yield "next card", {amount(**{token: -level.get("failurePrice", level.get("levelStartPrice", 0))})
                                    for level in config["levels"]}
            if old.get("inProgress") and (not new["inProgress"] or new["launchCount"] > old["launchCount"]):
                table = worth(old["collectedRewards"])
                yield "hand", NOTHING | table | plus(table, worth(old.get("wonBoxes") or []))
            if new.get("isFreePackCollected") and new["freePackExpirationDate"] != old.get("freePackExpirationDate"):
                yield "free tokens", worth(config["freeOffer"]["Rewards"])
            if earlier.purse.get(token) and old.get("eventExpirationDate") != new.get("eventExpirationDate"):
                yield "tokens of another event", NOTHING | {amount(**{token: -earlier.purse[token]})}

    def find_passes(self, earlier):
        for member in ("crushPassData", "lovePassData"):
            new, old = (one.save["DatingPassData"].get(member) or {} for one in (self, earlier))
            if not old.get("isPurchased"):
                continue
            # At the end of its period a pass pays all rewards that were reached.
            taken = new.get("claimedRewards") or []
            if new.get("activationDate") != old["activationDate"]:
                steps = itertools.accumulate(old["config"]["pointsRequirements"])
                taken = [old["passProgress"] >= points for points in steps]
            for index, was_taken in enumerate(old["claimedRewards"]):
                if taken[index] and not was_taken:
                    reward = old["config"]["rewards"][old["rewardsOrder"][index]]
                    person = PEOPLE_IN_GEMS.get(reward["type"])
                    yield "dating pass", NOTHING | minus(-person) if person else worth([reward["currencyReward"]])

    # --- The check ---------------------------------------------------------------------------------------------------

    def must_follow(self, earlier, where, present=NOTHING):
        """Checks this state against an earlier one and returns the names of the changes. `present` is a gift without a mark."""
        goods = [good for good, _ in self.goods]
        expect(len(set(goods)) == len(goods), f"{where}: something is there twice: {goods}")
        lost = dict(earlier.goods).keys() - set(goods) | earlier.progress - self.progress
        passes = earlier.save["PurchasedSubscriptionsData"].get("Subscriptions") or []
        lost -= {("gold VIP", one["Sku"]) for one in passes
                 if self.time and date(one["ExpirationDate"]) < self.time.replace(tzinfo=None)}
        # The values of a new day replace those of the day before.
        lost |= {gift for gift in earlier.gifts.keys() - self.gifts.keys() if not self.has_outlived(gift)}
        expect(not lost, f"{where}: lost {lost}")
        expect(self.payments >= earlier.payments, f"{where}: a purchase is lost")
        news = list(self.news_since(earlier))
        names = [one for one, _ in news]
        change = amount(**{currency: self.purse.get(currency, 0) - earlier.purse.get(currency, 0)
                           for currency in self.purse.keys() | earlier.purse.keys()})
        right = plus(present, *(possible for _, possible in news))
        expect(change in right, f"{where}: {dict(change)}, for {news}"[:1500])
        # The reminder of VIP counts each daily gift once.
        counted = [one.save["SubscriptionReminderData"].get("collectedRewards", 0) for one in (earlier, self)]
        gifts = plus(*(possible for gift, possible in self.gifts.items()
                       if gift[0] == "daily gift" and gift not in earlier.gifts))
        expect(counted[1] <= counted[0] or amount(Gems=counted[1] - counted[0]) in gifts,
               f"{where}: the reminder counts {counted}")
        return names

    def could_follow(self, earlier, present=NOTHING):
        try:
            return self.must_follow(earlier, "", present) is not None
        except Fault:
            return False

    def has_outlived(self, gift):
        if gift[0] == "daily gift":
            return any(other[:2] == gift[:2] and other[2][:10] > gift[2][:10] for other in self.gifts)
        return gift[0].startswith("quest") and self.save["QuestManagerData"]["expirationTimeForDaily"] > gift[1]


def read_items(texts):
    return {key: json.loads(text) for key, text in texts.items() if key[0].isupper()}

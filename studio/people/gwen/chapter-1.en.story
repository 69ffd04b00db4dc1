VAR player_name = "dear bidder"
VAR character_name = "Gwen"
VAR character_name_short = "Gwen"
VAR mug = 0
VAR cable = 0
VAR biscuit = 0
-> S1

=== S1
CMD # statusOnline
NPC: Lot one! A conversation. Unused, in the original box. Who'll start me at hello?
NPC: Hi, then. I'll take a hi. I'll take a cough.
* [ID s1_c1_a &Hello]
  NPC: Hello I'm bid, thank you, lovely, you may keep your coat on.
* [ID s1_c1_b &Hello, and I raise you a how are you] # charEmoji=joy
  NPC: A jump bid! Somebody's come with money.
* [ID s1_c1_c &You gave me two seconds]
  NPC: Three. I know, it dragged.
- NPC: Gwen. Auctioneer at Dunnock's, behind the fish market. Furniture, effects, whatever was in the loft.
NPC: Excuse any wobble, I'm in the canoe.
* [ID s1_c2_a &On the water?] # charEmoji=joy
  NPC: On the third floor.
* [ID s1_c2_b &Naturally. Carry on.] # charEmoji=joy
  NPC: Oh, I like you. The gas man needed a sit-down.
- NPC: There is a sofa. I saw it in May. It's behind the harmonium.
NPC: None of it's mine, I'm looking after it for a client. Now! Free valuation. What's the worst thing within reach of your hand?
* [ID s1_c3_a &A mug from a bank that closed]
  ~ mug = 1
  NPC: "Commemorative vessel, the sole surviving asset." Eight to twelve.
* [ID s1_c3_b &A cable. I don't know what for.]
  ~ cable = 1
  NPC: "Cable, one of a pair, separated by circumstance." People will weep. Ten.
* [ID s1_c3_c &Half a biscuit]
  ~ biscuit = 1
  NPC: "Biscuit, a fragment, with the tooth marks of the period." Don't clean it.
- NPC: We never lie in a catalogue. "Much loved" is broken. "Rustic" is broken on purpose. "Imposing" won't go up your stairs.
* [ID s1_c4_a &How would you list yourself?]
  NPC: "Woman, 29, working order. Does not switch off."
* [ID s1_c4_b &What's my estimate?]
  NPC: "On request." We only put that when we're nervous. # id=s1_m1 # playerEmoji=(blush,choose_right_emoji)(sunglasses,choose_right_emoji)
* [ID s1_c4_c $price_1 &I'd like a private viewing of the auctioneer] # charEmoji=flushed
  NPC: Viewing is Tuesdays, ten till four, and you're not to turn me over to look for a mark.
- Player: What if nobody bids on something?
NPC: Doesn't happen.
NPC: Three years, not one lot unsold. It's a record. There's a little plaque. # fillBar=choose_wrong_free
* [ID s1_c5_a &You must be very good] # charEmoji=blush
  NPC: I must, mustn't I!
* [ID s1_c5_b &...]
  NPC: What? What's that? Put a word in it, I can't look at those.
* [ID s1_c5_c &Not one? Who buys it all?] # charEmoji=sweat_smile
  NPC: The public! Broadly.
- NPC: That's the bell. That'll be Desmond with the cow.
NPC: Twenty minutes. I have to find a bit of wall.
CMD # statusInactive=minutes:20
-> S2

=== S2
CMD # statusOnline
NPC: Hung! Over the bath.
* [ID s2_c1_a &Please say it's a picture of a cow] # charEmoji=joy
  NPC: Oh! Yes. Oil on board. I do leave things out.
* [ID s2_c1_b &Is she comfortable?]
  NPC: She's oil on board, she's never been comfortable. Look at the legs.
- NPC: "Duchess, Facing Left", by the late Harold Ogle. His widow finds one in the loft about once a month.
NPC: This is the twenty-third. Same cow.
CMD # image=gwenp1 # playerEmoji=(heart_eyes,choose_right_emoji)(joy,choose_right_emoji)
NPC: Me at work, with Lot 90. It has no flex, but on Wednesdays it hisses.
NPC: I've cropped the cuffs, they're all over green.
* [ID s2_c2_a &Green from what?]
  NPC: Off the cow. They shed a little when they're new in.
* [ID s2_c2_b &You look about to sell me something] # charEmoji=smirk
  NPC: That's my face at rest.
* [ID s2_c2_c $price_2 &I'll take the one holding it] # charEmoji=blush
  NPC: That's the display stand. It isn't, we don't usually. Make me an offer in writing.
- Player: Who wants twenty-three of the same cow?
NPC: Mr Pillar. My client. Paddle 88.
NPC: A great collector. Very shy. Always sits at the back, where you can't see him.
NPC: He has the canoe, the harmonium, a stuffed pike, and the letters Q to Z of an encyclopaedia.
* [ID s2_c3_a &What connects them?]
  NPC: Scholars are divided.
* [ID s2_c3_b &When does he pick it all up?]
  NPC: He's having shelves made.
* [ID s2_c3_c &Should I be jealous?] # charEmoji=heart
  NPC: He does take most of my evenings. And the bed, on the left, that's the pike.
- NPC: I haven't had anybody round in two years. The last one went to hang up his jacket and I didn't find him for some time. # fillBar=choose_wrong_free
NPC: Do you want to hear me work? I warm up in the bath. It's got the acoustics, and now the cow.
CMD # audio_message=gwenv1 # playerEmoji=(clapping_hands,choose_right_emoji)(joy,choose_right_emoji)
NPC: That was me selling the soap.
* [ID s2_c4_a &When do you breathe?]
  NPC: Sundays.
* [ID s2_c4_b &Who got it?]
  NPC: Mr Pillar. Habit.
- NPC: There's a sale in two hours. Come! It's warm, it's free, and somebody generally faints.
NPC: Don't scratch your ear, don't nod, and sit anywhere you like except behind the pillar.
* [ID s2_c5_a &Mr Pillar sits behind a pillar?]
  NPC: It's a common name! Must dash!
* [ID s2_c5_b &Why not there?]
  NPC: Draught. Must dash!
- NPC: ANYWHERE else.
CMD # statusInactive=minutes:110
-> S3

=== S3
CMD # statusOnline
NPC: We're full! It's raining, that always brings out the connoisseurs. Are you here?
* [ID s3_c1_a &In the doorway, dripping]
  NPC: Not on Lot 6! Dryness is all that's holding it together.
* [ID s3_c1_b &Here, and not touching my ear]
  NPC: It's itching now, isn't it. Be brave.
- NPC: Phone off, hammer out. Find a seat!
CMD # startCutscene # cutscene_id=gwend1 # type=date_gwend1_call
CMD # changeBG=gallery # duration=1.5
Narrator: Dunnock's. Eighty wet coats. One chair is free. It's behind the pillar.
Narrator: There's dust on the seat. If you lean out, you can see the rostrum.
CMD # showNPC # emotion=laugh
NPC: Forty, forty-five, fifty, don't look at your wife, sir, she's bidding against you. Sixty! Sold! # emotion=laugh
Narrator: She's wonderful. She sells a wardrobe to a man who came in to ask the way.
NPC: Lot 52. A lighthouse, made of matches. Six years' work. Who'll say twenty? # emotion=smile
Narrator: Nobody. In the second row an old man in his good tie begins to study his hat.
Narrator: One second. Two. She has seen the hat.
NPC: Twenty, behind the pillar! Thank you, sir! # emotion=smile
* [ID s3_c2_a &Look round for Mr Pillar]
  CMD # action
  Narrator: There's a fire bucket. It doesn't look like a collector.
* [ID s3_c2_b &Lean out and look at her]
  CMD # action
  Narrator: You lean out. The chair, which isn't used to people, screams.
- NPC: Going once, going tw # emotion=surprised
Narrator: She's seen you. Eighty people turn to see what she's seen. They've waited three years for this.
* [ID s3_c3_a &Nod, like somebody's secretary]
  CMD # action
  Narrator: A murmur goes round. "He's sent somebody."
* [ID s3_c3_b &Hold a word with the fire bucket, then nod]
  CMD # action
  Narrator: "He's lying down," whispers a woman. "That's his secretary."
* [ID s3_c3_c $price_2 &Say: "Mr Pillar says thirty"]
  Narrator: The old man drops his hat. Gwen looks at you with love, and like somebody who has lost another ten.
- NPC: Sold. # emotion=shy
Narrator: The old man says to his neighbour, quite loudly, "I made that."
CMD # changeBG=market # duration=1.5
Narrator: Afterwards, under an awning. She's holding a lighthouse inside her coat.
NPC: I said anywhere else. # emotion=annoyed
NPC: You're taller than I'd catalogued. Or shorter. I can't think, take the top end. # emotion=shy
Narrator: You carry it home between you, at the pace of a funeral. Her fingers are over yours. There's plenty of lighthouse.
CMD # endCutscene # type=date_gwend1_end # progressPoints=40
Narrator: Nearly midnight. The rain's stopped. In eighty halls eighty coats are dripping.
NPC: So there's a small error in the description of Mr Pillar.
* [ID s3_c4_a &He doesn't exist] # charEmoji=see_no_evil
  NPC: We'd say "attributed".
* [ID s3_c4_b &You pay for all of it yourself?]
  NPC: Plus fifteen percent commission. Part of which I get, so really I'm earning.
- NPC: Only when the seller's in the room. They come in their good clothes, you see. And then it goes quiet.
NPC: I can stand it for three seconds. Three hundred and twelve lots. # fillBar=choose_wrong_free
{mug: NPC: I'd have bought your bank mug. I'd have bought it so fast.}
{cable: NPC: I'd have bought your cable. I've probably got what it's for.}
{biscuit: NPC: I'd have bought your half a biscuit. I may have the other half.}
* [ID s3_c5_a &He said "I made that"] # charEmoji=heart
  NPC: He did, didn't he? Tell me that's not worth a sofa.
* [ID s3_c5_b &That's the kindest fraud I've ever seen] # charEmoji=blush
  NPC: Could you say that to the tribunal, in that voice?
- NPC: Anyway, no harm done. Except Desmond's just rung. Somebody left a card at the desk, for Mr Pillar's secretary.
NPC: "Tea, Sunday. It is time somebody told me what he wants with them. E. Ogle (Mrs)."
NPC: How are you with cows?
CMD # statusOffline
-> END

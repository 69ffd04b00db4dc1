VAR player_name = "tower"
VAR character_name = "Anton"
VAR character_name_short = "Anton"
VAR asked = 0
VAR down = 0
VAR goat = 0
-> S1

=== S1
CMD # statusOnline
NPC: Clear… minus nine… good morning, nearly.
NPC: Looked at your pictures over the lake… handsome dog.
Player: That's a cushion.
NPC: Well behaved.
* [ID s1_c1_a &I'll tell the cushion]
  NPC: Do… one doesn't hear it often enough.
* [ID s1_c1_b &You look at pictures while you're FLYING?]
  NPC: Not much traffic up here… a goose, Tuesdays.
* [ID s1_c1_c &What do you fly?]
  NPC: A red one… small… starts if you say please.
- NPC: I take parcels to the people behind the glacier… you get to know them by weight.
NPC: Forty kilos of cat litter… he hasn't got a cat.
NPC: Mrs Aho has ordered a second trampoline… I ask nothing.
* [ID s1_c2_a &I would ask]
  ~ asked = 1
  NPC: Then you'd know… and you'd have to fly home with it.
* [ID s1_c2_b &One to go up, one to come down] # charEmoji=joy
  ~ down = 1
  NPC: Four months I've been thinking about that…
* [ID s1_c2_c &One's for the goat]
  ~ goat = 1
  NPC: You've met the goat…
- NPC: When you land you're supposed to tell somebody… with me it's an answering machine… the office shut nine years ago. # fillBar=choose_wrong_free
* [ID s1_c3_a &Has it ever rung back?]
  NPC: Once… wrong number… nice woman.
* [ID s1_c3_b &You could tell me instead] # charEmoji=blush
  CMD # pause=3
  NPC: It's only the one word… I wouldn't keep you.
* [ID s1_c3_c $price_2 &Tell me. I'd like to know you're on the ground.] # charEmoji=blush
  CMD # pause=3
  NPC: Well… I'll have to land a bit more neatly.
- NPC: There's a rye from Tarrow on the seat next to me… somebody's written on the bag… I'll read it when the light's better.
Player: Isn't it noon up there?
NPC: So it is.
NPC: Two more stops… the sheet says down at 16:30… goggles on.
CMD # statusInactive=minutes:390
-> S2

=== S2
CMD # statusOnline
NPC: Landed.
CMD # image=antonp1 # playerEmoji=(heart_eyes,choose_right_emoji)(wave,choose_right_emoji)
NPC: Had to cut off my thumb… it was in the corner.
Player: You said 16:30.
NPC: It was 18:30, in the end… they make the eights very like the sixes.
NPC: Small matter of the trampoline… it wasn't for Mrs Aho… it was for Mr Ahola… he's ninety-one.
{asked: NPC: You said you'd ask… so I asked… he said, "Why not."}
{down: NPC: He says you're right… it's the coming down.}
{goat: NPC: He hasn't got a goat… he'd like to be told if there is one.}
* [ID s2_c1_a &And what did Mrs Aho get?]
  NPC: His walking frame… she was very quiet.
* [ID s2_c1_b &Aho, Ahola. It's right there on the label.]
  NPC: Yes… they've started printing them smaller.
- NPC: There's a hut by the lake… stove, cards, soup… the post bus takes people, if they hold a parcel.
CMD # startCutscene # cutscene_id=antond1 # type=date_antond1_call
CMD # changeBG=hut # duration=1.5
Narrator: A hut, snow up to the windowsill, a red plane tied to a tree like a horse.
CMD # showNPC # emotion=smile
NPC: You found it… good. # emotion=smile
Narrator: He shakes your hand. It's some time before he thinks of giving it back.
Narrator: Cards. He holds his at the full length of his arm. From where you sit you can see them all.
NPC: Six of hearts… I believe. # emotion=neutral
Narrator: It's the eight of diamonds.
* [ID s2_c2_a &Take the trick and say nothing]
  CMD # action
  Narrator: You take it. He nods at the stove for a while.
* [ID s2_c2_b &Push the lamp over to him]
  CMD # action
  Narrator: He looks at the lamp, then at you. "Dark in here," he says. It isn't.
* [ID s2_c2_c $price_2 &Move round to his side of the table]
  CMD # action
  Narrator: Now you're both looking at the same cards. His shoulder smells of soap and petrol. Nobody plays one.
- Narrator: He makes tea. On the shelf stand two tins of the same size. The tea is salty.
NPC: They drink it like that up here… # emotion=shy
* [ID s2_c3_a &Drink it]
  CMD # action
  Narrator: You drink it. He watches you do it, down to the last mouthful. Then he tries his own.
* [ID s2_c3_b &Since when?]
  NPC: Since about four minutes ago. # emotion=laugh
- Narrator: The radio on the wall crackles. A woman says one sentence. He's standing before she has finished it.
NPC: There's a boy behind the glacier… needs his insulin by nine. # emotion=neutral
Narrator: At the door he puts your hat on you, and pulls it down over your ears. It's his.
CMD # endCutscene # type=date_antond1_end # progressPoints=35
Narrator: Ten to eight. Over the hut a red light climbs, and goes behind the glacier.
NPC: Clear… wind west… taking insulin to Long Lake… forty minutes.
* [ID s2_c4_a &In the dark?]
  NPC: It's the same mountains.
* [ID s2_c4_b &One word when you're down] # charEmoji=heart
  NPC: You'll have it.
- CMD # pause=7
Narrator: Forty minutes. Fifty. An hour and ten.
CMD # pause=5
NPC: Landed.
NPC: There are two lakes… they're much alike.
NPC: He's got it… he's asleep… I did the report out loud, out of habit. # fillBar=choose_wrong_free
CMD # audio_message=antonv1 # playerEmoji=(heart,choose_right_emoji)(hugging_face,choose_right_emoji)
* [ID s2_c5_a &What does it say on the box next to you?]
  CMD # pause=5
  NPC: Fragile…
  Player: And underneath?
* [ID s2_c5_b &When did you last have your eyes tested?] # charEmoji=flushed
  CMD # pause=5
  NPC: Recently.
* [ID s2_c5_c &...]
  CMD # pause=4
  NPC: Yes… quiet here too.
- CMD # pause=5
NPC: Good night, {player_name}… clear sky… lots of stars, I'm told.
CMD # statusOffline
-> END

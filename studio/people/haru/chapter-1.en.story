VAR player_name = "you"
VAR character_name = "Haru"
VAR character_name_short = "Haru"
VAR survey = 0
-> S1

=== S1
CMD # statusOnline
NPC: 3rd floor → ring twice → hold it STRAIGHT its soup
NPC: sorry wrong chat
NPC: unless youre hungry
* [ID s1_c1_a &I'm hungry] # charEmoji=happy
  NPC: stay there → ok no i dont know where there is
* [ID s1_c1_b &I rang twice. Nothing.]
  NPC: then youre not mrs ohara. 2 bowls for trying
* [ID s1_c1_c &What kind of soup?]
  NPC: finally the right question. 3 bowls
- NPC: everything gets marks out of 5 bowls. my day: 2. your photo: 4. the curtain behind you: 1
Player: Only four?
NPC: i gave a 5 once. shop 7. she cried → i cried → it was too salty after that # fillBar=choose_wrong_free
NPC: im drawing a map. every noodle shop in tarrow → which door → what not to say. 41 shops
* [ID s1_c2_a &Where do I start?] # charEmoji=smile
  NPC: left at the dead shoe shop → stairs → dont talk to the son → eat
* [ID s1_c2_b &What should I not say?]
  NPC: shop 12 → dont say "authentic" → she has a ladle
* [ID s1_c2_c $price_1 &Am I on the map?] # charEmoji=blush
  NPC: youre not a shop
  NPC: theres some space next to the river tho
- NPC: actually 39. it was 41 on monday
Player: What happened to the other two?
NPC: happy ladle happened. 14 branches → 1 broth → it comes by lorry and its got an app
* [ID s1_c3_a &I've eaten there. Sorry.]
  CMD # pause=2
  NPC: its ok. ive eaten there more then anyone
* [ID s1_c3_b &How many bowls for the broth?] # charEmoji=joy
  NPC: 1. thats for the actual bowl. its a good bowl
- CMD # image=harup1 # playerEmoji=(heart_eyes,choose_right_emoji)(racing,choose_right_emoji)
NPC: me → outside shop 23. taken by a man who was also selling me a melon
* [ID s1_c4_a &Good hoodie] # charEmoji=blush
  NPC: i was told to throw it away. 4 times → now its a matter of principal
* [ID s1_c4_b &Did you buy the melon?]
  NPC: its in the bag → its why im smiling
- NPC: mrs ohara is ringing → her soup is here → i am also here → thats the problem
NPC: 10 min
CMD # statusInactive=minutes:35
-> S2

=== S2
CMD # statusOnline
NPC: soup delivered. i can be anywhere in 10 min exept on time
NPC: shop 19 got the letter today. i went in anyway → heres the review
CMD # audio_message=haruv1 # playerEmoji=(yum,choose_right_emoji)(clapping_hands,choose_right_emoji)
* [ID s2_c1_a &What letter?]
  NPC: they all get it. first the letter → then paper over the windows
* [ID s2_c1_b &Did you sit up straight?] # charEmoji=joy
  NPC: for the whole egg
- NPC: cream paper → "dear friend of the noodle" → a number with a lot of zeros → sign by friday
NPC: and always the same signature. 1 line → a loop → he doesnt lift the pen. he does it standing up with his coat on
Player: How do you know he's standing up?
CMD # pause=4
NPC: my chain came off brb
CMD # pause=3
NPC: ok fixed. are you free tonight → 6 shops → 1 noodle in each
* [ID s2_c2_a &One noodle?]
  NPC: its research. after a whole bowl you love everybody
* [ID s2_c2_b &I'll bring a very small fork] # charEmoji=joy
  NPC: 4 bowls. i laughed at a red light → a bus saw it
* [ID s2_c2_c $price_2 &Is this a date or a survey?] # charEmoji=flushed
  ~ survey = 1
  NPC: whats the difference
  NPC: ok i know the difference. bring a jacket
- CMD # startCutscene # cutscene_id=harud1 # type=date_harud1_call
CMD # changeBG=market # duration=1.5
Narrator: The market, just before seven. He's at the corner, then at the next corner, then next to you.
CMD # showNPC # emotion=smile
NPC: rules. one noodle. then a number. no talking in between # emotion=neutral
* [ID s2_c3_a &Slurp it]
  CMD # action
  Narrator: The whole queue turns round. An old man nods.
* [ID s2_c3_b &Bite it off]
  CMD # action
  Narrator: He shuts his eyes for a moment. Then he shows you, with his own, how it's done.
* [ID s2_c3_c $price_2 &Offer him the other end]
  CMD # action
  Narrator: It's a long noodle. Then it's a short one. Neither of you gives a number.
- Narrator: At the till he takes out a card. It's black and very thin. He looks at it and puts it back.
NPC: can you get this one. i'll write it down # emotion=shy
Narrator: He writes it down: one noodle, 0.15.
Narrator: In shop four the cook puts an egg in front of him and looks at the side of his head. "Those ears," she says.
NPC: she says that to everyone # emotion=annoyed
Narrator: He pulls up his hood.
Narrator: The sixth shop has paper over the windows. It's still warm if you put your hand on the glass.
* [ID s2_c4_a &Put your hand next to his]
  CMD # action
  Narrator: Two hands on a window. After a while his moves over. The glass wasn't that warm.
* [ID s2_c4_b &Then we're one noodle short]
  NPC: i know a place # emotion=flirty
  Narrator: The place is his mouth. He tastes of six broths, no, five.
- NPC: ok. number for tonight. be honest # emotion=shy
Narrator: You tell him. He writes it down, and rides into a flower stall.
CMD # endCutscene # type=date_harud1_end # progressPoints=25
Narrator: Midnight. On your windowsill lies a flower. It's got a tyre mark on it.
{survey: NPC: it was a date. i looked it up → you dont wash a hoodie for a survey}
NPC: ive crossed out number 19. in pencil
Player: Haru. How do you know he's standing up?
CMD # pause=4
* [ID s2_c5_a &You don't have to tell me] # charEmoji=heart
  NPC: you asked twice. nobody checks my map twice
* [ID s2_c5_b &And don't say it's the chain]
  CMD # pause=2
  NPC: it is the chain tho
- NPC: ok. directions
NPC: left at the dead shoe shop → over the river → up until the houses have names # fillBar=choose_wrong_free
NPC: 2 stone lions → white door → thats where he signs them. every morning → coat on → standing up
CMD # pause=3
NPC: you dont have to ring
CMD # pause=2
NPC: i have a key
CMD # statusOffline
-> END

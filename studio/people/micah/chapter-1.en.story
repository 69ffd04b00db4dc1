VAR player_name = "you"
VAR character_name = "Micah"
VAR character_name_short = "Micah"
VAR hare = 0
VAR heron = 0
VAR goat = 0
-> S1

=== S1
CMD # statusOnline
Narrator: Nine in the morning.
NPC: Bear.
* [ID s1_c1_a &Where??]
  Narrator: Ten o'clock.
  NPC: Here.
* [ID s1_c1_b &Good morning to you too]
  Narrator: Ten o'clock.
  NPC: Morning.
* [ID s1_c1_c &Is that your name or a warning?]
  Narrator: Ten o'clock.
  NPC: An order.
- Player: So you're carving a bear?
Player: Out of a tree?
Narrator: Eleven o'clock.
NPC: Yes.
NPC: Formerly.
* [ID s1_c2_a &How long have you been at it?] # charEmoji=smile
  Narrator: Noon.
  NPC: Bear's winning.
* [ID s1_c2_b &What's it doing now, the bear?]
  Narrator: Noon.
  NPC: It's raining on the bear.
* [ID s1_c2_c $price_1 &I've never looked forward to noon like this] # charEmoji=flushed
  Narrator: Noon.
  NPC: Noon.
- CMD # image=micahp1 # playerEmoji=(heart_eyes,choose_right_emoji)(face_with_monocle,choose_right_emoji)
NPC: Me.
NPC: Not the bear.
* [ID s1_c3_a &I'd worked that out]
  NPC: Some don't.
* [ID s1_c3_b &You have the same eyes] # charEmoji=joy
  Narrator: One o'clock.
  NPC: I laughed. You couldn't have known.
- NPC: Village wants another animal. For the square.
NPC: Old lime. Came down in March.
* [ID s1_c4_a &Make a hare]
  ~ hare = 1
  NPC: Ears. Hm.
* [ID s1_c4_b &Make a heron]
  ~ heron = 1
  NPC: One leg. Brave.
* [ID s1_c4_c &Make a goat]
  ~ goat = 1
  NPC: They have one.
- Player: What happened to the lime?
CMD # pause=3
NPC: Forty years ago somebody sawed its top off so that people could read the sign of the bank. You don't top a lime.
NPC: It grew three new heads, each one too heavy, and everybody put their bench under it and said how green it was.
NPC: You could see the crack from the road. I told the council. I told them twice, with a drawing.
NPC: And then one night in March, no wind, not a leaf moving, you could hear it all the way to the ferry.
CMD # pause=2
NPC: Sorry. # fillBar=choose_wrong_free
NPC: That was April's.
* [ID s1_c5_a &I'd read May as well] # charEmoji=blush
  NPC: Careful.
* [ID s1_c5_b &Was that you or the bear?] # charEmoji=smile
  NPC: Bear's calmer.
- NPC: Rain.
CMD # statusInactive=minutes:60
-> S2

=== S2
CMD # statusOnline
Narrator: One hour later.
{hare: NPC: Hare. Village says yes.}
{heron: NPC: Heron. Village says yes.}
{goat: NPC: Goat. The other goat's pleased.}
NPC: Left ear needs oil. The bear's.
CMD # audio_message=micahv1 # playerEmoji=(joy,choose_right_emoji)(clapping_hands,choose_right_emoji)
* [ID s2_c1_a &Deep voice. And yours is nice too.] # charEmoji=joy
  NPC: It's shy.
* [ID s2_c1_b &I didn't hear the bear]
  NPC: Right.
- NPC: I've got two brushes.
* [ID s2_c2_a &Is that an invitation?]
  NPC: It's two brushes.
  CMD # pause=2
  NPC: Yes.
* [ID s2_c2_b &Am I allowed to talk?] # charEmoji=smile
  NPC: Talking's fine. Bear won't.
* [ID s2_c2_c $price_2 &What does one wear for a left ear?] # charEmoji=blush
  NPC: Old shoes.
  CMD # pause=3
  NPC: I've ironed something.
- CMD # startCutscene # cutscene_id=micahd1 # type=date_micahd1_call
CMD # changeBG=workshop # duration=1.5
Narrator: A yard behind Norrey, a shed without a door. The bear is three metres tall and looks past you at the road.
CMD # showNPC # emotion=smile
NPC: Brush. # emotion=smile
* [ID s2_c3_a &Do the left ear]
  CMD # action
  Narrator: The wood drinks. You can hear it if nobody talks. Nobody talks.
* [ID s2_c3_b &Start with the nose]
  NPC: Left ear. # emotion=neutral
  Narrator: He turns the ladder a little, so that you can reach the nose as well.
* [ID s2_c3_c $price_2 &Put a dot of oil on his nose]
  CMD # action
  Narrator: He thinks about it for some time. Then he does yours.
- Narrator: He holds the ladder with both arms. You're on the ladder, so he's more or less holding you.
Narrator: From up here you can see the square. In the middle there's a stump, as wide as a table and just as flat.
Player: That's a very tidy stump.
NPC: Mind the step. # emotion=sad
* [ID s2_c4_a &Come down, slowly]
  CMD # action
  Narrator: You come down until your faces are level. He has oil on both hands and holds them out to the sides.
* [ID s2_c4_b &Stay up there]
  CMD # action
  Narrator: He comes up to you. It's a ladder for one. It says so, in red.
- Narrator: It's a quiet kiss. Somewhere above you the left ear drips.
NPC: Good. # emotion=shy
NPC: The ear too. # emotion=shy
CMD # endCutscene # type=date_micahd1_end # progressPoints=25
Narrator: Ten in the evening.
NPC: Dry now.
Player: Micah. You said there was no wind that night.
* [ID s2_c5_a &"Not a leaf moving"] # charEmoji=neutral_face
  CMD # pause=3
* [ID s2_c5_b &Maybe I read it wrong]
  CMD # pause=3
  NPC: No.
- Narrator: Eleven o'clock. He's online.
Player: What brings down a tree when there's no wind?
CMD # pause=4
Narrator: Midnight.
CMD # pause=4
Narrator: One o'clock.
NPC: Me. # fillBar=choose_wrong_free
CMD # statusOffline
-> END

VAR player_name = "third row"
VAR character_name = "Ximena"
VAR character_name_short = "Ximena"
VAR both = 0
VAR handle = 0
VAR crane = 0
-> S1

=== S1
CMD # statusOnline
NPC: ULISES: Halt! Who goes there!
NPC: LA DOÑA: It's a telephone, General. Nobody goes there. They just arrive.
NPC: GOAT: Is there food.
* [ID s1_c1_a &A friend] # charEmoji=happy
  NPC: ULISES: They all say that. And then they only want to see the goat.
* [ID s1_c1_b &I've got half a roll] # charEmoji=star_face
  NPC: GOAT: Open the gate.
* [ID s1_c1_c &Is there a person there?]
  NPC: LA DOÑA: There are three of us. Do look properly.
- NPC: ULISES: General Ulises, retired. Nine campaigns, all of them on the same table.
NPC: LA DOÑA: I'm a widow. I was carved as one. There never was a husband.
NPC: LA DOÑA: We have one question. How do you hold a cup?
* [ID s1_c2_a &With both hands, or it gets cold] # charEmoji=blush
  ~ both = 1
  NPC: LA DOÑA: Oh.
  NPC: ULISES: Somebody's put down her chisel.
* [ID s1_c2_b &By the handle. It went to the trouble of having one.] # charEmoji=clapping_hands
  ~ handle = 1
  NPC: ULISES: And the little finger?
  NPC: LA DOÑA: Let them keep something for later, General.
* [ID s1_c2_c &From above. Like a crane.]
  ~ crane = 1
  NPC: GOAT: (falls off the table)
- NPC: ULISES: People lie with their faces. You can't lie with a cup. That's not from me.
CMD # image=ximenap1 # playerEmoji=(heart_eyes,choose_right_emoji)(eyes,choose_right_emoji)
NPC: ULISES: In front, the hands. Behind them, staff.
* [ID s1_c3_a &Could I talk to the staff?]
  NPC: LA DOÑA: She does arms. She doesn't do conversation.
* [ID s1_c3_b &The staff has a mole by her mouth]
  NPC: ULISES: That's a rivet.
* [ID s1_c3_c $price_2 &I'd have come for the staff] # charEmoji=flushed
  NPC: GOAT: She's under the bench. I can see a shoe.
- CMD # pause=5
NPC: me: hello. # fillBar=choose_wrong_free
NPC: ULISES: That was HER! She was in the room!
NPC: LA DOÑA: You've worn her out now. We play at seven, in her kitchen. One neighbour is coming. He hates theatre.
NPC: GOAT: Bring a roll.
CMD # statusInactive=minutes:120
-> S2

=== S2
CMD # statusOnline
NPC: ULISES: The neighbour has taken the middle seat. He's kept his coat on. I've seen sieges begin like that.
{both: NPC: LA DOÑA: There's a cup for you that holds two hands. She made it fit. Don't mention it.}
{handle: NPC: LA DOÑA: Your cup has its handle back. She was up half the afternoon with glue. Don't mention it.}
{crane: NPC: LA DOÑA: She's found you a very wide cup. For landing. Don't mention it.}
* [ID s2_c1_a &Is she nervous?]
  NPC: me: no.
  NPC: LA DOÑA: She's ironed the goat.
* [ID s2_c1_b &I'm on the stairs with half a roll] # charEmoji=heart_eyes
  NPC: GOAT: WE KNOW.
- CMD # startCutscene # cutscene_id=ximenad1 # type=date_ximenad1_call
CMD # changeBG=supper # duration=1.5
Narrator: A kitchen table with a bed sheet in front of it. In the middle seat, a man in a coat.
Narrator: The General comes up and salutes. His spine is a spoon. It says HOTEL EXCELSIOR.
Narrator: He has written the widow a letter. The goat has eaten it. The goat is needed, urgently, and nothing happens.
CMD # showNPC # emotion=shy
NPC: I've only got two hands. # emotion=shy
Narrator: She has come up behind the sheet with a puppet on each, and she's looking at yours.
* [ID s2_c2_a &Put on the goat]
  CMD # action
  Narrator: It's warm inside. You bow. The goat bows a moment later, and better.
* [ID s2_c2_b &Ask the man in the coat to do it]
  CMD # action
  Narrator: He shakes his head, takes the goat, and puts it on your hand himself. Rather gently.
- NPC: LA DOÑA: Well, goat? What was in it? # emotion=smile
* [ID s2_c3_a &GOAT: It was short. He can't spell "eyes".]
  NPC: LA DOÑA: Then he has looked at them and not at the paper. # emotion=laugh
* [ID s2_c3_b &GOAT: Is the one who does the arms always so quiet?]
  Narrator: The General looks at the widow. The widow looks at the General. Nobody has a line for this.
  NPC: Only when it matters. # emotion=shy
* [ID s2_c3_c $price_3 &GOAT: I like the one who does the arms]
  Narrator: All three puppets turn round and look at her. One of them is yours.
- Narrator: The man in the middle seat takes off his coat.
Narrator: Later you look for a spoon. The first drawer is strings, the second is noses. You put your hand on the third.
NPC: Not that one. # emotion=surprised
Narrator: She shuts it with her hip. Inside, something round rolls to the back.
CMD # endCutscene # type=date_ximenad1_end # progressPoints=35
Narrator: Half past eleven at night. Your right hand's lying on the table. Now and then it bows.
NPC: ULISES: Victory. The neighbour asks if there's a part for a man with a coat.
NPC: GOAT: Ask about the third drawer.
NPC: me: no.
* [ID s2_c4_a &What's in the third drawer?]
  NPC: me: spoons.
  NPC: GOAT: (coughs)
* [ID s2_c4_b &Good night, General. Good night, Doña.] # charEmoji=happy
  NPC: ULISES: Finally. Somebody with a uniform on the inside.
- CMD # pause=4
NPC: me: they're asleep. i've put them in the bread bin.
NPC: me: i don't really know how this goes without them.
CMD # audio_message=ximenav1 # playerEmoji=(heart,choose_right_emoji)(blush,choose_right_emoji)
* [ID s2_c5_a &I like you best of the four] # charEmoji=flushed
  CMD # pause=3
  NPC: me: i'm the only one i didn't make.
* [ID s2_c5_b &You can put the cup down now]
  CMD # pause=3
  NPC: me: one hand at a time.
- NPC: me: can i ask you something. it's only technical. # fillBar=choose_wrong_free
Player: Ask.
NPC: me: are your ears the same height
Player: Why?
NPC: me: no reason. good night, {player_name}.
CMD # pause=5
NPC: GOAT: The left one's come out well.
CMD # statusOffline
-> END

VAR player_name = "you"
VAR character_name = "Elio"
VAR character_name_short = "Elio"
VAR colour = 0
VAR nose = 0
VAR sanding = 0
-> S1

=== S1
CMD # statusOnline
NPC: Blue, I think.
NPC: (Sorry. That was for somebody in March. I answer in order.)
* [ID s1_c1_a &What was the question in March?]
  ~ colour = 1
* [ID s1_c1_b &And when is it my turn?]
- NPC: I'm holding a neck.
NPC: (A guitar's. I build them. It's in glue until seven.)
Player: So you're stuck with me.
NPC: Until seven, yes.
* [ID s1_c2_a &What if your nose itches?]
  ~ nose = 1
* [ID s1_c2_b &Is seven still a long way off?]
- {colour: NPC: What my favourite colour is. (The one about March.)|NPC: Now. (The one about your turn.)}
NPC: People hurry glue. You can hear it for years. It sounds like a drawer.
Player: Do you play?
CMD # pause=3
{nose: NPC: I use the guitar. (The one about my nose.)|NPC: Yes. It's the good glue. (The one about seven.)}
NPC: I'd like to sell this one to somebody who'll play it badly. Every day, in a kitchen. # fillBar=choose_wrong_free
* [ID s1_c3_a &How badly?]
  NPC: So that the neighbours know where it goes wrong, and wait for it.
* [ID s1_c3_b &I know the beginning of one song] # charEmoji=heart
  NPC: That's plenty. Most people only like the beginning.
* [ID s1_c3_c $price_1 &I could be terrible by Sunday] # charEmoji=heart_eyes
  NPC: I'd leave the window open for that.
- Player: You're not behind any more.
NPC: No. I seem to have caught up. I don't know how that happened.
NPC: It has to go to a wedding first. Teresa's, on Saturday. She wants me to play something slow.
NPC: I've told her about my finger.
* [ID s1_c4_a &What's wrong with your finger?]
  NPC: It's sore. Until Tuesday it was the thumb.
* [ID s1_c4_b &Which finger?]
  NPC: This week?
- CMD # image=eliop1 # playerEmoji=(heart_eyes,choose_right_emoji)(face_with_monocle,choose_right_emoji)
NPC: That's us yesterday. The finger's in the picture. You can't see what it has.
Player: What does it sound like?
NPC: Wait.
CMD # audio_message=eliov1 # playerEmoji=(clapping_hands,choose_right_emoji)(joy,choose_right_emoji)
* [ID s1_c5_a &Does it go "ding"?] # charEmoji=joy
  NPC: That's the cedar.
* [ID s1_c5_b &Elio, that was you]
  CMD # pause=3
  NPC: I was standing quite close to it.
- NPC: It's seven. I can let go now. (That went quickly.)
CMD # statusInactive=minutes:180
-> S2

=== S2
CMD # statusOnline
NPC: Stuck. With you. Because of the glue.
NPC: I've now understood your joke. It's good.
NPC: I laughed so late that Ada upstairs hit the floor with her stick.
NPC: Teresa came to look at my finger. She brought the man she's marrying.
NPC: He's a hand surgeon.
* [ID s2_c1_a &What did he say?]
  NPC: Nothing, for a long time. He bent it.
* [ID s2_c1_b &Oh, Elio] # charEmoji=hugging_face
  NPC: Yes. He had a small lamp with him.
- NPC: He says it's the healthiest finger he's met this year. Then he did the other nine.
NPC: I've run out.
NPC: So I'm playing on Saturday. And the body isn't even sanded.
NPC: I've cut a second sanding block. It's for a hand about the size of yours. (I went by the way you type.)
* [ID s2_c2_a &I've never sanded anything]
  NPC: Good. The others do it from memory.
* [ID s2_c2_b &I'll bring the hand] # charEmoji=blush
  NPC: Bring both. One has to hold the lamp.
* [ID s2_c2_c $price_2 &Is this about the sanding?] # charEmoji=flushed
  ~ sanding = 1
  CMD # pause=3
  NPC: Mind the third step, it's only leaning there.
- CMD # startCutscene # cutscene_id=eliod1 # type=date_eliod1_call
CMD # changeBG=cellar # duration=1.5
Narrator: A cellar in Cassa. Nine guitars on the wall. Between them the rent, three times, in red.
CMD # showNPC # emotion=smile
NPC: You found the loose step. # emotion=smile
NPC: This is yours. Go with the grain. Slowly, and then slower than that. # emotion=neutral
* [ID s2_c3_a &Go with the grain]
  CMD # action
  Narrator: It sounds like somebody sweeping a very small street.
* [ID s2_c3_b &Go across it]
  CMD # action
  Narrator: He puts his hand on yours and turns it a quarter, like a tap.
* [ID s2_c3_c $price_2 &Ask him to show you again]
  CMD # action
  Narrator: He shows you again. When you've understood it, his hand is still there.
- Narrator: He hums. A whole song, with the bass.
Narrator: A stick on the ceiling. "Twenty past eight!"
NPC: That's Ada. She isn't my grandmother. She came with the flat. # emotion=laugh
Narrator: Your sleeve brushes the strings of the one on the bench. A single note. He stops humming.
* [ID s2_c4_a &Hold it out to him]
  CMD # action
  Narrator: He takes it from underneath, with both hands, the way one takes a tray. He puts it down again.
* [ID s2_c4_b &Put your hand on the strings]
  CMD # action
  Narrator: It's quiet. He looks at your hand, then at his own, all ten fingers.
- NPC: You've got guitar on your face. # emotion=shy
Narrator: He wipes it off with his thumb. Now there's more of it. He kisses you next to it.
Narrator: "Nine o'clock!" says the ceiling. "And not one note!"
CMD # endCutscene # type=date_eliod1_end # progressPoints=25
Narrator: Half past ten at night. You've still got guitar on your face.
{sanding: NPC: No. (The one about whether it was about the sanding.)|NPC: I've still got the second block here. I've written your name on it. (In pencil. Then in ink.)}
Player: You answer everything. Always one question late.
Player: You've left one out.
CMD # pause=4
* [ID s2_c5_a &You can keep it]
  NPC: No. It's in the way. I keep walking round it.
* [ID s2_c5_b &I can ask it again] # charEmoji=heart
  NPC: You don't have to. I've got it here.
- CMD # pause=4
NPC: No.
NPC: (The one about whether I play.) # fillBar=choose_wrong_free
NPC: A hundred and four guitars. I hum so that nobody asks.
CMD # pause=2
NPC: How many chords does something slow have? (I'm asking for Saturday.)
CMD # statusOffline
-> END

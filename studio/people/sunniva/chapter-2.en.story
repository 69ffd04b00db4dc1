VAR player_name = "you"
VAR character_name = "Sunniva"
VAR character_name_short = "Sunniva"
VAR carry = 0
VAR honest = 0
VAR high = 0
-> S4

=== S4
CMD # statusOnline
Narrator: Tuesday, eleven at night. In the whole Channel Six building one window is lit.
NPC: Three metres ten.
CMD # pause=4
* [ID s4_c1_a &Of what?]
  NPC: Of water.
* [ID s4_c1_b &Good evening to you, too]
  NPC: Yes. Good evening. Three metres ten.
* [ID s4_c1_c &Where have your exclamation marks gone?] # charEmoji=sad_pensive_face
  CMD # pause=3
  NPC: I've been looking for them.
- NPC: On Thursday, at ten past four in the morning. The moon pulls, and the wind pushes. It's sixty years since it came that high.
NPC: The quay's two metres eighty.
* [ID s4_c2_a &So thirty centimetres too much]
  NPC: In Net Street that's the third step. And they sleep downstairs there.
* [ID s4_c2_b &Are you sure?]
  NPC: I've worked it out six times. I've tried to make it nicer. It won't have it.
* [ID s4_c2_c $price_1 &I'm here. Lean on me, and count it again.] # charEmoji=pleading_face
  CMD # pause=2
  NPC: Thank you. I've pulled the chair up to the phone.
- NPC: There's always something to be found. A gap, some blue at the edge. And then I take that. This one hasn't got an edge. # fillBar=choose_right_emoji
* [ID s4_c3_a &Is that how you do it, every evening?]
  CMD # pause=3
  NPC: How do other people do it? It's so many numbers. They can't all be sad.
* [ID s4_c3_b &Have you told anybody?]
  NPC: You. And before that Mr Bruun.
- NPC: Mr Bruun laughed so much he had to hold on to the wall. He says it's my best one yet. I'm to do it in rubber boots.
* [ID s4_c4_a &What did you say?]
  NPC: That I've got some.
* [ID s4_c4_b &Then ring the harbour office]
  NPC: I have. They were so friendly. They asked if I'd got down from the tree all right.
- NPC: May I ask you something? And would you please not be nice about it?
NPC: If you'd heard it from me, on television, what would you do?
* [ID s4_c5_a &Carry everything upstairs]
  ~ carry = 1
  CMD # pause=3
  NPC: On my word? With your own arms?
* [ID s4_c5_b &Laugh. And then look out of the window.]
  ~ honest = 1
  CMD # pause=2
  NPC: Thank you. That's what they'll do. And there won't be anything out of the window.
* [ID s4_c5_c &Ask you how high]
  ~ high = 1
  NPC: Up to here. I've just shown it to the lamp.
- NPC: It's going to be a clear night, you see. With stars. I'd have been so pleased with it.
NPC: There'll be nothing to see. Only me, saying so.
* [ID s4_c6_a &Then you'll have to be seen]
  CMD # pause=2
  NPC: I'm on every evening. They look so kindly.
* [ID s4_c6_b &What do they say at the fish market?]
  NPC: Gudrun's got it in the book. Sixty to one, against.
* [ID s4_c6_c $price_2 &I believe you] # charEmoji=heart
  CMD # pause=4
  NPC: I've read it out to the room.
- NPC: I've got one and a half minutes tomorrow, between the handball and the gravel advert.
* [ID s4_c7_a &Say it without your arms] # charEmoji=open_mouth
  CMD # pause=3
  NPC: Without my arms. They'd notice that. That's good.
* [ID s4_c7_b &Say it to one person]
  CMD # pause=3
  NPC: To Mrs Aune. She sleeps right behind the door.
- NPC: And afterwards I'm going there. If nobody believes it from the television, perhaps they will from the doormat. # fillBar=choose_right_emoji
* [ID s4_c8_a &Have you eaten anything?]
  CMD # pause=2
  NPC: I'd like to say yes. There was a biscuit next to the calculator.
* [ID s4_c8_b &Try to sleep]
  NPC: I'm lying down. I've got the sheet with me. It's stopped being warm.
- NPC: Good night. I'm sorry there's no sun in it.
CMD # statusInactive=minutes:600
-> S5

=== S5
CMD # statusOnline
Narrator: Wednesday, ten to seven in the evening. Over the harbour the sky is pink. There's one cloud, and it's small.
NPC: I said it without my arms. And at the end I said "please". There's never been a "please" in the weather.
* [ID s5_c1_a &I saw it. I got goose bumps.]
  CMD # pause=2
  NPC: Then there were two of us. The cameraman was eating an apple.
* [ID s5_c1_b &What happened?]
  NPC: They've been ringing! The whole board was lit up!
- NPC: Forty-four calls. They wanted to say thank you. They hadn't laughed like that since the tree.
CMD # pause=3
NPC: I've got boots on, and a torch, and sixty letterboxes. I'm beginning in Net Street.
CMD # image=sunnivap3 # playerEmoji=(heart,choose_right_emoji)(pleading_face,choose_right_emoji)
* [ID s5_c2_a &I'll take the even numbers] # charEmoji=heart
  CMD # pause=3
  NPC: You're coming? Now? Have you got boots?
* [ID s5_c2_b &Which side isn't taken yet?] # charEmoji=open_mouth
  CMD # pause=3
  NPC: The even one. Are you coming? Have you got boots?
- Narrator: Ten past eight. Net Street has two sides. Somebody is ringing at both.
NPC: Number five thought I was collecting for something. He's given me a coin. # id=s5_m1 # playerEmoji=(joy,choose_right_emoji)(smiling_face_with_hearts,choose_right_emoji)
* [ID s5_c3_a &Don't say metres. Say "the third step".] # charEmoji=open_mouth
  NPC: The third step! They've all got one! They can go and stand on it!
* [ID s5_c3_b &Ask who sleeps downstairs]
  CMD # pause=2
  NPC: Number seven's gone quiet. It's his mother.
* [ID s5_c3_c $price_2 &Number six wants to know if you're always this pretty in boots]
  CMD # pause=3
  NPC: Number six is a chandler's. It's shut. Oh. Thank you.
- Player: Number eight says, "If it comes from Vik, I'll put my bathing trunks on."
NPC: He's always so nice. What did you tell him?
* [ID s5_c4_a &That he should hang them on the third step]
  NPC: And? What's he doing?
  Player: He's looking at the step.
* [ID s5_c4_b &That I'm carrying my own things up, too]
  NPC: And? What did he say?
  Player: He asked if I need a hand.
- Narrator: Half past nine. Twelve doors have said thank you. Two have carried something.
NPC: They're all so kind, and they don't believe me. I've got four pieces of cake.
* [ID s5_c5_a &Who would they believe?]
  CMD # pause=4
  NPC: The one who knows best how wrong I am.
* [ID s5_c5_b &There's somebody who's written all of it down] # charEmoji=open_mouth
  CMD # pause=4
  NPC: Gudrun. Oh, you're right. I've got to go to the book.
- Narrator: Five to ten. At the fish market only one stall still has a light on.
NPC: I asked her to look it up. How often I'd been wrong. She read it out to me. I've recorded it, in case I don't believe it.
CMD # audio_message=sunnivav2 # playerEmoji=(open_mouth,choose_right_emoji)(heart,choose_right_emoji)
NPC: Two hundred and twelve times. And never on the wet side. Not once. # fillBar=choose_paid_price_1
* [ID s5_c6_a &You only ever promised them too much sun]
  CMD # pause=4
  NPC: Is that what it is? I thought I was just no good at it.
* [ID s5_c6_b &So when you say water]
  CMD # pause=2
  NPC: That's what she said. She said, "So when you say water." And then she didn't say anything.
- NPC: First she shut the book. And then she shut the stall. She's never done that before ten.
CMD # pause=3
NPC: She's ringing the bell, the one for herring. There's light in all the windows.
* [ID s5_c7_a &Are they laughing?]
  CMD # pause=3
  NPC: No. They're carrying sofas.
* [ID s5_c7_b &Mine too. Number eight's in the street in his bathing trunks.] # charEmoji=joy
  NPC: With a sofa! I can see him!
- NPC: The money from the bets was in a herring tin. Three years of me! It's all gone on sand. # fillBar=choose_right_emoji
{carry: NPC: You said you'd carry everything upstairs. I've been thinking of your arms since yesterday. Just so you know.}
{honest: NPC: You said you'd have laughed, and looked out of the window. I've told everybody that there's nothing to see. It helped!}
{high: NPC: You asked how high. Nobody else has. I've been going along the street showing people, with my hand.}
* [ID s5_c8_a &When is it coming?]
  NPC: At ten past four. Gudrun's got a roof, over the smokehouse.
* [ID s5_c8_b &And now?]
  NPC: Now there's nothing more to do. Gudrun's got a roof, over the smokehouse.
- NPC: Would you come up with me? I don't want to be on my own if it comes.
Player: And if it doesn't?
CMD # pause=3
NPC: Then even less.
CMD # statusInactive=minutes:330
-> S6

=== S6
CMD # statusOnline
Narrator: Half past three in the morning. Stars, and not a breath of wind.
NPC: I'm up here already. I've got sandwiches. I've always wanted to have sandwiches ready for something.
* [ID s6_c1_a &I'm on the stairs]
  NPC: The seventh one's missing! Please!
* [ID s6_c1_b &What kind?] # charEmoji=smile
  NPC: Cheese! And one with nothing, for later!
- CMD # startCutscene # cutscene_id=sunnivad1 # type=date_sunnivad1_call
CMD # changeBG=roofs # duration=1.5
Narrator: On every roof in Net Street people are sitting in their coats. Nobody's talking. Far out a buoy is ringing.
CMD # showNPC # emotion=sad
NPC: It's a lovely night. I'm so sorry. # emotion=sad
* [ID s6_c2_a &Take her hand]
  CMD # action
  Narrator: It's ice-cold, and it holds on at once. It's good at that.
* [ID s6_c2_b &Unwrap a sandwich and give her half]
  CMD # action
  Narrator: She bites into it, and forgets to chew.
* [ID s6_c2_c &Sit so that she can lean on you]
  CMD # action
  Narrator: She leans. She's shaking very slightly, like something with an engine.
- Narrator: Five to four. Nothing. On the next roof somebody coughs.
NPC: I've been wrong so often. It would be so easy to do it once more. # emotion=shy
* [ID s6_c3_a &Do you want it to come?]
  NPC: No! I want it not to come, and I want to have been right. I know that's greedy. # emotion=sad
* [ID s6_c3_b &Look at the street lamp, not at the sea]
  NPC: Why? It's only the lamp in front of number four. # emotion=neutral
- CMD # changeBG=flood # duration=1.5
Narrator: There's one street lamp in Net Street. At six minutes past four there are two. One is upside down.
NPC: That's it. # emotion=surprised
Narrator: It makes no sound. It comes up the street like somebody who's looking for a number.
* [ID s6_c4_a &Count the steps out loud]
  CMD # action
  Narrator: "One," you say. Three roofs away somebody says "two". The whole street says "three".
* [ID s6_c4_b &Don't let go of her]
  CMD # action
  Narrator: One step. Two. At the third she puts her face into your coat and asks you to look for her.
- Narrator: Ten past four. It's standing at the third step, black and quite still, with all the stars in it. Behind the sand the doors are dry.
NPC: Ten past four. # emotion=surprised
Narrator: Nobody claps. On the roof opposite a man in bathing trunks and a coat takes off his hat.
* [ID s6_c5_a &Kiss her]
  CMD # action
  Narrator: She tastes of cheese and of salt. Halfway through she says "third step", and then she goes on.
* [ID s6_c5_b &You were right, Sunniva]
  NPC: Yes. It's so high up here. # emotion=shy
* [ID s6_c5_c $price_3 &Whisper into her hair what you wish her for tomorrow]
  CMD # action
  Narrator: She doesn't say anything. But the hair stands up a little further.
- Narrator: It's getting light. Someone calls over from number eight. "Vik! What'll it be tomorrow?"
NPC: Sun! # emotion=laugh
Narrator: She's got both arms in the air. And nobody laughs. On all the roofs they nod.
CMD # hideNPC
CMD # endCutscene # type=date_sunnivad1_end # progressPoints=40
Narrator: Ten past six. The tide has gone. In Net Street the sofas are being carried down again.
NPC: I'm home. I'd told everybody to pull out their plugs, and I'd pulled mine out first, to set an example.
NPC: Nils has melted. He was in the mug, as a drink of water.
* [ID s6_c6_a &Oh no. I'm sorry.] # charEmoji=sad_pensive_face
  CMD # pause=2
  NPC: He was only ever visiting. I've poured him over the basil.
* [ID s6_c6_b &What did you do with him?]
  CMD # pause=2
  NPC: I've poured him over the basil. It looked up at once.
- NPC: I've been right! The way I wanted! And do you know what I thought? That I'd like to ring you up and say it was all a mistake.
* [ID s6_c7_a &You can ring me anyway] # charEmoji=heart
  NPC: Then I'll do it now, and I won't say anything, and you'll know.
* [ID s6_c7_b &Sleep. You've earned it.]
  NPC: I'm lying down. I've still got the boots on. They're asleep already.
- CMD # image=sunnivap4 # playerEmoji=(smiling_face_with_hearts,choose_right_emoji)(heart,choose_right_emoji)
NPC: That's me on my own roof, just now. I had to see if the town's still there.
CMD # pause=3
NPC: The phone's ringing, and it isn't you. It's the capital. # fillBar=choose_right_emoji
NPC: They'd like to know if I can do that every day.
CMD # statusOffline
-> END

VAR player_name = "number twelve"
VAR character_name = "Thiago"
VAR character_name_short = "Thiago"
VAR hand = 0
VAR cloud = 0
VAR shoe = 0
-> S7

=== S7
CMD # statusOnline
Narrator: Saturday, ten to three. Row fourteen. Beside you sits a small woman with a rosary and a pot of rice. It's her first match.
NPC: I'm still in the corridor! They're taking the phones away in a minute! Is she there??
* [ID s7_c1_a &She's here. She's asked me if you eat properly.]
  NPC: What did you SAY?
  Player: That it always gets cold.
* [ID s7_c1_b &She's holding on to my sleeve] # charEmoji=pleading_face
  CMD # pause=2
  NPC: Don't let go. Neither of you.
- NPC: I've counted the stairs. Thirty-three. And then I turned round and told Marek I count them. HE COUNTS THEM TOO!!
* [ID s7_c2_a &How's Left?]
  NPC: Awake. He's grumbling. It's music!!
* [ID s7_c2_b $price_1 &Look up to row fourteen when you come out]
  CMD # pause=2
  NPC: I'll be looking anyway. I'll pretend it's the weather.
- NPC: They're here with the bag. Write everything. Not the goals. I know what goals look
Narrator: Three o'clock. He comes out last, without a bandage, and looks up at row fourteen like somebody checking the weather.
Player: You're down there now. I'm writing.
* [ID s7_c3_a &"You touched the grass with your hand. Joost saw it."]
  ~ hand = 1
  CMD # pause=2
* [ID s7_c3_b &"There's a cloud over you that looks like a chicken."]
  ~ cloud = 1
  CMD # pause=2
* [ID s7_c3_c &"Marek's got one shoe undone. You've just done it up for him."]
  ~ shoe = 1
  CMD # pause=2
- Narrator: Ten minutes gone. Your neighbour has both hands over her eyes. "What's he doing?" she asks.
* [ID s7_c4_a &"He's running," you say]
  Narrator: "Which way?" "To the left." She takes one hand away.
* [ID s7_c4_b &"He's limping," you say]
  Narrator: "Good," she says. "Then he's there." She takes one hand away.
- Player: 0:0. You've turned left. It looked dreadful. I stood up.
Player: I was the only one. They all wanted to know what had happened.
* [ID s7_c5_a &"Nothing happened. You were just here."]
  CMD # pause=3
* [ID s7_c5_b &"Your grandmother explained it to the whole row."]
  CMD # pause=3
- Narrator: Half-time. 0:1. On your phone the three dots appear for exactly twelve seconds.
NPC: borrowed phone 1 min. read everything. im crying in a boot. MORE # fillBar=choose_paid_price_1
* [ID s7_c6_a &"It's 0:1, if you're interested."]
  NPC: who cares. are there any clouds
* [ID s7_c6_b &"Does it hurt?"] # charEmoji=heart
  NPC: yes!!! everywhere!!! its GREAT
- Narrator: Second half. Rain. In the seventieth minute Marek runs, falls over like a chair on the stairs, and the ball goes in with him. 1:1.
Player: Marek's looking round to see whose goal it was.
* [ID s7_c7_a &"You've told him. You pointed at him with both arms."]
  CMD # pause=2
* [ID s7_c7_b &"You carried him. On the right side."]
  CMD # pause=2
- Narrator: Eighty-eighth minute. A whistle. A white spot in the wet grass. Thirty thousand people are shouting one name.
Narrator: The small woman next to you takes her other hand away.
* [ID s7_c8_a &"They want you to take it."]
  CMD # pause=3
* [ID s7_c8_b &"You're holding the ball like something that's asleep."]
  CMD # pause=3
* [ID s7_c8_c $price_2 &"Whatever you do now, I'm coming round on Monday."]
  CMD # pause=3
- Narrator: He's standing on the spot. He puts his weight on the left. He nods, to nobody. Then he goes over to Marek.
Player: You've given it to him.
Player: He's shaking his head. You're saying something. It's taking a long time. The referee's looking at his watch.
CMD # pause=4
Player: You're walking with him. Right up to the spot. There's a bend in the grass there, and you've gone straight across it.
* [ID s7_c9_a &"Your grandmother's praying. With her eyes open."]
  CMD # pause=3
* [ID s7_c9_b &"I can't look. She's telling ME now."]
  CMD # pause=3
- Narrator: Post. The goalkeeper's back. Line.
CMD # pause=3
Narrator: In.
CMD # statusInactive=minutes:60
-> S8

=== S8
CMD # statusOnline
Narrator: Ten to six. The stadium is still standing. Nobody's gone home.
NPC: I've got my phone back
NPC: WE'VE GONE UP!!! TARROW!!! MAREK!!! OFF THE MAN'S BACK!!!
* [ID s8_c1_a &I SAW IT] # charEmoji=joy
  NPC: YOU SAW IT!!! YOU WERE AWAKE!!!
* [ID s8_c1_b &I saw something else]
  CMD # pause=3
  NPC: Say it.
  Player: You walked off.
- NPC: They wanted to carry me. They were all there already. Joost had hold of one leg.
NPC: And I said, "Put me down. I'd like to walk." # fillBar=choose_paid_price_1
* [ID s8_c2_a &It took you twelve minutes] # charEmoji=pleading_face
  CMD # pause=3
  NPC: You see so much more at that speed. There are daisies. Joost's been hiding them from the board.
* [ID s8_c2_b &Nobody was singing any more]
  CMD # pause=3
  NPC: No. You could hear my boots. And a small boy at the very back said "Tiger". He can't say "Thiago".
- {hand: NPC: I'm reading what you wrote. "You touched the grass with your hand." I didn't know I'd done that. I was saying thank you.}
{cloud: NPC: I'm reading what you wrote. "A cloud that looks like a chicken." I've forwarded it to the sponsor. He's in tears.}
{shoe: NPC: I'm reading what you wrote. "You've just done it up for him." Marek doesn't know, either. He thought it was magic.}
* [ID s8_c3_a &What did you say to him, at the spot?]
  CMD # pause=4
  NPC: "I'm frightened every time. Come on, we'll be frightened together. And then you kick it, my leg hurts."
* [ID s8_c3_b &What was in the long sentence, at the spot?]
  CMD # pause=4
  NPC: "I'm frightened every time. Come on, we'll be frightened together. And then you kick it, my leg hurts."
- NPC: There was a man with a microphone. He said, "Thiago, great game." And I said, "No. But I was there."
* [ID s8_c4_a &That was the best sentence of the season]
  NPC: It's yours! You'd have said it to me anyway!
* [ID s8_c4_b &Did you tell him about Left?]
  CMD # pause=3
  NPC: I showed him. I had my passport on me. Left's going to be on the eight o'clock news. It's his first time.
* [ID s8_c4_c $price_2 &I'd have interviewed you in the showers]
  CMD # pause=3
  NPC: There's a queue. But you'd have had questions.
- CMD # image=thiagop5 # playerEmoji=(smiling_face_with_hearts,choose_right_emoji)(heart,choose_right_emoji)
NPC: That's with her flowers. She nicked them from the directors' box. She's seen a whole match!
* [ID s8_c5_a &And what does she say?]
  NPC: "Is it always this long?" And then, "You're better at home."
* [ID s8_c5_b &She told me the whole second half] # charEmoji=joy
  NPC: She says you've got no idea about football, and lovely hands. It's the other way round with her.
- NPC: And for the first time the rice was warm.
CMD # pause=4
NPC: I've written something. For the loudspeakers. I got to the end.
CMD # audio_message=thiagov2 # playerEmoji=(heart,choose_right_emoji)(clapping_hands,choose_right_emoji)
* [ID s8_c6_a &...] # charEmoji=heart
  CMD # pause=4
  NPC: Yes. Joost played it three times. He says it was a technical fault.
* [ID s8_c6_b &So that was it]
  CMD # pause=4
  NPC: That was it. I keep waiting to be sad. I think it's still looking for a parking space.
- NPC: Tomorrow there's a parade. On Sunday I wave. And then. Do you know what comes then?? # fillBar=choose_paid_price_1
* [ID s8_c7_a &Monday]
  NPC: MONDAY!!! With NOTHING in it!!!
* [ID s8_c7_b &The knee]
  NPC: On the twentieth! The one with the hat's doing it! But before that comes MONDAY!!!
- NPC: I've been looking forward to it since I was twelve. I'm going to be so good at it. You'll see. I'll destroy that Monday.
* [ID s8_c8_a &Do you need any help?]
  NPC: At noon at the earliest! First I'm doing nothing on my own!
* [ID s8_c8_b &Don't train too hard] # charEmoji=joy
  NPC: I've got a plan! I'm lying down at eight, so that I can stay there!
- CMD # statusInactive=minutes:600
-> S9

=== S9
CMD # statusOnline
Narrator: Monday, five past nine in the morning. Sun. A blind goes up, and down again.
NPC: I'M DOING NOTHING!!!
CMD # image=thiagop6 # playerEmoji=(heart_eyes,choose_right_emoji)(joy,choose_right_emoji)
* [ID s9_c1_a &You're up very early for that]
  NPC: I didn't want to miss any of it!
* [ID s9_c1_b &How's it going?]
  NPC: I'm leading! I've already not done three things!
- NPC: 1. I haven't been weighed. 2. I've looked out of the window. There was a WOMAN with a LADDER. I watched the whole ladder!
* [ID s9_c2_a &Where did she take it?]
  NPC: Away! I'll never find out! It's thrilling!
* [ID s9_c2_b &You're a natural] # charEmoji=happy
  NPC: 1:0 to me against Monday!
- Narrator: Noon.
NPC: 5:0. I've been lying on the rug. There's a whole pattern there. I've had rice. WARM. I'm the best in the world at this.
* [ID s9_c3_a &I'm at work. I hate you a bit.]
  NPC: Put something down for a minute! For me! Anything!
* [ID s9_c3_b $price_1 &Is there room on the rug?]
  CMD # pause=2
  NPC: On the left. I'm keeping it free. I've only just got that side.
- Narrator: One o'clock.
NPC: What do people do now
* [ID s9_c4_a &It's one o'clock, Thiago]
  NPC: There's STILL some LEFT???
* [ID s9_c4_b &Nothing. That's the point.] # charEmoji=joy
  NPC: But I've DONE that!
- NPC: I've ironed. I've ironed a sock. I rang Marek, he's asleep. I rang the man who weighs me. I gave him my weight.
CMD # image=thiagop8 # playerEmoji=(hot_face,choose_right_emoji)(joy,choose_right_emoji)
NPC: That's me, ironing. By then I'd ironed everything else.
NPC: It's so quiet. Nobody's cross with me, and nobody's singing. I said "great game" to the kettle. # fillBar=choose_paid_price_1
* [ID s9_c5_a &It's always like that at one] # charEmoji=pleading_face
  CMD # pause=3
  NPC: For everybody? Every Monday? And you all just carry on? You should be carried through the streets!
* [ID s9_c5_b &Are you frightened?]
  CMD # pause=4
  NPC: Every time. I thought it'd stop with football.
- NPC: What's in yours? In your Monday? I want to see a real one.
* [ID s9_c6_a &I finish at three]
  CMD # pause=2
  NPC: I'll pick you up. On foot. I've got so much time I could go the long way round, to the left.
* [ID s9_c6_b &I'll say I've got cramp] # charEmoji=flushed
  CMD # pause=2
  NPC: That's a yellow card! I love it! I'm on my way!
- CMD # startCutscene # cutscene_id=thiagod2 # type=date_thiagod2_call
CMD # changeBG=kitchen # duration=1.5
Narrator: Your kitchen. An ironing board, a pot from his grandmother, and a man who's looking at everything like somebody who's bought a ticket.
CMD # showNPC # emotion=smile
NPC: Is this it? Is this what you've got every week? # emotion=surprised
* [ID s9_c7_a &Hand him a pillowcase]
  CMD # action
  Narrator: He irons it on both sides and shows it to you. You nod. He does the next one.
* [ID s9_c7_b &That's the good part. There's a bill as well.]
  NPC: Show me the bill! # emotion=laugh
* [ID s9_c7_c $price_3 &Put your arms round him from behind, while he irons]
  CMD # action
  Narrator: The iron stands on its end. After a while it switches itself off. It's a good iron.
- Narrator: On the radio there's a song you're ashamed of. He holds out his hand. He turns, to the left, round the whole table.
* [ID s9_c8_a &Tread on his foot]
  CMD # action
  Narrator: "Foul," he says into your hair, and doesn't stop.
* [ID s9_c8_b &Let him lead, very slowly]
  CMD # action
  Narrator: Halfway round he has to stand still for a moment. You stand still, too. Then you go on.
- Narrator: Outside it's getting dark. Somewhere somebody's singing "Prado", out of tune. He doesn't go to the window.
CMD # hideNPC
CMD # endCutscene # type=date_thiagod2_end # progressPoints=40
Narrator: Ten to eleven at night. He's on the last tram. He ran for it.
NPC: I've got a seat by the window. Nobody's recognised me. I've got your ironing on.
* [ID s9_c9_a &You can have another one next week] # charEmoji=heart
  CMD # pause=3
  NPC: Another MONDAY? They make more of them?
* [ID s9_c9_b &Did you win against it, in the end?]
  CMD # pause=3
  NPC: Against who?
- Narrator: Half past eleven. A blind goes down, and stays there.
CMD # audio_message=thiagov3 # playerEmoji=(hot_face,choose_right_emoji)(heart,choose_right_emoji)
Player: And what's the score with us two?
CMD # pause=6
NPC: What score?
CMD # statusOffline
-> END

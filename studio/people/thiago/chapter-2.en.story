VAR player_name = "number twelve"
VAR character_name = "Thiago"
VAR character_name_short = "Thiago"
VAR tram = 0
VAR stairs = 0
VAR dance = 0
-> S4

=== S4
CMD # statusOnline
Narrator: Wednesday, a quarter to midnight. Three of the four matches have been played. Tonight nobody's singing, it's raining.
NPC: 2:1!! If we win on Saturday, we go up. Tarrow, in the first division! Joost cried into the grass! He says it needs it!
* [ID s4_c1_a &I saw it. I stayed awake.]
  NPC: The WHOLE time?? I'm flattered, and I feel watched.
* [ID s4_c1_b &And Left?] # charEmoji=pleading_face
  CMD # pause=4
  NPC: You always want to talk to him. I'm here, too.
* [ID s4_c1_c $price_1 &You were wonderful. In the tunnel, when you thought nobody was filming.]
  CMD # pause=3
  NPC: The camera was ON? I was singing to a sausage.
- NPC: So. Tell me. How was I? Like every week. Don't be kind.
* [ID s4_c2_a &You've stopped turning at all]
  CMD # pause=5
  NPC: I'd call that "composed".
* [ID s4_c2_b &You were holding on to the goalpost. During the corner.]
  CMD # pause=5
  NPC: It looked lonely.
- CMD # image=thiagop3 # playerEmoji=(pleading_face,choose_right_emoji)(heart,choose_right_emoji)
NPC: That's me while they're packing him in ice. There's a knee down there somewhere, we've sent out a dog.
* [ID s4_c3_a &How big is he?]
  NPC: Twice his size. He's a star, he needs the space.
* [ID s4_c3_b &Does the doctor know by now?]
  CMD # pause=3
  NPC: Ours does. Since six o'clock. He pressed on it, and I said something in front of my grandmother.
- NPC: They were very nice. The board came, with a fruit basket. They've got an injection. One jab, and for ninety minutes I haven't got a knee. # fillBar=choose_paid_price_1
* [ID s4_c4_a &And in the ninety-first?]
  CMD # pause=4
  NPC: Nobody's asked that. There was a pineapple on the table. We all looked at it.
* [ID s4_c4_b &And what did you say?]
  CMD # pause=2
  NPC: I said "give it to me". I said it before he'd finished. I WANT it, do you understand? Once more with nothing hurting.
- NPC: The one with the hat, I mean the doctor I went to in the hat, says it'll tear. If I can't feel it, I won't stop. And then it'll tear.
* [ID s4_c5_a &What does that mean, after football?]
  CMD # pause=4
  NPC: Stairs. With a rail. One at a time, like my grandmother.
* [ID s4_c5_b &Then you can't do it] # charEmoji=sad_pensive_face
  CMD # pause=3
  NPC: And thirty thousand people? And Joost? And the boy with my name on his back who can't say "Thiago", and says "Tiger"?
* [ID s4_c5_c &...]
  CMD # pause=4
  NPC: That's unfair. You're not even playing, and you're one up.
- Player: What would you do with the knee? If you could keep it?
CMD # pause=5
NPC: I don't know!! I've never had it for anything else!
* [ID s4_c6_a &You could run for the tram]
  ~ tram = 1
  CMD # pause=3
  NPC: They hold it for me. They've always held it for me. Is it nice? Running for it?
* [ID s4_c6_b &Going down the Fishwives' Steps with a pram, or a crate of beer]
  ~ stairs = 1
  CMD # pause=3
  NPC: Whose pram?? I'm only asking about the beer.
* [ID s4_c6_c &Dancing in the kitchen. Turning left.]
  ~ dance = 1
  CMD # pause=4
  NPC: I've just tried it. I'm sitting on the floor. There's a very nice tile here.
- NPC: Say I should do it. Everybody's saying it. You're the only one who hasn't.
* [ID s4_c7_a &No]
  CMD # pause=5
  NPC: Then say "great game" and leave me alone.
* [ID s4_c7_b &It's your knee. I won't clap, though.]
  CMD # pause=5
  NPC: You don't know what it's like. You sleep through it.
- Narrator: He's typing. He stops. He's typing.
NPC: I'm going to bed.
CMD # statusInactive=minutes:600
-> S5

=== S5
CMD # statusOnline
Narrator: Thursday, twenty to four in the afternoon. On the Fishwives' Steps a man in a hat is counting.
NPC: Sorry.
NPC: I was an idiot yesterday. 5:0. Own goal.
* [ID s5_c1_a &You were frightened]
  CMD # pause=3
  NPC: Yes. It's louder when it's quiet.
* [ID s5_c1_b &I nearly wrote "great game"] # charEmoji=joy
  NPC: I'd have deserved it! I looked at the phone all night! I thought, now it's coming!
* [ID s5_c1_c &Where are you?]
  NPC: On the steps. In the hat. It's terrible, everybody recognises me by the hat.
- {tram: NPC: I ran for the tram. Like you said. I MISSED it!! He didn't see me! I stood there like anybody, and it was fantastic!}
{stairs: NPC: I've been down the Fishwives' Steps. Like you said. A hundred and four. With a crate of lemonade, there wasn't any beer.}
{dance: NPC: I danced in the kitchen. Like you said. To the left! It took four minutes, and my grandmother prayed.}
NPC: And it HURT. And I thought, good. Then I know where I stop.
* [ID s5_c2_a &You felt it] # charEmoji=heart
  CMD # pause=3
  NPC: Every step. Hello, Left. Hello. We talked. We haven't done that for months.
* [ID s5_c2_b &And on Saturday you wouldn't feel it]
  CMD # pause=4
  NPC: No. On Saturday there'd be nobody there to say stop.
- NPC: I asked my grandmother what she actually prays for. In the ladies'. I always thought, for goals. # fillBar=choose_paid_price_1
* [ID s5_c3_a &For your legs, you said]
  CMD # pause=3
* [ID s5_c3_b &And?]
  CMD # pause=3
- NPC: That it'll soon be over. Twenty-two years. "So that you can come and eat," she says. "It always gets cold."
CMD # pause=3
NPC: I've eaten cold rice for twenty-two years, and I thought that was how it's made.
* [ID s5_c4_a &I'd like to meet her]
  NPC: She'd like to meet you! She calls you "the one who tells the truth". She thinks you're a nun.
* [ID s5_c4_b &She's the only one who's been waiting for you at home] # charEmoji=pleading_face
  CMD # pause=4
  NPC: 6:0. I'd like to come off.
* [ID s5_c4_c $price_2 &I can also warm things up]
  CMD # pause=3
  NPC: Rice. You mean the rice. Say you mean the rice.
- NPC: I want to play on Saturday. Without the injection. With everything that hurts. I just want to know I'm there. # fillBar=choose_paid_price_1
* [ID s5_c5_a &What does the coach say?]
  NPC: He's given me the pineapple. He says, "Then you can have this as well." I think that's a yes.
* [ID s5_c5_b &And if you have to stop?]
  CMD # pause=3
  NPC: Then I'll put my hand up. I practised it in front of the mirror. I looked like somebody who knows the answer.
- NPC: Are you proud? You can say so. I'm losing, I need it.
* [ID s5_c6_a &A little. Up to the knee.]
  NPC: HAHA!! Goal! That counts!
* [ID s5_c6_b &Very] # charEmoji=flushed
  CMD # pause=4
  NPC: I've taken the hat off. A bus has hooted. I don't care.
- NPC: Have you got time tonight? After eleven. I've got a key I'm not supposed to have. Joost leaves it in the watering can.
* [ID s5_c7_a &Where are we going?]
  NPC: To my work. When nobody's there. I want to know what it does all night.
* [ID s5_c7_b &Do I have to pretend I like football?]
  NPC: You can sleep there! There's a bench! It's the best seat, and I hate it!
* [ID s5_c7_c $price_1 &I'll wear my slippers]
  CMD # pause=2
  NPC: MARRY ME. I'm saying it quite calmly this time.
- Narrator: Five in the afternoon. The hat has gone home.
NPC: I'm getting ready. It's only another six hours. This is how far I've got.
CMD # image=thiagop7 # playerEmoji=(hot_face,choose_right_emoji)(see_no_evil,choose_right_emoji)
NPC: Gate four. Don't turn on any lights. The grass is asleep. # id=s5_m1 # playerEmoji=(joy,choose_right_emoji)(smiling_face_with_hearts,choose_right_emoji)
CMD # statusInactive=minutes:420
-> S6

=== S6
CMD # statusOnline
Narrator: Ten past eleven at night. At gate four there's a watering can, lying on its side.
NPC: I'm inside. I've already fallen over the corner flag. 1:0 to the flag.
* [ID s6_c1_a &I'm at the gate]
  NPC: Straight on, and when it gets soft, you're there!
* [ID s6_c1_b &What does it smell of in there?] # charEmoji=smile
  CMD # pause=3
  NPC: Of Monday. Of what I think Monday smells of.
- CMD # startCutscene # cutscene_id=thiagod1 # type=date_thiagod1_call
CMD # changeBG=stadium # duration=1.5
Narrator: Thirty thousand seats, and two people. It's so quiet that you can hear the floodlights being off.
CMD # showNPC # emotion=smile
NPC: Nobody! Look at that! Not one! # emotion=laugh
* [ID s6_c2_a &Clap once]
  CMD # action
  Narrator: It comes back from the other side, much later, and a bit embarrassed.
* [ID s6_c2_b &Take your shoes off]
  CMD # action
  Narrator: He looks at your feet on the grass. "Joost would marry you on the spot," he says.
* [ID s6_c2_c &So this is where I fall asleep]
  NPC: Row fourteen. I looked it up. I bowed in that direction on Wednesday. # emotion=shy
- Narrator: The bench is wooden and too low. He sits down on it like a visitor.
NPC: I've only sat here four times in my life. This is where you go when you're finished. # emotion=neutral
* [ID s6_c3_a &Or when it's somebody else's turn]
  NPC: Where do you find these things? Do they just lie about? # emotion=surprised
* [ID s6_c3_b &Sit down on his left]
  CMD # action
  Narrator: Nobody ever does. He moves over without thinking, and then he notices that you're there on purpose.
- Narrator: He takes out his passport. In it there's a sheet of film, folded small. He holds it up to the moon.
NPC: That's him. There's the white line. And there's where it isn't. # emotion=sad
* [ID s6_c4_a &Follow the line with your finger]
  CMD # action
  Narrator: You go slowly. Where it stops, you stop. He's holding his breath, and then he isn't.
* [ID s6_c4_b &He looks like a coast]
  NPC: With one harbour missing. I'll say that next time they ask. # emotion=smile
* [ID s6_c4_c $price_3 &Kiss the knee. The real one.]
  CMD # action
  Narrator: He says nothing. For the first time since you've known him, there's no score.
- NPC: Shall I show you something I can't do? # emotion=shy
Narrator: He stands up, goes to the middle, and turns round. To the left. It takes a long time. It's ugly, and he does it to the end.
* [ID s6_c5_a &Go to him and turn with him]
  CMD # action
  Narrator: It's a very slow dance. The only one leading is the knee.
* [ID s6_c5_b &That was really bad]
  NPC: THANK you! # emotion=laugh
  Narrator: It comes back from the other side. "Thank you."
- Narrator: Later you're lying in the centre circle. The moon is a little offside. His shirt is under your head.
* [ID s6_c6_a &Kiss him]
  CMD # action
  Narrator: Thirty thousand seats look the other way.
* [ID s6_c6_b &Fall asleep]
  CMD # action
  Narrator: When you wake up, he's still lying there just the same. "Great game," he whispers. Just this once it's allowed.
- CMD # hideNPC
CMD # endCutscene # type=date_thiagod1_end # progressPoints=40
Narrator: Twenty to six. The sprinklers have come on. Two people have run, one of them on one leg.
NPC: I'm soaked, I'm freezing, I'm thirty-four, and I RAN!! To the left!!
* [ID s6_c7_a &You squealed] # charEmoji=joy
  NPC: That was a tactical squeal.
* [ID s6_c7_b &I've still got your shirt]
  CMD # pause=3
  NPC: Keep it on. I mean, keep it. I mean both.
- CMD # image=thiagop4 # playerEmoji=(hot_face,choose_right_emoji)(joy,choose_right_emoji)
NPC: That's me without my shirt. At a tram stop. A lady's just given me her newspaper to put on.
* [ID s6_c8_a &I envy the newspaper] # charEmoji=smirk
  CMD # pause=2
  NPC: I'm on the front of it. I'm wearing myself.
* [ID s6_c8_b &Get home before somebody carries you]
  CMD # pause=3
  NPC: I'm walking. One at a time. It's quite nice, you see more. # fillBar=choose_right_emoji
- NPC: Saturday, three o'clock. I can't have a phone down there. So I want to ask you for something really big.
NPC: Write the match to me. All of it. What YOU see. I'll read it afterwards. # fillBar=choose_paid_price_1
CMD # statusOffline
-> END

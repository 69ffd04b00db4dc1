VAR player_name = "you"
VAR character_name = "Ugo"
VAR character_name_short = "Ugo"
VAR banana = 0
VAR jigsaw = 0
VAR sad = 0
-> S9

=== S9
CMD # statusOnline
Narrator: Five days later, twenty to eight in the morning. There's dew on a sleeping bag.
NPC: Good morning from kilometre 42. I've got a shelf now
CMD # image=ugop4 # playerEmoji=(joy,choose_right_emoji)(hugging_face,choose_right_emoji)
NPC: The coffee's from the runners. They come in shifts to be nice to me. It's terrifying
* [ID s9_c1_a &What have they tried?]
  NPC: A trail of biscuits. I ate 130 metres of it and had to be carried back, it doesn't count if you're lured
* [ID s9_c1_b &You live on a bench, Ugo] # charEmoji=see_no_evil
  NPC: I'm competing on a bench
- NPC: The council has painted this year's start line, hopefully. There's a man going round with 3,000 bananas and nowhere to put them
NPC: What are they for, anyway
* [ID s9_c2_a &You get one at the finish] # charEmoji=star_face
  ~ banana = 1
  NPC: You get a BANANA
  NPC: Ten years in the sport
* [ID s9_c2_b &You'll find out]
  NPC: I don't like it when you're a good pacemaker
- NPC: Miss Dunmore and I have a routine. At eight she unfolds the chair and looks at me. I wave. At six she folds it
NPC: I think it's the happiest she's been
* [ID s9_c3_a &Have you asked her?]
  NPC: From 195 metres? One can tell
* [ID s9_c3_b &Does she wave back?]
  NPC: With the whole fist
* [ID s9_c3_c $price_2 &You're sweet. You're wrong, but you're sweet.] # charEmoji=blush
  NPC: I stopped reading after "sweet", so thank you
- NPC: And it suits us too, doesn't it? You write, I'm here, there's always a bit to go # fillBar=choose_right_emoji
NPC: Tell me something you've finished. I like to hear about abroad
* [ID s9_c4_a &A jigsaw. Then I put it back in the box.] # charEmoji=open_mouth
  ~ jigsaw = 1
  NPC: And you tell it so calmly
* [ID s9_c4_b &A job I hated. I had chips afterwards.] # charEmoji=open_mouth
  NPC: There's an afterwards with chips in
- NPC: Hang on, the mower man's bringing something
NPC: It's a postcard. No number. "Tomorrow, at my lunch break, I shall approach the competitor"
NPC: She wants to thank me. I'll have to act surprised
CMD # statusInactive=minutes:1260
-> S10

=== S10
CMD # statusOnline
Narrator: The next day, ten past one. A woman's walking back to a folding chair, very upright.
NPC: She didn't want to thank me
NPC: She had me record it, so that I could play myself the end
CMD # audio_message=ugov3 # playerEmoji=(open_mouth,choose_right_emoji)(joy,choose_right_emoji)
NPC: She has a sister with a lemon tree. And a ticket. She's changed it seven times
NPC: She hates the ducks
* [ID s10_c1_a &Then why did she stay?] # charEmoji=grimacing
  NPC: I asked. She said "because you had not finished" and looked at me like a spelling mistake
* [ID s10_c1_b &And you kept waving at her] # charEmoji=joy
  NPC: She shook her fist. I thought she was showing me the stopwatch
- NPC: She said she's timed ninety thousand people and won't be anybody's excuse. She said, find out whose bench this really is
NPC: Then she ate a sandwich at me, all of it, crusts and everything
* [ID s10_c2_a &And whose bench is it?]
  CMD # pause=3
  NPC: It says "In memory of Alan"
* [ID s10_c2_b &Take your time. You've got the record anyway.]
  NPC: Thank you. I'm coming up to it
- CMD # pause=3
NPC: I hired you as far as the line
NPC: I said it myself, "then you're free". And I know what pacemakers do, I'm the best there is
NPC: They're lovely the whole way, they point at the puddles, and then you look up and there's a tram going off
NPC: So I thought, as long as there's 195 metres left, there's 195 metres of you # id=s10_m1 # playerEmoji=(pleading_face,choose_right_emoji)(heart,choose_right_emoji) # fillBar=choose_right_emoji
* [ID s10_c3_a &You could have asked me] # charEmoji=flushed
  NPC: It's the kind of question that has an answer at the end
* [ID s10_c3_b &You're holding up a city to keep me texting?]
  NPC: Only a medium-sized one
* [ID s10_c3_c $price_3 &That's the stupidest thing anybody has done for me. I love it.] # charEmoji=heart
  NPC: I can go stupider. I've been holding back for the finish
- Player: Ugo, about afterwards...
NPC: No! Don't
NPC: People have always told me the ends of things. I asked you for one before I said hello
NPC: I'd like to see this one
* [ID s10_c4_a &Then I won't say a word] # charEmoji=grimacing
  NPC: Was that a happy not saying a word, or
* [ID s10_c4_b &It might be a sad one]
  ~ sad = 1
  NPC: I know. I've just been sick behind the bench
- NPC: Her boat's tomorrow at seven in the evening. I'll go at half past five. It should take me 35 seconds
NPC: Be wherever you want to be. That's not a pacemaker instruction, I looked, there isn't one
CMD # statusInactive=minutes:1260
-> S11

=== S11
CMD # statusOnline
Narrator: Five in the afternoon. All the trams are running empty.
NPC: I've rolled up the sleeping bag and given the shelf to the ducks
NPC: They've all come. 2,306 people in last year's shirts. Dora and Martin. My dad's here, he's out of the car
CMD # image=ugop5 # playerEmoji=(heart_eyes,choose_right_emoji)(four_leaf_clover,choose_right_emoji)
NPC: I've dressed up a little. I didn't know what one wears
* [ID s11_c1_a &How are the legs?] # charEmoji=happy
  NPC: Wonderful, the traitors
* [ID s11_c1_b &Is that a jacket? For a marathon?]
  NPC: It's been a long one. Fashions have changed
* [ID s11_c1_c $price_2 &Wear that. I want to see it arrive.] # charEmoji=fire
  NPC: That's very nearly a spoiler
- {sad: NPC: If it's the sad one, I'd still like to have seen it. I wanted to say that while I'm brave}
NPC: I'm giving Gunnar the phone now. He's going to hold it in both hands # fillBar=choose_right_emoji
CMD # startCutscene # cutscene_id=ugod3 # type=date_ugod3_call
CMD # changeBG=park # duration=1.5
Narrator: Half past five. Two rows of people, from a bench to a banner. Nobody dares to clap, in case it startles him.
CMD # showNPC # emotion=shy
NPC: Three minutes a kilometre, please. Or whatever you've got # emotion=shy
* [ID s11_c2_a &Run as fast as you can]
  CMD # action
  Narrator: You give it everything. He walks behind you, deeply moved.
* [ID s11_c2_b &It's miles yet]
  NPC: I know it isn't. Say it again # emotion=smile
- Narrator: Fifty metres. A hundred. At a hundred and thirty his legs stop, as two thirds is two thirds.
Narrator: Beyond the railings a tram rings. Two thousand people turn and look at it until it goes away.
NPC: This is where you step off. It's all right. You go to the left and you don't make a fuss # emotion=sad
* [ID s11_c3_a &Step off to the left]
  CMD # action
  Narrator: You step off. Then you run round behind the crowd, through a flower bed, faster than you have ever run.
* [ID s11_c3_b &Shut your eyes and count to twenty]
  Narrator: He shuts them. He'll only get to thirteen, so you run.
- Narrator: When he looks up there's nobody in front of him. Sixty-five metres, a line, and you on the other side of it.
NPC: You can stand THERE? # emotion=surprised
Narrator: Those who saw it say they had no idea that a person could go so fast. The pigeon leaves.
Narrator: Click. "361 days, 8 hours, 33 minutes," says Miss Dunmore. "You went off too quickly."
* [ID s11_c4_a &Catch him]
  CMD # action
  Narrator: It's like catching a deckchair in a gale. You both end up in the bananas.
* [ID s11_c4_b &Hand him a banana]
  CMD # action
  Narrator: He holds it in both arms, like something just born.
* [ID s11_c4_c $price_3 &Kiss him, all the way to the end]
  CMD # action
  Narrator: Two thirds in, you feel him notice. He stays. Miss Dunmore, out of habit, times it.
- Narrator: All round you medals are going over heads. Gunnar is asking everybody for a tattooist.
Narrator: Miss Dunmore carries her folding chair to the pond, drops it in, and takes a taxi.
NPC: It goes on. Look, the path just goes on. There's a kiosk # emotion=laugh
NPC: And you're still here # emotion=shy
Player: I'm not working now.
NPC: No. Nor am I # emotion=flirty
CMD # endCutscene # type=date_ugod3_end # progressPoints=40
Narrator: Nine in the evening. There's no folding chair in the park any more.
{banana: NPC: It was exactly as you said. I ate it right down to the little black bit|NPC: So that's what they're for. I ate it right down to the little black bit}
* [ID s11_c5_a &You're not meant to eat that bit]
  NPC: I'm new
* [ID s11_c5_b &How do you feel?] # charEmoji=heart
  NPC: As if I'd put down some shopping
- NPC: I'm going to sleep now, in a bed, and see how that comes out # fillBar=choose_paid_price_1
CMD # statusInactive=minutes:1140
-> S12

=== S12
CMD # statusOnline
Narrator: The next evening. A tram stops outside, and waits. Nobody gets on.
NPC: It's been quite a day. I've finished a yoghurt, a haircut and a shampoo from school
CMD # image=ugop6 # playerEmoji=(heart_eyes,choose_right_emoji)(fire,choose_right_emoji)
NPC: There's nothing at the bottom of a yoghurt. I don't know what I'd been so afraid of. A sort of dent
{jigsaw: NPC: I've bought a jigsaw. You'll have to be there for the box|NPC: And I had chips afterwards, as recommended}
* [ID s12_c1_a &Will you run on Sunday?]
  NPC: To 30, I've got rent. Then I thought I'd carry on and see who wins
* [ID s12_c1_b &Any news of Miss Dunmore?] # charEmoji=happy
  NPC: A telegram from the boat. It says the boat is six minutes late
- NPC: Now. I've got the horse film here, paused where I always get up. It's just reached the snow
NPC: Put it on at yours? One hour four. On three
* [ID s12_c2_a &Three]
  CMD # pause=3
* [ID s12_c2_b &I should confess that I've never seen it] # charEmoji=open_mouth
  NPC: You WHAT
  NPC: Then nobody knows. Anything could happen to that horse
- Narrator: Snow. A bridge. More snow. The horse looks at a letter for a long time.
NPC: I'm standing up but I'm not going anywhere
Narrator: The horse arrives. It's the wrong village. Everybody is very nice about it.
CMD # pause=3
NPC: That's it?
NPC: That's terrible. Sixteen years! That's the worst ending I've ever seen
* [ID s12_c3_a &It's the only one you've seen] # charEmoji=joy
  NPC: Are they all like that? Can we check
* [ID s12_c3_b &I liked it. It stays there.]
  NPC: It does look comfortable. They've given it a hat
- NPC: There's a list of names at the end! Somebody was in charge of the snow # id=s12_m1 # playerEmoji=(joy,choose_right_emoji)(heart,choose_right_emoji)
NPC: I've got three hundred more films, and the last third of a lot of dinners. It's years of work
CMD # audio_message=ugov4 # playerEmoji=(heart,choose_right_emoji)(smiling_face_with_hearts,choose_right_emoji)
NPC: That's the sentence from the hedge. I've been meaning to get it to you
NPC: And I have a new one. You can get on a tram if you like
NPC: I think we should # fillBar=choose_paid_price_1
* [ID s12_c4_a &I'm standing still]
  NPC: You're better at it than me
* [ID s12_c4_b &Get a bigger kettle?] # charEmoji=scream
  NPC: Let me finish! Oh, that's good to say
* [ID s12_c4_c $price_3 &Yes. Whatever's at the end of it.] # charEmoji=heart
  NPC: You'll wait for it like everybody else
- CMD # pause=4
NPC: Get a bigger kettle
NPC: Two cups. Both full
* [ID s12_c5_a &We should] # charEmoji=heart
  NPC: Saturday, then. I know a shop past the buttons
* [ID s12_c5_b &I'll bring dessert]
  NPC: I hear good things
- NPC: Now I'm going to say good night, properly, and then there'll be tomorrow. I've been told that's how it works
NPC: Stand back, I haven't done one before
CMD # pause=4
NPC: Good night. # fillBar=choose_paid_price_1
CMD # statusOffline
-> END

VAR player_name = "you"
VAR character_name = "Ugo"
VAR character_name_short = "Ugo"
VAR lies = 0
VAR sponge = 0
VAR rotten = 0
-> S5

=== S5
CMD # statusOnline
Narrator: The next day, five in the afternoon. In the fish market a man in a headband's standing perfectly still.
NPC: Fish market. Kilometre 30. I'm standing on the exact spot, the fishmonger showed me, he shows all the tourists
CMD # image=ugop2 # playerEmoji=(clapping_hands,choose_right_emoji)(heart_eyes,choose_right_emoji)
NPC: That's the face of a man who has let two trams go
* [ID s5_c1_a &Well done. Now one step.] # charEmoji=happy
  NPC: Which leg do people use
* [ID s5_c1_b &Go go go go go]
  NPC: Is that what I sound like? How do they bear it
* [ID s5_c1_c &There's a third coming. Don't look at it.] # charEmoji=scream
  NPC: It's slowing down. It knows me
- CMD # pause=3
NPC: 30.001
NPC: It's just more street
NPC: There's a shop that sells only buttons! Did you know about this? Has this all been here
* [ID s5_c2_a &You've lived here all your life] # charEmoji=joy
  NPC: The tram turns off
* [ID s5_c2_b &Wait till you see 31]
  NPC: Don't tell me anything
- NPC: Now there's a difficulty. Whatever I aim for, my legs stop two thirds of the way
NPC: I aimed for the lamp post and I'm next to a drain
* [ID s5_c3_a &Aim for something you don't want to reach]
  NPC: The tax office! It's at 34 and a half. You're a natural
* [ID s5_c3_b &I'll lie to you about the distances] # charEmoji=heart
  ~ lies = 1
  NPC: Would you? That's so thoughtful
  Player: It's miles yet.
  NPC: Oh, lovely
- CMD # pause=4
NPC: 33! And there's a drinks table. With a cloth on, and a student writing an essay
NPC: He says it was his sister's job but she's emigrated
NPC: I can have water or a sponge
* [ID s5_c4_a &Take the water]
  NPC: It's got a bit of a history
* [ID s5_c4_b &Take the sponge] # charEmoji=happy
  ~ sponge = 1
  NPC: There's cress growing on it. I'm going to keep it
* [ID s5_c4_c $price_1 &Take both. You're the leader.] # charEmoji=crown
  NPC: I'm 2,307th. But I like how you see me
- NPC: He's folding up the table. He hugged me. He says he's going to see the world # id=s5_m1 # playerEmoji=(joy,choose_right_emoji)(hugging_face,choose_right_emoji) # fillBar=choose_right_emoji
NPC: That's enough for today, I've chalked the kerb. Same time tomorrow
NPC: Only, there's been a very thin man behind me since the buttons. When I stop, he stops
* [ID s5_c5_a &Ask what he wants]
  NPC: I think I know those knees
* [ID s5_c5_b &He's keeping out of the wind] # charEmoji=open_mouth
  NPC: He is, you know. He's doing it properly
- NPC: Oh. It's the man who won
CMD # statusInactive=minutes:1200
-> S6

=== S6
CMD # statusOnline
Narrator: The second day. Two men are jogging along the canal, one out of the wind.
NPC: His name's Gunnar and he slept on my sofa
NPC: He's been provisional champion for a year. He's got it on his cards. He had the tattoo done in biro
* [ID s6_c1_a &Is he angry?]
  NPC: He tried, but he has no fat to do it with
* [ID s6_c1_b &What does he want?]
  NPC: To be sure I get there. He's cut up my toast
- {sponge: NPC: He's watered the sponge}
NPC: We're at 35 now and I've suggested a short cut through the canal
Player: What's at 36?
CMD # pause=3
NPC: Houses
* [ID s6_c2_a &Whose houses?]
  NPC: Only one of them is anybody's
* [ID s6_c2_b &Ugo.] # charEmoji=grimacing
  NPC: You see, that's what I mean about full stops
- NPC: Dora. We went out for two years and it was very nice. Then one day she said "Ugo, I think we should"
NPC: And I remembered I had a race abroad
NPC: That's four years ago. I send a card at New Year. So strictly speaking I ought to have mentioned it on my profile
* [ID s6_c3_a &That was a rotten thing to do] # charEmoji=sad_pensive_face
  ~ rotten = 1
  NPC: Yes
  NPC: I had a joke ready, but yes
* [ID s6_c3_b &We should what?]
  NPC: I think we both know what
* [ID s6_c3_c $price_2 &Go and get left properly. I want you single.] # charEmoji=flushed
  NPC: Gunnar asks why I've sped up
- NPC: She's in the front garden. She's seen the headband
NPC: What do I do
* [ID s6_c4_a &Stand still until she's finished] # charEmoji=heart
  NPC: Gunnar's going to hold my shirt
* [ID s6_c4_b &Say sorry first. Then stand still.]
  NPC: Sorry, then still. Sorry, then still
- CMD # pause=6
Narrator: Twenty-five minutes.
NPC: "Get a bigger kettle"
NPC: That was the sentence
* [ID s6_c5_a &Oh no] # charEmoji=see_no_evil
  NPC: Ours did one and a half cups
* [ID s6_c5_b &You left the country over a kettle]
  NPC: I did a personal best, too
- NPC: She waited with it for five months. Then she got cross, then she got a Martin. They've a very large kettle
NPC: She said the worst was that she couldn't even tell people I'd gone. I'd only popped out
NPC: I said sorry, all the way through. Then she broke up with me, so I'd have had it. Martin brought chairs # fillBar=choose_right_emoji
* [ID s6_c6_a &How was it?]
  NPC: Horrible. And then it stopped being horrible. Is that usual
* [ID s6_c6_b &I'm proud of you] # charEmoji=heart
  NPC: Don't, I've had no salts
- NPC: 37, chalked. Tomorrow evening is the market hill. Gunnar says that's where the wall is
NPC: He won't say what kind
CMD # statusInactive=minutes:1260
-> S7

=== S7
CMD # statusOnline
Narrator: The third evening. There's a cloud over the market hill. It looks a little like a wall.
NPC: It's not an actual wall! It's a feeling! I'd brought gloves
NPC: Gunnar has explained it with his eyes shut
CMD # audio_message=ugov2 # playerEmoji=(joy,choose_right_emoji)(cold_sweat,choose_right_emoji)
NPC: So at 38 you meet yourself, and it's uphill. He's not coming. He says he's met himself
* [ID s7_c1_a &You've had a year's rest. You'll be fine.]
  NPC: My legs aren't worried. It's upstairs
* [ID s7_c1_b &Do you want me there?] # charEmoji=heart
  NPC: I was going to ask, in about two thirds of a sentence
- {rotten: NPC: You called it rotten, by the way, and I've been carrying that about. I'd like somebody along who says so}
NPC: The 7 runs alongside the whole hill. It stops three times
NPC: Bring something to tie me to
* [ID s7_c2_a &I'll bring me] # charEmoji=heart
  NPC: That should hold
* [ID s7_c2_b &I have a dressing-gown cord]
  NPC: That's more than the federation ever gave me
- CMD # startCutscene # cutscene_id=ugod2 # type=date_ugod2_call
CMD # changeBG=market # duration=1.5
Narrator: The market is closing. He stands on a chalk mark with a 1 pinned to his chest. Through the paper you can read "eggs".
CMD # showNPC # emotion=smile
NPC: You go in front. I've never seen anybody's back, I'm quite excited # emotion=smile
* [ID s7_c3_a &Set off at a stroll]
  CMD # action
  Narrator: Behind you one of the fastest men in the country takes very small steps.
* [ID s7_c3_b &Point out a puddle with one finger]
  CMD # action
  NPC: Oh, that's nice. That's a nice thing to have done to you # emotion=laugh
- Narrator: A tram stops, waits, and goes. So does a second. At the top of the hill the footsteps behind you cease.
NPC: I think this is it. It's got my dad in it # emotion=sad
NPC: He had me on Sundays. Zoo, chips, and at six he drove off. He was terrible at it, he cried on the indicator # emotion=neutral
NPC: So I started going in at half past four. I said I had homework. Then it was still Sunday, you see, I'd just left it on # emotion=sad
* [ID s7_c4_a &What did he do until six?]
  NPC: Sat in the car. I could see him from the landing # emotion=sad
* [ID s7_c4_b &That's an hour and a half of dad. Every week.]
  NPC: I'm good at splits. I've always been careful not to do that one # emotion=sad
- Narrator: The third tram pulls up and opens its doors. It's warm in there, and empty.
NPC: This is a really good evening. I should warn you # emotion=shy
* [ID s7_c5_a &Hold out your hand]
  CMD # action
  Narrator: He takes it like a baton. Then he doesn't pass it on.
* [ID s7_c5_b &Walk on without looking round]
  CMD # action
  Narrator: The doors close. The tram goes by. You count twelve steps alone, and then there are two lots.
* [ID s7_c5_c $price_3 &Kiss him until the tram has gone]
  CMD # action
  Narrator: The driver is a decent man and waits for some time.
- CMD # changeBG=rooftop # duration=1.5
Narrator: Kilometre 40 is a terrace above the town. Everything from here is downhill.
NPC: What happens now? I've never been in this part of a date # emotion=surprised
Player: It gets a bit cold and nobody wants to say so.
NPC: It's marvellous # emotion=flirty
CMD # endCutscene # type=date_ugod2_end # progressPoints=40
Narrator: A quarter to ten. The last 7 slows down on the hill, and thinks better of it.
NPC: I saw you go round the corner! All of you! You got smaller and then there was just the corner # fillBar=choose_right_emoji
* [ID s7_c6_a &And you survived]
  NPC: I had to hold a railing
* [ID s7_c6_b &I looked back twice] # charEmoji=heart
  NPC: I know, I was there
- NPC: I'm going to ring my dad and let him hang up first. It may take until tomorrow
CMD # statusInactive=minutes:1200
-> S8

=== S8
CMD # statusOnline
Narrator: The fourth evening. Even the sun's on its way downhill.
NPC: Three hours ten. Neither of us knew how it's done. In the end his battery went
NPC: He knew there was no homework. He's kept count, I owe him 624 hours. He'll take it in zoos # id=s8_m1 # playerEmoji=(sob,choose_right_emoji)(heart,choose_right_emoji)
NPC: And now look at me
CMD # image=ugop3 # playerEmoji=(fire,choose_right_emoji)(heart_eyes,choose_right_emoji)
NPC: Downhill! People are leaning out of windows, a woman from the bakery threw a roll, quite hard
* [ID s8_c1_a &She ran last year, didn't she]
  NPC: Four hours two, provisionally
* [ID s8_c1_b &Don't think. Keep going.] # charEmoji=happy
  NPC: I've built a career on that
* [ID s8_c1_c $price_2 &You look like somebody who's going to get there] # charEmoji=blush
  NPC: Is that what that is? I thought it was the roll
- {lies: Player: It's miles yet.|Player: Nearly there.}
{lies: NPC: Bless you|NPC: Never say that to a runner}
NPC: Park gates. Ducks. 42
NPC: I can see her. She's stood up. She's taken off the rug
NPC: The man who mows is here, he's jogging along with me, he's telling me something
CMD # pause=5
* [ID s8_c2_a &Ugo?]
  CMD # pause=2
* [ID s8_c2_b &Well? What's the time?]
  CMD # pause=2
- NPC: It's her last one
NPC: From this year it's all done by a mat. You run over it and it beeps. They gave her a clock and a speech last spring
NPC: She retires at the close of the race
* [ID s8_c3_a &So as long as you're running...] # charEmoji=open_mouth
  NPC: She's the timekeeper
* [ID s8_c3_b &That's not your business. Run.]
  NPC: Forty-six years, though
- NPC: She paints that line every Monday. Where's she going to go at eight in the morning # fillBar=choose_right_emoji
NPC: I can't do that to her. It's the first time I've ever stopped for a good reason
* [ID s8_c4_a &How far is it?]
  NPC: 195 metres
* [ID s8_c4_b &You sound rather relieved] # charEmoji=see_no_evil
  NPC: That's nobility. It's very similar
- NPC: There's a bench here. Gunnar's lying face down on the grass
NPC: I've sent for my sleeping bag
CMD # statusOffline
-> END

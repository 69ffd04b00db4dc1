VAR player_name = "harbour"
VAR character_name = "Leilani"
VAR character_name_short = "Leilani"
VAR tram = 0
VAR supper = 0
VAR anger = 0
-> S7

=== S7
CMD # statusOnline
Narrator: Day 38, a quarter past six in the morning. It's spring in Tarrow. On your phone a dot is running along the bottom edge of the world.
NPC: 47 south, 75 east. It's snowing upwards.
* [ID s7_c1_a &Are you warm?]
  NPC: I'm wearing everything! I'm as wide as I'm tall! I ROLL to the winch!
* [ID s7_c1_b &Upwards?] # charEmoji=open_mouth
  NPC: The waves throw it back! They don't want it, either!
- NPC: They come from behind, as high as the town hall. The stern goes up, and I look DOWN at where I'm going. And then we fly.
* [ID s7_c2_a &I'd die of fright]
  NPC: So would I! Six times an hour! And in between I eat soup!
* [ID s7_c2_b &You're laughing. I can hear it.]
  CMD # pause=2
  NPC: First the laugh. Then the rest. You said so. It's still true down here.
* [ID s7_c2_c $price_1 &I'd want to be tied to you]
  CMD # pause=3
  NPC: I've got a rope for that. It's got a hook on it that's free.
- NPC: There's an albatross. Four days, and it hasn't moved its wings. I said "good morning", and it looked at me like a neighbour I'd woken.
CMD # image=leilanip5 # playerEmoji=(open_mouth,choose_right_emoji)(heart_eyes,choose_right_emoji)
* [ID s7_c3_a &You sound like a weather report]
  NPC: I AM one! I've got hail in my eyebrow! Both kinds!
* [ID s7_c3_b &Your eyes have changed] # charEmoji=pleading_face
  CMD # pause=4
  NPC: How?
  Player: They're looking at something that's behind me.
- NPC: I've seen so much I've stopped telling it. It piles up. I'm afraid it won't go through the door, at home. # fillBar=choose_right_emoji
* [ID s7_c4_a &Then we'll take out the window]
  CMD # pause=3
  NPC: You'd do that. You'd stand there with a screwdriver. I'm laughing, and there's water coming in.
* [ID s7_c4_b &Tell me one thing. The smallest.]
  CMD # pause=3
  NPC: A drop on the handrail. There was a whole sunrise in it. Upside down. It hung there for so long, and then I had to tack.
- Player: What's your wrist doing?
CMD # pause=4
NPC: It's talking. A lot. It's wearing a little coat now, made of sail tape, with a spoon in it. I do the winch with my knee.
* [ID s7_c5_a &Are you eating? Are you sleeping?]
  NPC: Yes! In that order! Twenty minutes of each!
* [ID s7_c5_b &Promise me you'll stay tied on]
  CMD # pause=3
  NPC: I promise. I've got the hook in my hand. Look, it's going "click".
- NPC: The barometer isn't falling, it's getting off. Bastien says, "Eat something now." He's never said that without a recipe.
* [ID s7_c6_a &What does that mean?]
  CMD # pause=3
  NPC: That it's coming tonight. A big one. I've tied down everything I'm fond of.
* [ID s7_c6_b &I'm staying on the line] # charEmoji=heart
  CMD # pause=2
  NPC: There won't be one. The mast's aerial has got to come down. You'll have the dot. I'll be the dot.
- NPC: If it stays still, that doesn't mean anything. Do you hear? The transmitter's a diva. If it stays still, I'm only having a # fillBar=choose_right_emoji
CMD # pause=4
Narrator: One grey tick. The next satellite comes at ten in the evening.
CMD # pause=6
Narrator: Ten o'clock in the evening. The satellite comes, and goes. Nothing.
Narrator: Under her name it still says "Online". Nobody's told the phone.
* [ID s7_c7_a &Leilani?]
  CMD # pause=4
* [ID s7_c7_b &I'm here. You don't have to answer.]
  CMD # pause=4
- Narrator: One grey tick. On the map the dot is standing still. Next to it the sea is a colour that's not in the key.
* [ID s7_c8_a &Read what the race office says]
  CMD # pause=3
  Narrator: "Wind force 12. Waves 14 metres. No contact with Not Yet since 19:40. Please remain calm."
* [ID s7_c8_b &Put the phone away, and take it out again]
  CMD # pause=3
  Narrator: It's four minutes past ten.
- Narrator: One in the morning. You could go to bed. You haven't sat down.
Player: I'm telling you what the street sounds like.
* [ID s7_c9_a &"The last tram. It's empty, and it's leaning all the same."]
  ~ tram = 1
  CMD # pause=4
* [ID s7_c9_b &"I've cooked. Two plates. I don't know why I'm telling the sea that."]
  ~ supper = 1
  CMD # pause=4
* [ID s7_c9_c &"I'm so angry with you I could swim there."]
  ~ anger = 1
  CMD # pause=4
- Narrator: Grey.
CMD # pause=4
Narrator: Ten past four. In Tarrow a blackbird begins. The dot has moved. Forty miles, in the wrong direction. Boats do that by themselves, too.
* [ID s7_c10_a &"There's a blackbird. I'm holding the phone out of the window."]
  CMD # pause=4
* [ID s7_c10_b &"First the laugh. Please."]
  CMD # pause=4
* [ID s7_c10_c $price_2 &"Come round again. I've got the shoe on."]
  CMD # pause=5
- Narrator: Eight in the morning. On the long pier stand some people who don't know each other. The man who sold her the tins has brought coffee.
* [ID s7_c11_a &Go and stand with them] # charEmoji=sad_pensive_face
  Narrator: Nobody says anything. Somebody gives you a cup. They're all looking in the wrong direction. You have to look somewhere.
* [ID s7_c11_b &Stay at the window]
  Narrator: You can see the pier from here. They're all looking in the wrong direction. You have to look somewhere.
- Narrator: Noon. Still grey.
CMD # statusInactive=minutes:360
-> S8

=== S8
CMD # statusOnline
Narrator: Ten to three in the afternoon.
CMD # pause=6
NPC: Uncle's alive.
* [ID s8_c1_a &...] # charEmoji=heart
  CMD # pause=5
* [ID s8_c1_b &And you?]
  CMD # pause=4
* [ID s8_c1_c &LEILANI]
  CMD # pause=3
- NPC: So am I.
CMD # pause=3
NPC: 48 south. The boat was upside down. I was standing on the ceiling. There was such a beautiful green.
* [ID s8_c2_a &Are you hurt?]
  CMD # pause=3
  NPC: The wrist. It isn't a small door any more. It's open.
* [ID s8_c2_b &Sit down. Breathe. I've got all of you here.]
  CMD # pause=3
  NPC: I'm sitting. The floor's where it should be. I keep checking.
- NPC: I've got all your messages. They came all at once, like a bucket. I'm reading them one by one. I'm only at one in the morning. # fillBar=choose_paid_price_1
{tram: NPC: "It's leaning all the same." I was leaning, too. I was at a hundred and eighty degrees. I'd have been on time.}
{supper: NPC: "Two plates." I'm eating out of the pot here, and I've put a second spoon in. For you. It's got sea in it.}
{anger: NPC: "I could swim there." I've read that three times. Nobody's been that cross with me since my mother. It's so warm.}
* [ID s8_c3_a &Go on reading. I'm not going anywhere.]
  CMD # pause=2
  NPC: You haven't gone anywhere. I can see the times. Ten. One. Four. You were awake the whole
* [ID s8_c3_b &You said the transmitter's a diva]
  CMD # pause=2
  NPC: It was lying under the stove, with a sock over it. I've apologised to
- CMD # pause=3
Narrator: The satellite has gone. On the pier somebody's laughing, and somebody's sitting down on a bollard, quite suddenly.
CMD # statusInactive=minutes:480
-> S9

=== S9
CMD # statusOnline
Narrator: Day 40, half past seven in the evening. The dot is moving again. Slowly, but in the right direction.
NPC: 47 south, 80 east. I've got a splint made of a tin lid. I don't know what was in it, but it tasted brave.
* [ID s9_c1_a &Does it hurt?]
  NPC: Only when I breathe, pull, laugh or look at it. So I sing.
* [ID s9_c1_b &There's a harbour five days north of you] # charEmoji=sad_pensive_face
  CMD # pause=4
  NPC: I know. I've got the chart out.
- NPC: If I put in at the nearest harbour, I'm out of the race. There's a doctor, and a bed that doesn't want anything from me.
* [ID s9_c2_a &Nobody would think less of you]
  CMD # pause=3
  NPC: No. They'd say, "You're brown."
* [ID s9_c2_b &What would your mother say?]
  CMD # pause=6
  NPC: I asked her. On the ceiling. There was time.
- NPC: When the boat was upside down, my mother was standing there. In her apron. It was so green. And I said, "Now?"
NPC: And do you know what? She was waving. She'd been WAVING, all those years. # fillBar=choose_paid_price_1
* [ID s9_c3_a &She was waving you in]
  CMD # pause=4
  NPC: For supper. I only ever heard the words. I never looked at her hand.
* [ID s9_c3_b &...] # charEmoji=pleading_face
  CMD # pause=5
  NPC: Yes. And then the boat came up again, and everything fell on my head. Including number fifty-one.
- NPC: I'm frightened of going on, and I'm frightened of stopping. I don't know which one to believe. You know me. What do you see?
* [ID s9_c4_a &You've already tied the splint so that you can winch with it]
  CMD # pause=4
  NPC: I have. Oh. I've built it with a hook on.
* [ID s9_c4_b &You said "race" before you said "doctor"]
  CMD # pause=4
  NPC: Did I? Just now? I did. I'm an open book, and it's dripping.
* [ID s9_c4_c &I see somebody who's tired, and who's allowed to be]
  CMD # pause=4
  NPC: "Allowed." I'm going to sleep for four hours on that word tonight. The albatross can take the watch.
- NPC: I'm going on. Slowly. With one hand, and with Uncle. Not to win. I'd like to see it all the way round. # fillBar=choose_right_emoji
* [ID s9_c5_a &Always straight on] # charEmoji=happy
  CMD # pause=2
  NPC: You've still got that one! I haven't said it for weeks! Always straight on!
* [ID s9_c5_b &At eleven I'll lean into the bend with the last tram]
  CMD # pause=2
  NPC: So will I! There's one over the stove, I drew it! That makes three of us leaning!
- CMD # image=leilanip6 # playerEmoji=(pleading_face,choose_right_emoji)(heart,choose_right_emoji)
NPC: This is what I look like now. Please look carefully. I'd like to have somebody who knows it.
* [ID s9_c6_a &Thinner, I'd say. And bigger.]
  CMD # pause=4
  NPC: "Thinner, and bigger." I'm carving that into the table.
* [ID s9_c6_b &There's a white streak. Over the left ear.]
  CMD # pause=3
  NPC: Only one? It felt like more.
* [ID s9_c6_c $price_3 &I'd know you in a supermarket. In front of the yoghurts. With my eyes shut.]
  CMD # pause=5
  NPC: I've got to go up on deck for a moment. It's raining into my face up there, so nobody can tell.
- CMD # audio_message=leilaniv3 # playerEmoji=(heart,choose_right_emoji)(smiling_face_with_hearts,choose_right_emoji)
NPC: That was the south. It says good night. It doesn't mean it badly.
* [ID s9_c7_a &Good night, you two] # charEmoji=heart
  CMD # pause=2
  NPC: Bastien's twelve miles off. He heard that I'd been upside down. He's read me the whole of "Desserts".
* [ID s9_c7_b &How's Bastien?]
  CMD # pause=2
  NPC: He's taking the long way round, further south. He says that's where the good wind is. I said, "Drink enough."
- CMD # pause=3
Narrator: Two dots on a lot of blue. One's called Not Yet. The other one's called Grand Merci.
CMD # statusOffline
-> END

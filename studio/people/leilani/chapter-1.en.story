VAR player_name = "harbour"
VAR character_name = "Leilani"
VAR character_name_short = "Leilani"
VAR peach = 0
VAR beans = 0
VAR secret = 0
VAR key = 0
VAR tape = 0
VAR stone = 0
-> S1

=== S1
CMD # statusOnline
Narrator: Wednesday, twenty past three in the afternoon. On the long pier in Tarrow stand two hundred and forty tins, in the sun.
NPC: On Sunday I'm sailing round the world alone, and I've just taken the labels off all my food.
* [ID s1_c1_a &Why would you DO that?]
  NPC: Paper comes off in the wet and gets into the pumps! People have sunk over tomato soup!
* [ID s1_c1_b &Round the WORLD?]
  NPC: Once. Left at the end of the pier, and then always straight on until I can see the pier again.
* [ID s1_c1_c &Did you write on them first?] # charEmoji=joy
  CMD # pause=4
  NPC: I knew there was something.
- NPC: I'm Leilani. I've got four days, a dozen lists, and two hundred and forty surprises. Do you want to guess? I'll shake, and you say.
CMD # image=leilanip1 # playerEmoji=(heart_eyes,choose_right_emoji)(joy,choose_right_emoji)
* [ID s1_c2_a &Peaches]
  ~ peach = 1
  NPC: "Peaches." I'm writing that on the lid. If it's cat food, I'll think of you at fifty degrees south.
* [ID s1_c2_b &Beans. It's always beans.]
  ~ beans = 1
  NPC: You're a realist. I'm writing "beans", and hoping behind your back.
* [ID s1_c2_c $price_1 &Don't open that one. Write "from me" on it.]
  ~ secret = 1
  CMD # pause=3
  NPC: "From you." Now it's too good for soup. I'm putting it right at the front, where I can see it.
- NPC: It's a race. Nine boats, one person in each. Twenty-six thousand miles, without stopping, without help. About ninety days.
* [ID s1_c3_a &Are you frightened?] # charEmoji=open_mouth
  CMD # pause=2
  NPC: Yes! All the time! I thought it'd go away if I got better at it. You only get better at being frightened.
* [ID s1_c3_b &What do you do all day?]
  NPC: Sleep for twenty minutes, pull on something, eat something without a label. And look. There's so MUCH of it.
* [ID s1_c3_c &And who do you talk to?]
  CMD # pause=3
  NPC: That's the list I haven't finished.
- NPC: Come and meet her. She's forty feet long, she leaks at the hatch, and her name is Not Yet.
* [ID s1_c4_a &Not Yet?]
  NPC: The harbourmaster asks if I'm ready, and I tell him the name of the boat. We've been at it since Monday!
* [ID s1_c4_b &That must be fun on the radio] # charEmoji=joy
  NPC: "Are you in trouble?" "This is Not Yet." The coastguard hates me.
- NPC: When I was small I used to stand on the beach and ask my mother, "Now?" That was always the answer.
Player: And what does she say now?
CMD # pause=3
NPC: She doesn't say anything any more. That's why the boat does. # fillBar=choose_right_emoji
* [ID s1_c5_a &I'm sorry]
  NPC: It's all right. She liked people who ask.
* [ID s1_c5_b &Then she's coming along]
  CMD # pause=3
  NPC: That's nicer than what I've got. I've only got it painted on the back, very big.
- NPC: There's a box on board that texts by satellite. It only works when one goes over. I've got a few minutes, and then I'm gone again.
* [ID s1_c6_a &Write to me from there] # charEmoji=blush
  CMD # pause=2
  NPC: Really? It'll be salt and grammar mistakes, and it'll always break off in the
* [ID s1_c6_b &So you're the one who says goodbye first]
  CMD # pause=3
  NPC: The satellite is. I only get cut off in the
- NPC: Like that. I did that one by hand, to practise.
* [ID s1_c7_a &I fell for it]
  NPC: Good! Then you know what it's like! You just wait, and I come round again. I always come round again.
* [ID s1_c7_b $price_2 &I'd wait for the second half]
  CMD # pause=3
  NPC: That's the nicest thing anybody's said to me on this pier, and people have brought me cake here.
- NPC: The wind's getting up, and the tins are rolling. That was number forty. That was number fifty. I've got to run!
CMD # statusInactive=minutes:240
-> S2

=== S2
CMD # statusOnline
Narrator: Half past eight in the evening. Somebody's sitting on a coil of rope with her legs in the water. Three tins have gone to sea early.
NPC: Two hundred and thirty-seven. Three wanted to go on ahead.
* [ID s2_c1_a &They're in the lead]
  NPC: HA! I jumped in after number fifty, and it opened on my head! It was peas! You can't disqualify peas!
* [ID s2_c1_b &Did you get wet?]
  NPC: I jumped in after number fifty. It was peas. I know, because it opened on my head.
- NPC: I'm on the list for the weight. Each of us may take one thing that isn't any use. Up to a hundred grams. What would you take?
* [ID s2_c2_a &A key to my flat]
  ~ key = 1
  CMD # pause=3
  NPC: So I know where I've got to get back to. That's a very small anchor.
* [ID s2_c2_b &A tape with the noise from my street]
  ~ tape = 1
  CMD # pause=3
  NPC: Trams. Somebody calling for a cat. Oh. I've got a lump in my throat, and I haven't even left.
* [ID s2_c2_c &A stone, so that there's some land]
  ~ stone = 1
  NPC: A country of a hundred grams! I'd put it on the table and go ashore every evening!
- NPC: Bastien's taking a bay leaf. He says it's for the soup, and he's been talking to it since Monday.
* [ID s2_c3_a &Who's Bastien?]
  NPC: He won last time. He's got a moustache like a harbour wall. He says I steer like somebody running downstairs.
* [ID s2_c3_b &Is he better than you?] # charEmoji=open_mouth
  NPC: Yes! He says I steer like somebody running downstairs! I like him so much I want him to come second!
- NPC: In four days I won't see the church any more. First the people go, then the houses, then the church. Last of all the smell.
* [ID s2_c4_a &What does it smell of?]
  NPC: Bread and diesel. By the third day it's gone, and I cry at a fish.
* [ID s2_c4_b &Why do you do it, if you're so fond of it?]
  CMD # pause=4
  NPC: Because I only look at it properly when I'm leaving. Is that awful?
- NPC: I want to tell you the real reason. It isn't in the interviews. # fillBar=choose_paid_price_1
NPC: I've been round before. I came back somebody else, and everybody said, "You're brown." I stood in front of forty yoghurts and howled.
* [ID s2_c5_a &Nobody noticed]
  CMD # pause=4
  NPC: Nobody. I'd seen a green flash, and a whale's eye, and they asked me what the food was like.
* [ID s2_c5_b &What had changed?]
  CMD # pause=4
  NPC: I don't know. I'd have needed somebody who knew what I was like before.
* [ID s2_c5_c $price_2 &I'm looking at you now. As you are today.] # charEmoji=flushed
  CMD # pause=5
  NPC: Look closely. I've got peas in my ear.
- Player: Then I'd better remember what you're like now.
CMD # pause=4
NPC: Would you? Would you do that? I didn't know it was something you could ask for.
* [ID s2_c6_a &You jump into the harbour after peas]
  CMD # pause=3
  NPC: Is that unusual? Write it down. Write down the date.
* [ID s2_c6_b &You count things, and then you lose three of them]
  CMD # pause=3
  NPC: Write it down! In eighty-nine days you ask me how many tins there are!
* [ID s2_c6_c &You say "always straight on"] # charEmoji=smile
  CMD # pause=3
  NPC: Keep that one. If I don't say it any more, look after me.
- Player: And you laugh before you're frightened. That's at the top.
CMD # pause=3
NPC: First the laugh. I didn't know that. Guard it well.
CMD # audio_message=leilaniv1 # playerEmoji=(joy,choose_right_emoji)(heart,choose_right_emoji)
NPC: That's Uncle, my bilge pump. He's at his soup all night. I wanted to introduce you, you'll be hearing a lot of him. # fillBar=choose_right_emoji
* [ID s2_c7_a &He does sound like somebody's uncle]
  NPC: He's been on board for eight years! He's the only one of us who doesn't get seasick!
* [ID s2_c7_b &And that's keeping you afloat?]
  NPC: That and optimism. Two of the three rubbers are new.
- NPC: I've got to see the race doctor tomorrow. It's only a formality. Eyes, teeth, wrist. Good night! Keep the church warm for me!
CMD # statusInactive=minutes:1080
-> S3

=== S3
CMD # statusOnline
Narrator: Saturday, ten to seven in the evening. Flags on the long pier. Eight people are being kissed by their families. One's coiling a rope.
NPC: It's tomorrow. It's TOMORROW. I've had my hair cut, and I've packed the scissors, in case it was a mistake.
* [ID s3_c1_a &What did the doctor say?]
  CMD # pause=4
  NPC: "Fit." He's got a stamp. I've got it on the back of my hand, like at a disco.
* [ID s3_c1_b &Send me the mistake]
  NPC: There! But I'm going to be even more beautiful with ice in it!
- CMD # image=leilanip2 # playerEmoji=(heart_eyes,choose_right_emoji)(smiling_face_with_hearts,choose_right_emoji)
NPC: There are eight families here. There's soup, and speeches, and somebody's grandmother's knitting a hat for the mast.
* [ID s3_c2_a &And who's there for you?]
  CMD # pause=4
  NPC: The man who sold me the tins. He's crying the most. I think it's about the labels.
* [ID s3_c2_b &I'm coming to the pier] # charEmoji=flushed
  CMD # pause=4
  NPC: Tomorrow, to wave? You'd have to get up at five.
- NPC: Come tonight. There's a beach behind the lighthouse, only at low tide. I want to stand on something that's holding still.
* [ID s3_c3_a &I'm putting my shoes on]
  NPC: You won't need them! Bring them, though! I'd like to see shoes!
* [ID s3_c3_b &How long have we got?]
  NPC: Until the sea wants it back. That's at ten past eleven.
- CMD # startCutscene # cutscene_id=leilanid1 # type=date_leilanid1_call
CMD # changeBG=beach # duration=1.5
Narrator: A strip of sand, as wide as a tram. She's standing there with her eyes shut, feeling the ground with her toes.
CMD # showNPC # emotion=smile
NPC: It isn't moving! Come here! Feel that! # emotion=laugh
* [ID s3_c4_a &Take off your shoes, and stand next to her]
  CMD # action
  Narrator: You stand on the world for a while, and it puts up with it.
* [ID s3_c4_b &Keep your eyes open, and look at her]
  CMD # action
  Narrator: She's got a scar through one eyebrow, and she's humming. You're doing as you promised.
- Narrator: She's brought a tin. There's no label on it, and there are two spoons.
NPC: The last supper I get to share. Go on, you open it. # emotion=smile
* [ID s3_c5_a &Open it]
  CMD # action
  Narrator: It's peaches. She's so happy about it that she has to run once to the water and back.
* [ID s3_c5_b &What if it's cat food?]
  NPC: Then it's an adventure! # emotion=laugh
  Narrator: It's peaches. She runs once to the water and back.
- NPC: Is there something you'd like to ask me? Tomorrow there'll be people with microphones, and I'll be very brave. # emotion=shy
* [ID s3_c6_a &Take hold of her hand]
  CMD # action
  Narrator: The left one. She gives a small start. "Cold fingers," she says, and gives you the other.
* [ID s3_c6_b &Are you coming back?]
  NPC: I always come round again. # emotion=smile
  Narrator: She says it to the sea, rather than to you. She's holding her left wrist with her right hand.
* [ID s3_c6_c $price_3 &Write your street on her back, with one finger]
  CMD # action
  Narrator: She keeps quite still, with one hand round her left wrist. "It goes uphill at the end," she says. "I'd find that."
- Narrator: The water comes up to your ankles. The beach is as wide as a bench now.
{key: NPC: You'd have taken a key with you. I've been thinking about that door all day.}
{tape: NPC: You'd have taken the noise of your street. I walked along a street today, just to hear one.}
{stone: NPC: You'd have taken a stone. I've looked at every one on this beach. They'd all like to come.}
NPC: I'm allowed one useless thing. Have you got anything on you? # emotion=shy
* [ID s3_c7_a &Turn out your pockets]
  CMD # action
  Narrator: A button, half a mint, a tram ticket. She looks at it all like jewels.
* [ID s3_c7_b &Give her one of your shoelaces]
  CMD # action
  Narrator: She ties it round her wrist, the left one, quite tight. "That holds anything," she says.
- Narrator: What she takes along is a tram ticket out of your pocket. "Return," she reads, and puts it in her bra.
Narrator: At ten past eleven there's no beach there any more. Two people are wading towards the lighthouse, with their shoes in their hands.
CMD # hideNPC
CMD # endCutscene # type=date_leilanid1_end # progressPoints=40
Narrator: Sunday, five to six in the morning. Nine sails. Half the town's on the pier, in its coat over its pyjamas.
{peach: NPC: I've got the tin that says "peaches". We know now that it can happen!}
{beans: NPC: I've got the tin that says "beans". I'm saving it for a day when I need somebody who's right.}
{secret: NPC: I've got the tin from you. It's right at the front. It's nodding at me.}
NPC: I can see all of you! You're so small! Which one are you? Do something!
Player: I'm the one with the shoe.
* [ID s3_c8_a &I'm waving with it] # charEmoji=joy
  NPC: I CAN SEE IT! THE SHOE! I'm never going to forget that shoe! # fillBar=choose_right_emoji
* [ID s3_c8_b &I'm holding it quite still, and looking] # charEmoji=pleading_face
  CMD # pause=3
  NPC: I've got you. Oh, I've got you, with the shoe. Remember it. # fillBar=choose_right_emoji
- NPC: First the people go. Then the houses. I'm steering with my knee, so that I can
CMD # pause=5
Narrator: The last sail has gone behind the lighthouse. On your phone there's a map, and on it nine dots. One's called Not Yet.
CMD # statusOffline
-> END

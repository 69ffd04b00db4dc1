VAR player_name = "guest"
VAR character_name = "Julian"
VAR character_name_short = "Julian"
-> S7

=== S7
CMD # statusOnline
Narrator: Three weeks later, five in the afternoon. On a board on Mill Lane it says, "Please be patient with the tall one."
NPC: I'm the worst waiter in Tarrow. It's official. There's a board.
* [ID s7_c1_a &I've seen it. I took a picture.] # charEmoji=joy
  NPC: So did a dozen others. We're full. People want to see it.
* [ID s7_c1_b &What happened today?]
  NPC: 1. Soup. 2. A gentleman. 3. The two of them together.
- NPC: I got a tip. Forty cents. I've sold a company for a sum I can't picture, and I keep feeling in my pocket to see if it's still there.
CMD # image=julianp4 # playerEmoji=(heart_eyes,choose_right_emoji)(joy,choose_right_emoji)
* [ID s7_c2_a &What was it for?]
  CMD # pause=2
  NPC: I'd forgotten her order, and she'd had time to think. She wanted something else by then.
* [ID s7_c2_b &The apron suits you better than the view did] # charEmoji=blush
  CMD # pause=3
  NPC: I've got flour on the good shoes. It's the first thing that's ever happened to them.
* [ID s7_c2_c $price_1 &I'd have given you more than forty cents]
  CMD # pause=2
  NPC: For the soup? Or. Oh. I've just walked into the hatch.
- NPC: I write down what people want. And then what else they say. Edda says I can leave out the second part. I don't want to.
* [ID s7_c3_a &A new table?]
  CMD # pause=3
  NPC: No. No columns. It just says, "Table four is afraid of Thursday."
* [ID s7_c3_b &What do they say?]
  CMD # pause=2
  NPC: Table four's afraid of Thursday. Table two has stopped smoking, and is telling nobody. I brought him a second biscuit.
- NPC: There's a man who comes in every day at three. Mr Albin. He's eighty-four. He has a tea, and speaks to no one.
NPC: Today he stopped in the doorway. He looked all round. And then he asked Edda, "Is the tall one in?" # fillBar=choose_paid_price_1
* [ID s7_c4_a &He came to see you] # charEmoji=pleading_face
  CMD # pause=5
  NPC: Without an appointment.
* [ID s7_c4_b &And what did you do?]
  CMD # pause=3
  NPC: I looked behind me to see if there was anybody taller.
- NPC: He wanted to tell me about a bicycle. From 1961. I sat down with him. I know you're not supposed to.
* [ID s7_c5_a &How long?]
  NPC: I don't know. It was light when he got on, and dark when he sold it.
* [ID s7_c5_b &What's so special about the bicycle?]
  CMD # pause=3
  NPC: His wife sat on the carrier. He never says that. He only says it was heavier on the way home.
- Player: Did you interrupt him?
CMD # pause=3
NPC: Once. I asked what colour it was.
* [ID s7_c6_a &That isn't interrupting]
  CMD # pause=2
  NPC: That's what he said. He said, "Green. I'd forgotten that."
* [ID s7_c6_b &And what colour was it?]
  CMD # pause=2
  NPC: Green. He'd forgotten that himself. We were both very pleased.
- NPC: I want to show you something. It's about my flat. I need a second opinion.
* [ID s7_c7_a &What's wrong with it?]
  NPC: I've lived there for ten months, and I still don't know where the morning comes in.
* [ID s7_c7_b &There's nothing in it to have an opinion on]
  NPC: That's it. That's the opinion.
- NPC: It's got a view of four bridges. I always thought somebody would come and say, "What a view". And that'd be the conversation.
* [ID s7_c8_a &What would you rather look at?]
  CMD # pause=4
  NPC: A table with two cups on it. From quite near. # fillBar=choose_paid_price_1
* [ID s7_c8_b $price_2 &I'd have stood with my back to the bridges]
  CMD # pause=4
  NPC: I've just turned the lamp round. It's got something to look at now. # fillBar=choose_paid_price_1
- NPC: I've got to lay the tables. Forks on the left. I've got it written on my hand.
CMD # statusInactive=minutes:600
-> S8

=== S8
CMD # statusOnline
Narrator: Sunday, eleven in the morning. On the twenty-second floor a lamp is standing next to an open door.
NPC: It's sold. To a young man. He came in and said, "What a view." I was happy for him.
* [ID s8_c1_a &And where are you going?]
  NPC: Twenty-one floors down. There's a staircase there. One of the steps talks.
* [ID s8_c1_b &Will you miss it?]
  CMD # pause=4
  NPC: I went to see what. I've been through every room. It took a minute.
- NPC: I'm moving into the room over the café. Edda keeps the Christmas things up there. I'm allowed in if I'm nice to the angel.
NPC: I've packed. One bag. There's room in it for another bag. I've given the good shirts to the young man. Nearly all.
CMD # image=julianp8 # playerEmoji=(hot_face,choose_right_emoji)(heart_eyes,choose_right_emoji)
* [ID s8_c2_a &And the lamp?]
  NPC: It's coming on the bus. I've asked the driver. He said, as long as it sits down.
* [ID s8_c2_b &What about the basket with the furniture?] # charEmoji=joy
  CMD # pause=2
  NPC: I've emptied it. There were six sofas in there. They'd been waiting for me since March.
- Player: So how do you sit? You never said.
CMD # pause=4
NPC: Leaning forward. On the edge. Like somebody who's about to go. Mr Albin pointed it out.
* [ID s8_c3_a &And now?]
  CMD # pause=3
  NPC: I'm on the floor, with my back to the wall. I think this is sitting. I didn't know it went down this far.
* [ID s8_c3_b $price_2 &Lean back. I'm sitting behind you.] # charEmoji=flushed
  CMD # pause=5
  NPC: I did. There was a wall there. It was surprisingly warm.
- NPC: While I'm down here. I've got to tell you something about the table. The one with the rows.
* [ID s8_c4_a &Have you deleted it?]
  CMD # pause=3
* [ID s8_c4_b &I hope I've gone up from seven and a half]
  CMD # pause=3
- NPC: I wrote to them. To all forty-three. Not a round robin. By hand. It took me eight evenings.
CMD # audio_message=julianv3 # playerEmoji=(heart,choose_right_emoji)(clapping_hands,choose_right_emoji)
* [ID s8_c5_a &Did anybody write back?]
  NPC: Six. One of them asked who I was. I think that's fair.
* [ID s8_c5_b &That must have been awful] # charEmoji=pleading_face
  CMD # pause=3
  NPC: It was slow. You can't write quickly that you were late. Six have answered. One asked who I was.
- NPC: Number seventeen's married now. She'd been telling me about a tortoise, and I'd gone to take a call. She's written down the end. # fillBar=choose_paid_price_1
* [ID s8_c6_a &And how does it end?]
  CMD # pause=4
  NPC: They found the tortoise.
* [ID s8_c6_b &She's kept it for you all this time]
  CMD # pause=4
  NPC: Yes. Four pages. They found the tortoise. I had to go and stand on the balcony.
- NPC: I haven't written to row 44.
* [ID s8_c7_a &Why not?]
  CMD # pause=3
  NPC: I'd like to say it there. I don't want to have it over with. # fillBar=choose_paid_price_1
* [ID s8_c7_b &Row 44 can wait] # charEmoji=heart
  CMD # pause=3
  NPC: I know. I've been learning it from you. # fillBar=choose_paid_price_1
- NPC: I'm taking a last picture. Not of the bridges.
CMD # image=julianp5 # playerEmoji=(heart,choose_right_emoji)(pleading_face,choose_right_emoji)
* [ID s8_c8_a &Of the lamp?]
  NPC: It stood here for ten months, and lit up for whoever came. It deserves that.
* [ID s8_c8_b &Where's your watch?]
  CMD # pause=2
  NPC: With Mr Albin. He collects them. He says they go better if you leave them alone.
- NPC: There's one thing I'm unscrewing and taking with me. You'll see. The bus is coming. I've got to hold the lamp's hand.
CMD # statusInactive=minutes:420
-> S9

=== S9
CMD # statusOnline
Narrator: Monday, ten past six in the evening. Over the café on Mill Lane, for the first time in years, there's a light on.
NPC: I've got a table, two chairs, one angel. And I've screwed on the bell. It says "Brook".
* [ID s9_c1_a &You took your bell with you?] # charEmoji=joy
  NPC: It's a very good bell. It just lived in the wrong house.
* [ID s9_c1_b &Does it work?]
  NPC: I've rung it twice. I went downstairs each time. It was me.
- CMD # image=julianp6 # playerEmoji=(heart_eyes,choose_right_emoji)(heart,choose_right_emoji)
NPC: This is me, out in the street. I wanted to see if you can hear it from there.
* [ID s9_c2_a &Has anybody been yet?]
  CMD # pause=3
  NPC: Edda, but she doesn't ring. She shouts.
* [ID s9_c2_b $price_1 &You look like somebody who lives somewhere] # charEmoji=flushed
  CMD # pause=3
  NPC: I've read that to the angel. She's looking more kindly at me.
- NPC: I'm off today. I haven't planned anything. I've got the coffee here, under the cloth. It's for nobody in particular.
* [ID s9_c3_a &For how long?]
  NPC: Until it's cold. And then I'll make some more.
* [ID s9_c3_b &Is that an invitation?]
  CMD # pause=4
  NPC: No. I've deleted the calendar. I only wanted to say where I am.
- Narrator: Next to the café's door there's a second bell now. There's flour on the button.
* [ID s9_c4_a &Ring the bell] # charEmoji=open_mouth
  CMD # pause=4
* [ID s9_c4_b &Ring, and don't write beforehand] # charEmoji=open_mouth
  CMD # pause=4
- CMD # startCutscene # cutscene_id=juliand2 # type=date_juliand2_call
CMD # changeBG=counter # duration=1.5
Narrator: It plays "Brook". All of it. It's forty seconds long, and he lets it finish. Then a stair says something.
CMD # showNPC # emotion=surprised
NPC: It rang. # emotion=shy
* [ID s9_c5_a &Your bell's very good]
  NPC: It's never had anybody to practise with. # emotion=laugh
* [ID s9_c5_b &Stay in the doorway for a while]
  CMD # action
  Narrator: He doesn't say "come in". He's looking, and he's forgotten there's more to it.
* [ID s9_c5_c $price_3 &Hold his face until he's finished being surprised]
  CMD # action
  Narrator: It takes a while. He'd had a word ready. It was "hello". Now he hasn't got it any more.
- Narrator: The café's closed. Nobody would take the machine with the foam back. Edda keeps the spoons in it.
Narrator: He takes two chairs down from a table.
NPC: I've got something for row 44. It isn't long. # emotion=neutral
Narrator: He's got a card in his hand. There's nothing on it. He puts it away.
NPC: How are you? # emotion=neutral
* [ID s9_c6_a &Fine]
  Narrator: He nods. He goes on looking at you. He doesn't reach for a cup.
* [ID s9_c6_b &Do you want the short answer or the real one?]
  NPC: The one that takes longer. # emotion=smile
- Narrator: The clock over the counter is ticking. He leans back. You've never seen him do that.
* [ID s9_c7_a &Begin with today]
  CMD # action
  Narrator: You begin with today. By the time you get to the spring, it's night outside.
* [ID s9_c7_b &Begin with what you tell nobody]
  CMD # action
  Narrator: It takes you three tries. He doesn't help with any of them. It's the kindest thing he's ever done.
* [ID s9_c7_c &Begin with the dog]
  CMD # action
  Narrator: He laughs so much that the angel upstairs rattles. Then he's quiet again. The dog was only the beginning.
- Narrator: In the middle of a sentence you stop. It's been a long time. He must be tired. He must have something to say.
CMD # hideNPC
CMD # endCutscene # type=date_juliand2_end # progressPoints=40
Narrator: Later. You're on the tram, and he's at the window over the café. You never got to the end.
* [ID s9_c8_a &I've talked all evening] # charEmoji=heart
  CMD # pause=3
* [ID s9_c8_b &I haven't even told you the rest]
  CMD # pause=3
* [ID s9_c8_c &...]
  CMD # pause=5
- CMD # audio_message=julianv4 # playerEmoji=(heart,choose_right_emoji)(hot_face,choose_right_emoji)
CMD # pause=5
NPC: Go on.
CMD # statusOffline
-> END

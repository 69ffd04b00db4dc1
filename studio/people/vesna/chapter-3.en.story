VAR player_name = "colleague"
VAR character_name = "Vesna"
VAR character_name_short = "Vesna"
VAR calm = 0
VAR boring = 0
VAR tea = 0
-> S7

=== S7
CMD # statusOnline
Narrator: Monday, ten to nine in the morning. At the survey every pencil is standing in its place. Somebody's been putting them straight since six.
NPC: He's coming at nine. I've got ten minutes. I need you to be my cold hand.
* [ID s7_c1_a &It's on your neck]
  CMD # pause=2
  NPC: Good. Leave it there. Right where the thoughts come up.
* [ID s7_c1_b &What do we know?] # charEmoji=happy
  NPC: "We." Thank you. I know his name, and I know he said "my wife" on the telephone. Twice. And "my" both times rather loud.
- NPC: He's got the map of 1954. He bought it at a flea market. Lantern Row's on it, very thin. He's seen that it isn't on any other.
* [ID s7_c2_a &So he's thinking the way you did]
  CMD # pause=4
  NPC: Exactly the way I did. Only I wanted to know who was there.
* [ID s7_c2_b &Is it somebody behind that door?] # charEmoji=sad_pensive_face
  CMD # pause=4
  NPC: Yes. The door that was only open by a hand's breadth. She's called something. I haven't asked what.
- NPC: I can't lie. I go red, I begin to explain, there are always three points. What do people do, when they're not saying something?
* [ID s7_c3_a &You breathe, and look at his ear]
  ~ calm = 1
  NPC: Which one? The left. I'll take the left.
* [ID s7_c3_b &You bore him to death with something true]
  ~ boring = 1
  CMD # pause=3
  NPC: Oh. That I can do. I can do that like nobody else in this town.
* [ID s7_c3_c &You make tea first. Very slowly.]
  ~ tea = 1
  NPC: We've got a kettle from 1970. It needs twelve minutes. He'll be a hundred.
- NPC: Wait. Say something to me. Anything. I'm reading it, and then I'm going in.
* [ID s7_c4_a &A map's a promise]
  CMD # pause=3
  NPC: Somebody's going to step on it. Yes. And somebody isn't.
* [ID s7_c4_b &Theory A] # charEmoji=open_mouth
  CMD # pause=5
  NPC: Theory A. Theory A!! You're a GENIUS! He's here.
* [ID s7_c4_c $price_1 &I'm sitting in your coat pocket, next to the chalk]
  CMD # pause=3
  NPC: I've put my hand in. There's somebody there.
- Narrator: Nine o'clock. Nothing. Ten past nine. Nothing. At half past nine somebody goes down the stairs, heavily.
NPC: He's gone.
* [ID s7_c5_a &WHAT HAPPENED]
  CMD # pause=3
* [ID s7_c5_b &Breathe first]
  CMD # pause=4
  NPC: I have. I'd forgotten that since nine.
- {calm: NPC: I looked at his left ear for half an hour. I could draw it for you. It's got contour lines.}
{boring: NPC: I explained projection to him. All of it. He sat down at "oblate". I watched his eyes go out, one after the other.}
{tea: NPC: I made tea first. He stood for twelve minutes. At the end he'd read the tram timetable twice, and was much smaller.}
NPC: And then he put the map on the table, and his finger on the street. And I said, "Oh, that. That's a trap street."
* [ID s7_c6_a &A lie, with a purpose]
  CMD # pause=3
  NPC: I told him everything. The thieves, the copying. It's all TRUE. It's in every textbook.
* [ID s7_c6_b &And he believed that?]
  CMD # pause=3
  NPC: He isn't stupid. He said, "And who says so?"
- NPC: And he said, "Then why's it gone from the others?" And I fetched the book.
CMD # pause=4
NPC: I opened it at the last entry. "One trap street, removed. V. Kralj." With the good pen. Four years old. He read it twice. # fillBar=choose_paid_price_1
* [ID s7_c7_a &Your mistake] # charEmoji=pleading_face
  CMD # pause=5
  NPC: My mistake. I've been ashamed of it for a week. It stood there like a door, and it held.
* [ID s7_c7_b &It was the best thing you could have done]
  CMD # pause=5
  NPC: That's what she said, with the soup. I thought she was only being polite.
- NPC: He's folded up his map. He said, "Waste of time." I said, "Have a good journey." And he's going back. He asked me when the bus goes.
* [ID s7_c8_a &You told him the right time, I hope]
  NPC: To the MINUTE.
* [ID s7_c8_b &Sit down, Vesna]
  CMD # pause=4
  NPC: I'm sitting. On the harbour. I've put my head on the ferry. # fillBar=choose_paid_price_1
- CMD # image=vesnap8 # playerEmoji=(hot_face,choose_right_emoji)(smiling_face_with_hearts,choose_right_emoji)
NPC: That's what's left of my good blouse. I'd like to be looked at for a while, by somebody who isn't looking for anything.
CMD # statusInactive=minutes:600
-> S8

=== S8
CMD # statusOnline
Narrator: Wednesday, a quarter past eleven at night. On the desk lies the new map of Tarrow, two metres by three. It goes to print on Friday.
NPC: It's finished. It's beautiful. There's every tree on it. And behind the fish market there's a wall, and nothing.
* [ID s8_c1_a &That was the plan]
  CMD # pause=3
  NPC: And in my drawer there's a letter, in pencil. "I want to know where I live."
* [ID s8_c1_b &And Mila?] # charEmoji=pleading_face
  CMD # pause=4
  NPC: That's what I ask myself at every kerb.
- NPC: If I draw it, it's true, and it's over. If I leave it out, it's a lie, and it stays. I've got very fond of that lie. # fillBar=choose_paid_price_1
* [ID s8_c2_a &Does it have to be in the right place?]
  CMD # pause=6
  NPC: Say that again.
* [ID s8_c2_b &Couldn't it be a real trap street, for once?] # charEmoji=open_mouth
  CMD # pause=6
  NPC: Read me what you just wrote. The second half. No. All of it.
- NPC: I draw it. With its name. LANTERN ROW, in capitals. It's on the map, for everybody, for ten years. Mila can put her finger on it.
NPC: Only somewhere else!! # fillBar=choose_paid_price_1
* [ID s8_c3_a &Where?]
  NPC: Somewhere where nobody's going to step on it. What did my father say. "Somebody's going to step on it."
* [ID s8_c3_b &But then somebody else gets the visitors]
  CMD # pause=2
  NPC: Then it's got to be somewhere with nobody there! Where you can't STEP on it!
- Player: In the water.
CMD # pause=5
NPC: In the harbour. Thirty-one metres long, between the ferry and the buoy. I'm kissing you. I've got ink on my mouth. I'm doing it anyway.
* [ID s8_c4_a &Received] # charEmoji=flushed
  CMD # pause=2
  NPC: Where? I'd need the coordinates.
* [ID s8_c4_b &Won't somebody complain?]
  CMD # pause=2
  NPC: Let them! Then I'll say, "Trap street." It's even true, this time!
* [ID s8_c4_c $price_2 &Once more, without the ink]
  CMD # pause=3
  NPC: Then you'll have to come here. I'm on the second floor. I'm on the whole second floor.
- CMD # audio_message=vesnav1 # playerEmoji=(heart,choose_right_emoji)(clapping_hands,choose_right_emoji)
NPC: That's the pen. I've taken the good one. Listen, that's the L.
* [ID s8_c5_a &It sounds like somebody skating]
  CMD # pause=2
  NPC: It IS skating. You mustn't stop in the middle.
* [ID s8_c5_b &I'm holding my breath]
  CMD # pause=3
  NPC: So am I. N. T. E. R. N. You can breathe again at the gap.
- NPC: Done. There's a street in the sea. It's drying. I keep looking at it. For the first time there's something on there that I've made up.
* [ID s8_c6_a &How does that feel?]
  CMD # pause=3
  NPC: It's breathing. I always thought a map had to hold still.
* [ID s8_c6_b &And how does Mila know where it really is?]
  CMD # pause=4
  NPC: She gets number one. With a dot on it. In blue. You only see it if you know it's there.
- NPC: You haven't asked, by the way, where the second dot is. # fillBar=choose_right_emoji
* [ID s8_c7_a &What second dot?]
  CMD # pause=4
  NPC: I'm not telling you. You notice everything. You'll find it.
* [ID s8_c7_b &I was being polite]
  CMD # pause=3
  NPC: You're never polite when it gets good. You say "we".
- CMD # image=vesnap5 # playerEmoji=(heart_eyes,choose_right_emoji)(heart,choose_right_emoji)
NPC: This is what somebody looks like who's put a lie into print. I slept wonderfully. I mean, I'm about to.
CMD # statusInactive=minutes:1380
-> S9

=== S9
CMD # statusOnline
Narrator: Two weeks later, Friday, half past five in the afternoon. In every letterbox in Tarrow there's a roll of paper. In yours, too.
NPC: Has it come? Unroll it! Put something on the corners! Not cups!
* [ID s9_c1_a &It's lying on my floor. The whole town.]
  NPC: Walk about on it! In socks! That's what it's for!
* [ID s9_c1_b &I've found the street in the sea] # charEmoji=joy
  NPC: So has the harbour office! They've written! They want to know if it's to be lit!
- NPC: And now find the blue dot. I'm timing you. I'm not timing you. I'm looking at the clock by accident.
* [ID s9_c2_a &Behind the fish market. It's tiny.]
  CMD # pause=3
  NPC: Only two copies have got that. Mila's and yours.
* [ID s9_c2_b $price_1 &There's one in my street, too. At my window.]
  CMD # pause=4
  NPC: So you've found that one first. I drew it on the second evening. I had to put something there.
- Player: Wait. Behind the fish market there are two. Next to each other.
CMD # pause=5
NPC: Yes. # fillBar=choose_paid_price_1
* [ID s9_c3_a &One's Mila]
  CMD # pause=4
  NPC: And one's been empty. Number 5. The old lady says, a street needs somebody who can say where it is, and doesn't.
* [ID s9_c3_b &Who's the other one?] # charEmoji=open_mouth
  CMD # pause=4
  NPC: Number 5's been empty. The old lady says, a street needs somebody who can say where it is, and doesn't.
- NPC: I've moved in. With one suitcase and no pencils. I haven't got an address any more. I got a parcel yesterday all the same.
CMD # image=vesnap6 # playerEmoji=(smiling_face_with_hearts,choose_right_emoji)(joy,choose_right_emoji)
* [ID s9_c4_a &What was in it?]
  NPC: Soup. From next door. The postman insisted on bringing it.
* [ID s9_c4_b &And that door, with the hand's breadth?] # charEmoji=pleading_face
  CMD # pause=3
  NPC: It's quite open. With a chair in front of it. She's called Dunja. She told me herself.
- NPC: I've taken a picture of something for you. Don't look at the evidence, for once.
CMD # image=vesnap7 # playerEmoji=(hot_face,choose_right_emoji)(face_with_monocle,choose_right_emoji)
* [ID s9_c5_a &There's no pencil behind your ear]
  CMD # pause=2
  NPC: No. At a scale of one to one I don't need it.
* [ID s9_c5_b &If I find a clue, I'm keeping it]
  CMD # pause=3
  NPC: Then I'll have to come and look for it.
- NPC: Theory C. I haven't told you about that one. I've had it since the first letter, and I've been testing it the whole time.
* [ID s9_c6_a &What is it?]
  CMD # pause=4
* [ID s9_c6_b &Hold my coat] # charEmoji=joy
  CMD # pause=4
- NPC: That you say "we" until it's true.
CMD # pause=4
NPC: It's seven o'clock. The lamp's just come on. There are six of us at the table, and seven plates. Are you coming? # fillBar=choose_paid_price_1
* [ID s9_c7_a &I'm on my way] # charEmoji=heart
  CMD # pause=2
  NPC: You don't need to bring anything. Not even a pencil.
* [ID s9_c7_b &Is one of them for me?]
  CMD # pause=2
  NPC: Mila's laid it. She's drawn a dot on it.
- CMD # audio_message=vesnav2 # playerEmoji=(hot_face,choose_right_emoji)(heart,choose_right_emoji)
Player: It was dark last time. How do I get there?
CMD # pause=5
NPC: Turn left where there's nothing.
CMD # statusOffline
-> END

VAR player_name = "my sitter"
VAR character_name = "Leander"
VAR character_name_short = "Leander"
VAR mug = 0
VAR pocket = 0
VAR table = 0
VAR laugh = 0
VAR window = 0
VAR rain = 0
-> S1

=== S1
CMD # statusOnline
Narrator: Half past nine in the morning. North light. On an easel stands a canvas with nothing on it but your name, in pencil, very small.
NPC: Please keep still.
NPC: Good morning. I've been looking at how you write, and I'd like to paint you. May I?
* [ID s1_c1_a &You don't even know what I look like]
  NPC: I've seen your photos. They only say somebody held up a phone.
* [ID s1_c1_b &I'm already holding my breath]
  NPC: Let it go again. I want you with air in you.
* [ID s1_c1_c &And if I say no?] # charEmoji=smile
  NPC: Then I've learned something about you, and I'll ask you how you slept. I like a no. It's got a clear edge.
- NPC: I'm Leander. I paint people. It's done by message, one piece at a time, and only as long as there's daylight.
NPC: You describe, and I look. You can stop at any moment. You don't need a reason, only a word. It's "tea".
* [ID s1_c2_a &Why "tea"?]
  NPC: Because I put down the brush, and then there's tea.
* [ID s1_c2_b &All right. Paint me.] # charEmoji=blush
  CMD # pause=2
  NPC: Thank you. I've just moved my stool closer. You can't have heard that.
* [ID s1_c2_c $price_1 &Then look. It's been a while since anybody did.]
  CMD # pause=2
  NPC: Then I'll go slowly, and you tell me where it's warm.
- CMD # image=leanderp1 # playerEmoji=(heart_eyes,choose_right_emoji)(blush,choose_right_emoji)
NPC: So that it's fair. You can look back.
* [ID s1_c3_a &There's blue on your neck]
  NPC: Cobalt. I scratch myself when I'm thinking. You can read there what the week was like.
* [ID s1_c3_b &Can I see your paintings, too?]
  NPC: You only ever see them from behind. I'm sorry. It's the one rule I can't explain.
- NPC: We'll begin with your hand. Not what it looks like. What's it doing at this moment, when you aren't thinking about it?
* [ID s1_c4_a &It's round a mug]
  ~ mug = 1
  CMD # pause=3
  NPC: For the warmth or for the holding? No, don't answer. I've got it. It's for the holding.
* [ID s1_c4_b &It's in my pocket, playing with a ticket]
  ~ pocket = 1
  CMD # pause=3
  NPC: You keep tickets. Then you keep other things, too. That's a very good hand.
* [ID s1_c4_c &It's lying on the table next to the phone]
  ~ table = 1
  CMD # pause=3
  NPC: Palm down. It's waiting, and it doesn't want anybody to notice. I've noticed. I'll be discreet.
- NPC: I've mixed a colour for it. It hasn't got a name. It's what's left on a wall when the sun's just gone. # fillBar=choose_paid_price_1
* [ID s1_c5_a &You've mixed a colour for my hand?]
  NPC: I'll write down the recipe. In case you want to be made again.
* [ID s1_c5_b &You do this with everybody, don't you?] # charEmoji=open_mouth
  CMD # pause=3
  NPC: I look at everybody. I've forgotten to eat over three of them. You're one of the three, and it's only ten o'clock.
- NPC: Don't tell me your eyes are brown, or green. I can look that up. Tell me when they were last wet.
* [ID s1_c6_a &On Sunday. At an insurance advert.]
  NPC: Was there a dog in it? Then it doesn't count as weakness. That's workmanship.
* [ID s1_c6_b &I'd rather not say]
  CMD # pause=2
  NPC: There it is, the clear edge. Thank you. I'm leaving that corner of the canvas bare. It's often the best one.
* [ID s1_c6_c &Just now, a little. When you asked.] # charEmoji=pleading_face
  CMD # pause=4
  NPC: I've put down the brush. I'm still looking.
- NPC: It's clouding over. I need to stop, otherwise I'd start inventing, and I do that all day for money.
* [ID s1_c7_a &What do you invent?]
  NPC: I'll tell you when the light's back. It sounds better in the sun.
* [ID s1_c7_b &Can I move again?]
  CMD # pause=3
  NPC: I'll be back at two.
- NPC: There's a shoulder coming next. I'd like to ask for the left one. Would you think about whether I may?
CMD # statusInactive=minutes:240
-> S2

=== S2
CMD # statusOnline
Narrator: Ten past two. The cloud has gone on to Cassa. On the canvas there's a hand now, and it's alive.
NPC: The light's back. Is the shoulder still free?
* [ID s2_c1_a &The left one's free]
  CMD # pause=2
  NPC: I'll be careful with it.
* [ID s2_c1_b &What do you want with it?] # charEmoji=smirk
  NPC: To spend the afternoon there, if you don't need it.
* [ID s2_c1_c $price_2 &The jumper's already slipped down]
  CMD # pause=4
  NPC: I've mixed the wrong colour. I've mixed it again. It's the wrong one, but I'm keeping it.
- NPC: Please keep still. What's it carrying today? A shoulder's always carrying something. A bag, a bad night, a "yes, I'll do it".
* [ID s2_c2_a &A "yes, I'll do it"]
  NPC: That's why it's up by your ear. Let it down. A centimetre. There. Now you've got a neck.
* [ID s2_c2_b &Nothing. It's my day off.]
  NPC: Then it's the first one this week that's really lying down. I'm using a broad brush for that.
* [ID s2_c2_c &Your looking] # charEmoji=flushed
  CMD # pause=3
  NPC: Is it too heavy? I can look at the lamp for a while.
- {mug: NPC: Your hand keeps looking across from its mug. I think it likes the shoulder.}
{pocket: NPC: I've painted the ticket, too. You can only see a corner of it. But I know where you've been.}
{table: NPC: Your hand's still lying there, palm down. I've put a little light next to it. It needn't do anything.}
NPC: And about the inventing. I paint ancestors. For people who haven't got any. # fillBar=choose_paid_price_1
* [ID s2_c3_a &You do WHAT?]
  NPC: A great-uncle with a dog. A grandmother in green silk. They hang in the hall, and the guests stand up straighter.
* [ID s2_c3_b &That's a swindle] # charEmoji=open_mouth
  NPC: I've always told them. They forget it. After two years they say, "She had your chin."
- NPC: I'm very good at people who've never lived. They don't get up in the middle.
* [ID s2_c4_a &And the living ones?]
  CMD # pause=4
  NPC: They're more beautiful. And they've got appointments.
* [ID s2_c4_b &Would you invent me an aunt?]
  NPC: With pleasure. What should she have forgiven you for?
* [ID s2_c4_c $price_1 &I'm staying put]
  CMD # pause=3
  NPC: People say that with the shoulders. You said it with the whole back.
- NPC: Here. You can hear how it's going. That's the sound of you.
CMD # audio_message=leanderv1 # playerEmoji=(heart,choose_right_emoji)(hot_face,choose_right_emoji)
* [ID s2_c5_a &Do I sound soft?]
  NPC: That's the brush. You sound like somebody who's holding something back.
* [ID s2_c5_b &What was the pause in the middle?] # charEmoji=blush
  CMD # pause=3
  NPC: I was looking.
- NPC: I've spent the afternoon on your left shoulder. I apologise to the right one.
* [ID s2_c6_a &It's jealous]
  NPC: Then tell it I always look at what's in the shade as well. Only later, and for longer.
* [ID s2_c6_b &And what do you see there?]
  CMD # pause=3
  NPC: That you carry other people's things without being asked. And that nobody's said thank you lately. So, thank you.
- NPC: May I come nearer? In the painting. For now. # fillBar=choose_right_emoji
* [ID s2_c7_a &Yes] # charEmoji=blush
  CMD # pause=3
  NPC: I've taken the next smaller brush. It's got twelve hairs. Each of them knows what it's doing.
* [ID s2_c7_b &Not yet]
  CMD # pause=2
  NPC: Good. Then the distance is part of the picture. It suits you, there's a wind in it.
* [ID s2_c7_c &Tea] # charEmoji=smile
  CMD # pause=2
  NPC: The brush is down. The kettle's on. Black, or with milk? I'm really making it. You'll have to drink it there.
- NPC: At half past four the light goes red, and then everybody's beautiful. I don't trust it. Tomorrow I'd like the hardest thing.
* [ID s2_c8_a &The face?]
  NPC: No. The way you go quiet.
* [ID s2_c8_b &What's harder than a shoulder?]
  NPC: The way you go quiet.
- CMD # statusInactive=minutes:960
-> S3

=== S3
CMD # statusOnline
Narrator: The next morning, twenty past nine. It's raining, evenly and without a hurry. That's good light, if you ask the right people.
NPC: Please keep still. And today please don't say anything for a while. I'll do it with you.
* [ID s3_c1_a &...]
  CMD # pause=5
* [ID s3_c1_b &How long is a while?]
  CMD # pause=5
  NPC: You've just found out how long it isn't. Once more. It was nearly good.
  CMD # pause=5
- NPC: There. You go quiet from the outside in. First the hands, then the forehead. Last of all something round the eyes, that's listening.
* [ID s3_c2_a &You can't see any of that] # charEmoji=open_mouth
  NPC: No. Am I right?
* [ID s3_c2_b &I feel quite undressed]
  CMD # pause=3
  NPC: I could look at the lamp.
  Player: Don't.
* [ID s3_c2_c $price_2 &Look for longer]
  CMD # pause=5
  NPC: It's stopped raining, and I didn't notice. I've painted rain on to your forehead. I'm taking it off again, very slowly.
- NPC: What are you like when you've just laughed? Not during. Just after, when it's still in the room.
* [ID s3_c3_a &I hold my stomach, and say "oh dear"]
  ~ laugh = 1
  NPC: "Oh dear." I've written it on the edge of the canvas. In case I need it to get the colour right.
* [ID s3_c3_b &I look out of the window]
  ~ window = 1
  NPC: So that nobody sees how much you needed it. I've put a window in. It's only open a crack.
* [ID s3_c3_c &A bit sad, oddly]
  ~ rain = 1
  CMD # pause=3
  NPC: That isn't odd. That's the shadow. Without it the laugh would be flat.
- {laugh: NPC: The "oh dear" is drying. It's run a little, and it's better like that.}
{window: NPC: The window's drying. There's a little spring coming in through it.}
{rain: NPC: The shadow's drying. It's the warmest thing in the whole picture.}
NPC: You're nearly finished. Hand, shoulder, neck, forehead, eyes. You're sitting there, and I've said "good morning" to you.
CMD # image=leanderp2 # playerEmoji=(smiling_face_with_hearts,choose_right_emoji)(heart_eyes,choose_right_emoji)
* [ID s3_c4_a &You look tired and happy]
  NPC: I got up at five, to see you by the first light. You were very patient.
* [ID s3_c4_b &Turn the canvas round] # charEmoji=smirk
  CMD # pause=3
  NPC: No. Ask me for anything else.
- Player: What's still missing?
CMD # pause=5
NPC: The mouth. # fillBar=choose_paid_price_1
* [ID s3_c5_a &Then paint it]
  CMD # pause=4
  NPC: Yes. That's what one would do now.
* [ID s3_c5_b &You've gone quiet. From the inside out.] # charEmoji=open_mouth
  CMD # pause=4
  NPC: You've been looking. I'd forgotten it goes both ways.
- NPC: I'll tell you what my gallery doesn't know. Up here there are twenty-six canvases, facing the wall. All alive. And none has got a mouth.
* [ID s3_c6_a &None?]
  NPC: Six years. I've sold a hundred and twelve ancestors in that time. They all have one.
* [ID s3_c6_b &Why do you stop there?] # charEmoji=pleading_face
  CMD # pause=4
  NPC: Because after that it's finished. And then they put on their coat.
* [ID s3_c6_c &...]
  CMD # pause=4
  NPC: You're doing it again. I could paint you from that alone.
- NPC: As long as the mouth's missing, they have to come back. It's a simple trick. I'm not proud of it. It hasn't even worked.
* [ID s3_c7_a &They went anyway]
  CMD # pause=3
  NPC: At some point everybody has a tram to catch. They go without a mouth, and I'm sitting here with the rest.
* [ID s3_c7_b &You could just ask them to stay for supper]
  CMD # pause=4
  NPC: I've thought of many things. That one never crossed my mind.
* [ID s3_c7_c $price_3 &I'd come back if you'd painted all of me] # charEmoji=flushed
  CMD # pause=5
  NPC: I've turned to the wall for a moment. Me, not you.
- NPC: I've got to go to the frame-maker's now. Great-aunt Philippine, who collected beetles, is moving in with a family called Quist.
* [ID s3_c8_a &What else did she do?]
  NPC: She refused a count. I was in a good mood. They've cleared a wall for her.
* [ID s3_c8_b &And what about me?]
  CMD # pause=3
  NPC: I'm leaving the lamp on for you. And I'm not turning you round to the wall. You're the first.
- Player: You know you've never told me I could move again?
CMD # pause=5
NPC: I know. # fillBar=choose_paid_price_1
CMD # statusOffline
-> END

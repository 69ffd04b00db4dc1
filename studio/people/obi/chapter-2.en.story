VAR player_name = "friend"
VAR character_name = "Obi"
VAR character_name_short = "Obi"
VAR care = 0
VAR useful = 0
VAR ends = 0
-> S6

=== S6
CMD # statusOnline
Narrator: Ten past eight in the morning. Fog. The hose tower ends halfway up.
NPC: Good morning. Today's true thing is a heavy one. May I give you a light one first, to hold in the other hand?
* [ID s6_c1_a &Please]
  NPC: Thank you. I'm nervous. It's a joke.
* [ID s6_c1_b &You? A light one?]
  NPC: Yes. It's a joke. I've never brought one to anybody before.
- NPC: At six the smoke alarm went off in our own kitchen. It was my toast.
CMD # pause=2
NPC: We were there very quickly.
* [ID s6_c2_a &HA] # charEmoji=joy
  NPC: It worked! I'm going to go and tell Stig that it worked outside the building.
* [ID s6_c2_b &Obi. Was that your first?]
  NPC: My first this year. Our chief has entered it in the log. "06:04, toast. 06:09, Okafor, joke."
* [ID s6_c2_c &I've heard better]
  NPC: I'm sure. But I was there when this one was born, so I can't be fair.
- NPC: Now the other hand.
NPC: Rope Street 14, third floor, the second of March. A landing with four doors, and you can't see your own glove.
NPC: You begin on the left. You keep one hand on the wall. I've taught that to others, it's right.
* [ID s6_c3_a &I'm listening]
  NPC: I know. I can feel it from here. Thank you.
* [ID s6_c3_b &Take it one door at a time]
  NPC: Yes. That's the only way they come.
- NPC: Behind the first there were coats. In smoke a coat is a person. I took hold of every one of them.
NPC: Behind the second there was a bath. Behind the third was Mrs Lund, on the floor, with her hat on.
NPC: I carried her down. She's seventy-four. She weighs as much as a big dog.
* [ID s6_c4_a &And the fourth door?]
  CMD # pause=4
* [ID s6_c4_b &...]
  CMD # pause=4
- NPC: Behind the fourth was Teo. He was twenty-six, and he'd rented the room on the Monday.
NPC: When I came back up, there were no stairs. # fillBar=choose_right_emoji
* [ID s6_c5_a &Oh, Obi]
  CMD # pause=3
  NPC: Yes. That's what there is to say. I'm glad it was you who said it.
* [ID s6_c5_b &You couldn't have known]
  NPC: Everybody's written that to me, with a stamp on it. I'm not angry with the left. But I do look at it.
* [ID s6_c5_c &You were alone up there?]
  NPC: My partner had the hose at the foot of the stairs. That's right, too. It was all done right. I'd hoped for a mistake.
- NPC: Had I begun on the right, he'd have been the first. Then I'd be telling you about Mrs Lund.
NPC: She writes to me, every month. "Dear Mr Okafor, I have something for you. Please come."
* [ID s6_c6_a &Have you been?]
  NPC: No. I know what it is. It's thanks. I'd have to hold out my hand for it.
* [ID s6_c6_b &Maybe it's cake]
  NPC: The cake comes by post. I serve it to the watch, and say that I bought it. That's the other thing that isn't true.
* [ID s6_c6_c $price_1 &She's alive. Let her say it.] # charEmoji=pleading_face
  CMD # pause=3
  NPC: You say that so simply. I'm going to put it where I keep the bread knife. I'll see it every day.
- NPC: That was today's. How are you now? I'd like to know, I put that in your hands before breakfast.
* [ID s6_c7_a &I'm glad you told me] # charEmoji=heart
  NPC: I feel as one does after carrying a wardrobe. I'm trembling, and there's so much room.
* [ID s6_c7_b &I need a coffee and a wall to look at]
  NPC: Please take both. I'll look at one here. It's yellow.
- NPC: I'm going to sleep now, if I can. After that I'd like to talk to you about something much nicer, and it has a date in it.
CMD # statusInactive=minutes:360
-> S7

=== S7
CMD # statusOnline
Narrator: Tuesday, ten past six in the evening. The fog has gone out to sea.
NPC: I slept! Thirty hours, with my boots on. My neighbour thought that I'd moved out.
* [ID s7_c1_a &I'm so glad] # charEmoji=happy
  NPC: So am I. I'd forgotten that one wakes up hungry.
* [ID s7_c1_b &In your boots?]
  NPC: I sat down on the bed to take them off. Then it was Tuesday.
- NPC: Now to the nice thing. I've written it down, because I don't want to say it by accident.
NPC: I'd like to kiss you.
CMD # pause=2
NPC: I'm telling you on a Tuesday, so that you have until Friday to object. # fillBar=choose_right_emoji
* [ID s7_c2_a &No objections] # charEmoji=blush
  NPC: Please don't hurry. There are three whole days, and I'd like to enjoy each of them.
* [ID s7_c2_b &And if I object on Thursday?]
  NPC: Then there'll still be supper on Friday, and I'll be very good company.
* [ID s7_c2_c $price_2 &Why not today?] # charEmoji=flushed
  CMD # pause=3
  NPC: I've just stood up. I've sat down again. I'm on duty in twenty minutes. What have you done to me?
- NPC: Friday is my night in the kitchen, and visitors are allowed until ten. There's a form. I've filled it in.
NPC: Under "purpose of visit" I wrote "soup". The chief crossed it out and wrote "at last".
* [ID s7_c3_a &I like Corrie] # charEmoji=joy
  NPC: So do I. My coat still hangs on its hook, and she dusts it. I saw her once, and went out again quietly.
* [ID s7_c3_b &What should I wear?]
  NPC: Something that may smell of onions for the rest of its life.
- NPC: May I tell you how the sentence went on? The one that the bell cut off.
NPC: "I'd like to cook you something that I don't have to divide by nine."
* [ID s7_c4_a &Then why is it soup for nine on Friday?]
  NPC: Because they all want to see you. I've said they may look while they eat.
* [ID s7_c4_b &That was worth waiting for] # charEmoji=heart
  NPC: I'd kept it warm.
- NPC: I've told the baker, too, that I'd like to kiss somebody on Friday. He gave me a poppy-seed roll, and then he took it back.
* [ID s7_c5_a &Is there anybody left who doesn't know?]
  NPC: The fish market. I'm going there tomorrow.
* [ID s7_c5_b &A wise man]
  NPC: He's been married for forty years. I took notes.
- NPC: I have a picture for you. You may leave it closed. Corrie's sister took it at the lake, and I nearly threw it away.
CMD # image=obip4 # playerEmoji=(flushed,choose_right_emoji)(heart_eyes,choose_right_emoji)
* [ID s7_c6_a &Why would you throw that away?]
  NPC: I've got nothing in my hands there, no ladle and no hose. I didn't know what I was for.
* [ID s7_c6_b &I'd like to file an objection. Friday's too far.] # charEmoji=flushed
  NPC: I've received it. It's been passed to the highest authority, and he's blushing.
- NPC: I'd like to ask you something as well, so that I'm not the only one with wishes. What do you want?
* [ID s7_c7_a &To be looked after, for one evening]
  ~ care = 1
  NPC: Then you're not going to touch a single spoon. I'm writing it on the board.
* [ID s7_c7_b &To be useful]
  ~ useful = 1
  NPC: Then there are carrots, and I'll find you an apron. I like standing beside people.
* [ID s7_c7_c &To hear the end of things]
  ~ ends = 1
  NPC: I'll try. In that house it's hard. But I'll say the ends first, if I have to.
- NPC: I'll have that with me until Friday. Now I need to peel.
CMD # statusInactive=minutes:420
-> S8

=== S8
CMD # statusOnline
Narrator: Thursday, twenty past four. In the yard somebody's sitting in the fire engine, with the windows up. It isn't going anywhere.
NPC: I've done harm with a true thing today. I'd like you to know it from me.
* [ID s8_c1_a &What happened?]
  NPC: It was one word, and it was at breakfast.
* [ID s8_c1_b &To whom?]
  NPC: To Stig. He was buttering my toast.
- NPC: On Monday he has his test. After that he may go in first. He asked me, "Am I ready?" And I said, "No."
NPC: He's been sitting in Number Two since then. He's locked it. He's got the key and my sandwiches.
* [ID s8_c2_a &Was it true?]
  NPC: Yes. He holds his breath when it gets dark. One can't do that for twenty minutes.
* [ID s8_c2_b &Just "no"?]
  NPC: Just "no". I heard it land. It was quite a small sound, like a spoon.
- NPC: And he's good at so much. He's the only one who talks to the people on the pavement. He carries hoses like babies.
* [ID s8_c3_a &Have you told him that?]
  CMD # pause=3
  NPC: I was going to, on Monday. When he'd passed.
* [ID s8_c3_b &You were saving it up]
  CMD # pause=4
  NPC: Yes.
- NPC: I said the hard one straight away, and kept the kind ones for later. I've understood my own rule the wrong way round. # fillBar=choose_right_emoji
* [ID s8_c4_a &Then go and say them now] # charEmoji=heart
  NPC: He can't hear me. The glass is made for fires.
* [ID s8_c4_b &It's still Thursday]
  NPC: It is! You're right. There are whole hours of it. But he can't hear me, the glass is made for fires.
* [ID s8_c4_c $price_1 &You can't say it. Can you write it?] # charEmoji=happy
  CMD # pause=2
  NPC: You're wonderful. I've got a bucket.
- NPC: I'm going to write it on the windscreen, in foam.
CMD # pause=5
NPC: I've written everything. It took both sides and the mirrors.
CMD # pause=2
NPC: I've just noticed that he's reading it from the inside.
* [ID s8_c5_a &Backwards] # charEmoji=joy
  NPC: His lips are moving. He's got as far as "seibab".
* [ID s8_c5_b &What's he doing?]
  NPC: He's turned his head right round to the side. I've turned mine too, to keep him company.
- CMD # pause=3
NPC: He's switched on the wipers.
* [ID s8_c6_a &Oh no]
  CMD # pause=3
* [ID s8_c6_b &Give him a moment]
  CMD # pause=3
- NPC: No, it's all right. He only wanted to see me. He's wound the window down, by the width of a hand.
NPC: He said, "You're not ready either."
CMD # pause=5
* [ID s8_c7_a &What did you say?]
  NPC: I said, "No. I'm not." It's the first time I've said it in this yard. Then he gave me half of my sandwich.
* [ID s8_c7_b &That must have hurt] # charEmoji=pleading_face
  NPC: Yes. And it was like a window being opened in a room where everybody's been so polite.
- NPC: We've sat in the engine together for an hour, and practised breathing out. The in comes by itself, I'd never noticed.
NPC: Now I'm afraid that I've been saving things up with you as well. May I?
* [ID s8_c8_a &Please] # charEmoji=blush
  NPC: Thank you. I'm breathing out first.
* [ID s8_c8_b &How many are there?]
  NPC: They came to a bucketful. I'll begin with the top ones.
- NPC: You ask a second question. Most people stop after the first.
NPC: When your name lights up, I stand differently. Corrie noticed it from behind.
NPC: And I think about your mouth, at work, with hot pans.
* [ID s8_c9_a &I've got one too: you make me want to be honest] # charEmoji=heart
  CMD # pause=3
  NPC: I'm going to need a sandwich.
* [ID s8_c9_b &Tomorrow you can think about it from closer up] # charEmoji=flushed
  CMD # pause=2
  NPC: I've burnt the onions. I want you to know that I'm not sorry.
* [ID s8_c9_c &Mind the pans]
  NPC: I've moved one step back. It's no use, you're here as well.
- NPC: There's one night left in which to object. Sleep well. I'll be the one lying awake and breathing out.
CMD # statusInactive=minutes:480
-> S9

=== S9
CMD # statusOnline
Narrator: Friday, a quarter to seven in the evening. On the station's door there's a paper heart with a boot print on it.
NPC: The heart is from Stig. He stepped on it while he was putting it up. Do you still want to come?
* [ID s9_c1_a &I'm at the gate] # charEmoji=happy
  NPC: I can see you! I'm the one who's dropped the colander.
* [ID s9_c1_b &Is it too late to object?]
  NPC: It's never too late. Not even halfway. Please remember that, I mean it.
- NPC: Come in by the small door. Mind the hose.
CMD # startCutscene # cutscene_id=obid1 # type=date_obid1_call
CMD # changeBG=supper # duration=1.5
Narrator: A kitchen with nine hooks and one very large pot. Eight people are studying the ceiling.
CMD # showNPC # emotion=shy
NPC: You're here. I'd prepared more than that. # emotion=laugh
* [ID s9_c2_a &Hang your coat on the free hook]
  CMD # action
  Narrator: It hangs beside a fireman's coat without a speck of dust. Nobody says anything. Somebody passes you a spoon.
* [ID s9_c2_b &"Good evening, everybody"]
  Narrator: Eight people say good evening at once. One of them is already eating.
- {care: NPC: Sit down. You're not touching a thing. It's on the board.}
{useful: NPC: I've saved you the carrots. All the good ones.}
{ends: NPC: The end is lemon. I wanted you to know that first.}
Narrator: He fills a bowl, tastes, adds lemon, and puts it in front of you with both hands.
Narrator: Then the bell goes.
Narrator: Eight chairs. Eight spoons. The pole hums. His right hand has gone to the clean coat on the hook.
Narrator: Corrie stands in the doorway and waits. One second. Two. Then she nods, and runs.
NPC: I thought that tonight, with you here, it might # emotion=sad
* [ID s9_c3_a &Take his hand off the coat, and keep it]
  CMD # action
  Narrator: It's cold. It's the only cold thing in this kitchen. It takes a while.
* [ID s9_c3_b &Turn off the gas]
  CMD # action
  Narrator: Now it's so quiet that you can hear nine bowls steaming. He laughs, once, and wipes his eyes with a tea towel.
- NPC: It's Friday. # emotion=shy
NPC: I'd understand if you objected now. # emotion=neutral
* [ID s9_c4_a &Kiss him]
  CMD # action
  Narrator: He tastes of lemon. He kisses as he writes: he means it, and he waits for the answer.
* [ID s9_c4_b &"I object to the apron"]
  Narrator: He has it off in a second. It lands in the soup. Neither of you goes to look.
* [ID s9_c4_c $price_3 &Pull him closer by the braces]
  CMD # action
  Narrator: The left one gives way at once. He says your name against your neck, and a pan lid rolls through the whole kitchen.
- Narrator: Later you put plates over the plates, the two of you. He knows where each of them sits.
CMD # endCutscene # type=date_obid1_end # progressPoints=40
Narrator: A quarter past eleven. Eight bowls are standing upside down in the rack.
NPC: They're all back, and they've eaten it cold. Stig says that you have a kind face, and that he'd save you a potato.
* [ID s9_c5_a &I'd like to do that again] # charEmoji=blush
  NPC: The soup, the silence or the other thing? I'd like all three.
* [ID s9_c5_b &How are you, honestly?]
  NPC: Happy, and ashamed, and my knees are weak. I didn't know that they'd all fit.
- NPC: There's one more thing about Rope Street. I couldn't say it while I was looking at you.
NPC: When I had Mrs Lund over my shoulder, there was knocking, from behind the fourth door.
CMD # pause=3
NPC: I called out, "I'll be right back."
CMD # pause=4
* [ID s9_c6_a &That's why you never promise] # charEmoji=pleading_face
  CMD # pause=2
  NPC: Yes. "I intend to write at ten past eight." It's the most that I dare.
* [ID s9_c6_b &You meant it]
  NPC: With my whole heart. It was still the last thing that anybody ever said to him, and it wasn't true.
* [ID s9_c6_c &...]
  CMD # pause=3
  NPC: Thank you for not being quick.
- NPC: So now I say what's true, as long as somebody's there to hear it. That's the whole decision. # fillBar=choose_paid_price_1
NPC: I'd like to go to bed with a better sentence than that. Will you give me one?
* [ID s9_c7_a &I was glad when your name came up] # charEmoji=heart
  CMD # pause=3
  NPC: That one. Yes. I'll sleep on that side.
* [ID s9_c7_b &You make very good soup]
  NPC: I do, don't I? I'm going to lie there and agree with you.
* [ID s9_c7_c $price_2 &Next time, leave the apron off from the start] # charEmoji=flushed
  NPC: I've gone to stand in the yard, in my shirt. It's raining. It isn't helping.
- CMD # pause=3
NPC: There's a letter on my bed. It isn't the end of the month.
NPC: "Dear Mr Okafor. You think that I want to thank you. I don't.
NPC: I was on your shoulder, and I heard him answer you."
CMD # pause=4
NPC: He answered?
CMD # statusOffline
-> END

VAR player_name = "base"
VAR character_name = "Florin"
VAR character_name_short = "Florin"
VAR hole = 0
VAR filled = 0
-> S9

=== S9
CMD # statusOnline
Narrator: April.
NPC: Currently: upright. Both legs. One of them forecasts the weather now, and it's always wrong.
NPC: I've had my punishment. It's in two parts. Part one: forty real people. I have to ask them myself, at their doors.
NPC: I'm at the first gate. The same gate. I've been here so long that a hen has got used to me.
* [ID s9_c1_a &What are you going to say?]
  NPC: "There's a hole up the hill. It's quite dry."
  Player: That's describing.
* [ID s9_c1_b &Open the gate, Florin]
  NPC: It might be a private gate.
- NPC: Give me the words. Short ones, I'll be out of breath.
* [ID s9_c2_a &"I need you to lie in a hole"]
  ~ hole = 1
  NPC: That's what a murderer would say. Right. Going.
* [ID s9_c2_b &"I can't do this on my own"] # charEmoji=weary_face
  NPC: Ugh. It's so true, it's like raw onion. Right. Going.
* [ID s9_c2_c $price_2 &Say it as you said it to me on the Stairs] # charEmoji=heart
  NPC: That one's yours. I'll give her a cheaper one. Going.
- CMD # pause=5
NPC: She said "At last". She's been watching me from the kitchen since last spring. She thought I was after the hen. # fillBar=choose_paid_price_1
NPC: She's got five children, and she wants to know how long she's allowed to stay in the hole.
CMD # image=florinp5 # playerEmoji=(clapping_hands,choose_right_emoji)(heart_eyes,choose_right_emoji)
NPC: That's the face of a man who has asked for something. I've had to have tea.
* [ID s9_c3_a &Thirty-nine to go] # charEmoji=face_with_rolling_eyes
  NPC: You're a hard base.
* [ID s9_c3_b &I'm proud of you] # charEmoji=blush
  NPC: Stop it, there's a hen watching.
- Player: And part two?
NPC: Berta's hip won't do the mountain. So somebody else has to walk behind the dog at the exam.
NPC: Somebody has to search.
NPC: I've got a lot of gates to do. Tomorrow, base.
CMD # statusInactive=minutes:1200
-> S10

=== S10
CMD # statusOnline
Narrator: The next evening, half past seven. It's still light.
NPC: Fifty-two! They're stopping me in the street. The priest wants a crevasse.
{hole: NPC: I used your sentence on all of them. It's on a poster now, outside the shop.|NPC: I told all of them the truth. It gets no easier, but you do get cake.}
NPC: We put six out today. Waffle visited each of them, saw that they were having a lovely time, and left.
* [ID s10_c1_a &Not one bark?]
  NPC: Once, at the postman. He wasn't taking part. It turns out his wife's left.
* [ID s10_c1_b &You need unhappier volunteers] # charEmoji=joy
  NPC: I tried! I took away the priest's cushion. He said it was good for him.
- NPC: So she's the best dog in the Combs, and she'll fail. And without the badge she isn't allowed on a real search.
NPC: The night with me was against the rules. Berta said she was taking her for a walk. With thirty people.
Player: And how were you, behind her?
NPC: Oh, fine. I knew where they all were. I dug the holes.
NPC: At the exam I won't. The examiner hides them himself, anywhere on the Ladle.
CMD # audio_message=florinv3 # playerEmoji=(heart,choose_right_emoji)(pleading_face,choose_right_emoji)
NPC: That was three in the morning. It's mostly about a pillow.
* [ID s10_c2_a &It isn't about a pillow] # charEmoji=blush
  NPC: No. But the pillow is bad too.
* [ID s10_c2_b &What's the worst part of searching?]
  NPC: When you're lost, you know where you are. It's everybody else who doesn't. I had the easy end for twelve years.
- NPC: We have to supply the body. Somebody from outside the valley, whom the dog has never found.
NPC: Berta said she knows of somebody she's never found five times.
NPC: I said absolutely not. I said anybody but. I was quite loud. And Berta looked at the dog, and said "Good".
* [ID s10_c3_a &I'll do it, if you ask] # charEmoji=heart
  NPC: I was afraid of that. I've had so much practice.
* [ID s10_c3_b &Why anybody but me?]
  NPC: Because I can mislay a priest.
* [ID s10_c3_c $price_3 &I'd like to hear you coming, for once] # charEmoji=heart
  NPC: That's unfair. That's my own best bit.
- CMD # pause=4
NPC: Will you go up a mountain tomorrow, and not tell me where. # fillBar=choose_paid_price_2
Player: Yes.
NPC: Two pairs of socks. I mean it. I'm going to go and pack you far too much.
CMD # statusInactive=minutes:1200
-> S11

=== S11
CMD # statusOnline
Narrator: Seven in the morning, outside the rescue hut. Fog in the valley. None up here, so far.
CMD # image=florinp6 # playerEmoji=(sunglasses,choose_right_emoji)(heart,choose_right_emoji)
NPC: That's your rucksack. I'm carrying it as far as they let me. There are three soups in it.
* [ID s11_c1_a &How are you feeling?] # charEmoji=sweat_smile
  NPC: Very well, thank you.
  Player: Oh dear.
* [ID s11_c1_b &Who am I today? I need a story.] # charEmoji=flushed
  NPC: I tried all night. You keep coming out as you.
- NPC: The examiner wants our phones. He's got a stopwatch. Don't be comfortable! No, do. Oh, God.
CMD # startCutscene # cutscene_id=florind3 # type=date_florind3_call
CMD # changeBG=hut # duration=1.5
Narrator: Above the hut, in old snow. The examiner puts you under a slab of rock, brushes out your tracks and goes away.
Narrator: You're warm, dry and full of soup. No dog of any principle would bark at you.
Narrator: After twenty minutes the fog comes up. First the valley goes, then your boots.
Narrator: Far below, somebody is calling your name. It's not a good performance. It cracks in the middle.
* [ID s11_c2_a &Bite your sleeve, so as not to answer]
  CMD # action
  Narrator: It's the rule. You hadn't known that this end was hard as well.
* [ID s11_c2_b &Count the calls]
  CMD # action
  Narrator: At thirty you lose count. In between, quite clearly, he apologises to a rock.
- Narrator: Fifty minutes. A tiny bell, going the wrong way, at a stroll.
Narrator: Then his voice, not calling any more. Just talking. "Waffle. I can't do it. Please. Help."
Narrator: The bell stops.
Narrator: It turns round.
Narrator: She comes through the fog like a thrown boot, sits down on your stomach and barks. Not at you. Over her shoulder.
CMD # showNPC # emotion=sad
NPC: There you are. There you are. Every rock was you. # emotion=sad
* [ID s11_c3_a &Hold out your arms]
  CMD # action
  Narrator: He comes in under the slab on his knees. He's wet through, and shaking so that the bell rings.
* [ID s11_c3_b &Give him the third soup]
  CMD # action
  Narrator: He holds it with both hands, and your hands too, so nobody gets any.
* [ID s11_c3_c $price_3 &Warm him up, mouth first]
  CMD # action
  Narrator: It isn't in the manual. The dog, who is between you, puts up with it.
- NPC: But you were fine. You didn't need finding. Why did she...? # emotion=surprised
Narrator: The dog looks at him. She has had to explain so much to this man.
NPC: Oh. I did. I needed you found. # emotion=shy
Narrator: Somewhere in the white a stopwatch clicks. "Fifty-seven," says a voice. "Could the handler get off the casualty."
CMD # endCutscene # type=date_florind3_end # progressPoints=40
Narrator: Evening. Your boots are drying upside down.
NPC: She's got the badge. She's tried to eat it.
NPC: Berta wore the good jacket. She says that's all a handler is for: to mind so much that the dog notices. # fillBar=choose_paid_price_2
NPC: She says I'll be sick before every search for thirty years, and I'll be the best she's had. Then she gave me the lead.
NPC: I'm going to sleep until tomorrow. In a bed, like an amateur.
CMD # statusInactive=minutes:1140
-> S12

=== S12
CMD # statusOnline
Narrator: May. In the big park the rhododendron's in flower.
NPC: Currently: the van. We've had our first real one.
NPC: Four in the morning, a woman who'd gone after her goat. Her husband stood by the van and thanked us.
* [ID s12_c1_a &And?]
  NPC: Twenty-five minutes. She said sorry to be a bother, and I ran. She'll keep the toes.
* [ID s12_c1_b &Were you sick?]
  NPC: Only once! Waffle waited. Then she found her in twenty-five minutes. The goat was at home.
- NPC: The mother of five has taken over my old job. She takes a book. We're under orders not to hurry.
CMD # image=florinp7 # playerEmoji=(hot_face,choose_right_emoji)(heart_eyes,choose_right_emoji)
NPC: That's me after a bath. I found a larch needle from last year.
NPC: I've got a week off in July. The sixth tooth is still there, with the hole in it. I'd like to turn round and have it work.
NPC: Will you come? Look at that. Straight out. No bush, no bus.
* [ID s12_c2_a &Yes. And we fill in the card.] # charEmoji=heart
  ~ filled = 1
  NPC: It's in the box already. Berta's corrected the spelling.
* [ID s12_c2_b &I'll moan the whole way]
  NPC: Promise? I'll take the blisters, you do the wind.
* [ID s12_c2_c $price_3 &One shelf, one sleeping bag. I've read about weight.] # charEmoji=fire
  CMD # pause=3
  NPC: That's just sound mountaineering. I've gone red for an unrelated reason.
- {filled: NPC: Under "purpose of trip" I put your name. She left that.|NPC: I've even done the card. Under "purpose of trip" I put your name.}
NPC: And now I'd like to make a complaint. I've been saving it up.
CMD # audio_message=florinv4 # playerEmoji=(heart,choose_right_emoji)(smiling_face_with_hearts,choose_right_emoji)
NPC: In short: you live too far away, your feet are cold, and I can't look at a view any more without wanting to hand it to you. # fillBar=choose_paid_price_2
NPC: It's ruined the mountains. They were perfectly good mountains.
* [ID s12_c3_a &You've done the same to my whole town] # charEmoji=heart
  NPC: Have I? The whole town? I've never done so much damage.
* [ID s12_c3_b &You snore, and you've got moss in your ears] # charEmoji=joy
  NPC: Go on. Don't stop. Do the knees.
- NPC: Waffle's asleep on my foot. It's gone dead. The heater's broken, and there's a post bus to you in ten minutes, and I'm getting it.
Player: How are you, Florin?
CMD # pause=4
NPC: Terrible, {player_name}. Never been worse.
CMD # statusOffline
-> END

VAR player_name = "you"
VAR character_name = "Jonas"
VAR character_name_short = "Jonas"
-> S1

=== S1
CMD # statusOnline
NPC: Morning! I wrote you 900 words last night and a tree ate them, so, in short: hello, no, a fox, and I like your face.
NPC: PS: I only have a signal on the ridge, at eight and at six. Please ask everything at once!
* [ID s1_c1_a &What was the "no"?]
  NPC: "Wouldn't you rather be alone?" Everybody asks, so I'd put it in already.
* [ID s1_c1_b &How does a tree eat 900 words?] # charEmoji=joy
  NPC: It fell on the mast! PS: the tree's fine. PPS: it was owls, mostly.
* [ID s1_c1_c &What about the fox?]
  NPC: It saw me fall off the hut. I think it's told another fox.
- NPC: There's a forest up here that nobody may touch, not one twig, because of one single owl! She's that rare! Three experts have heard her!
Player: Have you seen her?
NPC: You don't see owls, you hear them! That's the wonderful thing, there's absolutely nothing to look at!
* [ID s1_c2_a &What does she sound like?] # charEmoji=happy
  NPC: I'll record her tonight! She usually comes when I've had my tea.
* [ID s1_c2_b &What if she moves out?]
  CMD # pause=3
  NPC: Then there's a road. And a hotel with a slide. PS: she isn't moving out.
* [ID s1_c2_c $price_1 &I'd sit there with you and look at nothing] # charEmoji=blush
  NPC: I have a log for that! PS: it's a log for two. I've never had to test the second half.
- Player: I've got people coming round on Saturday.
NPC: How nice! You'll have to tell me afterwards how it was! PS: have fun!
* [ID s1_c3_a &Jonas. Would you like to come?] # charEmoji=happy
  CMD # pause=3
  NPC: To the party?
* [ID s1_c3_b &That was the beginning of an invitation]
  CMD # pause=3
  NPC: Who for?
- NPC: People tell me about parties when they're over. They think I'd rather be up here. I've heard about some very good ones. # fillBar=choose_wrong_free
NPC: Yes! PS: yes. PPS: what do people wear to a party? Exactly, please.
CMD # image=jonasp1 # playerEmoji=(heart_eyes,choose_right_emoji)(hugging_face,choose_right_emoji)
NPC: This is the jacket. I've had it since school. It's been through rain, a fire and a mayor.
* [ID s1_c4_a &Wear exactly that] # charEmoji=blush
  NPC: With the rucksack or without? I've never seen myself from behind.
* [ID s1_c4_b &What else is there?]
  NPC: One with reflectors! PS: that's more for when you want to be found.
- NPC: The sun's nearly on the mast, then it goes to sleep. Until six! PS: should I bring a p
CMD # statusInactive=minutes:600
-> S2

=== S2
CMD # statusOnline
NPC: ie!
NPC: That's the end of this morning. Evening! I've baked two to be on the safe side. One's fine, and the fox says thank you.
NPC: And I've got her! It was dark early, I'd had my tea, and there she was! PS: turn it up!
CMD # audio_message=jonasv1 # playerEmoji=(clapping_hands,choose_right_emoji)(face_with_monocle,choose_right_emoji)
* [ID s2_c1_a &Tell her she has a beautiful voice] # charEmoji=flushed
  CMD # pause=2
  NPC: I'll pass it on.
* [ID s2_c1_b &Was she very close?] # charEmoji=flushed
  NPC: You could say that!
- NPC: She's hard to record, though! I breathe in, and she stops!
Player: She stops every time you breathe in.
CMD # pause=4
NPC: She's very considerate.
NPC: About Saturday! What do I talk about? Not owls, I know.
* [ID s2_c2_a &Owls are fine] # charEmoji=blush
  NPC: You say that now! PS: thank you.
* [ID s2_c2_b &Ask people what they do]
  NPC: All of them? PS: I'm making a list.
* [ID s2_c2_c $price_2 &Stand next to me. I'll do the talking.] # charEmoji=heart
  CMD # pause=2
  NPC: I'm good at that! I've done ten years next to trees! PS: you're better. PPS: don't tell the trees.
- CMD # startCutscene # cutscene_id=jonasd1 # type=date_jonasd1_call
CMD # changeBG=supper # duration=1.5
Narrator: Saturday, ten to seven. Your kitchen. In the doorway stands a pie, and behind it Jonas.
CMD # showNPC # emotion=shy
NPC: I was early, so I walked round the house four times. Your neighbour has waved at me twice. # emotion=shy
* [ID s2_c3_a &Take the pie]
  CMD # action
  Narrator: He forgets to let go. You carry it to the table together, sideways, like a sofa.
* [ID s2_c3_b $price_2 &Hug him, pie and all]
  CMD # action
  Narrator: It's a wide pie. He smells of smoke and apples, and holds his breath until you've finished.
- Narrator: By nine there are fourteen people. He has shaken hands with all of them, and with a man who only came to return a drill.
Narrator: Somebody hears the word ranger. "Do us an owl!"
NPC: I can't do owls. # emotion=surprised
Narrator: He says it to the oven.
Narrator: Half past one. They've all gone home. He has washed up, and put the chairs on the table, legs in the air.
NPC: So this is how it was. # emotion=smile
* [ID s2_c4_a &Nearly. There's one more part.]
  Narrator: You show him the part. He has a chair in one hand and doesn't put it down until it's over.
* [ID s2_c4_b &Give him the last piece of pie]
  CMD # action
  Narrator: He cuts it in half. Then he looks at your mouth, and at the pie, and gets the order right.
- NPC: Exactly like that? Or are there other ways? # emotion=flirty
CMD # endCutscene # type=date_jonasd1_end # progressPoints=25
Narrator: Sunday, six in the evening. Your kitchen has never been so tidy.
NPC: Home! It snowed, I'm fine, I told the fox everything, and there was a letter under the door.
NPC: The three experts are coming back. On Thursday, for a second recording, with a new microphone. It can hear moss.
* [ID s2_c5_a &But that's good, isn't it?]
  NPC: It's wonderful! I've been sitting on the stairs for an hour.
* [ID s2_c5_b &Will she sing for them?]
  CMD # pause=3
  NPC: She'd have to. Wouldn't she.
- NPC: PS: you said she stops every time I breathe in.
CMD # pause=4
NPC: PPS: she isn't considerate. # fillBar=choose_wrong_free
CMD # statusOffline
-> END

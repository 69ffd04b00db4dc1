VAR player_name = "my sitter"
VAR character_name = "Leander"
VAR character_name_short = "Leander"
VAR kitchen = 0
VAR door = 0
VAR bed = 0
-> S7

=== S7
CMD # statusOnline
Narrator: Monday, ten past nine in the morning. Clear, cold light. Somebody has scrubbed a palette right down to the wood.
NPC: Please keep still. Today it's the mouth.
* [ID s7_c1_a &Are you sure?]
  CMD # pause=3
  NPC: No. I've sharpened a dozen pencils for it.
* [ID s7_c1_b &Good morning to you, too]
  NPC: Good morning. Forgive me. I've been awake since the light was. I've said good morning to you four times already.
* [ID s7_c1_c &I've just put butter on it]
  CMD # pause=3
  NPC: Leave it there for a moment. That's a lovely highlight.
- NPC: I need you to tell me about it. I've only met it in the dark. That's no help at all, it just makes my hands warm.
* [ID s7_c2_a &It goes up on one side before I've understood the joke]
  NPC: Before. So it's cleverer than you are. I'd suspected as much.
* [ID s7_c2_b &It's got a crack in it, from the wind] # charEmoji=pleading_face
  NPC: Don't put anything on it. No. Do put something on it. I'm a monster. Put something on it.
* [ID s7_c2_c $price_1 &It misses you]
  CMD # pause=4
  NPC: I've drawn that. It was a line, and it went right off the paper.
- NPC: I've done it seven times this morning. I'm scraping them off again. Do you know whose it is, each time?
* [ID s7_c3_a &Vera's]
  CMD # pause=3
  NPC: My hand simply goes home.
* [ID s7_c3_b &Take your time]
  CMD # pause=3
  NPC: You're the first one who says that, and is sitting for me.
- CMD # image=leanderp5 # playerEmoji=(pleading_face,choose_right_emoji)(heart,choose_right_emoji)
NPC: This is what seven mouths look like, afterwards. Most of them are on my sleeve.
* [ID s7_c4_a &What would happen if you got it right?]
  CMD # pause=4
  NPC: You'd look at it. You'd say, "That's me." # fillBar=choose_paid_price_1
* [ID s7_c4_b &You're afraid of a coat] # charEmoji=open_mouth
  CMD # pause=4
  NPC: It was grey. It had a hood. I could paint you that coat blindfold. # fillBar=choose_paid_price_1
- Player: Did she ever say why she went?
CMD # pause=5
NPC: I heard her on the stairs. And then I heard the tap, because I was washing the brushes.
* [ID s7_c5_a &Ask her]
  CMD # pause=5
  NPC: One doesn't write to somebody after six years, and ask about a coat.
* [ID s7_c5_b &You never asked] # charEmoji=sad_pensive_face
  CMD # pause=4
  NPC: I thought it was the answer. I've been painting it for six years.
* [ID s7_c5_c &I'll help you with the first sentence]
  CMD # pause=3
  NPC: I've got a first sentence. It says "Dear". I've been standing in front of it since nine.
- NPC: Where are you, when somebody goes? In the room. I'd like to know where I'd have to look.
* [ID s7_c6_a &In the kitchen. I'm washing something up.]
  ~ kitchen = 1
  CMD # pause=4
  NPC: So there are two of us at that tap.
* [ID s7_c6_b &At the door. I go as far as the mat.]
  ~ door = 1
  CMD # pause=3
  NPC: As far as the mat. I didn't know you could go as far as the mat.
* [ID s7_c6_c &In bed, with my face to the wall]
  ~ bed = 1
  CMD # pause=3
  NPC: Like one of mine. I'd have turned you round. Carefully, by the edges.
- NPC: I'm writing to her. By post. With a question mark. I've drawn it first, so that it stands well. # fillBar=choose_paid_price_1
* [ID s7_c7_a &It's a very good question mark] # charEmoji=blush
  CMD # pause=3
  NPC: It's only a curve and a dot.
* [ID s7_c7_b &And in the meantime?]
  CMD # pause=2
  NPC: In the meantime I'm going to have breakfast. I've read that people do that.
- NPC: The light's still good, and I'm stopping. You can
CMD # pause=4
NPC: Until the postman.
CMD # statusInactive=minutes:960
-> S8

=== S8
CMD # statusOnline
Narrator: Thursday, twenty-five past eleven in the morning. The post has been. On the stairs somebody's sitting with his coat on.
NPC: She's written back. By return.
* [ID s8_c1_a &Have you opened it?]
  NPC: No. I've looked at the writing for an hour. She still does her V like a bird.
* [ID s8_c1_b &Where are you sitting?] # charEmoji=open_mouth
  NPC: On the stairs. Third from the top. I don't know why. It seemed to be the place.
- NPC: Would you stay here while I read it? You needn't say anything.
* [ID s8_c2_a &I'm going quiet. From the outside in.] # charEmoji=pleading_face
  CMD # pause=6
* [ID s8_c2_b &...]
  CMD # pause=6
- NPC: "Dear Leander. I was cold."
CMD # pause=6
NPC: "You'd had the window open all winter, because of the turpentine. I put my coat on because I was cold."
* [ID s8_c3_a &Oh]
  CMD # pause=4
* [ID s8_c3_b &And then?]
  CMD # pause=4
- NPC: "I went outside, and sat down on the stairs, and thought, now he'll come and ask. I heard the tap. I sat there for an hour."
CMD # pause=5
NPC: "It was a very good mouth." # fillBar=choose_paid_price_1
* [ID s8_c4_a &She was sitting on the stairs] # charEmoji=sad_pensive_face
  CMD # pause=5
  NPC: Third from the top. There's a mark from a boot.
* [ID s8_c4_b &You got the brushes very clean]
  CMD # pause=5
  NPC: They were spotless. I remember being pleased about that.
* [ID s8_c4_c $price_2 &Come down to me, third from the top]
  CMD # pause=5
  NPC: I've moved over, for you. It's a narrow staircase. It'd do us good.
- NPC: So it wasn't the mouth. It was the window. Six years, twenty-six people, and I'd only have had to shut the window.
* [ID s8_c5_a &Or go as far as the stairs]
  CMD # pause=4
  NPC: It's thirteen steps. I've just gone and counted them.
* [ID s8_c5_b &Is it shut now?] # charEmoji=joy
  CMD # pause=3
  NPC: No! Good heavens. Wait.
  CMD # pause=3
  NPC: It's shut. It's quite a different room. You can hear the clock.
- {kitchen: NPC: You said you stand in the kitchen, and wash up. I want you to know I'd come in. I'd dry.}
{door: NPC: You said you go as far as the mat. I want you to know I'm practising. I've bought a mat.}
{bed: NPC: You said you lie there with your face to the wall. I want you to know I'd put a second blanket over you, first.}
* [ID s8_c6_a &I believe you] # charEmoji=blush
  CMD # pause=3
  NPC: That's a colour. I'll have to look for it.
* [ID s8_c6_b &Write that to her, too]
  CMD # pause=3
  NPC: I have. "I'm sorry about the draught." She's got two children now, and a stove. She says I'm to eat something.
- NPC: Do you know what I did then? I took up the brush, and did a mouth, on a rag. Just any one. It was somebody I've never seen. # fillBar=choose_paid_price_1
* [ID s8_c7_a &Your hand can do a second one]
  CMD # pause=3
  NPC: It was quite crooked. It was grinning. I've hung it up over the sink.
* [ID s8_c7_b &Show me the hand] # charEmoji=smirk
  CMD # pause=2
  NPC: I'd rather show you all of it. It's warm in here, at last. I've taken off three jumpers.
- CMD # image=leanderp6 # playerEmoji=(hot_face,choose_right_emoji)(heart_eyes,choose_right_emoji)
NPC: Come here tomorrow. Not by message. I'd like to ask you for the whole of you, with a coat.
* [ID s8_c8_a &Why with a coat?]
  CMD # pause=3
  NPC: Because there's got to be one there. Otherwise it isn't a risk.
* [ID s8_c8_b &And what do I say if it gets too much?]
  CMD # pause=2
  NPC: "Tea". It's always been "tea". I've bought a second cup. # fillBar=choose_right_emoji
* [ID s8_c8_c $price_3 &You can have me without a coat, too]
  CMD # pause=4
  NPC: I've got to open the window again.
- NPC: Ten o'clock. Fifth floor. You'll know the stairs, one of them's been sat on.
CMD # statusInactive=minutes:960
-> S9

=== S9
CMD # statusOnline
Narrator: Friday, two minutes to ten. Morning light on the fifth floor, all of it.
NPC: I can hear you on the stairs. You've just gone past her.
* [ID s9_c1_a &I said hello]
  CMD # pause=2
  NPC: I heard that, too.
* [ID s9_c1_b &I'm out of breath]
  NPC: Good. Then I'll get you with air in you.
- CMD # startCutscene # cutscene_id=leanderd2 # type=date_leanderd2_call
CMD # changeBG=atelier # duration=1.5
Narrator: A big room under the roof. Along the wall stand twenty-six people with their faces to the light. In the middle there's a chair.
CMD # showNPC # emotion=shy
NPC: Good morning. On the easel you're much smaller. # emotion=smile
* [ID s9_c2_a &Sit down]
  CMD # action
  Narrator: He closes the window. He does it with both hands, and looks to see if you've noticed.
* [ID s9_c2_b &Hang your coat over the chair]
  CMD # action
  Narrator: He looks at the coat like a dog he hasn't met. Then he moves the collar a little, so that it falls better.
* [ID s9_c2_c $price_3 &Undo the top button, and sit down]
  CMD # action
  Narrator: He picks up the brush by the wrong end. He paints with it for a while, and it isn't even bad.
- NPC: Please keep still. # emotion=neutral
Narrator: Your coat's hanging over the back. A tram goes by. He looks, he paints, he looks. It's like being read by somebody who moves his lips.
* [ID s9_c3_a &Look at his neck, where the blue is]
  CMD # action
  Narrator: There's a new bit. It's fresh. It's the colour of your shoulder.
* [ID s9_c3_b &Ask him if he's hungry]
  NPC: I don't know. I'd have to stop and look. # emotion=surprised
  NPC: Yes! Very! # emotion=laugh
- Narrator: Half past eleven. He's stopped. The brush is in the air. It's got only one place left to go.
NPC: If I do it now, you're finished. # emotion=sad
* [ID s9_c4_a &Then do it]
  Narrator: He nods. He doesn't move. The drop on the brush is getting heavier.
* [ID s9_c4_b &Say nothing, and go on breathing]
  CMD # action
  Narrator: He breathes with you. The drop on the brush is getting heavier.
- Narrator: It's cold in here, after all. Your foot's gone to sleep. And you'd like something warm.
* [ID s9_c5_a &Tea]
  Narrator: He lowers the brush at once. It's the rule. He looks at you as if you already had your coat on.
* [ID s9_c5_b &Stand up, and say "tea"]
  CMD # action
  Narrator: He takes a step back at once. It's the rule. Then he sees your coat. It's still on the chair.
- Narrator: You go to the stove in the corner. You fill the kettle. The tap runs, and he's listening to it.
Narrator: You're talking. About the stairs, the tram, that he's only got one spoon. You can't see him. You hear the brush.
* [ID s9_c6_a &Go on talking]
  CMD # action
  Narrator: You say the silliest thing that comes into your head. Behind you somebody laughs, and doesn't stop painting.
* [ID s9_c6_b &Come back with two cups]
  CMD # action
  Narrator: He takes his without looking. He's looking at you. He's got paint on the end of his nose.
- Narrator: Then he takes hold of the canvas, by the edges. And he turns it round.
Narrator: A chair. Your coat is hanging over it, and one sleeve is still swinging. The cushion still has you in it.
* [ID s9_c7_a &I'm not in it]
  NPC: No. You've only just got up. Anybody can see who it was. # emotion=smile
* [ID s9_c7_b &Look for a long time]
  CMD # action
  Narrator: Anybody who knows you would call your name now, and look towards the kitchen.
- NPC: The mouth's over there, at the stove. It was talking. I couldn't put it in, it would've been quiet. # emotion=smile
* [ID s9_c8_a &Wipe the blue off his neck]
  CMD # action
  Narrator: He keeps quite still. He's good at it, it turns out. Then he isn't, and the tea goes cold.
* [ID s9_c8_b &That's me]
  Narrator: He waits. You pick up your coat. And then you put it round his shoulders, because he's shaking.
- CMD # hideNPC
CMD # endCutscene # type=date_leanderd2_end # progressPoints=40
Narrator: Twenty past six in the evening. It's getting dark. You're sitting on the tram, with the ticket he bought you for afterwards.
NPC: I'm on the stairs. I went with you as far as the tram, and then I stood there. It looks quite different from outside, people going.
* [ID s9_c9_a &How?] # charEmoji=heart
  CMD # pause=3
  NPC: They wave. I'd never have thought it. They turn round, and wave.
* [ID s9_c9_b &I left my coat with you]
  CMD # pause=3
  NPC: I know. It's hanging over the chair. I keep looking from one to the other. # fillBar=choose_right_emoji
- CMD # image=leanderp7 # playerEmoji=(hot_face,choose_right_emoji)(smiling_face_with_hearts,choose_right_emoji)
NPC: I've gone back up. Behind the studio there's a room with a sofa. I'd forgotten that I live here, too.
NPC: I'm doing the others tomorrow. All twenty-six. They'll each get their own. And then I'm taking them home to their people, on the tram.
CMD # audio_message=leanderv2 # playerEmoji=(heart,choose_right_emoji)(hot_face,choose_right_emoji)
Player: Is there anything else?
CMD # pause=5
NPC: Yes. I've owed it to you since the first morning.
CMD # pause=4
NPC: You can move now.
CMD # statusOffline
-> END

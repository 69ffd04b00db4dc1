VAR player_name = "guest"
VAR character_name = "Julian"
VAR character_name_short = "Julian"
VAR sorry = 0
VAR work = 0
VAR listen = 0
-> S4

=== S4
CMD # statusOnline
Narrator: Tuesday, five past twelve. The calendar says: "Surprise. Duration: permanent."
NPC: Done! 1. Your café on Mill Lane. 2. It's mine. 3. That means it's yours, too. You never have to wait there again.
* [ID s4_c1_a &You've done WHAT?]
  NPC: Bought it. It took the whole morning. They had everything on paper.
* [ID s4_c1_b &Please tell me that's a joke]
  CMD # pause=2
  NPC: I only make them by accident. It's signed.
* [ID s4_c1_c &What do you mean, never have to wait?] # charEmoji=open_mouth
  NPC: Twenty minutes a coffee, for thirty years. I've worked it out. I've given you five months.
- NPC: There's a machine on its way. Forty seconds, with foam. I wanted to give you something you really like. I've got it in writing.
* [ID s4_c2_a &And what did Edda say?]
  NPC: She was very moved.
* [ID s4_c2_b &I liked it because of the twenty minutes] # charEmoji=sad_pensive_face
  CMD # pause=4
  NPC: That should have been in the brief.
- NPC: Edda cried, even. I'd put a good offer on the table. Above market. She looked at it for a long time, and then at the cups.
* [ID s4_c3_a &Julian. That wasn't being moved.]
  CMD # pause=5
  NPC: What else would you cry about, with that amount?
* [ID s4_c3_b &What exactly did she say?]
  CMD # pause=3
  NPC: "Then I can pay the roof." And, "I'll just wipe the counter."
* [ID s4_c3_c $price_1 &Come here. Sit down. And now say it once more, slowly.] # charEmoji=pleading_face
  CMD # pause=4
  NPC: I've bought an old lady's café while she was wiping the counter. Oh.
- CMD # pause=3
NPC: She gave me the keys. And then she went to hang up her apron, and there was only one hook. So she took it with her. # fillBar=choose_paid_price_1
* [ID s4_c4_a &How long has she had it?]
  NPC: Thirty-six years. I thought that was a selling point.
* [ID s4_c4_b &Where are you now?]
  NPC: In there. On a chair. I've hung up "Closed", because somebody came in and asked for her.
- NPC: I've taken a picture, to show you how nice it is. It hasn't come out the way I meant it.
CMD # image=julianp2 # playerEmoji=(pleading_face,choose_right_emoji)(face_with_monocle,choose_right_emoji)
* [ID s4_c5_a &You look like a customer whom nobody's serving]
  CMD # pause=3
  NPC: There's nobody here who could.
* [ID s4_c5_b &You did mean well]
  CMD # pause=3
  NPC: That's what they'll put on the building.
* [ID s4_c5_c &I'm angry with you] # charEmoji=sad_pensive_face
  CMD # pause=4
  NPC: Good. I'm glad somebody's saying it. Please don't stop yet.
- NPC: I can fix it. I'll give it back. Today. I've got the pen here.
* [ID s4_c6_a &Ask her first]
  NPC: Ask her what? It's a gift. Who says no to a
  CMD # pause=3
  NPC: Yes. Fine. I'll ask.
* [ID s4_c6_b &You can't press "undo" on her]
  CMD # pause=3
  NPC: There's always been an "undo". I've paid for it every time.
- NPC: What do I say to her? I need three points.
* [ID s4_c7_a &One. "I'm sorry."]
  ~ sorry = 1
  NPC: And two and three?
  Player: That's all of it.
* [ID s4_c7_b &"What needs doing?"]
  ~ work = 1
  CMD # pause=2
  NPC: Only that? With a question mark at the end? And then I stand there?
* [ID s4_c7_c &None. Go there and let her talk.]
  ~ listen = 1
  CMD # pause=3
  NPC: Until when?
- NPC: I'm walking. It's twenty-five minutes. I could take a taxi, but then I'd be there. # fillBar=choose_right_emoji
CMD # statusInactive=minutes:180
-> S5

=== S5
CMD # statusOnline
Narrator: Half past four in the afternoon. On Mill Lane somebody is reading a "Closed" sign for the second time.
NPC: I rang the bell. She's got one that goes "ding". I'd forgotten they do that.
* [ID s5_c1_a &And? Was she there?]
  NPC: In her dressing gown. In the middle of the day. She said she hadn't known what you wear for it.
* [ID s5_c1_b &What did you say?] # charEmoji=open_mouth
  CMD # pause=2
  NPC: I had it on a card. Then I saw her slippers.
- {sorry: NPC: I said "I'm sorry." Nothing after it. It was terribly short. She looked round to see if more was coming.}
{work: NPC: I said "What needs doing?" She thought about it for so long that I could hear her clock. I didn't look at mine.}
{listen: NPC: I didn't say anything. I stood there. She talked to me about her husband's ladder. I know everything about that ladder.}
* [ID s5_c2_a &That was the hard part]
  CMD # pause=2
  NPC: I thought so, too.
* [ID s5_c2_b &I'm proud of you] # charEmoji=flushed
  CMD # pause=3
  NPC: Please save that for later. I'm not finished yet.
- NPC: I gave it back. I'd had the paper drawn up. And she pushed it back over the table. With one finger.
NPC: "Then I'd owe you a roof," she said. "I've never owed anybody a roof."
* [ID s5_c3_a &But you don't want it back]
  NPC: That's what I said. She said, that's exactly the trouble with people like me.
* [ID s5_c3_b &So it can't be given back]
  CMD # pause=3
  NPC: No. I've bought things on five continents. This is the first one without a returns policy.
* [ID s5_c3_c $price_2 &You must smell of her kitchen by now. I'd like to check.]
  CMD # pause=3
  NPC: Of linseed oil. Her husband left a ladder. She made me feel a rung.
- NPC: So I sat there. I had nothing left. No point two. I think I was in that kitchen for an hour without being any use. # fillBar=choose_paid_price_1
* [ID s5_c4_a &What did you do?]
  NPC: I counted tiles. And then I noticed that the tap was dripping, and didn't buy a new one.
* [ID s5_c4_b &That's called a visit] # charEmoji=joy
  CMD # pause=4
  NPC: That was a visit? I thought they had a purpose.
- NPC: And then she offered me a job. She wasn't even looking at me.
CMD # audio_message=julianv2 # playerEmoji=(open_mouth,choose_right_emoji)(heart,choose_right_emoji)
* [ID s5_c5_a &She's hired you?!]
  NPC: On trial. I've never been on trial. I was always the trial.
* [ID s5_c5_b &In your own café?]
  NPC: It isn't mine. It only says so on the paper. Everybody there knows whose it is. The door knows.
- NPC: She's the boss, and I wash up. Until the roof's paid off. By her reckoning that's four years and two months.
* [ID s5_c6_a &And the machine with the foam?]
  NPC: It's going back. It was very hurt. It can send emails.
* [ID s5_c6_b &Can you wash up?] # charEmoji=joy
  CMD # pause=2
  NPC: I've watched a video. At double speed. That may have been a mistake.
* [ID s5_c6_c $price_1 &With your sleeves rolled up?]
  CMD # pause=3
  NPC: So I'm told. Is that relevant? You've gone quiet. Is that relevant?
- NPC: She says I can bring somebody. Nobody should be alone with the pans on their first evening. Would you come?
* [ID s5_c7_a &Is that an invitation with an end time?]
  CMD # pause=3
  NPC: No. It says "until it's dry". # fillBar=choose_paid_price_1
* [ID s5_c7_b &I'll bring a tea towel] # charEmoji=heart
  CMD # pause=2
  NPC: I was going to buy you one. I'll leave it. I'm leaving it. # fillBar=choose_paid_price_1
- NPC: She's opening again at five. Come when she's closed, round the back. There's nothing to ring there, you have to knock.
CMD # statusInactive=minutes:240
-> S6

=== S6
CMD # statusOnline
Narrator: Ten past nine in the evening. In the yard behind Mill Lane a window has steamed up.
NPC: I've got an apron. It's got "Edda" on it. I can't reach the bow.
CMD # image=julianp3 # playerEmoji=(joy,choose_right_emoji)(heart_eyes,choose_right_emoji)
* [ID s6_c1_a &I'm in the yard. I'm knocking.]
  CMD # pause=2
  NPC: I heard it! I heard it over the water!
* [ID s6_c1_b &Turn round, I'll tie it for you] # charEmoji=blush
  CMD # pause=2
  NPC: I'm standing with my back to the door. I've been standing like that since nine.
- CMD # startCutscene # cutscene_id=juliand1 # type=date_juliand1_call
CMD # changeBG=scullery # duration=1.5
Narrator: A small kitchen, one lamp, and sixty cups. In front of them a man in a very good shirt, wet to the elbows.
CMD # showNPC # emotion=surprised
NPC: You're here. I've done four. I've done them really well. # emotion=shy
* [ID s6_c2_a &Tie his bow]
  CMD # action
  Narrator: He holds his arms up, like a man at an airport. You take longer than a bow needs.
* [ID s6_c2_b &Take the tea towel]
  CMD # action
  Narrator: He hands you a cup. Then he waits until it's dry before he reaches for the next.
* [ID s6_c2_c &Four cups in an hour?]
  NPC: They've got insides. # emotion=neutral
- Narrator: On the wall there's a note in Edda's writing. "Water hot. Glasses first. Don't talk to the pans."
NPC: Why don't you talk to the pans? # emotion=surprised
Narrator: The biggest one slides off the stack and rings for a good while.
* [ID s6_c3_a &Because they answer]
  NPC: That was funny. I'm saying so because I can't laugh just now, I'm holding a jug. # emotion=laugh
* [ID s6_c3_b &Put your hands in the water with his]
  CMD # action
  Narrator: Among the spoons, something takes hold of your little finger. It doesn't let go until the foam has gone.
- Narrator: At the back there's a small pot on the stove. He puts it on, and looks at his wrist. There's no watch there.
NPC: She's shown me how it's done. The coffee. Do you want to know why it takes twenty minutes? # emotion=smile
* [ID s6_c4_a &Tell me]
  NPC: It takes four. Then she puts a cloth over it, and looks round the corner to see if you two are talking yet. # emotion=smile
* [ID s6_c4_b &No. Let me think it's magic.]
  NPC: All right. Then I'm the only one who knows. That's quite warm. # emotion=shy
- Narrator: He puts a cloth over the pot. Then he sits down on the flour bin opposite you, and says nothing.
* [ID s6_c5_a &Say nothing either]
  CMD # action
  Narrator: The tap drips. He opens his mouth twice. At the third time it turns into a smile.
* [ID s6_c5_b &Tell him something you wouldn't have time for otherwise]
  CMD # action
  Narrator: He's holding a spoon, and forgets it in mid-air. He doesn't finish a single one of your sentences.
* [ID s6_c5_c $price_3 &Sit down with him on the flour bin. It's narrow.]
  CMD # action
  Narrator: It's very narrow. By the end he's got a white hand on the back of his good shirt. It's yours.
- Narrator: When the cloth comes off, the coffee's cold. Neither of you mentions it.
* [ID s6_c6_a &Kiss him]
  CMD # action
  Narrator: For once he's exactly on time.
* [ID s6_c6_b &Drink it up, all of it]
  CMD # action
  Narrator: "And?" he asks. And then he really does wait.
- CMD # hideNPC
CMD # endCutscene # type=date_juliand1_end # progressPoints=40
Narrator: Twenty to one at night. In the yard behind Mill Lane the cups are standing upside down.
NPC: I've got wrinkled fingers. I've been looking at them all the way home. They look as if they'd been somewhere.
* [ID s6_c7_a &How many cups got broken?]
  NPC: Two. I've confessed. She said they'd been waiting for it.
* [ID s6_c7_b &How are you?] # charEmoji=open_mouth
  CMD # pause=5
  NPC: I was going to say "fine, and you". Let me look. I'm tired. And there's something in my chest, like when the lift starts.
- NPC: Tomorrow I'm allowed out front. With a tray. # fillBar=choose_right_emoji
* [ID s6_c8_a &You? As a waiter?]
  CMD # pause=3
  NPC: She says, "A waiter waits. It's in the word." I'd missed that.
* [ID s6_c8_b &Heaven help the guests] # charEmoji=joy
  CMD # pause=2
  NPC: That's what she said, too. And, "A waiter waits. It's in the word."
- NPC: I'd like to tell you something nice now. I'm not going to prepare it.
CMD # pause=5
NPC: I've still got the apron on. I'm not taking it off.
CMD # image=julianp7 # playerEmoji=(hot_face,choose_right_emoji)(see_no_evil,choose_right_emoji)
NPC: I took that while I was drying. Only the shirt was wet.
CMD # statusOffline
-> END

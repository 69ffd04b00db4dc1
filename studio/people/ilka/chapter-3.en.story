VAR player_name = "witness"
VAR character_name = "Ilka"
VAR character_name_short = "Ilka"
VAR tap = 0
VAR coats = 0
-> S8

=== S8
CMD # statusOnline
Narrator: Three days later, twenty past five. The lamp across from the clinic has just come on.
NPC: He came. Four o'clock, after three days. He didn't look at me. He said, "Exactly as I say it."
NPC: Then he said, "The back gutter's come away from the bracket."
* [ID s8_c1_a &And you said?]
  NPC: "The back gutter's come away from the bracket." It nearly killed me.
* [ID s8_c1_b &Is there a Verrish for bracket?]
  NPC: "Little elbow." I'd looked it up.
- NPC: And she said, "Which bracket?"
NPC: He said, by the pear tree. She said she'd told him that in the autumn. He said it was a different bracket.
NPC: Fifty minutes. She went pink. She called him a wet sack, and I said "wet sack".
CMD # image=ilkap4 # playerEmoji=(heart_eyes,choose_right_emoji)(joy,choose_right_emoji)
NPC: Afterwards, in the clinic garden. I don't know what my face is doing.
* [ID s8_c2_a &It's laughing] # charEmoji=happy
  NPC: So that's what it's for.
* [ID s8_c2_b &They were flirting] # charEmoji=open_mouth
  NPC: All my childhood. And I kept running down the stairs and spoiling it.
* [ID s8_c2_c $price_2 &Whatever it is, I'd like it word for word] # charEmoji=blush
  NPC: It loses something on the telephone. You'd have to see the original.
- NPC: Then it was time, and I thought, now she won't say it.
NPC: She said it. Hallu me sarn.
NPC: He said, "I know, love. I'm getting up." And he gave her the ticket. # fillBar=choose_paid_price_1
CMD # pause=4
* [ID s8_c3_a &So she really wants to go] # charEmoji=sob
  NPC: Yes. I'd hoped that was my mistake as well.
* [ID s8_c3_b &Even though she isn't dying]
  NPC: More so. She says if it's to be twenty years, she's not spending them pointing.
- NPC: She said, "I was funny in his language for forty-four years, and it was uphill. Now it's his turn or nobody's."
NPC: I did it word for word. He said he was seventy-one.
NPC: I have to pack her things tomorrow. I'll write when I've found the other slipper.
CMD # statusInactive=minutes:1200
-> S9

=== S9
CMD # statusOnline
Narrator: Ten at night. Behind one window somebody's sitting on a suitcase, to get it shut.
NPC: Slipper found. And I've had an idea, which I'd like you to admire.
NPC: There's one telephone in Verra, at the shop. He rings at four, I'm up there beside her, and I interpret. Every day.
NPC: I'd have to give up the court. And the flat. I've written the letter.
* [ID s9_c1_a &(Tap the table)]
  ~ tap = 1
  CMD # pause=3
  NPC: I wasn't being lovely.
  NPC: I was, wasn't I.
* [ID s9_c1_b &Do you want to?] # charEmoji=pleading_face
  NPC: It would work very well.
  NPC: That isn't what you asked.
- NPC: If I don't, they've got nothing. Two people breathing, at long-distance rates.
Player: Leave them out for a moment. What does the interpreter want?
CMD # pause=6
NPC: She'd like to keep her job. She's good at it, when it's strangers. # fillBar=choose_paid_price_2
NPC: She'd like to be somewhere else at four o'clock. She doesn't know what happens at four. She's heard that there are matinées.
NPC: And it's five hours by post bus from a certain second chair.
* [ID s9_c2_a &I'd come on the bus. That's no reason to go.] # charEmoji=heart
  NPC: No. But thank you for taking yourself out of the evidence.
* [ID s9_c2_b &I'd miss you. Unimproved.] # charEmoji=heart
  NPC: I've been over that twice, and I can't find anything to do to it.
* [ID s9_c2_c $price_3 &At four I'd be kissing you. It's in the diary.] # charEmoji=flushed
  NPC: Daily? I'd need to see the diary.
- NPC: I've put the letter in a drawer. The one that sticks.
NPC: Something else. My father's been in the cellar every night, the neighbour says. Talking.
NPC: And the Verrish grammar's out of the library. There's one copy. It's by a missionary, and it's mostly about sin.
CMD # image=ilkap5 # playerEmoji=(face_with_monocle,choose_right_emoji)(heart_eyes,choose_right_emoji)
NPC: I went to check. I got out a book on tides, so as not to look as if I was checking.
* [ID s9_c3_a &Will you offer to help him?]
  NPC: I did. He said, "No, thank you." In Verrish. Well, he said "No, goat."
* [ID s9_c3_b &Is there anything in it about coats?]
  ~ coats = 1
  NPC: Page sixty, under Customs To Be Discouraged. I'll tell you if it comes up.
- NPC: The bus is tomorrow at seven. She has five suitcases and a pear-tree cutting. We could use somebody with arms.
CMD # statusInactive=minutes:1080
-> S10

=== S10
CMD # statusOnline
Narrator: Ten to seven. The post bus has its headlights on, and its doors open.
NPC: We're at the back. They only let you on if you're holding a parcel, so I've saved you the pear tree.
* [ID s10_c1_a &Coming. What do I say to your mother?] # charEmoji=blush
  NPC: Nothing. Let her look. It takes about as long as a customs check.
* [ID s10_c1_b &Is he really going back tonight?]
  NPC: On the four o'clock. He's brought sandwiches for the way back.
- NPC: If I start to help, you know what to do.
CMD # startCutscene # cutscene_id=ilkad3 # type=date_ilkad3_call
CMD # changeBG=train # duration=1.5
CMD # showNPC # emotion=neutral
Narrator: Her mother is small and straight, in a green coat buttoned to the chin. She looks at you for two villages. Then she speaks.
NPC: "This one's holding that tree all wrong." # emotion=neutral
NPC: "But hasn't put it down." That's the end of the sentence. I haven't touched it. # emotion=smile
CMD # changeBG=park # duration=1.5
Narrator: Verra. A shop, a wall, a great deal of wet grass. Women come out of the houses, all talking.
Narrator: Her mother says three words, and the whole street howls. Her father stands among the suitcases.
NPC: I didn't know she was that funny. Nor did he. # emotion=surprised
Narrator: Ten to four. The driver starts the engine. Her parents are by the wall, and her father has taken out a piece of paper.
Narrator: He begins. It sounds like a man moving a wardrobe. Ilka has already taken a step.
* [ID s10_c2_a &Tap on the suitcase]
  CMD # action
  Narrator: She stops, with one foot in the air, and puts it back where it was.
* [ID s10_c2_b &Give her the pear tree to hold]
  CMD # action
  Narrator: She can't go anywhere with that. She glares at you through it.
- NPC: He's saying that her sister's roof has sinned. # emotion=sad
NPC: At the little elbow. He says it'll take him until, I think that's meant to be Tuesday. Oh, Papa, that's "goat". # emotion=sad
Narrator: Her mother corrects him. He says it again. She corrects him again. The driver looks at his watch.
Narrator: Then she undoes her coat. With one hand it takes a long time, and he knows better than to help.
Narrator: She spreads it on the wet wall, sits down on one half, and says something. The same three words, but not in that order.
* [ID s10_c3_a &What did she say?]
  NPC: It wasn't addressed to us. # emotion=shy
* [ID s10_c3_b &Don't ask]
  CMD # action
  Narrator: Ilka's lips aren't moving. It's the first time you've seen them still.
* [ID s10_c3_c $price_3 &Turn her gently round, to face you]
  CMD # action
  Narrator: She lets you. She kisses you with her eyes shut and her fingers in her ears.
- Narrator: He looks at the coat for some time. Then he hitches up his trousers, and sits.
NPC: Run. That's our bus, and there's a spare return. # emotion=laugh
CMD # endCutscene # type=date_ilkad3_end # progressPoints=40
Narrator: Night. In the window of the bus there are two heads. One of them's asleep.
NPC: You're asleep on my shoulder, so I'm writing this down for later. We've eaten his sandwiches. # fillBar=choose_paid_price_2
NPC: The fifth suitcase was for me. It's my coat, that I left in his kitchen. He's sewn the loop back on.
NPC: There's something in the pocket. It's flat, and done up with drain tape.
NPC: I'll open it tomorrow. Today's full.
CMD # statusInactive=minutes:1200
-> S11

=== S11
CMD # statusOnline
Narrator: A Saturday, just after three. Across from the clinic they've put the chairs out in the sun.
NPC: He rang from the shop. He says it's only until the roof's done. Then there's the church roof.
NPC: They've had a quarrel already. He doesn't know what about. He sounded ten years younger.
* [ID s11_c1_a &Has he forgiven you?] # charEmoji=heart
  NPC: He asked if my boiler's been serviced. I've learned not to translate that.
* [ID s11_c1_b &Will it work?]
  NPC: He has forty words and she has no patience. I don't know. It's odd, not being the one it depends on.
- {tap: NPC: I've torn up the letter, by the way. I hear that table now even when you aren't there.}
NPC: I opened the parcel. It's the notebook. He's cut out her seven, with a razor, and kept them.
NPC: And he's rubbed out all my crossings-out. Every page. It must have taken him the three days.
NPC: On the cover it says, "These are Ilka's. Sound work. Wrong address."
CMD # pause=4
* [ID s11_c2_a &He's right] # charEmoji=heart
  NPC: He's never passed a bad drain.
* [ID s11_c2_b &Whose address should it be?]
  NPC: The witness is leading the interpreter.
- NPC: I read them through. I'd thought I was making up what people say. They're just what I'd say, if there were somebody. # fillBar=choose_paid_price_2
CMD # image=ilkap6 # playerEmoji=(hot_face,choose_right_emoji)(heart_eyes,choose_right_emoji)
NPC: From this morning, not dressed for court. You could describe this one afterwards. I'd like you to.
CMD # audio_message=ilkav3 # playerEmoji=(heart,choose_right_emoji)(smiling_face_with_hearts,choose_right_emoji)
NPC: That was page one. There are sixty. I thought one a day, at about four.
* [ID s11_c3_a &And when they run out?] # charEmoji=blush
  NPC: I'll tell you about my gutter.
* [ID s11_c3_b &I know your step in the corridor] # charEmoji=heart
  NPC: I don't squeak.
  NPC: Oh.
* [ID s11_c3_c $price_3 &Read me all sixty. I've got the night free.] # charEmoji=flushed
  NPC: I'd need a glass of water at about page forty. And the lamp off.
- {coats: NPC: You asked what the missionary had on coats. It's come up.}
NPC: I owe you one translation. What she said at the wall.
NPC: The grass is always wet up there. So when a girl has made up her mind about somebody, she takes off her coat and puts it down.
NPC: Then she can't leave until they get up. She knows that. It's the whole idea.
NPC: It's five to four. I'm in the café. I've ordered, without waiting to hear what anybody else was having.
CMD # image=ilkap7 # playerEmoji=(heart,choose_right_emoji)(heart_eyes,choose_right_emoji)
NPC: My coat's on the second chair, and I'm not going to move it.
NPC: Sarn me hallu. # fillBar=choose_paid_price_2
* [ID s11_c4_a &I'm going to crease it terribly]
  NPC: I'm counting on it.
* [ID s11_c4_b &I don't get up easily] # charEmoji=heart
  NPC: I've nowhere to be. I checked.
* [ID s11_c4_c &Is that the interpreter speaking?]
  NPC: She's gone home.
- NPC: I can see you at the crossing. You've got your collar wrong.
CMD # statusOffline
-> END

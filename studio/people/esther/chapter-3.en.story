VAR player_name = "witness"
VAR character_name = "Esther"
VAR character_name_short = "Esther"
VAR first = 0
VAR tea = 0
-> S9

=== S9
CMD # statusOnline
Narrator: Thursday, two in the afternoon. The slice of sun in Cooper Street has got narrower.
NPC: I've had an audience. On the fifth step, through the window, sideways so as not to be in the light.
NPC: He's sixty, he's enormous, and he's got the mildest face I ever saw on a mammal.
NPC: He went home the day the mugs came out and told his niece he wasn't going out until he'd thought what to say. He meant about an hour.
* [ID s9_c1_a &And then it got harder] # charEmoji=face_with_monocle
  NPC: After a month it had to be worth a month. Now it's got to be literature, and he sells eggs.
  NPC: He's up to six hundred and four. They're numbered.
* [ID s9_c1_b &How many has he got?]
  NPC: Six hundred and four. Numbered. He asked if I'd care to hear some, as a professional.
- NPC: Number 1 is "No, YOU fainted."
NPC: Number 230 is "I expect you think that's clever." Number 231 is the same with "madam".
NPC: Number 588 is "I hope your eggs are small." He's crossed it out. He thought it went too far. # id=s9_m1 # playerEmoji=(joy,choose_right_emoji)(sob,choose_right_emoji)
* [ID s9_c2_a &What did you tell him?]
  NPC: I did my five minutes. Then I said they were the worst I'd ever heard. He said, "I thought so," and shook my hand through the bars.
* [ID s9_c2_b &Couldn't you pretend to be crushed?]
  NPC: His niece has tried that. He can tell a cracked one through the shell, it's his trade.
- NPC: And there's a clock on it. Mr Budd's done the sums. On Saturday the sun drops behind the multi-storey, and it's not back till March.
NPC: You could park a chandelier there.
NPC: So he needs one line that'll flatten me, in front of the whole market, by Saturday. And he couldn't flatten a pancake.
* [ID s9_c3_a &Who's the best in Tarrow at this?]
  NPC: Well, obviously
  CMD # pause=3
  NPC: You want me to write it.
* [ID s9_c3_b &He needs a coach] # charEmoji=smiling_imp
  NPC: Somebody vicious, with a thorough knowledge of the target. Oh, very good. Oh, you viper.
- NPC: It's the most disgusting idea I've ever heard, and I've already got three openings. # fillBar=choose_paid_price_1
NPC: I'll need material. You've had weeks of me. What's my worst feature? Don't say I care too much.
* [ID s9_c4_a &You get in first, so that nobody else can] # charEmoji=neutral_face
  ~ first = 1
  CMD # pause=3
  NPC: I meant something like my nose.
* [ID s9_c4_b &You leave just before it gets nice] # charEmoji=flushed
  NPC: Rubbish. I have to go now.
* [ID s9_c4_c $price_2 &Your mouth. I can't think about anything else.] # charEmoji=flushed
  NPC: That's no use to him at all. Say it again, in case I've missed something.
- NPC: I'm going to sit in front of a mirror and observe. It may take more than five minutes. Tomorrow.
CMD # statusInactive=minutes:1260
-> S10

=== S10
CMD # statusOnline
Narrator: Friday, ten past six in the evening. By the flower stall two people are already keeping a place.
CMD # image=estherp5 # playerEmoji=(face_with_monocle,choose_right_emoji)(heart_eyes,choose_right_emoji)
NPC: Up till four. That's a whole ticket book, both sides. I've never had such a subject.
NPC: "You've got a gift for words. Did you keep the receipt?" Thin.
NPC: "I was unconscious. What's your excuse?" Good, but he can't do the eyebrow.
* [ID s10_c1_a &That second one's perfect] # charEmoji=smirk
  NPC: It's only accurate about the day. I wanted something that covers the whole period.
* [ID s10_c1_b &Are you enjoying this?]
  NPC: It's like cleaning an oven. You hate it, and you can't believe what comes off.
- NPC: Here's the one. "Everybody in this town knows something you said, and nobody has asked you to tea."
CMD # pause=3
NPC: Good, isn't it.
* [ID s10_c2_a &Is it true?]
  NPC: It's no good unless it's true. That's the first thing I taught him.
* [ID s10_c2_b &Come to tea] # charEmoji=heart
  ~ tea = 1
  NPC: After Saturday. You'll spoil the line.
* [ID s10_c2_c $price_3 &I'd like to hit whoever wrote that] # charEmoji=heart
  NPC: She's had a long night. But I'll pass it on, nobody's offered before.
- {first: NPC: You were right about getting in first. I've traced it.|NPC: About three o'clock I got down to where it starts.}
NPC: Seven schools. My father built roundabouts, we moved when each was done. You've got until first break, and then they find your ears.
NPC: So I'd walk in and do the teacher. By lunch they were all frightened, and it's very like being popular. From the front. # fillBar=choose_paid_price_1
NPC: And in a year we'd be gone. You can't stay here. I only went and got it put on a badge.
* [ID s10_c3_a &What's wrong with your ears?] # charEmoji=joy
  NPC: Nothing. I looked last night, with two mirrors. All that, and they're perfectly ordinary.
* [ID s10_c3_b &You've stayed eight years] # charEmoji=face_with_rolling_eyes
  NPC: I keep walking. It isn't parking if you keep walking.
- NPC: That's enough of that. We rehearsed today. He says it as though he were telling me the price had gone down.
CMD # audio_message=estherv3 # playerEmoji=(joy,choose_right_emoji)(hugging_face,choose_right_emoji)
NPC: Mr Budd has met him. He stood on the top step with his cap off, and said that the newspaper was him.
NPC: Mr Lind said he'd guessed it was somebody, the sun doesn't usually have a handbrake. And passed him up a tomato.
* [ID s10_c4_a &That's funny! He can do it!]
  NPC: Only when he isn't trying. I've told him not to try. He's trying very hard not to.
* [ID s10_c4_b &And you and Mr Budd?]
  NPC: I called him a cowardly old cardigan for not telling me. First time ever. He's asked for it in writing, for his sister.
- NPC: Tomorrow, ten past one, by the flower stall. I've told Gloria in confidence, so the whole market will be there.
CMD # statusInactive=minutes:1200
-> S11

=== S11
CMD # statusOnline
Narrator: Saturday, noon. The shadow has got as far as number 6.
NPC: I've ironed the uniform. If I'm to be flattened, I may as well give him a start.
NPC: Haven't eaten. Haven't slept. I know every word he's going to say, and for the first time I wish I had the hat, to be sick in.
* [ID s11_c1_a &Eat something] # charEmoji=blush
  NPC: Afterwards. Stand where I can see you, and don't make the face.
* [ID s11_c1_b &What do I do?] # charEmoji=smirk
  NPC: You're a witness. It's finally come up.
- CMD # startCutscene # cutscene_id=estherd3 # type=date_estherd3_call
CMD # changeBG=market # duration=1.5
Narrator: The market is very full, and nobody is buying anything. In Cooper Street the last slice of sun is as thin as ham.
CMD # showNPC # emotion=neutral
NPC: He won't come. I wouldn't. Is my collar straight? Don't touch it. Touch it. # emotion=shy
Narrator: A door scrapes over moss. Seven steps, one by one. A very large, very pale man crosses the square, holding a piece of egg tray.
Narrator: He stops in front of her. He looks at the card. "Everybody in this town," he says.
Narrator: He looks at her. He takes his time; it's about five minutes. Then he puts the card in his pocket.
NPC: Go on. "Knows something you said." We've practised. # emotion=surprised
Narrator: "I wasn't quite out, you know," he says. "I could see your boots, under the door. I thought, oh good. Somebody's come."
Narrator: It isn't one of the six hundred and four. You can hear the bunting.
NPC: I'm sorry, Mr Lind. # emotion=sad
Narrator: Everybody waits for the rest of it. There isn't any.
Narrator: Then she goes the colour of a candle, and sits down all at once in the road. Half on the pavement, with her nose in the flowers.
* [ID s11_c2_a &Get down and hold her head]
  CMD # action
  Narrator: One eye opens. "Crooked," she tells you. Mr Budd gives her a peppermint.
* [ID s11_c2_b &Somebody get her something to eat]
  Narrator: Mr Budd is already unwrapping a peppermint. One eye opens. She's all right.
- Narrator: Mr Lind bends over her, full of concern. "Did you faint," he says, "or are you parking?"
Narrator: It starts at the fish stall. It goes round the square like a dropped tray. He looks behind him, to see who's been funny.
NPC: Oh, that's good. That's better than mine. It was THERE, the whole time, you only had to turn it round! # emotion=laugh
NPC: The first, Mr Lind. # emotion=smile
Narrator: They carry him off towards his old stall. She stays on the kerb, by your feet, doing something to her bootlace. Or near it.
NPC: I've been publicly destroyed. I've never felt so well. You may as well take advantage. # emotion=flirty
* [ID s11_c3_a &Sit down on the yellow line beside her]
  CMD # action
  Narrator: She takes you by the collar. It tastes of peppermint. Dennis, after five minutes, writes you both a ticket.
* [ID s11_c3_b $price_3 &Kiss her before she thinks of anything]
  CMD # action
  Narrator: Afterwards she opens her mouth, looks for the remark, and shuts it again. "N/a," she says weakly.
- CMD # endCutscene # type=date_estherd3_end # progressPoints=40
Narrator: Three o'clock. In Cooper Street the sun's gone. Nobody has noticed.
NPC: I've been given six eggs, and told to eat them where he can see. Large ones.
NPC: I'm going to sleep for a day. Then there's one more case. Don't clean your shoes. # fillBar=choose_paid_price_1
CMD # statusInactive=minutes:1320
-> S12

=== S12
CMD # statusOnline
Narrator: Some weeks later, a Sunday evening. It's raining. Your shoes are by the door.
NPC: There are new mugs. His on one side, mine on the other. He gets ten per cent, I saw to it. The man cried.
CMD # image=estherp6 # playerEmoji=(heart_eyes,choose_right_emoji)(joy,choose_right_emoji)
NPC: From the flower stall. She says I'm the second person to land in them and the first to pay.
NPC: Mr Budd's washed the van. He's bought a folding chair, and has his lunch at the egg stall, perfectly legally. He looks lost.
* [ID s12_c1_a &And the remarks?]
  NPC: Back. But I look in the cab first. Today I found a woman crying, so I put "Take your time. You evidently did with the reversing."
* [ID s12_c1_b &Has anybody asked you to tea?] # charEmoji=face_with_rolling_eyes
  NPC: Eight people. It's a nightmare. I've got Gloria on Thursday, and I'm to read a duke.
- {tea: NPC: You asked first, when it was still true. It's on file.}
NPC: Now. Last case, and I'm not helping. Go and get your left shoe.
Narrator: On the heel there's a short yellow line. It's as bright as the day she drew it.
NPC: Council chalk. How long did I say it lasts?
Player: Three days.
NPC: It's been five weeks, and it's rained on twelve of the days. Well, witness?
* [ID s12_c2_a &The pencil, in the archive] # charEmoji=flushed
  NPC: I had to push it off the table twice. It kept not rolling.
* [ID s12_c2_b &Your boots haven't got laces]
  NPC: They zip. I'd only just come round, it was the best I could do.
* [ID s12_c2_c &It's Dennis]
  NPC: God, I wish it were.
- NPC: The archive, the market, and every time on a tram that I told you to look at something. There was never anything. You looked every time.
NPC: It's falsifying a record. I could lose my pencil.
Player: Motive?
CMD # pause=4
NPC: I said they generally wear off in three days. I didn't want to come round one morning and see that it had. # fillBar=choose_paid_price_2
* [ID s12_c3_a &I'd have been there without the chalk] # charEmoji=heart
  NPC: I know. I've known since the bins. By then I'd got fond of your ankle.
* [ID s12_c3_b &I've been walking round puddles for five weeks] # charEmoji=blush
  CMD # pause=2
  NPC: So that's why you walk like that. I had a remark ready. I'll have to throw it away.
* [ID s12_c3_c $price_3 &I love you too. No further questions.] # charEmoji=heart
  NPC: "Too." I've admitted to chalk. It's a gross overreading of the evidence, and don't you dare withdraw it.
- CMD # image=estherp7 # playerEmoji=(hot_face,choose_right_emoji)(heart_eyes,choose_right_emoji)
NPC: That's the other face. I told you there was one. It's had very little wear.
CMD # audio_message=estherv4 # playerEmoji=(heart,choose_right_emoji)(smiling_face_with_hearts,choose_right_emoji)
NPC: Look in the shoe. Further. It's been there since the kerb. You've been limping on it and being brave.
Narrator: Down the side there's a ticket, folded in three. Place: "Here." Observed: "Five weeks, in case there was a reason."
Narrator: Offence: "Has not moved." The fine has been crossed out. At the bottom is the box.
NPC: It took me thirty drafts. They kept coming out funny.
* [ID s12_c4_a &I'm reading it] # charEmoji=blush
  NPC: Well, don't move your lips.
* [ID s12_c4_b &Can I appeal?]
  NPC: Within 28 days. I read them now.
- CMD # pause=4
Narrator: "You can stay here."
CMD # pause=3
NPC: It's not my best. # fillBar=choose_paid_price_2
NPC: Keep it somewhere visible, {player_name}. I come round every day.
CMD # statusOffline
-> END

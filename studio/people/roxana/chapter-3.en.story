VAR player_name = "table six"
VAR character_name = "Roxana"
VAR character_name_short = "Roxana"
VAR home = 0
VAR lamp = 0
VAR soup = 0
-> S10

=== S10
CMD # statusOnline
Narrator: Twelve days later, four in the morning. Far out at sea somebody in a red dress is leaning on a funnel.
NPC: Good morning. There's a signal next to the funnel, and it warms one's back. As far as the zip.
NPC: They sell the internet here by the quarter of an hour. It costs as much as a cocktail with a fruit on it.
NPC: I haven't had any fruit for days.
* [ID s10_c1_a &I read your messages in the order you sent them]
  CMD # pause=2
  NPC: Then you've gone through the zip again. I do that, too. I always stop before the ship.
* [ID s10_c1_b &You're worth a pineapple] # charEmoji=joy
  NPC: That's the nicest thing that's been said to me on this deck. There isn't much competition, it's four in the morning.
* [ID s10_c1_c $price_1 &I've been up since three, in case] # charEmoji=flushed
  CMD # pause=3
  NPC: In case. I'm going to wear that under the dress tomorrow.
- NPC: I've got to tell you something, and you're allowed to laugh. I'm on at eleven in the morning now.
NPC: Every day. In full make-up. Next to the omelettes.
CMD # image=roxanap8 # playerEmoji=(joy,choose_right_emoji)(sad_pensive_face,choose_right_emoji)
* [ID s10_c2_a &At last they look at you in the morning] # charEmoji=joy
  NPC: With one eye. The other one's watching the mushrooms.
* [ID s10_c2_b &What does one sing to an omelette?]
  NPC: "Stay a while". He turned it over in the second verse.
- CMD # audio_message=roxanav3 # playerEmoji=(joy,choose_right_emoji)(scream,choose_right_emoji)
NPC: That's Randall. He says good morning to everybody three times, and I believe that he means it, and that's the terrible thing.
NPC: The songs are on a list, and the list is laminated. If I change the order, the kitchen sends out the pudding too soon.
* [ID s10_c3_a &Have you tried it?]
  NPC: On Thursday. Three hundred people got a flaming ice cream in the middle of a farewell.
* [ID s10_c3_b &And the last one? Without the tune?]
  CMD # pause=3
  NPC: It isn't on the list. I sing it to the lifeboat.
- NPC: At table I sit between a magician and a man who carves swans out of ice.
* [ID s10_c4_a &Out of ice?]
  NPC: He says that one mustn't get attached to them.
* [ID s10_c4_b &What can the magician do?]
  NPC: He wanted something that I'm fond of. I didn't give him the telephone, so he sawed a napkin in half.
- NPC: I told you that you might let yourself be kissed. You needn't tell me whether anybody has.
CMD # pause=4
NPC: Has anybody?
* [ID s10_c5_a &Nobody who takes their time]
  NPC: I'm so sorry. I'm dancing a little, next to a funnel.
* [ID s10_c5_b &I put the lamp out. Then I lit it again.] # charEmoji=heart
  ~ lamp = 1
  CMD # pause=4
  NPC: Every night, at midnight, I look over to where it's dark. I thought that was only me.
* [ID s10_c5_c &The man with the soup asked after you]
  ~ soup = 1
  NPC: You went to the Meridian? You sat there? Did he get his view?
- Player: What's it like, being the one who leaves?
CMD # pause=6
NPC: The first evening it was glorious. I stood at the front and thought: now I'm the one with the flight.
NPC: Then everybody else on board was leaving, too, and at the same speed. One doesn't notice it at all.
* [ID s10_c6_a &Come home]
  ~ home = 1
  CMD # pause=5
  NPC: Don't say that to me at four in the morning. I'd do it, and then you'd be to blame for it for the rest of your life. # fillBar=choose_right_emoji
* [ID s10_c6_b &Is it getting better?]
  CMD # pause=5
  NPC: I'm getting better. It isn't. They clap at the right places now, and I could do it asleep. That's what frightens me. # fillBar=choose_right_emoji
- NPC: Ninety seconds of fruit left. The day after tomorrow we put in at Almar, the first port. I've got an afternoon on land.
NPC: I'm going to buy honey.
* [ID s10_c7_a &Which jar?]
  CMD # pause=4
  Narrator: The quarter of an hour is over.
* [ID s10_c7_b &Take the big one]
  CMD # pause=4
  Narrator: The quarter of an hour is over. There's one grey tick next to the message.
- CMD # pause=2
CMD # statusInactive=minutes:1300
-> S11

=== S11
CMD # statusOnline
Narrator: Two days later, ten past six in the evening. In Almar a white ship is leaving the quay.
NPC: How beautiful she is from behind. I'd never seen that. One's always on her.
CMD # pause=4
* [ID s11_c1_a &Roxana. Where are you standing?]
  NPC: I'm not standing. I'm sitting on my suitcase, next to a bollard and a very surprised cat.
* [ID s11_c1_b &You've missed your ship!]
  NPC: No, I was early. Then they called for us, and I found I was sitting so well.
- NPC: It isn't for you. I want that to be quite clear.
* [ID s11_c2_a &Quite clear]
  NPC: Good.
* [ID s11_c2_b &I haven't said a word]
  NPC: You were silent in a particular way.
- CMD # pause=4
NPC: It's a little for you. I'd bought honey. The big jar. I stood at the gangway with it, and it didn't go with the ship.
CMD # pause=4
NPC: And now I'll tell you what it was really.
NPC: Last night I sang them my last song. The one that isn't on the list. I thought, once, in front of people.
NPC: Before the last line I stopped. It was quite still. I asked the front table what they were wishing for.
NPC: The gentleman said: mustard. # id=s11_m1 # playerEmoji=(joy,choose_right_emoji)(broken_heart,choose_right_emoji)
* [ID s11_c3_a &No!]
  NPC: He wasn't unkind. He had a sausage, and no mustard. I went and got him some.
* [ID s11_c3_b &What did you do?]
  NPC: I brought him the mustard. He was so happy. I'd been trying to get that face for twelve days.
- NPC: And I stood there with the little spoon and thought: I sing to people who are leaving, or to people who are eating.
NPC: I'd like to find out what it's like with people who've come for it. Even if there are only four of them. # fillBar=choose_right_emoji
{home: NPC: You said "come home", once, by the funnel. I want you to know that I didn't obey. I got there by myself, by way of the mustard.|NPC: You never once said "come home". I looked through everything for it. That's why I can do it now.}
* [ID s11_c4_a &And the contract?]
  NPC: I owe them two months' pay. The purser wrote me a plan, and then he wrote "lucky thing" under it, and crossed it out.
* [ID s11_c4_b &Are you frightened?] # charEmoji=heart
  NPC: I've got debts, a red dress and a kilo of honey. I'm frightened to death, and I've been smiling at this cat for an hour.
- NPC: The cat has sat down on the suitcase, next to me. People think we belong together.
* [ID s11_c5_a &What's she called?]
  NPC: Mustard. It was the kindest word I had on me.
* [ID s11_c5_b &Is she coming with you?]
  NPC: No, she's staying. She's got another ship at eight.
- NPC: You're not the reason. I'd like you to have that in writing, for bad days.
NPC: You're where I'd like to be tired. # fillBar=choose_right_emoji
* [ID s11_c6_a &Then come and be tired] # charEmoji=heart
  CMD # pause=3
  NPC: Yes. I've just had to hold on to the bollard.
* [ID s11_c6_b &I'll put fresh sheets on]
  CMD # pause=3
  NPC: Don't. I mean, yes. But leave me the pillow that smells of you.
* [ID s11_c6_c $price_3 &I've kept half of me free. You know which.] # charEmoji=flushed
  CMD # pause=3
  NPC: The one next to the fire door. I'm coming to sit on it. I mean by it. I mean both.
- NPC: Lorenz has written. In two years it's his first message. "They've put a fireplace where you stood. On a screen. I accompany it."
NPC: There's a bus to the border at seven, and then trains, until one of them is in Tarrow.
CMD # statusInactive=minutes:1300
-> S12

=== S12
CMD # statusOnline
Narrator: The night after next, twenty past two. A night train, the last carriage. On the seat by the window there's a jar.
NPC: I've given the honey the window seat. It's never been anywhere.
NPC: I'm travelling in the red dress. It's the only thing I own that's neither damp nor in debt. The conductor bowed.
NPC: We get in at ten to seven. I can't sleep, and I've got a cold. I got it for you specially.
* [ID s12_c1_a &Are you nervous?]
  NPC: I've sung in front of two prime ministers and a bull. Yes.
* [ID s12_c1_b &You remembered the cold!] # charEmoji=joy
  NPC: It's the only thing I promised you that I could manage by myself.
- NPC: Up to now you've had me in small portions. A few nights, a Monday, a quarter of an hour by the funnel.
NPC: What if I'm only good from a distance? Some songs are like that. Close up, it's a woman breathing in.
* [ID s12_c2_a &I like it when you breathe in] # charEmoji=flushed
  CMD # pause=4
  NPC: I've just done it. The conductor looked round.
* [ID s12_c2_b &Then we'll go back to half of you]
  CMD # pause=4
  NPC: Behind a pillar. In your flat. I'm laughing so hard that the honey's shaking.
* [ID s12_c2_c $price_2 &What if I am? I snore, and I sulk in the rain.]
  CMD # pause=4
  NPC: Sulk nearer to me. That's all I'd ask.
- {lamp: NPC: Is the lamp still in your window? Don't tell me. I'd like to see it from the outside.}
{soup: NPC: Tell the man with the soup that I'm on my way. He should be the first to know. After the cat.}
NPC: I have to whisper the rest. There's a choir asleep in here.
CMD # audio_message=roxanav4 # playerEmoji=(heart,choose_right_emoji)(smiling_face_with_hearts,choose_right_emoji)
CMD # pause=2
NPC: Once I asked you not to come to the quay.
CMD # pause=4
NPC: Please come to the platform. # fillBar=choose_right_emoji
* [ID s12_c3_a &I've already got my shoes on]
  NPC: It's half past two in the morning. Take them off, and leave them by the bed so that they know.
* [ID s12_c3_b &What do I bring?] # charEmoji=heart
  NPC: A handkerchief. Not for the feelings. For my nose.
- CMD # startCutscene # cutscene_id=roxanad2 # type=date_roxanad2_call
CMD # changeBG=train # duration=1.5
Narrator: Ten to seven. Everybody has got off. The choir, the conductor. She hasn't.
Narrator: In the last carriage a woman in a red dress is asleep, with her mouth open and her arms round a jar of honey.
* [ID s12_c4_a &Sit down opposite and wait]
  CMD # action
  Narrator: You've got a handkerchief and all the time in the world. A cleaner comes in, sees the two of you, and does the other carriage first.
* [ID s12_c4_b &Say her name, very softly]
  Narrator: Something in her face hears it first. The rest of her follows slowly.
* [ID s12_c4_c $price_2 &Put your coat over her]
  CMD # action
  Narrator: She smells it, and smiles, and only then does she wake up.
- CMD # showNPC # emotion=surprised
NPC: What time is it? # emotion=surprised
* [ID s12_c5_a &Ten to seven]
  NPC: Then you're not allowed to look yet. It was agreed for eleven. # emotion=shy
* [ID s12_c5_b &Late. You've got the window on your cheek.]
  NPC: Which part of it? # emotion=shy
  Narrator: "Emergency exit," you read out. She puts her hand over it, and then yours on top.
- Narrator: Outside the number twelve goes down on its knees for her suitcase.
CMD # changeBG=kitchen # duration=1.5
Narrator: Your kitchen. She drinks tea. She talks until half past eight, and then she stops in the middle of a word.
CMD # hideNPC
Narrator: She's asleep, with her head on your table, next to a crumb. You don't clear anything away.
Narrator: Then the sun comes round the corner. It comes in from the side, and leaves nothing out.
NPC: Is it eleven? # emotion=neutral
Narrator: She has lifted her head. She's holding her face quite still, like something that one shows at a border.
* [ID s12_c6_a &Look at her for as long as you like]
  CMD # action
  Narrator: It takes time. There's a lot there. Yesterday's eyes, salt in her brows, and somebody who's afraid. Then less afraid.
* [ID s12_c6_b &Eleven. Good morning.]
  Narrator: You say it without a tray. It goes in like warm water.
* [ID s12_c6_c $price_3 &Kiss her, cold and all]
  CMD # action
  Narrator: She tastes of honey and has to breathe in between. It's the least elegant kiss of her life, and she asks for another.
- NPC: Well? # emotion=shy
Narrator: You tell her. It doesn't take long, and it isn't in any song.
Narrator: It begins at the ears. Then it goes down.
CMD # endCutscene # type=date_roxanad2_end # progressPoints=40
Narrator: The evening of the same day. You're on opposite ends of one sofa, each with a telephone.
NPC: I'm only writing because I don't want to get out of practice.
* [ID s12_c7_a &You could come over here]
  NPC: I'm on my way. It's a whole sofa. Don't wait up.
* [ID s12_c7_b &Tell me about your feet. Only what they're doing now.] # charEmoji=joy
  NPC: They're looking for yours. They've just found them. You jumped.
- CMD # statusInactive=minutes:1300
-> S13

=== S13
CMD # statusOnline
Narrator: Three weeks later. Monday night, half past twelve. On the door of the Meridian's bar the sign "closed" has been turned round.
NPC: You've only just gone to get our coats, and I'm already writing to you. I have to tell somebody how it was.
NPC: One lamp. No kitchen. Lorenz, the ice machine and me. And they'd come for it.
* [ID s13_c1_a &I was there]
  NPC: I know. I could see all of you. I had the pillar moved. It turned out to be cardboard.
* [ID s13_c1_b &How was it?]
  NPC: Nobody chewed. In the second song somebody cried, and it was the dentist from table two.
- NPC: The man with the soup was there. Without soup. I hardly knew him.
NPC: And at the end I stopped again, before the last line. I had to know. I asked what they were wishing for.
CMD # pause=3
NPC: Nobody said anything. They wanted the last line. # fillBar=choose_right_emoji
* [ID s13_c2_a &I nearly said mustard] # charEmoji=joy
  NPC: I saw it. I saw your mouth. I had to sing the most beautiful line of my life with my teeth clenched.
* [ID s13_c2_b &You sang it to everybody]
  CMD # pause=2
  NPC: Yes. For the first time. Yours I sing at home, you get it with the washing-up.
- NPC: There's a lady still sitting at the front table. She's got a flight at six, and she isn't sure any more.
* [ID s13_c3_a &What did you tell her?]
  NPC: That the first evening is glorious. And that she should have somebody to write to.
* [ID s13_c3_b &Let her sit]
  NPC: I've left her the lamp. We'll have to find our coats in the dark.
- NPC: They want us every Monday. The fireplace has been dismissed.
NPC: Where are you with the coats? No, take your time. I like being somebody who's fetched.
CMD # pause=5
Narrator: In the morning, five to eleven. In your kitchen a spoon is standing in a big jar of honey.
NPC: I'm in the kitchen. I'm writing so as not to wake you.
NPC: I've just heard your telephone hum, through the wall. I'm sorry.
* [ID s13_c4_a &I'm asleep]
  NPC: You type beautifully in your sleep.
* [ID s13_c4_b &Come back, it's cold here] # charEmoji=heart
  NPC: In a moment. First we've got something to settle.
- NPC: That wager. I paid, in front of a congress. But on that Monday, by the lamp, somebody's cheek was hot, and it wasn't only mine.
NPC: You never reported it. On your honour?
* [ID s13_c5_a &On my honour: yes] # charEmoji=heart
  NPC: I knew it. I've known it since the second lump of ice.
* [ID s13_c5_b &That was the lamp]
  NPC: The lamp was behind you.
* [ID s13_c5_c $price_3 &I've been red since the zip] # charEmoji=flushed
  CMD # pause=3
  NPC: Since the first evening! And I stood there in front of all those dentists!
- NPC: Then you owe me an eleven in the morning. As one is. No lamp, no comb. # fillBar=choose_right_emoji
CMD # image=roxanap9 # playerEmoji=(hot_face,choose_right_emoji)(heart_eyes,choose_right_emoji)
NPC: That's what's coming down the corridor. Your shirt, my cold, two spoons.
* [ID s13_c6_a &I've got a pillow mark on my face]
  NPC: I know. I've been lying opposite it since eight. I only wanted you to show it to me on purpose.
* [ID s13_c6_b &What if you don't like it?]
  CMD # pause=3
  NPC: I was afraid of that, too, at your table, next to the crumb. Now you know how it is. It passes. Ask me how quickly.
- Narrator: The clock on your stove goes to eleven. The door opens, about four fingers wide.
CMD # pause=4
NPC: Good morning, {player_name}.
CMD # pause=3
NPC: I haven't got a flight.
CMD # statusOffline
-> END

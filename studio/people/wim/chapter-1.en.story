VAR player_name = "you"
VAR character_name = "Wim"
VAR character_name_short = "Wim"
VAR lean = 0
VAR blunt = 0
-> S1

=== S1
CMD # statusOnline
NPC: Good evening. May I ask how you're sitting? Please don't improve it first.
* [ID s1_c1_a &One foot under me] # charEmoji=smile
  NPC: Then your sofa is going at the front left. It doesn't mind. It's how they like to go.
* [ID s1_c1_b &I wouldn't call it sitting] # charEmoji=smile
  NPC: The arm is a pillow, I expect. I do a lot of those.
* [ID s1_c1_c &Beautifully. Why?]
  NPC: Nobody does. But thank you for the effort.
- NPC: I'm an upholsterer. I meet people from underneath, usually after they've left.
NPC: I've read your profile twice.
NPC: Correction: five times.
* [ID s1_c2_a &Why the correction?]
  NPC: I don't round things. It's a habit I took up, like other people take up walking.
* [ID s1_c2_b &Twice was already flattering]
  NPC: I know, it was a good size. It just wasn't so.
* [ID s1_c2_c $price_1 &I'm at six with yours] # charEmoji=blush
  NPC: It's only three sentences. I'd have put in more if I'd known.
- NPC: Tonight I have a Mr Ferreira on the trestles. Wing chair, green. He died in February and his wife wants it done in yellow.
NPC: He leaned to the right, towards where she sat. He picked at the piping during the news.
* [ID s1_c3_a &You can tell it was the news?] # charEmoji=see_no_evil
  NPC: No, that was decoration. He picked at the piping.
* [ID s1_c3_b &Will the lean still be there in yellow?] # charEmoji=blush
  ~ lean = 1
  NPC: I'm supposed to take it out. I generally leave a little.
- NPC: Whatever has gone down the sides goes in an envelope and back to the customer. So far: a pencil, a peppermint, half a pair of glasses. # fillBar=choose_wrong_free
NPC: What would I find down yours?
* [ID s1_c4_a &Crumbs, and a remote I've replaced]
  NPC: They always come back when you've found somebody else.
* [ID s1_c4_b &I'd rather you didn't look]
  NPC: People say that, and it's only ever a spoon.
* [ID s1_c4_c &Money, I hope. Do you get to keep the coins?] # charEmoji=smile
  CMD # pause=2
  NPC: No.
- NPC: I'm taking the cloth off the bottom now. This is the part I like. Nobody has seen this side since the wedding.
NPC: Springs, horsehair. Something in oilcloth, tied to the
CMD # pause=5
* [ID s1_c5_a &Wim?]
  NPC: Yes. Here.
* [ID s1_c5_b &Tied to the what?]
  NPC: Frame.
- NPC: Would you do something for me? Would you look at the time, and remember it?
* [ID s1_c6_a &Done. What's wrong?]
  NPC: Nothing has gone wrong yet.
* [ID s1_c6_b &Is it a finger?]
  NPC: I'd know what to do with a finger.
- NPC: I'm going to stand in the yard for twenty minutes. I haven't touched it.
NPC: Correction: one corner.
CMD # statusInactive=minutes:20
-> S2

=== S2
CMD # statusOnline
NPC: Thank you for being there. It's money.
NPC: Nuala, whose shop it is, is at her son's until morning and sleeps without her hearing aids. So I'd like to count it to you.
CMD # image=wimp1 # playerEmoji=(heart_eyes,choose_right_emoji)(face_with_monocle,choose_right_emoji)
NPC: That's so you can say who it was.
* [ID s2_c1_a &You look as if it were ticking] # charEmoji=sweat_smile
  NPC: I did try one with a smile. It looked like a man with plans.
* [ID s2_c1_b &I'd know you anywhere. Go on.] # charEmoji=blush
  NPC: I'd have liked to hear that on some other evening.
* [ID s2_c1_c $price_2 &I'd like to state for the record that the witness is distracted] # charEmoji=flushed
  NPC: So noted. So is the other party, for the first time since the oilcloth.
- CMD # audio_message=wimv1 # playerEmoji=(eyes,choose_right_emoji)(open_mouth,choose_right_emoji)
NPC: Seventeen thousand. In bundles of a thousand, each in a strip of pyjama.
* [ID s2_c2_a &She'll be so happy]
  NPC: She will. I keep trying to get as far as that.
* [ID s2_c2_b &Most people would be enjoying this more]
  NPC: Yes. I'd better tell you why, and then you can decide about the rest of your evening.
- NPC: I usually do this on the second day. I have it ready.
NPC: Twelve years ago I kept the savings club for our street. Everybody paid in weekly and got it back for the holidays. Twenty-six households.
NPC: I had a café that was going under. I borrowed a little, until Monday.
NPC: Correction: I stole 31,200. In December they came to my door with their shopping bags.
* [ID s2_c3_a &What did you say to them?]
  NPC: That the bank was shut. They said never mind, and came again the next day. That's the bit I go back to.
* [ID s2_c3_b &That's a terrible thing to have done] # charEmoji=heart
  ~ blunt = 1
  NPC: Yes. Thank you. People often tell me it wasn't, and then I have to argue.
* [ID s2_c3_c &...]
  NPC: Take as long as you like.
- NPC: Fourteen months. They had a workshop there, and a great many broken chairs.
NPC: I've paid back twenty-five of the twenty-six. I'm not offering that as a defence. It's only the current figure.
NPC: This is where people remember that they have an early start. It's quite all right.
* [ID s2_c4_a &I'm still here] # charEmoji=open_mouth
  CMD # pause=2
  NPC: So you are.
* [ID s2_c4_b &I can't go, I'm a witness] # charEmoji=smile
  NPC: That's true. I hadn't meant it as a trap, but I'm pleased with it.
- Player: What did you do in the yard?
NPC: I noticed that I'd worked out what I could do with it. It took about a second. It came up by itself, like a knee.
NPC: The rest of the time I looked at a drainpipe.
NPC: I've tied it all back in. I don't want to be in a room with it all night, and I can't leave it. Give me half an hour, I have an idea. # fillBar=choose_wrong_free
CMD # statusInactive=minutes:30
-> S3

=== S3
CMD # statusOnline
NPC: I'm at the all-night café by the station. It has strip lights, a camera, and two policemen eating eggs.
NPC: I've never felt so comfortable.
* [ID s3_c1_a &And the money?]
  NPC: In the chair.
  Player: And the chair?
  NPC: Opposite. I've had to order it a tea.
* [ID s3_c1_b &Tell me you didn't carry the chair there] # charEmoji=smile
  NPC: On my head. It's the correct way.
- NPC: She gets up at seven. I don't suppose you'd care to sit on seventeen thousand for an hour or two? # fillBar=choose_wrong_free
NPC: I'd understand if not. You've known me for one evening and most of it was a confession.
* [ID s3_c2_a &Two policemen is more than most first dates have]
  NPC: I like to do things properly.
* [ID s3_c2_b &I'll come. I want to see the lean.] # charEmoji=blush
  NPC: He'll be glad. He's had a dull spring.
- CMD # startCutscene # cutscene_id=wimd1 # type=date_wimd1_call
CMD # changeBG=counter # duration=1.5
Narrator: The café. Formica, steam, and a green wing chair with a cup of tea in front of it. A big man gets up too quickly.
CMD # showNPC # emotion=shy
NPC: Wim. And this is Mr Ferreira. Please, he's expecting you. # emotion=smile
* [ID s3_c3_a &Sit down carefully]
  CMD # action
  Narrator: The chair tips you gently to the right. That's where Wim is.
* [ID s3_c3_b &Drop into it]
  CMD # action
  NPC: That's the dearest noise I've ever heard a chair make. # emotion=laugh
- Narrator: His phone, his keys and his change lie on the table, in a string bag meant for onions.
Narrator: You look at his coat. The pockets are sewn shut. So are the trousers. The stitches are tiny and perfect.
NPC: I work in people's houses. This way nobody has to wonder, and nobody has to feel bad for wondering. # emotion=neutral
* [ID s3_c4_a &Who asked you to?]
  NPC: Nobody. I didn't want them to have to. # emotion=sad
* [ID s3_c4_b &What do you do with your hands in winter?]
  NPC: I carry things. # emotion=shy
* [ID s3_c4_c $price_2 &Put your hands round his]
  CMD # action
  Narrator: They're as cold as taps. He looks at the policemen, to see whether it's allowed.
- Narrator: The policemen leave and two others come. He tells you how everybody in the room sits, and who is about to leave whom.
Narrator: At some point you go to wash your hands, and leave your bag on the table.
Narrator: When you come back he is standing by the door, five metres away from it, in full view of the camera.
* [ID s3_c5_a &Come and sit down, Wim]
  NPC: I was stretching my legs. Correction. Yes. Coming. # emotion=shy
* [ID s3_c5_b &Carry both cups over and stand there too]
  CMD # action
  Narrator: You drink your tea in the draught, watching your bag together. Nobody takes it.
- NPC: This is the nicest time I've had with other people's money. # emotion=smile
NPC: That's a joke. I've been waiting twelve years for somebody I could make it to. # emotion=laugh
CMD # endCutscene # type=date_wimd1_end # progressPoints=25
Narrator: It's getting light. A green wing chair goes past the station, on two legs.
NPC: Are you home? Good. Mr Ferreira is still warm.
* [ID s3_c6_a &That sounds wrong]
  NPC: It did as I sent it.
* [ID s3_c6_b &Take him home. Tell me everything.] # charEmoji=heart
  NPC: I shall. I'm almost looking forward to it.
- NPC: I'll write when I've been and had a sleep.
CMD # statusInactive=minutes:300
-> S4

=== S4
CMD # statusOnline
Narrator: Ten to three in the afternoon. Two ladies have stopped outside the hairdresser's, and are looking at the workshop.
NPC: She cried, and then she called him an old squirrel, and then she made me eat cake at seven in the morning.
NPC: She knew the pyjamas. She undid every bundle and kept the strips. # id=s4_m1 # playerEmoji=(heart,choose_right_emoji)(sob,choose_right_emoji)
{lean: NPC: I told her about the lean, because you'd asked. She says to leave all of it.|NPC: She sat down to the right of the chair while she did it. I don't think she noticed.}
* [ID s4_c1_a &How did it feel?] # charEmoji=smile
  NPC: Like the other December. The one where I open the door and it's all there.
* [ID s4_c1_b &What sort of cake?] # charEmoji=blush
  NPC: Orange. I'm glad you asked, I'd like to stay with the cake a moment.
- NPC: Her daughter was there, Celia. She lives with her. She didn't have any.
NPC: I carried the chair back to the shop and slept on a chaise longue. I was happy until ten past two.
Player: What happened at ten past two?
NPC: Mrs Ferreira rang. She'd always wondered about a page in his diary. It's headed "Upholstery".
NPC: One line a year, with a total. He was a very exact man. I'd have liked him.
* [ID s4_c2_a &What's the total?]
  CMD # pause=3
* [ID s4_c2_b &Oh no]
  CMD # pause=3
- NPC: Twenty thousand.
NPC: She was very nice. She asked if I'd have another look.
NPC: I have it down to the bare frame. I've been through the horsehair with a comb.
* [ID s4_c3_a &You counted it to me. Seventeen.]
  NPC: You were there from when I came in from the yard.
* [ID s4_c3_b &He might have spent it himself] # charEmoji=smile
  NPC: He wrote down peppermints.
* [ID s4_c3_c $price_3 &I'll tell anybody who asks what I saw in that café] # charEmoji=heart
  NPC: You saw a man who knew where the camera was. I'm sorry. That's how it will be read out.
- {blunt: NPC: You said what you thought last night, so I'll ask you to go on doing it.|NPC: You've been kind so far. I'd like you to be accurate instead.}
NPC: I asked you to remember the time. Then I went out to the yard, and all you have for that is a drainpipe.
NPC: I didn't take it. # fillBar=choose_wrong_free
NPC: There's no correction coming. But I said that the other time as well.
CMD # statusOffline
-> END

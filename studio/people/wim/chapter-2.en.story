VAR player_name = "you"
VAR character_name = "Wim"
VAR character_name_short = "Wim"
VAR believes = 0
VAR sorry = 0
-> S5

=== S5
CMD # statusOnline
Narrator: Saturday. The door of the workshop's open. Nobody's coming in.
NPC: Somebody at the hairdresser's has told Mrs Ferreira who I am.
NPC: She came in person, in a hat. She said she doesn't want to be unfair, and she'll wait until the chair is done. That's next Friday.
* [ID s5_c1_a &And then?]
  NPC: Then she'll "have to mention it to somebody". She couldn't say police. She has good manners.
* [ID s5_c1_b &She still wants the chair?]
  NPC: She's paid for the yellow.
- NPC: Two sofas have cancelled. One said her husband had grown fond of the stain.
CMD # image=wimp2 # playerEmoji=(hugging_face,choose_right_emoji)(heart,choose_right_emoji)
NPC: That's me having my tea as usual. I took it to see whether I look as if I'd done it.
* [ID s5_c2_a &You look tired]
  NPC: It's the same face, unfortunately.
* [ID s5_c2_b &You always do, a bit] # charEmoji=smile
  NPC: Yes. I apologise to automatic doors.
* [ID s5_c2_c $price_2 &You look like somebody I'd like to take home and feed] # charEmoji=blush
  NPC: I'll keep that one, then. I was going to delete it.
- NPC: Nuala is seventy-four. She's giving me the shop in the summer. The sign painter was booked for Monday, to add "and Castell".
NPC: She's put him off. She says it's because of the weather.
* [ID s5_c3_a &How's the weather?]
  NPC: Lovely.
* [ID s5_c3_b &Does she think you did it?]
  NPC: She hasn't asked. She's not asking so hard that she's broken a needle.
- NPC: You haven't said either, and I'd like to know. There's no wrong answer. I mean that as a fact, I've looked at all three.
* [ID s5_c4_a &I believe you] # charEmoji=flushed
  ~ believes = 1
  NPC: That's how I got the first lot, you know. Everybody believed me.
  NPC: I'm sorry. I meant thank you.
* [ID s5_c4_b &I don't know. I'm staying anyway.] # charEmoji=heart
  CMD # pause=3
  NPC: That's got springs in it. One could put some weight on that.
* [ID s5_c4_c &I've thought about the yard] # charEmoji=heart
  NPC: Good. So have I. It would worry me to be fond of somebody who hadn't.
- NPC: There's something else you should have, before somebody at a hairdresser's gives it to you.
NPC: I have three thousand in a tin. Exactly three. It's for the twenty-sixth household. I made it up last month.
* [ID s5_c5_a &That looks very bad] # charEmoji=sweat_smile
  NPC: It's beautiful, isn't it? I'd convict.
* [ID s5_c5_b &Who is the twenty-sixth?]
  NPC: I was coming to that, slowly.
- NPC: It's my mother. She said "me last".
NPC: She hasn't barred the door. It's I who said I wouldn't come in until I had it. We talk on the step. She brings the soup out. # id=s5_m1 # playerEmoji=(pleading_face,choose_right_emoji)(heart,choose_right_emoji) # fillBar=choose_right_emoji
NPC: I was going on Sunday. Now I can't be seen handing anybody three thousand.
NPC: I'll sweep up. It's what I do instead of thinking. Until tomorrow.
CMD # statusInactive=minutes:1200
-> S6

=== S6
CMD # statusOnline
Narrator: Sunday. In the yard a broom's leaning against the drainpipe.
NPC: I swept up and found the cloth from the bottom of the chair. May I show you some sewing? It's more gripping than it sounds.
* [ID s6_c1_a &I'm on the edge of my sofa] # charEmoji=smile
  NPC: Don't, it's bad for it.
* [ID s6_c1_b &Is it good news?]
  NPC: It's news.
- NPC: Three sides were tacked. That's Mr Ferreira, once a year, with a shoe. You can see the heel.
NPC: The fourth side was sewn. I cut through it that night without looking, because I was showing off to you.
CMD # audio_message=wimv2 # playerEmoji=(face_with_monocle,choose_right_emoji)(heart,choose_right_emoji)
NPC: Grey silk, ladder stitch, leaning the wrong way. Somebody left-handed, and better than I am.
* [ID s6_c2_a &So somebody was there before you]
  NPC: Three times. There are three rows of holes.
* [ID s6_c2_b &Wim, that's proof!] # charEmoji=open_mouth
  NPC: It's a rag with three rows of holes in it. But yes. It was opened three times.
- NPC: The first row is perfect. That's somebody who is going to put it back on Monday. # fillBar=choose_right_emoji
NPC: The second is quicker.
NPC: The third has a knot in it, where they stopped and sat on the floor for a while.
* [ID s6_c3_a &Are you making that up?]
  NPC: No. That one I know.
* [ID s6_c3_b &You sound sorry for them] # charEmoji=pleading_face
  ~ sorry = 1
  NPC: It's like getting a letter in my own handwriting.
* [ID s6_c3_c $price_2 &You read that like other people read faces. Do me one day.] # charEmoji=flushed
  NPC: You sewed that coat button on yourself, in a temper, with the wrong thread. I've thought about it often.
- NPC: Mrs Ferreira's fingers won't close on a needle. There's a cleaner, but she staples her hems.
* [ID s6_c4_a &Who didn't have any cake?]
  CMD # pause=3
  NPC: I'd hoped you had forgotten the cake.
* [ID s6_c4_b &You know who it is] # charEmoji=pleading_face
  NPC: I know who I think it is. I've been thought things about, so I'd like to look first.
- NPC: Celia, the daughter, has a stall at the back of the market. Alterations. It's open late tomorrow.
NPC: She knows me. She doesn't know you. Have you anything that needs a button?
* [ID s6_c5_a &I can have by tomorrow] # charEmoji=heart
  NPC: Cut it, don't pull. Until tomorrow, then.
* [ID s6_c5_b &I'm to be a spy?]
  NPC: A customer. It'll be a real button, I couldn't do it otherwise. Until tomorrow.
- CMD # statusInactive=minutes:1260
-> S7

=== S7
CMD # statusOnline
Narrator: Monday, ten to seven in the evening. At the market they're taking in the buckets.
NPC: I'm by the flower stall. I've been here a quarter of an hour, and have had to buy something.
CMD # image=wimp3 # playerEmoji=(heart_eyes,choose_right_emoji)(blush,choose_right_emoji)
NPC: They're cover. # fillBar=choose_right_emoji
* [ID s7_c1_a &Correction?] # charEmoji=blush
  NPC: Correction: they're for you. I chose them yesterday.
* [ID s7_c1_b &Very convincing]
  NPC: The florist asked who it was for and I went on for some time.
- {sorry: NPC: You said I sounded sorry for them. I've been hoping all day that she's right-handed.|NPC: I've been hoping all day that she's right-handed. I know what that would mean for me. I've hoped it anyway.}
CMD # startCutscene # cutscene_id=wimd2 # type=date_wimd2_call
CMD # changeBG=market # duration=1.5
Narrator: The back of the market, with a cold wind in it. He hands you the flowers and then has nothing to carry.
CMD # showNPC # emotion=neutral
NPC: Third on the left. I'll be behind the cabbages. Only look, please. Don't be clever at her. # emotion=neutral
CMD # hideNPC
Narrator: A woman of fifty, in a cardigan done up on the wrong buttons. She takes your coat without looking up.
Narrator: Grey silk. She threads the needle at the first try, and moves it to her left hand.
* [ID s7_c2_a &Long day?]
  Narrator: "I don't sleep," she says. "I had a patch in the winter when I did."
* [ID s7_c2_b &Do you know a good upholsterer?]
  Narrator: The needle goes into her thumb. "Nuala's," she says. "The man there. He's very good. Tell people."
* [ID s7_c2_c &Say nothing and watch]
  CMD # action
  Narrator: By the till stands a jam jar with a label: 3,000. There are about sixty in it.
- Narrator: She does the other buttons too, and won't take anything for it.
CMD # changeBG=park # duration=1.5
CMD # showNPC # emotion=sad
Narrator: On a bench he turns back your lapel and looks at the stitch for a long time.
NPC: That's lovely work. That'll never come off. # emotion=sad
NPC: I saw her face from the cabbages. I had that face from August to December. You can't taste anything. # emotion=sad
* [ID s7_c3_a &She's letting you hang for it]
  NPC: Yes. I let a bank clerk be shouted at for three days. # emotion=neutral
* [ID s7_c3_b &What did you want, back then?]
  NPC: To wake up and find it had been put back. # emotion=sad
- Narrator: His hands are blue. They slide down his coat, looking for the pockets, as they must have done for years.
* [ID s7_c4_a &Lend him one of your pockets]
  CMD # action
  NPC: There are your keys in here. And some money. # emotion=surprised
  Narrator: You say you know. The hand stays, stiff as a glove, and slowly thaws.
* [ID s7_c4_b &Give him the flowers to hold]
  CMD # action
  Narrator: He takes them gratefully. You hold on to them too.
* [ID s7_c4_c $price_3 &Kiss him while he's looking at the button]
  CMD # action
  Narrator: He holds both hands out to the sides, where they can be seen. Then, for a moment, he forgets.
- NPC: I was cleared about ten minutes ago, wasn't I? I thought it would feel like more. # emotion=shy
CMD # endCutscene # type=date_wimd2_end # progressPoints=40
Narrator: Half past nine. Your coat's hanging in the hall. One of its buttons is on better than the others.
NPC: Thank you for the button.
* [ID s7_c5_a &Take the cloth to Mrs Ferreira] # charEmoji=pleading_face
  NPC: It's the obvious thing.
* [ID s7_c5_b &What will you do?]
  NPC: The arms. Then the back.
- NPC: I keep thinking how simple it would be if it had only been there all along. Good night, I'll write tomorrow. # fillBar=choose_right_emoji
CMD # statusInactive=minutes:1200
-> S8

=== S8
CMD # statusOnline
Narrator: Tuesday, six o'clock. In a shop window there's an empty hanger, where a pair of pyjamas was.
NPC: Good news. I've found the three thousand.
NPC: It had slipped down inside the left wing. It happens quite often.
CMD # pause=4
* [ID s8_c1_a &I'm waiting] # charEmoji=flushed
  NPC: What for?
  Player: The correction.
* [ID s8_c1_b &You had it down to the bare frame] # charEmoji=flushed
  NPC: It's a very deep wing.
* [ID s8_c1_c &Is the tin empty, Wim?]
  NPC: It's a useful tin.
- CMD # pause=4
NPC: Correction.
NPC: I used to be so good at that. I lasted a few lines.
NPC: I've bought some pyjamas and torn them up. I'll take it round on Friday with the chair.
* [ID s8_c2_a &Everybody will think you stole it and got scared]
  NPC: They think so now. It's no extra trouble to anyone.
* [ID s8_c2_b &And the shop? The sign?]
  NPC: It's a good sign as it is. It's well balanced.
- NPC: Look at it as a job. There's a weight, and two chairs. One has never had anything on it and the other is already broken in. # fillBar=choose_right_emoji
NPC: She has her mother, and nobody else. I'm used to it. I know where everything is.
* [ID s8_c3_a &It's generous, and it's a lie] # charEmoji=open_mouth
  NPC: Yes. I'd hoped the one would cover the other.
* [ID s8_c3_b &I think you're comfortable being guilty] # charEmoji=sad_pensive_face
  CMD # pause=4
  NPC: That went in a long way.
* [ID s8_c3_c $price_3 &You asked me to remember the time. I'm your witness, and I object.] # charEmoji=heart
  NPC: I never thought I'd be sorry to have got a good one.
- {believes: NPC: You said you believed me. I'm sorry to be spending that as well.|NPC: You stayed without being sure. It seems hard, now that you are.}
Player: How long did it take you to save it?
NPC: Two years. It'll be quicker this time, I know the way.
Player: How old is your mother?
CMD # pause=4
NPC: Eighty-one.
NPC: I'll have to go and tell her it's been put off. She's painted the hall.
CMD # statusOffline
-> END

VAR player_name = "table six"
VAR character_name = "Roxana"
VAR character_name_short = "Roxana"
VAR angry = 0
VAR laundry = 0
VAR market = 0
VAR bed = 0
-> S6

=== S6
CMD # statusOnline
Narrator: Four days later, eleven in the morning. On a kitchen table there's a small jar of honey, half empty.
NPC: I asked you for one more day, and I've taken four. They were so good that I didn't leave you any.
NPC: Today I'm neither ill nor in a red dress, so I've run out of excuses.
* [ID s6_c1_a &You wanted to tell me something]
  NPC: Yes. I've written it to you every morning, and every morning I've deleted it again.
* [ID s6_c1_b &You're frightening me a little]
  NPC: I know. I'm sorry. I'm doing it quickly now, like a plaster.
- NPC: I'm going away. Not this Sunday, the next, on a ship. I'm to sing there, for a year.
NPC: I signed for it the day before we matched.
CMD # pause=3
* [ID s6_c2_a &A year]
  CMD # pause=3
  NPC: A year. I've tried to say it as twelve months, as fifty-two weeks. It doesn't get any shorter.
* [ID s6_c2_b &The small honey]
  CMD # pause=4
  NPC: Yes. It lasts for three weeks. I stood in front of that shelf and did the sum, and you noticed the jar.
* [ID s6_c2_c &You knew. Every single night.]
  ~ angry = 1
  CMD # pause=3
  NPC: Every single night. I looked at table six and I knew.
- NPC: There's an uglier part, and you should have it from me. I put myself on this app in order to have somebody for three weeks.
NPC: Somebody nice, with an end to it. I'd thought it was a kind way of doing things.
* [ID s6_c3_a &And then?]
  NPC: Then I asked a stranger to open a window. And I walked home in Lorenz's coat and didn't want it to have an end. # fillBar=choose_right_emoji
* [ID s6_c3_b &Kind to whom?]
  CMD # pause=3
  NPC: To me. I've only just seen that. I'm looking at it now. # fillBar=choose_right_emoji
- NPC: You may be angry. I'd rather have you angry with me than polite.
* [ID s6_c4_a &I am angry]
  ~ angry = 1
  CMD # pause=2
  NPC: Good. Then I'll stay here while you are. You needn't do it on your own.
* [ID s6_c4_b &I'm not angry. I'm sad.] # charEmoji=broken_heart
  CMD # pause=4
  NPC: I had an answer ready for angry. I haven't got one for that. I'm just sad back.
* [ID s6_c4_c $price_2 &I'm angry, and I'd still like to see your face] # charEmoji=flushed
  ~ angry = 1
  CMD # pause=3
  NPC: It isn't doing anything pretty just now. It's looking at you, though.
- Player: Do you want to go?
CMD # pause=4
NPC: Yes.
NPC: For two years I've sung to people who have a flight in the morning. I wanted to be the one who leaves, for once.
NPC: And I still want it. And I want to sit here at eleven and be looked at by you. The one doesn't cancel the other. I've waited for it to.
* [ID s6_c5_a &Then you have to go] # charEmoji=heart
  CMD # pause=3
  NPC: That was generous. I'd like to bite you for it.
* [ID s6_c5_b &I won't say that I'm happy for you]
  NPC: Please don't. I'd believe you, and then I'd really be alone.
- NPC: I've done the safety course. They throw you into the sea, and you have to leave a burning ship backwards.
NPC: I was the best in the group. The instructor asked where I'd learned it.
CMD # image=roxanap5 # playerEmoji=(joy,choose_right_emoji)(heart_eyes,choose_right_emoji)
* [ID s6_c6_a &You put on lipstick for a shipwreck]
  NPC: One gets rescued sooner. That isn't vanity, it's a signal colour.
* [ID s6_c6_b &I didn't want to laugh just now] # charEmoji=heart
  NPC: I know. I shouldn't have sent it. I looked at it and thought: that one belongs to you.
- NPC: Lorenz has known from the start. He doesn't say a word. He's simply been playing me everything in D minor.
* [ID s6_c7_a &And what do you do?]
  NPC: I sing it in major. It sounds like a marriage.
* [ID s6_c7_b &He's right]
  NPC: He usually is. It makes him very hard to work with.
- NPC: I'm not asking for anything. Be angry, be away. The card stays on the table either way.
CMD # statusInactive=minutes:1200
-> S7

=== S7
CMD # statusOnline
Narrator: Saturday, a quarter past eleven at night. At the Meridian a lamp is alight on a table at which nobody's sitting.
NPC: I put your lamp out tonight, because I thought you mightn't want it. Lorenz stopped playing, walked over and lit it again.
NPC: In the middle of a waltz. Two couples were left standing there with one foot in the air.
* [ID s7_c1_a &I like Lorenz]
  NPC: He's never said one word about you. But he's begun to play towards the pillar.
* [ID s7_c1_b &Leave it on] # charEmoji=heart
  CMD # pause=2
  NPC: Thank you. I've been walking round that sentence all evening without having it.
- {angry: NPC: Are you still angry with me? You can say yes. I've brought a chair.|NPC: Are you still sad? You can say yes. I've brought a chair.}
* [ID s7_c2_a &Yes]
  NPC: Then I'll say the thing properly. I didn't lie to you. I let you look forward. That's worse, and I'm sorry for exactly that.
* [ID s7_c2_b &Less. I kept thinking of your elbows.] # charEmoji=joy
  NPC: They did their best. And I let you look forward to something, and knew better. I'm sorry for exactly that.
- NPC: A man at the bar wanted to know tonight whether I was sad or whether that was the programme.
* [ID s7_c3_a &What did you say?]
  NPC: That he should ask me again at eleven in the morning. He's got a flight.
* [ID s7_c3_b &Which was it?]
  NPC: Until the break it was the programme.
- NPC: They had two people here today, for my place. One of them sang too loudly. The other one was a screen.
* [ID s7_c4_a &And who's getting it?]
  NPC: They're thinking about it. The screen doesn't eat.
* [ID s7_c4_b &Poor Lorenz]
  NPC: He played it an introduction, to be fair. It didn't come in.
- NPC: I've still got a small thing to ask for tonight. It's a bigger one. You can say no.
NPC: Tell me about a Sunday with me. Not a special one. One of those that people forget. # fillBar=choose_right_emoji
* [ID s7_c5_a &Laundry. You sit on the machine so it doesn't walk off.]
  ~ laundry = 1
  CMD # pause=3
  NPC: In your shirt, because everything else is in there. I hold on to your shoulders during the spin. Go on.
* [ID s7_c5_b &We buy a fish at the market. Then neither of us wants to cook it.]
  ~ market = 1
  CMD # pause=3
  NPC: So it lies there and looks at us while we eat bread. I put a napkin over its eyes before I kiss you. Go on.
* [ID s7_c5_c $price_3 &We don't get up. Somebody fetches the honey, and comes back.] # charEmoji=flushed
  ~ bed = 1
  CMD # pause=3
  NPC: It's me who goes. You hold the blanket up for me, and I've got cold feet, and I know where to put them. Go on.
- Player: Then it rains, and we're glad, because we'd said we'd go out.
CMD # pause=6
NPC: I've sung about love for fifteen years, and there was never any laundry, never a fish, and nobody was ever glad of the rain.
* [ID s7_c6_a &Is that good or bad?]
  NPC: It's in my throat. I'll tell you when it has come down.
* [ID s7_c6_b &I could go on till evening] # charEmoji=heart
  CMD # pause=2
  NPC: Don't. Leave me the afternoon. I'd like to have something to think of on the ship.
- NPC: Come on Monday. The bar's shut on Mondays. One lamp, no music, nobody who's eating.
NPC: I've danced with half of the world's travelling salesmen. I want to dance with somebody whose Sunday I know.
* [ID s7_c7_a &I can't dance]
  NPC: That's all right. It's only standing very close and not being able to decide.
* [ID s7_c7_b &What does one dance to, without music?]
  NPC: I thought we might find that out.
* [ID s7_c7_c $price_2 &I'd have come to hold the ladder for the lamp] # charEmoji=blush
  CMD # pause=2
  NPC: I'd unscrew it specially. Monday. Nine. I'm blushing again, I only mention it for the minutes.
- NPC: Sleep well. Here's something for under the blanket. It's only words.
CMD # audio_message=roxanav2 # playerEmoji=(hot_face,choose_right_emoji)(smiling_face_with_hearts,choose_right_emoji)
CMD # statusInactive=minutes:1300
-> S8

=== S8
CMD # statusOnline
Narrator: Monday, nine in the evening. On the door of the bar there's a sign: closed.
NPC: Take the side door, next to the kitchen's bins. Glamour has its day off.
* [ID s8_c1_a &I'm at the bins]
  NPC: I can hear you. I've been standing behind this door for ten minutes, pretending that I was just passing.
* [ID s8_c1_b &My heart's going like mad] # charEmoji=heart
  NPC: Then we've got something to dance to.
- NPC: I'm opening now. Don't say anything clever, I'm not up to it.
CMD # startCutscene # cutscene_id=roxanad1 # type=date_roxanad1_call
CMD # changeBG=bar # duration=1.5
Narrator: The bar is dark. The chairs are up on the tables, all except two. One lamp, behind a pillar.
CMD # showNPC # emotion=shy
NPC: You're warm. I'd thought of everything, but not that you'd be warm. # emotion=shy
Narrator: She's holding your hand and has forgotten to shake it.
* [ID s8_c2_a &Hold on to it]
  CMD # action
  Narrator: It gets no further than that for a while. Neither of you minds.
* [ID s8_c2_b &So this is what you look like whole]
  NPC: From table six it's only half. There have been no complaints. # emotion=laugh
- Narrator: She turns round. Red velvet, a zip, and at the top four fingers of back.
NPC: Lorenz has his evening off. Would you? # emotion=shy
* [ID s8_c3_a &Do up the zip]
  CMD # action
  Narrator: It takes you much longer than four fingers need. At the top she breathes out.
* [ID s8_c3_b &Ask whether it has to be done up]
  CMD # action
  Narrator: She shakes her head. You leave your hand where the dress stops.
* [ID s8_c3_c $price_3 &Kiss the place first]
  CMD # action
  Narrator: Gooseflesh goes all the way up into her hair. She says something in the language that she sings in.
- NPC: No music, I said. I'd like to know whether I can do it without. # emotion=neutral
Narrator: You stand there, very close, and can't decide. Somewhere in the dark something rumbles, and drops.
NPC: That's the ice machine. # emotion=laugh
Narrator: It hums for a while, then it lets go of the ice. You turn on the hum. You stop when it drops.
NPC: He's got a better sense of time than the last drummer. # emotion=smile
* [ID s8_c4_a &Put your cheek against hers]
  CMD # action
  Narrator: It's hot. So is yours. Nobody says who was first.
* [ID s8_c4_b &Stand on her foot]
  CMD # action
  Narrator: It's a slipper. With a bobble. She's had them on the whole time.
- Narrator: The hum. The ice. And a third time, and you both forget to stop.
NPC: I didn't want to have anything this week that I'd miss. # emotion=sad
* [ID s8_c5_a &Kiss her]
  CMD # action
  Narrator: She kisses the way she writes: without hurry, and each time it ends a little nearer than it began.
* [ID s8_c5_b &Too late]
  NPC: Yes. # emotion=shy
  Narrator: Then she kisses you, without hurry, and the ice machine is tactful and holds on to its ice.
- Narrator: Much later you sit at table six. One sees half a piano and the fire door. It's the best table in the house.
CMD # endCutscene # type=date_roxanad1_end # progressPoints=40
Narrator: Twenty past two. The big ships have put out most of their windows.
NPC: I'm home. I wanted to send you a full stop, and I couldn't. It looked so final.
NPC: So here's a comma,
* [ID s8_c6_a &,]
  CMD # pause=3
  NPC: I've looked at those two commas for quite a while. They're lying there like us.
* [ID s8_c6_b &You left your lipstick on my collar] # charEmoji=blush
  NPC: So that's where the collar stops. I've been wanting to know for weeks.
* [ID s8_c6_c $price_3 &My hands can't sleep] # charEmoji=flushed
  CMD # pause=3
  NPC: Tell me about them. Only what they did today. No, don't. I was there.
- NPC: The dress is over the chair. It looks as though it had had a lovely evening, too.
CMD # image=roxanap6 # playerEmoji=(hot_face,choose_right_emoji)(heart,choose_right_emoji)
NPC: Six more days. I'm not going to be brave about it until Friday. # fillBar=choose_right_emoji
CMD # statusInactive=minutes:1300
-> S9

=== S9
CMD # statusOnline
Narrator: Sunday, half past five in the afternoon. At the passenger quay they're taking in the flowers.
NPC: I'm on board. My cabin has a round window, and in front of it hangs a lifeboat. I can see a very fine lifeboat.
NPC: Thank you for not coming to the quay. I'd have walked off again. Backwards.
* [ID s9_c1_a &I got as far as the fish market]
  CMD # pause=3
  NPC: I knew it. I looked over there, and there was nothing to be seen, and I waved at it.
* [ID s9_c1_b &You asked me not to]
  NPC: Yes. It's the most stupid thing I've ever asked for, and you did it beautifully.
- NPC: They've given me a life jacket, a whistle and a name badge. The badge says "Roxanne".
* [ID s9_c2_a &Did you tell them?]
  CMD # pause=2
  NPC: No. I thought, let Roxanne go for the year. I'll stay at home.
* [ID s9_c2_b &That's somebody else]
  NPC: Yes. She sounds like a woman who enjoys a buffet.
- {laundry: NPC: It's Sunday. At this hour we'd be hanging up the laundry. I'd have mixed up the socks on purpose.}
{market: NPC: It's Sunday. At this hour we'd have given the fish to the neighbours, and they'd have asked us to dinner.}
{bed: NPC: It's Sunday. At this hour we'd be thinking of getting up, and then it wouldn't be worth it any more.}
NPC: I'm saying it now, while there's still a signal. Please don't wait for me.
NPC: Eat properly. Go out. Let yourself be kissed, if it's somebody who takes their time.
NPC: I'd hate it. I only mean that you may. # fillBar=choose_right_emoji
* [ID s9_c3_a &I'm not waiting. I'm just at home a lot.] # charEmoji=broken_heart
  CMD # pause=4
  NPC: Don't make me laugh, I'm in make-up. They want me on deck, waving.
* [ID s9_c3_b &And you?]
  CMD # pause=4
  NPC: I'm allowed, too. I looked round the whole ship. There's nobody on it who'd open a window.
* [ID s9_c3_c $price_3 &Then I'd like it in writing that I also may not] # charEmoji=heart
  CMD # pause=4
  NPC: You may also not. Signed, Roxana Iliescu, singer, already missing you on the gangway.
- Narrator: A ship's horn, very low. In your kitchen a glass hums along.
NPC: That was us.
CMD # image=roxanap7 # playerEmoji=(heart,choose_right_emoji)(sob,choose_right_emoji)
NPC: I've never seen the town from here. It's all windows. I don't know which one's you.
* [ID s9_c4_a &Wait]
  CMD # pause=3
* [ID s9_c4_b &Give me one minute]
  CMD # pause=3
- Narrator: You switch off everything in the flat. Then you put one lamp in the window.
Player: Look for the one that's behind nothing. One lamp.
CMD # pause=5
NPC: There are hundreds. But there's one that wasn't there before. # fillBar=choose_right_emoji
NPC: Is that you, {player_name}?
* [ID s9_c5_a &That's me]
  CMD # pause=3
  NPC: Yes. You look well in that light.
* [ID s9_c5_b &It says Reserved on it] # charEmoji=sob
  CMD # pause=3
  NPC: I can't read it from here. I know the handwriting.
- NPC: I'm supposed to wave to everybody. I'm waving very precisely. A small ferry has stopped, and its captain is waving back with a ladle.
CMD # pause=4
NPC: We're past the lighthouse. It's getting small.
CMD # pause=4
NPC: Now I can't tell any more whether I see it or whether I know it's there.
CMD # pause=5
NPC: You can put it out now. I've got it with me.
CMD # statusOffline
-> END

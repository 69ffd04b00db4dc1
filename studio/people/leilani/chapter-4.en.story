VAR player_name = "harbour"
VAR character_name = "Leilani"
VAR character_name_short = "Leilani"
VAR go = 0
VAR ask = 0
VAR count = 0
-> S10

=== S10
CMD # statusOnline
Narrator: Day 58, ten to five in the morning. You wake up because it's too quiet. On the map there's a dot that isn't moving.
NPC: 55 south, 120 west. Are you awake? Please be awake.
* [ID s10_c1_a &I'm awake]
  CMD # pause=2
  NPC: Good. Look at the map. Tell me what you see, and don't be kind.
* [ID s10_c1_b &It isn't yours that's standing still] # charEmoji=open_mouth
  CMD # pause=3
  NPC: No. It isn't mine.
- Player: Grand Merci. He hasn't moved for six hours.
CMD # pause=4
NPC: I've been calling him since midnight. He always answers. He always says what there is to eat.
* [ID s10_c2_a &"If it stays still, that doesn't mean anything"]
  CMD # pause=3
  NPC: I said that so that you'd sleep.
* [ID s10_c2_b &Who's nearest?]
  CMD # pause=4
  NPC: A ship, in three days. A plane, if the cloud lifts. And me.
- NPC: A hundred and ninety miles. Against the wind, with one hand. I opened the chart, and noticed that the boat had already turned. # fillBar=choose_paid_price_1
* [ID s10_c3_a &Then go]
  ~ go = 1
  CMD # pause=3
  NPC: I'm going. I only wanted somebody to have said it.
* [ID s10_c3_b &Are you sure you can do it?]
  ~ ask = 1
  CMD # pause=3
  NPC: No! But I'm sure I can't do the other thing!
* [ID s10_c3_c &How many tins have you got?]
  ~ count = 1
  CMD # pause=4
  NPC: Seventy-one. No. Sixty-eight. You're seeing if I'm still here. Yes. I'm here.
- NPC: It's like sailing into a wall that somebody keeps building. I climb up each one, and look, and there's nothing there.
* [ID s10_c4_a &What do you need?]
  NPC: A straight line. Tell me if I'm drifting. I can't see the map and steer, I've only got the one hand.
  Player: A bit more to the left. There. Keep that.
* [ID s10_c4_b &I'm looking at your dot. I'm not taking my eyes off it.] # charEmoji=heart
  CMD # pause=2
  NPC: Then steer me. I've only got one hand, and it's got the tiller.
  Player: A bit more to the left. There. Keep that.
- NPC: I keep thinking of the saffron. He wept at the saffron. You can't let somebody like that float about.
* [ID s10_c5_a &Talk to him, even if he doesn't answer]
  CMD # pause=3
  NPC: I'm reading him the tins. "Peaches, question mark. Beans, question mark." I do it every ten minutes.
* [ID s10_c5_b &You've got four minutes left until it's gone over]
  CMD # pause=2
  NPC: Then quickly. If he isn't there when I get there. What do I do with my hands?
  Player: You hold the tiller, and come home.
- NPC: Always straight on. It's only the other way round. Write to me where I am, every time it goes over. Even if I don't # fillBar=choose_right_emoji
CMD # pause=4
Narrator: The dot called Not Yet is the only one in the whole race that's moving west.
CMD # statusInactive=minutes:600
-> S11

=== S11
CMD # statusOnline
Narrator: Day 60, twenty past three in the afternoon. On the pier there are more people than at the start. On the map, two dots, a finger apart.
NPC: 56 south. I'm there. There's nobody.
* [ID s11_c1_a &The dot's right in front of you. Half a mile.]
  CMD # pause=4
* [ID s11_c1_b &Shout] # charEmoji=open_mouth
  CMD # pause=4
  NPC: I've been shouting since yesterday. I've got no consonants left.
- NPC: Every wave looks like a boat. I've greeted a dozen of them. It'll be dark in an hour.
* [ID s11_c2_a &What can you smell?]
  CMD # pause=5
  NPC: What do you mean, smell?
* [ID s11_c2_b &Last of all it's the smell, you said]
  CMD # pause=5
  NPC: First the people go, then the houses, then
- CMD # pause=4
NPC: BAY LEAF. # fillBar=choose_paid_price_1
* [ID s11_c3_a &WHAT]
  NPC: I can SMELL it! He's COOKING! The madman's cooking!!
* [ID s11_c3_b &Into the wind!] # charEmoji=joy
  NPC: I'm following my NOSE! He's COOKING! In a life raft!!
- CMD # pause=5
Narrator: For two hours there's nothing. On the pier nobody goes home. Somebody has handed out soup.
CMD # pause=5
NPC: I've got him.
* [ID s11_c4_a &...] # charEmoji=heart
  CMD # pause=5
* [ID s11_c4_b &You've GOT him!]
  CMD # pause=3
- NPC: He was sitting in an orange tent with half a bay leaf and a candle. He looked at my jib, and said, "Still like a tea towel."
{go: NPC: "Then go," you said. I've told him. He says you've got a good voice, for somebody he's never heard.}
{ask: NPC: You asked if I was sure. I wasn't for a second. I've told him, and he kissed me on the forehead.}
{count: NPC: It's sixty-four tins, by the way. He's counted them. He's horrified. He wants to know where the labels are.}
* [ID s11_c5_a &What happened to him?]
  NPC: A whale, or a container. He isn't sure. He says it was very polite. Grand Merci went down in four minutes. He took the pot.
* [ID s11_c5_b &How did you get him on board with one hand?]
  CMD # pause=3
  NPC: With a rope, a winch, and my teeth. I haven't got a word for it. I'll show you.
- NPC: And then we stood there, two people on a boat for one, and didn't know where to look. He's got a FACE. It moves all the time.
Narrator: The next satellite comes in the morning. On the pier somebody's frying eggs.
CMD # image=leilanip7 # playerEmoji=(heart,choose_right_emoji)(joy,choose_right_emoji)
* [ID s11_c6_a &You look like somebody who's been put down at last]
  CMD # pause=4
  NPC: He said, "Sleep." For the first time in sixty days somebody else is steering. I slept for ten hours. I DREAMED.
* [ID s11_c6_b &Where's he sleeping?]
  NPC: On the sails! He says it's like his grandmother's! He snores in French!
- NPC: We're both out, of course. He's got no boat, and I've had help. I'm on the list as "retired". I'm thirty-six! # fillBar=choose_right_emoji
* [ID s11_c7_a &Are you sad?]
  CMD # pause=3
  NPC: Bastien asked me that, too. He put a spoon in my hand first.
* [ID s11_c7_b &The whole pier cheered] # charEmoji=pleading_face
  CMD # pause=4
  NPC: There are people on the pier? Now? Because of us?
  Player: Yes.
* [ID s11_c7_c $price_2 &You're last, and I'm telling everybody that I know you]
  CMD # pause=4
  NPC: I'm not even in yet! I'm going all the way round! I'm bringing it home!
- NPC: He's opened a tin. It was apricots. He's made a tart out of them, in a STORM. I've got to tell you about the
CMD # pause=3
Narrator: Only one dot now. It has turned round again. It's heading east, and it's called Not Yet.
CMD # statusInactive=minutes:600
-> S12

=== S12
CMD # statusOnline
Narrator: Day 97, ten to five in the morning. Fog. In Tarrow all the lights are on.
NPC: I can smell bread. And diesel.
* [ID s12_c1_a &First the smell] # charEmoji=heart
  CMD # pause=3
  NPC: First the smell! It's coming backwards! Then the church comes!
* [ID s12_c1_b &We can't see you]
  NPC: I can hear you! All of you! There's somebody with a saucepan!
- NPC: Bastien's at the tiller. He says I steer like somebody running UPstairs now. I'm right at the front. My knees are doing things.
* [ID s12_c2_a &Are you frightened?]
  CMD # pause=4
  NPC: Yes. More than down there. What if I come ashore, and it's yoghurts again?
* [ID s12_c2_b &I've got it all written down]
  CMD # pause=4
  NPC: Still? All of it? With the lemon?
- Player: I'm on the pier. Right at the end. I've got the shoe with me.
CMD # pause=3
NPC: There's the church. There's the CHURCH. Somebody's put a hat on it.
* [ID s12_c3_a &That was the grandmother. For the mast.]
  NPC: It FITS! I'm crying, and I'm not even wet!
* [ID s12_c3_b &I'm waving with the shoe]
  CMD # pause=2
  NPC: I can see it! It's the same one! It's got SMALLER!
- CMD # startCutscene # cutscene_id=leilanid2 # type=date_leilanid2_call
CMD # changeBG=quay # duration=1.5
Narrator: The fog lifts a little. Under it, very slowly, comes a boat with a tea towel for a sail. A whole town's quite quiet.
CMD # showNPC # emotion=shy
Narrator: She jumps. It's a small jump, she's done it a thousand times. And then she's standing on the pier, and falls over.
NPC: It's holding STILL! # emotion=laugh
* [ID s12_c4_a &Hold out your hand to her]
  CMD # action
  Narrator: You take the right one. She looks at that. You've kept it in mind for ninety-seven days.
* [ID s12_c4_b &Sit down on the ground with her]
  CMD # action
  Narrator: There are two of you on the pier now, and four hundred people, who are all pretending to look at the boat.
- Narrator: She gets up. She walks three steps, the way you walk on a tram, and leans into a bend that isn't there.
NPC: Well? # emotion=shy
Narrator: She's standing in front of you, thin, white at one temple, with a tin lid on her wrist. She's holding her breath.
* [ID s12_c5_a &You're somebody else]
  Narrator: She shuts her eyes. They're the words she's gone twenty-six thousand miles for, twice.
* [ID s12_c5_b &Look at her for a long time]
  CMD # action
  Narrator: You look from top to bottom, like somebody reading a letter. "There," you say, and, "that's new," and, "that's still there."
* [ID s12_c5_c $price_3 &Kiss her, and then say what's different]
  CMD # action
  Narrator: "Salt," you say. "More of it." She laughs first. Then come the tears. The order is still right.
- NPC: Say it again. What was I like? # emotion=sad
* [ID s12_c6_a &You laughed before you were frightened]
  NPC: And now? # emotion=surprised
  Narrator: "Now you laugh, and you aren't running away from anything."
* [ID s12_c6_b &You said "always straight on"]
  NPC: And now? # emotion=surprised
  Narrator: "Now you know how to turn round."
- Narrator: Behind her a moustache climbs ashore, with a pot under its arm. "Has anybody got bread?" Four hundred people have got bread.
* [ID s12_c7_a &Take her home]
  CMD # action
  Narrator: It's eight minutes to your place. It takes you an hour. She stops at every bin, and greets it.
* [ID s12_c7_b &Lean against her, so that she's got something to lean on]
  CMD # action
  Narrator: You go up Quay Street like a boat with two hulls. In front of a bakery she has to listen to somebody laughing.
- CMD # hideNPC
CMD # endCutscene # type=date_leilanid2_end # progressPoints=40
Narrator: Ten past eleven at night. The last tram is leaning at the fish market. On a table lies a tram ticket, quite soft, with a tooth mark. Return.
CMD # image=leilanip8 # playerEmoji=(hot_face,choose_right_emoji)(smiling_face_with_hearts,choose_right_emoji)
NPC: I'm in your bath. I've been in here for two hours. I'm writing from the bath, because you're in the kitchen, and I miss you.
* [ID s12_c8_a &It's eight metres] # charEmoji=joy
  CMD # pause=2
  NPC: I know! I can SEE the light under the door! I'm not used to it!
* [ID s12_c8_b &I can hear you singing]
  CMD # pause=2
  NPC: You HEAR it! I sang to you for an hour at 34 north! This is the same song!
- NPC: I've painted over the name. Bastien held the ladder. She hasn't got one now, she's just a boat. # fillBar=choose_right_emoji
* [ID s12_c9_a &And what do you say on the radio now?]
  CMD # pause=5
* [ID s12_c9_b &Come into the kitchen. It's ready.]
  CMD # pause=5
- NPC: Can you call me? The way they do it. I'd like to try something.
Player: Hello, who's there?
CMD # pause=6
NPC: This is Leilani. Over.
CMD # statusOffline
-> END

VAR player_name = "base"
VAR character_name = "Florin"
VAR character_name_short = "Florin"
VAR card = 0
VAR stairs = 0
-> S4

=== S4
CMD # statusOnline
Narrator: Some weeks later, a Friday. In the big park the first leaves are coming down.
NPC: Currently: Berta's woodshed. Not for work.
NPC: I came to tell her about the book. I had it all ready. She opened the door and gave me a scarf for Mr Oakes.
CMD # image=florinp2 # playerEmoji=(joy,choose_right_emoji)(heart_eyes,choose_right_emoji)
NPC: It suits him, that's the awful thing.
* [ID s4_c1_a &And what did you say?]
  NPC: That he'd be touched. Then I split all her wood.
* [ID s4_c1_b &Mr Oakes could emigrate] # charEmoji=joy
  NPC: I've thought of it! But he'd never leave the nuns.
- NPC: I'll tell her on Monday. First I need some air, so I'm going over the Long Comb.
NPC: Two days along the top, seventeen teeth, one night on a shelf. I've lain at the bottom of every one of them and never been along it.
* [ID s4_c2_a &Alone?]
  NPC: People have got their Saturdays.
* [ID s4_c2_b &Tell me the way. I want to follow with my finger.] # charEmoji=blush
  NPC: Wash it first, it's a nature reserve.
* [ID s4_c2_c $price_2 &Run away if you must, but run past my house] # charEmoji=blush
  NPC: It's ninety kilometres out of my way. I've looked. I looked before you said it.
- NPC: At the end there are three ways down. The Ladle is all scree, and dry as a biscuit. The Organ has the waterfall.
NPC: And the Goat Stairs go down through old larches, on the side where the sun sets. I'll see what my knees say.
Player: Don't you have to leave a note with somebody?
NPC: There's a card. You put it in Berta's box, and if you're not back, thirty people get up from their dinner.
NPC: I give a talk about it in schools.
* [ID s4_c3_a &You haven't filled it in]
  NPC: I can't go near that box, she'd give me the mittens.
* [ID s4_c3_b &Then I'm your card] # charEmoji=heart
  ~ card = 1
  CMD # pause=2
  NPC: You're much nicer than the usual one. It's beige.
- NPC: I start at three in the morning. There's a signal on the tenth tooth, I'll moan at you from there tomorrow. # fillBar=choose_right_emoji
CMD # statusInactive=minutes:1200
-> S5

=== S5
CMD # statusOnline
Narrator: Saturday, two in the afternoon. If you lean out of your window you can see the Combs.
NPC: Currently: ON TOP. One leg in each valley. It's like riding a cold horse.
CMD # image=florinp3 # playerEmoji=(heart_eyes,choose_right_emoji)(scream,choose_right_emoji)
NPC: That's from this morning, at the last hut, while I still had skin on my hands.
NPC: Everything's dreadful! The wind took my spoon. I've a blister with its own blister. A chough has been following me, laughing.
* [ID s5_c1_a &So you're happy] # charEmoji=happy
  NPC: I could burst.
* [ID s5_c1_b &How will you eat without the spoon?]
  NPC: With the lid of the compass. Everything tastes of north.
- NPC: The sixth tooth has a hole right through it. You crawl in on the shady side and come out in the sun with nothing under your chin.
NPC: I said "look at that" out loud. I turned round to say it.
NPC: I've been up here on my own for twelve years and I've never turned round before. What have you done? # id=s5_m1 # playerEmoji=(blush,choose_right_emoji)(smirk,choose_right_emoji) # fillBar=choose_right_emoji
* [ID s5_c2_a &I'm looking now. Go on.] # charEmoji=heart
  NPC: Clouds below, like a bed somebody's just got out of. And far off a scratch of light, which is the sea, which is you.
* [ID s5_c2_b &Face the front, please]
  NPC: Yes, base.
* [ID s5_c2_c $price_3 &Nothing yet. Wait till you're down.] # charEmoji=fire
  CMD # pause=3
  NPC: I have to cross a thing now that's as wide as a ruler, and you've made my legs go.
- NPC: I'm going to call you base. It's where people go back to and get told off.
NPC: I've found my shelf for the night. It slopes. I've tied myself to the mountain like a bicycle.
CMD # audio_message=florinv2 # playerEmoji=(heart,choose_right_emoji)(sleeping,choose_right_emoji)
Player: Why aren't you one of the ones who search?
CMD # pause=4
NPC: Ask me lower down.
NPC: Seven more teeth tomorrow, and down by supper. Expect a long list. The socks alone!
CMD # statusInactive=minutes:1260
-> S6

=== S6
CMD # statusOnline
Narrator: Sunday, ten past six in the evening.
NPC: Hello. I hope you've had a nice day.
* [ID s6_c1_a &Are you down? How were the socks?]
  NPC: They're fine, thank you.
* [ID s6_c1_b &Go on, then. The list.]
  NPC: Oh, nothing really. It was all very nice.
- NPC: I'm just having a little sit.
NPC: I might be a bit quiet this evening. Sorry to be a bother.
CMD # pause=3
* [ID s6_c2_a &Florin. Complain about something.] # charEmoji=pleading_face
  NPC: I can't think of anything.
* [ID s6_c2_b &What have you broken?]
  NPC: It's kind of you to ask.
* [ID s6_c2_c &You said that when I hear that, I run] # charEmoji=open_mouth
  CMD # pause=2
  NPC: I didn't think you were listening. There was an eagle.
- NPC: A step came off. I went with it, some way. My foot is facing a direction.
NPC: I knocked my head, too, so I'm not quite sure which way down I took. But I've got the scarf. I'll hop out in the morning.
Player: It's going to freeze tonight. Have you rung Berta?
NPC: Calls don't go through, only these. And it's Sunday. They'll all have just sat down.
{card: Player: I'm your card, and you're not back. What can you see?|Player: Never mind their dinner. What can you see?}
NPC: It's pretty. I've got the sun right in my face, going down. And little soft yellow needles keep landing on me.
* [ID s6_c3_a &You're in the Ladle]
  NPC: Am I? I don't think anything grows there. These come off a tree.
  Player: Larches. Sunset. It's the Goat Stairs.
* [ID s6_c3_b &Larches and sunset. You're on the Goat Stairs.]
  ~ stairs = 1
  NPC: So I am. You kept all that.
* [ID s6_c3_c &Can you hear the waterfall?]
  NPC: No. It's very peaceful.
  Player: Then it isn't the Organ. Larches. It's the Goat Stairs.
- Player: I'm ringing them now.
Narrator: It rings once. "Where," says a voice like a quarry. You tell her. Behind her a great many chairs are pushed back.
NPC: You didn't have to. I hadn't asked.
* [ID s6_c4_a &No. You can do it now, afterwards.] # charEmoji=pleading_face
  NPC: Does it count, afterwards?
* [ID s6_c4_b &Six hundred times, Florin. It's one word.] # charEmoji=sob
  NPC: That was always somebody else.
* [ID s6_c4_c $price_2 &I'm not losing you. I've got plans for you, and they need both legs.]
  NPC: Oh. Then I'd better do it properly.
- CMD # pause=5
NPC: help # fillBar=choose_right_emoji
NPC: It's not very good, is it. The dentist does it better.
Player: It's the best in the district.
NPC: I'll switch off for three quarters of an hour, to save the battery. That's what I tell the schools.
CMD # statusInactive=minutes:45
-> S7

=== S7
CMD # statusOnline
NPC: Still here. Dark now. There are lamps at the bottom, in a row. I've never seen it with all thirty.
NPC: I'm a bit sleepy, thank you.
* [ID s7_c1_a &No sleeping. You're lower down now. Why don't you search?] # charEmoji=face_with_rolling_eyes
  NPC: That's sharp practice.
* [ID s7_c1_b &Stay awake and talk. What put you off searching?]
  NPC: You go straight for the sore bit. You should be in the rescue.
- NPC: I was eighteen. A boy, in fog. His mother stood by the van and thanked each of us as we went past.
NPC: Seven hours. Every rock was him. I was sick twice.
Player: Did you find him?
NPC: In a hay barn, asleep. He's an accountant now. Nothing happened at all.
NPC: But I know what it's like in that row of lamps. I thought, I'll never do that to anybody. And now look.
CMD # pause=2
NPC: Bell.
NPC: They've brought Waffle! Well, this is the one thing she can do. Straight up the Stairs. Listen to her go.
NPC: Three hundred metres. Two hundred.
NPC: She's stopped.
NPC: She's going left.
* [ID s7_c2_a &What's on the left?]
  NPC: Nothing. A ditch.
* [ID s7_c2_b &Call her!]
  NPC: No. Wait. You never call them off.
- NPC: She's barking. That's the find bark. She's sat down, and she's barking, and it isn't at me.
CMD # pause=4
Narrator: Your phone rings. "Old man in a ditch," says Berta. "Mushrooms. Since Friday. Nobody had missed him. Tell the boy he'll have to wait."
Player: She's found a stranger. He's alive. Berta says you'll have to wait.
CMD # pause=3
NPC: She knew where I was. She could smell me. And she went to him. # fillBar=choose_right_emoji
* [ID s7_c3_a &Are you crying?] # charEmoji=sob
  NPC: It's running into my ears. It's freezing there. It's disgusting.
* [ID s7_c3_b &You've been left for an older man] # charEmoji=joy
  NPC: After all I've done for her! In a DITCH!
- NPC: And now two of them have come for me, and one's kneeling on my hand. And they've brought the scratchy blanket.
Player: You're complaining.
NPC: Am I? Oh, good. Go to bed, base. They'll be screwing me together until tomorrow.
CMD # statusInactive=minutes:1200
-> S8

=== S8
CMD # statusOnline
Narrator: Monday, noon. The Combs have gone white.
NPC: Currently: the rescue hut, on the sofa. Two screws, one plate. The plaster itches in a place that I don't think exists.
CMD # image=florinp4 # playerEmoji=(heart,choose_right_emoji)(hugging_face,choose_right_emoji)
NPC: The mushroom man is sitting up and asking who's got his basket.
{stairs: NPC: Berta says you had the place in one go. She wants to know if you can carry things.|NPC: Berta says you got there in the end, and that's all a search is.}
NPC: I'm telling her about the book tonight. There's a post bus at four. It has seats.
* [ID s8_c1_a &You're describing a bus] # charEmoji=flushed
  CMD # pause=3
  NPC: Would you come. Please. Ow.
* [ID s8_c1_b &I'll be on it] # charEmoji=heart
  NPC: Oh, thank God, I had a whole paragraph about the upholstery.
- CMD # startCutscene # cutscene_id=florind2 # type=date_florind2_call
CMD # changeBG=hut # duration=1.5
Narrator: The hut, at dusk. The first snow. He's been put out on the porch in a scarf, like a plant.
CMD # showNPC # emotion=shy
NPC: Don't look at the toes, they've gone a colour. # emotion=shy
* [ID s8_c2_a &Hug him, round the plaster]
  CMD # action
  Narrator: He says that you're on his bruise. When you move, he moves the bruise back under you.
* [ID s8_c2_b &Hand him a new spoon]
  CMD # action
  Narrator: He looks at it for a long time. "It's too shiny," he says, and puts it inside his shirt.
- Narrator: A stick, then a hip, then Berta. He holds out the book.
NPC: There's no Mr Oakes. There are no nuns. It was me, forty times. I didn't like to ask anybody. # emotion=sad
Narrator: Berta reads the whole book again, standing up. Then she takes the scarf off him.
NPC: I spoiled your dog. She walks past everybody. She walked past base, five times. # emotion=sad
Narrator: "Was base in any trouble?" says Berta. You say that you were quite comfortable.
Narrator: "Her mother was the same. Wouldn't play. Only ever went to the ones who needed finding."
NPC: But she came to me every time. # emotion=surprised
Narrator: "Yes," says Berta. She goes in. After a moment the scarf comes back out through the window.
* [ID s8_c3_a &Put it back round his neck]
  CMD # action
  Narrator: It takes three turns. On the last one he holds on to your wrist, and says nothing, and it isn't the polite kind.
* [ID s8_c3_b $price_3 &Pull him in by both ends and kiss him]
  CMD # action
  Narrator: His nose is freezing. He says so was yours, and that it was much too short.
- Narrator: Waffle comes round the corner. She looks him over, once, and goes to see about her dinner.
CMD # endCutscene # type=date_florind2_end # progressPoints=40
Narrator: Ten at night, the last post bus. On your sleeve there's a thread from somebody's scarf.
NPC: She didn't bark. I was lying right there, with a broken leg. # fillBar=choose_right_emoji
NPC: I'm very offended. I can't stop smiling, it's pulling on the stitches.
NPC: Berta's had the exam put off until spring. She says I've got a punishment coming, and she wants me fit for it.
CMD # statusOffline
-> END
